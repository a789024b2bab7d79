import { type CSSProperties, type ReactNode, useEffect, useRef } from 'react';
import { useAppTheme } from '@/app/theme/themeContext';
import './pages.css';

/** What every page frame passes to its app bar. */
export interface AppBarProps {
  title?: ReactNode;
  /** With the title on the left there is no room for `contentLeft`. */
  titlePosition?: 'center' | 'left';
  contentLeft?: ReactNode;
  contentRight?: ReactNode;
  elevate?: boolean;
  /** The title colour of a neutral, white page. */
  dataOverlay?: boolean;
  /** Of the title's heading. */
  id?: string;
}

/** The part of its size at which a title fits. */
const getScale = ({ clientWidth, scrollWidth }: HTMLElement) =>
  scrollWidth > clientWidth ? (clientWidth / scrollWidth) * 0.98 : 1;

const SMALLEST_FONT = 14;

/** Makes a title smaller that does not fit on its line. A much longer one gets two lines, where there is room. */
const shrink = (heading: HTMLElement) => {
  const setScale = (scale: number) => heading.style.setProperty('--title-scale', String(scale));
  heading.classList.remove('app-bar__heading--long');
  setScale(1);
  const smallest = SMALLEST_FONT / Number.parseFloat(getComputedStyle(heading).fontSize);
  let scale = getScale(heading);
  if (scale < 0.75) {
    heading.classList.add('app-bar__heading--long');
    setScale(0.65);
    // Its longest word may still be too long.
    scale = 0.65 * getScale(heading);
  }
  setScale(scale < 1 ? Math.max(scale, Math.min(1, smallest)) : 1);
};

const useFittingTitle = (title: ReactNode) => {
  const heading = useRef<HTMLHeadingElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another title is measured anew
  useEffect(() => {
    const element = heading.current;
    if (!element) return;
    let frame = 0;
    // Fitting changes the size that is observed: in a frame of its own that is no loop.
    const observer = new ResizeObserver(() => {
      cancelAnimationFrame(frame);
      frame = requestAnimationFrame(() => shrink(element));
    });
    observer.observe(element);
    return () => {
      observer.disconnect();
      cancelAnimationFrame(frame);
    };
  }, [title]);
  return heading;
};

const scalable = ({ fontSize, ...style }: CSSProperties): CSSProperties => ({
  ...style,
  fontSize: fontSize && `calc(${fontSize} * var(--title-scale, 1))`,
});

export const PageAppBar = ({
  title,
  titlePosition = 'center',
  contentLeft,
  contentRight,
  elevate = false,
  dataOverlay = false,
  id,
}: AppBarProps) => {
  const { palette, shadows, typography } = useAppTheme();
  const isLeft = titlePosition === 'left';
  const heading = useFittingTitle(title);
  return (
    <header
      className={`app-bar app-bar--title-${titlePosition}`}
      style={{
        color: dataOverlay ? 'var(--vox-text-color-base)' : palette.appBackgroundContrast,
        boxShadow: elevate ? shadows[4] : undefined,
        marginLeft: contentLeft ? 8 : 16,
        marginRight: contentRight ? 8 : 16,
      }}
    >
      {!isLeft && <div className="app-bar__left">{contentLeft}</div>}
      <div className="app-bar__title vox-truncate">
        {title && (
          <h1
            ref={heading}
            id={id}
            className="vox-headline-xxl vox-truncate"
            style={scalable(
              isLeft ? typography.appBar.main : { ...typography.appBar.default, color: 'inherit' },
            )}
          >
            {title}
          </h1>
        )}
      </div>
      <div className="app-bar__right">{contentRight}</div>
    </header>
  );
};

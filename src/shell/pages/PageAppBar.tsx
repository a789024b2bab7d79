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

const LONG = 'app-bar__heading--long';

/** Marks a title that does not fit on its line in full size. */
const useLongTitle = (title: ReactNode) => {
  const heading = useRef<HTMLHeadingElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another title is measured anew
  useEffect(() => {
    const element = heading.current;
    if (!element) return;
    const observer = new ResizeObserver(() => {
      element.classList.remove(LONG);
      element.classList.toggle(LONG, element.scrollWidth > element.clientWidth);
    });
    observer.observe(element);
    return () => observer.disconnect();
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
  const heading = useLongTitle(title);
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

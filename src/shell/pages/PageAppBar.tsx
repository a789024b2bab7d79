import type { CSSProperties, ReactNode } from 'react';
import { useAppTheme } from '@/app/theme/themeContext';
import './pages.css';
import { useFittingTitle } from './useFittingTitle';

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

/** Leaves the size to `useFittingTitle`. */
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
        marginInlineStart: contentLeft ? 8 : 16,
        marginInlineEnd: contentRight ? 8 : 16,
      }}
    >
      {!isLeft && <div className="app-bar__left">{contentLeft}</div>}
      <div className="app-bar__title vox-truncate">
        {title && (
          <h1
            ref={heading}
            id={id}
            className="vox-headline-xxl vox-truncate"
            style={scalable({
              ...typography.appBar.default,
              ...(isLeft && typography.appBar.main),
              color: 'inherit',
            })}
          >
            {title}
          </h1>
        )}
      </div>
      <div className="app-bar__right">{contentRight}</div>
    </header>
  );
};

/*
 * Provides the card that pages put their content on, along with its titled sections and its
 * footer. The card takes its corner radius and contrast colour from the theme and passes them to
 * the stylesheet as CSS variables. The parts hang on `Paper` as properties, so one import brings
 * them all.
 */
import type { ReactNode, Ref } from 'react';
import { useAppTheme } from '@/app/theme/themeContext';
import { PaperHeader } from './PaperHeader';
import './Paper.css';

/**
 * Drops `false`, `undefined` and empty strings, so conditions can stand directly in the list.
 */
const classNames = (...names: (string | false | undefined)[]) => names.filter(Boolean).join(' ');

interface PaperProps {
  children?: ReactNode;
  /** Stands ahead of the children. */
  header?: ReactNode;
  className?: string;
  color?: 'white' | 'grey' | 'transparent';
  extraPadding?: boolean;
  grow?: boolean;
  ref?: Ref<HTMLDivElement>;
}

/** The card on which content stands; cards that follow each other read as one. */
export const Paper = ({
  children,
  header,
  className = '',
  color = 'white',
  extraPadding = false,
  grow = true,
  ref,
}: PaperProps) => {
  const { components, palette } = useAppTheme();
  // White is a utility class, the other colours are modifiers of the card. A `className` with
  // "vox-bg" in it, such as "vox-bg-grey-50", suppresses the white, so that two background classes
  // do not compete.
  const classes = classNames(
    'stack--md app-paper',
    color === 'white' ? !className.includes('vox-bg') && 'vox-bg-white' : `app-paper--${color}`,
    extraPadding && 'app-paper--extra-padding',
    grow && 'app-paper--grow',
    className,
  );
  return (
    <div
      ref={ref}
      className={classes}
      style={{
        '--paper-radius': `${components.paper.borderRadius}px`,
        '--paper-contrast': palette.appBackgroundContrast,
      }}
    >
      {header}
      {children}
    </div>
  );
};

interface PaperSectionProps {
  children?: ReactNode;
  title?: ReactNode;
  className?: string;
  titleClassName?: string;
  breakout?: boolean;
  /**
   * Points to the section's content; the title is a sibling ahead of it and lies outside.
   */
  ref?: Ref<HTMLDivElement>;
}

const PaperSection = ({
  children,
  title,
  className,
  titleClassName,
  breakout = false,
  ref,
}: PaperSectionProps) => {
  // The colour is taken out of the text style and handed over as `--title-color`, which leaves it
  // to the stylesheet where to apply it; the rest goes inline.
  const { color, ...text } = useAppTheme().typography.paperSectionHeader;
  return (
    <>
      {title && (
        <h2
          className={classNames('vox-headline-xs app-paper__title', titleClassName)}
          style={{ '--title-color': color, ...text }}
        >
          {title}
        </h2>
      )}
      <div ref={ref} className={classNames('app-paper__section', breakout && 'breakout-section', className)}>
        {children}
      </div>
    </>
  );
};

const PaperFooter = ({ children }: { children?: ReactNode }) => (
  <div className="app-paper__footer">{children}</div>
);

Paper.Header = PaperHeader;
Paper.Section = PaperSection;
Paper.Footer = PaperFooter;

/*
 * Lays out rows of a list, each built on `ButtonBase`, with room for an icon at either end, a
 * primary and a secondary text, and content at the right. The list itself is only a wrapper; what
 * a row does when pressed comes in through the props that it hands on to `ButtonBase`.
 */
import type { ReactNode } from 'react';
import { ButtonBase, type ButtonBaseProps } from './ButtonBase';
import './List.css';
import { useTextStyle } from './useTextStyle';

interface ListItemProps extends ButtonBaseProps {
  iconLeft?: ReactNode;
  iconRight?: ReactNode;
  /**
   * Stands within the text area and is cut off when too long, whereas `iconRight` has a place of
   * its own after it.
   */
  contentRight?: ReactNode;
  /** The secondary text. */
  caption?: ReactNode;
  showBorders?: boolean;
  /** Keeps the room of `iconRight` free, so that items line up. */
  reserveIconSpace?: boolean;
}

const ListItem = ({
  iconLeft,
  iconRight,
  contentRight,
  children,
  caption,
  showBorders = true,
  reserveIconSpace = false,
  className = '',
  ...button
}: ListItemProps) => {
  // Both text styles are hooks, so they are read on each rendering, also when there is no caption.
  const primary = useTextStyle('body2');
  const secondary = useTextStyle('caption');
  // With `reserveIconSpace` and no `iconRight` the end span is still drawn, only empty: that keeps
  // the texts of rows with and without an icon equally wide.
  return (
    <ButtonBase
      className={`kit-list-item ${showBorders ? 'kit-list-item--borders' : ''} ${className}`}
      {...button}
    >
      {iconLeft && <span className="kit-list-item__start">{iconLeft}</span>}
      <span className="kit-list-item__text">
        <span className="kit-list-item__lines">
          <span className="kit-list-item__primary" style={primary}>
            {children}
          </span>
          {caption && (
            <span className="vox-truncate" style={secondary}>
              {caption}
            </span>
          )}
        </span>
        {contentRight && <span className="kit-list-item__right vox-truncate">{contentRight}</span>}
      </span>
      {(iconRight || reserveIconSpace) && <span className="kit-list-item__end">{iconRight}</span>}
    </ButtonBase>
  );
};

/** Rows over the full width of a card. */
export const List = ({ children, className = '' }: { children?: ReactNode; className?: string }) => (
  <div className={`kit-list breakout--hor ${className}`.trimEnd()}>{children}</div>
);

// Lets callers write `List.Item` with a single import.
List.Item = ListItem;

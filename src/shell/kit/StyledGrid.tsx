import type { CSSProperties, HTMLAttributes } from 'react';
import './StyledGrid.css';

interface StyledGridProps
  extends HTMLAttributes<HTMLDivElement>,
    Pick<CSSProperties, 'justifyContent' | 'alignItems'> {
  container?: boolean;
  item?: boolean;
  /** How many of the 12 columns a cell takes; without a number it shares what is left. */
  xs?: number | boolean;
  direction?: CSSProperties['flexDirection'];
  wrap?: CSSProperties['flexWrap'];
  /** Between cells, in steps of 8 px. */
  spacing?: number;
}

/** A layout of 12 columns: `container` around `item` cells. */
export const StyledGrid = ({
  container = false,
  item = false,
  xs,
  direction,
  justifyContent,
  alignItems,
  wrap,
  spacing,
  className = '',
  style,
  ...block
}: StyledGridProps) => (
  <div
    {...block}
    className={`${container ? 'grid-container ' : ''}${item ? 'grid-item ' : ''}${className}`.trimEnd()}
    style={{
      flexDirection: direction,
      flexWrap: wrap,
      justifyContent,
      alignItems,
      ...(spacing !== undefined && { '--grid-gap': `${spacing * 8}px` }),
      ...(typeof xs === 'number' && {
        flex: `0 0 calc((100% + var(--grid-gap, 0px)) * ${xs} / 12 - var(--grid-gap, 0px))`,
      }),
      ...(xs === true && { flex: '1 1 0', minWidth: 0 }),
      ...style,
    }}
  />
);

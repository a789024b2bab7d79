import type { ReactNode } from 'react';

interface Props {
  ground: string;
  /** Of the drawing inside. */
  width: number;
  height: number;
  children: ReactNode;
}

/** A mark in the middle of a tile of 36 by 36, as the app's icon. */
export const IconTile = ({ ground, width, height, children }: Props) => (
  <>
    <rect width="36" height="36" rx="9" fill={ground} />
    <g transform={`translate(18 18) scale(${25 / Math.max(width, height)})`}>
      <g transform={`translate(${-width / 2} ${-height / 2})`}>{children}</g>
    </g>
  </>
);

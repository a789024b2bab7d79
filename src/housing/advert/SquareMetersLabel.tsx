import type { ReactNode } from 'react';

export const SquareMetersLabel = ({ area }: { area: ReactNode }) => (
  // One piece, also where it stands in a row of its own.
  <span dir="ltr" translate="no">
    {area} m<sup>2</sup>
  </span>
);

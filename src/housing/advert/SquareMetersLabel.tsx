import type { ReactNode } from 'react';

export const SquareMetersLabel = ({ area }: { area: ReactNode }) => (
  // One piece, also where it stands in a row of its own.
  <span dir="ltr">
    {area} m<sup>2</sup>
  </span>
);

import type { ReactNode } from 'react';

export const SquareMetersLabel = ({ area }: { area: ReactNode }) => (
  <>
    {area} m<sup>2</sup>
  </>
);

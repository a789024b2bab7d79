/*
 * Shows progress as a fraction: page 2 of 3 gives 2 / 3, the last gives 1.
 */
import { VoxProgressBar } from 'vox-design-system/react';
import './pages.css';

export const PageProgressBar = ({ numPages, activePage }: { numPages: number; activePage: number }) => (
  <VoxProgressBar
    className="page-progress"
    progress={activePage / numPages}
    aria-label={`${activePage} / ${numPages}`}
  />
);

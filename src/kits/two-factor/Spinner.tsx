/*
 * Shows an indeterminate spinner inside a wrapper with its own class.
 */
import { VoxSpinner } from 'vox-design-system/react';
import './two-factor.css';

export const Spinner = () => (
  <div className="two-factor__spinner">
    <VoxSpinner indeterminate />
  </div>
);

import { VoxSpinner } from 'vox-design-system/react';
import './CentredSpinner.css';

/** Takes the place of a page or drawer that has yet to load. */
export const CentredSpinner = () => (
  <div className="centred-spinner">
    <VoxSpinner indeterminate />
  </div>
);

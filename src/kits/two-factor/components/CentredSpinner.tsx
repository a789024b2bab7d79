/*
 * Centres an indeterminate spinner through the `two-factor__spinner` class of its wrapper.
 */
import { VoxSpinner } from 'vox-design-system/react';

export const CentredSpinner = () => (
  <div className="two-factor__spinner">
    <VoxSpinner indeterminate />
  </div>
);

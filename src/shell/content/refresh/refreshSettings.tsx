import { VoxSpinner } from 'vox-design-system/react';
import './refreshSpinner.css';

/** How the app's pages feel when they are pulled down. */
export const refreshSettings = {
  resistance: 2,
  pullDownThreshold: 85,
  maxPullDownDistance: 85,
};

export const refreshSpinner = (
  <div className="refresh-spinner">
    <VoxSpinner indeterminate style={{ height: 32 }} />
  </div>
);

/** The spinner stays a moment longer than a quick answer, so that the user sees that something happened. */
export const showRefreshed = () => new Promise((resolve) => setTimeout(resolve, 300));

import { VoxBackdrop, VoxSpinner } from 'vox-design-system/react';

/** Covers the app while it is busy. */
export const Backdrop = ({ showBackdrop }: { showBackdrop: boolean }) => (
  <>
    {showBackdrop && (
      <VoxSpinner
        indeterminate
        style={{ position: 'fixed', top: 'calc(50vh - 24px)', left: 'calc(50% - 24px)', zIndex: 1202 }}
      />
    )}
    <VoxBackdrop zIndex={1201} show={showBackdrop} />
  </>
);

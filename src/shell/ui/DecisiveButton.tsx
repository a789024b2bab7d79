import type { ReactNode } from 'react';
import { VoxButton } from 'vox-design-system/react';
import './DecisiveButton.css';
import './heldTaps.css';

interface DecisiveButtonProps {
  /** Not known to be possible yet: it has its room, so that nothing moves when it comes. */
  isAwaited: boolean;
  disabled: boolean;
  onVoxClick: () => void;
  children: ReactNode;
}

/** Decides something without asking again: it takes no tap before it could be read. */
export const DecisiveButton = ({ isAwaited, ...button }: DecisiveButtonProps) => (
  <div className={isAwaited ? 'decisive-button--awaited' : 'no-tap-yet'}>
    <VoxButton
      preset="success"
      className="vox-width-full"
      style={{ visibility: isAwaited ? 'hidden' : undefined }}
      {...button}
    />
  </div>
);

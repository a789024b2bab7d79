/*
 * Shows a question in a drawer with two buttons, all texts and handlers coming from the caller.
 */
import { VoxButton } from 'vox-design-system/react';
import { Drawer } from '@/shell/ui/Drawer';

interface FilterConfirmDrawerProps {
  open: boolean;
  /**
   * Called with false when the drawer is dismissed. The two buttons do not call it, so onCancel
   * and onConfirm have to close the drawer themselves.
   */
  setOpen: (open: boolean) => void;
  onConfirm: () => void;
  onCancel: () => void;
  titleText: string;
  warningText: string;
  cancelText: string;
  confirmText: string;
}

export const FilterConfirmDrawer = ({
  open,
  setOpen,
  onConfirm,
  onCancel,
  titleText,
  warningText,
  cancelText,
  confirmText,
}: FilterConfirmDrawerProps) => (
  <Drawer open={open} onClose={() => setOpen(false)} aria-label={titleText}>
    <h2 className="vox-headline-sm">{titleText}</h2>
    <p>{warningText}</p>
    <div className="drawer-buttons">
      <VoxButton variant="outlined" onVoxClick={onCancel}>
        {cancelText}
      </VoxButton>
      <VoxButton preset="primary" onVoxClick={onConfirm}>
        {confirmText}
      </VoxButton>
    </div>
  </Drawer>
);

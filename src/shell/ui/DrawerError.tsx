/*
 * Shows a failure as an alert, which screen readers announce when it appears. The title is plain
 * text and the message is markup; the button only calls `onClose`, so the caller has to close the
 * drawer.
 */
import { VoxButton, VoxIcon } from 'vox-design-system/react';
import './DrawerError.css';
import { SafeHtml } from './SafeHtml';

interface DrawerErrorProps {
  title: string;
  /** Markup. */
  message: string;
  closeText: string;
  onClose: () => void;
}

/** Tells in a drawer that something failed. */
export const DrawerError = ({ title, message, closeText, onClose }: DrawerErrorProps) => (
  <div role="alert">
    <h2 className="drawer-error__header">
      <VoxIcon name="warning" /> {title}
    </h2>
    <SafeHtml html={message} className="vox-color-grey-900" />
    <VoxButton className="vox-width-full vox-margin-top-4" onVoxClick={onClose}>
      {closeText}
    </VoxButton>
  </div>
);

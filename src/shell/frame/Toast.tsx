/*
 * Draws one message for notistack, which hands over the text, variant and close button that
 * ToastHost gave it.
 */
import { type CustomContentProps, SnackbarContent } from 'notistack';
import type { ReactNode, Ref } from 'react';
import { VoxAlert } from 'vox-design-system/react';
import { useAppSelector } from '@/app/store/hooks';

interface ToastProps extends Pick<CustomContentProps, 'variant' | 'message' | 'action' | 'style'> {
  /**
   * Passed on to SnackbarContent, as notistack needs the element for its transitions.
   */
  ref?: Ref<HTMLDivElement>;
}

export const Toast = ({ ref, variant, message, action, style }: ToastProps) => {
  // Read from the store and not from the props, so these two belong to the latest message, even in
  // a toast that is just leaving.
  const { includeClose, extraAction } = useAppSelector((state) => state.toast);
  return (
    <SnackbarContent ref={ref} role="alert" style={style}>
      <VoxAlert type={variant} className="vox-width-full">
        <div className="toast__message">
          {message}
          {includeClose && (action as ReactNode)}
        </div>
        {extraAction && <div slot="body">{extraAction}</div>}
      </VoxAlert>
    </SnackbarContent>
  );
};

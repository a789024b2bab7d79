import {
  type CustomContentProps,
  closeSnackbar,
  SnackbarContent,
  SnackbarProvider,
  useSnackbar,
} from 'notistack';
import { type ReactNode, type Ref, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxAlert } from 'vox-design-system/react';
import { Translatable } from '@/app/request/translatable';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { toastHideMessage } from '@/app/store/sections/toast';
import { IconButton } from '@/shell/kit/IconButton';
import './ToastProvider.css';

interface ToastProps extends Pick<CustomContentProps, 'variant' | 'message' | 'action' | 'style'> {
  ref?: Ref<HTMLDivElement>;
}

export const Toast = ({ ref, variant, message, action, style }: ToastProps) => {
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

const components = { default: Toast, info: Toast, error: Toast, warning: Toast, success: Toast };

const closeButton = <IconButton name="close" label="close" size={3} onVoxClick={() => closeSnackbar()} />;

/** Shows the message of the store's toast section. */
const StoreToast = ({ shown }: { shown: { key?: unknown } }) => {
  const { i18n } = useTranslation();
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  const { message, type, duration } = useAppSelector((state) => state.toast);
  const text = message instanceof Translatable ? message.translate(i18n) : message;

  useEffect(() => {
    if (text && type) shown.key = enqueueSnackbar(text, { variant: type, autoHideDuration: duration });
    else closeSnackbar();
  }, [text, type, duration, shown, enqueueSnackbar, closeSnackbar]);
  return null;
};

/** The host of all short messages. */
export const ToastProvider = ({ children }: { children?: ReactNode }) => {
  const dispatch = useAppDispatch();
  const { current: shown } = useRef<{ key?: unknown }>({});
  return (
    <SnackbarProvider
      maxSnack={1}
      autoHideDuration={3000}
      anchorOrigin={{ vertical: 'bottom', horizontal: 'center' }}
      classes={{ root: 'vox-body', containerRoot: 'toast-host' }}
      // Inside the pages it would lie under every dialog.
      domRoot={document.body}
      Components={components}
      action={closeButton}
      preventDuplicate
      // A toast that made way for a newer one must not take that one along.
      onExited={(_, key) => key === shown.key && dispatch(toastHideMessage())}
    >
      <StoreToast shown={shown} />
      {children}
    </SnackbarProvider>
  );
};

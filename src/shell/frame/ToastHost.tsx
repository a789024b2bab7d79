import { closeSnackbar, enqueueSnackbar, SnackbarProvider } from 'notistack';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxIcon } from 'vox-design-system/react';
import { Translatable } from '@/app/request/translatable';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { toastHideMessage } from '@/app/store/sections/toast';
import { IconButton } from '@/shell/ui/IconButton';
import { Toast } from './Toast';
import './ToastHost.css';

const components = { default: Toast, info: Toast, error: Toast, warning: Toast, success: Toast };

const CloseButton = () => {
  const { t } = useTranslation();
  return (
    <IconButton
      name="close"
      label={t('general.close')}
      size={3}
      overhang="all"
      onVoxClick={() => closeSnackbar()}
    />
  );
};

/** Shows the message of the store's toast section, and the notices of the account kits. */
export const ToastHost = () => {
  const { i18n } = useTranslation();
  const dispatch = useAppDispatch();
  const { message, type, duration } = useAppSelector((state) => state.toast);
  const text = message instanceof Translatable ? message.translate(i18n) : message;
  const shown = useRef<unknown>(undefined);

  useEffect(() => {
    if (text && type) shown.current = enqueueSnackbar(text, { variant: type, autoHideDuration: duration });
    else closeSnackbar();
  }, [text, type, duration]);

  return (
    <>
      {/* The mark of a failure, fetched while the network is still there. */}
      <VoxIcon name="triangle-exclamation" library="fa-solid" style={{ display: 'none' }} />
      <SnackbarProvider
        maxSnack={1}
        autoHideDuration={3000}
        anchorOrigin={{ vertical: 'bottom', horizontal: 'center' }}
        classes={{ root: 'vox-body', containerRoot: 'toast-host' }}
        // Inside the pages it would lie under every dialog.
        domRoot={document.body}
        Components={components}
        action={<CloseButton />}
        preventDuplicate
        // A toast that made way for a newer one must not take that one along.
        onExited={(_, key) => key === shown.current && dispatch(toastHideMessage())}
      />
    </>
  );
};

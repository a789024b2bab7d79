import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxModal } from 'vox-design-system/react';
import { BackButtonPriority, useHardwareBackButton } from '@/app/navigation/hardwareBackButton';
import { push } from '@/app/platform/push';
import { useIsLocked } from '@/app/session/useIsLocked';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { dialogClose } from '@/app/store/sections/dialog';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { useOpenMessagePage } from './useOpenMessagePage';

/** Shows the push messages that arrive while the app is open, one after the other. */
export const PushNotificationDialog = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const openPage = useOpenMessagePage();
  const {
    title,
    content,
    buttonText,
    path = '/',
    pathState,
    notification,
    isOpen,
    count,
  } = useAppSelector((state) => state.dialog);
  // Between two messages the window is closed for a moment.
  const [opened, setOpened] = useState<number>();
  const isLocked = useIsLocked();
  const isShown = Boolean(isOpen) && opened === count && !isLocked;

  useEffect(() => {
    if (!isOpen) return;
    setOpened(count);
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
  }, [isOpen, count]);

  const close = () => {
    if (notification) push.removeDelivered(notification).catch(console.error);
    dispatch(dialogClose());
  };
  useHardwareBackButton(BackButtonPriority.WINDOW + 2, close, isShown);

  return (
    // A window, a drawer or photos may be open: all of this one lies above it, the backdrop too, and Back closes it first.
    <VoxModal
      open={isShown}
      style={{ position: 'relative', zIndex: 3001 }}
      onVoxModalHide={({ detail }) => {
        close();
        if (detail.action === 'ok') openPage(path, pathState);
      }}
    >
      <span slot="header">{title}</span>
      <div slot="body" style={{ whiteSpace: 'pre-wrap' }}>
        <SafeHtml html={content} />
      </div>
      <div slot="footer" className="vox-flex vox-gap-2">
        <VoxButton variant="text" vox-modal-action="close">
          {t('dialog.sluiten')}
        </VoxButton>
        {buttonText && <VoxButton vox-modal-action="ok">{buttonText}</VoxButton>}
      </div>
    </VoxModal>
  );
};

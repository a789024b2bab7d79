import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxModal } from 'vox-design-system/react';
import { findSlugRoute, type SlugRoutes, useSlugRouteList } from '@/app/content/slugRoutes';
import { BackButtonPriority, useHardwareBackButton } from '@/app/navigation/hardwareBackButton';
import { historyRef, type NavigationState } from '@/app/navigation/historyRef';
import { useAppSelector } from '@/app/store/hooks';
import { SafeHtml } from '@/shell/ui/SafeHtml';

/** Messages name a page of the portal by its slug, and come from outside: they open the app's own pages only. */
const toAppPath = (path: string, slugRoutes: SlugRoutes) =>
  findSlugRoute(slugRoutes, path.slice(1))?.path ?? (/^\/(?!\/)/.test(path) ? path : '/');

/** Shows a push message that arrives while the app is open. */
export const PushNotificationDialog = () => {
  const { t } = useTranslation();
  const message = useAppSelector((state) => state.dialog);
  const { title, content, buttonText, path = '/', pathState } = message;
  const slugRoutes = useSlugRouteList();
  const [isOpen, setOpen] = useState(false);

  // The same text may come twice.
  useEffect(() => {
    if (!message.title && !message.content) return;
    setOpen(true);
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
  }, [message]);

  const close = () => setOpen(false);
  useHardwareBackButton(BackButtonPriority.WINDOW + 2, close, isOpen);
  const openPage = () => {
    close();
    historyRef.current.push(toAppPath(path, slugRoutes), pathState as NavigationState | undefined);
  };

  return (
    // A drawer may be open; Back closes the upper one first.
    <VoxModal open={isOpen} zIndex="2200" onVoxModalHide={close}>
      <span slot="header">{title}</span>
      <div slot="body" style={{ whiteSpace: 'pre-wrap' }}>
        <SafeHtml html={content} />
      </div>
      <div slot="footer" className="vox-flex vox-gap-2">
        <VoxButton variant="text" vox-modal-action="close" onVoxClick={close}>
          {t('dialog.sluiten')}
        </VoxButton>
        {buttonText && (
          <VoxButton vox-modal-action="ok" onVoxClick={openPage}>
            {buttonText}
          </VoxButton>
        )}
      </div>
    </VoxModal>
  );
};

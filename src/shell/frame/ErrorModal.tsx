/*
 * Draws a window that is open from the moment it is mounted, with one of two texts. The open state
 * lives here, so a closed window stays closed until it is mounted anew. The footer button, the
 * window's own hide event and the hardware back button all end in the same close function.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxModal } from 'vox-design-system/react';
import { getConfig } from '@/app/config/config';
import { BackButtonPriority, useHardwareBackButton } from '@/app/navigation/hardwareBackButton';

/** Leads to the error page behind the message, where the user can try again. */
const CloseButton = () => {
  const { t } = useTranslation();
  return (
    <VoxButton slot="footer" variant="text" vox-modal-action="close">
      {t('dialog.sluiten')}
    </VoxButton>
  );
};

/** Tells that a test environment, or the service itself, can't be reached. */
export const ErrorModal = ({ errorType }: { errorType: 'environment' | 'service' }) => {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(true);
  const close = () => setOpen(false);
  // Takes the back button only while the window is open. It stands above the branch on errorType
  // because hooks must run in the same order at each draw.
  useHardwareBackButton(BackButtonPriority.WINDOW, close, isOpen);
  if (errorType === 'service') {
    return (
      <VoxModal open={isOpen} onVoxModalHide={close}>
        <span slot="header">{t('serverStatus.service.title')}</span>
        <p slot="body" className="vox-text-center">
          {t('serverStatus.service.message')}
        </p>
        <CloseButton />
      </VoxModal>
    );
  }
  const { endpoint } = getConfig();
  return (
    <VoxModal open={isOpen} onVoxModalHide={close}>
      <span slot="header">
        {t('serverStatus.environment.title')}: {endpoint}
      </span>
      <div slot="body" className="vox-text-center">
        <VoxButton link={endpoint} linkTarget="_blank">
          {t('serverStatus.environment.button')}
        </VoxButton>
      </div>
      <CloseButton />
    </VoxModal>
  );
};

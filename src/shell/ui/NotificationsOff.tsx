/*
 * Explains why notifications do not arrive. In a browser that is one sentence; in the native app
 * it comes with a button to the notification settings of the device.
 */
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { OpenSettingService } from '@/app/device/openSettingService';
import { isNative } from '@/app/platform/shell';
import './NotificationsOff.css';

/** Why no messages come in, and on a phone the way to change that. */
export const NotificationsOff = () => {
  const { t } = useTranslation();
  // The settings can be opened only from the native app, so elsewhere the text stands without a
  // button.
  if (!isNative()) return <p className="vox-margin-0">{t('notificationPreferences.onlyOnPhone')}</p>;
  return (
    <div className="notifications-off">
      {t('notificationPreferences.notPermitted')}
      <VoxButton variant="outlined" onVoxClick={OpenSettingService.openNotificationSettings}>
        {t('notificationPreferences.openSettings')}
      </VoxButton>
    </div>
  );
};

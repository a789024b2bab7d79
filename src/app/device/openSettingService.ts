import { app } from '@/app/platform/app';

export const OpenSettingService = {
  /** The phone's own page for this app, where the user allows or stops notifications. */
  openNotificationSettings() {
    app.openSettings().catch(console.error);
  },
};

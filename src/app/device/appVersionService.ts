import { getConfig } from '@/app/config/config';
import { appLauncher } from '@/app/platform/appLauncher';

export const AppVersionService = {
  /** This app's page in the phone's store, where the user gets a newer version. */
  async openAppStore() {
    const { appId, appStoreId } = getConfig();
    await appLauncher.openStorePage({ packageId: appId, appStoreId });
  },
};

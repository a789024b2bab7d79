import { getConfig } from '@/app/config/config';
import { appStore } from '@/app/platform/appStore';
import { device } from '@/app/platform/device';
import { getPlatform, isNative } from '@/app/platform/shell';

const isOlder = (version: string, other: string) => version.localeCompare(other, 'en', { numeric: true }) < 0;

export const AppVersionService = {
  /** Whether the phone's store has a newer version that this phone can run and the app can lead to. */
  async hasNewVersion() {
    if (!isNative() || (getPlatform() === 'ios' && !getConfig().appStoreId)) return false;
    const { isAvailable, minimumOsVersion } = await appStore.getUpdate();
    if (!isAvailable || !minimumOsVersion) return isAvailable;
    return !isOlder((await device.getInfo()).osVersion, minimumOsVersion);
  },

  /** This app's page in the phone's store, where the user gets that version. */
  openAppStore: () => appStore.openPage(getConfig().appStoreId),
};

import { appStore } from '@/app/platform/appStore';
import { device } from '@/app/platform/device';
import { isNative } from '@/app/platform/shell';

const isOlder = (version: string, other: string) => version.localeCompare(other, 'en', { numeric: true }) < 0;

export const AppVersionService = {
  /** Whether the phone's store has a newer version that this phone can run. */
  async hasNewVersion() {
    if (!isNative()) return false;
    const { isAvailable, minimumOsVersion } = await appStore.getUpdate();
    if (!isAvailable || !minimumOsVersion) return isAvailable;
    return !isOlder((await device.getInfo()).osVersion, minimumOsVersion);
  },

  /** This app's page in the phone's store, where the user gets that version. */
  openAppStore: () => appStore.openPage(),
};

import type { AppUpdatePlugin } from '@capawesome/capacitor-app-update';
import { nativePlugin } from './shell';

const plugin = nativePlugin<AppUpdatePlugin>('AppUpdate');

const UPDATE_AVAILABLE = 2;

/** This app in the phone's store. For the phone only. */
export const appStore = {
  getUpdate: async () => {
    // Apple's store answers per country, and the app need not be in that of the default.
    const update = await plugin.call((store) => store.getAppUpdateInfo({ country: 'NL' }));
    return {
      isAvailable: update.updateAvailability === UPDATE_AVAILABLE,
      /** Told by Apple's store only: Google's offers no update that the phone can't run. */
      minimumOsVersion: update.minimumOsVersion,
    };
  },
  /** Apple's store knows the app by its Apple id only. */
  openPage: (appId?: string) => plugin.call((store) => store.openAppStore({ appId })),
};

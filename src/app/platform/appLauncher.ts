import type { AppLauncherPlugin } from '@capacitor/app-launcher';
import { getPlatform, nativePlugin } from './shell';

const plugin = nativePlugin<AppLauncherPlugin>('AppLauncher');

/** Other apps, by their address or, on Android, their package id. For the phone only. */
export const appLauncher = {
  canOpen: async (url: string) => (await plugin.call((phone) => phone.canOpenUrl({ url }))).value,
  /** Gives whether the app was opened. */
  open: async (url: string) => (await plugin.call((phone) => phone.openUrl({ url }))).completed,

  /** An app's page in the phone's store: Android finds it by package id, iOS by the store's own number. */
  openStorePage: async (ids: { packageId: string; appStoreId?: string }) => {
    const url =
      getPlatform() === 'ios'
        ? ids.appStoreId && `itms-apps://apps.apple.com/app/id${ids.appStoreId}`
        : `market://details?id=${ids.packageId}`;
    if (!url || !(await appLauncher.open(url))) throw new Error('The store page could not be opened');
  },
};

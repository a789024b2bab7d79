import type { AppLauncherPlugin } from '@capacitor/app-launcher';
import { nativePlugin } from './shell';

const plugin = nativePlugin<AppLauncherPlugin>('AppLauncher');

/** Other apps, by their address or, on Android, their package id. For the phone only. */
export const appLauncher = {
  canOpen: async (url: string) => (await plugin.call((phone) => phone.canOpenUrl({ url }))).value,
  /** Gives whether the app was opened. */
  open: async (url: string) => (await plugin.call((phone) => phone.openUrl({ url }))).completed,
};

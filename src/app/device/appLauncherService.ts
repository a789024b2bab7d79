import { appLauncher } from '@/app/platform/appLauncher';
import { isNative } from '@/app/platform/shell';

/** Other apps on the phone, by their address or, on Android, their package id. A browser opens none. */
export const AppLauncherService = {
  checkCanOpenUrl: async (url: string) => isNative() && appLauncher.canOpen(url),
  openAppUrl: async (url: string) => isNative() && appLauncher.open(url),
};

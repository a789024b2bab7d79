/*
 * Lists the apps that a portal page may open and picks the addresses that suit the device.
 * createApp builds each entry from a package id and a store id, which environment variables can
 * override. getAppInfo looks an entry up by key and narrows it to one main and one backup address
 * for the current platform.
 */
import { getPlatform } from '@/app/platform/shell';

export interface SupportedApp {
  name: string;
  /** The Android app's package id. */
  androidUrl: string;
  /** The app's page in the store. */
  androidBackupUrl: string;
  iosUrl: string;
  iosBackupUrl: string;
}

export interface AppInfo {
  url: string;
  backupUrl: string;
  name: string;
}

const createApp = (name: string, packageId: string, appStoreId: string): SupportedApp => ({
  name,
  androidUrl: packageId,
  androidBackupUrl: `https://play.google.com/store/apps/details?id=${packageId}`,
  // Without an address for iOS the launcher shows the store there.
  iosUrl: '',
  iosBackupUrl: `https://apps.apple.com/app/id${appStoreId}`,
});

/** The apps that a page of the portal may open. */
export const supportedApps: Record<string, SupportedApp> = {
  'quarnby-community': createApp(
    'Quarnby Community',
    import.meta.env.VITE_QUARNBY_COMMUNITY_PACKAGE || 'org.example.quarnbycommunity',
    import.meta.env.VITE_QUARNBY_COMMUNITY_APP_STORE_ID || '1000000001',
  ),
  'elm-court': createApp(
    'Elm Court',
    import.meta.env.VITE_ELM_COURT_PACKAGE || 'org.example.elmcourt',
    import.meta.env.VITE_ELM_COURT_APP_STORE_ID || '1000000002',
  ),
  'hovelo-thuis': createApp(
    'Hovelo thuis',
    import.meta.env.VITE_HOVELO_THUIS_PACKAGE || 'org.example.hovelothuis',
    import.meta.env.VITE_HOVELO_THUIS_APP_STORE_ID || '1000000003',
  ),
};

export const getAppInfo = (key: string): AppInfo | null => {
  // Own keys only: an inherited name such as "toString" would otherwise pass for an app. An
  // unknown key gives null.
  const app = Object.hasOwn(supportedApps, key) ? supportedApps[key] : undefined;
  if (!app) return null;
  const { name } = app;
  switch (getPlatform()) {
    case 'ios':
      return { url: app.iosUrl, backupUrl: app.iosBackupUrl, name };
    case 'android':
      return { url: app.androidUrl, backupUrl: app.androidBackupUrl, name };
    // On other platforms both addresses are empty and only the name is of use.
    default:
      return { url: '', backupUrl: '', name };
  }
};

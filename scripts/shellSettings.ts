import type { BaseConfig } from '../src/app/config/config';

const firebasePlugins = ['analytics', 'crashlytics', 'messaging'].map(
  (name) => `@capacitor-firebase/${name}`,
);

/** What the tools of the native shell read, as `capacitor.config.json`. Each customer's projects have a folder. */
export const shellSettings = (customer: string, { appId, appName, statusbar }: BaseConfig) => ({
  appId,
  appName,
  webDir: 'build',
  cordova: {
    preferences: { InAppBrowserStatusBarStyle: statusbar.style === 'DARK' ? 'lightcontent' : 'darkcontent' },
  },
  android: { path: `android/${customer}`, adjustMarginsForEdgeToEdge: 'force' },
  ios: { path: `ios/${customer}`, scrollEnabled: false },
  server: { androidScheme: 'http' },
  // Xcode knows a package by the name of its folder: these get links with names of their own.
  experimental: {
    ios: {
      spm: { packageOptions: Object.fromEntries(firebasePlugins.map((name) => [name, { symlink: true }])) },
    },
  },
  plugins: {
    Keyboard: { resizeOnFullScreen: true },
    FirebaseMessaging: { presentationOptions: ['badge', 'sound', 'alert'] },
    SplashScreen: {
      launchAutoHide: false,
      backgroundColor: statusbar.backgroundColor,
      androidScaleType: 'CENTER_CROP',
      splashImmersive: true,
    },
    // An iPhone goes back to this after each window of its own.
    StatusBar: statusbar,
  },
});

import type { BaseConfig } from '../src/app/config/config';

/** What the tools of the native shell read, as `capacitor.config.json`. */
export const shellSettings = ({ appId, appName, statusbar }: BaseConfig) => ({
  appId,
  appName,
  webDir: 'build',
  cordova: {
    preferences: { InAppBrowserStatusBarStyle: statusbar.style === 'DARK' ? 'lightcontent' : 'darkcontent' },
  },
  android: { adjustMarginsForEdgeToEdge: 'force' },
  ios: { scrollEnabled: false },
  server: { androidScheme: 'http' },
  plugins: {
    Keyboard: { resizeOnFullScreen: true },
    PushNotifications: { presentationOptions: ['badge', 'sound', 'alert'] },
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

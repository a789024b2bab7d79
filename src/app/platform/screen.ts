import type { SystemBarsStyle } from '@capacitor/core';
import type { ScreenOrientationPlugin, ScreenOrientationResult } from '@capacitor/screen-orientation';
import type { SplashScreenPlugin } from '@capacitor/splash-screen';
import type { StatusBarPlugin } from '@capacitor/status-bar';
import { isNative, nativePlugin } from './shell';

const orientationPlugin = nativePlugin<ScreenOrientationPlugin>('ScreenOrientation');
const splashPlugin = nativePlugin<SplashScreenPlugin>('SplashScreen');
const statusBarPlugin = nativePlugin<StatusBarPlugin>('StatusBar');

/** Does nothing in a browser, like the two below. */
export const orientation = {
  lockPortrait: () => orientationPlugin.tell((screen) => screen.lock({ orientation: 'portrait' })),
  unlock: () => orientationPlugin.tell((screen) => screen.unlock()),
  onChange: (listener: (change: ScreenOrientationResult) => void) =>
    orientationPlugin.listen('screenOrientationChange', listener),
};

export const splashScreen = {
  hide: () => splashPlugin.tell((splash) => splash.hide()),
};

export const statusBar = {
  /** "DARK" stands for a dark bar, with light text. Android's shell sets its own style again when the phone turns. */
  setStyle: async (style: `${SystemBarsStyle}`) => {
    if (!isNative()) return;
    const { SystemBars, SystemBarType } = await import('@capacitor/core');
    await SystemBars.setStyle({ style: style as SystemBarsStyle, bar: SystemBarType.StatusBar });
  },
  setBackgroundColor: (color: string) => statusBarPlugin.tell((bar) => bar.setBackgroundColor({ color })),
};

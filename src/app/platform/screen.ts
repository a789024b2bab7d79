import type { SystemBars, SystemBarsStyle, SystemBarType } from '@capacitor/core';
import type { ScreenOrientationPlugin, ScreenOrientationResult } from '@capacitor/screen-orientation';
import type { SplashScreenPlugin } from '@capacitor/splash-screen';
import type { StatusBarPlugin } from '@capacitor/status-bar';
import { nativePlugin } from './shell';

const orientationPlugin = nativePlugin<ScreenOrientationPlugin>('ScreenOrientation');
const splashPlugin = nativePlugin<SplashScreenPlugin>('SplashScreen');
const statusBarPlugin = nativePlugin<StatusBarPlugin>('StatusBar');
const barsPlugin = nativePlugin<typeof SystemBars>('SystemBars');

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
  setStyle: (style: `${SystemBarsStyle}`) =>
    barsPlugin.tell((bars) =>
      bars.setStyle({ style: style as SystemBarsStyle, bar: 'StatusBar' as SystemBarType }),
    ),
  setBackgroundColor: (color: string) => statusBarPlugin.tell((bar) => bar.setBackgroundColor({ color })),
};

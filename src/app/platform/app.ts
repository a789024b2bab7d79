import type { AppPlugin, AppState } from '@capacitor/app';
import type { InAppReviewPlugin } from '@capacitor-community/in-app-review';
import type { NativeSettingsPlugin, PlatformOptions } from 'capacitor-native-settings';
import { nativePlugin } from './shell';

const browserApp = {
  getState: async () => ({ isActive: !document.hidden }),
  exitApp: async () => {},
  addListener: async (_event: 'appStateChange', listener: (state: AppState) => void) => {
    const report = () => listener({ isActive: !document.hidden });
    document.addEventListener('visibilitychange', report);
    return { remove: async () => document.removeEventListener('visibilitychange', report) };
  },
};

const plugin = nativePlugin<Pick<AppPlugin, 'getState' | 'exitApp'>>('App', () => ({ plugin: browserApp }));
const settings = nativePlugin<NativeSettingsPlugin>('NativeSettings');
const review = nativePlugin<InAppReviewPlugin>('InAppReview');

/** This app among the others on the phone. */
export const app = {
  /** Whether the app is in front; in a browser, whether its tab is. */
  isActive: async () => (await plugin.call((shell) => shell.getState())).isActive,
  onActiveChange: (listener: (isActive: boolean) => void) =>
    plugin.listen<AppState>('appStateChange', ({ isActive }) => listener(isActive)),
  exit: () => plugin.tell((shell) => shell.exitApp()),

  /** The phone's settings for this app, notifications among them. */
  openSettings: () =>
    settings.tell((phone) =>
      phone.open({ optionAndroid: 'application_details', optionIOS: 'app' } as PlatformOptions),
    ),

  /** The phone decides whether the user really sees the request for a review. */
  requestReview: () => review.tell((store) => store.requestReview()),
};

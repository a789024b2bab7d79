import type { FirebaseAnalyticsPlugin } from '@capacitor-firebase/analytics';
import { nativePlugin } from './shell';

// Only the types of the package: its code would bring a web kit into the bundle.
const plugin = nativePlugin<FirebaseAnalyticsPlugin>('FirebaseAnalytics');

/** A browser sends nothing. */
export const analytics = {
  setUserId: (userId: string) => plugin.tell((firebase) => firebase.setUserId({ userId })),
  setUserProperty: (key: string, value: string) =>
    plugin.tell((firebase) => firebase.setUserProperty({ key, value })),
  logEvent: (name: string, params?: Record<string, unknown>) =>
    plugin.tell((firebase) => firebase.logEvent({ name, params })),
  setScreen: (screenName: string, screenClassOverride: string) =>
    plugin.tell((firebase) => firebase.setCurrentScreen({ screenName, screenClassOverride })),
  /** Deletes what the phone has collected. */
  reset: () => plugin.tell((firebase) => firebase.resetAnalyticsData()),
  setEnabled: (enabled: boolean) => plugin.tell((firebase) => firebase.setEnabled({ enabled })),
};

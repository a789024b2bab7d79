import { analytics } from '@/app/platform/analytics';
import { SecureStorageService } from '@/app/storage/secureStorageService';

export const ANALYTICS_ENABLED_KEY = 'ANALYTICS_ENABLED';

/** Sends without waiting: no screen depends on analytics. */
const send = (call: Promise<void>) => {
  call.catch((error) => console.error('Analytics failed', error));
};

/** What users do in the app, measured on the phone and with their consent only. */
export const FirebaseAnalyticsService = {
  /** Applies the stored choice again. */
  async initialize() {
    const enabled = await FirebaseAnalyticsService.getEnabled();
    if (enabled !== null) await FirebaseAnalyticsService.setEnabled(enabled);
  },

  setUserId(id: string | undefined) {
    if (id) send(analytics.setUserId(id));
  },
  setUserProperty(key: string, value: string) {
    send(analytics.setUserProperty(key, value.slice(0, 36)));
  },
  logEvent(name: string, params: Record<string, unknown> = {}) {
    const entries = Object.entries(params).map(([key, value]) => [key, value ?? null]);
    send(analytics.logEvent(name, Object.fromEntries(entries)));
  },
  setScreenName(name: string, className: string) {
    send(analytics.setScreen(name, className));
  },

  reset: () => analytics.reset(),

  async setEnabled(enabled: boolean) {
    await analytics.setEnabled(enabled);
    await SecureStorageService.set(ANALYTICS_ENABLED_KEY, enabled);
    if (!enabled) await FirebaseAnalyticsService.reset();
  },
  /** The user's choice, or null while there is none. */
  getEnabled: () => SecureStorageService.tryGet<boolean>(ANALYTICS_ENABLED_KEY),
  async isAnalyticsPreferenceChosen() {
    return (await FirebaseAnalyticsService.getEnabled()) !== null;
  },
};

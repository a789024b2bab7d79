/*
 * Installs simulated plugins in the shell and gives a test the handles to steer them. The plugins
 * with events share one set of listeners, so `send` finds them by the event's name, whichever
 * plugin they were added to.
 */
import { vi } from 'vitest';
import { simulateShell } from '@/app/platform/shell';
import { simulatedSecureStore } from '@/app/platform/simulatedSecureStore';

type Listener = (payload: unknown) => void;

/** For tests: a phone that hands out a token and passes messages on. */
export const simulatePhone = (platform: 'android' | 'ios' = 'android') => {
  const listeners = new Set<{ event: string; listener: Listener }>();
  const send = (event: string, payload: unknown) => {
    // Goes through a copy, so listeners added or removed meanwhile don't change this round.
    for (const entry of [...listeners]) if (entry.event === event) entry.listener(payload);
  };
  // Read anew at each call, so a test can change it while the app runs.
  const state = {
    isActive: true,
    receive: 'granted',
    /** The messages that the phone shows. */
    tray: [] as { id: string }[],
  };
  const addListener = async (event: string, listener: Listener) => {
    // A new object each time: a function added twice is removed one entry at a time.
    const entry = { event, listener };
    listeners.add(entry);
    return { remove: async () => listeners.delete(entry) };
  };
  const push = {
    checkPermissions: async () => ({ receive: state.receive }),
    getToken: vi.fn(async () => ({ token: 'T1' })),
    deleteToken: vi.fn(async () => {}),
    removeDeliveredNotifications: async ({ notifications }: { notifications: { id?: string }[] }) => {
      state.tray = state.tray.filter(({ id }) => !notifications.some((message) => message.id === id));
    },
    addListener,
  };
  const secureStore = simulatedSecureStore().plugin;
  simulateShell({
    platform,
    plugins: {
      FirebaseMessaging: push,
      App: { getState: async () => state, addListener },
      Network: { addListener },
      SecureStoragePlugin: secureStore,
      FirebaseAnalytics: { logEvent: async () => {} },
    },
  });
  return { state, push, secureStore, send };
};

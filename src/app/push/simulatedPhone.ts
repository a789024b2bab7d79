import { vi } from 'vitest';
import { simulateShell } from '@/app/platform/shell';
import { simulatedSecureStore } from '@/app/platform/simulatedSecureStore';

type Listener = (payload: unknown) => void;

/** For tests: a phone that hands out a token and passes messages on. */
export const simulatePhone = () => {
  const listeners = new Map<string, Listener>();
  const send = (event: string, payload: unknown) => listeners.get(event)?.(payload);
  const state = { isActive: true };
  const push = {
    checkPermissions: async () => ({ receive: 'granted' }),
    register: vi.fn(async () => send('registration', { value: 'T1' })),
    unregister: vi.fn(async () => {}),
    removeAllDeliveredNotifications: vi.fn(async () => {}),
    addListener: async (event: string, listener: Listener) => {
      listeners.set(event, listener);
      return { remove: async () => {} };
    },
  };
  const addNetworkListener = async () => ({ remove: async () => {} });
  simulateShell({
    platform: 'android',
    plugins: {
      PushNotifications: push,
      App: { getState: async () => state },
      Network: { addListener: addNetworkListener },
      SecureStoragePlugin: simulatedSecureStore().plugin,
      FirebaseAnalytics: {},
    },
  });
  return { state, push, send };
};

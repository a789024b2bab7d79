import type { Page } from '@playwright/test';
import type { World } from '../services/world';
import { test as base, expect } from './app';
import { ACCESS_CODE } from './signIn';

type Answers = Record<string, (options: Record<string, string>) => unknown>;

interface Listener {
  plugin: string;
  event: string;
  run: (payload: unknown) => void;
}

/** A window that lies over the app, with what the app did to it. */
interface BrowserWindow {
  url: string;
  done: string[];
  send: (event: string, payload: object) => void;
}

interface Shell {
  listeners: Map<string, Listener>;
  windows: BrowserWindow[];
  /** What is seen of the windows: they share one frame. */
  frame?: 'hidden' | 'shown';
}

declare global {
  interface Window {
    shell: Shell;
    askPhone: (name: string, options: object) => Promise<{ value?: unknown; error?: string }>;
  }
}

/** The native plugins, with the methods that the app may call. */
const plugins = {
  App: 'getState exitApp',
  AppUpdate: 'getAppUpdateInfo',
  Device: 'getInfo getId',
  FileOpener: 'open',
  Filesystem: 'requestPermissions writeFile',
  FirebaseAnalytics: 'setUserId setUserProperty logEvent setCurrentScreen resetAnalyticsData setEnabled',
  FirebaseCrashlytics: 'recordException log',
  FirebaseMessaging:
    'checkPermissions requestPermissions getToken deleteToken removeDeliveredNotifications removeAllDeliveredNotifications',
  Keyboard: 'hide',
  Network: 'getStatus',
  Preferences: 'clear',
  ScreenOrientation: 'lock unlock',
  SecureStoragePlugin: 'get set remove keys clear',
  SplashScreen: 'hide',
  StatusBar: 'setBackgroundColor',
  SunshineConversationsPlugin:
    'initialize loginUser logoutUser setUser setUserProperties getUnreadCount setLanguage',
  SystemBars: 'setStyle',
};

const headers = Object.entries(plugins).map(([name, methods]) => ({
  name,
  methods: [
    ...methods.split(' ').map((method) => ({ name: method, rtype: 'promise' })),
    { name: 'addListener' },
    { name: 'removeListener' },
  ],
}));

/** Runs in the page, before the app: what the shell of an Android phone puts into its web view. */
const installShell = (PluginHeaders: typeof headers) => {
  const listeners: Shell['listeners'] = new Map();
  const shell: Shell = { listeners, windows: [] };
  const ask = async (name: string, options: object = {}) => {
    const { value, error } = await window.askPhone(name, options);
    if (error) throw new Error(error);
    return value;
  };

  const Capacitor = {
    PluginHeaders,
    nativePromise: (plugin: string, method: string, options?: object) => ask(`${plugin}.${method}`, options),
    nativeCallback: (
      plugin: string,
      method: string,
      options: { eventName: string; callbackId: string },
      run: Listener['run'],
    ) => {
      if (method === 'removeListener') {
        listeners.delete(options.callbackId);
        return undefined;
      }
      const id = String(Math.random());
      listeners.set(id, { plugin, event: options.eventName, run });
      return id;
    },
  };

  const openWindow = (url: string) => {
    const handlers: [string, (payload: object) => void][] = [];
    const done: string[] = [];
    const send: BrowserWindow['send'] = (event, payload) => {
      for (const [name, handle] of handlers) if (name === event) handle(payload);
    };
    shell.windows.push({ url, done, send });
    shell.frame = 'hidden';
    const turn = (name: string, frame: Shell['frame']) => {
      done.push(name);
      if (shell.frame) shell.frame = frame;
    };
    return {
      addEventListener: (event: string, handle: (payload: object) => void) => handlers.push([event, handle]),
      show: () => turn('show', 'shown'),
      hide: () => turn('hide', 'hidden'),
      close: () => {
        done.push('close');
        queueMicrotask(() => send('exit', {}));
        // Once its page is empty, whichever window is there by then goes.
        setTimeout(() => delete shell.frame, 10);
      },
    };
  };

  const Fingerprint = {
    isAvailable: (onAnswer: (kind: string) => void) => onAnswer('biometric'),
    show: (_: object, onSuccess: () => void) => onSuccess(),
  };

  Object.assign(window, {
    androidBridge: {},
    shell,
    Capacitor,
    Fingerprint,
    cordova: { InAppBrowser: { open: openWindow } },
  });
};

const createSecureStore = (values: Map<string, string>): Answers => {
  const read = (key: string) => {
    const value = values.get(key);
    if (value === undefined) throw new Error('Item with given key does not exist');
    return value;
  };
  return {
    'SecureStoragePlugin.get': ({ key }) => ({ value: read(key!) }),
    'SecureStoragePlugin.set': ({ key, value }) => void values.set(key!, value!),
    'SecureStoragePlugin.remove': ({ key }) => void (read(key!) && values.delete(key!)),
    'SecureStoragePlugin.keys': () => ({ value: [...values.keys()] }),
    'SecureStoragePlugin.clear': () => values.clear(),
  };
};

/** The app as an Android phone runs it. Its user always gives the right finger. */
const createPhone = async (page: Page) => {
  const stored = new Map<string, string>();
  const calls: string[] = [];
  const phone = {
    /** Of the secure store, in the app's own notation. */
    stored,
    /** What the app called, as "Plugin.method". */
    calls,
    /** As after a first login, some hours ago. The choice is what opens the app besides the access code. */
    keepLogin({ tokens }: World, biometricType: 'finger' | 'none') {
      const values = {
        AUTH_TOKEN: tokens.issue(7),
        REFRESH_TOKEN: tokens.issue(7, { use: 'refresh' }),
        digitCode: ACCESS_CODE,
        biometricType,
        ONBOARDING_SHOWN: true,
        ANALYTICS_ENABLED: false,
      };
      for (const [key, value] of Object.entries(values)) {
        stored.set(key, encodeURIComponent(JSON.stringify(value)));
      }
    },
    /** Tells the app of an event of a plugin, once it listens. */
    async send(plugin: string, event: string, payload: object) {
      const send = () =>
        page.evaluate(
          ([name, eventName, data]) => {
            const heard = [...window.shell.listeners.values()].filter(
              (listener) => listener.plugin === name && listener.event === eventName,
            );
            for (const listener of heard) listener.run(data);
            return heard.length;
          },
          [plugin, event, payload] as const,
        );
      await expect.poll(send).toBeGreaterThan(0);
    },
    pressBack: () => page.evaluate(() => void document.dispatchEvent(new Event('backbutton'))),
    /** How many windows the app has opened over itself, the last of them, and what is seen. */
    windows: () =>
      page.evaluate(() => {
        const { windows, frame } = window.shell;
        const last = windows.at(-1);
        return { count: windows.length, url: last?.url ?? '', done: last?.done ?? [], frame };
      }),
    /** The portal takes the one-time password of the last window, and forwards to the page that was asked for. */
    async forwardWindow() {
      const { url } = await phone.windows();
      const { searchParams } = new URL(url);
      expect(searchParams.get('otp')).toBeTruthy();
      await phone.sendFromWindow('loadstop', { url });
      await phone.sendFromWindow('loadstop', { url: new URL(searchParams.get('redirectUri')!, url).href });
    },
    /** An event of the last window. */
    sendFromWindow: (event: string, payload: object = {}) =>
      page.evaluate(([name, data]) => window.shell.windows.at(-1)!.send(name, data), [
        event,
        payload,
      ] as const),
  };

  const answers: Answers = {
    ...createSecureStore(stored),
    'App.getState': () => ({ isActive: true }),
    'AppUpdate.getAppUpdateInfo': () => ({ updateAvailability: 1 }),
    'Device.getInfo': () => ({ model: 'Pixel 8', platform: 'android', osVersion: '14' }),
    'Device.getId': () => ({ identifier: 'phone' }),
    'Filesystem.requestPermissions': () => ({ publicStorage: 'granted' }),
    'FirebaseMessaging.checkPermissions': () => ({ receive: 'granted' }),
    'FirebaseMessaging.getToken': () => ({ token: 'token' }),
    'Filesystem.writeFile': ({ path }) => ({ uri: `file:///storage/emulated/0/Documents/${path}` }),
    'SunshineConversationsPlugin.getUnreadCount': () => ({ unreadCount: 0 }),
    'Network.getStatus': () => ({ connected: true }),
  };
  await page.exposeFunction('askPhone', async (name: string, options: Record<string, string>) => {
    calls.push(name);
    try {
      return { value: await answers[name]?.(options) };
    } catch (error) {
      return { error: String(error) };
    }
  });
  await page.addInitScript(installShell, headers);
  await page.emulateMedia({ reducedMotion: 'reduce' });
  return phone;
};

export const test = base.extend<{ phone: Awaited<ReturnType<typeof createPhone>> }>({
  phone: async ({ page, consoleErrors }, use) => {
    await use(await createPhone(page));
    // The push service doesn't know a new phone, and says so.
    const others = consoleErrors.filter((text) => !text.includes('404'));
    consoleErrors.splice(0, consoleErrors.length, ...others);
  },
});

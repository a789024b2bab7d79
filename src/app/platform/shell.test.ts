/*
 * Checks how the shell recognises its platform and how plugin calls and listeners behave on a
 * phone and in a browser. Phones are played in two ways: stubbed globals let Capacitor's real
 * bridge code run, while `simulateShell` puts a plain object in the plugin's place and bypasses
 * the bridge. The simulation and the stubs end after each test, so that the next one starts as a
 * browser.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { analytics } from './analytics';
import { keyboard } from './keyboard';
import { network } from './network';
import { getPlatform, isNative, nativePlugin, simulateShell } from './shell';

afterEach(() => {
  simulateShell();
  vi.unstubAllGlobals();
});

describe('the platform', () => {
  it.each([
    ['a browser', {}, 'web'],
    ['Android', { androidBridge: {} }, 'android'],
    ['iOS', { webkit: { messageHandlers: { bridge: {} } } }, 'ios'],
    ['Safari with a foreign message handler', { webkit: { messageHandlers: {} } }, 'web'],
  ])('is recognised in %s', (_surroundings, marks, platform) => {
    // A stub becomes the global object's own property, which `getMark` requires before it believes
    // a mark.
    for (const [name, mark] of Object.entries(marks)) vi.stubGlobal(name, mark);
    expect(getPlatform()).toBe(platform);
    expect(isNative()).toBe(platform !== 'web');
  });
});

describe('a plugin on a phone', () => {
  // The listeners that the native side holds, by event name. A test plays the phone by calling one
  // of them.
  const callbacks = new Map<string, (payload: unknown) => void>();
  const sent: unknown[] = [];

  /** The native side of the bridge, as the shell puts it into its web view. */
  beforeEach(() => {
    callbacks.clear();
    sent.length = 0;
    vi.stubGlobal('androidBridge', {});
    const shellGlobals = globalThis as { Capacitor?: object };
    // Adds to an existing `Capacitor` object and doesn't replace it: once loaded, the library
    // keeps working with the object it found, and would not see the functions of a new one.
    shellGlobals.Capacitor = Object.assign(shellGlobals.Capacitor ?? {}, {
      PluginHeaders: [
        {
          name: 'Network',
          methods: [
            { name: 'getStatus', rtype: 'promise' },
            { name: 'addListener', rtype: 'callback' },
            { name: 'removeListener', rtype: 'callback' },
          ],
        },
      ],
      nativePromise: async (plugin: string, method: string) => {
        sent.push([plugin, method]);
        return { connected: false };
      },
      nativeCallback: async (
        _plugin: string,
        method: string,
        { eventName }: { eventName: string },
        callback: (payload: unknown) => void,
      ) => {
        // Capacitor takes a listener off through this same function, with `removeListener` as the
        // method, so both directions end up here.
        if (method === 'removeListener') callbacks.delete(eventName);
        else callbacks.set(eventName, callback);
        return 'callback-1';
      },
    });
  });

  it('answers calls through the bridge', async () => {
    await expect(network.isConnected()).resolves.toBe(false);
    expect(sent).toEqual([['Network', 'getStatus']]);
  });

  it('reports events until the listener is taken off', async () => {
    const listener = vi.fn();
    const stop = network.onChange(listener);
    // `onChange` returns before the bridge's code has loaded and the listener is registered. An
    // event sent without this wait would find no callback.
    await expect.poll(() => callbacks.has('networkStatusChange')).toBe(true);
    callbacks.get('networkStatusChange')?.({ connected: true });
    expect(listener).toHaveBeenCalledExactlyOnceWith(true);
    stop();
    await expect.poll(() => callbacks.has('networkStatusChange')).toBe(false);
  });

  // Only Network is listed in `PluginHeaders`, so Capacitor rejects the call with an error that
  // names the plugin.
  it('passes the failure of a missing plugin on', async () => {
    await expect(analytics.reset()).rejects.toThrow('FirebaseAnalytics');
  });
});

describe('listening', () => {
  it('hears nothing when it ends before the plugin has answered, and still takes its listener off', async () => {
    const remove = vi.fn(async () => {});
    let send = (_payload: unknown) => {};
    const addListener = async (_event: string, listener: typeof send) => {
      send = listener;
      return { remove };
    };
    simulateShell({ platform: 'ios', plugins: { Keyboard: { addListener } } });
    const listener = vi.fn();
    // Stops at once, before the plugin has given its handle. `listen` must wait for that handle
    // and then remove it, or the native listener would stay.
    keyboard.onWillShow(listener)();
    await expect.poll(() => remove).toHaveBeenCalledOnce();
    // The plugin still holds the callback and uses it; the `listening` flag inside `listen` must
    // swallow the event.
    send({});
    expect(listener).not.toHaveBeenCalled();
  });

  it('writes a failure to the console', async () => {
    const error = vi.spyOn(console, 'error').mockImplementation(() => {});
    const addListener = () => Promise.reject(new Error('no keyboard'));
    simulateShell({ platform: 'ios', plugins: { Keyboard: { addListener } } });
    // Stopping after the failure must add no second line: the caught promise resolves to
    // undefined, so there is no handle to remove.
    keyboard.onWillShow(() => {})();
    await expect.poll(() => error).toHaveBeenCalledOnce();
  });
});

describe('a browser', () => {
  it('leaves calls out that only a phone can serve', async () => {
    await expect(analytics.logEvent('Externallink')).resolves.toBeUndefined();
    // Callers get a function even where nothing is listened to, so they can stop without asking
    // for the platform.
    expect(keyboard.onWillShow(() => {})).toBeTypeOf('function');
  });

  it('fails where an answer is needed', async () => {
    const plugin = nativePlugin<{ read(): Promise<string> }>('Reader');
    await expect(plugin.call((reader) => reader.read())).rejects.toThrow(
      'Reader is not available in a browser',
    );
  });
});

import type { PluginListenerHandle } from '@capacitor/core';

export type Platform = 'android' | 'ios' | 'web';

/** A phone for tests: its platform, and an object per plugin in place of the native one. */
interface SimulatedShell {
  platform: Platform;
  plugins?: Record<string, object>;
}

let simulated: SimulatedShell | undefined;

/** Tests switch the phone here; without a value the real surroundings count again. */
export const simulateShell = (shell?: SimulatedShell) => {
  simulated = shell;
};

/** The marks that the native shell leaves in its web view before any script of the page runs. */
interface ShellMarks {
  androidBridge?: unknown;
  webkit?: { messageHandlers?: { bridge?: unknown } };
}

/** What the window has of its own: it also answers to the names of the elements and frames in the page. */
const getMark = <Name extends keyof ShellMarks>(name: Name) =>
  Object.hasOwn(globalThis, name) ? (globalThis as ShellMarks)[name] : undefined;

export const getPlatform = (): Platform => {
  if (simulated) return simulated.platform;
  if (getMark('androidBridge')) return 'android';
  return getMark('webkit')?.messageHandlers?.bridge ? 'ios' : 'web';
};

/** Whether the app runs on the phone, inside its native shell, and not in a browser. */
export const isNative = () => getPlatform() !== 'web';

/** The bridge answers to every name, `then` too: a promise must never resolve to the bare plugin. */
interface Boxed<Plugin> {
  plugin: Plugin;
}

interface EventSource {
  addListener(event: string, listener: (payload: never) => void): Promise<PluginListenerHandle>;
}

/**
 * A plugin of the native shell, by the name under which the shell knows it. The bridge's code loads
 * with the first call on a phone. `inBrowser` gives what serves instead of the plugin in a browser.
 */
export const nativePlugin = <Plugin extends object>(
  name: string,
  inBrowser?: () => Boxed<Plugin> | Promise<Boxed<Plugin>>,
) => {
  let registered: Boxed<Plugin> | undefined;

  const load = async (): Promise<Boxed<Plugin>> => {
    const standIn = simulated?.plugins?.[name];
    if (standIn) return { plugin: standIn as Plugin };
    if (isNative()) {
      const { registerPlugin } = await import('@capacitor/core');
      registered ??= { plugin: registerPlugin<Plugin>(name) };
      return registered;
    }
    if (!inBrowser) throw new Error(`${name} is not available in a browser`);
    return inBrowser();
  };

  const call = async <Result>(run: (plugin: Plugin) => Promise<Result>): Promise<Result> => {
    const { plugin } = await load();
    return run(plugin);
  };

  return {
    /** Runs a call and gives its answer. */
    call,

    /** Runs a call whose answer nobody needs; a browser leaves it out. */
    async tell(run: (plugin: Plugin) => Promise<unknown>): Promise<void> {
      if (isNative()) await call(run);
    },

    /** Listens to an event, at once from the caller's view, and gives the function that ends it. */
    listen<Payload>(event: string, listener: (payload: Payload) => void): () => void {
      if (!isNative() && !inBrowser) return () => {};
      let listening = true;
      const report = (error: unknown) => console.error(`${name}: listening to ${event} failed`, error);
      const handle = call((plugin) =>
        (plugin as unknown as EventSource).addListener(event, (payload: Payload) => {
          if (listening) listener(payload);
        }),
      ).catch((error) => {
        report(error);
        return undefined;
      });
      return () => {
        if (!listening) return;
        listening = false;
        handle.then((added) => added?.remove()).catch(report);
      };
    },
  };
};

/*
 * Reads and writes text settings by key through the Preferences plugin, on a phone as in a
 * browser, and unwraps the answers.
 */
import type { PreferencesPlugin } from '@capacitor/preferences';
import { untilLoaded } from 'vox-design-system';
import { nativePlugin } from './shell';

const plugin = nativePlugin<PreferencesPlugin>('Preferences', async () => {
  const { Preferences } = await untilLoaded(() => import('@capacitor/preferences'));
  // Stays in its box: the bare plugin would answer to `then` and be taken for a promise.
  return { plugin: Preferences };
});

/** The platform's persistent store for plain settings. It needs no opening. */
export const keyValueStore = {
  // Gives null for a key that was never set.
  get: async (key: string) => (await plugin.call((store) => store.get({ key }))).value,
  set: (key: string, value: string) => plugin.call((store) => store.set({ key, value })),
  remove: (key: string) => plugin.call((store) => store.remove({ key })),
  keys: async () => (await plugin.call((store) => store.keys())).keys,
  clear: () => plugin.call((store) => store.clear()),
};

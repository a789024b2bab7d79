import { answerWithin } from './answerWithin';
import { browserSecureStore, isSharedByWindows } from './browserSecureStore';
import { isNative, nativePlugin } from './shell';

/** Texts by key; an absent key fails or answers without a value. */
export interface SecureStorePlugin {
  get(options: { key: string }): Promise<{ value?: string }>;
  set(options: { key: string; value: string }): Promise<unknown>;
  remove(options: { key: string }): Promise<unknown>;
  keys(): Promise<{ value: string[] }>;
  clear(): Promise<unknown>;
}

const plugin = nativePlugin<SecureStorePlugin>('SecureStoragePlugin', () => ({ plugin: browserSecureStore }));

/** In ms. Old phones take seconds to wake their key store. */
const PATIENCE = 10_000;

const ask = <Answer>(question: (store: SecureStorePlugin) => Promise<Answer>) =>
  answerWithin(PATIENCE, () => plugin.call(question));

/** The phone's key store; in a browser an encrypted store of our own. */
export const secureStore = {
  /** Whether other windows find there what this one stores. A phone has one window. */
  isShared: () => !isNative() && isSharedByWindows(),
  get: async (key: string) => (await ask((store) => store.get({ key }))).value,
  set: async (key: string, value: string) => {
    await ask((store) => store.set({ key, value }));
  },
  remove: async (key: string) => {
    try {
      await ask((store) => store.remove({ key }));
    } catch (error) {
      // The phones refuse to remove what isn't there.
      const names = await secureStore.keys().catch(() => [key]);
      if (names.includes(key)) throw error;
    }
  },
  keys: async () => (await ask((store) => store.keys())).value,
  clear: async () => {
    await ask((store) => store.clear());
  },
};

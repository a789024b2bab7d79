import { secureStore } from '@/app/platform/secureStore';
import { emptyStore } from './emptyStore';
import { StorageService } from './storageService';

/** Credentials and small settings, in the phone's key store. */
export const SecureStorageService = {
  /** The stored value; fails when the key is absent or unreadable. */
  async get<Value>(key: string): Promise<Value> {
    const text = (await secureStore.get(StorageService.formatKey(key))) ?? '';
    return JSON.parse(decodeURIComponent(text));
  },

  /** The stored value, or null. */
  async tryGet<Value>(key: string): Promise<Value | null> {
    try {
      return await SecureStorageService.get<Value>(key);
    } catch {
      return null;
    }
  },

  async set(key: string, value: unknown) {
    await secureStore.set(StorageService.formatKey(key), encodeURIComponent(JSON.stringify(value)));
  },

  /** Whether the key can be read; a stored null counts. */
  async has(key: string) {
    try {
      await SecureStorageService.get(key);
      return true;
    } catch {
      return false;
    }
  },

  /** Whether something is stored under the key, also what the phone can't read at the moment. */
  async holds(key: string) {
    const names = await secureStore.keys().catch(() => undefined);
    return names?.includes(StorageService.formatKey(key)) ?? true;
  },

  async remove(key: string) {
    await secureStore.remove(StorageService.formatKey(key));
  },

  /** All keys by their stored names. */
  keys() {
    return secureStore.keys();
  },

  /** Empties the store, or takes out only the names that begin with the prefix. */
  clear: (prefixOnly = false) => emptyStore(secureStore, prefixOnly ? StorageService.prefix : undefined),
};

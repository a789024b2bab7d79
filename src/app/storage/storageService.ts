import { keyValueStore } from '@/app/platform/keyValueStore';
import { emptyStore } from './emptyStore';

/** The platform's key-value store, values as JSON. Its key prefix holds for the other two stores too. */
export const StorageService = {
  prefix: '',

  setPrefix(name: string) {
    StorageService.prefix = name.replaceAll(' ', '_').toLowerCase();
  },

  /** The name under which a key is stored. */
  formatKey(key: string) {
    return StorageService.prefix ? `${StorageService.prefix}_${key}` : key;
  },

  /** The stored value; null when the key is absent or its text is not JSON. */
  async get<Value>(key: string): Promise<Value | null> {
    const text = await keyValueStore.get(StorageService.formatKey(key));
    try {
      return text ? JSON.parse(text) : null;
    } catch {
      return null;
    }
  },

  set(key: string, value: unknown) {
    return keyValueStore.set(StorageService.formatKey(key), JSON.stringify(value));
  },

  remove(key: string) {
    return keyValueStore.remove(StorageService.formatKey(key));
  },

  /** All keys by their stored names. */
  keys() {
    return keyValueStore.keys();
  },

  /** Empties the store, or takes out only the names that begin with the prefix. */
  clear: (prefixOnly = false) => emptyStore(keyValueStore, prefixOnly ? StorageService.prefix : undefined),
};

import type { SecureStorePlugin } from './secureStore';

/** For tests: a phone's secure store in memory, which fails for an absent key as the phones do. */
export const simulatedSecureStore = (values: Record<string, string> = {}) => {
  const read = (key: string) => {
    const value = values[key];
    if (value === undefined) throw new Error('Item with given key does not exist');
    return value;
  };
  const plugin: SecureStorePlugin = {
    get: async ({ key }) => ({ value: read(key) }),
    set: async ({ key, value }) => {
      values[key] = value;
    },
    remove: async ({ key }) => {
      read(key);
      delete values[key];
    },
    keys: async () => ({ value: Object.keys(values) }),
    clear: async () => {
      for (const key of Object.keys(values)) delete values[key];
    },
  };
  return { plugin, values };
};

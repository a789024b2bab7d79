import type { SecureStorePlugin } from './secureStore';

interface Vault {
  get(key: string): Promise<string | undefined>;
  set(key: string, value: string): Promise<unknown>;
  remove(key: string): Promise<unknown>;
  keys(): Promise<string[]>;
  clear(): Promise<unknown>;
}

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const openDatabase = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('secure-store', 1);
    request.onupgradeneeded = () => {
      request.result.createObjectStore('keys');
      request.result.createObjectStore('values');
    };
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** Values are encrypted with a key that the browser keeps and no script can read out. */
const openVault = async (): Promise<Vault> => {
  const { subtle } = crypto;
  // Absent on plain http from another device.
  if (!subtle) throw new Error('The browser cannot encrypt here');
  const database = await openDatabase();

  /** One request in a transaction of its own; settles when the transaction is complete. */
  const run = <Result>(
    table: 'keys' | 'values',
    mode: IDBTransactionMode,
    ask: (store: IDBObjectStore) => IDBRequest<Result>,
  ) =>
    new Promise<Result>((resolve, reject) => {
      const transaction = database.transaction(table, mode);
      const request = ask(transaction.objectStore(table));
      // By itself it waits for this page. Frozen while the user leaves it, the page would keep the store from the next one.
      transaction.commit();
      transaction.oncomplete = () => resolve(request.result);
      transaction.onabort = () => reject(transaction.error);
    });

  const readKey = () => run<CryptoKey | undefined>('keys', 'readonly', (store) => store.get('key'));
  let key = await readKey();
  if (!key) {
    const fresh = await subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
    // `add` refuses to replace: of two windows that start together the first one's key holds for both.
    await run('keys', 'readwrite', (store) => store.add(fresh, 'key')).catch(() => {});
    key = await readKey();
  }
  if (!key) throw new Error('The browser keeps no key');
  const secret = key;

  return {
    get: async (name) => {
      const sealed = await run<Sealed | undefined>('values', 'readonly', (store) => store.get(name));
      if (!sealed) return undefined;
      return new TextDecoder().decode(
        await subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, secret, sealed.data),
      );
    },
    set: async (name, value) => {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const data = await subtle.encrypt({ name: 'AES-GCM', iv }, secret, new TextEncoder().encode(value));
      await run('values', 'readwrite', (store) => store.put({ iv, data } satisfies Sealed, name));
    },
    remove: (name) => run('values', 'readwrite', (store) => store.delete(name)),
    keys: async () => (await run('values', 'readonly', (store) => store.getAllKeys())).map(String),
    clear: () => run('values', 'readwrite', (store) => store.clear()),
  };
};

const memoryVault = (): Vault => {
  const values = new Map<string, string>();
  return {
    get: async (name) => values.get(name),
    set: async (name, value) => values.set(name, value),
    remove: async (name) => values.delete(name),
    keys: async () => [...values.keys()],
    clear: async () => values.clear(),
  };
};

let vault: Promise<Vault> | undefined;
let isForgetful = false;

/** Whether all windows find what one of them stores. */
export const isSharedByWindows = () => !isForgetful;

let lastTurn: Promise<unknown> = Promise.resolve();

/** One call after the other: encrypting takes its time, and a later removal must not overtake a write. */
const inTurn = <Result>(run: (vault: Vault) => Promise<Result>): Promise<Result> => {
  vault ??= openVault().catch((error) => {
    console.warn('No secure storage in this browser: a reload forgets the login and all settings', error);
    isForgetful = true;
    return memoryVault();
  });
  const opened = vault;
  const turn = lastTurn.then(async () => run(await opened));
  lastTurn = turn.catch(() => {});
  return turn;
};

export const browserSecureStore: SecureStorePlugin = {
  get: async ({ key }) => ({ value: await inTurn((store) => store.get(key)) }),
  set: ({ key, value }) => inTurn((store) => store.set(key, value)),
  remove: ({ key }) => inTurn((store) => store.remove(key)),
  keys: async () => ({ value: await inTurn((store) => store.keys()) }),
  clear: () => inTurn((store) => store.clear()),
};

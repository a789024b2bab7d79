/*
 * Runs the browser's secure store against IndexedDB itself and plays page reloads and second
 * windows by importing its module again. Copies from `load` share the database but not their vault
 * or queue, so what one finds of another's came through the database. `inDatabase` goes round the
 * store to look at the raw records or to delete the key.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

let loads = 0;

/** The store as a newly loaded page has it. */
const load = async () => {
  loads += 1;
  // A module is evaluated once per address, so a new number in the query gives fresh module state.
  const address = import.meta.url.replace(/[^/]*$/, `browserSecureStore.ts?load=${loads}`);
  const module: typeof import('./browserSecureStore') = await import(/* @vite-ignore */ address);
  return module.browserSecureStore;
};

/** Reaches past the store, as another script of the page could. */
const inDatabase = <Result,>(table: string, ask: (store: IDBObjectStore) => IDBRequest<Result>) =>
  new Promise<Result>((resolve) => {
    // Names no version and creates no tables: the store must have opened the database before, as
    // the clearing ahead of each test does.
    indexedDB.open('secure-store').onsuccess = ({ target }) => {
      const database = (target as IDBOpenDBRequest).result;
      const request = ask(database.transaction(table, 'readwrite').objectStore(table));
      request.onsuccess = () => {
        database.close();
        resolve(request.result);
      };
    };
  });

beforeEach(async () => {
  await (await load()).clear();
});
afterEach(() => vi.unstubAllGlobals());

describe('secure storage in a browser', () => {
  it('keeps values over a reload, readable only through the store', async () => {
    await (await load()).set({ key: 'AUTH_TOKEN', value: '%22geheim%22' });
    const reloaded = await load();
    await expect(reloaded.get({ key: 'AUTH_TOKEN' })).resolves.toEqual({ value: '%22geheim%22' });
    await expect(reloaded.keys()).resolves.toEqual({ value: ['AUTH_TOKEN'] });

    const [record] = (await inDatabase('values', (values) => values.getAll())) as [{ data: ArrayBuffer }];
    expect(new TextDecoder().decode(record.data)).not.toContain('geheim');
    expect(JSON.stringify(localStorage)).not.toContain('geheim');
  });

  it('answers without a value for an absent key', async () => {
    await expect((await load()).get({ key: 'digitCode' })).resolves.toEqual({ value: undefined });
  });

  it('runs calls in the order in which they were made', async () => {
    const store = await load();
    // Encrypting a million characters takes far longer than a removal, which would finish first if
    // the calls did not queue.
    const text = 'x'.repeat(1_000_000);
    store.set({ key: 'sessionExpireTime', value: text });
    store.remove({ key: 'sessionExpireTime' });
    store.set({ key: 'biometricType', value: text });
    store.set({ key: 'biometricType', value: 'face' });
    await expect(store.keys()).resolves.toEqual({ value: ['biometricType'] });
    await expect(store.get({ key: 'biometricType' })).resolves.toEqual({ value: 'face' });
  });

  it('uses one key for two windows that start together', async () => {
    // The clearing before this test has already made a key. Without one, both windows find none
    // and each generates its own, but only the first `add` succeeds.
    await inDatabase('keys', (keys) => keys.clear());
    const [one, two] = [await load(), await load()];
    await Promise.all([one.set({ key: 'a', value: '1' }), two.set({ key: 'b', value: '2' })]);
    await expect(one.get({ key: 'b' })).resolves.toEqual({ value: '2' });
    await expect(two.get({ key: 'a' })).resolves.toEqual({ value: '1' });
  });

  it('keeps values in memory where the browser cannot encrypt, and says so once', async () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    // Without `subtle` the vault fails to open at the first call, and memory takes its place.
    vi.stubGlobal('crypto', {});
    const store = await load();
    await store.set({ key: 'digitCode', value: '12345' });
    await expect(store.get({ key: 'digitCode' })).resolves.toEqual({ value: '12345' });
    expect(warn).toHaveBeenCalledOnce();
    vi.unstubAllGlobals();
    // With encryption back, a new page finds nothing: the value never reached the database.
    await expect((await load()).keys()).resolves.toEqual({ value: [] });
  });
});

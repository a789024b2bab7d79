/*
 * Checks the secure, key-value and local storage services against fakes held in memory. The tests
 * call the services and then look at the raw texts in `secure`, `plain` or the stubbed map, or
 * plant damaged texts there first. Both records and the simulated shell are built anew before each
 * test, while local storage is stubbed just where a test needs it.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { simulateShell } from '@/app/platform/shell';
import { simulatedSecureStore } from '@/app/platform/simulatedSecureStore';
import { LocalStorageService } from './localStorageService';
import { SecureStorageService } from './secureStorageService';
import { StorageService } from './storageService';

let secure: Record<string, string>;
/**
 * Kept so that a test can replace one of the plugin's methods.
 */
let secureStore: ReturnType<typeof simulatedSecureStore>['plugin'];
let plain: Record<string, string>;

beforeEach(() => {
  secure = {};
  plain = {};
  const Preferences = {
    get: async ({ key }: { key: string }) => ({ value: plain[key] ?? null }),
    set: async ({ key, value }: { key: string; value: string }) => {
      plain[key] = value;
    },
    remove: async ({ key }: { key: string }) => {
      delete plain[key];
    },
    keys: async () => ({ keys: Object.keys(plain) }),
    // A new object takes the place of the old one. The other methods read the variable at each
    // call, so they see the new one.
    clear: async () => {
      plain = {};
    },
  };
  // The plugin holds on to this very object. A test must fill `secure` and not assign another to
  // it, or the two would part.
  secureStore = simulatedSecureStore(secure).plugin;
  simulateShell({ platform: 'android', plugins: { Preferences, SecureStoragePlugin: secureStore } });
});

afterEach(() => {
  simulateShell();
  // The prefix is state of the module and would rename the keys of the tests that follow.
  StorageService.setPrefix('');
  vi.unstubAllGlobals();
});

describe('secure storage', () => {
  // The last row shows both layers: JSON adds the quotes, which become %22, then é becomes %C3%A9
  // and the percent sign itself %25.
  it.each([
    ['abc', '%22abc%22'],
    [600, '600'],
    [true, 'true'],
    [null, 'null'],
    ['één & 100%', '%22%C3%A9%C3%A9n%20%26%20100%25%22'],
  ])('stores %j as %s and reads it back', async (value, text) => {
    await SecureStorageService.set('key', value);
    expect(secure).toEqual({ key: text });
    await expect(SecureStorageService.get('key')).resolves.toBe(value);
    // Holds for the null row too, since `has` asks whether reading succeeds and not what it
    // yields.
    await expect(SecureStorageService.has('key')).resolves.toBe(true);
  });

  // The rows fail at different steps. The cut-off escape in '%E0%A4%A' stops decodeURIComponent,
  // while 'abc' decodes to itself and stops JSON.parse, as the empty text does.
  it.each([
    ['absent', {}],
    ['empty', { key: '' }],
    ['badly encoded', { key: '%E0%A4%A' }],
    ['no JSON', { key: 'abc' }],
  ])('fails to read a key that is %s', async (_case, values) => {
    Object.assign(secure, values);
    await expect(SecureStorageService.get('key')).rejects.toThrow();
    await expect(SecureStorageService.tryGet('key')).resolves.toBeNull();
    await expect(SecureStorageService.has('key')).resolves.toBe(false);
  });
});

describe('removing a key of the secure storage', () => {
  it('is no failure when it is not there', async () => {
    await SecureStorageService.set('key', 1);
    await SecureStorageService.remove('key');
    await expect(SecureStorageService.remove('key')).resolves.toBeUndefined();
  });

  it('fails when it stays', async () => {
    await SecureStorageService.set('key', 1);
    // Replaced after the value is set, and gone with the next test, which gets a plugin of its
    // own.
    secureStore.remove = () => Promise.reject(new Error('The key store is busy'));
    await expect(SecureStorageService.remove('key')).rejects.toThrow('busy');
  });
});

describe('the key-value store', () => {
  it('keeps values as JSON and reads anything else as null', async () => {
    await StorageService.set('choice', { size: 3 });
    // Written past the service, which would have made valid JSON of it.
    plain.broken = '{';
    expect(plain.choice).toBe('{"size":3}');
    await expect(StorageService.get('choice')).resolves.toEqual({ size: 3 });
    await expect(StorageService.get('broken')).resolves.toBeNull();
    await expect(StorageService.get('absent')).resolves.toBeNull();
  });
});

/** Enough of the web view's local storage, which Node lacks. */
const stubLocalStorage = () => {
  const texts = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, text: string) => texts.set(key, text),
    removeItem: (key: string) => texts.delete(key),
    clear: () => texts.clear(),
    key: (index: number) => [...texts.keys()][index] ?? null,
    // A getter, because `clear(true)` reads the length after names were added; a plain property
    // would stay at 0.
    get length() {
      return texts.size;
    },
  });
  return texts;
};

describe('the key prefix', () => {
  it('is empty unless set, and then joined to every key', async () => {
    const texts = stubLocalStorage();
    LocalStorageService.set('state', '{}');
    // Becomes 'my_app', so 'state' is stored as 'my_app_state'. The text saved before keeps its
    // bare name and is no longer what `get` finds.
    StorageService.setPrefix('My App');
    LocalStorageService.set('state', '{"offers":{}}');
    await SecureStorageService.set('digitCode', '12345');
    await StorageService.set('choice', 1);
    expect([...texts.keys()]).toEqual(['state', 'my_app_state']);
    expect(Object.keys(secure)).toEqual(['my_app_digitCode']);
    expect(Object.keys(plain)).toEqual(['my_app_choice']);
    expect(LocalStorageService.get('state')).toBe('{"offers":{}}');
  });

  it('limits a clearing to its own keys when asked', async () => {
    const texts = stubLocalStorage();
    StorageService.setPrefix('my_app');
    // Stored names, put straight into the stores without `formatKey`.
    const names = ['my_app_one', 'my_app_two', 'other_one'];
    for (const name of names) {
      texts.set(name, '1');
      secure[name] = '1';
      plain[name] = '1';
    }
    // A function, since the lists must be read again after each clearing.
    const left = () => [[...texts.keys()], Object.keys(secure), Object.keys(plain)];

    LocalStorageService.clear(true);
    await SecureStorageService.clear(true);
    await StorageService.clear(true);
    expect(left()).toEqual([['other_one'], ['other_one'], ['other_one']]);

    // Without the argument the prefix plays no part, and 'other_one' goes too.
    LocalStorageService.clear();
    await SecureStorageService.clear();
    await StorageService.clear();
    expect(left()).toEqual([[], [], []]);
  });
});

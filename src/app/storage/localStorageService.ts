import { StorageService } from './storageService';

/** The web view's local storage, for plain texts that are no secret. */
export const LocalStorageService = {
  get: (key: string) => localStorage.getItem(StorageService.formatKey(key)),
  set: (key: string, text: string) => localStorage.setItem(StorageService.formatKey(key), text),
  remove: (key: string) => localStorage.removeItem(StorageService.formatKey(key)),

  /** Empties local storage, or takes out only the names that begin with the prefix. */
  clear(prefixOnly = false) {
    if (!prefixOnly) return localStorage.clear();
    const names = Array.from({ length: localStorage.length }, (_, index) => localStorage.key(index) ?? '');
    for (const name of names) {
      if (name.startsWith(StorageService.prefix)) localStorage.removeItem(name);
    }
  },
};

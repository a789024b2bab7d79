import { LocalStorageService } from './localStorageService';

/** A text in local storage that is no secret, and no loss. */
export const storedText = (key: string) => ({
  load() {
    try {
      return LocalStorageService.get(key) ?? undefined;
    } catch {
      return undefined;
    }
  },
  /** A browser that stores nothing forgets it. */
  save(text: string) {
    try {
      LocalStorageService.set(key, text);
    } catch {}
  },
  remove() {
    try {
      LocalStorageService.remove(key);
    } catch {}
  },
});

import { LocalStorageService } from './localStorageService';

/** A text that belongs to the phone and not to its user: a logout leaves it. */
export const phoneText = (key: string) => ({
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
});

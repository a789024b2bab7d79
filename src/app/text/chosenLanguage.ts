import { LocalStorageService } from '@/app/storage/localStorageService';

const STORAGE_KEY = 'language';

/** The language that the user has chosen for the app; without a choice the phone's own goes. */
export const ChosenLanguage = {
  load() {
    try {
      return LocalStorageService.get(STORAGE_KEY) ?? undefined;
    } catch {
      return undefined;
    }
  },
  /** A browser that stores nothing forgets it. */
  save(language: string) {
    try {
      LocalStorageService.set(STORAGE_KEY, language);
    } catch {}
  },
};

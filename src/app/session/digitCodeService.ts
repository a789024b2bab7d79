import { SecureStorageService } from '@/app/storage/secureStorageService';

const DIGIT_CODE_LENGTH = 5;
const STORAGE_KEY = 'digitCode';

/** The access code, which locks the app between uses. */
export const DigitCodeService = {
  DIGIT_CODE_LENGTH,
  STORAGE_KEY,

  /** Fails when there is none. */
  getDigitCode: () => SecureStorageService.get<string>(STORAGE_KEY),

  /** Who has none is logged out: a code that can't be read for a moment must not count as none. */
  hasDigitCode: () => SecureStorageService.holds(STORAGE_KEY),

  /** Gives whether the code was stored: without one a locked app cannot be opened again. */
  async setDigitCode(code: string): Promise<boolean> {
    try {
      await SecureStorageService.set(STORAGE_KEY, code);
      return true;
    } catch (error) {
      console.error('Storing the access code failed', error);
      return false;
    }
  },

  async clearDigitCode() {
    try {
      await SecureStorageService.remove(STORAGE_KEY);
    } catch (error) {
      console.error('Removing the access code failed', error);
    }
  },
};

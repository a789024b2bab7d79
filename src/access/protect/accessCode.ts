import { getConfig } from '@/app/config/config';
import { DigitCodeService } from '@/app/session/digitCodeService';

const UP = '0123456789';
const DOWN = '9876543210';

export const hasDigitCodeReachedLength = (code: string) => code.length === DigitCodeService.DIGIT_CODE_LENGTH;

/** Whether a code may lock the app: not one that everybody tries first. Testers may use any. */
export const isValidPin = (code: string) =>
  getConfig().environment !== 'production' ||
  !(/^(\d)\1{3,}$/.test(code) || UP.includes(code) || DOWN.includes(code));

/** The code after a key of the keypad; other keys leave it as it is. */
export const applyKey = (code: string, key: string) => {
  if (key === 'Delete' || key === 'Backspace') return code.slice(0, -1);
  return /^\d$/.test(key) && !hasDigitCodeReachedLength(code) ? code + key : code;
};

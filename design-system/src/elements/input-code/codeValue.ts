import { toWesternDigits } from '../../helpers/localeNumbers';

/** The digits of a text, no more than the code has. */
export const toDigits = (text: string | undefined, length: number) =>
  toWesternDigits(text ?? '')
    .replace(/\D/g, '')
    .slice(0, length);

/** The code after a box was edited: its digit replaced, or taken out with the later ones moving up. */
export const withBox = (code: string, index: number, text: string) =>
  code.slice(0, index) + text.slice(0, 1) + code.slice(index + 1);

/** The code after digits were pasted over it, starting at a box. */
export const withPaste = (code: string, index: number, digits: string) =>
  code.slice(0, index) + digits + code.slice(index + digits.length);

import { electronicFormatIBAN, isValidIBAN } from 'ibantools';

/** Blanks and small letters are how people write it. */
export const isIban = (text: string) => {
  const iban = electronicFormatIBAN(text);
  return !!iban && isValidIBAN(iban);
};

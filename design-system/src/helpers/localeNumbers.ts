import { localeService } from '../locales/localeService';

/** The signs that the user's language writes in numbers: 1.234,5 or 1,234.5. */
export const getSeparators = () => {
  const format = new Intl.NumberFormat(localeService.locale);
  const getSign = (number: number) => format.format(number).replace(/\d/g, '');
  return { thousands: getSign(11111), decimal: getSign(1.1) };
};

/** Reads what the user typed: "1.234,5" in Dutch is "1234.5". What is no number stays odd. */
export const fromLocaleText = (text: string) => {
  const { thousands, decimal } = getSeparators();
  return text.trim().replaceAll(thousands, '').replace(decimal, '.');
};

export const isDecimal = (text: string) => /^-?(\d+\.?\d*|\.\d+)$/.test(text);

/** Writes a number, or its decimal text, in the user's language; ungrouped unless asked otherwise. */
export const toLocaleText = (number: number | string, options: Intl.NumberFormatOptions = {}) =>
  new Intl.NumberFormat(localeService.locale, {
    useGrouping: false,
    maximumFractionDigits: 20,
    ...options,
    // Text is taken too, whatever the type says: a number would lose digits beyond the sixteenth.
  }).format(String(number) as unknown as bigint);

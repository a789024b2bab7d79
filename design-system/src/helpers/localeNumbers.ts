import { getWritingLocale } from '../locales/writingLocale';

const write = (number: number | string, options?: Intl.NumberFormatOptions) =>
  new Intl.NumberFormat(getWritingLocale(), options)
    // Text is taken too, whatever the type says: a number would lose digits beyond the sixteenth.
    .format(String(number) as unknown as bigint)
    // Some languages have a minus that is on no keyboard, or marks of the reading direction around it.
    .replace('\u2212', '-')
    .replace(/[\u061c\u200e\u200f]/g, '');

/** What keyboards for Arabic and Persian write for a decimal point. */
export const ARABIC_DECIMAL = '\u066b';

/** Keyboards for Arabic, Persian or Bengali write digits of their own; those of a script follow each other. */
export const toWesternDigits = (text: string) =>
  text.replace(/\p{Nd}/gu, (digit) => {
    const isDigit = (code: number) => /\p{Nd}/u.test(String.fromCodePoint(code));
    const code = digit.codePointAt(0)!;
    let zero = code;
    while (isDigit(zero - 1)) zero -= 1;
    return String(code - zero);
  });

/** The signs that the user's language writes in numbers: 1.234,5 or 1,234.5. */
export const getSeparators = () => {
  const getSign = (number: number) => write(number).replace(/\d/g, '');
  return { thousands: getSign(11111), decimal: getSign(1.1) };
};

/** Reads what the user typed: "1.234,5" in Dutch is "1234.5". What is no number stays odd. */
export const fromLocaleText = (text: string) => {
  const { thousands, decimal } = getSeparators();
  return text.trim().replaceAll(thousands, '').replace(decimal, '.');
};

/**
 * Reads a copied amount, such as "€ 1.234,50": in the user's language, else with point and comma the other way round, as
 * in 12.50 on a Dutch page. Of what is no number either way the digits count. A unit behind it, such as m2, does not.
 */
export const fromCopiedText = (text: string) => {
  const { decimal: ownDecimal } = getSeparators();
  const [amount = ''] = toWesternDigits(text).match(/^\D*\d[^\p{L}\p{Sc}]*/u) ?? [];
  const number = amount
    .replace('\u2212', '-')
    .replace(ARABIC_DECIMAL, ownDecimal)
    .replace(/[^\d.,-]/g, '');
  const signs = ownDecimal === ',' ? [',.', '.,'] : ['.,', ',.'];
  for (const [decimal, thousands] of signs.map((pair) => [...pair] as [string, string])) {
    const pattern = new RegExp(`^-?(\\d+|\\d{1,3}([${thousands}]\\d{3})+)([${decimal}]\\d+)?$`);
    if (pattern.test(number)) return number.replaceAll(thousands, '').replace(decimal, '.');
  }
  return number.replace(/\D/g, '');
};

export const isDecimal = (text: string) => /^-?(\d+\.?\d*|\.\d+)$/.test(text);

/** Writes a number, or its decimal text, in the user's language; ungrouped unless asked otherwise. */
export const toLocaleText = (number: number | string, options: Intl.NumberFormatOptions = {}) =>
  write(number, { useGrouping: false, maximumFractionDigits: 20, ...options });

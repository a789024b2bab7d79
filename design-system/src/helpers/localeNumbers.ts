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

/** The sign before the fraction in the user's language: 1,5 or 1.5. */
export const getDecimalSign = () => write(1.1).replace(/\d/g, '');

/** Of what was typed or copied the amount alone. A unit behind it, such as m2, does not count. */
const findAmount = (text: string) => {
  const [amount = ''] = toWesternDigits(text).match(/^\D*\d[^\p{L}\p{Sc}]*/u) ?? [];
  return amount
    .replace('\u2212', '-')
    .replace(ARABIC_DECIMAL, getDecimalSign())
    .replace(/[^\d.,-]/g, '');
};

/**
 * Reads an amount such as "€ 1.234,50" as "1234.50": in the user's language, else with point and comma the other way
 * round, as in 12.50 on a Dutch page, else with one sign for both. Nothing for what is no number in any way.
 */
export const readNumber = (text: string) => {
  const amount = findAmount(text);
  const own = getDecimalSign();
  const other = own === ',' ? '.' : ',';
  for (const [decimal, thousands] of [own + other, other + own, own + own, other + other]) {
    const pattern = `^(-?)(\\d*|[1-9]\\d{0,2}(?:[${thousands}]\\d{3})+)(?:[${decimal}](\\d*))?$`;
    const [, minus, whole = '', fraction = ''] = new RegExp(pattern).exec(amount) ?? [];
    if (whole || fraction) return `${minus}${whole.replace(/\D/g, '')}.${fraction}`;
  }
  return undefined;
};

/** As `readNumber`; of what is no number the digits count, as in a pasted "€ 850,-". */
export const readCopiedNumber = (text: string) => readNumber(text) ?? findAmount(text).replace(/\D/g, '');

/** Writes a number, or its decimal text, in the user's language; ungrouped unless asked otherwise. */
export const toLocaleText = (number: number | string, options: Intl.NumberFormatOptions = {}) =>
  write(number, { useGrouping: false, maximumFractionDigits: 20, ...options });

/*
 * Checks how a range of rents is written with both ends, one end or neither.
 */
import { expect, it } from 'vitest';
import { formatEuro, formatEuroRange } from './formatEuro';

it.each([
  [650, 900, '€ 650,00 - 900,00'],
  [650, null, '€ 650,00'],
  [0, 900, '€ 900,00'],
  [null, undefined, ''],
])('writes the rents from %s to %s as "%s"', (from, to, text) => {
  // Mirrors the function that `useFormatEuro` returns, with a fixed language, so no store is
  // needed.
  const euro = (amount?: number | null, showSign?: boolean) =>
    amount ? formatEuro(amount, 'nl', showSign) : '';
  expect(formatEuroRange(euro, from, to)).toBe(text);
});

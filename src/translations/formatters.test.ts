/*
 * Checks the currency and date formatters directly, and then valueFormatter, which reads its calls
 * from a string. Times without a zone are read on the machine's own clock, so the expected days
 * and hours don't depend on where the tests run; the offsets do, and that test sets its zone.
 */
import { expect, it, vi } from 'vitest';
import { currencyFormatter, dateFormatter, valueFormatter } from './formatters';

it.each([
  [32500, 'nl', '€', 0, '€\u00a032.500'],
  [32500, 'nl', undefined, 0, '32.500'],
  ['25.5', 'nl', undefined, undefined, '25,50'],
  [32500, 'en', '€', 0, '€32,500'],
  [32500, 'de', '€', 0, '32.500\u00a0€'],
  [undefined, 'nl', '€', 0, undefined],
  ['onbekend', 'nl', '€', 0, 'onbekend'],
  ['', 'nl', '€', 0, ''],
])('writes the amount %s in %s', (value, language, symbol, decimals, text) => {
  expect(currencyFormatter(value, language, symbol, decimals)).toBe(text);
});

it.each([
  ['2025-06-03', 'nl', 'd MMMM yyyy', '3 juni 2025'],
  ['2025-06-03', 'pl', 'd MMMM', '3 czerwca'],
  ['2025-06-03', 'pl', 'LLLL YY', 'czerwiec 25'],
  ['2025-06-03', 'en', "EEEE dd-MM-yy 'o''clock'", "Tuesday 03-06-25 o'clock"],
  ['2025-06-03T14:05', 'nl', 'd MMMM y', '3 juni 2025'],
  ['2025-06-03T14:05', 'en', 'EEE d MMM, h:mm a', 'Tue 3 Jun, 2:05 PM'],
  [
    '2025-06-03T00:05:07.250',
    'de',
    'eeee, LLLL, Q, w, D, k, K, ss.SSS',
    'Dienstag, Juni, 2, 23, 154, 24, 0, 07.250',
  ],
  ['', 'nl', 'd MMMM', ''],
  [null, 'nl', 'd MMMM', ''],
])('writes the date %s in %s', (value, language, pattern, text) => {
  expect(dateFormatter(value, language, pattern)).toBe(text);
});

it.each([
  ['UTC', 'Z Z Z +00 +00:00 +0000 GMT GMT GMT'],
  ['Europe/Amsterdam', '+02 +0200 +02:00 +02 +02:00 +0200 GMT+2 GMT+02:00 GMT+02:00'],
  ['Asia/Kolkata', '+0530 +0530 +05:30 +0530 +05:30 +0530 GMT+5:30 GMT+05:30 GMT+05:30'],
])('writes the offset of %s', (timeZone, text) => {
  // Dates made from here on use this zone. 3 June falls in summer time, so Amsterdam is at +02 and
  // not +01.
  vi.stubEnv('TZ', timeZone);
  expect(dateFormatter('2025-06-03T14:05', 'nl', 'X XX XXX x xxx Z O OOOO ZZZZ')).toBe(text);
  vi.unstubAllEnvs();
});

const deadline = new Date(2026, 11, 29, 17);

// shortDate is read as a pattern: s and h are fields, but o is not and throws, so the date stays
// as it was and gets the long form at the end. A blank argument, as in 'date(0: )', counts as
// none.
it.each([
  [deadline, 'date()', 'nl', '29 december 2026'],
  [deadline, 'date(0: )', 'en', '29 December 2026'],
  ['2026-12-29', 'customdate', 'de', '29. Dezember 2026'],
  [deadline, undefined, 'fi', '29. joulukuuta 2026'],
  [deadline, 'date(0: shortDate)', 'nl', '29 december 2026'],
  [deadline, 'date(), lowercase()', 'de', '29. dezember 2026'],
  ['onbekend', 'date()', 'nl', 'onbekend'],
  [undefined, 'lowercase()', 'nl', ''],
  ['akte.pdf', 'humanizedlist()', 'nl', 'akte.pdf'],
  [['a', 'b', 'c'], 'humanizedlist()', 'nl', 'a, b en c'],
])('writes %s through %s in %s', (value, calls, language, text) => {
  expect(valueFormatter.format(value, calls, language, {})).toBe(text);
});

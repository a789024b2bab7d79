/*
 * Checks the scale on which waiting times are drawn and the wording of elapsed time. The clock
 * stands at noon on 15 July 2026 before each test, because `getTimeSince` counts up to the start
 * of today and the expected texts only hold against that date.
 */
import type { TFunction } from 'i18next';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { getSlaagkansScale } from './scale';
import { getTimeSince } from './timeSince';

beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 6, 15, 12) }));
afterEach(() => void vi.useRealTimers());

it.each([
  [0, 1],
  [9, 1],
  [10, 2],
  [12, 2],
  [21, 2],
  [22, 3],
  [24, 3],
])('a longest wait of %s months takes a scale of %s years', (months, years) => {
  expect(getSlaagkansScale([months], 0).years).toBe(years);
});

it('puts the home seeker between the others, and shows how many there were', () => {
  const sixMonths = 181;
  // Five waits of 3 months and one of 9 average 4 months, which is 33 percent of a scale of 12.
  expect(getSlaagkansScale([3, 3, 3, 3, 3, 9], sixMonths)).toEqual({
    years: 1,
    own: 50,
    average: 33,
    ticks: [
      { months: 3, position: 25, width: 4 },
      { months: 9, position: 75, width: 1 },
    ],
  });
});

const t = ((key: string) => key) as unknown as TFunction;
it.each([
  [new Date(2024, 3, 10), false, '2 jaar, 3 maanden en 5 dagen'],
  [new Date(2024, 3, 10), true, '2 jaar en 3 maanden'],
  [new Date(2026, 5, 14), false, '1 maand en 1 dag'],
  [new Date(2026, 6, 15), false, '0 dagen'],
])('says how long ago %s was', (date, withoutDays, text) => {
  expect(getTimeSince(t, date, withoutDays)).toBe(text);
});

it('counts a year from 29 to 28 February', () => {
  vi.setSystemTime(new Date(2027, 1, 28));
  expect(getTimeSince(t, new Date(2024, 1, 29))).toBe('3 jaar');
});

/*
 * Checks that days and hours are counted from the date in Amsterdam, also across the change to
 * summer time on 29 March.
 */
import { expect, it } from 'vitest';
import { createCalendar } from './calendar';

it('keeps the time of day in Amsterdam, in summer and winter', () => {
  const { day, hour, year } = createCalendar(new Date('2026-03-27T23:30:00Z'));
  expect([day(0), day(1, '12:00'), day(2, '12:00'), hour(1), year]).toEqual([
    '2026-03-28T00:00:00+01:00',
    '2026-03-29T12:00:00+02:00',
    '2026-03-30T12:00:00+02:00',
    '2026-03-28T01:30:00+01:00',
    2026,
  ]);
});

/*
 * Checks which days may be chosen under a set of rules, and on which date a calendar opens when
 * none is chosen. Rules and days are written as short texts and read with the same functions that
 * the calendar code offers.
 */
import { describe, expect, it } from 'vitest';
import { CalendarDay, formatDate, readDate } from './calendarDay';
import { type DayRules, getDefaultDate, isEnabledDay, readDateList } from './dayRules';

/**
 * A colon in the text tells that it has a time, and selects the longer pattern.
 */
const date = (text: string) => readDate(text, text.includes(':') ? 'd-M-yyyy HH:mm' : 'd-M-yyyy');
const list = (text: string) => readDateList(text, text.includes(':') ? 'd-M-yyyy HH:mm' : 'd-M-yyyy');

describe('a day', () => {
  // Limits and lists go by whole days, so a minimum at noon still admits that morning. In 2025
  // King's Day moves to 26 April, which leaves the 27th a plain Sunday. The last row has both
  // lists, which cancel each other out.
  it.each<[string, DayRules, boolean]>([
    ['1-5-2024', { minimum: date('1-5-2024 12:00') }, true],
    ['30-4-2024', { minimum: date('1-5-2024') }, false],
    ['31-5-2024 10:00', { maximum: date('31-5-2024') }, true],
    ['1-6-2024', { maximum: date('31-5-2024') }, false],
    ['26-4-2025', { disableHolidays: true }, false],
    ['27-4-2025', { disableHolidays: true }, true],
    ['27-4-2025', { disableWeekends: true }, false],
    ['1-5-2024', { enabled: list('10-5-2024,1-5-2024') }, true],
    ['2-5-2024', { enabled: list('10-5-2024,1-5-2024') }, false],
    ['1-5-2024 09:00', { enabled: list('1-5-2024 10:00') }, true],
    ['1-5-2024', { disabled: list('1-5-2024') }, false],
    ['1-5-2024 09:00', { disabled: list('30-4-2024 09:00, 1-5-2024 00:00') }, false],
    ['1-5-2024', { enabled: list('2-5-2024'), disabled: list('1-5-2024') }, true],
  ])('%s under %o can be chosen: %s', (day, rules, expected) => {
    expect(isEnabledDay(new CalendarDay(date(day)), rules)).toBe(expected);
  });
});

describe('a calendar without a chosen day', () => {
  // The earliest enabled day wins, even over a later minimum; the unreadable entry is dropped.
  // Otherwise today, 15 May, is used unless a limit excludes it.
  it.each<[DayRules, string]>([
    [{ enabled: list('10-5-2024,onzin,1-5-2024'), minimum: date('1-1-2030') }, '1-5-2024'],
    [{ minimum: date('1-7-2024') }, '1-7-2024'],
    [{ maximum: date('1-2-2024') }, '1-2-2024'],
    [{ minimum: date('1-2-2024'), maximum: date('1-7-2024') }, '15-5-2024'],
  ])('under %o opens on %s', (rules, expected) => {
    expect(formatDate(getDefaultDate(rules, date('15-5-2024')), 'd-M-yyyy')).toBe(expected);
  });
});

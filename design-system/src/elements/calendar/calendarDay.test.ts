/*
 * Checks the calendar's arithmetic against dates known beforehand: Easter and the holidays that
 * hang on it, the days and grids of a month, leap years, and reading and writing by pattern. No
 * page element is mounted; only the clock and the language of the document are changed, and both
 * are put back after each test.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import {
  CalendarDay,
  CalendarMonth,
  formatDate,
  getMonthDaysGrid,
  getWeekdays,
  isLeapYear,
  isValidDate,
  readDate,
} from './calendarDay';
import { getDutchPublicHolidays, getEasterSunday } from './dutchHolidays';

const show = (date: Date) => formatDate(date, 'd-M');

afterEach(() => {
  vi.useRealTimers();
  document.documentElement.lang = '';
});

describe('Dutch public holidays', () => {
  // 22 March and 25 April are the earliest and latest days on which Easter can fall.
  it.each([
    [2000, '23-4'],
    [2024, '31-3'],
    [2025, '20-4'],
    [2038, '25-4'],
    [2285, '22-3'],
  ])('Easter of %d is on %s', (year, expected) => {
    expect(show(getEasterSunday(year))).toBe(expected);
  });

  // The list keeps the order in which it is built, not that of the calendar, so 5 May comes last,
  // in 2025 but not in 2024. In 2025, 27 April is a Sunday, hence the 26th.
  it.each([
    [2025, '1-1 18-4 20-4 21-4 26-4 29-5 8-6 9-6 25-12 26-12 5-5'],
    [2024, '1-1 29-3 31-3 1-4 27-4 9-5 19-5 20-5 25-12 26-12'],
  ])('of %d are on %s', (year, expected) => {
    expect(
      getDutchPublicHolidays(year)
        .map(({ date }) => show(date))
        .join(' '),
    ).toBe(expected);
  });
});

describe('CalendarDay', () => {
  // The clock starts a minute before midnight. The same object becomes today after 60,000 ms,
  // because `isToday` reads the clock at each call.
  it('knows holidays and weekends whatever the time of day, and today by the clock', () => {
    vi.useFakeTimers({ now: new Date(2025, 3, 25, 23, 59) });
    const kingsDay = new CalendarDay(new Date(2025, 3, 26, 13, 30), 'nl');
    expect([kingsDay.isHoliday, kingsDay.isWeekend, kingsDay.dayShort, kingsDay.isToday]).toEqual([
      true,
      true,
      'za',
      false,
    ]);
    vi.advanceTimersByTime(60_000);
    expect(kingsDay.isToday).toBe(true);
  });
});

describe('CalendarMonth', () => {
  // An underscore in the language is accepted, and a text that is no language gives English names.
  it.each([
    ['en_US', 'December'],
    ['fa', 'دسامبر'],
    ['no language', 'December'],
  ])('has its name in "%s"', (language, name) => {
    expect(new CalendarMonth(new Date(2024, 11, 1), language).name).toBe(name);
  });

  // June 2024 begins on a Saturday: 5 empty places and 30 days make 35 cells. February 2021 fills
  // four weeks exactly.
  it.each([
    [2024, 6, 5, 30, 35],
    [2024, 9, 6, 30, 42],
    [2021, 2, 0, 28, 28],
    [2024, 2, 3, 29, 35],
  ])('of %d-%d has %d empty places, then %d days, in %d cells', (year, month, empty, days, cells) => {
    // The index of the first day equals the number of empty places before it.
    const grid = getMonthDaysGrid(new CalendarMonth(new Date(year, month - 1, 15), 'nl'));
    expect([grid.findIndex(Boolean), grid.filter(Boolean).length, grid.length]).toEqual([empty, days, cells]);
  });

  it('names its days from Monday on', () => {
    expect(getWeekdays(new CalendarMonth(new Date(2024, 5, 1), 'nl')).join(' ')).toBe('ma di wo do vr za zo');
  });
});

it.each([
  [2000, true],
  [2024, true],
  [1900, false],
  [2023, false],
])('%d is a leap year: %s', (year, expected) => {
  expect(isLeapYear(year)).toBe(expected);
});

it('reads and writes dates by pattern, months in the language of the page', () => {
  document.documentElement.lang = 'nl-NL';
  expect(formatDate(readDate('05-03-2024', 'dd-MM-yyyy'), 'd MMMM yyyy')).toBe('5 maart 2024');
  expect(isValidDate(readDate('31-02-2024', 'dd-MM-yyyy'))).toBe(false);
});

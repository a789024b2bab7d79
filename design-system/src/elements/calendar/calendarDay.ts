/*
 * Reads, writes and compares calendar dates for the elements, and builds the days and months that
 * a calendar shows. `CalendarMonth` hands out `CalendarDay` objects in its own language, and the
 * two functions at the end arrange those in columns from Monday on. Patterns are written and read
 * by date-fns, while the names of days and months come from the browser's own formatting.
 * Everything counts in local time.
 */
import { type FormatOptions, format, isSameDay, isValid, type Locale, parse } from 'date-fns';
import { de } from 'date-fns/locale/de';
import { enUS } from 'date-fns/locale/en-US';
import { fi } from 'date-fns/locale/fi';
import { fr } from 'date-fns/locale/fr';
import { nl } from 'date-fns/locale/nl';
import { localeService } from '../../locales/localeService';
import { getWritingLocale } from '../../locales/writingLocale';
import { getDutchPublicHolidays, toDate } from './dutchHolidays';

/**
 * English is not listed, as it is what any other language falls back on.
 */
const locales: Record<string, Locale> = { de, fi, fr, nl };

export const getDateLocale = (): Locale => locales[getWritingLocale().language] ?? enUS;

/** How dates are written in the user's language. */
export const getDateLocaleOptions = () => ({ locale: getDateLocale() });

/** A text that does not fit the pattern gives an invalid date. */
export const readDate = (text: string, pattern: string): Date => parse(text, pattern, new Date());

/**
 * The default options are worked out at each call, so a change of language shows in the next text.
 */
export const formatDate = (date: Date, pattern: string, options: FormatOptions = getDateLocaleOptions()) =>
  format(date, pattern, options);

/**
 * Undefined counts as invalid, and a positive answer narrows the type to `Date`.
 */
export const isValidDate = (date: Date | undefined): date is Date => isValid(date);

/** Nothing for a text that is absent or does not fit the pattern. */
export const toValidDate = (text: string | undefined, pattern: string): Date | undefined => {
  // An empty text counts as absent and is not parsed.
  const date = text ? readDate(text, pattern) : undefined;
  return isValidDate(date) ? date : undefined;
};

/**
 * Full centuries need to be divisible by 400: 2000 is a leap year, 1900 is not, and 2024 passes by
 * the rule of four.
 */
export const isLeapYear = (year: number) => (year % 100 === 0 ? year % 400 === 0 : year % 4 === 0);

/**
 * `Apply` is 0 and thus falsy, so compare with the member instead of testing for truth.
 */
export enum CalendarSelectType {
  Apply = 0,
  Cancel = 1,
}

/** A day that knows whether people in the Netherlands work on it. */
export class CalendarDay {
  /**
   * Both are worked out once, in the constructor; changing `dateObject` in place afterwards would
   * leave them behind.
   */
  readonly isHoliday: boolean;
  readonly isWeekend: boolean;

  constructor(
    readonly dateObject = new Date(),
    readonly lang = localeService.locale,
  ) {
    this.isHoliday = this.isDutchPublicHoliday();
    this.isWeekend = this.isWeekendDay();
  }

  get date() {
    return this.dateObject.getDate();
  }

  /**
   * Written in the language of this day, which may differ from that of the page.
   */
  get dayShort() {
    return this.dateObject.toLocaleDateString(getWritingLocale(this.lang), { weekday: 'short' });
  }

  /** From 1. */
  get month() {
    return this.dateObject.getMonth() + 1;
  }

  get year() {
    return this.dateObject.getFullYear();
  }

  /** From Sunday, 0. */
  get weekdayNumber() {
    return this.dateObject.getDay();
  }

  get isToday() {
    return this.isEqualTo(new Date());
  }

  /**
   * The time of day does not count: 13:30 equals midnight of the same date.
   */
  isEqualTo(other: CalendarDay | Date): boolean {
    return isSameDay(this.dateObject, other instanceof CalendarDay ? other.dateObject : other);
  }

  /**
   * The list is kept per year, so the 30 days of a month compute it once at most.
   */
  isDutchPublicHoliday(): boolean {
    return getDutchPublicHolidays(this.year).some(({ date }) => this.isEqualTo(date));
  }

  isWeekendDay(): boolean {
    return this.weekdayNumber === 0 || this.weekdayNumber === 6;
  }
}

/**
 * February stands here with its ordinary length; `numberOfDays` makes the exception.
 */
const monthLengths = [31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31];

export class CalendarMonth {
  readonly year: number;
  /** From 1. */
  readonly number: number;
  readonly name: string;

  /**
   * Any day of the month will do, at any time.
   */
  constructor(
    dateInMonth: Date,
    readonly lang = localeService.locale,
  ) {
    this.year = dateInMonth.getFullYear();
    this.number = dateInMonth.getMonth() + 1;
    this.name = dateInMonth.toLocaleDateString(getWritingLocale(lang), { month: 'long' });
  }

  get numberOfDays(): number {
    return this.number === 2 && isLeapYear(this.year) ? 29 : monthLengths[this.number - 1]!;
  }

  /**
   * Counts from 1 and checks no upper end: day 31 of a month with 30 days is the first of the
   * next.
   */
  getDay(day: number): CalendarDay {
    return new CalendarDay(toDate(this.year, this.number, day), this.lang);
  }
}

/** Columns from Monday, 0. */
const getColumn = (day: CalendarDay) => (day.weekdayNumber + 6) % 7;

/** Short names, from Monday on. */
export const getWeekdays = (month: CalendarMonth): string[] => {
  // The first seven days hold each weekday once, but seldom start on a Monday, so names are placed
  // by column. In June 2024 the 1st is a Saturday and goes to (6 + 6) % 7 = 5, the 3rd is a Monday
  // and goes to 0.
  const names: string[] = [];
  for (let day = 1; day <= 7; day += 1) {
    const calendarDay = month.getDay(day);
    names[getColumn(calendarDay)] = calendarDay.dayShort;
  }
  return names;
};

/** Whole weeks; the days of the months before and after are empty places. */
export const getMonthDaysGrid = (month: CalendarMonth): (CalendarDay | undefined)[] => {
  // September 2024 begins on a Sunday, column 6, and ends on a Monday, column 0: 6 empty places,
  // 30 days and 6 more empty places make 42 cells, six whole weeks.
  const days = Array.from({ length: month.numberOfDays }, (_, index) => month.getDay(index + 1));
  return [
    ...Array<undefined>(getColumn(days[0]!)).fill(undefined),
    ...days,
    ...Array<undefined>(6 - getColumn(days.at(-1)!)).fill(undefined),
  ];
};

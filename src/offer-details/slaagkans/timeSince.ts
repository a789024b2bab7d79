/*
 * Words the calendar time between a date and the start of today, and finds the date that lies a
 * fractional number of months back. A registration time comes in as a number of days, so it is
 * first turned back into a date and then worded like any other, without its days.
 */
import { type Duration, intervalToDuration, startOfToday, subDays, subMonths } from 'date-fns';
import type { TFunction } from 'i18next';
import { lowerCase } from '@/app/text/lowerCase';
import type { Zoekende } from '@/housing/records/zoekende';

/** "2 jaar, 3 maanden en 5 dagen" */
export const getTimeSince = (t: TFunction, date: Date, withoutDays = false) => {
  let {
    years = 0,
    months = 0,
    days = 0,
  }: Duration = intervalToDuration({
    start: date,
    end: startOfToday(),
  });
  // What it makes of a year that begins on 29 February.
  if (months === 12) [years, months] = [years + 1, 0];
  const parts = [
    years > 0 && `${years} ${lowerCase(t('jaar', { count: years }))}`,
    months > 0 && `${months} ${t(months === 1 ? 'maand' : 'maanden')}`,
    !withoutDays && days > 0 && `${days} ${t(days === 1 ? 'dag' : 'dagen')}`,
  ].filter((part) => part !== false);
  const last = parts.pop();
  // Today itself ends up here, and with `withoutDays` anything shorter than a month.
  if (!last) return `0 ${t('dagen')}`;
  return parts.length > 0 ? `${parts.join(', ')} ${t('en')} ${last}` : last;
};

export const getInschrijfduur = (t: TFunction, { profiel }: Pick<Zoekende, 'profiel'>) =>
  getTimeSince(t, subDays(startOfToday(), profiel.inschrijfduurInDagen), true);

const DAYS_IN_MONTH = 30;

/** A part of a month counts for its share of 30 days. */
export const getMomentMonthsAgo = (months: number) => {
  const whole = Math.floor(months);
  // 2.5 goes back two calendar months and then 15 days.
  return subDays(subMonths(startOfToday(), whole), Math.round((months - whole) * DAYS_IN_MONTH));
};

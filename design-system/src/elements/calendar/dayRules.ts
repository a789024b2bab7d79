import { startOfDay } from 'date-fns';
import { type CalendarDay, isValidDate, readDate } from './calendarDay';

export interface DayRules {
  minimum?: Date;
  maximum?: Date;
  enabled?: Date[];
  disabled?: Date[];
  disableHolidays?: boolean;
  disableWeekends?: boolean;
}

export type DateList = string | string[];

/** The dates of a list, the earliest first; none when there is no list. */
export const readDateList = (list: DateList | undefined, pattern: string): Date[] | undefined => {
  if (!list) return undefined;
  return (typeof list === 'string' ? list.split(',') : list)
    .map((text) => readDate(text.trim(), pattern))
    .filter(isValidDate)
    .sort((one, other) => one.getTime() - other.getTime());
};

/** Both lists together say nothing. */
export const isEnabledDay = (day: CalendarDay, rules: DayRules): boolean => {
  const { enabled, disabled, minimum, maximum } = rules;
  const midnight = startOfDay(day.dateObject);
  if (minimum && midnight < startOfDay(minimum)) return false;
  if (maximum && midnight > startOfDay(maximum)) return false;
  if ((rules.disableHolidays && day.isHoliday) || (rules.disableWeekends && day.isWeekend)) return false;
  if (enabled && disabled) return true;
  const isListed = (enabled ?? disabled)?.some((date) => day.isEqualTo(date));
  return enabled ? Boolean(isListed) : !isListed;
};

/** What the calendar opens on as long as no day is chosen. */
export const getDefaultDate = ({ enabled, minimum, maximum }: DayRules, now = new Date()): Date => {
  if (enabled?.[0]) return enabled[0];
  if (minimum && minimum > now) return minimum;
  return maximum && maximum < now ? maximum : now;
};

import { TZDate } from '@date-fns/tz';
import { addDays, addHours, formatISO, set } from 'date-fns';

/** Moments relative to the start of the stand-ins, so that the data never grows old. */
export const createCalendar = (now: Date) => {
  const start = new TZDate(now.getTime(), 'Europe/Amsterdam');
  return {
    year: start.getFullYear(),
    /** A time of day in Amsterdam, so many days from now. */
    day(days: number, time = '00:00') {
      const [hours, minutes] = time.split(':').map(Number);
      return formatISO(set(addDays(start, days), { hours, minutes, seconds: 0, milliseconds: 0 }));
    },
    hour: (hours: number) => formatISO(addHours(start, hours)),
  };
};

export type Calendar = ReturnType<typeof createCalendar>;

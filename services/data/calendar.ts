import { tzOffset } from '@date-fns/tz';

const ZONE = 'Europe/Amsterdam';
const MINUTE = 60_000;

/** A moment as the back ends write it: the time in Amsterdam with its offset. */
const write = (moment: number) => {
  const offset = tzOffset(ZONE, new Date(moment));
  const local = new Date(moment + offset * MINUTE).toISOString().slice(0, 19);
  return `${local}+${String(offset / 60).padStart(2, '0')}:00`;
};

/** Moments relative to the start of the stand-ins, so that the data never grows old. */
export const createCalendar = (now: Date) => {
  const today = write(now.getTime()).slice(0, 10);
  return {
    year: Number(today.slice(0, 4)),
    /** A time of day in Amsterdam, so many days from now. */
    day(days: number, time = '00:00') {
      const local = Date.parse(`${today}T${time}:00Z`) + days * 24 * 60 * MINUTE;
      return write(local - tzOffset(ZONE, new Date(local)) * MINUTE);
    },
    hour: (hours: number) => write(now.getTime() + hours * 60 * MINUTE),
  };
};

export type Calendar = ReturnType<typeof createCalendar>;

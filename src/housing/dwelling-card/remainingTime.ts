/**
 * Turns the milliseconds left into a translation key, a tone and values for the text, rounded
 * down.
 */
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The text for the time left until the closing moment, and its tone. */
export const getRemainingTime = (closingDate: Date | null | undefined, now: number) => {
  const left = closingDate ? closingDate.getTime() - now : 0;
  const hours = Math.floor((left % DAY) / HOUR);
  if (left >= DAY) {
    return { key: 'remainingTime.days', color: 'grey-700', options: { days: Math.floor(left / DAY) } };
  }
  // Ninety minutes give hours 1 and minutes "30"; a passed or absent date leaves zero or less and
  // falls through.
  if (hours >= 1) {
    const minutes = String(Math.floor((left % HOUR) / MINUTE)).padStart(2, '0');
    return { key: 'remainingTime.hoursMinutes', color: 'warning', options: { hours, minutes } };
  }
  return {
    key: left > 0 ? 'remainingTime.lessThanHour' : 'remainingTime.inPast',
    color: 'danger',
    options: {},
  };
};

/**
 * Turns the duration of a toast into milliseconds, and logs an error and gives undefined for what
 * is not a number.
 */
const READING_TIME = 50;

/** How long a toast stays, in milliseconds. */
export const getDisplayTime = (duration: number | string, text: string): number | undefined => {
  // 100 characters give 5000; 10 would give 500 and are raised to 2000.
  if (duration === 'auto') return Math.min(Math.max(text.length * READING_TIME, 2000), 7000);
  const time = Number(duration);
  if (!Number.isNaN(time)) return time;
  console.error('VOX-TOAST: Duration must be a valid number in milliseconds');
  return undefined;
};

export type TimePart = 'hour' | 'minute';
export type TimeParts = Record<TimePart, string>;

export const MAX_TIME: Record<TimePart, number> = { hour: 23, minute: 59 };

const pad = (text: string) => text.padStart(2, '0');

/** "9" and "5" make "09:05"; an hour may stand alone. */
export const parseTime = ({ hour, minute }: TimeParts): string => {
  if (!hour && !minute) return '';
  return minute ? `${pad(hour)}:${pad(minute)}` : pad(hour);
};

/** The parts of a time in two digits each; a part that is no number is empty. */
export const splitTime = (time?: string | null): TimeParts => {
  const [hour = '', minute = ''] = (time ?? '')
    .split(':')
    .map((part) => (/^\d{1,2}$/.test(part) ? pad(part) : ''));
  return { hour, minute };
};

/** Typed hours may say 29 and pasted minutes 75, which no clock does. */
export const isClockTime = (time?: string | null) => {
  const { hour, minute } = splitTime(time);
  return Number(hour) <= MAX_TIME.hour && Number(minute) <= MAX_TIME.minute;
};

/** What a box shows of what was typed or pasted in it; a first digit that allows no second one is complete. */
export const completeTyping = (part: TimePart, text: string): string => {
  const digits = text.replace(/\D/g, '');
  const isComplete = text.startsWith('-') || Number(digits) > (part === 'hour' ? 2 : 5);
  return digits && isComplete ? pad(digits) : digits;
};

/** One up or down, within the clock. An empty box begins at 00. */
export const stepTime = (part: TimePart, text: string, difference: number): string =>
  text ? pad(String(Math.min(Math.max(Number(text) + difference, 0), MAX_TIME[part]))) : '00';

const LAST_MINUTE = 24 * 60 - 1;

const toMinutes = (time: string): number | undefined => {
  const [hours, minutes] = time.split(':').map(Number);
  const total = hours! * 60 + minutes!;
  return Number.isNaN(total) ? undefined : total;
};

/** The times to suggest, every so many minutes. */
export const getSuggestions = (interval: number | undefined, start = '', end = ''): string[] => {
  if (!interval || !(interval > 0)) return [];
  const first = toMinutes(start) ?? 0;
  const last = Math.min(toMinutes(end) ?? LAST_MINUTE, LAST_MINUTE);
  const count = Math.max(0, Math.floor((last - first) / interval) + 1);
  return Array.from({ length: count }, (_, index) => {
    const minutes = first + index * interval;
    return parseTime({ hour: String(Math.floor(minutes / 60)), minute: String(minutes % 60) });
  });
};

/*
 * Writes a date after a pattern such as 'd MMMM yyyy'. formatDate cuts the pattern into quoted
 * text and runs of one letter, and formatField turns each run into a number, a word or an offset.
 * Words come from Intl in the given language, numbers from the date's local clock. A bad date or
 * an unknown letter throws a RangeError, which valueFormatter catches.
 */
import { getDayOfYear, getISOWeek, getISOWeekYear } from 'date-fns';

type Style = 'long' | 'short' | 'narrow';

const styleOf = (length: number): Style => (length === 4 ? 'long' : length === 5 ? 'narrow' : 'short');

/** What the language calls a part of the date. Some languages decline a month that stands beside a day. */
const nameOf = (
  date: Date,
  language: string,
  part: Intl.DateTimeFormatPartTypes,
  style: Style,
  standsAlone: boolean,
) => {
  // The hour is there because Intl gives AM or PM only beside a twelve-hour clock. Time zone names
  // have no narrow form, so that becomes short.
  const options: Intl.DateTimeFormatOptions = {
    ...(part === 'month' && { month: style, ...(!standsAlone && { day: 'numeric' }) }),
    ...(part === 'weekday' && { weekday: style }),
    ...(part === 'era' && { era: style }),
    ...(part === 'dayPeriod' && { hour: 'numeric', hourCycle: 'h12' }),
    ...(part === 'timeZoneName' && { timeZoneName: style === 'long' ? 'long' : 'short' }),
  };
  const parts = new Intl.DateTimeFormat(language, options).formatToParts(date);
  return parts.find(({ type }) => type === part)?.value ?? '';
};

/** The distance to Greenwich: "GMT+2", "+02:00", "+0200" or "+02"; some fields call none "Z". */
const offsetOf = (date: Date, field: string) => {
  // English, whatever the language of the text, so that the result starts with GMT, which is cut
  // off below.
  const inWords = (timeZoneName: 'shortOffset' | 'longOffset') =>
    new Intl.DateTimeFormat('en', { timeZoneName })
      .formatToParts(date)
      .find(({ type }) => type === 'timeZoneName')!
      .value.replace(/\+0+(:00)?$/, '');
  if (field === 'O') return inWords('shortOffset');
  const words = inWords('longOffset');
  if (/^(O+|ZZZZ)$/.test(field)) return words;
  if (words === 'GMT' && /^(X+|ZZZZZ)$/.test(field)) return 'Z';
  // At Greenwich nothing is left after the cut, hence +00:00. A single x then turns +02:00 into
  // +02, but +05:30 into +0530.
  const offset = words.replace('GMT', '') || '+00:00';
  if (/^x$/i.test(field)) return offset.replace(/:(00)?/, '');
  return /^(xxx|xxxxx|ZZZZZ)$/i.test(field) ? offset : offset.replace(':', '');
};

const quarterOf = (date: Date) => Math.floor(date.getMonth() / 3) + 1;

/** Fields that are numbers, padded to their length. */
const numbers: Record<string, (date: Date) => number> = {
  // y is the calendar year and Y the year of the ISO week: 30 December 2024 gives 2024 and 2025.
  y: (date) => date.getFullYear(),
  u: (date) => date.getFullYear(),
  Y: getISOWeekYear,
  Q: quarterOf,
  q: quarterOf,
  M: (date) => date.getMonth() + 1,
  L: (date) => date.getMonth() + 1,
  w: getISOWeek,
  d: (date) => date.getDate(),
  D: getDayOfYear,
  e: (date) => date.getDay() || 7,
  c: (date) => date.getDay() || 7,
  // Midnight is 12 for h, 0 for H and K, and 24 for k.
  h: (date) => date.getHours() % 12 || 12,
  H: (date) => date.getHours(),
  K: (date) => date.getHours() % 12,
  k: (date) => date.getHours() || 24,
  m: (date) => date.getMinutes(),
  s: (date) => date.getSeconds(),
};

/** Fields that are words, the first ones from three letters on. */
const words: Record<string, Intl.DateTimeFormatPartTypes> = {
  M: 'month',
  L: 'month',
  e: 'weekday',
  c: 'weekday',
  E: 'weekday',
  G: 'era',
  a: 'dayPeriod',
  b: 'dayPeriod',
  B: 'dayPeriod',
  z: 'timeZoneName',
  v: 'timeZoneName',
};

const formatField = (date: Date, language: string, field: string) => {
  const { length } = field;
  const letter = field.charAt(0);
  const number = numbers[letter];
  const word = words[letter];
  // M, L, e and c stay numbers up to two letters; E, G and a have no number and are words at any
  // length.
  if (word && (!number || length > 2)) return nameOf(date, language, word, styleOf(length), letter === 'L');
  // Cut, not rounded: 7 ms is 007, so SS gives 00.
  if (letter === 'S')
    return String(date.getMilliseconds()).padStart(3, '0').padEnd(length, '0').slice(0, length);
  if ('xXZO'.includes(letter)) return offsetOf(date, field);
  if (!number) throw new RangeError(`Unknown date field ${field}`);
  const value = number(date);
  return String('yY'.includes(letter) && length === 2 ? value % 100 : value).padStart(length, '0');
};

/** Writes a date with a pattern of the Unicode date fields; words stand between single quotes. */
export const formatDate = (date: Date, pattern: string, language: string) => {
  if (Number.isNaN(date.getTime())) throw new RangeError('No date');
  // The doubled quote has to be tried first. An unclosed quote runs to the end of the pattern, and
  // a lone one there gives an empty literal, which is why the test below is for undefined.
  return pattern.replace(/''|'((?:[^']|'')*)'?|([a-zA-Z])\2*/g, (token, literal?: string) => {
    if (token === "''") return "'";
    return literal === undefined ? formatField(date, language, token) : literal.replaceAll("''", "'");
  });
};

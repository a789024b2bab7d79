import type { DateField } from '../../helpers/dateFieldName';
import { toWesternDigits } from '../../helpers/localeNumbers';
import { isValidDate, readDate } from '../calendar/calendarDay';

export type DateSegmentType = DateField;
export type SegmentValues = Partial<Record<DateSegmentType, string>>;

export const segmentLengths: Record<DateSegmentType, number> = {
  day: 2,
  month: 2,
  year: 4,
  hour: 2,
  minute: 2,
};

export const segmentPatterns: Record<DateSegmentType, string> = {
  day: 'dd',
  month: 'MM',
  year: 'yyyy',
  hour: 'HH',
  minute: 'mm',
};

const date = {
  'dd-MM-yyyy': ['day', 'month', 'year'],
  'MM-dd-yyyy': ['month', 'day', 'year'],
  'yyyy-MM-dd': ['year', 'month', 'day'],
} satisfies Record<string, DateSegmentType[]>;

const time: DateSegmentType[] = ['hour', 'minute'];

export type DateVisualFormat = keyof typeof date | `${keyof typeof date} HH:mm`;

export const hasTime = (pattern: string) => pattern.includes('HH:mm');

/** The boxes of a visual format, in the order in which they stand. */
export const getSegments = (visualFormat: string): DateSegmentType[] => {
  const dateFormat = visualFormat.replace(/ HH:mm$/, '');
  if (!Object.hasOwn(date, dateFormat)) {
    throw new Error(`vox-input-date: unknown visual format '${visualFormat}'`);
  }
  const segments = date[dateFormat as keyof typeof date];
  return hasTime(visualFormat) ? [...segments, ...time] : segments;
};

export const toSegmentText = (type: DateSegmentType, text: string) =>
  text.replace(/\D/g, '').slice(0, segmentLengths[type]);

export const isFull = (type: DateSegmentType, text = '') => text.length === segmentLengths[type];

/** Nobody means the year 24. */
export const padSegment = (type: DateSegmentType, text: string) =>
  text && type !== 'year' ? text.padStart(segmentLengths[type], '0') : text;

/** The moment that the boxes tell; nothing as long as a part is missing or there is no such day or time. */
export const composeDate = (values: SegmentValues, segments: DateSegmentType[]): Date | undefined => {
  if (!isFull('year', values.year) || segments.some((type) => !values[type])) return undefined;
  const { day, month, year, hour = '0', minute = '0' } = values;
  const composed = readDate(`${day}-${month}-${year} ${hour}:${minute}`, 'd-M-yyyy H:m');
  return isValidDate(composed) ? composed : undefined;
};

/** The parts of a whole date; the year may come first where the boxes end with it. */
const readGroups = (segments: DateSegmentType[], groups: string[]): SegmentValues => {
  const order = groups[0]!.length === 4 ? [...date['yyyy-MM-dd'], ...time] : segments;
  const parts = order.map((type, index) => [
    type,
    padSegment(type, toSegmentText(type, groups[index] ?? '')),
  ]);
  return Object.fromEntries(
    parts.filter(([type, text]) => text && segments.includes(type as DateSegmentType)),
  );
};

/** The parts that digits without a meaning of their own fill, from one box on. */
const readDigits = (segments: DateSegmentType[], first: DateSegmentType, digits: string) => {
  const values: SegmentValues = {};
  let rest = digits;
  for (const type of segments.slice(segments.indexOf(first))) {
    if (type !== first && !rest) break;
    values[type] = rest.slice(0, segmentLengths[type]);
    rest = rest.slice(segmentLengths[type]);
  }
  return values;
};

/** Fills the boxes with what was pasted into one of them; `last` is the last one that got digits. */
export const spreadDigits = (segments: DateSegmentType[], first: DateSegmentType, text: string) => {
  const groups = toWesternDigits(text).match(/\d+/g) ?? [];
  const isWholeDate = groups.length >= 3 && !time.includes(first);
  const values = isWholeDate ? readGroups(segments, groups) : readDigits(segments, first, groups.join(''));
  return { values, last: segments.filter((type) => type in values).at(-1)! };
};

/*
 * Checks the pure functions behind the boxes of a date: composing a date from their texts, the
 * order of the boxes, and spreading pasted text. No component is mounted; tables pair each input
 * with its outcome, where `undefined` means that there is no date.
 */
import { describe, expect, it } from 'vitest';
import { formatDate } from '../calendar/calendarDay';
import { composeDate, getSegments, type SegmentValues, spreadDigits } from './dateSegments';

/**
 * The text is read as day, month, year whatever the format under test, so 05-12-2024 is 5 December
 * under MM-dd-yyyy too. Parts left out stay undefined.
 */
const parts = (text: string): SegmentValues => {
  const [day, month, year, hour, minute] = text.split(/[- :]/);
  return { day, month, year, hour, minute };
};

describe('the boxes of a date', () => {
  it.each([
    ['MM-dd-yyyy', '05-12-2024', '2024-12-05 00:00'],
    ['dd-MM-yyyy', '5-2-2024', '2024-02-05 00:00'],
    ['dd-MM-yyyy', '29-02-2023', undefined],
    ['dd-MM-yyyy', '01-13-2024', undefined],
    ['yyyy-MM-dd', '01-12-24', undefined],
    ['dd-MM-yyyy', '-12-2024', undefined],
    ['dd-MM-yyyy HH:mm', '01-12-2024 9:5', '2024-12-01 09:05'],
    ['dd-MM-yyyy HH:mm', '01-12-2024 24:00', undefined],
    ['dd-MM-yyyy HH:mm', '01-12-2024 10:', undefined],
  ])('as %s with %s make %s', (visualFormat, texts, expected) => {
    const date = composeDate(parts(texts), getSegments(visualFormat));
    expect(date && formatDate(date, 'yyyy-MM-dd HH:mm')).toBe(expected);
  });

  it('have six orders and no other', () => {
    expect(() => getSegments('yyyy-dd-MM')).toThrow("vox-input-date: unknown visual format 'yyyy-dd-MM'");
  });

  it.each([
    ['day', '24-12-2024', { day: '24', month: '12', year: '2024' }, 'year'],
    ['day', '2412', { day: '24', month: '12' }, 'month'],
    ['day', '2-4', { day: '24' }, 'day'],
    ['month', '1', { month: '1' }, 'month'],
    ['month', '12202499', { month: '12', year: '2024' }, 'year'],
    ['day', '2012-10-15', { day: '15', month: '10', year: '2012' }, 'year'],
    ['month', '5/2/2024', { day: '05', month: '02', year: '2024' }, 'year'],
    ['day', '2012-10-15T09:30', { day: '15', month: '10', year: '2012', hour: '09', minute: '30' }, 'minute'],
    ['hour', '09:30:00', { hour: '09', minute: '30' }, 'minute'],
  ] as const)('from %s on take "%s"', (first, text, values, last) => {
    // Rows that expect an hour get the format with a time, since `spreadDigits` fills just the
    // boxes that the format has.
    const visualFormat = 'hour' in values ? 'dd-MM-yyyy HH:mm' : 'dd-MM-yyyy';
    // Two groups are no whole date: "2-4" is joined to 24 and lands in the day. Digits after the
    // last box are dropped, like the 99 of 12202499.
    expect(spreadDigits(getSegments(visualFormat), first, text)).toEqual({ values, last });
  });
});

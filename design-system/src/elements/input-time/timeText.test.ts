/*
 * Tables of inputs and outcomes pin down the text rules the time field relies on: padding to two
 * digits, splitting, clock limits, stepping and suggesting. Each row runs as its own test, and
 * empty or unreadable text sits beside the ordinary cases.
 */
import { describe, expect, it } from 'vitest';
import { completeTyping, getSuggestions, isClockTime, parseTime, splitTime, stepTime } from './timeText';

describe('a time as text', () => {
  it.each([
    ['9', '5', '09:05'],
    ['9', '', '09'],
    ['', '30', '00:30'],
    ['', '', ''],
  ])('is made of hour "%s" and minute "%s": "%s"', (hour, minute, expected) => {
    expect(parseTime({ hour, minute })).toBe(expected);
  });

  // Without a colon all of "0905" counts as the hour, and four digits are no hour, so both parts
  // come out empty.
  it.each([
    ['9:5', '09', '05'],
    ['09', '09', ''],
    ['', '', ''],
    ['0905', '', ''],
  ])('"%s" is split into "%s" and "%s"', (time, hour, minute) => {
    expect(splitTime(time)).toEqual({ hour, minute });
  });

  it.each([
    ['23:59', true],
    ['24:00', false],
    ['10:75', false],
    [null, true],
  ])('%s is on the clock: %s', (time, expected) => {
    expect(isClockTime(time)).toBe(expected);
  });

  // A first digit waits only while a second could follow: hour "2" may become 23, but "3" can only
  // be 03.
  it.each([
    ['hour', '2', '2'],
    ['hour', '3', '03'],
    ['hour', '25', '25'],
    ['hour', '-1', '01'],
    ['minute', '5', '5'],
    ['minute', '7', '07'],
    ['minute', 'x', ''],
  ] as const)('is completed while typing: %s "%s" becomes "%s"', (part, text, expected) => {
    expect(completeTyping(part, text)).toBe(expected);
  });

  it.each([
    ['hour', '', 1, '00'],
    ['hour', '23', 1, '23'],
    ['hour', '00', -1, '00'],
    ['minute', '59', 1, '59'],
    ['minute', '9', 1, '10'],
  ] as const)('steps within the clock: %s "%s" by %d is "%s"', (part, text, difference, expected) => {
    expect(stepTime(part, text, difference)).toBe(expected);
  });

  // Both ends count: 08:00 to 10:00 is 120 minutes, so 120 / 15 + 1 = 9 times. An end of 24:00 is
  // cut to 23:59, which leaves 23:00 as the last full hour.
  it.each([
    [30, '', '', 48, '00:00', '23:30'],
    [15, '08:00', '10:00', 9, '08:00', '10:00'],
    [60, 'acht', ':30', 1, '00:00', '00:00'],
    [15, '10:00', '08:00', 0, undefined, undefined],
    [60, '22:00', '24:00', 2, '22:00', '23:00'],
    [0, '', '', 0, undefined, undefined],
  ])('is suggested every %s minutes from "%s" to "%s"', (interval, start, end, count, first, last) => {
    const suggestions = getSuggestions(interval, start, end);
    expect([suggestions.length, suggestions[0], suggestions.at(-1)]).toEqual([count, first, last]);
  });
});

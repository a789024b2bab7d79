/*
 * Tables of input and outcome for reading, writing and snapping the numbers of a slider, and a
 * test of the warning for a surplus value.
 */
import { expect, it, vi } from 'vitest';
import { parseRangeValue, snapToStep, writeRangeValue } from './rangeValue';

// A space is dropped, so "1 000" stays one number, but a comma separates: "1,000" becomes 1 and 0.
it.each([
  ['', false, [0]],
  ['', true, [0, 2500]],
  ['300', true, [300, 2500]],
  ['[abc, 300]', true, [300, 2500]],
  ["['800', '1200']", true, [800, 1200]],
  ['1 000', false, [1000]],
  ['1,000', true, [1, 0]],
  ['12abc', false, [12]],
  [[800, '1200'], true, [800, 1200]],
])('reads %j with two knobs %s as %j', (value, multipleKnobs, expected) => {
  expect(parseRangeValue(value, { min: 0, max: 2500, multipleKnobs })).toEqual(expected);
});

it('warns of a range for a single knob', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  expect(parseRangeValue('[100, 200]', { min: 0, max: 2500 })).toEqual([100]);
  expect(warn).toHaveBeenCalledWith(
    "vox-range-slider received 2 values ([100,200]), but property 'multiple-knobs' was false. Using just the first value.",
  );
});

it('writes a range that is JSON too', () => {
  expect([writeRangeValue([0.5, 2500], true), writeRangeValue([1250])]).toEqual(['[0.5, 2500]', '1250']);
});

// Steps count from zero and not from min, so 7 becomes 10. The bounds apply before the rounding:
// 2600 is held to 2550, and 25.5 steps round up to 2600.
it.each([
  [7, 5, 100, 10, 10],
  [14, 5, 100, 10, 10],
  [15, 5, 100, 10, 20],
  [2600, 0, 2550, 100, 2600],
  [0.34, 0, 1, 0.1, 0.3],
])('snaps %d between %d and %d by %d to %d', (number, min, max, step, expected) => {
  expect(snapToStep(number, { min, max, step })).toBe(expected);
});

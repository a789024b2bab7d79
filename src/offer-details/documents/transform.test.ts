/*
 * Pins the arithmetic of moving and zooming with plain numbers.
 */
import { expect, it } from 'vitest';
import { followPoints, identity, zoomAround } from './transform';

const at = (x: number, y: number) => ({ x, y });

it('follows one finger', () => {
  expect(followPoints(identity, [at(10, 10)], [at(30, 5)])).toEqual({ x: 20, y: -5, k: 1 });
});

it('zooms with two fingers around the point between them', () => {
  // The spread doubles from 20 to 40, so k becomes 2, and the unmoved middle gives 50 - 50 * 2 =
  // -50.
  const zoomed = followPoints(identity, [at(40, 50), at(60, 50)], [at(30, 50), at(70, 50)]);
  expect(zoomed).toEqual({ x: -50, y: -50, k: 2 });
});

it.each([
  [100, 7],
  [0.01, 0.5],
])('stops zooming by %s at %s', (factor, k) => {
  expect(zoomAround(identity, factor, at(0, 0)).k).toBe(k);
});

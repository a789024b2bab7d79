/*
 * Pins the colour functions to exact hex results and to the contrast that readable text needs.
 */
import { expect, it } from 'vitest';
import { contrast, legible, shade, tint } from './colours';

it('shades, tints and darkens colours as far as text needs', () => {
  expect(shade('#808080', 0.5, 0.5)).toBe('#404040');
  expect(shade('#e3000b', 0.7, 0.55)).toBe('#7b2428');
  // Lightness 0.94 times 1.3 passes 1, so it is capped and gives white.
  expect(shade('#f0f0f0', 1.3, 1.2)).toBe('#ffffff');
  expect(tint('#e3000b', 0.2)).toBe('#f9ccce');
  expect(contrast('#000000', '#ffffff')).toBe(21);
  expect(legible('#17647f', '#ffffff')).toBe('#17647f');
  expect(contrast(legible('#ffe08a', '#ffffff'), '#ffffff')).toBeGreaterThan(4.5);
});

/*
 * Checks the look of each customer against the stylesheet on disk and against the contrast that
 * text needs, then tests the colour functions on known values. The looks are found by folder, so a
 * new theme with a look.ts joins in by itself and needs a customerTheme.css beside it.
 */
import { readFileSync } from 'node:fs';
import { describe, expect, it } from 'vitest';
import { contrast, legible, shade, tint } from './colours';
import type { Look } from './lookForm';
import { stylesheetOf, tokensOf } from './stylesheet';

/**
 * The eager glob has the looks ready while the tests are being collected. The path
 * '../galvor/look.ts' splits into '..', 'galvor' and 'look.ts', so part 1 is the customer.
 */
const looks = Object.entries(import.meta.glob<Look>('../*/look.ts', { eager: true, import: 'look' })).map(
  ([path, look]) => ({ customer: path.split('/')[1]!, look }),
);
const sheetOf = (customer: string) =>
  readFileSync(new URL(`../${customer}/customerTheme.css`, import.meta.url), 'utf8');

describe.each(looks)('the look of $customer', ({ customer, look }) => {
  // The comparison is exact, so an edit to the CSS by hand fails here. After a change to a look,
  // writeTokens.ts writes the file anew.
  it('is what its stylesheet was written from', () => {
    expect(sheetOf(customer)).toBe(stylesheetOf(look));
  });

  it('has readable text on every colour and every button', () => {
    const tokens = new Map(Object.entries(tokensOf(look)));
    // Follows var() references until a plain value is left; tokens that refer to each other in a
    // circle would never end.
    const resolved = (name: string): string => {
      const value = tokens.get(name)!;
      const reference = /^var\((.+)\)$/.exec(value)?.[1];
      return reference ? resolved(reference) : value;
    };
    const pairs = [...tokens.keys()].flatMap((name) => {
      // Pairs a text colour with its ground by name alone, so '--vox-color-primary-foreground' is
      // measured on '--vox-color-primary'.
      if (/^--vox-color-.*-foreground$/.test(name)) return [[name, name.replace('-foreground', '')]];
      if (/^--vox-text-color-(?!contrast)\w+$/.test(name)) return [[name, '--vox-color-white']];
      if (/^--vox-button-preset-.*-contained-color(-hover)?$/.test(name)) {
        return [[name, name.replace('-color', '-background')]];
      }
      return [];
    }) as [string, string][];

    // Guards the check below, which would pass on an empty list if a renamed token no longer
    // matched the patterns.
    expect(pairs.length).toBeGreaterThan(80);
    expect(pairs.filter(([text, ground]) => contrast(resolved(text), resolved(ground)) < 4.5)).toEqual([]);
  });
});

it('leaves no token of a customer standing below the high-contrast theme', () => {
  // The lookahead for a colon picks out declarations and passes over uses inside var().
  const names = (sheet: string) => new Set(sheet.match(/--vox-[\w-]+(?=:)/g));
  const highContrast = names(sheetOf('highcontrast'));
  for (const { customer } of looks) {
    expect([...names(sheetOf(customer))].filter((name) => !highContrast.has(name))).toEqual([]);
  }
});

it('shades, tints and darkens colours as far as text needs', () => {
  expect(shade('#808080', 0.5, 0.5)).toBe('#404040');
  expect(shade('#e3000b', 0.7, 0.55)).toBe('#7b2428');
  // Either factor takes 240 past 255 (240 × 1.2 = 288), and the result stops at white.
  expect(shade('#f0f0f0', 1.3, 1.2)).toBe('#ffffff');
  // A fifth of the colour on white: red goes from 227 to 255 − 28 × 0.2, about 249, or f9.
  expect(tint('#e3000b', 0.2)).toBe('#f9ccce');
  expect(contrast('#000000', '#ffffff')).toBe(21);
  // A colour that is readable already comes back unchanged.
  expect(legible('#17647f', '#ffffff')).toBe('#17647f');
  expect(contrast(legible('#ffe08a', '#ffffff'), '#ffffff')).toBeGreaterThan(4.5);
});

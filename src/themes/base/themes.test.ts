/*
 * Checks each theme folder that has a look: token references, colours, fonts, contrast, status bar
 * and pictures. The looks are turned into token maps while the tests are collected; the builders
 * run inside the tests, between `openPage`, which stands in for the browser's computed styles, and
 * `vi.unstubAllGlobals`. Most checks compare a list of offenders with an empty one, so that a
 * failure prints their names.
 */
import { createElement, Fragment } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { describe, expect, it, vi } from 'vitest';
import { defaultSettings } from '../../../customers/defaultSettings';
import { createAssets } from '../../../services/assets/assets';
import { contrast } from './colours';
import { fontFaces } from './fontFaces';
import type { Look } from './lookForm';
import { stylesheetOf, tokensOf } from './stylesheet';
import type { CustomerThemeBuilder } from './themeRecord';

/**
 * Eager, because `describe.each` needs the list while tests are collected. The builders below stay
 * functions that import on call, hence the two calls in `(await loadBuilder())()`.
 */
const looks = import.meta.glob<Look>('../*/look.ts', { eager: true, import: 'look' });
const builders = import.meta.glob<CustomerThemeBuilder>('../*/customerTheme.ts', { import: 'default' });

const loadLookOnly = async () => (await import('./lookOnly')).default;

/**
 * From `../bexlin/look.ts` come the name `bexlin` and the key `../bexlin/customerTheme.ts`; a
 * folder without that second file gets the builder of `lookOnly`.
 */
const themes = Object.entries(looks).map(([path, look]) => ({
  name: path.split('/')[1]!,
  look,
  tokens: new Map<string, string>(Object.entries(tokensOf(look))),
  loadBuilder: builders[path.replace('look.ts', 'customerTheme.ts')] ?? loadLookOnly,
}));
const customerThemes = themes.filter(({ name }) => name !== 'highcontrast');

const referencesIn = (value: unknown) =>
  [...(JSON.stringify(value) ?? '').matchAll(/var\((--vox-[\w-]+)\)/g)].map(([, name]) => name!);

/**
 * Follows references until none is left, so tokens must not refer to each other in a circle. An
 * unknown name becomes an empty string.
 */
const resolved = (tokens: Map<string, string>, name: string): string =>
  (tokens.get(name) ?? '').replace(/var\((--vox-[\w-]+)\)/g, (_, reference) => resolved(tokens, reference));

/** Lets a builder read the tokens as from a page, and notes those that it asks for in vain. */
const openPage = (tokens: Map<string, string>) => {
  // Still empty when returned: the stub below fills this same array later, so look at it only
  // after the builder has run.
  const missing: string[] = [];
  vi.stubGlobal('document', {});
  vi.stubGlobal('getComputedStyle', () => ({
    getPropertyValue: (name: string) => {
      if (!tokens.has(name)) missing.push(name);
      return resolved(tokens, name);
    },
  }));
  return missing;
};

describe.each(themes)('the theme of $name', ({ look, tokens, loadBuilder }) => {
  it('refers to tokens that exist and colours that are colours', async () => {
    const missing = openPage(tokens);
    const { sprites: _, ...record } = await (await loadBuilder())();
    // Comes before the expectations, so that a failing one does not leave the stubs in place for
    // later tests.
    vi.unstubAllGlobals();

    expect(missing).toEqual([]);
    expect(referencesIn([record, stylesheetOf(look)]).filter((name) => !tokens.has(name))).toEqual([]);
    const colours = [...tokens.keys()].filter((name) => /^--vox-(text-)?color-/.test(name));
    const isColour = /^(#([\da-f]{3}|[\da-f]{6}|[\da-f]{8})|rgba\(\d+, \d+, \d+, [\d.]+\))$/i;
    expect(colours.filter((name) => !isColour.test(resolved(tokens, name)))).toEqual([]);
  });

  it('has all its fonts on the asset host', async () => {
    const assets = createAssets();
    const css = fontFaces(look.fonts.families, 'https://assets.test');
    const addresses = [...css.matchAll(/url\("([^"]*)/g)].map(([, address]) => new URL(address!));
    const answers = await Promise.all(addresses.map((address) => assets.request(address.pathname)));
    // `Promise.all` keeps the order, so an answer has the index of its address.
    const missing = addresses.filter(({ host }, index) => host !== 'assets.test' || !answers[index]!.ok);
    expect(missing.map(String)).toEqual([]);
  });

  // Text colours that a customer sets itself stay as they are.
  it.skipIf(look.lightTextOn)('has readable text on every colour and every button', () => {
    const pairs = [...tokens.keys()].flatMap((name) => {
      if (/^--vox-color-.*-foreground$/.test(name)) return [[name, name.replace('-foreground', '')]];
      // `\w+` takes no hyphen, so only names of one word after `color-` are held against white.
      if (/^--vox-text-color-(?!contrast)\w+$/.test(name)) return [[name, '--vox-color-white']];
      if (/^--vox-button-preset-.*-contained-color(-hover)?$/.test(name)) {
        return [[name, name.replace('-color', '-background')]];
      }
      return [];
    }) as [string, string][];

    // Without this, renamed tokens would match no pattern and the test would pass on an empty
    // list.
    expect(pairs.length).toBeGreaterThan(80);
    const unreadable = pairs.filter(
      ([text, ground]) => contrast(resolved(tokens, text), resolved(tokens, ground)) < 4.5,
    );
    expect(unreadable).toEqual([]);
  });
});

it.each(customerThemes)("the phone's status bar of $name can be read", ({ name, look }) => {
  // `DARK` describes the ground, so it goes with white text. Here exactly 4.5 fails, while the
  // test above accepts it.
  const { style, backgroundColor } = defaultSettings(name, look).statusbar;
  expect(contrast(style === 'DARK' ? '#ffffff' : '#000000', backgroundColor)).toBeGreaterThan(4.5);
});

const pictures = 'notification actionneeded onboardingcontact onboardinghallo onboardingnaslag'.split(' ');
const pictureSets = [
  [...pictures, 'logoheader', 'onboardinghuur', 'onboardingreparatie'],
  [
    ...pictures,
    'customerlogo',
    'onboardingpassendaanbod',
    'onboardingpushmeldingen',
    'onboardingvolgreacties',
  ],
];

/**
 * Borrows a customer's tokens, so that the fallback builder is tested even when each customer has
 * its own.
 */
const lookOnly = {
  ...customerThemes[0]!,
  name: 'a customer with nothing but a look',
  loadBuilder: loadLookOnly,
};

it.each([...customerThemes, lookOnly])(
  'the pictures of $name are complete and keep to themselves',
  async (theme) => {
    openPage(theme.tokens);
    const { sprites } = await (await theme.loadBuilder())();
    vi.unstubAllGlobals();

    expect(pictureSets.some((set) => set.every((name) => Object.hasOwn(sprites, name)))).toBe(true);
    const twice = Object.entries(sprites).flatMap(([key, Picture]) => [
      createElement(Picture, { key }),
      createElement(Picture, { key: `${key} again` }),
    ]);
    const seen = new Set<string>();
    // One render for all pictures: `useId` would start anew in separate renders and give equal
    // ids.
    for (const picture of renderToStaticMarkup(createElement(Fragment, null, twice))
      .split('<svg')
      .slice(1)) {
      const ids = [...picture.matchAll(/ id="([^"]+)"/g)].map(([, id]) => id!);
      const used = [...picture.matchAll(/(?:url\(|href=")#([^")]+)/g)].map(([, id]) => id!);
      expect(used.filter((id) => !ids.includes(id))).toEqual([]);
      expect(ids.filter((id) => seen.has(id))).toEqual([]);
      // Added only after the check, or the picture's ids would clash with themselves.
      for (const id of ids) seen.add(id);
    }
  },
);

it('leaves no token of a customer standing below the high-contrast theme', () => {
  const { tokens: highContrast } = themes.find(({ name }) => name === 'highcontrast')!;
  for (const { name, tokens } of customerThemes) {
    const standing = [...tokens.keys()].filter((token) => !highContrast.has(token));
    expect({ name, standing }).toEqual({ name, standing: [] });
  }
});

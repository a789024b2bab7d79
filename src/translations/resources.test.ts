import { describe, expect, it } from 'vitest';
import { en as elementTexts } from '../../design-system/src/locales/en';
import type { KeyTable } from './staticResources';

const files = import.meta.glob<KeyTable>('./resources/*/*.json', { import: 'default', eager: true });

const flatten = (table: KeyTable, path = ''): [string, string][] =>
  Object.entries(table).flatMap(([key, value]) =>
    typeof value === 'string' ? [[path + key, value] as [string, string]] : flatten(value, `${path}${key}.`),
  );

const read = (language: string, namespace: string) =>
  new Map(flatten(files[`./resources/${language}/${namespace}.json`]!));

/** What a text must share with the text that it translates: placeholders, markup, and whether it is empty. */
const shape = (text: string) => ({
  empty: text === '',
  placeholders: text.match(/{{.*?}}/g)?.sort() ?? [],
  tags: text.match(/<\/?\w+/g)?.sort() ?? [],
});

const shapes = (texts: Map<string, string>) =>
  Object.fromEntries([...texts].map(([key, text]) => [key, shape(text)]));

describe.each([
  ['default', ['en', 'de', 'fr', 'fi']],
  ['functionalComponentsDefault', ['en', 'de', 'fr', 'fi', 'pl']],
])('%s', (namespace, languages) => {
  it.each(languages)('has each Dutch text in %s, with its placeholders and markup', (language) => {
    const plurals = new Intl.PluralRules(language).resolvedOptions().pluralCategories;
    const texts = read(language, namespace);
    const expected = shapes(read('nl', namespace));
    for (const key of texts.keys()) {
      // Only Polish tells "few" and "many" apart for the counts of the app.
      if (/_(few|many)$/.test(key) && plurals.includes('few')) texts.delete(key);
      // Where one Dutch text serves every count, another language may need a form of its own for one.
      if (key.endsWith('_one')) expected[key] ??= expected[key.slice(0, -'_one'.length)]!;
    }
    expect(shapes(texts)).toEqual(expected);
  });
});

it.each(['de', 'fr', 'fi'])('gives the elements texts in %s that they ask for', (language) => {
  const asked = new Map(flatten(elementTexts));
  for (const [key, text] of read(language, 'elements')) {
    expect(shape(text), key).toEqual(shape(asked.get(key)!));
  }
});

it.each(Object.keys(files))('%s has no text that is still to be filled in', (path) => {
  for (const [key, text] of flatten(files[path]!)) {
    expect(text.replace(/{{[^{}]+}}/g, ''), key).not.toMatch(/[{}]|nog te vullen/);
  }
});

it.each([
  ['formal', 'default'],
  ['functionalComponentsFormal', 'functionalComponentsDefault'],
])('%s only replaces texts of %s, and says "u"', (formal, informal) => {
  const informalTexts = read('nl', informal);
  for (const [key, text] of read('nl', formal)) {
    expect(informalTexts.has(key), key).toBe(true);
    expect(text).not.toMatch(/\b(je|jij|jou|jouw)\b/i);
  }
});

/** What this app says in other words than the apps that it shares screens with. */
const ownWords = ['explanation', 'header', 'promise'].map((part) => `onboarding.notificationsstep.${part}`);
/** What portals say in other words than the app; other languages than Dutch have the app's alone. */
const portalWords = [
  'betreft',
  'conditions',
  'eerstekeusvoor',
  'kosten',
  'myposition-definitief',
  'myposition-voorlopig',
  'react',
  'reacted',
];

it.each([
  ['nl', [...ownWords, ...portalWords]],
  ['en', ownWords],
  ['de', ownWords],
  ['fr', ownWords],
  ['fi', ownWords],
  ['pl', []],
])('has each text of %s in one file, but for those that another file words anew', (language, wordedAnew) => {
  const keys = Object.keys(files)
    .filter((path) => path.includes(`/${language}/`) && !/formal/i.test(path))
    .flatMap((path) => [...new Set(flatten(files[path]!).map(([key]) => key.toLowerCase()))]);
  const repeated = keys.filter((key, index) => keys.indexOf(key) < index);
  expect(repeated.sort()).toEqual([...wordedAnew].sort());
});

const findAll = (source: string, pattern: RegExp) => [...source.matchAll(pattern)].map(([, found]) => found!);

const findAskedTexts = (source: string) => [
  ...findAll(source, /(?:\bt\(|\b(?:i18nKey|code)=)\s*'?"?([\w.-]+)['"]/g),
  // What a definition gives a screen to show: that of a filter, a cost, a choice.
  ...findAll(source, /\b(?:title|titel|label|text|doneText): '([\w.-]+)'/g),
  // The fields of an advert: their labels and explanations are all that stands between quotes.
  ...[...source.matchAll(/( *)<FieldSection\s.*?\n\1\/>/gs)].flatMap(([fields]) =>
    findAll(fields, /(?<!sectionName=)['"]([\w.-]+)['"]/g),
  ),
];

it('has every text that a screen asks for by name', () => {
  // The account kits and the knowledge base bring their own texts.
  const sources = import.meta.glob<string>(
    ['../**/*.{ts,tsx}', '!../**/*.test.*', '!../kits/**', '!../**/knowledge-base/**'],
    { query: '?raw', import: 'default', eager: true },
  );
  const dutch = Object.keys(files).filter((path) => path.includes('/nl/'));
  // Plurals share one name, and names are also found in other cases.
  const known = new Set(
    dutch.flatMap((path) =>
      flatten(files[path]!).map(([key]) => key.replace(/_(one|other)$/, '').toLowerCase()),
    ),
  );
  const missing = Object.entries(sources).flatMap(([path, source]) =>
    findAskedTexts(source)
      .filter((key) => !known.has(key.toLowerCase()))
      .map((key) => `${path}: ${key}`),
  );
  expect(missing).toEqual([]);
});

/*
 * Runs toPortalConfiguration on portal documents with gaps, nulls and texts where numbers or
 * switches belong, and pins down what the app gets instead. Each row of the table lays its oddity
 * over input that is otherwise sound, and names just the part of the result that differs from the
 * usual one. Rows that expect nothing special show that the oddity leaves no trace.
 */
import { expect, it } from 'vitest';
import { builtInPortalConfiguration, toPortalConfiguration } from './portalConfiguration';

const { sortingOptions, filterConfigurationRent } = builtInPortalConfiguration;
/**
 * The order is a text here, as the portal sends it; the result has to hold the number 3.
 */
const plaats = { order: '3', isDefault: true, label: 'Plaats', name: 'plaats+', property: ['+city.name'] };
const settings = {
  hideReactionData: false,
  hidePosition: false,
  toonBekijkOmgeving: false,
  extraInschrijfduurUitschakelenMogelijk: false,
  gebruikKomtNaarBezichtiging: false,
  toonTrackTrace: false,
  trackTraceUitgeslotenModellen: [],
  inkomenOphalenViaMijnOverheidActief: false,
};
/**
 * Records keyed by number rather than lists; the row "lists" shows that both forms give the same
 * result.
 */
const sound = {
  sortingConfiguration: { 0: plaats },
  filterConfiguration: { 0: { zoekprofielName: 'huurprijs' } },
};

// Columns: the name, the portal's settings, what replaces parts of the sound input, and what
// replaces parts of the usual result. "Neither" spells out undefined because leaving the keys out
// would keep the sound ones.
it.each([
  ['sortings that are null', {}, { sortingConfiguration: null }, { sortingOptions }],
  ['filters that are null', {}, { filterConfiguration: null }, { filterConfigurationRent }],
  [
    'neither',
    {},
    { sortingConfiguration: undefined, filterConfiguration: undefined },
    { sortingOptions, filterConfigurationRent },
  ],
  ['a sorting that is null', {}, { sortingConfiguration: { 0: null, 1: plaats } }, {}],
  [
    'a sorting by nothing',
    {},
    { sortingConfiguration: { 0: { ...plaats, property: null } } },
    { sortingOptions: [{ ...plaats, order: 3, property: [] }] },
  ],
  [
    'lists',
    {},
    { sortingConfiguration: [null, plaats], filterConfiguration: [null, { zoekprofielName: 'huurprijs' }] },
    {},
  ],
  [
    'links that are null',
    {},
    { filterConfiguration: { 0: { zoekprofielName: 'huurprijs', links: null } } },
    {},
  ],
  [
    'rents that are texts',
    {},
    {
      filterConfiguration: {
        0: { zoekprofielName: 'huurprijs', minValue: '', maxValue: '1500', defaultValue: '' },
      },
    },
    { filterConfigurationRent: [{ zoekprofielName: 'huurprijs', minValue: null, maxValue: 1500 }] },
  ],
  [
    'switches that are texts',
    { hidePosition: '0', toonTrackTrace: '1', slaagkansActief: '0' },
    {},
    { toonTrackTrace: true, slaagkansActief: '0' },
  ],
  ['models that are null', { trackTraceUitgeslotenModellen: null }, {}, {}],
  ['models that are off', { trackTraceUitgeslotenModellen: false }, {}, {}],
  [
    'models of which none is left',
    { trackTraceUitgeslotenModellen: { 1: null } },
    {},
    { trackTraceUitgeslotenModellen: [] },
  ],
  [
    'models as a record',
    { trackTraceUitgeslotenModellen: { 1: 12 } },
    {},
    { trackTraceUitgeslotenModellen: ['12'] },
  ],
])('the configuration does with %s', (_, portal, filterAndSort, expected) => {
  // The later spread wins on both sides. toEqual passes over keys that are undefined, so a filter
  // may be expected by its name alone, but null counts: that is why the row with rents as texts
  // has to name minValue.
  expect(toPortalConfiguration(portal as never, { ...sound, ...filterAndSort } as never)).toEqual({
    ...settings,
    sortingOptions: [{ ...plaats, order: 3 }],
    filterConfigurationRent: [{ zoekprofielName: 'huurprijs' }],
    ...expected,
  });
});

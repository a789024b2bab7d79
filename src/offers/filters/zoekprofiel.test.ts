/*
 * Checks the translation between the profile as the back end stores it and the filters as the user
 * sees them. The cases read profiles, write them back unchanged, replace their choices with
 * filters, and compare filters with a profile that was saved and read again. They all use one set
 * of configurations built from the sample options, so the ids in the cases refer to those.
 */
import type { TFunction } from 'i18next';
import { describe, expect, it } from 'vitest';
import type { Zoekprofiel, ZoekprofielOptions } from '@/housing/records/zoekprofiel';
import { zoekprofielOptions } from '../../../services/data/choices';
import { createFilterConfigurations } from './filterConfigurations';
import type { ExtraCategory, FilterLists } from './filterState';
import { filtersSlice } from './filtersSlice';
import { getLocationFilterModel } from './locationFilterModel';
import {
  areDifferentFromSaved,
  formatCurrentFilterToZoekprofiel,
  mapApiZoekprofielToApp,
  mapAppZoekprofielToApi,
} from './zoekprofiel';

/**
 * The bounds 100 and 1500 turn up in the cases below wherever a profile has only one end of the
 * rent. Translations simply return their key.
 */
const configurations = createFilterConfigurations(
  zoekprofielOptions as ZoekprofielOptions,
  [{ zoekprofielName: 'huurprijs', minValue: 100, maxValue: 1500 }],
  ((key: string) => key) as TFunction,
);
const places = getLocationFilterModel(configurations.locaties.options);
const { dwellingTypes, parkingStorageTypes } = configurations;

/**
 * No id, which marks a profile that was never saved; most cases add id 3.
 */
const unsaved: Zoekprofiel = { zoekendeId: 7 };
/**
 * Reads a profile and shortens its options to ids, to keep the expectations brief. Places keep
 * their type as well, because the same number can occur in two types: 11 is both a wijk and a
 * gemeente.
 */
const read = (profiel: Partial<Zoekprofiel>) => {
  const app = mapApiZoekprofielToApp({ id: 3, ...unsaved, ...profiel }, configurations);
  const idsOf = (options: { id: number }[]) => options.map(({ id }) => id);
  return {
    ...app,
    woningTypes: idsOf(app.woningTypes),
    slaapkamers: idsOf(app.slaapkamers),
    nieuwbouw: idsOf(app.nieuwbouw),
    huurprijs: app.huurprijs.map(({ naam }) => naam),
    locaties: app.locaties.map(({ type, id }) => `${type} ${id}`),
  };
};
const initial = filtersSlice.getInitialState();
/**
 * Starts from the slice's initial lists, so a case names only what it chooses.
 */
const choose = (lists: FilterLists, ...additionalCategories: ExtraCategory[]) => ({
  lists: { ...initial.lists, ...lists },
  additionalCategories,
});
/**
 * Ids 0 and 1 stand for the lower and upper bound, the shape in which the filters hold a rent.
 */
const rent = (lower: number | string, upper: number | string) => [
  { id: 0, naam: lower },
  { id: 1, naam: upper },
];

describe('a saved profile', () => {
  it.each<[string, Partial<Zoekprofiel>, object]>([
    ['without any choice', {}, { id: 3, woningTypes: [], huurprijs: [], locaties: [], nieuwbouw: [] }],
    ['no preference for new buildings', { nieuwbouw: null }, { nieuwbouw: [] }],
    ['options that are gone', { slaapkamerIds: [4, 99, 1] }, { slaapkamers: [4, 1] }],
    ['dwelling types only', { woningTypeIds: [2, 1] }, { woningTypes: [2, 1], additionalCategories: [] }],
    [
      'all parking types',
      { woningTypeIds: [1, 20, 21] },
      { woningTypes: [1], additionalCategories: ['parkingStorage'] },
    ],
    [
      'some parking types and all of business',
      { woningTypeIds: [21, 30] },
      { woningTypes: [21], additionalCategories: ['parkingStorage', 'officeSpace'] },
    ],
    ['a lower rent only', { kaleHuurVan: 500, kaleHuurTot: null }, { huurprijs: [500, 1500] }],
    ['a lower rent and nothing', { kaleHuurVan: 500, kaleHuurTot: 0 }, { huurprijs: [500, 1500] }],
    ['an upper rent only', { kaleHuurVan: null, kaleHuurTot: 800 }, { huurprijs: [100, 800] }],
    ['a rent from nothing', { kaleHuurVan: 0, kaleHuurTot: 800 }, { huurprijs: [0, 800] }],
    ['a rent as text', { kaleHuurVan: '450.00', kaleHuurTot: '800.00' }, { huurprijs: ['450.00', '800.00'] }],
    ['no rent', { kaleHuurVan: 0, kaleHuurTot: '0.00' }, { huurprijs: [] }],
    [
      'a district in all it lies in',
      { regioIds: [1], gemeenteIds: [10], plaatsIds: [100], wijkIds: [11] },
      { locaties: ['wijk 11'] },
    ],
    [
      'the only district of a place',
      { regioIds: [1], gemeenteIds: [10], plaatsIds: [101], wijkIds: [1010] },
      { locaties: ['plaats 101', 'wijk 1010'] },
    ],
    [
      'a municipality and a place elsewhere',
      { regioIds: [1], gemeenteIds: [10, 11], plaatsIds: [110] },
      { locaties: ['gemeente 10', 'plaats 110'] },
    ],
    ['a place that is gone', { regioIds: [9], wijkIds: [11, 12] }, { locaties: ['wijk 11'] }],
  ])('reads as filters: %s', (_, profiel, expected) => {
    // Only the fields a case names are compared; the rest of the profile may hold anything.
    expect(read(profiel)).toMatchObject(expected);
  });

  it.each<[string, Partial<Zoekprofiel>]>([
    ['nothing chosen', { nieuwbouw: null, kaleHuurVan: null, kaleHuurTot: null }],
    ['a rent', { kaleHuurVan: 450, kaleHuurTot: 800 }],
    ['types and categories', { woningTypeIds: [2, 20, 21] }],
    ['places', { regioIds: [1], gemeenteIds: [10, 11], plaatsIds: [100], wijkIds: [11, 1000], buurtIds: [] }],
    [
      'all else',
      {
        nieuwbouw: [0],
        doelgroepIds: [1],
        modelCategorieIds: [2, 3],
        slaapkamerIds: [1],
        koopprijsTot: 250_000,
        zoektNaarKopen: true,
        wilTipberichtOntvangen: false,
      },
    ],
  ])('is written as it was read: %s', (_, profiel) => {
    // Passes the profile as its own filter state, so its categories are written back along with
    // its lists.
    const app = mapApiZoekprofielToApp({ id: 3, ...unsaved, ...profiel }, configurations);
    const written = mapAppZoekprofielToApi(app, app, configurations);
    expect(written).toMatchObject({ id: 3, zoekendeId: 7 });
    for (const [field, value] of Object.entries(profiel)) {
      // Sorts both sides, since the order of ids may change on the way: types 20 and 21 are read
      // as a category and turned into ids again on writing.
      const both = [written[field as keyof Zoekprofiel], value].map((one) =>
        Array.isArray(one) ? [...one].sort() : one,
      );
      expect(both[0], field).toEqual(both[1]);
    }
  });
});

/**
 * Noord and centrum lie in the same place, 100, so their shared parents must be saved once. Dorp
 * is the only district of place 101 and therefore reads back together with that place.
 */
const noord = places.find(11, 'wijk')!;
const centrum = places.find(1000, 'wijk')!;
const dorp = places.find(1010, 'wijk')!;

describe('the filters in force', () => {
  // Holds choices that the filters must replace, bedrooms and a type, next to a purchase price
  // that no filter touches and that must survive.
  const saved = mapApiZoekprofielToApp(
    { ...unsaved, id: 3, koopprijsTot: 250_000, slaapkamerIds: [1], woningTypeIds: [30] },
    configurations,
  );
  // What is expected when no filter is set: the bedrooms and type of the saved profile must be
  // gone, not kept. Each case lays its own expectation over this.
  const nothing = {
    slaapkamerIds: [],
    woningTypeIds: [],
    nieuwbouw: null,
    kaleHuurVan: null,
    kaleHuurTot: null,
    additionalCategories: [],
  };

  // The rent '800.50' is expected as 800, as cents are cut off. Parking is chosen as a category
  // without any parking type, and must still be written as the types 20 and 21.
  it.each([
    ['nothing', choose({}), {}],
    [
      'two districts of a place',
      choose({ locaties: [noord, centrum] }),
      { regioIds: [1], gemeenteIds: [10], plaatsIds: [100], wijkIds: [11, 1000], buurtIds: [] },
    ],
    ['a rent', choose({ huurprijs: rent(450, '800.50') }), { kaleHuurVan: 450, kaleHuurTot: 800 }],
    [
      'parking of any type',
      choose({ woningTypes: dwellingTypes.options }, 'parkingStorage'),
      { woningTypeIds: [1, 2, 20, 21], additionalCategories: ['parkingStorage'] },
    ],
  ])('replace the choices of the profile, and nothing else: %s', (_, filterState, expected) => {
    expect(formatCurrentFilterToZoekprofiel(saved, filterState, configurations)).toMatchObject({
      id: 3,
      koopprijsTot: 250_000,
      ...nothing,
      ...expected,
    });
  });

  // Each case saves the first set of filters and compares the second with it; the last value tells
  // whether they differ.
  it.each([
    ['nothing', choose({}), choose({}), false],
    [
      'the same in another order',
      choose({ woningTypes: dwellingTypes.options, locaties: [noord, centrum] }),
      choose({ woningTypes: dwellingTypes.options.toReversed(), locaties: [centrum, noord] }),
      false,
    ],
    ['another rent', choose({ huurprijs: rent(450, 800) }), choose({ huurprijs: rent(450, 900) }), true],
    [
      'a place of the same number',
      choose({ locaties: [noord] }),
      choose({ locaties: [places.find(11, 'gemeente')!] }),
      true,
    ],
    ['a category more', choose({}), choose({}, 'officeSpace'), true],
    ['one type less', choose({ woningTypes: dwellingTypes.options }), choose({}), true],
  ])('are compared with those saved: %s', (_, before, after, expected) => {
    // Goes through a full save and reading back, so the comparison meets the profile in the form a
    // user would have it later.
    const stored = formatCurrentFilterToZoekprofiel(saved, before, configurations);
    const reread = mapApiZoekprofielToApp(stored, configurations);
    expect(areDifferentFromSaved(reread, after, configurations)).toBe(expected);
  });

  // Choices whose form changes on the way: the district comes back with its place, the complete
  // set of parking types as a category only, and the typed '450' as a number. None of that may
  // count as a change by the user.
  it.each([
    ['the only district of a place', choose({ locaties: [dorp] })],
    ['every type of a kind', choose({ woningTypes: parkingStorageTypes.options }, 'parkingStorage')],
    ['a rent typed in', choose({ huurprijs: rent('450', 800) })],
  ])('do not differ once they are saved: %s', (_, filterState) => {
    const stored = formatCurrentFilterToZoekprofiel(saved, filterState, configurations);
    const reread = mapApiZoekprofielToApp(stored, configurations);
    expect(areDifferentFromSaved(reread, filterState, configurations)).toBe(false);
  });
});

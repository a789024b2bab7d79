/*
 * Checks the mapping between the stored search profile and the filters, in both directions, and
 * the comparison of the two. The cases start from one stored profile, which is read with the
 * fixture's configurations, written back, or set against filters. Ids such as 5, 345 and 20 have
 * meaning only through that fixture, so a change there shifts the expected values here. Several
 * cases make the whole round trip, because a value can look right as a filter and still be written
 * wrongly.
 */
import { describe, expect, it } from 'vitest';
import type { Zoekprofiel } from '@/housing/records/zoekprofiel';
import { configurations, places, searchOptions } from '../testing/filterFixture';
import { createFilterParam } from './filterQuery';
import { emptyFilters } from './filtersSlice';
import {
  areDifferentFromSaved,
  formatCurrentFilterToZoekprofiel,
  getFilterStateListsFromZoekprofiel,
  mapApiZoekprofielToApp,
  mapAppZoekprofielToApi,
  readAsSaved,
} from './zoekprofielMapping';

/**
 * Holds the awkward cases together: 99 has no option, the upper rent is missing, the bedrooms are
 * not in ascending order, and a district is stored with the places around it.
 */
const stored: Zoekprofiel = {
  id: 8,
  zoekendeId: 7,
  wilTipberichtOntvangen: true,
  kaleHuurVan: 500,
  kaleHuurTot: null,
  regioIds: [1],
  gemeenteIds: [12],
  plaatsIds: [1],
  wijkIds: [345],
  buurtIds: [],
  nieuwbouw: null,
  doelgroepIds: [5, 99],
  modelCategorieIds: [],
  slaapkamerIds: [4, 3],
  woningsoortIds: [],
  woningTypeIds: [1, 2, 20, 21],
};
/**
 * Reads the stored profile with some fields replaced, so that a case names just what it is about.
 */
const read = (more: Partial<Zoekprofiel> = {}) =>
  mapApiZoekprofielToApp({ ...stored, ...more }, configurations);
const namesOf = (list: { naam: string | number }[] = []) => list.map(({ naam }) => naam);

describe('the saved search profile', () => {
  // Types 20 and 21 come in as a category and go out as ids again. Target group 99 is lost on
  // reading, and the missing upper rent is written as the bound 1500. The region, municipality and
  // place are no choices when read, yet return on writing as parents of district 345.
  it('reads as filters, and is written back as it was, but for choices that are gone', () => {
    const profiel = read();
    expect(profiel.additionalCategories).toEqual(['parkingStorage']);
    expect(profiel.woningTypes?.map(({ id }) => id)).toEqual([1, 2]);
    expect(namesOf(profiel.locaties)).toEqual(['wijk 345']);
    expect(namesOf(profiel.doelgroepen)).toEqual(['keuze 5']);
    expect(namesOf(profiel.huurprijs)).toEqual([500, 1500]);
    expect(mapAppZoekprofielToApi(profiel, profiel, configurations)).toMatchObject({
      ...stored,
      doelgroepIds: [5],
      kaleHuurTot: 1500,
    });
  });

  // With a single district in place 3, choosing the district and choosing the place cannot be told
  // apart, so all three levels count as chosen.
  it.each([
    ['a region alone', { regioIds: [1], gemeenteIds: [], plaatsIds: [], wijkIds: [] }, ['regio 1']],
    [
      'the only district of a place',
      { gemeenteIds: [13], plaatsIds: [3], wijkIds: [347] },
      ['gemeente 13', 'plaats 3', 'wijk 347'],
    ],
    ['places that are gone', { regioIds: [], gemeenteIds: [99], plaatsIds: [], wijkIds: [] }, []],
  ])('tells chosen places from those around them: %s', (_, fields, expected) => {
    expect(namesOf(read(fields).locaties)).toEqual(expected);
  });

  // A lower rent of 0 stays 0 next to an upper one, but an upper 0 becomes 1500. Two zeros count
  // as no rent at all. Text is shown as it came and cut to whole euros when written: '800.50'
  // gives 800.
  it.each([
    [500, null, [500, 1500], [500, 1500]],
    [0, 800, [0, 800], [0, 800]],
    [500, 0, [500, 1500], [500, 1500]],
    ['450', '800.50', ['450', '800.50'], [450, 800]],
    [null, null, [], [null, null]],
    [0, 0, [], [null, null]],
  ])('keeps the rents %s to %s', (kaleHuurVan, kaleHuurTot, shown, written) => {
    const profiel = read({ kaleHuurVan, kaleHuurTot } as Partial<Zoekprofiel>);
    expect(namesOf(profiel.huurprijs)).toEqual(shown);
    const sent = mapAppZoekprofielToApi(profiel, profiel, configurations);
    expect([sent.kaleHuurVan, sent.kaleHuurTot]).toEqual(written);
  });

  // The profile has no id and no filter fields yet. The category officeSpace must reach the back
  // end as type id 30, and an empty rent as null.
  it('takes the filters in use when these are saved, also for the first profile', () => {
    const first = mapApiZoekprofielToApp({ zoekendeId: 7 }, configurations);
    const filters = {
      lists: { ...emptyFilters.lists, slaapkamers: [{ id: 3, naam: '' }], nieuwbouw: [{ id: 1, naam: '' }] },
      additionalCategories: ['officeSpace' as const],
    };
    expect(formatCurrentFilterToZoekprofiel(first, filters, configurations)).toMatchObject({
      zoekendeId: 7,
      slaapkamerIds: [3],
      nieuwbouw: [1],
      woningTypeIds: [30],
      kaleHuurVan: null,
    });
  });

  // Lists that were read from nothing must give the same search parameter as the first filters, or
  // an empty profile would change the results.
  it('searches for dwellings only when it lacks its fields, as the first filters do', () => {
    const lists = getFilterStateListsFromZoekprofiel(
      mapApiZoekprofielToApp({ zoekendeId: 7 }, configurations),
      searchOptions,
    );
    expect(createFilterParam({ lists, additionalCategories: [] }, configurations)).toEqual(
      createFilterParam(emptyFilters, configurations),
    );
  });

  // Each case changes form when saved: a full kind turns into a category, a lone district also
  // brings its parents, and 450.50 becomes 450. Compared without readAsSaved, such filters would
  // seem unsaved for good.
  it.each([
    ['all types of a kind', { woningTypes: configurations.parkingStorageTypes.options }],
    ['the only district of a place', { locaties: [places[0]!.children[1]!.children[0]!.children[0]!] }],
    [
      'a rent with cents',
      {
        huurprijs: [
          { id: 0, naam: '450.50' },
          { id: 1, naam: 800 },
        ],
      },
    ],
  ])('is the same as the filters once they are saved: %s', (_, lists) => {
    const filters = { lists: { ...emptyFilters.lists, ...lists }, additionalCategories: [] };
    const saved = mapApiZoekprofielToApp(
      formatCurrentFilterToZoekprofiel(read(), filters, configurations),
      configurations,
    );
    const asSaved = readAsSaved(saved, filters, configurations, searchOptions);
    expect(areDifferentFromSaved(saved, asSaved)).toBe(false);
    // Guards against a comparison that calls everything the same.
    expect(areDifferentFromSaved(read(), asSaved)).toBe(true);
  });

  it('differs from the filters by what is chosen, not by its order', () => {
    const profiel = read();
    const filters = {
      lists: getFilterStateListsFromZoekprofiel(profiel, searchOptions),
      additionalCategories: profiel.additionalCategories,
    };
    const isDifferent = (lists: object, additionalCategories = filters.additionalCategories) =>
      areDifferentFromSaved(profiel, { lists: { ...filters.lists, ...lists }, additionalCategories });
    expect(isDifferent({ slaapkamers: profiel.slaapkamers?.toReversed() })).toBe(false);
    expect(isDifferent({ slaapkamers: [] })).toBe(true);
    // The id is still 345, so the type alone makes the difference.
    expect(isDifferent({ locaties: [{ ...profiel.locaties[0], type: 'buurt' }] })).toBe(true);
    expect(isDifferent({ huurprijs: [{ id: 0, naam: 501 }, profiel.huurprijs[1]] })).toBe(true);
    expect(isDifferent({}, [])).toBe(true);
    // Without an id nothing has been saved yet, so there is nothing to differ from.
    expect(areDifferentFromSaved({ ...profiel, id: undefined }, emptyFilters)).toBe(false);
  });
});

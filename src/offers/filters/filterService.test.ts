/*
 * Checks the conditions built from filter choices, the dwelling types listed for saving, and the
 * lookups among places. Small helpers build the filter states and the pieces of the expected
 * conditions, which are compared as whole objects, so nesting and the order of parts matter too.
 * One test takes another way and applies both forms of a condition to the offers that a test
 * session returns. The configurations and places at the top are shared by the tests and only read.
 */
import type { TFunction } from 'i18next';
import { describe, expect, it } from 'vitest';
import type { ZoekprofielOptions } from '@/housing/records/zoekprofiel';
import { zoekprofielOptions } from '../../../services/data/choices';
import { matches } from '../../../services/query';
import { createTestClient } from '../../../services/testClient';
import { createFilterConfigurations } from './filterConfigurations';
import { FilterService } from './filterService';
import type { ExtraCategory, FilterLists } from './filterState';
import { filtersSlice } from './filtersSlice';
import { LocationFilterModel } from './locationFilterModel';

const { createFilterParam, getWoningTypesForApi } = FilterService;
const options = zoekprofielOptions as ZoekprofielOptions;
/**
 * Returns the key itself, so the configurations can be built without loading translations.
 */
const t = ((key: string) => key) as TFunction;

/**
 * Builds the configurations with the given rent limits; a limit that is left out stays unknown.
 */
const withRent = (rent: { minValue?: number; maxValue?: number }) =>
  createFilterConfigurations(options, [{ zoekprofielName: 'huurprijs', ...rent }], t);
const noBounds = withRent({});
const { locaties, dwellingTypes, parkingStorageTypes, officeSpaceTypes } = noBounds;
const places = new LocationFilterModel(locaties.options);
/**
 * This place and the next share the number 11 and differ only in type, so a lookup or condition
 * that ignores the type shows up as a failure.
 */
const bruggen = places.find(11, 'gemeente')!;
const noord = places.find(11, 'wijk')!;
const marktbuurt = places.find(5000, 'buurt')!;

const choices = (...ids: number[]) => ids.map((id) => ({ id, naam: String(id) }));
/**
 * The code reads the bounds by position, so the lower one has to come first; the ids play no part
 * in the condition.
 */
const rent = (lower: number | string, upper: number | string) => [
  { id: 0, naam: lower },
  { id: 1, naam: upper },
];
const initial = filtersSlice.getInitialState();
/**
 * Starts from the initial lists, so woningTypes is present though empty. That is why a condition
 * on dwellings turns up in cases that choose no type.
 */
const choose = (lists: FilterLists, ...additionalCategories: ExtraCategory[]) => ({
  lists: { ...initial.lists, ...lists },
  additionalCategories,
});

const is = (field: string, value: number | string) => ({ [field]: { $eq: value } });
const isNot = (field: string, value: number | string) => ({ [field]: { $ne: value } });
const within = (field: string, lower: number, upper: number) => ({
  $and: [{ [field]: { $gte: lower } }, { [field]: { $lte: upper } }],
});
/**
 * The bounds themselves are included here, just as in within: a rent of 500 meets both when the
 * lower bound is 500.
 */
const beyond = (field: string, lower: number, upper: number) => ({
  $or: [{ [field]: { $lte: lower } }, { [field]: { $gte: upper } }],
});
/**
 * Always writes an $or, even around one id, whereas the code returns a single part bare. Cases
 * that end in one type therefore expect a plain is.
 */
const types = (...ids: number[]) => ({ $or: ids.map((id) => is('dwellingType.id', id)) });
const dwellingsOnly = is('dwellingType.categorie', 'woning');
const noDwelling = isNot('dwellingType.categorie', 'woning');

describe('the filter', () => {
  // The order of the types shows how they were gathered. For one parking type the chosen 21 comes
  // first and dwellings 1 and 2 follow; 20 is missing because a parking type was already chosen.
  // The rent of 0 and 0 adds no condition, and a state without lists has not even the one on
  // dwellings.
  it.each([
    ['nothing chosen', choose({}), dwellingsOnly],
    ['one place', choose({ locaties: [bruggen] }), { $and: [is('municipality.id', 11), dwellingsOnly] }],
    [
      'a district and a neighbourhood',
      choose({ locaties: [noord, marktbuurt] }),
      { $and: [{ $or: [is('quarter.id', 11), is('neighborhood.id', 5000)] }, dwellingsOnly] },
    ],
    [
      'existing and new buildings',
      choose({ nieuwbouw: choices(0, 1) }),
      { $and: [dwellingsOnly, { $or: [{ $or: [is('newlyBuild', 0), is('newlyBuild', 1)] }, noDwelling] }] },
    ],
    [
      'two filters on dwellings',
      choose({ doelgroepen: choices(1), woningsoorten: choices(2) }),
      {
        $and: [
          dwellingsOnly,
          { $or: [{ $and: [is('doelgroepen.id', 1), is('woningsoort.id', 2)] }, noDwelling] },
        ],
      },
    ],
    ['a dwelling type', choose({ woningTypes: [dwellingTypes.options[0]!] }), is('dwellingType.id', 1)],
    ['parking too', choose({}, 'parkingStorage'), types(1, 2, 20, 21)],
    ['business premises too', choose({}, 'officeSpace'), types(1, 2, 30)],
    [
      'one parking type',
      choose({ woningTypes: [parkingStorageTypes.options[1]!] }, 'parkingStorage'),
      types(21, 1, 2),
    ],
    [
      'a type whose category is off',
      choose({ woningTypes: [officeSpaceTypes.options[0]!] }),
      is('dwellingType.id', 30),
    ],
    ['a rent of nothing', choose({ huurprijs: rent(0, 0) }), dwellingsOnly],
    ['no lists at all', { lists: {}, additionalCategories: [] }, { $and: [] }],
  ])('asks for what is chosen: %s', (_, filterState, expected) => {
    expect(createFilterParam(filterState, noBounds)).toEqual(expected);
  });

  // In the first case nothing is chosen and the configured limits apply, with the 0 kept as a real
  // lower bound. In the second the choice of 500 and 900 takes their place.
  it.each([
    ['the bounds of the portal', { minValue: 0, maxValue: 1500 }, [], 0, 1500],
    ['the chosen bounds', { minValue: 0, maxValue: 1500 }, rent(500, 900), 500, 900],
  ])('keeps the rent within %s', (_, bounds, huurprijs, lower, upper) => {
    // The state holds the rent list alone, so no condition on dwellings surrounds the expected
    // one.
    const filter = createFilterParam({ lists: { huurprijs }, additionalCategories: [] }, withRent(bounds));
    expect(filter).toEqual({
      $or: [
        within('reactionData.aangepasteNettoHuurprijs', lower, upper),
        { $or: [within('totaleHuurVan', lower, upper), within('totaleHuurTot', lower, upper)] },
      ],
    });
  });

  // A bound is unknown if neither choice nor configuration gives one, or if the choice is an empty
  // text. Only one comparison per field is then left, and it stands without an $and.
  it.each([
    ['no lower bound', { maxValue: 900 }, [], { $lte: 900 }],
    ['no upper bound', {}, rent(500, ''), { $gte: 500 }],
  ])('leaves out a bound that is not known: %s', (_, bounds, huurprijs, bound) => {
    const filter = createFilterParam({ lists: { huurprijs }, additionalCategories: [] }, withRent(bounds));
    expect(filter).toEqual({
      $or: [
        { 'reactionData.aangepasteNettoHuurprijs': bound },
        { $or: [{ totaleHuurVan: bound }, { totaleHuurTot: bound }] },
      ],
    });
  });

  // Combines general filters with one on dwellings, single choices with double ones, and a rent
  // with an extra category, so that each level of joining occurs.
  const mixed = choose(
    {
      locaties: [bruggen, noord],
      modelCategorieen: choices(2),
      slaapkamers: choices(3, 4),
      huurprijs: rent(500, 900),
    },
    'parkingStorage',
  );

  // The four general filters form an $and of their own. The bedrooms stand beside it with
  // noDwelling as the way out, so the parking places asked for are not lost for having no
  // bedrooms.
  it('joins the filters of all kinds', () => {
    expect(createFilterParam(mixed, noBounds)).toEqual({
      $and: [
        {
          $and: [
            { $or: [is('municipality.id', 11), is('quarter.id', 11)] },
            is('model.modelCategorie.id', 2),
            types(1, 2, 20, 21),
            {
              $or: [
                within('reactionData.aangepasteNettoHuurprijs', 500, 900),
                { $or: [within('totaleHuurVan', 500, 900), within('totaleHuurTot', 500, 900)] },
              ],
            },
          ],
        },
        { $or: [{ $or: [is('sleepingRoom.id', 3), is('sleepingRoom.id', 4)] }, noDwelling] },
      ],
    });
  });

  // Compared with the test before, the outer joiners become $or and the alternatives within a
  // filter $and. The $or between the net rent and the total rents stays, as does the one with
  // noDwelling.
  it('is turned round to find what it leaves out', () => {
    expect(createFilterParam(mixed, noBounds, true)).toEqual({
      $or: [
        {
          $or: [
            { $and: [isNot('municipality.id', 11), isNot('quarter.id', 11)] },
            isNot('model.modelCategorie.id', 2),
            { $and: [1, 2, 20, 21].map((id) => isNot('dwellingType.id', id)) },
            {
              $or: [
                beyond('reactionData.aangepasteNettoHuurprijs', 500, 900),
                { $and: [beyond('totaleHuurVan', 500, 900), beyond('totaleHuurTot', 500, 900)] },
              ],
            },
          ],
        },
        { $or: [{ $and: [isNot('sleepingRoom.id', 3), isNot('sleepingRoom.id', 4)] }, noDwelling] },
      ],
    });
  });

  it('and its reverse together miss no offer', async () => {
    const session = await createTestClient().login('zoeker');
    const facts = {
      verzamelinkomen: 31000,
      leeftijdA1: 36,
      huishoudgrootte: 2,
      aantalMeeverhuizendeKinderen: 0,
    };
    const { body } = await session.search('/actueel-aanbod', { woningzoekende: facts });
    // Both forms filter the same array, so an advert found twice is the same object both times.
    const found = (isNegated: boolean) =>
      body.data.filter((advert: object) => matches(advert, createFilterParam(mixed, noBounds, isNegated)));
    // Makes sure that the plain form finds something; otherwise the next check could pass on the
    // reverse alone.
    expect(found(false).length).toBeGreaterThan(0);
    // The Set counts an advert that meets both forms once, for instance one with a rent right on a
    // bound. Its size equals the number of offers only if each of them was found at least once.
    expect(new Set([...found(false), ...found(true)]).size).toBe(body.data.length);
  });
});

// Leaves out the flag for a search, so dwelling types are not filled in.
it('saves an extra category without a chosen type as all its types', () => {
  const chosen = [dwellingTypes.options[1]!, parkingStorageTypes.options[0]!];
  const save = (woningTypes: typeof chosen, ...additionalCategories: ExtraCategory[]) =>
    getWoningTypesForApi(woningTypes, { additionalCategories }, noBounds).map(({ id }) => id);
  // Parking keeps just the chosen 20, while business premises, with nothing chosen, gain their
  // type 30.
  expect(save(chosen, 'parkingStorage', 'officeSpace')).toEqual([2, 20, 30]);
  // A search would add dwellings 1 and 2 here; a saved profile gets the parking types alone.
  expect(save([], 'parkingStorage')).toEqual([20, 21]);
  expect(save([])).toEqual([]);
});

describe('the places', () => {
  const names = (list: { naam: string }[]) => list.map(({ naam }) => naam);

  // Number 11 exists as a municipality and as a district, yet asking for it as a plaats finds
  // nothing.
  it('are told apart by type', () => {
    expect(names([bruggen, noord])).toEqual(['Bruggen', 'Noord']);
    expect(places.find(11, 'plaats')).toBeNull();
    expect(places.doLocatiesMatch(bruggen, noord)).toBe(false);
  });

  // Parents are listed from the place outwards and end with the region; a place on the first level
  // has none.
  it('know what they lie in and what lies in them', () => {
    expect(names(places.getAllParentsOfLocatie(noord))).toEqual([
      'Lindeveld',
      'Lindeveld',
      'Regio Lindeveld',
    ]);
    expect(places.getParentOfLocatie(places.getLocatiesForFirstLevel()[0]!)).toBeNull();
    expect(names(places.getLocatiesOfParent(bruggen))).toEqual(['Bruggen', 'Waterakker']);
    // With true the deeper places come along too, while the two direct ones keep their order. The
    // first Bruggen in the list is a place within the municipality of that name.
    expect(names(places.getLocatiesOfParent(bruggen, true))).toEqual([
      'Bruggen',
      'Havenkwartier',
      'Zuiderpark',
      'Waterakker',
      'Molenwijk',
    ]);
  });

  // Cover works downwards only: a chosen region makes the district active, but a chosen district
  // merely gives the region an active subitem.
  it('are covered by what is chosen around them', () => {
    const [region] = places.getLocatiesForFirstLevel();
    expect(places.isActive(noord, [region!])).toBe(true);
    expect(places.isActive(region!, [noord])).toBe(false);
    expect(places.hasActiveSubitems(region!, [noord])).toBe(true);
    // The municipality has the same number as the district.
    expect(places.isActive(noord, [bruggen])).toBe(false);
    expect(places.hasActiveSubitems(bruggen, [noord])).toBe(false);
  });
});

/*
 * Checks the condition that chosen filters turn into, in the form that finds results and in the
 * negated form that finds what they leave out. The first tests compare its exact structure with
 * conditions built by the small helpers. A table then runs both forms over generated adverts and
 * demands that each advert turns up in one of them. The last tests settle which types are
 * searched, how rents with a missing end behave and which field a neighbourhood uses.
 */
import { describe, expect, it } from 'vitest';
import { builtInPortalConfiguration } from '@/housing/portal/portalConfiguration';
import { keyOfAdvert } from '@/housing/records/advertentie';
import type { LocatieOption, ZoekprofielOptions } from '@/housing/records/zoekprofiel';
import { zoekprofielOptions } from '../../../services/data/choices';
import { locaties } from '../../../services/data/places';
import { createRecords } from '../../../services/data/records';
import { matches } from '../../../services/query';
import { addressesAt } from '../../../services/world';
import { configurations, createConfigurations } from '../testing/filterFixture';
import { createFilterConfigurations } from './filterConfigurations';
import { createFilterParam } from './filterQuery';
import { emptyFilters } from './filtersSlice';
import type { Choice, ExtraCategory, FilterLists } from './model';

/**
 * The names stay empty because the expected conditions hold nothing but ids.
 */
const ids = (...list: number[]): Choice[] => list.map((id) => ({ id, naam: '' }));
/**
 * For a rent the amount is in `naam`, and the id tells which end it is: 0 from, 1 to.
 */
const rent = (from: number | string, to: number | string): Choice[] => [
  { id: 0, naam: from },
  { id: 1, naam: to },
];
const filters = (lists: FilterLists, ...additionalCategories: ExtraCategory[]) => ({
  lists: { ...emptyFilters.lists, ...lists },
  additionalCategories,
});

/**
 * Gives one condition per value and leaves the joining to the caller, who wraps them in `$or` or
 * `$and`, or spreads a single one without a wrapper.
 */
const eq = (field: string, ...values: (number | string)[]) =>
  values.map((value) => ({ [field]: { $eq: value } }));
const ne = (field: string, ...values: (number | string)[]) =>
  values.map((value) => ({ [field]: { $ne: value } }));
const between = (field: string, from: number | string, to: number | string) => ({
  $and: [{ [field]: { $gte: from } }, { [field]: { $lte: to } }],
});
/**
 * The opposite of `between`, which includes its ends. For 500 to 900 the `$ne` keeps 500 and 900
 * themselves from being outside.
 */
const outside = (field: string, from: number, to: number) => ({
  $or: [
    { $and: [{ [field]: { $lte: from } }, ...ne(field, from)] },
    { $and: [{ [field]: { $gte: to } }, ...ne(field, to)] },
  ],
});
const net = 'reactionData.aangepasteNettoHuurprijs';
/**
 * An advert fits by its net rent or by either end of its total rent: from 600 to 1000 fits 500 to
 * 900 because of the 600.
 */
const rentWithin = (from: number | string, to: number | string) => ({
  $or: [
    between(net, from, to),
    { $or: [between('totaleHuurVan', from, to), between('totaleHuurTot', from, to)] },
  ],
});
const anyDwelling = { 'dwellingType.categorie': { $eq: 'woning' } };
const noDwelling = { 'dwellingType.categorie': { $ne: 'woning' } };

/** Everything chosen at once. */
const chosen = filters(
  {
    locaties: [
      { id: 12, type: 'gemeente', naam: '', children: [] },
      { id: 345, type: 'wijk', naam: '', children: [] },
    ],
    modelCategorieen: ids(2),
    slaapkamers: ids(3, 4),
    huurprijs: rent(500, 900),
  },
  'parkingStorage',
);

describe('the filters as a condition', () => {
  it('show dwellings only, at the rents of the portal, when nothing is chosen', () => {
    // Nothing is chosen here, so 0 and 1500 are the bounds of the configuration.
    expect(createFilterParam(emptyFilters, configurations)).toEqual({
      $and: [anyDwelling, rentWithin(0, 1500)],
    });
    // Without a rent one condition remains, which then stands on its own and not in an `$and`.
    const withoutRents = createConfigurations({ huurprijsActief: false });
    expect(createFilterParam(emptyFilters, withoutRents)).toEqual(anyDwelling);
  });

  it('join what is chosen: any of a list, all lists, and bedrooms of dwellings only', () => {
    // With parking switched on, the types are listed by id: 1 and 2 for dwellings, 20 and 21 for
    // parking. The bedrooms stand apart with `noDwelling` as the alternative, as otherwise a
    // parking place would drop out for not having 3 or 4 of them.
    expect(createFilterParam(chosen, configurations)).toEqual({
      $and: [
        {
          $and: [
            { $or: [...eq('municipality.id', 12), ...eq('quarter.id', 345)] },
            ...eq('model.modelCategorie.id', 2),
            { $or: eq('dwellingType.id', 1, 2, 20, 21) },
            rentWithin(500, 900),
          ],
        },
        { $or: [{ $or: eq('sleepingRoom.id', 3, 4) }, noDwelling] },
      ],
    });
  });

  it('find what they leave out in the negated form', () => {
    // Mirrors the condition above: `$and` and `$or` trade places and equal becomes not equal, so
    // one list that does not fit is enough to leave an advert out. The bedrooms only do so for
    // dwellings. The `$or` between net rent and total rent is the one that stays as it was.
    expect(createFilterParam(chosen, configurations, true)).toEqual({
      $or: [
        {
          $or: [
            { $and: [...ne('municipality.id', 12), ...ne('quarter.id', 345)] },
            ...ne('model.modelCategorie.id', 2),
            { $and: ne('dwellingType.id', 1, 2, 20, 21) },
            {
              $or: [
                outside(net, 500, 900),
                { $and: [outside('totaleHuurVan', 500, 900), outside('totaleHuurTot', 500, 900)] },
              ],
            },
          ],
        },
        { $and: [{ $and: ne('sleepingRoom.id', 3, 4) }, anyDwelling] },
      ],
    });
  });

  const { woningen, verzameladvertenties } = createRecords(addressesAt(0), 1);
  const adverts = [...woningen.values(), ...verzameladvertenties.values()];
  // Built from the data of the services instead of the fixture, so that real options can be picked
  // for the table.
  const choices = createFilterConfigurations(
    { ...zoekprofielOptions, locaties } as ZoekprofielOptions,
    builtInPortalConfiguration.filterConfigurationRent,
    (key) => key,
  );
  const { slaapkamers, woningsoorten, doelgroepen, modelCategorieen, nieuwbouw } = choices;
  const [region] = choices.locaties.options;
  // Three levels below the first region. A place that holds all adverts would leave nothing out,
  // and the test demands that something is.
  const district = region!.children[0]!.children[0]!.children[0]!;
  // A rent that an advert really has puts that advert exactly on the edge of the two ranges that
  // use it, where a wrong comparison would find it in both forms or in neither.
  const someRent = woningen.get(101)!.reactionData.aangepasteNettoHuurprijs!;
  it.each<[string, FilterLists, ExtraCategory[]]>([
    ['nothing', {}, []],
    ['bedrooms', { slaapkamers: slaapkamers.options.slice(1, 3) }, []],
    ['bedrooms, and parking too', { slaapkamers: slaapkamers.options.slice(2) }, ['parkingStorage']],
    ['a kind of dwelling', { woningsoorten: woningsoorten.options.slice(1) }, ['officeSpace']],
    ['a target group', { doelgroepen: doelgroepen.options.slice(1) }, []],
    ['a model', { modelCategorieen: modelCategorieen.options.slice(0, 1) }, ['parkingStorage']],
    ['new buildings', { nieuwbouw: nieuwbouw.options.slice(1) }, ['parkingStorage']],
    ['a type', { woningTypes: choices.dwellingTypes.options.slice(0, 1) }, []],
    ['a type of parking', { woningTypes: choices.parkingStorageTypes.options.slice(1) }, ['parkingStorage']],
    ['a place', { locaties: [district] }, []],
    ['rents up to that of an advert', { huurprijs: rent(0, someRent) }, []],
    ['rents from that of an advert', { huurprijs: rent(someRent, 2500) }, []],
    ['rents that a range begins in', { huurprijs: rent(650, 700) }, []],
    ['rents within a range', { huurprijs: rent(660, 700) }, []],
  ])('make each advert either a result or filtered out: %s', (_, lists, categories) => {
    const [shown, leftOut] = [false, true].map((negated) =>
      adverts.filter((advert) =>
        matches(advert, createFilterParam(filters(lists, ...categories), choices, negated)),
      ),
    );
    // Without these two checks, a filter that shows everything or nothing would pass as well.
    expect(shown).not.toEqual([]);
    expect(leftOut).not.toEqual([]);
    // The keys are compared as sorted lists and not as sets, so an advert that both forms find is
    // there twice and fails the test, just like one that neither finds.
    expect([...shown!, ...leftOut!].map(keyOfAdvert).sort()).toEqual(adverts.map(keyOfAdvert).sort());
  });

  // The last column has the ids in the expected order. Choosing type 20 narrows parking to that
  // type, so 21 is absent, while the dwellings have no chosen type and come in with 1 and 2.
  // Without an extra category, a chosen 20 is searched for alone.
  it.each([
    [
      'a chosen type with its category on',
      { woningTypes: [{ id: 20, naam: '', categorie: 'voorVoertuig' }] },
      ['parkingStorage'],
      [20, 1, 2],
    ],
    ['an extra category alone', {}, ['officeSpace'], [1, 2, 30]],
    ['a chosen type whose category is off', { woningTypes: ids(20) }, [], [20]],
  ] as [string, FilterLists, ExtraCategory[], number[]][])(
    'search for types: %s',
    (_, lists, categories, expected) => {
      // The rent is switched off so that the condition consists of the types only.
      const param = createFilterParam(
        filters(lists, ...categories),
        createConfigurations({ huurprijsActief: false }),
      );
      expect(param).toEqual(
        expected.length > 1
          ? { $or: eq('dwellingType.id', ...expected) }
          : eq('dwellingType.id', ...expected)[0],
      );
    },
  );

  it('ask for no rent between 0 and 0, and leave out an end that nobody knows', () => {
    // A range from 0 to 0 takes the rent out of the condition altogether; it does not fall back on
    // the bounds of 0 and 1500.
    expect(createFilterParam(filters({ huurprijs: rent(0, 0) }), configurations)).toEqual(anyDwelling);
    // A set of its own, because the bounds are changed on the next line and other tests share
    // `configurations`.
    const openEnded = createConfigurations();
    openEnded.huurprijs.config = { min: 300 };
    const saved = filters({ huurprijs: rent(300, '') });
    // A saved rent from 300 without an upper end searches the same as no choice with a lower bound
    // of 300.
    expect(createFilterParam(saved, openEnded)).toEqual(createFilterParam(emptyFilters, openEnded));
    // Each of the three rent fields keeps its `$gte` only, without an `$and` around it.
    expect(createFilterParam(emptyFilters, openEnded)).toEqual({
      $and: [
        anyDwelling,
        {
          $or: [
            { [net]: { $gte: 300 } },
            { $or: [{ totaleHuurVan: { $gte: 300 } }, { totaleHuurTot: { $gte: 300 } }] },
          ],
        },
      ],
    });
  });

  it('search in a neighbourhood by its own field', () => {
    const buurt: LocatieOption = { id: 9, type: 'buurt', naam: '', children: [] };
    // Searched as text, since only the name of the field matters here and not where it stands
    // among the conditions on types and rent.
    expect(JSON.stringify(createFilterParam(filters({ locaties: [buurt] }), configurations))).toContain(
      '"neighborhood.id":{"$eq":9}',
    );
  });
});

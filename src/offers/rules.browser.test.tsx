/*
 * Checks small rules of the offers as plain functions, without rendering a component: counting
 * filters, refining places, choosing a message key and joining names. The filter and place cases
 * lean on the ids in the shared fixture, so changing those can change the expected results here.
 */
import { expect, it } from 'vitest';
import { joinNames } from './alerts/blokkade';
import { getHaastrijKey } from './alerts/useHaastrijNotifications';
import { emptyFilters } from './filters/filtersSlice';
import { isRefinable } from './filters/location/LocationItem';
import type { ExtraCategory, FilterLists } from './filters/model';
import { countActiveFilters } from './list/OffersPaperHeader';
import { getProjectPlaces } from './list/ProjectOfferDwellingCard';
import { configurations, places } from './testing/filterFixture';

const ids = (...list: number[]) => list.map((id) => ({ id, naam: '' }));

// Two ids in one list count once. In the last row the bedrooms give 1, nieuwbouw gives 1, and the
// dwelling types give 2, because id 1 belongs to WONING while 20 and 21 belong to VOOR_VOERTUIG: 4
// in all.
it.each<[number, FilterLists, ExtraCategory[]]>([
  [0, {}, []],
  [1, { woningTypes: ids(1, 2) }, []],
  [1, { woningTypes: ids(20) }, ['parkingStorage']],
  [4, { slaapkamers: ids(3, 4), nieuwbouw: ids(0), woningTypes: ids(1, 20, 21) }, ['parkingStorage']],
])('counts %i filters in %j with %j', (count, lists, additionalCategories) => {
  const filters = { lists: { ...emptyFilters.lists, ...lists }, additionalCategories };
  expect(countActiveFilters(filters, configurations)).toBe(count);
});

// The second municipality has one place with one district, so it never splits. The last case has a
// single child too, but that region splits in two further down.
it('offers to refine a place that has two parts or more, however deep', () => {
  const [region] = places;
  const [first, second] = region!.children;
  const only = { ...first!, children: [region!] };
  expect([region, first, second, only].map((place) => isRefinable(place!))).toEqual([
    true,
    true,
    false,
    true,
  ]);
});

// The last row fixes the order of the cases: with nothing asked, 0 reactions are enough and not
// "none".
it.each([
  [0, 3, 'haastrijGeenReactiesInPeriode'],
  [2, 3, 'haastrijNietVoldoendeReactiesInPeriode'],
  [3, 3, 'haastrijVoldoendeReactiesInPeriode'],
  [0, 0, 'haastrijVoldoendeReactiesInPeriode'],
])('tells of %i reactions where %i are asked', (placed, minimum, key) => {
  expect(getHaastrijKey(placed, minimum)).toBe(key);
});

// The second argument is the word put before the last name; commas part the names before it.
it.each([
  [['A'], 'A'],
  [['A', 'B'], 'A en B'],
  [['A', 'B', 'C'], 'A, B en C'],
])('names %j', (names, text) => {
  expect(joinNames(names, 'en')).toBe(text);
});

// Both quarters carry plaatsId 1, so they follow the first city, and the second stands without a
// colon.
it('names the places of a project, with the quarters in each', () => {
  const cities = [
    { id: 1, name: 'Bruggen' },
    { id: 2, name: 'Waterakker' },
  ];
  const quarters = ['Centrum', 'Noord'].map((name) => ({ plaatsId: 1, name }));
  expect(getProjectPlaces({ cities, quarters })).toBe('Bruggen: Centrum, Noord | Waterakker');
});

/*
 * Checks which filters getFiltersInBlock keeps, both for filters in use and for a saved profile,
 * and which options it gives them. A last test compares the blocks with the definitions, so that a
 * new filter cannot be left without a place.
 */
import { expect, it } from 'vitest';
import { configurations, createConfigurations } from '../../testing/filterFixture';
import { filterBlocks, filterDefinitions } from '../filterDefinitions';
import type { ExtraCategory, FilterLists } from '../model';
import { getFiltersInBlock } from './filterBlocks';

/**
 * The name differs from the configured one, so a row that kept the stored option instead of
 * looking up its id would fail.
 */
const types = (...ids: number[]) => ids.map((id) => ({ id, naam: 'in an earlier language' }));

// Both filters read the one list woningTypes. Of 20, 2 and 1 each keeps the ids among its own
// options, and 2 stays before 1 as in the stored list.
it.each<[string, FilterLists, ExtraCategory[], boolean, Record<string, string[]>]>([
  [
    'each filter its own types, by their present names',
    { woningTypes: types(20, 2, 1) },
    [],
    false,
    { dwellingTypes: ['keuze 2', 'keuze 1'], parkingStorageTypes: ['keuze 20'] },
  ],
  ['of a profile only what is in it', { woningTypes: types(1) }, [], true, { dwellingTypes: ['keuze 1'] }],
  ['a kind that the profile wants whole', {}, ['parkingStorage'], true, { parkingStorageTypes: [] }],
])('shows %s', (_, lists, savedCategories, isProfile, expected) => {
  const rows = getFiltersInBlock(['dwellingTypes', 'parkingStorageTypes'], {
    configurations,
    lists,
    savedCategories,
    isProfile,
  });
  const shown = rows.map(({ key, selectedOptions }) => [key, selectedOptions.map(({ naam }) => naam)]);
  expect(Object.fromEntries(shown)).toEqual(expected);
});

// Neither filter has a choice. The hidden option still counts in options.length, which is 1 for
// doelgroepen and 0 for slaapkamers, so only the first keeps its row.
it('shows a filter whose choices are all hidden, but not one without any', () => {
  const some = createConfigurations({ doelgroepen: [{ id: 1, naam: '', hidden: true }], slaapkamers: [] });
  const rows = getFiltersInBlock(['doelgroepen', 'slaapkamers'], {
    configurations: some,
    lists: {},
    isProfile: false,
  });
  expect(rows).toEqual([{ key: 'doelgroepen', visibleOptions: [], selectedOptions: [] }]);
});

it('has a place for every filter', () => {
  // Sorting leaves the order out of it, while a key that is missing or placed twice still makes
  // the lists differ.
  expect(Object.values(filterBlocks).flat().sort()).toEqual(Object.keys(filterDefinitions).sort());
});

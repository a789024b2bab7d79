/*
 * Plays series of actions through the reducer, starting from the untouched state, and compares the
 * state they end in. A row holds a name, the actions in order, and those properties of the state
 * that should differ.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { expect, it } from 'vitest';
import type { FilterState } from './filterState';
import {
  addFilterStateCategory,
  addFilterStateListOption,
  filtersSlice,
  overwriteAllFilterStateLists,
  overwriteFilterStateList,
  removeFilterStateCategory,
  removeFilterStateListOption,
  resetAllFilterStateLists,
  resetFilterStateList,
} from './filtersSlice';

/**
 * The entries need only an id and a name. The first case drops this one under the name "one", to
 * show that options are matched by id.
 */
const one = { id: 1, naam: '1' };
const two = { id: 2, naam: '2' };
const filterName = 'slaapkamers';
const initial = filtersSlice.getInitialState();

// The slice keeps absent and empty lists apart: overwriting all lists with {} leaves none, whereas
// resetting one leaves it there and empty.
it.each<[string, UnknownAction[], Partial<FilterState>]>([
  [
    'chooses and drops options',
    [
      addFilterStateListOption({ filterName, option: one }),
      addFilterStateListOption({ filterName, option: two }),
      removeFilterStateListOption({ filterName, option: { ...one, naam: 'one' } }),
    ],
    { lists: { ...initial.lists, slaapkamers: [two] } },
  ],
  [
    'creates an absent list when something is chosen, not when something is dropped',
    [
      overwriteAllFilterStateLists({}),
      addFilterStateListOption({ filterName, option: one }),
      removeFilterStateListOption({ filterName: 'woningsoorten', option: one }),
    ],
    { lists: { slaapkamers: [one] } },
  ],
  [
    'empties one list and keeps the rest',
    [
      addFilterStateCategory('officeSpace'),
      overwriteFilterStateList({ filterName, options: [one] }),
      overwriteFilterStateList({ filterName: 'doelgroepen', options: [two] }),
      resetFilterStateList(filterName),
    ],
    { lists: { ...initial.lists, doelgroepen: [two] }, additionalCategories: ['officeSpace'] },
  ],
  [
    'empties everything',
    [
      addFilterStateCategory('officeSpace'),
      overwriteAllFilterStateLists({ slaapkamers: [one] }),
      resetAllFilterStateLists(),
    ],
    initial,
  ],
  [
    'knows each extra category once',
    [
      addFilterStateCategory('officeSpace'),
      addFilterStateCategory('parkingStorage'),
      addFilterStateCategory('officeSpace'),
      removeFilterStateCategory('parkingStorage'),
    ],
    { additionalCategories: ['officeSpace'] },
  ],
])('%s', (_, actions, expected) => {
  // Properties that a row does not name are taken from the initial state, so an action that
  // changes something else by accident fails the comparison.
  expect(actions.reduce(filtersSlice.reducer, initial)).toStrictEqual({ ...initial, ...expected });
});

/*
 * Keeps the user's filter choices in the store: one list of entries per filter, plus the
 * categories searched beside dwellings. Components dispatch the exported actions and read the
 * result through selectFilters. Importing the module is what adds the slice to the root reducer.
 * The reducers work on drafts, so assigning and pushing in them leaves earlier states intact.
 */
import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { rootReducer } from '@/app/store/rootReducer';
import type { LocatieOption } from '@/housing/records/zoekprofiel';
import { filterEntries } from './filterDefinitions';
import type { Choice, ExtraCategory, FilterListName, FilterLists, FilterState } from './model';

type Entry = Choice | LocatieOption;

/** Only filters that nobody has touched are this very object. */
export const emptyFilters: FilterState = {
  lists: Object.fromEntries(filterEntries.map(([key, { listName = key }]) => [listName, []])),
  additionalCategories: [],
};

/** The list names promise which entries a list holds; here they are all alike. */
const listsOf = (state: FilterState) => state.lists as Partial<Record<FilterListName, Entry[]>>;

interface OptionOfList {
  filterName: FilterListName;
  option: Entry;
}

/** What the user narrows the offers with. */
export const filtersSlice = createSlice({
  name: 'filters',
  initialState: emptyFilters,
  reducers: {
    // Appends without looking for the same option, so a caller has to know that it is not chosen
    // yet. An absent list is created on the way.
    addFilterStateListOption: (state, { payload: { filterName, option } }: PayloadAction<OptionOfList>) => {
      const lists = listsOf(state);
      lists[filterName] = [...(lists[filterName] ?? []), option];
    },
    removeFilterStateListOption: (
      state,
      { payload: { filterName, option } }: PayloadAction<OptionOfList>,
    ) => {
      const lists = listsOf(state);
      lists[filterName] = lists[filterName]?.filter(({ id }) => id !== option.id);
    },
    overwriteFilterStateList: (
      state,
      { payload: { filterName, options } }: PayloadAction<{ filterName: FilterListName; options: Entry[] }>,
    ) => {
      listsOf(state)[filterName] = [...options];
    },
    // Replaces the lists as a whole: a filter missing from the payload ends up absent, not empty.
    // The extra categories stay as they are.
    overwriteAllFilterStateLists: (state, { payload }: PayloadAction<FilterLists>) => {
      state.lists = { ...payload };
    },
    resetFilterStateList: (state, { payload }: PayloadAction<FilterListName>) => {
      // Leaves an empty list and not an absent one. The query builder skips an absent woningTypes
      // list, but turns an empty one into a search for dwellings.
      state.lists[payload] = [];
    },
    // A fresh outer object, equal to emptyFilters but not identical, so filters that were reset
    // can still be told from untouched ones.
    resetAllFilterStateLists: () => ({ ...emptyFilters }),
    addFilterStateCategory: (state, { payload }: PayloadAction<ExtraCategory>) => {
      // Keeps each category at most once, however often it is switched on.
      if (!state.additionalCategories.includes(payload)) state.additionalCategories.push(payload);
    },
    removeFilterStateCategory: (state, { payload }: PayloadAction<ExtraCategory>) => {
      state.additionalCategories = state.additionalCategories.filter((category) => category !== payload);
    },
    overwriteAllFilterStateCategories: (state, { payload }: PayloadAction<ExtraCategory[]>) => {
      state.additionalCategories = payload;
    },
  },
});

/**
 * Adds the slice to the type of the root state, which cannot know it otherwise because the slice
 * is injected later.
 */
declare module '@/app/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof filtersSlice> {}
}

const injected = filtersSlice.injectInto(rootReducer);

/**
 * Taken from the injected slice, so it yields the initial state as long as the store has none for
 * these filters.
 */
export const selectFilters = injected.selectSlice;

export const {
  addFilterStateListOption,
  removeFilterStateListOption,
  overwriteFilterStateList,
  overwriteAllFilterStateLists,
  resetFilterStateList,
  resetAllFilterStateLists,
  addFilterStateCategory,
  removeFilterStateCategory,
  overwriteAllFilterStateCategories,
} = filtersSlice.actions;

import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { rootReducer } from '@/app/store/rootReducer';
import type {
  ExtraCategory,
  FilterListName,
  FilterListOption,
  FilterLists,
  FilterState,
} from './filterState';

interface ListOption {
  filterName: FilterListName;
  option: FilterListOption;
}

const initialState: FilterState = {
  lists: {
    doelgroepen: [],
    locaties: [],
    modelCategorieen: [],
    slaapkamers: [],
    woningTypes: [],
    woningsoorten: [],
    nieuwbouw: [],
    huurprijs: [],
  },
  additionalCategories: [],
};

/** The caller pairs each option with the list it belongs to. */
const listsOf = (state: FilterState) => state.lists as Partial<Record<FilterListName, FilterListOption[]>>;

/** The filters in force. They last until the app stops; the search profile is what the user keeps. */
export const filtersSlice = createSlice({
  name: 'filters',
  initialState,
  reducers: {
    addFilterStateListOption: (state, { payload: { filterName, option } }: PayloadAction<ListOption>) => {
      const lists = listsOf(state);
      lists[filterName] = [...(lists[filterName] ?? []), option];
    },
    removeFilterStateListOption: (state, { payload: { filterName, option } }: PayloadAction<ListOption>) => {
      const lists = listsOf(state);
      const list = lists[filterName];
      if (list) lists[filterName] = list.filter(({ id }) => id !== option.id);
    },
    overwriteFilterStateList: (
      state,
      { payload }: PayloadAction<{ filterName: FilterListName; options: FilterListOption[] }>,
    ) => {
      listsOf(state)[payload.filterName] = [...payload.options];
    },
    overwriteAllFilterStateLists: (state, { payload }: PayloadAction<FilterLists>) => {
      state.lists = { ...payload };
    },
    resetFilterStateList: (state, { payload }: PayloadAction<FilterListName>) => {
      state.lists[payload] = [];
    },
    resetAllFilterStateLists: () => initialState,
    addFilterStateCategory: (state, { payload }: PayloadAction<ExtraCategory>) => {
      if (!state.additionalCategories.includes(payload)) state.additionalCategories.push(payload);
    },
    removeFilterStateCategory: (state, { payload }: PayloadAction<ExtraCategory>) => {
      state.additionalCategories = state.additionalCategories.filter((category) => category !== payload);
    },
    overwriteAllFilterStateCategories: (state, { payload }: PayloadAction<ExtraCategory[]>) => {
      state.additionalCategories = [...payload];
    },
  },
});

declare module '@/app/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof filtersSlice> {}
}

const injected = filtersSlice.injectInto(rootReducer);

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

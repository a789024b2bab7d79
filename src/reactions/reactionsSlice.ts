/*
 * Holds the chosen sortings and the latest search texts, and saves them whenever they change.
 * Loading this module injects the slice into the root reducer and starts a listener, which writes
 * the whole slice to storage after either of its actions.
 */
import { createSlice, isAnyOf, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { StateStorageService, savedOver } from '@/app/storage/savedState';
import { startAppListening } from '@/app/store/listeners';
import { rootReducer } from '@/app/store/rootReducer';

/** The open reactions share one sorting; the past ones have their own. */
export enum ReactionsSortingType {
  ACTUEEL = 'actueel',
  HISTORISCH = 'historisch',
}

export type ReactionsSortingOption = {
  /** Of its label. */
  translationKey: string;
  property: string;
  direction: 'asc' | 'desc';
  isDefault: boolean;
};

export interface ReactionsState {
  /**
   * Null until a default or a choice has been stored.
   */
  actueelSorting: ReactionsSortingOption | null;
  historischSorting: ReactionsSortingOption | null;
  /** Newest first. */
  earlierSearches: string[];
}

const MAX_SEARCHES = 10;

interface SortingChange {
  sortingType: ReactionsSortingType;
  option: ReactionsSortingOption;
}

/** How the user looks at the reactions; survives a restart. */
export const reactionsSlice = createSlice({
  name: 'reactions',
  initialState: savedOver<ReactionsState>('reactions', {
    actueelSorting: null,
    historischSorting: null,
    earlierSearches: [],
  }),
  reducers: {
    changeSorting: (state, { payload: { sortingType, option } }: PayloadAction<SortingChange>) => {
      // The enum value is part of the field name: 'actueel' leads to actueelSorting. Renaming one
      // without the other breaks this.
      state[`${sortingType}Sorting`] = option;
    },
    saveEarlierSearch: (state, { payload: text }: PayloadAction<string>) => {
      if (!text) return;
      // A repeated text moves to the front: saving a over [b, a] gives [a, b]. The comparison is
      // exact, so Dam and dam are two entries.
      const others = state.earlierSearches.filter((search) => search !== text);
      state.earlierSearches = [text, ...others].slice(0, MAX_SEARCHES);
    },
  },
  selectors: {
    selectActueelSorting: ({ actueelSorting }) => actueelSorting,
    selectHistorischSorting: ({ historischSorting }) => historischSorting,
    selectEarlierSearches: ({ earlierSearches }) => earlierSearches,
  },
});

/**
 * Adds the type of this state to the root state, which does not know the slice until it is
 * injected.
 */
declare module '@/app/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof reactionsSlice> {}
}

/**
 * Selectors taken from the injected slice find it in the root state, and use the initial state if
 * no action has filled it yet.
 */
const injected = reactionsSlice.injectInto(rootReducer);

export const { changeSorting, saveEarlierSearch } = reactionsSlice.actions;
export const { selectActueelSorting, selectHistorischSorting, selectEarlierSearches } = injected.selectors;

startAppListening({
  matcher: isAnyOf(changeSorting, saveEarlierSearch),
  // Listeners run after the reducer, so getState already contains the change.
  effect: (_, { getState }) => StateStorageService.saveState({ reactions: injected.selectSlice(getState()) }),
});

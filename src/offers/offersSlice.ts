/*
 * Keeps the chosen sorting per sorting type, the list it was chosen from, the view of the offers
 * and a flag for a late profile. The reducers change the state, and the selectors read it through
 * the slice once that is injected into the root reducer. A listener then saves the sorting and the
 * view, and leaves out the other two fields, which describe the running session.
 */
import { createSlice, isAnyOf, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { StateStorageService, savedOver } from '@/app/storage/savedState';
import { startAppListening } from '@/app/store/listeners';
import { rootReducer } from '@/app/store/rootReducer';
import type { FilterType, SortingOption } from '@/housing/portal/portalConfiguration';

/** Ordinary offers and building projects are sorted apart. */
export type SortingType = FilterType;

export type OffersView = 'list' | 'photo' | 'map';

/** The list from which the sorting was changed. */
export enum OffersSortingUpdatedBy {
  SUITABLE = 'suitable',
  UNSUITABLE = 'unsuitable',
  FILTERED_OUT = 'filteredOut',
}

export interface OffersState {
  /**
   * A missing key and a null both mean that nothing was chosen; selectActiveSorting turns either
   * into null.
   */
  activeSorting: Partial<Record<SortingType, SortingOption | null>>;
  activeSortingUpdatedBy?: OffersSortingUpdatedBy | null;
  offersView: OffersView | null;
  /** The saved profile has kept the adverts waiting for long enough. */
  isProfileLate: boolean;
}

interface SortingChange {
  type?: SortingType;
  option?: SortingOption | null;
  updatedBy?: OffersSortingUpdatedBy | null;
}

/** How the user looks at the offers; survives a restart. */
export const offersSlice = createSlice({
  name: 'offers',
  initialState: savedOver<OffersState>('offers', {
    activeSorting: {},
    activeSortingUpdatedBy: null,
    offersView: null,
    isProfileLate: false,
  }),
  reducers: {
    // An omitted option clears the sorting of that type, and an omitted updatedBy clears the
    // record of the list. With type 'project', the entry under 'object' stays as it was.
    changeOffersSorting: (
      state,
      { payload: { type = 'object', option = null, updatedBy = null } }: PayloadAction<SortingChange>,
    ) => {
      state.activeSorting[type] = option;
      state.activeSortingUpdatedBy = updatedBy;
    },
    changeOffersView: (state, { payload }: PayloadAction<{ view: OffersView }>) => {
      state.offersView = payload.view;
    },
    profileIsLate: (state) => {
      state.isProfileLate = true;
    },
  },
});

declare module '@/app/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof offersSlice> {}
}

const selectOffers = offersSlice.injectInto(rootReducer).selectSlice;
type State = Parameters<typeof selectOffers>[0];

export const { changeOffersSorting, changeOffersView, profileIsLate } = offersSlice.actions;

/**
 * Each call makes a new selector, but it returns the stored option itself, so the result keeps its
 * identity while the state is unchanged.
 */
export const selectActiveSorting =
  (type: SortingType = 'object') =>
  (state: State) =>
    selectOffers(state).activeSorting[type] ?? null;
export const selectActiveSortingUpdatedBy = (state: State) => selectOffers(state).activeSortingUpdatedBy;
export const selectOffersView = (state: State) => selectOffers(state).offersView;
export const selectIsProfileLate = (state: State) => selectOffers(state).isProfileLate;

startAppListening({
  matcher: isAnyOf(changeOffersSorting, changeOffersView),
  // The effect runs after the reducer, so getState already holds the new choice. Both fields are
  // saved together, whichever of the two actions came in.
  effect: (_, { getState }) => {
    const { activeSorting, offersView } = selectOffers(getState());
    StateStorageService.saveState({ offers: { activeSorting, offersView } });
  },
});

import { createSlice, isAnyOf, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { StateStorageService } from '@/app/storage/savedState';
import { startAppListening } from '@/app/store/listeners';
import { rootReducer } from '@/app/store/rootReducer';
import type { RootState } from '@/app/store/store';
import type { PortalFilterType } from '@/housing/client/configurationApiSlice';
import type { SortingOption } from '@/housing/portal/portalConfiguration';

/** The list from which the order was last changed. */
export enum OffersSortingUpdatedBy {
  SUITABLE = 'suitable',
  UNSUITABLE = 'unsuitable',
  FILTERED_OUT = 'filteredOut',
}

export type OffersView = 'list' | 'photo' | 'map';

export interface OffersState {
  /** Projects are sorted by themselves, all other offers alike. */
  activeSorting: Partial<Record<PortalFilterType, SortingOption | null>>;
  /** Null when nobody chose: the order is the customer's default, or from an earlier run. */
  activeSortingUpdatedBy: OffersSortingUpdatedBy | null;
  offersView: OffersView | null;
}

interface Sorting {
  type?: PortalFilterType;
  option?: SortingOption | null;
  updatedBy?: OffersSortingUpdatedBy | null;
}

export const offersSlice = createSlice({
  name: 'offers',
  initialState: { activeSorting: {}, activeSortingUpdatedBy: null, offersView: null } as OffersState,
  reducers: {
    changeOffersSorting: (
      state,
      { payload: { type = 'object', option = null, updatedBy = null } }: PayloadAction<Sorting>,
    ) => {
      state.activeSorting[type] = option;
      state.activeSortingUpdatedBy = updatedBy;
    },
    changeOffersView: (state, { payload }: PayloadAction<{ view: OffersView }>) => {
      state.offersView = payload.view;
    },
  },
});

declare module '@/app/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof offersSlice> {}
}

const { selectSlice } = offersSlice.injectInto(rootReducer);

export const { changeOffersSorting, changeOffersView } = offersSlice.actions;

export const selectActiveSorting =
  (type: PortalFilterType = 'object') =>
  (state: RootState) =>
    selectSlice(state).activeSorting[type] ?? null;
export const selectActiveSortingUpdatedBy = (state: RootState) => selectSlice(state).activeSortingUpdatedBy;
export const selectOffersView = (state: RootState) => selectSlice(state).offersView;

startAppListening({
  matcher: isAnyOf(changeOffersSorting, changeOffersView),
  effect: (_, { getState }) => {
    const { activeSorting, offersView } = selectSlice(getState());
    StateStorageService.saveState({ offers: { activeSorting, offersView } });
  },
});

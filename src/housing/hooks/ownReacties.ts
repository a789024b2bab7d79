import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { useAppSelector } from '@/app/store/hooks';
import { rootReducer } from '@/app/store/rootReducer';

/** The reactions that the user has placed, each under its advert, and withdrawn: lists hear of it later. */
const ownReactiesSlice = createSlice({
  name: 'ownReacties',
  initialState: { placed: {} as Record<number, number>, withdrawn: [] as number[] },
  reducers: {
    reactiePlaced: (state, { payload }: PayloadAction<{ offerId: number; reactieId: number }>) => {
      const { offerId, reactieId } = payload;
      state.placed[offerId] = reactieId;
      // One withdrawn before may have been brought back.
      state.withdrawn = state.withdrawn.filter((id) => id !== reactieId);
    },
    reactieWithdrawn: ({ withdrawn }, { payload: reactieId }: PayloadAction<number>) => {
      withdrawn.push(reactieId);
    },
  },
  selectors: {
    selectPlaced: ({ placed, withdrawn }, offerId: number) => {
      const reactieId = placed[offerId];
      return reactieId && withdrawn.includes(reactieId) ? undefined : reactieId;
    },
    selectWithdrawn: ({ withdrawn }) => withdrawn,
  },
});

declare module '@/app/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof ownReactiesSlice> {}
}

const { selectPlaced, selectWithdrawn } = ownReactiesSlice.injectInto(rootReducer).selectors;
export const { reactiePlaced, reactieWithdrawn } = ownReactiesSlice.actions;

/** The reaction that the user has placed to an advert here, unless it was withdrawn. */
export const usePlacedReactieId = (offerId = 0) => useAppSelector((state) => selectPlaced(state, offerId));

export const useWithdrawnReacties = () => useAppSelector(selectWithdrawn);

import { createSlice, type WithSlice } from '@reduxjs/toolkit';
import { useAppSelector } from '@/app/store/hooks';
import { rootReducer } from '@/app/store/rootReducer';

const changesSlice = createSlice({
  name: 'changes',
  initialState: { count: 0 },
  reducers: {
    changeMade: (state) => {
      state.count++;
    },
  },
  selectors: { selectCount: ({ count }) => count },
});

declare module '@/app/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof changesSlice> {}
}

const { selectCount } = changesSlice.injectInto(rootReducer).selectors;
export const { changeMade } = changesSlice.actions;

/**
 * How many changes the user has made. A query that has it among its arguments is not answered with what held before
 * the last one, and asks anew at once: invalidated tags keep that answer, and wait for whatever else is loading.
 */
export const useChangeCount = () => useAppSelector(selectCount);

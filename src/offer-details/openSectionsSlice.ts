/*
 * Remembers in the Redux store which accordions are open, by key, and gives components a hook to
 * read and change that. Loading this module injects the slice into the root reducer. From then on
 * the events of an accordion dispatch its key, and the selector passes the new state to each
 * accordion with the same key.
 */
import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { rootReducer } from '@/app/store/rootReducer';

/** The sections that stand open, on every advert that has them. */
export const dwellingAccordionsSlice = createSlice({
  name: 'dwellingAccordions',
  initialState: { openAccordions: [] as string[] },
  reducers: {
    // Keeps each key in the list at most once, so a repeated open event changes nothing and a
    // single removal is enough.
    addOpenDwellingAccordion: (state, { payload }: PayloadAction<string>) => {
      if (!state.openAccordions.includes(payload)) state.openAccordions.push(payload);
    },
    removeOpenDwellingAccordion: (state, { payload }: PayloadAction<string>) => {
      state.openAccordions = state.openAccordions.filter((key) => key !== payload);
    },
  },
  selectors: { selectOpenAccordions: ({ openAccordions }) => openAccordions },
});

/**
 * Tells TypeScript alone that the root state can hold this slice; injectInto below does the work
 * at run time.
 */
declare module '@/app/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof dwellingAccordionsSlice> {}
}

/**
 * Taken from the injected slice, these selectors accept the root state and fall back on the
 * initial empty list while the state has no entry for the slice yet.
 */
const { selectOpenAccordions } = dwellingAccordionsSlice.injectInto(rootReducer).selectors;
const { addOpenDwellingAccordion, removeOpenDwellingAccordion } = dwellingAccordionsSlice.actions;

/** Has an accordion open with its namesakes on other pages. */
export const useDwellingAccordionProps = (key: string) => {
  const dispatch = useAppDispatch();
  // Selects a boolean instead of the list, so toggling another key does not render this component
  // again.
  const open = useAppSelector((state) => selectOpenAccordions(state).includes(key));
  const onVoxAccordionOpened = useCallback(() => {
    dispatch(addOpenDwellingAccordion(key));
  }, [dispatch, key]);
  const onVoxAccordionClose = useCallback(() => {
    dispatch(removeOpenDwellingAccordion(key));
  }, [dispatch, key]);
  return { open, onVoxAccordionOpened, onVoxAccordionClose };
};

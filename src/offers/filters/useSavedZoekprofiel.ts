import { isAnyOf } from '@reduxjs/toolkit';
import { useEffect, useMemo } from 'react';
import { attemptFailed } from '@/app/request/staggeredBaseQuery';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { startAppListening } from '@/app/store/listeners';
import type { AppThunk } from '@/app/store/store';
import { useGetZoekprofielQuery, zoekprofielEndpoints } from '@/housing/client/zoekprofielEndpoints';
import { after } from '@/housing/hooks/after';
import { keepFresh } from '@/housing/hooks/keepFresh';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import type { ZoekprofielOptions } from '@/housing/records/zoekprofiel';
import { profileIsLate, selectIsProfileLate } from '../offersSlice';
import {
  emptyFilters,
  overwriteAllFilterStateCategories,
  overwriteAllFilterStateLists,
  selectFilters,
} from './filtersSlice';
import { useFilterConfigurations, useZoekprofielOptions } from './useFilterConfigurations';
import {
  type AppZoekprofiel,
  areDifferentFromSaved,
  getFilterStateListsFromZoekprofiel,
  mapApiZoekprofielToApp,
  readAsSaved,
} from './zoekprofielMapping';

/** The home seeker's saved search profile, in the form of the filters. */
export const useSavedZoekprofiel = () => {
  const { zoekendeId, language, skip, required } = useZoekendeArguments();
  const options = useZoekprofielOptions();
  const query = useGetZoekprofielQuery({ zoekendeId, language }, { skip, ...keepFresh });
  const configurations = useFilterConfigurations();
  const { currentData: profiel } = query;
  const data = useMemo(
    () => (profiel && configurations ? mapApiZoekprofielToApp(profiel, configurations) : undefined),
    [profiel, configurations],
  );
  // It is asked for together with the options, but can't be read without them.
  const isReadable = query.isUninitialized || options.data !== undefined;
  return { ...after([...required, options], isReadable ? query : { ...query, isUninitialized: true }), data };
};

/** The filters that the saved profile stands for. */
export const useSavedZoekprofielFilterState = () => {
  const { data: saved } = useSavedZoekprofiel();
  const { data: options } = useZoekprofielOptions();
  return useMemo(
    () => ({
      lists: saved && options ? getFilterStateListsFromZoekprofiel(saved, options) : undefined,
      additionalCategories: saved?.additionalCategories,
    }),
    [saved, options],
  );
};

/** Whether the filters in use are others than the saved ones. */
export const useFilters = () => {
  const { data: saved } = useSavedZoekprofiel();
  const { data: options } = useZoekprofielOptions();
  const configurations = useFilterConfigurations();
  const filters = useAppSelector(selectFilters);
  return {
    areDifferentFromSaved: useMemo(
      () =>
        !!saved &&
        !!configurations &&
        !!options &&
        areDifferentFromSaved(saved, readAsSaved(saved, filters, configurations, options)),
      [saved, filters, configurations, options],
    ),
  };
};

export const applySavedZoekprofiel =
  (saved: AppZoekprofiel, options: ZoekprofielOptions): AppThunk =>
  (dispatch) => {
    dispatch(overwriteAllFilterStateLists(getFilterStateListsFromZoekprofiel(saved, options)));
    dispatch(overwriteAllFilterStateCategories(saved.additionalCategories));
  };

/** In ms: for so long the adverts wait for the saved profile. */
const PATIENCE = 2000;

const { name, matchPending, matchFulfilled } = zoekprofielEndpoints.endpoints.getZoekprofiel;
const hasFailed = (action: unknown): action is ReturnType<typeof attemptFailed> =>
  attemptFailed.match(action) && action.payload === name;

startAppListening({
  matcher: matchPending,
  effect: async (_, { take, dispatch }) => {
    const [outcome] = (await take(isAnyOf(matchFulfilled, hasFailed), PATIENCE)) ?? [];
    if (!matchFulfilled(outcome)) dispatch(profileIsLate());
  },
});

/**
 * Begins with the saved profile as filters, whenever it comes; what the user chose before or chooses later stays.
 * Tells whether the filters are known: not while the profile is on its way, for a moment. Until they are final it can
 * still bring others.
 */
export const useSavedZoekprofielAsFilters = () => {
  const dispatch = useAppDispatch();
  const { data: saved, error } = useSavedZoekprofiel();
  const isLate = useAppSelector(selectIsProfileLate);
  const { data: options } = useZoekprofielOptions();
  const isUntouched = useAppSelector((state) => selectFilters(state) === emptyFilters);

  useEffect(() => {
    if (!isUntouched || !saved || !options) return;
    dispatch((_, getState) => {
      // Each search on the page sees to it.
      if (selectFilters(getState()) === emptyFilters) dispatch(applySavedZoekprofiel(saved, options));
    });
  }, [dispatch, isUntouched, saved, options]);
  const areFinal = !isUntouched || error !== undefined;
  return { areKnown: areFinal || isLate, areFinal };
};

import { useEffect, useMemo } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import type { AppThunk } from '@/app/store/store';
import { useGetZoekprofielQuery } from '@/housing/client/zoekprofielEndpoints';
import { after } from '@/housing/hooks/after';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import type { ZoekprofielOptions } from '@/housing/records/zoekprofiel';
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
  const query = useGetZoekprofielQuery(
    { zoekendeId, language },
    { skip: skip || !options.data, refetchOnFocus: true, refetchOnReconnect: true },
  );
  const configurations = useFilterConfigurations();
  const { currentData: profiel } = query;
  const data = useMemo(
    () => (profiel && configurations ? mapApiZoekprofielToApp(profiel, configurations) : undefined),
    [profiel, configurations],
  );
  return { ...after([...required, options], query), data };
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

/** Begins with the saved profile as filters, whenever it comes; what the user chose before or chooses later stays. */
export const useSavedZoekprofielAsFilters = () => {
  const dispatch = useAppDispatch();
  const { data: saved } = useSavedZoekprofiel();
  const { data: options } = useZoekprofielOptions();

  useEffect(() => {
    if (!saved || !options) return;
    dispatch((_, getState) => {
      if (selectFilters(getState()) === emptyFilters) dispatch(applySavedZoekprofiel(saved, options));
    });
  }, [dispatch, saved, options]);
};

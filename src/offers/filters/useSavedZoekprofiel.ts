import { useEffect, useMemo, useRef } from 'react';
import { useAppDispatch } from '@/app/store/hooks';
import { useGetZoekprofielQuery } from '@/housing/client/zoekprofielEndpoints';
import { useZoekendeQuery } from '@/housing/hooks/useZoekendeQuery';
import { applySavedZoekprofiel } from './applySavedZoekprofiel';
import { useFilterConfigurations, useZoekprofielOptions } from './useFilterConfigurations';
import { getFilterStateListsFromZoekprofiel, mapApiZoekprofielToApp } from './zoekprofiel';

/** The home seeker's search profile; null until it is known. One without id has never been saved. */
export const useSavedZoekprofiel = () => {
  const configurations = useFilterConfigurations();
  const { currentData: options } = useZoekprofielOptions();
  const { data: profiel, ...query } = useZoekendeQuery(
    useGetZoekprofielQuery,
    ({ id }, language) => options && { zoekendeId: id, language },
  );
  const data = useMemo(
    () => (profiel && configurations ? mapApiZoekprofielToApp(profiel, configurations) : null),
    [profiel, configurations],
  );
  return { ...query, data };
};

/** The saved profile as filters to search with. */
export const useSavedZoekprofielFilterState = () => {
  const { data: saved } = useSavedZoekprofiel();
  return useMemo(
    () => ({
      lists: saved && getFilterStateListsFromZoekprofiel(saved),
      additionalCategories: saved?.additionalCategories,
    }),
    [saved],
  );
};

/** Begins with the saved profile as filters. What the user chooses later is not overwritten. */
export const useSavedZoekprofielAsFilters = () => {
  const dispatch = useAppDispatch();
  const { data: saved, isSuccess } = useSavedZoekprofiel();
  const isApplied = useRef(isSuccess);
  useEffect(() => {
    if (!saved || isApplied.current) return;
    isApplied.current = true;
    dispatch(applySavedZoekprofiel(saved));
  }, [dispatch, saved]);
};

import { useCallback, useEffect, useMemo, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import type { AppThunk } from '@/app/store/store';
import { useGetZoekprofielQuery, useUpdateZoekprofielMutation } from '@/housing/client/zoekprofielEndpoints';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import type { ZoekprofielOptions } from '@/housing/records/zoekprofiel';
import {
  overwriteAllFilterStateCategories,
  overwriteAllFilterStateLists,
  selectFilters,
} from './filtersSlice';
import { useFilterConfigurations, useZoekprofielOptions } from './useFilterConfigurations';
import {
  type AppZoekprofiel,
  areDifferentFromSaved,
  formatCurrentFilterToZoekprofiel,
  getFilterStateListsFromZoekprofiel,
  mapApiZoekprofielToApp,
  mapAppZoekprofielToApi,
  readAsSaved,
} from './zoekprofielMapping';

const keepFresh = { refetchOnFocus: true, refetchOnReconnect: true };

/** The home seeker's saved search profile, in the form of the filters. */
export const useSavedZoekprofiel = () => {
  const { zoekendeId, language, skip } = useZoekendeArguments();
  const { currentData: options } = useZoekprofielOptions();
  const query = useGetZoekprofielQuery({ zoekendeId, language }, { skip: skip || !options, ...keepFresh });
  const configurations = useFilterConfigurations();
  const { currentData: profiel } = query;
  const data = useMemo(
    () => (profiel && configurations ? mapApiZoekprofielToApp(profiel, configurations) : null),
    [profiel, configurations],
  );
  return { ...query, data };
};

/** The filters that the saved profile stands for. */
export const useSavedZoekprofielFilterState = () => {
  const { data: saved } = useSavedZoekprofiel();
  const { currentData: options } = useZoekprofielOptions();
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
  const { currentData: options } = useZoekprofielOptions();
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

/** Begins with the saved profile as filters, once; what the user chooses later stays. */
export const useSavedZoekprofielAsFilters = () => {
  const dispatch = useAppDispatch();
  const { data: saved, isSuccess } = useSavedZoekprofiel();
  const { currentData: options } = useZoekprofielOptions();
  const isApplied = useRef(isSuccess);

  useEffect(() => {
    if (isApplied.current || !saved || !options) return;
    isApplied.current = true;
    dispatch(applySavedZoekprofiel(saved, options));
  }, [dispatch, saved, options]);
};

/** Saves the filters in use as the search profile, and tells whether that worked. */
export const useSaveFiltersToZoekprofiel = () => {
  const { data: saved } = useSavedZoekprofiel();
  const filters = useAppSelector(selectFilters);
  const configurations = useFilterConfigurations();
  const [updateZoekprofiel] = useUpdateZoekprofielMutation();
  // Tapped twice, a first profile would be made twice.
  const saving = useRef<Promise<boolean>>(undefined);
  return useCallback(async () => {
    if (!saved || !configurations) return false;
    saving.current ??= updateZoekprofiel(
      formatCurrentFilterToZoekprofiel(saved, filters, configurations),
    ).then(({ error }) => {
      saving.current = undefined;
      return !error;
    });
    return saving.current;
  }, [saved, filters, configurations, updateZoekprofiel]);
};

/** Saves the stored profile as it is: saving also asks for tip messages. */
export const useSaveCurrentZoekprofiel = () => {
  const { zoekendeId, language, skip } = useZoekendeArguments();
  const { currentData: profiel } = useGetZoekprofielQuery({ zoekendeId, language }, { skip, ...keepFresh });
  const configurations = useFilterConfigurations();
  const [updateZoekprofiel] = useUpdateZoekprofielMutation();
  return useCallback(async () => {
    if (!profiel || !configurations) return false;
    const saved = mapApiZoekprofielToApp(profiel, configurations);
    const { error } = await updateZoekprofiel(mapAppZoekprofielToApi(saved, saved, configurations));
    return !error;
  }, [profiel, configurations, updateZoekprofiel]);
};

/** Tip messages follow a saved profile: without one the filters in use become it. The user hears of a failure. */
export const useSaveProfileForTipMessages = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { data: saved } = useSavedZoekprofiel();
  const saveCurrent = useSaveCurrentZoekprofiel();
  const saveFilters = useSaveFiltersToZoekprofiel();
  return async () => {
    const isDone = await (saved?.id === undefined ? saveFilters() : saveCurrent());
    if (!isDone) dispatch(toastSetMessage({ message: t('error_sender'), type: ToastType.ERROR }));
    return isDone;
  };
};

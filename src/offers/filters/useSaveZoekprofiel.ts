import { useAppSelector } from '@/app/store/hooks';
import { useUpdateZoekprofielMutation } from '@/housing/client/zoekprofielEndpoints';
import type { Zoekprofiel } from '@/housing/records/zoekprofiel';
import type { FilterConfigurations } from './filterConfigurations';
import { selectFilters } from './filtersSlice';
import { useFilterConfigurations } from './useFilterConfigurations';
import { useSavedZoekprofiel } from './useSavedZoekprofiel';
import { type AppZoekprofiel, formatCurrentFilterToZoekprofiel, mapAppZoekprofielToApi } from './zoekprofiel';

/** The function given tells whether the profile was saved. */
const useSaveZoekprofiel = (
  getZoekprofiel: (saved: AppZoekprofiel, configurations: FilterConfigurations) => Zoekprofiel,
) => {
  const { data: saved } = useSavedZoekprofiel();
  const configurations = useFilterConfigurations();
  const [update] = useUpdateZoekprofielMutation();
  return async () => {
    if (!saved || !configurations) return false;
    const { error } = await update(getZoekprofiel(saved, configurations));
    return !error;
  };
};

/** Saves the filters in force as the search profile. */
export const useSaveFiltersToZoekprofiel = () => {
  const filterState = useAppSelector(selectFilters);
  return useSaveZoekprofiel((saved, configurations) =>
    formatCurrentFilterToZoekprofiel(saved, filterState, configurations),
  );
};

/** Saves the profile once more as it is, which switches its tip messages on. */
export const useSaveCurrentZoekprofiel = () =>
  useSaveZoekprofiel((saved, configurations) => mapAppZoekprofielToApi(saved, saved, configurations));

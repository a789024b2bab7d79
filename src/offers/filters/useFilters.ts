import type { FilterState } from './filterState';
import { useFilterConfigurations } from './useFilterConfigurations';
import { type AppZoekprofiel, areDifferentFromSaved } from './zoekprofiel';

export const useFilters = () => {
  const configurations = useFilterConfigurations();
  return {
    /** Whether the filters differ from the saved profile; never when none has been saved. */
    areDifferentFromSaved: (saved: AppZoekprofiel | null, filterState: FilterState) =>
      Boolean(saved?.id && configurations && areDifferentFromSaved(saved, filterState, configurations)),
  };
};

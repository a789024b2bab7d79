import { useSavedZoekprofielAsFilters } from '@/offers/filters/useSavedZoekprofiel';

/** Begins each login with the filters of the home seeker's saved search profile. */
export const SavedZoekprofielFilters = () => {
  useSavedZoekprofielAsFilters();
  return null;
};

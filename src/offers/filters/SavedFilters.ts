import { useSavedZoekprofielAsFilters } from './useSavedZoekprofiel';

/** Takes the saved search profile over as filters, wherever the user begins. */
export const SavedFilters = () => {
  useSavedZoekprofielAsFilters();
  return null;
};

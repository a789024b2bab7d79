/*
 * Puts a saved search profile into the filter state in two steps: first the lists, converted from
 * the profile, then the extra categories, which it holds ready for use.
 */
import type { AppThunk } from '@/app/store/store';
import { overwriteAllFilterStateCategories, overwriteAllFilterStateLists } from './filtersSlice';
import { type AppZoekprofiel, getFilterStateListsFromZoekprofiel } from './zoekprofiel';

/** Searches with the saved profile from now on. */
export const applySavedZoekprofiel =
  (saved: AppZoekprofiel): AppThunk =>
  (dispatch) => {
    dispatch(overwriteAllFilterStateLists(getFilterStateListsFromZoekprofiel(saved)));
    dispatch(overwriteAllFilterStateCategories(saved.additionalCategories));
  };

import { useGetAdvertentiesQuery } from '@/housing/client/aanbodEndpoints';
import type { DwellingTypeCategorie } from '@/housing/records/advertentie';
import type { FilterState } from '../filters/filterState';
import { useFilterParam } from './useFilterParam';
import { EVERYTHING, noAdverts, useOfferSearch, useSortKey } from './useOfferSearch';

interface Search {
  woningTypeCategorie?: DwellingTypeCategorie;
  limit?: number;
  page?: number;
  /** In place of the filters in force, as soon as they are complete. */
  queryFilters?: { [Part in keyof FilterState]?: FilterState[Part] | null };
}

/** What suits the home seeker and passes the filters. All pages asked for make one list. */
export const useAdvertenties = ({
  woningTypeCategorie,
  limit = EVERYTHING,
  page = 0,
  queryFilters: { lists, additionalCategories } = {},
}: Search = {}) => {
  const filters = useFilterParam(lists && additionalCategories ? { lists, additionalCategories } : undefined);
  const sort = useSortKey();
  const adverts = useOfferSearch(useGetAdvertentiesQuery, {
    filters,
    passend: true,
    sort,
    woningTypeCategorie,
    limit,
    page,
  });
  return { ...adverts, data: adverts.data ?? noAdverts };
};

/** What suits the home seeker but is kept out of the list by the filters. */
export const useFilteredOutOffers = (
  woningTypeCategorie?: DwellingTypeCategorie,
  limit = EVERYTHING,
  page = 0,
  skip = false,
) => {
  const filters = useFilterParam(undefined, true);
  const sort = useSortKey();
  const adverts = useOfferSearch(
    useGetAdvertentiesQuery,
    !skip && { filters, passend: true, sort, woningTypeCategorie, limit, page },
  );
  return { ...adverts, data: adverts.data ?? noAdverts };
};

/** How much does not suit the home seeker. */
export const useUnsuitableOffersMetaData = (woningTypeCategorie?: DwellingTypeCategorie, skip = false) => {
  const adverts = useOfferSearch(
    useGetAdvertentiesQuery,
    !skip && { limit: 0, page: 0, passend: false, woningTypeCategorie },
  );
  return { ...adverts, data: adverts.data ?? { _metadata: null } };
};

import { useGetLocatiesQuery } from '@/housing/client/aanbodEndpoints';
import type { DwellingTypeCategorie } from '@/housing/records/advertentie';
import { useFilterParam } from './useFilterParam';
import { noLocations, useOfferSearch, useSortKey } from './useOfferSearch';

/** Where on the map the offers are that suit the home seeker and pass the filters. */
export const useLocaties = (woningTypeCategorie?: DwellingTypeCategorie) => {
  const filters = useFilterParam();
  const sort = useSortKey();
  const locaties = useOfferSearch(useGetLocatiesQuery, { filters, passend: true, sort, woningTypeCategorie });
  return { ...locaties, data: locaties.data ?? noLocations };
};

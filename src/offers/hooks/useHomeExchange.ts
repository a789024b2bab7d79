/*
 * Fetches the home exchange offer, as adverts and as locations for the map. Both hooks send the
 * same fixed flags, sort key and dwelling category through useZoekendeQuery, and put an empty
 * result in place of data that has not come, so that callers need no check of their own.
 */
import { useGetAdvertentiesQuery, useGetLocatiesQuery } from '@/housing/client/aanbodEndpoints';
import { useZoekendeQuery } from '@/housing/hooks/useZoekendeQuery';
import type { DwellingTypeCategorie } from '@/housing/records/advertentie';
import { EVERYTHING, noAdverts, noLocations, useSortKey } from './useOfferSearch';

interface Search {
  woningTypeCategorie?: DwellingTypeCategorie;
  /** What suits both sides. The search itself knows nothing of the home seeker, and calls nothing suitable. */
  woningIds?: number[];
}

/**
 * Shared by both searches, so that the list and the map cover the same kind of offer.
 */
const homeExchange = { passend: false, woningruil: true };

export const useHomeExchangeAdvertenties = ({
  woningTypeCategorie,
  woningIds,
  limit = EVERYTHING,
  page = 0,
}: Search & { limit?: number; page?: number }) => {
  // Part of both requests, so another sorting also asks for the locations again.
  const sort = useSortKey();
  const adverts = useZoekendeQuery(
    useGetAdvertentiesQuery,
    (_, locale) => ({ locale, ...homeExchange, sort, woningTypeCategorie, woningIds, limit, page }),
    { subject: woningTypeCategorie },
  );
  return { ...adverts, data: adverts.data ?? noAdverts };
};

/**
 * Ids that are not given are sent as an empty list here, whereas the adverts hook passes them on
 * as undefined.
 */
export const useHomeExchangeLocaties = ({ woningTypeCategorie, woningIds = [] }: Search) => {
  const sort = useSortKey();
  const locaties = useZoekendeQuery(
    useGetLocatiesQuery,
    (_, locale) => ({ locale, ...homeExchange, sort, woningTypeCategorie, woningIds }),
    { subject: woningTypeCategorie },
  );
  return { ...locaties, data: locaties.data ?? noLocations };
};

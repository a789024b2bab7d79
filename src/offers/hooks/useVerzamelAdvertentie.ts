/*
 * Fetches a collective advert and the dwellings in it, as two separate queries on the same id.
 * Without an id, both pass on a falsy value in place of parameters.
 */
import { useGetOffersQuery, useGetVerzamelAdvertentieQuery } from '@/housing/client/aanbodEndpoints';
import { useZoekendeQuery } from '@/housing/hooks/useZoekendeQuery';
import { noAdverts, useOfferSearch, useSortKey } from './useOfferSearch';

export const useVerzamelAdvertentie = (verzamelAdvertentieId: number | undefined) =>
  useZoekendeQuery(
    useGetVerzamelAdvertentieQuery,
    (_, locale) => verzamelAdvertentieId && { verzamelAdvertentieId, locale },
    { subject: verzamelAdvertentieId },
  );

/** The dwellings of a collective advert. */
export const useVerzamelAdvertentieOffers = (verzamelAdvertentieId: number | undefined) => {
  // Applies to the dwellings only; the advert itself is fetched without an order.
  const sort = useSortKey();
  const offers = useOfferSearch(
    useGetOffersQuery,
    verzamelAdvertentieId ? { verzamelAdvertentieId, sort } : false,
  );
  return { ...offers, data: offers.data ?? noAdverts };
};

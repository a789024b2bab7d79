import { useGetOfferQuery } from '../client/aanbodEndpoints';
import { useInkomens } from './useInkomens';
import { useZoekendeQuery } from './useZoekendeQuery';

/** The advert of a dwelling, as it suits the home seeker. */
export const useOffer = (woningId: number | undefined) => {
  const inkomens = useInkomens();
  return useZoekendeQuery(
    useGetOfferQuery,
    (zoekende, locale) =>
      woningId && inkomens.currentData && { woningId, zoekende, inkomens: inkomens.currentData, locale },
    { subject: woningId, needs: [inkomens] },
  );
};

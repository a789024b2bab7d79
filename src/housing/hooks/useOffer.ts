/*
 * Chains the offer query behind the home seeker and the incomes, since both are part of its
 * arguments. Until both are there, the session is valid and an id is given, nothing is asked.
 */
import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useAppSelector } from '@/app/store/hooks';
import { useGetOfferQuery } from '../client/offerEndpoints';
import { after } from './after';
import { keepFresh } from './keepFresh';
import { useInkomens } from './useInkomens';
import { useZoekende } from './useZoekende';

/** One offer, with what it costs this home seeker and whether it suits. */
export const useOffer = (woningId: number | undefined) => {
  const sessionIsValid = useSessionIsValid();
  const required = [useZoekende(), useInkomens()] as const;
  const [{ currentData: zoekende }, { currentData: inkomens }] = required;
  const locale = useAppSelector((state) => state.language.language);
  const query = useGetOfferQuery(
    { woningId: woningId ?? 0, locale, zoekende, inkomens },
    {
      skip: !woningId || !zoekende || !inkomens || !sessionIsValid,
      ...keepFresh,
    },
  );
  const { data } = query;
  // `data` can still hold the previous offer while the next one loads, so another id counts as no
  // offer yet.
  return { ...after([...required], query), data: data?.id === woningId ? data : undefined };
};

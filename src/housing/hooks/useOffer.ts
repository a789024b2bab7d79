import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useAppSelector } from '@/app/store/hooks';
import { useGetOfferQuery } from '../client/offerEndpoints';
import { useInkomens } from './useInkomens';
import { useZoekende } from './useZoekende';

/** One offer, with what it costs this home seeker and whether it suits. */
export const useOffer = (woningId: number | undefined) => {
  const sessionIsValid = useSessionIsValid();
  const { currentData: zoekende } = useZoekende();
  const { currentData: inkomens } = useInkomens();
  const locale = useAppSelector((state) => state.language.language);
  return useGetOfferQuery(
    { woningId: woningId ?? 0, locale, zoekende, inkomens },
    {
      skip: !woningId || !zoekende || !inkomens || !sessionIsValid,
      refetchOnFocus: true,
      refetchOnReconnect: true,
    },
  );
};

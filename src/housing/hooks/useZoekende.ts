import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useAppSelector } from '@/app/store/hooks';
import { useGetZoekendeQuery } from '../client/zoekendeEndpoints';
import { switchToZoekende } from '../switchToZoekende';
import { useAnswerFor } from './useAnswerFor';
import { useZoekendeIdFromToken } from './useZoekendeIdFromToken';

/** The home seeker whose records the app shows. */
export const useZoekende = (skip = false) => {
  const ownId = useZoekendeIdFromToken();
  const [switchedToId] = switchToZoekende();
  const zoekendeId = ownId ? Number(switchedToId ?? ownId) : undefined;
  const language = useAppSelector((state) => state.language.language);
  const sessionIsValid = useSessionIsValid();

  const query = useGetZoekendeQuery(
    { zoekendeId: zoekendeId ?? 0, language },
    {
      skip: skip || !zoekendeId || !sessionIsValid,
      refetchOnFocus: true,
      refetchOnReconnect: true,
    },
  );
  return useAnswerFor(zoekendeId, query);
};

import { useState } from 'react';
import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useAppSelector } from '@/app/store/hooks';
import { isRegistrationEnded } from '../client/housingQuery';
import { useGetZoekendeQuery } from '../client/zoekendeEndpoints';
import { switchToZoekende } from '../switchToZoekende';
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
  const { data, error, isUninitialized, isFetching } = query;
  // A locked app asks nothing: what the last answer said still holds.
  const isAnswered = !isUninitialized && !isFetching;
  const [hadEnded, setHadEnded] = useState(false);
  const hasEnded = isAnswered ? isRegistrationEnded(error) : hadEnded;
  if (hasEnded !== hadEnded) setHadEnded(hasEnded);
  // Kept while asked again in another language, but neither for the next user nor for who is a home seeker no more.
  const isKnown = data?.id === zoekendeId && !hasEnded;
  return { ...query, data: isKnown ? data : undefined };
};

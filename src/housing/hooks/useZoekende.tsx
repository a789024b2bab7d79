import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useState,
} from 'react';
import { historyRef } from '@/app/navigation/historyRef';
import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useAppSelector } from '@/app/store/hooks';
import { isRegistrationEnded } from '../client/housingQuery';
import { useGetZoekendeQuery } from '../client/zoekendeEndpoints';
import { switchToZoekende } from '../switchToZoekende';
import { keepFresh } from './keepFresh';
import { useZoekendeIdFromToken } from './useZoekendeIdFromToken';

const useZoekendeQuery = () => {
  const ownId = useZoekendeIdFromToken();
  const [switchedToId] = switchToZoekende();
  const zoekendeId = ownId ? Number(switchedToId ?? ownId) : undefined;
  const language = useAppSelector((state) => state.language.language);
  const sessionIsValid = useSessionIsValid();

  const query = useGetZoekendeQuery(
    { zoekendeId: zoekendeId ?? 0, language },
    { skip: !zoekendeId || !sessionIsValid, ...keepFresh },
  );
  const { data, currentData, error, isUninitialized, isFetching, refetch } = query;
  // A locked app asks nothing: what the last answer said still holds.
  const isAnswered = !isUninitialized && !isFetching;
  const [hadEnded, setHadEnded] = useState(false);
  const hasEnded = isAnswered ? isRegistrationEnded(error) : hadEnded;
  if (hasEnded !== hadEnded) setHadEnded(hasEnded);
  // Kept while asked again in another language, but neither for the next user nor for who is a home seeker no more.
  const isKnown = data?.id === zoekendeId && !hasEnded;

  const askAgain = useEffectEvent(() => {
    if (error && !currentData && !hasEnded) refetch();
  });
  // After a failure the next page tries again; an ended registration would catch each Back that way.
  useEffect(() => historyRef.current.listen(() => askAgain()), []);

  return useMemo(() => ({ ...query, data: isKnown ? query.data : undefined }), [query, isKnown]);
};

const ZoekendeContext = createContext<ReturnType<typeof useZoekendeQuery> | undefined>(undefined);

/** Asks for the home seeker once, for everything in it: a list of adverts alone reads them hundreds of times. */
export const ZoekendeProvider = ({ children }: { children: ReactNode }) => (
  <ZoekendeContext value={useZoekendeQuery()}>{children}</ZoekendeContext>
);

const NOT_ASKED = {
  data: undefined,
  currentData: undefined,
  error: undefined,
  isUninitialized: true,
  isLoading: false,
  isFetching: false,
  isSuccess: false,
  isError: false,
} as const;

/** The home seeker whose records the app shows. */
export const useZoekende = (skip = false) => {
  const query = useContext(ZoekendeContext);
  if (!query) throw new Error('useZoekende must be used within a ZoekendeProvider');
  return skip ? { ...query, ...NOT_ASKED } : query;
};

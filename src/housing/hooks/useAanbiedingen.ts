import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useAppSelector } from '@/app/store/hooks';
import { useGetAanbiedingenQuery } from '../client/aanbiedingEndpoints';
import type { AanbiedingenResponse } from '../records/aanbieding';
import { useAnswerFor } from './useAnswerFor';
import { useZoekende } from './useZoekende';

const none: AanbiedingenResponse = { data: [] };

/** The dwellings offered to the home seeker. */
export const useAanbiedingen = (skip = false) => {
  const zoekendeId = useZoekende().data?.id;
  const language = useAppSelector((state) => state.language.language);
  const sessionIsValid = useSessionIsValid();
  const query = useGetAanbiedingenQuery(
    { zoekendeId: zoekendeId ?? 0, language },
    { skip: skip || !zoekendeId || !sessionIsValid, refetchOnFocus: true, refetchOnReconnect: true },
  );
  const answer = useAnswerFor(zoekendeId, query);
  return { ...answer, data: answer.data ?? none };
};

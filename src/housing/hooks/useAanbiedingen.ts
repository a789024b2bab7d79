import { useGetAanbiedingenQuery } from '../client/aanbiedingEndpoints';
import type { AanbiedingenResponse } from '../records/aanbieding';
import { useAnswerFor } from './useAnswerFor';
import { useZoekendeArguments } from './useZoekendeArguments';

const none: AanbiedingenResponse = { data: [] };

/** The dwellings offered to the home seeker. */
export const useAanbiedingen = (skip = false) => {
  const { zoekendeId, language, skip: isTooEarly } = useZoekendeArguments();
  const query = useGetAanbiedingenQuery(
    { zoekendeId, language },
    { skip: skip || isTooEarly, refetchOnFocus: true, refetchOnReconnect: true },
  );
  const answer = useAnswerFor(zoekendeId, query);
  return { ...answer, data: answer.data ?? none };
};

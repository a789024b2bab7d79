import { useGetReactieQuery, useValideerReactieToevoegenQuery } from '../client/reactieEndpoints';
import { useZoekendeArguments } from './useZoekendeArguments';

/** One of the home seeker's reactions. */
export const useReactie = (reactieId: number | null | undefined) => {
  const { language, skip } = useZoekendeArguments();
  return useGetReactieQuery(
    { reactieId: reactieId ?? 0, language },
    { skip: skip || !reactieId, refetchOnFocus: true, refetchOnReconnect: true },
  );
};

/** The back end's verdict on a reaction that the home seeker could place. */
export const useValideerReactieToevoegen = (toewijzingId: number | undefined, skip = false) => {
  const { skip: isTooEarly, ...context } = useZoekendeArguments();
  return useValideerReactieToevoegenQuery(
    { toewijzingId: toewijzingId ?? 0, ...context },
    { skip: skip || isTooEarly || !toewijzingId, refetchOnFocus: true, refetchOnReconnect: true },
  );
};

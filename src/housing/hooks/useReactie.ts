import { useChangeCount } from '@/app/request/changeCount';
import { useGetReactieQuery, useValideerReactieToevoegenQuery } from '../client/reactieEndpoints';
import { after } from './after';
import { useAnswerFor } from './useAnswerFor';
import { useZoekendeArguments } from './useZoekendeArguments';

/** One of the home seeker's reactions; `isAskedAnew` when what is known of it may no longer hold. */
export const useReactie = (reactieId: number | null | undefined, isAskedAnew = false) => {
  const { language, skip, required } = useZoekendeArguments();
  const query = useGetReactieQuery(
    { reactieId: reactieId ?? 0, language },
    {
      skip: skip || !reactieId,
      refetchOnFocus: true,
      refetchOnReconnect: true,
      refetchOnMountOrArgChange: isAskedAnew,
    },
  );
  return after(reactieId ? required : [], query);
};

/**
 * The back end's verdict on a reaction that the home seeker could place: what it said last, and as `currentData` what
 * counts since the last change.
 */
export const useValideerReactieToevoegen = (toewijzingId: number | undefined, skip = false) => {
  const { zoekendeId, language, skip: isTooEarly, required } = useZoekendeArguments();
  const changes = useChangeCount();
  const isAsked = !skip && !!toewijzingId;
  const query = useValideerReactieToevoegenQuery(
    { toewijzingId: toewijzingId ?? 0, zoekendeId, language, changes },
    { skip: !isAsked || isTooEarly, refetchOnFocus: true, refetchOnReconnect: true },
  );
  return useAnswerFor(`${zoekendeId} ${toewijzingId}`, after(isAsked ? required : [], query));
};

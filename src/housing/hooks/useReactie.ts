import { isForeign } from '@/app/request/isAnswer';
import { useGetReactieQuery, useValideerReactieToevoegenQuery } from '../client/reactieEndpoints';
import { after } from './after';
import { keepFresh } from './keepFresh';
import { useZoekendeArguments } from './useZoekendeArguments';

/** One of the home seeker's reactions: what is known of it at once, and then what has become of it. */
export const useReactie = (reactieId: number | null | undefined) => {
  const { language, skip, required } = useZoekendeArguments();
  const query = useGetReactieQuery(
    { reactieId: reactieId ?? 0, language },
    {
      skip: skip || !reactieId,
      ...keepFresh,
      refetchOnMountOrArgChange: true,
    },
  );
  return { ...after(reactieId ? required : [], query), isForeign: isForeign(query.error) };
};

/**
 * The back end's verdict on a reaction that the home seeker could place: what it said last, and as `currentData` what
 * counts since the last reaction.
 */
export const useValideerReactieToevoegen = (toewijzingId: number | undefined, skip = false) => {
  const { zoekendeId, language, skip: isTooEarly, required } = useZoekendeArguments();
  const isAsked = !skip && !!toewijzingId;
  const query = useValideerReactieToevoegenQuery(
    { toewijzingId: toewijzingId ?? 0, zoekendeId, language },
    { skip: !isAsked || isTooEarly, ...keepFresh },
  );
  return after(isAsked ? required : [], query);
};

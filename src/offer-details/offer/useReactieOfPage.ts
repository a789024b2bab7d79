import { isGone } from '@/app/request/isAnswer';
import { useWithdrawnReacties } from '@/housing/hooks/ownReacties';
import { useAnswerFor } from '@/housing/hooks/useAnswerFor';
import { useReactie } from '@/housing/hooks/useReactie';

/** The home seeker's reaction to an offer, until it is withdrawn: that can also happen on another page. */
export const useReactieOfPage = (reactionId: number | null) => {
  const query = useAnswerFor(reactionId ?? 0, useReactie(reactionId));
  const { data, isFetching, isError, error, refetch } = query;
  const isWithdrawn = useWithdrawnReacties().includes(reactionId ?? 0) || isGone(error);
  const isKnown = !!reactionId && !isWithdrawn;
  const isMissing = isKnown && !data;
  return {
    reactie: isKnown ? data : undefined,
    isLoading: isMissing && isFetching,
    hasFailed: isMissing && isError && !isFetching,
    refetch: () => isKnown && refetch(),
  };
};

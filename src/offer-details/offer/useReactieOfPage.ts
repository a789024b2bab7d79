import { useAnswerFor } from '@/housing/hooks/useAnswerFor';
import { useReactie } from '@/housing/hooks/useReactie';
import { useReactieForOffer } from '@/housing/hooks/useReacties';
import { ReactionType } from '@/housing/records/reactie';

/** The home seeker's reaction to an offer, until it is withdrawn: that can also happen on another page. */
export const useReactieOfPage = (reactionId: number | null, offerId: number) => {
  const { data, isFetching, isError, refetch } = useAnswerFor(reactionId ?? 0, useReactie(reactionId));
  const { data: listed, isSuccess, isFetching: isListing } = useReactieForOffer(offerId);
  const isActive = data?.type === ReactionType.ACTIVE;
  const isWithdrawn = isActive && isSuccess && !isListing && listed?.id !== data.id;
  const isKnown = !!reactionId && !isWithdrawn;
  const isMissing = isKnown && !data;
  return {
    reactie: isKnown ? data : undefined,
    isLoading: isMissing && isFetching,
    hasFailed: isMissing && isError && !isFetching,
    refetch: () => isKnown && refetch(),
  };
};

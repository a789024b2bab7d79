import { useReactie } from '@/housing/hooks/useReactie';
import { useReactieForOffer } from '@/housing/hooks/useReacties';
import { ReactionType } from '@/housing/records/reactie';

/** The home seeker's reaction to an offer, until it is withdrawn: that can also happen on another page. */
export const useReactieOfPage = (reactionId: number | null, offerId: number) => {
  const { currentData, isFetching, error, refetch } = useReactie(reactionId);
  const { data: listed, isSuccess, isFetching: isListing } = useReactieForOffer(offerId);
  const isActive = currentData?.type === ReactionType.ACTIVE;
  const isWithdrawn = isActive && isSuccess && !isListing && listed?.id !== currentData.id;
  const isKnown = !!reactionId && !isWithdrawn;
  return {
    reactie: isKnown ? currentData : undefined,
    isLoading: isKnown && isFetching && !currentData,
    error: isKnown ? error : undefined,
    refetch: () => isKnown && refetch(),
  };
};

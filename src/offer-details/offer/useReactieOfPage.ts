import { isGone } from '@/app/request/isAnswer';
import { useReactie } from '@/housing/hooks/useReactie';

/** The home seeker's reaction to an offer, until it is withdrawn: that can also happen on another page. */
export const useReactieOfPage = (reactionId: number | null) => {
  const { data, isFetching, isError, error, refetch } = useReactie(reactionId);
  const reactie = data?.id === reactionId ? data : undefined;
  const isKnown = !!reactionId && !reactie?.isWithdrawn && !isGone(error);
  const isMissing = isKnown && !reactie;
  return {
    reactie: isKnown ? reactie : undefined,
    isLoading: isMissing && isFetching,
    hasFailed: isMissing && isError && !isFetching,
    refetch: () => isKnown && refetch(),
  };
};

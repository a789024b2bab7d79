import { isGone } from '@/app/request/isAnswer';
import { useReactie } from '@/housing/hooks/useReactie';
import { useReactieForOffer } from '@/housing/hooks/useReacties';

/** The home seeker's reaction to an offer: an open one, or else the past one that led here. */
export const useReactieOfPage = (offerId: number, pastId: number | undefined) => {
  const open = useReactieForOffer(offerId);
  const past = useReactie(open.data ? undefined : pastId);
  // Withdrawing it can also happen on another page.
  const hasPast = !!pastId && !open.data && !past.currentData?.isWithdrawn && !isGone(past.error);
  const reactie = open.data ?? (hasPast ? past.currentData : undefined);
  const queries = hasPast ? [open, past] : [open];
  const missing = reactie ? [] : queries.filter(({ currentData }) => !currentData);
  const hasFailed = missing.some(({ isError, isFetching }) => isError && !isFetching);
  return {
    reactie,
    isLoading: missing.length > 0 && !hasFailed,
    hasFailed,
    refetch: () => queries.map((query) => query.refetch()),
  };
};

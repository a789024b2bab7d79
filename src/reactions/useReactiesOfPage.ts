import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import { useReacties } from '@/housing/hooks/useReacties';

/** Reactions that load again together with the rest of their page. */
export const useReactiesOfPage = (...asked: Parameters<typeof useReacties>) => {
  const query = useReacties(...asked);
  useRegisterRefetch(query.refetch, query.isUninitialized);
  return query;
};

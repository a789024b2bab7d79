import type { RefObject } from 'react';
import { useAppSelector } from '@/app/store/hooks';
import { useScrollUp } from '@/shell/scroll/useScrollUp';
import {
  type OffersSortingUpdatedBy,
  selectActiveSorting,
  selectActiveSortingUpdatedBy,
} from '../offersSlice';

/** Shows a list from its top after it was sorted anew from this very list. */
export const useSortedListScrollUp = (
  list: RefObject<HTMLElement | null>,
  updatedBy: OffersSortingUpdatedBy,
) => {
  const sorting = useAppSelector(selectActiveSorting());
  const sortedBy = useAppSelector(selectActiveSortingUpdatedBy);
  useScrollUp(sorting, list, sortedBy !== updatedBy);
};

import { useState } from 'react';
import { useSearchContext } from '../offerQueries';
import type { SortingType } from '../offersSlice';

/**
 * Which page of a growing list to ask for, from 0. Another search starts over, also one for changed data of the home
 * seeker: it would hold only the page that the last one had come to.
 */
export const useListPage = (sortingType?: SortingType, ...choices: unknown[]) => {
  const [page, setPage] = useState(0);
  const search = JSON.stringify([useSearchContext(sortingType).context, choices]);
  const [lastSearch, setLastSearch] = useState(search);
  if (search !== lastSearch) {
    setLastSearch(search);
    setPage(0);
  }
  return [page, setPage] as const;
};

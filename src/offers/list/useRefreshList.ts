import { useCallback, useEffect, useRef } from 'react';

/** The search for the first page has to be the current one before it is asked again. */
const DELAY = 200;

/** Loads a list anew from its first page. */
export const useRefreshList = (refetch: () => unknown, setCurrentPage: (page: number) => void) => {
  const latest = useRef(refetch);
  useEffect(() => {
    latest.current = refetch;
  });
  return useCallback(async () => {
    setCurrentPage(0);
    await new Promise((resolve) => setTimeout(resolve, DELAY));
    await latest.current();
  }, [setCurrentPage]);
};

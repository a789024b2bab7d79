import { useCallback } from 'react';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppLocation } from '@/app/navigation/pageLocation';

type SearchParamsSource =
  | string
  | readonly (readonly [name: string, value: string])[]
  | URLSearchParams
  | Record<string, string | readonly string[]>;

/** A list of values becomes a repeated parameter. */
export const createSearchParams = (source: SearchParamsSource = '') => {
  if (typeof source === 'string' || source instanceof URLSearchParams) return new URLSearchParams(source);
  const pairs = Array.isArray(source)
    ? (source as [string, string][])
    : Object.entries(source as Record<string, string | readonly string[]>).flatMap(([name, values]) =>
        [values].flat().map((value) => [name, value as string]),
      );
  return new URLSearchParams(pairs);
};

type SetQuery = (query: SearchParamsSource | ((current: URLSearchParams) => SearchParamsSource)) => void;

/** The query of the page's address, and the function that replaces it without a new history entry. */
export const useQuery = (): [URLSearchParams, SetQuery] => {
  const { search, pathname } = useAppLocation();
  const setQuery = useCallback<SetQuery>(
    (query) => {
      const { location, replace } = historyRef.current;
      // A page in the background must not change the address of the one in front.
      if (location.pathname !== pathname) return;
      const next = typeof query === 'function' ? query(createSearchParams(location.search)) : query;
      replace({ pathname, search: `?${createSearchParams(next)}` }, location.state);
    },
    [pathname],
  );
  return [createSearchParams(search), setQuery];
};

export const useQueryWithDefault = (name: string, defaultValue: string) =>
  useQuery()[0].get(name) || defaultValue;

import { useGetReactiesQuery } from '../client/reactieEndpoints';
import type { ReactionType } from '../records/reactie';
import { useZoekendeQuery } from './useZoekendeQuery';

const EVERYTHING = 9999;

const unknown = { data: null, _metadata: null };

interface Sorting {
  property: string;
  direction: 'asc' | 'desc';
}

/** The home seeker's reactions: those of the given types, or all. */
export const useReacties = (
  types?: ReactionType[],
  limit = EVERYTHING,
  page = 0,
  { property, direction }: Partial<Sorting> = {},
  search?: string,
) => {
  const reacties = useZoekendeQuery(useGetReactiesQuery, ({ id }, language) => ({
    zoekendeId: id,
    language,
    params: { types, limit, page, sort: property, direction, search },
  }));
  return { ...reacties, data: reacties.data ?? unknown, isLoading: !reacties.data };
};

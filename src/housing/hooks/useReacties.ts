import { type ReactiesQuery, useGetReactiesQuery } from '../client/reactieEndpoints';
import { type ReactiesResponse, ReactionType } from '../records/reactie';
import { useZoekendeArguments } from './useZoekendeArguments';

interface Sorting {
  property: string;
  direction: 'asc' | 'desc';
}

const ALL = 9999;
const noAnswer = { data: null, _metadata: null };

/** The home seeker's reactions. Without an answer, also after a failure, they count as loading. */
export const useReacties = (
  types?: ReactionType[],
  limit = ALL,
  page = 0,
  sorting?: Sorting | null,
  search?: string,
) => {
  const { zoekendeId, language, skip } = useZoekendeArguments();
  const params: ReactiesQuery['params'] = {
    types,
    limit,
    page,
    sort: sorting?.property,
    direction: sorting?.direction,
    search,
  };
  const query = useGetReactiesQuery(
    { zoekendeId, params, language },
    { skip, refetchOnFocus: true, refetchOnReconnect: true },
  );
  const answer: ReactiesResponse | typeof noAnswer = query.currentData ?? noAnswer;
  return { ...query, data: answer, isLoading: !query.currentData };
};

const active = [ReactionType.ACTIVE];

/** The home seeker's open reaction to an advert, if there is one. */
export const useReactieForOffer = (offerId: number | undefined) => {
  const { data, ...query } = useReacties(active);
  const reactie = offerId ? data.data?.find(({ toewijzing }) => toewijzing.woning.id === offerId) : undefined;
  return { ...query, data: reactie };
};

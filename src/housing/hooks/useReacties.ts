import { useMemo } from 'react';
import { isGone } from '@/app/request/isAnswer';
import { type ReactiesQuery, useGetReactiesQuery } from '../client/reactieEndpoints';
import { type ReactiesResponse, ReactionType } from '../records/reactie';
import { after } from './after';
import { usePlacedReactieId, useWithdrawnReacties } from './ownReacties';
import { useReactie } from './useReactie';
import { useZoekendeArguments } from './useZoekendeArguments';

interface Sorting {
  property: string;
  direction: 'asc' | 'desc';
}

const ALL = 9999;

/** A list from before they were withdrawn still holds them. */
const leaveOut = (answer: ReactiesResponse, withdrawn: number[]): ReactiesResponse => {
  const data = answer.data.filter(({ id }) => !withdrawn.includes(id));
  if (data.length === answer.data.length) return answer;
  const { page } = answer._metadata;
  const totalCount = page.totalCount - answer.data.length + data.length;
  return { data, _metadata: { page: { ...page, totalCount } } };
};

/** The home seeker's reactions. */
export const useReacties = (
  types?: ReactionType[],
  limit = ALL,
  page = 0,
  sorting?: Sorting | null,
  search?: string,
) => {
  const { zoekendeId, language, skip, required } = useZoekendeArguments();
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
  const { currentData } = query;
  const withdrawn = useWithdrawnReacties();
  const data = useMemo(() => currentData && leaveOut(currentData, withdrawn), [currentData, withdrawn]);
  return { ...after(required, query), data };
};

/** What `useReactieForOffer` asks for: an answer to one serves the other. */
export const activeReacties = { types: [ReactionType.ACTIVE], limit: ALL, page: 0 };

/** Finds the home seeker's open reaction to an advert, if there is one: asked once for many of them. */
export const useFindReactie = () => {
  const { data, ...query } = useReacties(activeReacties.types);
  const findReactie = (offerId: number | undefined) =>
    offerId ? data?.data.find(({ toewijzing }) => toewijzing.woning.id === offerId) : undefined;
  return { ...query, findReactie };
};

/** The home seeker's open reaction to an advert, if there is one. The list may not hold the latest yet. */
export const useReactieForOffer = (offerId: number | undefined) => {
  const { findReactie, ...query } = useFindReactie();
  const listed = findReactie(offerId);
  const placedId = usePlacedReactieId(offerId);
  // A list that no longer holds it may tell of a withdrawal elsewhere.
  const { currentData: placed, error } = useReactie(listed ? undefined : placedId, true);
  const hasGone = !placedId || isGone(error);
  return {
    ...query,
    data: listed ?? (!hasGone && placed?.type === ReactionType.ACTIVE ? placed : undefined),
    isKnown: !!listed || (!!query.currentData && (hasGone || !!placed)),
  };
};

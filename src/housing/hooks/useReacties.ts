import { useCallback } from 'react';
import { type ReactiesQuery, useGetReactiesQuery } from '../client/reactieEndpoints';
import { ReactionType } from '../records/reactie';
import { after } from './after';
import { keepFresh } from './keepFresh';
import { useZoekendeArguments } from './useZoekendeArguments';

interface Sorting {
  property: string;
  direction: 'asc' | 'desc';
}

const ALL = 9999;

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
  const query = useGetReactiesQuery({ zoekendeId, params, language }, { skip, ...keepFresh });
  // A list of other types, or of another page, is none of this one.
  return { ...after(required, query), data: query.currentData };
};

/** What `useReactieForOffer` asks for: an answer to one serves the other. */
export const activeReacties = { types: [ReactionType.ACTIVE], limit: ALL, page: 0 };

/** Finds the home seeker's open reaction to an advert, if there is one: asked once for many of them. */
export const useFindReactie = () => {
  const { data, ...query } = useReacties(activeReacties.types);
  const findReactie = useCallback(
    (offerId: number | undefined) =>
      offerId ? data?.data.find(({ toewijzing }) => toewijzing.woning.id === offerId) : undefined,
    [data],
  );
  return { ...query, findReactie };
};

/** The home seeker's open reaction to an advert, if there is one. */
export const useReactieForOffer = (offerId: number | undefined) => {
  const { findReactie, ...query } = useFindReactie();
  return { ...query, data: findReactie(offerId) };
};

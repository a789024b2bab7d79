/*
 * Reads a home seeker's reactions to adverts, and places, withdraws and validates them. After a
 * reaction is placed or withdrawn, two things happen unless the back end refused:
 * changedByReaction invalidates what depends on it, and dropVerdicts throws away the cached
 * validations. The queries pass the language as a header and as part of their argument, so each
 * language has its own cache entries.
 */
import { number, record } from '@/app/request/conversion';
import { FatalEndpointRegistrationService } from '@/app/request/fatalEndpoints';
import { isRefusal } from '@/app/request/isAnswer';
import type { AppDispatch } from '@/app/store/store';
import {
  mapOvereenkomendeWachttijd,
  mapReactie,
  mapReactiesResponse,
  mapReactieTimeline,
  mapToevoegenReactieValidatie,
  type Reactie,
  type ReactiesResponse,
  type ReactieTimeline,
  type ReactionType,
  type ToevoegenReactieValidatie,
  type ToewijzingOvereenkomendeWachttijd,
} from '../records/reactie';
import { type ApiCacheTag, acceptLanguage, apiSlice, isList, REACTIE_LIST_CACHE_TAG } from './apiSlice';
import { dropAnswers, outcomeOf } from './cachedAnswers';

interface ReactieQuery {
  reactieId: number;
  language: string;
}

interface ToewijzingQuery {
  toewijzingId: number;
  zoekendeId: number;
  language: string;
}

/**
 * Leaving out params asks for the first ten reactions, of all types and in the order of the back
 * end.
 */
export interface ReactiesQuery {
  zoekendeId: number;
  language: string;
  params?: {
    types?: ReactionType[];
    limit?: number;
    /** From 0. */
    page?: number;
    /** A path into the reaction, such as "toewijzing.sluitingsdatum". */
    sort?: string;
    /**
     * Goes along with sort: without a sort the direction is not sent, and a sort needs one.
     */
    direction?: 'asc' | 'desc';
    /** Part of the address. */
    search?: string;
  };
}

/**
 * Builds the query string by hand; parts that are undefined or empty drop out in the filter. For
 * zoekendeId 7 with page 2 and search "Kerk 1" it gives
 * "/reactie?zoekendeId=7&limit=10&page=2&adres=Kerk%201". Each type adds its own "types[]"
 * parameter.
 */
const reactiesUrl = ({ zoekendeId, params = {} }: ReactiesQuery) => {
  const { types = [], limit = 10, page = 0, sort, direction, search } = params;
  return [
    `/reactie?zoekendeId=${zoekendeId}&limit=${limit}&page=${page}`,
    sort && `&sort=${sort}&direction=${direction}`,
    ...types.map((type) => `&types[]=${type}`),
    search && `&adres=${encodeURIComponent(search)}`,
  ]
    .filter(Boolean)
    .join('');
};

/** A reaction placed or withdrawn changes the advert, and what else the home seeker may do. */
const changedByReaction = (
  _result: unknown,
  error: unknown,
  { offerId }: { offerId: number },
): ApiCacheTag[] =>
  isRefusal(error)
    ? []
    : [
        REACTIE_LIST_CACHE_TAG,
        { type: 'ToevoegenReactieValidatie' },
        { type: 'Offer', id: offerId },
        { type: 'ZoekendeReactieRestricties' },
        { type: 'HaastrijGegevens' },
      ];

/** The verdicts from before a reaction came or went don't count while the next ones are on their way. */
const dropVerdicts = async (
  _change: unknown,
  { dispatch, queryFulfilled }: { dispatch: AppDispatch; queryFulfilled: Promise<unknown> },
) => {
  // Anything but a refusal counts as a change, since the back end may have carried it out even
  // when the answer went missing. This matches the test in changedByReaction; keep the two in
  // step. Naming reactieEndpoints above its declaration works because this runs only once a
  // mutation has started.
  if ((await outcomeOf(queryFulfilled)) === 'refused') return;
  dispatch(dropAnswers(reactieEndpoints.endpoints.valideerReactieToevoegen));
};

export const reactieEndpoints = apiSlice.injectEndpoints({
  endpoints: (builder) => ({
    getReactie: builder.query<Reactie, ReactieQuery>({
      // An answer without one of the two required members is to count as an error, so that
      // mapReactie and the pages can rely on both.
      query: ({ reactieId, language }) => ({
        url: `/reactie/${reactieId}`,
        headers: acceptLanguage(language),
      }),
      extraOptions: { requires: ['toewijzing', 'persoonlijkeAanbiedinggegevens'] },
      transformResponse: mapReactie,
      providesTags: (reactie, _, { reactieId }) => (reactie ? [{ type: 'Reactie', id: reactieId }] : []),
    }),
    getReactieTimeline: builder.query<ReactieTimeline, ReactieQuery>({
      query: ({ reactieId, language }) => ({
        url: `/reactie/${reactieId}/timeline`,
        headers: acceptLanguage(language),
      }),
      extraOptions: isList,
      transformResponse: mapReactieTimeline,
      // The list tag is there with or without an answer, so a reaction placed or withdrawn has the
      // timeline fetched again, even after a failure.
      providesTags: (timeline, _, { reactieId }) =>
        timeline
          ? [{ type: 'ReactieTimeline', id: reactieId }, REACTIE_LIST_CACHE_TAG]
          : [REACTIE_LIST_CACHE_TAG],
    }),
    getReacties: builder.query<ReactiesResponse, ReactiesQuery>({
      query: (query) => ({
        url: FatalEndpointRegistrationService.register({ name: 'getReacties', url: reactiesUrl(query) }),
        headers: acceptLanguage(query.language),
      }),
      extraOptions: { requires: ['data', '_metadata'] },
      transformResponse: mapReactiesResponse,
      providesTags: (reacties, _, { params }) => {
        // Search results carry no tags, so no invalidation reaches them: they stay as they are
        // until asked for anew.
        if (params?.search) return [];
        const items = reacties?.data.map(({ id }) => ({ type: 'Reactie', id }) as const) ?? [];
        // After a failure there are no items, but the list tag remains and a later change gives
        // the query another try.
        return [...items, REACTIE_LIST_CACHE_TAG];
      },
    }),
    reactieToevoegen: builder.mutation<
      { id: number },
      { zoekendeId: number; toewijzingId: number; motivatie: string | null; offerId: number }
    >({
      // The offerId is not sent; changedByReaction needs it to find the advert to refresh. With
      // maxRetries at 0 the request is not repeated, as a second POST after a lost answer could
      // meet a reaction that is already there.
      query: ({ zoekendeId, toewijzingId, motivatie }) => ({
        url: '/reactie',
        method: 'POST',
        body: { zoekendeId, toewijzingId, motivatie },
      }),
      transformResponse: record<{ id: number }>({ id: number }),
      invalidatesTags: changedByReaction,
      onQueryStarted: dropVerdicts,
      extraOptions: { maxRetries: 0 },
    }),
    reactieVerwijderen: builder.mutation<void, { reactieId: number; offerId: number }>({
      // Here too the offerId serves only the cache, so callers have to know which advert the
      // reaction belongs to.
      query: ({ reactieId }) => ({ url: `/reactie/${reactieId}`, method: 'DELETE' }),
      invalidatesTags: changedByReaction,
      onQueryStarted: dropVerdicts,
      extraOptions: { maxRetries: 0 },
    }),
    valideerReactieToevoegen: builder.query<ToevoegenReactieValidatie, ToewijzingQuery>({
      // A query in spite of the POST: it places nothing, and its verdict is cached per home
      // seeker, toewijzing and language. That cached verdict is what dropVerdicts removes, so that
      // an old one isn't shown while the next is fetched.
      query: ({ zoekendeId, toewijzingId, language }) => ({
        url: '/reactie/validate',
        method: 'POST',
        headers: acceptLanguage(language),
        body: { zoekendeId, toewijzingId },
      }),
      transformResponse: mapToevoegenReactieValidatie,
      providesTags: ['ToevoegenReactieValidatie'],
      extraOptions: { requires: ['mogelijkeReactie'] },
    }),
    getToewijzingOvereenkomendeWachttijd: builder.query<ToewijzingOvereenkomendeWachttijd, ToewijzingQuery>({
      query: ({ toewijzingId, zoekendeId, language }) => ({
        url: `/toewijzing/${toewijzingId}/overeenkomende-wachttijd?zoekendeId=${zoekendeId}`,
        headers: acceptLanguage(language),
      }),
      transformResponse: mapOvereenkomendeWachttijd,
      // Tagged only when there is an answer; a failed request is not reached by invalidating this
      // tag.
      providesTags: (wachttijd) => (wachttijd ? ['ToewijzingOvereenkomendeWachttijd'] : []),
    }),
  }),
});

export const {
  useGetReactieQuery,
  useGetReactieTimelineQuery,
  useGetReactiesQuery,
  useReactieToevoegenMutation,
  useReactieVerwijderenMutation,
  useValideerReactieToevoegenQuery,
  useGetToewijzingOvereenkomendeWachttijdQuery,
} = reactieEndpoints;

/*
 * Reads adverts, locations and projects from the search service under apiEndpoint and files them
 * in the cache of apiSlice. Search parameters pass through formatAanbodApiParameters, and the
 * answers through the mappers of the advert records. Lists come in two ways: searchAll gathers all
 * pages into one answer, while the infinite queries fetch a page at a time and use nextPage to
 * find the following one. Tags with the ids of the items link lists and single records, so that
 * one change can refresh both.
 */
import type { FetchArgs } from '@reduxjs/toolkit/query';
import { getQyConfig } from '@/app/config/config';
import type { Reader } from '@/app/request/conversion';
import { FatalEndpointRegistrationService } from '@/app/request/fatalEndpoints';
import type { AppBaseQuery } from '@/app/request/makeBaseQuery';
import { languageMapping } from '@/app/text/serviceLocales';
import {
  type AanbodResponse,
  type Advertentie,
  type Locatie,
  mapActueelAanbodResponse,
  mapLocatiesResponse,
  mapOffer,
  mapOffersResponse,
  mapProjectOffer,
  mapProjectOffersResponse,
  mapVerzamelAdvertentie,
  type Offer,
  type ProjectOffer,
  type VerzamelAdvertentie,
} from '../records/advertentie';
import type { Zoekende } from '../records/zoekende';
import { joinPages } from '../search/joinPages';
import { type AanbodApiParameters, formatAanbodApiParameters } from '../search/offerSearch';
import { mapZoekendeToWoningzoekende } from '../search/woningzoekende';
import { acceptLanguage, apiSlice, OFFER_LIST_CACHE_TAG } from './apiSlice';
import type { Inkomen } from './zoekendeEndpoints';

/**
 * The whole object is the cache key: the same dwelling is kept apart for each locale, home seeker
 * and set of incomes. The incomes count only together with a zoekende; without one they are not
 * sent.
 */
export interface OfferQuery {
  woningId: number;
  locale: string;
  zoekende?: Zoekende;
  inkomens?: Inkomen[];
}

const searchUrl = (path: string) => `${getQyConfig().apiEndpoint}/v1${path}`;

/**
 * Takes the path first and the parameters later, so that one search can be asked for page after
 * page. The formatter decides what goes into the query string and what into the body.
 */
const searchFor = (path: string) => (parameters: AanbodApiParameters) => {
  const { body, searchParams } = formatAanbodApiParameters(parameters);
  return { url: searchUrl(path), method: 'POST', params: searchParams, body };
};

/**
 * The base query as RTK Query hands it to a queryFn: the api and the extraOptions of the endpoint
 * are already filled in, so "requires" is checked for each page.
 */
type Ask = (request: FetchArgs) => ReturnType<AppBaseQuery>;

/** All pages of a search as one answer: how much of it comes at a time is up to the service. */
const searchAll = <Item extends Locatie | Offer>(path: string, read: Reader<AanbodResponse<Item>>) => {
  const search = searchFor(path);
  // Expects parameters without a later page, as the first request passes them on unchanged. That
  // request goes alone, because only its metadata tells how many others to ask for. Pages count
  // from 0: with a page_count of 3, pages 1 and 2 follow side by side; with 1 or 0, none do.
  return async (parameters: AanbodApiParameters, _api: unknown, _options: unknown, ask: Ask) => {
    const first = await ask(search(parameters));
    if (first.error) return { error: first.error };
    const { page_count } = read(first.data)._metadata;
    const others = Array.from({ length: page_count - 1 }, (_, index) =>
      ask(search({ ...parameters, page: index + 1 })),
    );
    // Promise.all keeps the order of the requests, so the pages are joined in page order whichever
    // arrives first.
    const pages = [first, ...(await Promise.all(others))];
    // One failed page fails the whole search, rather than passing off a part as everything. RTK
    // Query applies no transformResponse to a queryFn, which is why the pages are read here.
    const error = pages.find((page) => page.error)?.error;
    return error ? { error } : { data: joinPages(pages.map(({ data }) => read(data))) };
  };
};

const idsAs = <Type extends string>(type: Type, answer: { data: { id: number }[] }) =>
  answer.data.map(({ id }) => ({ type, id }));

/** What a list can't be drawn without. */
const listMembers = { requires: ['data', '_metadata'] };

/** How a list that grows page by page goes on. Asked again, all its pages are. */
const nextPage = <Item>({ _metadata }: AanbodResponse<Item>, _pages: unknown, page: number) =>
  page + 1 < _metadata.page_count ? page + 1 : undefined;

/**
 * The page is left out because it comes from pageParam; as part of the argument it would give each
 * page a cache entry of its own.
 */
type ListSearch = Omit<AanbodApiParameters, 'page'>;

export const offerEndpoints = apiSlice.injectEndpoints({
  endpoints: (builder) => ({
    getOffer: builder.query<Offer, OfferQuery>({
      // A POST that only reads: the body carries the home seeker for whom the advert is worked
      // out, or null when there is none. The address holds the woningId, so it is registered anew
      // for each request.
      query: ({ woningId, locale, zoekende, inkomens }) => ({
        url: FatalEndpointRegistrationService.register({
          name: 'getOffer',
          url: searchUrl(`/woning/${woningId}`),
        }),
        method: 'POST',
        params: { locale: languageMapping[locale] },
        body: { woningzoekende: zoekende ? mapZoekendeToWoningzoekende(zoekende, inkomens) : null },
      }),
      extraOptions: { requires: ['id', 'dwellingType', 'reactionData'] },
      transformResponse: mapOffer,
      // Uses the requested id, not the one in the answer, so a failed request is tagged too and is
      // asked again once this offer is invalidated.
      providesTags: (_result, _error, { woningId }) => [{ type: 'Offer', id: woningId }],
    }),
    getVerzamelAdvertentie: builder.query<
      VerzamelAdvertentie,
      { verzamelAdvertentieId: number; locale: string }
    >({
      query: ({ verzamelAdvertentieId, locale }) => ({
        url: searchUrl(`/verzameladvertentie/${verzamelAdvertentieId}`),
        method: 'POST',
        params: { locale: languageMapping[locale] },
      }),
      extraOptions: { requires: ['id', 'dwellingType'] },
      transformResponse: mapVerzamelAdvertentie,
      providesTags: (_result, _error, { verzamelAdvertentieId }) => [
        { type: 'VerzamelAdvertentie', id: verzamelAdvertentieId },
      ],
    }),
    getOffers: builder.query<AanbodResponse<Offer>, AanbodApiParameters>({
      queryFn: searchAll('/woning', mapOffersResponse),
      extraOptions: listMembers,
      // Because the list carries the tag of every offer in it, a reaction to one of them refreshes
      // the list as well. A failed search gets no tags.
      providesTags: (offers) => (offers ? [...idsAs('Offer', offers), OFFER_LIST_CACHE_TAG] : []),
    }),
    getAdvertenties: builder.infiniteQuery<AanbodResponse<Advertentie>, ListSearch, number>({
      // With a page_count of 3, page 1 is followed by page 2, and after page 2 nextPage gives
      // undefined, which ends the list.
      query: ({ queryArg, pageParam: page }) => searchFor('/actueel-aanbod')({ ...queryArg, page }),
      extraOptions: listMembers,
      transformResponse: mapActueelAanbodResponse,
      infiniteQueryOptions: { initialPageParam: 0, getNextPageParam: nextPage },
      providesTags: (list) =>
        list ? [...list.pages.flatMap((page) => idsAs('Advertentie', page)), OFFER_LIST_CACHE_TAG] : [],
    }),
    getLocaties: builder.query<AanbodResponse<Locatie>, AanbodApiParameters>({
      queryFn: searchAll('/locaties', mapLocatiesResponse),
      extraOptions: listMembers,
      providesTags: ['Locatie'],
    }),
    getProjectOffers: builder.infiniteQuery<AanbodResponse<ProjectOffer>, ListSearch, number>({
      // Unlike the advert searches this is a GET, so only the searchParams of the formatted search
      // are used.
      query: ({ queryArg, pageParam: page }) => ({
        url: searchUrl('/project-aanbod'),
        params: formatAanbodApiParameters({ ...queryArg, page }).searchParams,
      }),
      extraOptions: listMembers,
      transformResponse: mapProjectOffersResponse,
      infiniteQueryOptions: { initialPageParam: 0, getNextPageParam: nextPage },
      // OFFER_LIST_CACHE_TAG is left out here: invalidating it refreshes the advert lists but not
      // this one.
      providesTags: (list) => list?.pages.flatMap((page) => idsAs('ProjectOffer', page)) ?? [],
    }),
    getProjectOffer: builder.query<ProjectOffer, { projectOfferId: number; language: string }>({
      // The language goes in a header here, where getOffer sends a mapped locale as a parameter.
      query: ({ projectOfferId, language }) => ({
        url: searchUrl(`/project/${projectOfferId}`),
        method: 'POST',
        headers: acceptLanguage(language),
      }),
      extraOptions: { requires: ['id'] },
      transformResponse: mapProjectOffer,
      providesTags: (project) => (project ? [{ type: 'ProjectOffer', id: project.id }] : []),
    }),
  }),
});

export const {
  useGetOfferQuery,
  useGetVerzamelAdvertentieQuery,
  useGetOffersQuery,
  useGetAdvertentiesInfiniteQuery,
  useGetLocatiesQuery,
  useGetProjectOffersInfiniteQuery,
  useGetProjectOfferQuery,
} = offerEndpoints;

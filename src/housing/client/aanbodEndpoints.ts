/*
 * Adds the queries for adverts, locations and projects to the shared API slice. Searches turn
 * their parameters into a request through one formatter, and most answers pass a mapper from the
 * records before they are cached. Tags by id tie lists and single adverts together, so that one
 * invalidation reaches both. Only getAdvertenties gathers several pages in one cache entry; its
 * key, refetch rule and merge depend on each other.
 */
import { getQyConfig } from '@/app/config/config';
import { FatalEndpointRegistrationService } from '@/app/request/fatalEndpoints';
import {
  type AanbodResponse,
  type Advertentie,
  type Locatie,
  mapActueelAanbodResponse,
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
import { type AanbodApiParameters, formatAanbodApiParameters } from '../search/aanbodApiParameters';
import { appendPage } from '../search/mergePages';
import { mapZoekendeToWoningzoekende } from '../search/woningzoekende';
import { type ApiCacheTag, acceptLanguage, apiSlice, OFFER_LIST_CACHE_TAG } from './apiSlice';
import { languageMapping } from './languageMapping';
import type { Inkomen } from './zoekendeEndpoints';

/**
 * A full address, as this service has its own base: "/woning" becomes the configured apiEndpoint
 * followed by "/v1/woning".
 */
const addressOf = (path: string) => `${getQyConfig().apiEndpoint}/v1${path}`;

/**
 * A search only reads, though it is a POST: part of the parameters travels in the body, the rest
 * in the query string.
 */
const search = (path: string, parameters: AanbodApiParameters) => {
  const { body, searchParams } = formatAanbodApiParameters(parameters);
  return { url: addressOf(path), method: 'POST', params: searchParams, body };
};

/**
 * Gives an empty list when there is no response, as after a failure, so that callers can spread
 * it.
 */
const tagsOf = (type: ApiCacheTag['type'], response: AanbodResponse<{ id: number }> | undefined) =>
  response?.data.map(({ id }) => ({ type, id })) ?? [];

/** The offer search service: adverts as they suit one home seeker. */
export const aanbodEndpoints = apiSlice.injectEndpoints({
  endpoints: (builder) => ({
    getOffer: builder.query<
      Offer,
      { woningId: number; locale: string; zoekende?: Zoekende; inkomens?: Inkomen[] }
    >({
      // Without a home seeker the body holds null and the incomes are not sent, even if they were
      // given.
      query: ({ woningId, locale, zoekende, inkomens }) => ({
        url: FatalEndpointRegistrationService.register({
          name: 'getOffer',
          url: addressOf(`/woning/${woningId}`),
        }),
        method: 'POST',
        params: { locale: languageMapping[locale] },
        body: { woningzoekende: zoekende ? mapZoekendeToWoningzoekende(zoekende, inkomens) : null },
      }),
      transformResponse: mapOffer,
      // Uses the id that was asked for, not one from the answer, so a failed request carries the
      // tag as well.
      providesTags: (_result, _error, { woningId }) => [{ type: 'Offer', id: woningId }],
    }),
    getVerzamelAdvertentie: builder.query<
      VerzamelAdvertentie,
      { verzamelAdvertentieId: number; locale: string }
    >({
      query: ({ verzamelAdvertentieId, locale }) => ({
        url: addressOf(`/verzameladvertentie/${verzamelAdvertentieId}`),
        method: 'POST',
        params: { locale: languageMapping[locale] },
      }),
      transformResponse: mapVerzamelAdvertentie,
      providesTags: (_result, _error, { verzamelAdvertentieId }) => [
        { type: 'VerzamelAdvertentie', id: verzamelAdvertentieId },
      ],
    }),
    getOffers: builder.query<AanbodResponse<Offer>, AanbodApiParameters>({
      query: (parameters) => search('/woning', parameters),
      transformResponse: mapOffersResponse,
      // The list tag lets a change refresh the list as a whole, also for offers that are not in it
      // yet.
      providesTags: (offers) => (offers ? [...tagsOf('Offer', offers), OFFER_LIST_CACHE_TAG] : []),
    }),
    /** All pages of one search make one list. */
    getAdvertenties: builder.query<AanbodResponse<Advertentie>, AanbodApiParameters>({
      query: (parameters) => search('/actueel-aanbod', parameters),
      transformResponse: mapActueelAanbodResponse,
      // Leaves the page out of the key, so pages 0, 1 and 2 of one search share an entry. Any
      // other difference, even in the order of the keys, makes a new one.
      serializeQueryArgs: ({ endpointName, queryArgs: { page, ...queryArgs } }) =>
        `${endpointName}::${JSON.stringify(queryArgs)}`,
      // Needed because the key ignores the page: going from page 0 to 1 would otherwise find the
      // entry filled and ask nothing. Equal arguments don't force a request.
      forceRefetch: ({ currentArg, previousArg }) =>
        JSON.stringify(currentArg) !== JSON.stringify(previousArg),
      // Page 0 replaces what was held, so starting over doesn't double the list; a later page is
      // joined to it by appendPage. The metadata is that of the latest page, not of the whole
      // list.
      merge: (current, { data, _metadata }) => ({
        _metadata,
        data: _metadata.page === 0 ? data : appendPage(current.data, data),
      }),
      providesTags: (adverts) => (adverts ? [...tagsOf('Advertentie', adverts), OFFER_LIST_CACHE_TAG] : []),
    }),
    getLocaties: builder.query<AanbodResponse<Locatie>, AanbodApiParameters>({
      // No mapper here. The single tag has no id, so it stands for the whole answer; invalidating
      // one location by its id would not reach it.
      query: (parameters) => search('/locaties', parameters),
      providesTags: ['Locatie'],
    }),
    getProjectOffers: builder.query<AanbodResponse<ProjectOffer>, AanbodApiParameters>({
      // Takes only the search params from the formatter; unlike the other searches, this one sends
      // no body.
      query: (parameters) => ({
        url: addressOf('/project-aanbod'),
        params: formatAanbodApiParameters(parameters).searchParams,
      }),
      transformResponse: mapProjectOffersResponse,
      providesTags: (projects) => tagsOf('ProjectOffer', projects),
    }),
    getProjectOffer: builder.query<ProjectOffer, { projectOfferId: number; language: string }>({
      query: ({ projectOfferId, language }) => ({
        url: addressOf(`/project/${projectOfferId}`),
        method: 'POST',
        headers: acceptLanguage(language),
      }),
      transformResponse: mapProjectOffer,
      // Takes the id from the answer, so a failed request provides no tag.
      providesTags: (project) => (project ? [{ type: 'ProjectOffer', id: project.id }] : []),
    }),
  }),
});

export const {
  useGetOfferQuery,
  useGetVerzamelAdvertentieQuery,
  useGetOffersQuery,
  useGetAdvertentiesQuery,
  useGetLocatiesQuery,
  useGetProjectOffersQuery,
  useGetProjectOfferQuery,
} = aanbodEndpoints;

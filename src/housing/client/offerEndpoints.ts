import { getQyConfig } from '@/app/config/config';
import { FatalEndpointRegistrationService } from '@/app/request/fatalEndpoints';
import { languageMapping } from '@/app/text/serviceLocales';
import {
  type AanbodResponse,
  type Advertentie,
  keyOfAdvert,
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
import { type AanbodApiParameters, formatAanbodApiParameters } from '../search/offerSearch';
import { mapZoekendeToWoningzoekende } from '../search/woningzoekende';
import { acceptLanguage, apiSlice, OFFER_LIST_CACHE_TAG } from './apiSlice';
import type { Inkomen } from './zoekendeEndpoints';

export interface OfferQuery {
  woningId: number;
  locale: string;
  zoekende?: Zoekende;
  inkomens?: Inkomen[];
}

const searchUrl = (path: string) => `${getQyConfig().apiEndpoint}/v1${path}`;

const searchFor = (path: string) => (parameters: AanbodApiParameters) => {
  const { body, searchParams } = formatAanbodApiParameters(parameters);
  return { url: searchUrl(path), method: 'POST', params: searchParams, body };
};

const idsAs = <Type extends string>(type: Type, answer: { data: { id: number }[] } | undefined) =>
  answer?.data.map(({ id }) => ({ type, id })) ?? [];

type Listed = Advertentie | ProjectOffer;

/** A later page updates the items that it repeats where they stand, and adds the others behind them. */
export const mergePage = <Item extends Listed>(
  list: AanbodResponse<Item>,
  { data, _metadata }: AanbodResponse<Item>,
) => {
  list._metadata = _metadata;
  if (_metadata.page === 0) {
    list.data = data;
    return;
  }
  const added = new Map(data.map((item) => [keyOfAdvert(item), item]));
  list.data = list.data.map((item) => {
    const update = added.get(keyOfAdvert(item));
    added.delete(keyOfAdvert(item));
    return update ?? item;
  });
  list.data.push(...added.values());
};

/** All pages of a search are one growing list. */
const growingList = {
  serializeQueryArgs: ({
    endpointName,
    queryArgs: { page, ...search },
  }: {
    endpointName: string;
    queryArgs: AanbodApiParameters;
  }) => `${endpointName}::${JSON.stringify(search)}`,
  forceRefetch: ({
    currentArg,
    previousArg,
  }: {
    currentArg?: AanbodApiParameters;
    previousArg?: AanbodApiParameters;
  }) => JSON.stringify(currentArg) !== JSON.stringify(previousArg),
  merge: mergePage,
};

export const offerEndpoints = apiSlice.injectEndpoints({
  endpoints: (builder) => ({
    getOffer: builder.query<Offer, OfferQuery>({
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
      query: searchFor('/woning'),
      transformResponse: mapOffersResponse,
      providesTags: (offers) => (offers ? [...idsAs('Offer', offers), OFFER_LIST_CACHE_TAG] : []),
    }),
    getAdvertenties: builder.query<AanbodResponse<Advertentie>, AanbodApiParameters>({
      query: searchFor('/actueel-aanbod'),
      transformResponse: mapActueelAanbodResponse,
      ...growingList,
      providesTags: (adverts) => (adverts ? [...idsAs('Advertentie', adverts), OFFER_LIST_CACHE_TAG] : []),
    }),
    getLocaties: builder.query<AanbodResponse<Locatie>, AanbodApiParameters>({
      query: searchFor('/locaties'),
      providesTags: ['Locatie'],
    }),
    getProjectOffers: builder.query<AanbodResponse<ProjectOffer>, AanbodApiParameters>({
      query: (parameters) => ({
        url: searchUrl('/project-aanbod'),
        params: formatAanbodApiParameters(parameters).searchParams,
      }),
      transformResponse: mapProjectOffersResponse,
      ...growingList,
      providesTags: (projects) => idsAs('ProjectOffer', projects),
    }),
    getProjectOffer: builder.query<ProjectOffer, { projectOfferId: number; language: string }>({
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
  useGetAdvertentiesQuery,
  useGetLocatiesQuery,
  useGetProjectOffersQuery,
  useGetProjectOfferQuery,
} = offerEndpoints;

/*
 * Fetches three configuration documents into an RTK Query slice of their own, with a base query
 * that skips the session check. Each endpoint builds a full address from getQyConfig, and the two
 * portal documents are kept per locale. Importing the module has side effects: the reducer goes
 * into rootReducer and the middleware is registered, both of which the exported hooks depend on.
 */
import type { WithSlice } from '@reduxjs/toolkit';
import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';
import { getQyConfig } from '@/app/config/config';
import { askedWhenOnline } from '@/app/request/askedWhenOnline';
import { mapBoolean, record } from '@/app/request/conversion';
import { type AppBaseQuery, REQUEST_TIMEOUT } from '@/app/request/makeBaseQuery';
import { staggeredBaseQuery } from '@/app/request/staggeredBaseQuery';
import { addAppMiddleware } from '@/app/store/listeners';
import { rootReducer } from '@/app/store/rootReducer';
import type {
  FilterAndSortConfiguration,
  FilterType,
  PortalConfiguration,
} from '../portal/portalConfiguration';

/**
 * Number(status) matters because RTK Query also reports failures as words: "FETCH_ERROR" becomes
 * NaN and matches none of the four codes, while 404 does.
 */
const repeatedQuery = staggeredBaseQuery(
  fetchBaseQuery({
    timeout: REQUEST_TIMEOUT,
    prepareHeaders: (headers) => {
      // The headers are changed in place and nothing is returned; fetchBaseQuery then goes on with
      // the same object.
      headers.set('Content-Type', 'application/json; charset=utf-8');
    },
  }),
  ({ status }) => [401, 403, 404, 410].includes(Number(status)),
);

/** These documents are the same for everyone: no login goes with the request. */
const baseQuery: AppBaseQuery = (args, api) => repeatedQuery(args, api, { skipSessionCheck: true });

const inLocale = (portalLocale: string) => ({ 'X-Portal-Language': portalLocale });

export interface QabConfiguration {
  isAanvrager2Enabled: boolean;
  isMeeverhuizersEnabled: boolean;
  isNorvoConversationalEnabled: boolean;
  isValidatieMijnOverheidBsnEnabled: boolean;
}

/** What the customer has set up in the portal and the housing back end. */
export const configurationApiSlice = createApi({
  reducerPath: 'configuration-api',
  baseQuery,
  ...askedWhenOnline,
  tagTypes: ['QabConfiguration', 'FilterAndSortConfiguration', 'PortalConfiguration'],
  endpoints: (builder) => ({
    getQabConfiguration: builder.query<QabConfiguration, void>({
      // The configuration is read when a request is made, not on import, so it needs to be there
      // only by then.
      query: () => `${getQyConfig().qabEndpoint}/v1/configuration`,
      transformResponse: record<QabConfiguration>({
        isAanvrager2Enabled: mapBoolean,
        isMeeverhuizersEnabled: mapBoolean,
        isNorvoConversationalEnabled: mapBoolean,
        isValidatieMijnOverheidBsnEnabled: mapBoolean,
      }),
      providesTags: ['QabConfiguration'],
    }),
    getFilterAndSortConfiguration: builder.query<
      FilterAndSortConfiguration | null,
      { portalLocale: string; filterType?: FilterType }
    >({
      // Without a filterType the path holds "object" and the key is "rent"; "project" fills both
      // places with "project". The cache key comes from the argument as given, so leaving
      // filterType out and passing "object" make two entries for the same request.
      query: ({ portalLocale, filterType = 'object' }) => ({
        url: `${getQyConfig().endpoint}/portal/${filterType}/frontend/getfilterandsortconfiguration/format/json`,
        params: { configurationKey: filterType === 'project' ? 'project' : 'rent' },
        headers: inLocale(portalLocale),
      }),
      // The id is the locale alone, so invalidating one locale reaches its entries for every
      // filterType.
      providesTags: (_, __, { portalLocale }) => [
        'FilterAndSortConfiguration',
        { type: 'FilterAndSortConfiguration', id: portalLocale },
      ],
    }),
    getPortalConfiguration: builder.query<PortalConfiguration | null, { portalLocale: string }>({
      query: ({ portalLocale }) => ({
        url: `${getQyConfig().endpoint}/portal/core/frontend/getportalconfiguration/format/json`,
        headers: inLocale(portalLocale),
      }),
      // An empty answer or one without a result becomes null, which readers can tell from
      // undefined, the state before anything has arrived.
      transformResponse: (answer: { result?: PortalConfiguration } | null) => answer?.result ?? null,
      providesTags: (_, __, { portalLocale }) => [
        'PortalConfiguration',
        { type: 'PortalConfiguration', id: portalLocale },
      ],
    }),
  }),
});

declare module '@/app/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof configurationApiSlice> {}
}

rootReducer.inject(configurationApiSlice);
// The callback empties this slice's cache when it is run; the other slices keep theirs.
addAppMiddleware(configurationApiSlice.middleware, (dispatch) =>
  dispatch(configurationApiSlice.util.resetApiState()),
);

export const {
  useGetQabConfigurationQuery,
  useGetFilterAndSortConfigurationQuery,
  useGetPortalConfigurationQuery,
} = configurationApiSlice;

import type { WithSlice } from '@reduxjs/toolkit';
import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';
import { getQyConfig } from '@/app/config/config';
import { observedFetch } from '@/app/request/fetchInterceptor';
import { addAppMiddleware } from '@/app/store/listeners';
import { rootReducer } from '@/app/store/rootReducer';
import type { FilterAndSortConfiguration, PortalSettings } from '../portal/portalConfiguration';

export interface QabConfiguration {
  isAanvrager2Enabled: boolean;
  isMeeverhuizersEnabled: boolean;
  [member: string]: unknown;
}

/** Ordinary adverts and building projects have sortings and filters of their own. */
export type PortalFilterType = 'object' | 'project';

interface PortalQuery {
  portalLocale: string | undefined;
}

const portalRequest = (path: string, { portalLocale }: PortalQuery) => ({
  url: `${getQyConfig().endpoint}/portal/${path}`,
  headers: { 'X-Portal-Language': portalLocale },
});

/** The settings of the customer. They are public: no token goes along. */
export const configurationApiSlice = createApi({
  reducerPath: 'configuration-api',
  baseQuery: fetchBaseQuery({
    fetchFn: observedFetch,
    prepareHeaders: (headers) => headers.set('Content-Type', 'application/json; charset=utf-8'),
  }),
  tagTypes: ['QabConfiguration', 'FilterAndSortConfiguration', 'PortalConfiguration'],
  endpoints: (builder) => ({
    getQabConfiguration: builder.query<QabConfiguration, void>({
      query: () => `${getQyConfig().qabEndpoint}/v1/configuration`,
      providesTags: ['QabConfiguration'],
    }),
    getFilterAndSortConfiguration: builder.query<
      FilterAndSortConfiguration | null,
      PortalQuery & { filterType?: PortalFilterType }
    >({
      query: ({ filterType = 'object', ...query }) => {
        const key = filterType === 'project' ? 'project' : 'rent';
        return portalRequest(
          `${filterType}/frontend/getfilterandsortconfiguration/format/json?configurationKey=${key}`,
          query,
        );
      },
      providesTags: (_result, _error, { portalLocale }) => [
        'FilterAndSortConfiguration',
        { type: 'FilterAndSortConfiguration', id: portalLocale },
      ],
    }),
    getPortalConfiguration: builder.query<PortalSettings | null, PortalQuery>({
      query: (query) => portalRequest('core/frontend/getportalconfiguration/format/json', query),
      transformResponse: (answer: { result?: PortalSettings } | null) => answer?.result ?? null,
      providesTags: (_result, _error, { portalLocale }) => [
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
addAppMiddleware(configurationApiSlice.middleware, (dispatch) =>
  dispatch(configurationApiSlice.util.resetApiState()),
);

export const {
  useGetQabConfigurationQuery,
  useGetFilterAndSortConfigurationQuery,
  useGetPortalConfigurationQuery,
} = configurationApiSlice;

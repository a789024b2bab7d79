import { toZoekprofielWrite, type Zoekprofiel, type ZoekprofielOptions } from '../records/zoekprofiel';
import { acceptLanguage, apiSlice } from './apiSlice';

export const zoekprofielEndpoints = apiSlice.injectEndpoints({
  endpoints: (builder) => ({
    getZoekprofiel: builder.query<Zoekprofiel, { zoekendeId: number; language: string }>({
      query: ({ zoekendeId, language }) => ({
        url: `/zoekprofiel?zoekendeId=${zoekendeId}`,
        headers: acceptLanguage(language),
      }),
      // An empty answer would read as "no profile yet".
      extraOptions: { requires: ['zoekendeId'] },
      providesTags: ['Zoekprofiel'],
    }),
    updateZoekprofiel: builder.mutation<void, Zoekprofiel>({
      query: ({ id, zoekendeId, ...choices }) => {
        const zoekprofiel = toZoekprofielWrite(choices);
        return id
          ? { url: `/zoekprofiel/${id}`, method: 'PUT', body: zoekprofiel }
          : { url: '/zoekprofiel', method: 'POST', body: { zoekendeId, zoekprofiel } };
      },
      invalidatesTags: ['Zoekprofiel'],
    }),
    deleteZoekprofiel: builder.mutation<void, { id: number }>({
      query: ({ id }) => ({ url: `/zoekprofiel/${id}`, method: 'DELETE' }),
      invalidatesTags: ['Zoekprofiel'],
    }),
    getZoekprofielOptions: builder.query<ZoekprofielOptions, { language: string }>({
      query: ({ language }) => ({ url: '/zoekprofiel/options', headers: acceptLanguage(language) }),
      providesTags: ['ZoekprofielOptions'],
    }),
  }),
});

export const {
  useGetZoekprofielQuery,
  useUpdateZoekprofielMutation,
  useDeleteZoekprofielMutation,
  useGetZoekprofielOptionsQuery,
} = zoekprofielEndpoints;

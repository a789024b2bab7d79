/*
 * Reads, saves and deletes the search profile of a home seeker, and reads the options for it. Both
 * mutations start `hold` when they are sent. It waits for the outcome and then either writes the
 * known profile over the cached answer or drops that answer. The shared tag also has the profile
 * read again.
 */
import type { AppDispatch } from '@/app/store/store';
import {
  mapZoekprofiel,
  mapZoekprofielOptions,
  toZoekprofielWrite,
  type Zoekprofiel,
  type ZoekprofielOptions,
} from '../records/zoekprofiel';
import { acceptLanguage, apiSlice } from './apiSlice';
import { changeAnswers, dropAnswers, outcomeOf } from './cachedAnswers';

interface Change {
  dispatch: AppDispatch;
  queryFulfilled: Promise<unknown>;
}

/** What was held before a change gives way to what holds now. Where that is not certain, it has to be read. */
const hold = async (profiel: Zoekprofiel | undefined, { dispatch, queryFulfilled }: Change) => {
  // Looked up inside the function because `zoekprofielEndpoints` is declared further down; at the
  // top level this would throw.
  const { getZoekprofiel } = zoekprofielEndpoints.endpoints;
  const outcome = await outcomeOf(queryFulfilled);
  // A refused change altered nothing, so what is cached still holds.
  if (outcome === 'refused') return;
  // Without a profile to write, even a change that is done counts as uncertain.
  const isCertain = outcome === 'done' && profiel;
  // The function returns the profile instead of editing the old one, so it replaces the answer
  // whole.
  dispatch(isCertain ? changeAnswers(getZoekprofiel, () => profiel) : dropAnswers(getZoekprofiel));
};

export const zoekprofielEndpoints = apiSlice.injectEndpoints({
  endpoints: (builder) => ({
    getZoekprofiel: builder.query<Zoekprofiel, { zoekendeId: number; language: string }>({
      query: ({ zoekendeId, language }) => ({
        url: `/zoekprofiel?zoekendeId=${zoekendeId}`,
        headers: acceptLanguage(language),
      }),
      // An empty answer would read as "no profile yet".
      extraOptions: { requires: ['zoekendeId'] },
      transformResponse: mapZoekprofiel,
      providesTags: ['Zoekprofiel'],
    }),
    updateZoekprofiel: builder.mutation<void, Zoekprofiel>({
      query: ({ id, zoekendeId, ...choices }) => {
        const zoekprofiel = toZoekprofielWrite(choices);
        // With id 7 this is a PUT to `/zoekprofiel/7` with the bare choices; without an id it is a
        // POST that wraps them together with `zoekendeId`.
        return id
          ? { url: `/zoekprofiel/${id}`, method: 'PUT', body: zoekprofiel }
          : { url: '/zoekprofiel', method: 'POST', body: { zoekendeId, zoekprofiel } };
      },
      invalidatesTags: ['Zoekprofiel'],
      // The answer doesn't tell the id of a new one.
      onQueryStarted: (sent, change) =>
        hold(sent.id ? { ...sent, wilTipberichtOntvangen: true } : undefined, change),
    }),
    deleteZoekprofiel: builder.mutation<void, { id: number; zoekendeId: number }>({
      query: ({ id }) => ({ url: `/zoekprofiel/${id}`, method: 'DELETE' }),
      invalidatesTags: ['Zoekprofiel'],
      // What is left has no id, so a next save creates a new profile.
      onQueryStarted: ({ zoekendeId }, change) => hold({ zoekendeId }, change),
    }),
    getZoekprofielOptions: builder.query<ZoekprofielOptions, { language: string }>({
      query: ({ language }) => ({ url: '/zoekprofiel/options', headers: acceptLanguage(language) }),
      transformResponse: mapZoekprofielOptions,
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

/*
 * Covers what a home seeker needs around a dwelling besides the advert: monthly costs, possible
 * home exchanges and registrations for projects. The reads turn raw answers into typed records
 * with the readers from conversion. Registering and ending a registration both invalidate the list
 * of registrations, which is how a page gets to see the new state.
 */
import { list, number, record } from '@/app/request/conversion';
import { acceptLanguage, apiSlice, isList } from './apiSlice';

/** What living in a dwelling costs this home seeker a month. */
export interface Woonlasten {
  energielast: number;
  /** Absent when it could not be worked out. */
  huurtoeslag?: number | null;
  betaalbaarheidscore: number;
}

/**
 * As long as the id is absent, projectId is what identifies the registration; ending it has to
 * wait, since deleteProjectOfferRegistration needs an id.
 */
export interface ProjectOfferRegistration {
  /** Comes a moment after registering. */
  id?: number;
  projectId: number;
}

export const mapWoningruilIds = record<{ woningIds: number[] }>({ woningIds: list(number) });

/** Registering twice, or ending it twice, leaves things as once does. */
const repeated = { maxRetries: 5 };

export const woningEndpoints = apiSlice.injectEndpoints({
  endpoints: (builder) => ({
    getWoonlasten: builder.query<Woonlasten, { woningId: number; zoekendeId: number; language: string }>({
      // The tag has no id, so invalidating "Woonlasten" refreshes the costs of all dwellings at
      // once.
      query: ({ woningId, zoekendeId, language }) => ({
        url: `/woning/${woningId}/woonlasten?zoekendeId=${zoekendeId}`,
        headers: acceptLanguage(language),
      }),
      transformResponse: record<Woonlasten>({
        energielast: number,
        huurtoeslag: number,
        betaalbaarheidscore: number,
      }),
      providesTags: ['Woonlasten'],
      extraOptions: { maxRetries: 0 },
    }),
    /** The dwellings whose tenants could exchange homes with this home seeker. */
    getBeschikbaarVoorWoningruil: builder.query<{ woningIds: number[] }, { id: number }>({
      // "requires" keeps an answer without woningIds from passing for "no matches", which is an
      // empty list. The query has no tags, so no mutation refreshes it.
      query: ({ id }) => `/aanbod/woningruil-wederzijds-passend?zoekendeId=${id}`,
      extraOptions: { requires: ['woningIds'] },
      transformResponse: mapWoningruilIds,
    }),
    getProjectOfferRegistrations: builder.query<
      ProjectOfferRegistration[],
      { zoekendeId: number; language: string }
    >({
      query: ({ zoekendeId, language }) => ({
        url: `/project/aanmeldingen?zoekendeId=${zoekendeId}`,
        headers: acceptLanguage(language),
      }),
      extraOptions: isList,
      // The list comes wrapped: { data: [{ id: 4, projectId: 9 }] } becomes [{ id: 4, projectId: 9
      // }].
      transformResponse: ({ data }: { data?: unknown }) =>
        list(record<ProjectOfferRegistration>({ id: number, projectId: number }))(data),
      providesTags: ['ProjectOfferRegistration'],
    }),
    createProjectOfferRegistration: builder.mutation<void, { projectOfferId: number; zoekendeId: number }>({
      // RTK Query applies fixed tags after a failure too, so the list is fetched again even when
      // it is unclear whether the registration arrived.
      query: ({ projectOfferId, zoekendeId }) => ({
        url: `/project/${projectOfferId}/aanmelding`,
        method: 'POST',
        body: { zoekendeId },
      }),
      invalidatesTags: ['ProjectOfferRegistration'],
      extraOptions: repeated,
    }),
    deleteProjectOfferRegistration: builder.mutation<void, { aanmeldingId: number }>({
      // Takes the id of the registration, not that of the project.
      query: ({ aanmeldingId }) => ({
        url: `/project/aanmelding/${aanmeldingId}`,
        method: 'DELETE',
        body: { hash: '' },
      }),
      invalidatesTags: ['ProjectOfferRegistration'],
      extraOptions: repeated,
    }),
  }),
});

export const {
  useGetWoonlastenQuery,
  useGetBeschikbaarVoorWoningruilQuery,
  useGetProjectOfferRegistrationsQuery,
  useCreateProjectOfferRegistrationMutation,
  useDeleteProjectOfferRegistrationMutation,
} = woningEndpoints;

/*
 * Adds the read requests about one home seeker to the shared `apiSlice` and exports a hook for
 * each. A request is built from the home seeker's id, and where a mapper or a converter such as
 * `record` is given, the answer passes through it before it lands in the cache. Queries with a tag
 * are read again when a mutation invalidates that tag. Two of the addresses are also registered as
 * fatal endpoints, under the name of their query.
 */
import { date, list, mapBoolean, number, record } from '@/app/request/conversion';
import { FatalEndpointRegistrationService } from '@/app/request/fatalEndpoints';
import { mapVoorrangenResponse, type Voorrang, type VoorrangType } from '../records/voorrang';
import { mapZoekendeResponse, type Zoekende } from '../records/zoekende';
import { acceptLanguage, apiSlice, isList } from './apiSlice';

/**
 * The language is part of the argument and so of the cache key: each language gets its own cached
 * answer, although the address is the same.
 */
interface ZoekendeQuery {
  zoekendeId: number;
  language: string;
}

export interface ZoekendeConfiguration {
  magInkomenOpgeven: boolean;
}

/** What keeps the home seeker from reacting to any advert. */
export interface ZoekendeReactieRestricties {
  heeftUitstaandeBetaling: boolean;
  voorWoning: { heeftAndereAanbieding: boolean; heeftMaximaalAantalReacties: boolean };
}

/**
 * `getInkomens` names converters for `persoonId` and `jaar` only. Other members are typed
 * `unknown`, so they have to be narrowed before use.
 */
export interface Inkomen {
  persoonId: number;
  jaar?: number | null;
  [member: string]: unknown;
}

/** Those in the fast-track scheme have to react often enough in each period. */
export interface HaastrijGegevens {
  eindPeriodeDatumTijd: Date | null;
  minimaalAantalReactiesLaatsteReactiePeriode: number;
  aantalReactiesLaatsteReactiePeriode: number;
}

/**
 * Joined with commas, because `getZoekende` sends them as the single parameter `parts`.
 */
const parts = [
  'inschrijfgegevens',
  'profiel',
  'aanvrager1',
  'aanvrager2',
  'blokkade',
  'contactgegevens',
  'voorrangen',
  'betaalgegevens',
].join(',');

export const zoekendeEndpoints = apiSlice.injectEndpoints({
  endpoints: (builder) => ({
    getAccount: builder.query<{ username: string }, { zoekendeId: number }>({
      // What `register` gives back is itself the query here, so it serves as the address. No
      // language goes along.
      query: ({ zoekendeId }) =>
        FatalEndpointRegistrationService.register({
          name: 'getAccount',
          url: `/zoekende/account/${zoekendeId}`,
        }),
      extraOptions: { requires: ['username'] },
    }),
    getZoekende: builder.query<Zoekende, ZoekendeQuery>({
      // The address holds the id, so it is registered whenever a request is built, not once at
      // start-up.
      query: ({ zoekendeId, language }) => ({
        url: FatalEndpointRegistrationService.register({
          name: 'getZoekende',
          url: `/zoekende/${zoekendeId}?parts=${parts}`,
        }),
        headers: acceptLanguage(language),
      }),
      transformResponse: mapZoekendeResponse,
      providesTags: ['Zoekende'],
      extraOptions: { requires: ['id'] },
    }),
    getZoekendeConfiguration: builder.query<ZoekendeConfiguration, ZoekendeQuery>({
      // Shares its tag with `getZoekende`, so a change that invalidates `Zoekende` has both read
      // again.
      query: ({ zoekendeId, language }) => ({
        url: `/zoekende/${zoekendeId}/configuration`,
        headers: acceptLanguage(language),
      }),
      transformResponse: record<ZoekendeConfiguration>({ magInkomenOpgeven: mapBoolean }),
      providesTags: ['Zoekende'],
    }),
    getZoekendeKanReagenRestricties: builder.query<ZoekendeReactieRestricties, ZoekendeQuery>({
      // `voorWoning` is an object of its own, so it needs a nested `record` to have its two flags
      // converted.
      query: ({ zoekendeId, language }) => ({
        url: `/zoekende/${zoekendeId}/kan-reageren-restricties`,
        headers: acceptLanguage(language),
      }),
      extraOptions: { requires: ['voorWoning'] },
      transformResponse: record<ZoekendeReactieRestricties>({
        heeftUitstaandeBetaling: mapBoolean,
        voorWoning: record({ heeftAndereAanbieding: mapBoolean, heeftMaximaalAantalReacties: mapBoolean }),
      }),
      providesTags: ['ZoekendeReactieRestricties'],
    }),
    getInkomens: builder.query<Inkomen[], ZoekendeQuery>({
      // Carries no tag, so invalidating tags doesn't have this list read again.
      query: ({ zoekendeId, language }) => ({
        url: `/zoekende/${zoekendeId}/inkomen`,
        headers: acceptLanguage(language),
      }),
      extraOptions: isList,
      transformResponse: list(record<Inkomen>({ persoonId: number, jaar: number })),
    }),
    getVoorrang: builder.query<Voorrang | null, ZoekendeQuery & { type: VoorrangType }>({
      // One type is sent in the form of a list, and the mapper brings the answer down to one
      // `Voorrang` or null. The type is in the cache key, but the tag names no type, so
      // invalidating it covers them all.
      query: ({ zoekendeId, type, language }) => ({
        url: `/voorrang?zoekendeId=${zoekendeId}&types[]=${type}`,
        headers: acceptLanguage(language),
      }),
      transformResponse: mapVoorrangenResponse,
      providesTags: ['Voorrang'],
    }),
    getHaastrijGegevens: builder.query<HaastrijGegevens, number>({
      // Takes the bare id as its argument, unlike the other queries here, which take an object.
      query: (zoekendeId) => `/zoekende/${zoekendeId}/haastrij-gegevens`,
      extraOptions: { requires: ['eindPeriodeDatumTijd'] },
      transformResponse: record<HaastrijGegevens>({
        eindPeriodeDatumTijd: date,
        minimaalAantalReactiesLaatsteReactiePeriode: number,
        aantalReactiesLaatsteReactiePeriode: number,
      }),
      providesTags: ['HaastrijGegevens'],
    }),
    getSunshineConversationsToken: builder.query<{ token?: string }, { zoekendeId: number }>({
      // The token may be absent from the answer, so callers have to allow for that.
      query: ({ zoekendeId }) => `/zoekenden/${zoekendeId}/norvo-conversational-token`,
    }),
  }),
});

/**
 * The names of the hooks are derived from those of the endpoints, so renaming an endpoint renames
 * its hook.
 */
export const {
  useGetAccountQuery,
  useGetZoekendeQuery,
  useGetZoekendeConfigurationQuery,
  useGetZoekendeKanReagenRestrictiesQuery,
  useGetInkomensQuery,
  useGetVoorrangQuery,
  useGetHaastrijGegevensQuery,
  useGetSunshineConversationsTokenQuery,
} = zoekendeEndpoints;

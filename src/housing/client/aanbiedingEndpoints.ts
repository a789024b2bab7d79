import { list, number, record } from '@/app/request/conversion';
import { isRefusal } from '@/app/request/isAnswer';
import {
  type Aanbieding,
  type AanbiedingenResponse,
  mapAanbieding,
  mapAanbiedingenResponse,
} from '../records/aanbieding';
import { AANBIEDING_LIST_CACHE_TAG, type ApiCacheTag, acceptLanguage, apiSlice, isList } from './apiSlice';

interface AanbiedingQuery {
  aanbiedingId: number;
}

/** The back end may go on telling of one that was refused; a page about it that is still open has to leave. */
export interface HeldAanbieding extends Aanbieding {
  isRefused?: boolean;
}

export interface Weigerreden {
  id: number;
  naam: string;
}

const tagOf = ({ aanbiedingId }: AanbiedingQuery) =>
  ({ type: 'Aanbieding', id: aanbiedingId }) satisfies ApiCacheTag;

/**
 * An answer also moves the home seeker's reaction on, and an offer made keeps one from reacting. One that was refused
 * changed nothing, and loading anew would take away what the home seeker typed.
 */
const answered = (_result: unknown, error: unknown, aanbieding: AanbiedingQuery): ApiCacheTag[] =>
  isRefusal(error)
    ? []
    : [
        tagOf(aanbieding),
        { type: 'Reactie' },
        { type: 'ZoekendeReactieRestricties' },
        { type: 'ToevoegenReactieValidatie' },
      ];

/** An answer is given once: whether a failed one arrived is for the home seeker to see. */
const once = { maxRetries: 0 };

export const aanbiedingEndpoints = apiSlice.injectEndpoints({
  endpoints: (builder) => {
    const answer = (path: string) =>
      builder.mutation<void, AanbiedingQuery>({
        query: ({ aanbiedingId }) => ({ url: `/aanbieding/${aanbiedingId}/${path}`, method: 'POST' }),
        invalidatesTags: answered,
        extraOptions: once,
      });

    return {
      getAanbiedingen: builder.query<AanbiedingenResponse, { zoekendeId: number; language: string }>({
        query: (params) => ({ url: '/aanbiedingen', params, headers: acceptLanguage(params.language) }),
        extraOptions: { requires: ['data'] },
        transformResponse: mapAanbiedingenResponse,
        providesTags: (aanbiedingen) =>
          aanbiedingen
            ? [...aanbiedingen.data.map(({ id }) => tagOf({ aanbiedingId: id })), AANBIEDING_LIST_CACHE_TAG]
            : [],
      }),
      getAanbieding: builder.query<HeldAanbieding, AanbiedingQuery & { language: string }>({
        query: ({ aanbiedingId, language }) => ({
          url: `/aanbieding/${aanbiedingId}`,
          headers: acceptLanguage(language),
        }),
        extraOptions: { requires: ['toewijzing', 'type'] },
        transformResponse: mapAanbieding,
        // What was asked before the refusal may come after it.
        merge: ({ isRefused }, sent) => ({ ...sent, isRefused }),
        providesTags: (_result, _error, aanbieding) => [tagOf(aanbieding)],
      }),
      accepteerAanbieding: builder.mutation<
        void,
        AanbiedingQuery & { rekeningnummer?: string; rekeninghouder?: string }
      >({
        query: ({ aanbiedingId, rekeningnummer, rekeninghouder }) => ({
          url: `/aanbieding/${aanbiedingId}/accepteren`,
          method: 'POST',
          body: rekeningnummer && rekeninghouder ? { rekeningnummer, rekeninghouder } : undefined,
        }),
        invalidatesTags: answered,
        extraOptions: once,
      }),
      weigerAanbieding: builder.mutation<void, AanbiedingQuery & { weigerredenId: number }>({
        query: ({ aanbiedingId, weigerredenId }) => ({
          url: `/aanbieding/${aanbiedingId}/weigeren`,
          method: 'POST',
          body: { weigerredenId },
        }),
        invalidatesTags: answered,
        extraOptions: once,
      }),
      toonInteresseInAanbieding: answer('interesse'),
      geefAanwezigheidBezichtigingDoor: answer('aanwezig-bij-bezichtiging'),
      geefAfwezigheidBezichtigingDoor: answer('afwezig-bij-bezichtiging'),
      getWeigerRedenen: builder.query<Weigerreden[], { toewijzingModelId: number; language: string }>({
        query: ({ toewijzingModelId, language }) => ({
          url: `/weigerreden?toewijzingModelId=${toewijzingModelId}&forZoekende=1`,
          headers: acceptLanguage(language),
        }),
        extraOptions: isList,
        transformResponse: list(record<Weigerreden>({ id: number })),
      }),
    };
  },
});

export const {
  useGetAanbiedingenQuery,
  useGetAanbiedingQuery,
  useAccepteerAanbiedingMutation,
  useWeigerAanbiedingMutation,
  useToonInteresseInAanbiedingMutation,
  useGeefAanwezigheidBezichtigingDoorMutation,
  useGeefAfwezigheidBezichtigingDoorMutation,
  useGetWeigerRedenenQuery,
} = aanbiedingEndpoints;

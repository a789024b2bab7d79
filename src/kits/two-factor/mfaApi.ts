import { qabApi } from '../matching/qabApi';
import type { AssociateResult, Authenticator, ChallengeResult, MfaMethod } from './model';

interface ChallengeRequest {
  clientId: string;
  mfaToken: string;
  challengeType: string;
  authenticatorId: MfaMethod;
}

interface AssociateRequest {
  mfaToken: string;
  authenticatorTypes: string[];
  oobChannels?: MfaMethod[];
}

type Wire = Record<string, unknown>;

const bearer = (token?: string | null) => (token ? { headers: { Authorization: `Bearer ${token}` } } : {});

const toCamelCase = (answer: Wire) =>
  Object.fromEntries(
    Object.entries(answer).map(([name, value]) => [
      name.replace(/_([a-z])/g, (_, letter: string) => letter.toUpperCase()),
      value,
    ]),
  );

const mfaApi = qabApi.enhanceEndpoints({ addTagTypes: ['Authenticator'] }).injectEndpoints({
  endpoints: (build) => ({
    challengeMfa: build.mutation<ChallengeResult, ChallengeRequest>({
      query: ({ clientId, mfaToken, challengeType, authenticatorId }) => ({
        url: '/v1/mfa/challenge',
        method: 'POST',
        // The pending login speaks for itself: nobody's token goes along.
        headers: { Authorization: undefined },
        body: {
          client_id: clientId,
          mfa_token: mfaToken,
          challenge_type: challengeType,
          authenticator_id: authenticatorId,
        },
      }),
      transformResponse: (answer: Wire) => toCamelCase(answer) as unknown as ChallengeResult,
    }),
    associateMfa: build.mutation<AssociateResult, AssociateRequest>({
      query: ({ mfaToken, authenticatorTypes, oobChannels }) => ({
        url: '/v1/mfa/associate',
        method: 'POST',
        ...bearer(mfaToken),
        body: {
          authenticator_types: authenticatorTypes,
          ...(oobChannels && { oob_channels: oobChannels }),
        },
      }),
      transformResponse: (answer: Wire) => toCamelCase(answer) as unknown as AssociateResult,
    }),
    getAuthenticators: build.query<Authenticator[], string | undefined>({
      query: (token) => ({ url: '/v1/mfa/authenticators', ...bearer(token) }),
      // One list for everyone who asks, whatever the token.
      serializeQueryArgs: ({ endpointName }) => endpointName,
      transformResponse: (answer: Wire[]) => answer.map(toCamelCase) as unknown as Authenticator[],
      providesTags: (result) => (result ? [{ type: 'Authenticator', id: 'LIST' }] : []),
    }),
    deleteAuthenticator: build.mutation<void, { mfaToken: string; authenticatorId: MfaMethod }>({
      query: ({ mfaToken, authenticatorId }) => ({
        url: `/v1/mfa/authenticators/${authenticatorId}`,
        method: 'DELETE',
        ...bearer(mfaToken),
      }),
      invalidatesTags: (_, error) => (error ? [] : [{ type: 'Authenticator', id: 'LIST' }]),
    }),
  }),
});

export const { endpoints: mfaEndpoints, util: mfaUtil } = mfaApi;
export const {
  useChallengeMfaMutation,
  useAssociateMfaMutation,
  useGetAuthenticatorsQuery,
  useDeleteAuthenticatorMutation,
} = mfaApi;

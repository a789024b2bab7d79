/*
 * Adds the requests for two-factor methods to the shared `qabApi`: listing, setting up,
 * challenging and deleting. Requests are written in the server's snake_case, and the answers of
 * the first three are turned into the camelCase types of the model. The short-lived `mfaToken`
 * authorises a change, in the header or, for a challenge, in the body. The list carries a tag, and
 * a deletion invalidates it so that open screens fetch it again.
 */
import { isOn } from '@/app/request/conversion';
import { isRefusal } from '@/app/request/isAnswer';
import { qabApi } from '../matching/qabApi';
import type { AssociateResult, Authenticator, AuthenticatorType, ChallengeResult, MfaMethod } from './model';

interface ChallengeRequest {
  clientId: string;
  mfaToken: string;
  challengeType: AuthenticatorType;
  authenticatorId: MfaMethod;
}

interface AssociateRequest {
  mfaToken: string;
  authenticatorTypes: AuthenticatorType[];
  /**
   * Goes with the type `oob`, to say which channel should be set up.
   */
  oobChannels?: MfaMethod[];
}

/**
 * `challenge_type` decides which field holds the value that must come back with the typed code.
 */
type ChallengeAnswer =
  { challenge_type: 'oob'; oob_code: string } | { challenge_type: 'otp'; reference: string };

type AssociateAnswer =
  | { authenticator_type: 'oob'; oob_code: string; oob_channel: string }
  | { authenticator_type: 'otp'; barcode_uri: string; secret?: string; reference?: string };

interface AuthenticatorAnswer {
  authenticator_type: AuthenticatorType;
  active: boolean;
  authenticator_id: MfaMethod;
  name?: string;
  oob_channel?: string;
}

const bearer = (token: string) => ({ Authorization: `Bearer ${token}` });

/**
 * Just the `oob` methods have a name and a channel, empty when the server leaves them out. For
 * another type both are dropped, even if they were sent.
 */
const mapAuthenticator = (answer: AuthenticatorAnswer): Authenticator => {
  const { authenticator_id: authenticatorId } = answer;
  const active = isOn(answer.active);
  if (answer.authenticator_type !== 'oob') {
    return { active, authenticatorId, authenticatorType: answer.authenticator_type };
  }
  const { name = '', oob_channel: oobChannel = '' } = answer;
  return { active, authenticatorId, authenticatorType: 'oob', name, oobChannel };
};

/**
 * Injecting extends `qabApi` itself, so these endpoints share its cache and its middleware, and
 * the new tag type is known there.
 */
export const mfaApi = qabApi.enhanceEndpoints({ addTagTypes: ['Authenticator'] }).injectEndpoints({
  endpoints: (build) => ({
    challengeMfa: build.mutation<ChallengeResult, ChallengeRequest>({
      query: ({ clientId, mfaToken, challengeType, authenticatorId }) => ({
        url: '/v1/mfa/challenge',
        method: 'POST',
        // The token in the body says who asks: nobody is logged in yet.
        headers: { Authorization: undefined },
        body: {
          client_id: clientId,
          mfa_token: mfaToken,
          challenge_type: challengeType,
          authenticator_id: authenticatorId,
        },
      }),
      transformResponse: (answer: ChallengeAnswer) =>
        answer.challenge_type === 'oob'
          ? { challengeType: 'oob', oobCode: answer.oob_code }
          : { challengeType: 'otp', reference: answer.reference },
    }),
    associateMfa: build.mutation<AssociateResult, AssociateRequest>({
      // Unlike the challenge, the set-up sends its token as the bearer, in place of the session's.
      query: ({ mfaToken, authenticatorTypes, oobChannels }) => ({
        url: '/v1/mfa/associate',
        method: 'POST',
        headers: bearer(mfaToken),
        body: { authenticator_types: authenticatorTypes, oob_channels: oobChannels },
      }),
      transformResponse: (answer: AssociateAnswer) =>
        answer.authenticator_type === 'oob'
          ? { authenticatorType: 'oob', oobCode: answer.oob_code, oobChannel: answer.oob_channel }
          : {
              authenticatorType: 'otp',
              barcodeUri: answer.barcode_uri,
              secret: answer.secret,
              reference: answer.reference,
            },
    }),
    /** The argument is a token to ask with; without one the user's own serves. */
    getAuthenticators: build.query<Authenticator[], string | undefined>({
      // The token matters just for the caller whose request is sent; one with another token gets
      // the entry that is already there.
      query: (token) => ({ url: '/v1/mfa/authenticators', headers: token ? bearer(token) : undefined }),
      // One list for all: it is the same account's, whichever token asks.
      serializeQueryArgs: () => 'getAuthenticators',
      transformResponse: (answer: AuthenticatorAnswer[]) => answer.map(mapAuthenticator),
      // Without a result there is no tag, so invalidating the list passes over a request that
      // failed.
      providesTags: (result) => (result ? [{ type: 'Authenticator', id: 'LIST' }] : []),
    }),
    deleteAuthenticator: build.mutation<void, { mfaToken: string; authenticatorId: MfaMethod }>({
      query: ({ mfaToken, authenticatorId }) => ({
        url: `/v1/mfa/authenticators/${authenticatorId}`,
        method: 'DELETE',
        headers: bearer(mfaToken),
      }),
      // A request without an answer may have arrived.
      invalidatesTags: (_, error) => (isRefusal(error) ? [] : [{ type: 'Authenticator', id: 'LIST' }]),
    }),
  }),
});

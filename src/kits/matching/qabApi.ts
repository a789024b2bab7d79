/*
 * Talks to the housing back end: logs in, reads the account and replaces expired tokens. Requests
 * go through `qabReauthQuery`, which on a 401 gets new tokens under the shared lock and repeats
 * the request. A login's tokens reach the store through the listener at the end, not through the
 * mutation itself. Importing the module registers the client and that listener.
 */
import type {
  BaseQueryApi,
  FetchArgs,
  FetchBaseQueryError,
  FetchBaseQueryMeta,
} from '@reduxjs/toolkit/query';
import { languageMapping } from '@/app/text/serviceLocales';
import { getCorrelationId } from '../core/correlationId';
import { createKitApi } from '../core/createKitApi';
import { selectLanguage } from '../core/customer';
import { makeKitBaseQuery } from '../core/kitBaseQuery';
import { withKitReauth } from '../core/kitReauth';
import { addKitApi, type KitState, startKitListening } from '../core/kitStore';
import { makeTokenRefresh } from '../core/tokenRefresh';
import {
  isInvalidMfaError,
  type LoginAnswer,
  type LoginGrantRequest,
  type LoginResult,
  toGrantBody,
} from './loginGrant';
import {
  logout,
  type MatchingTokens,
  selectAccessToken,
  selectUseCookies,
  setCredentials,
} from './matchingAuth';
import { selectEnableSwitchUser, selectQabUrl, selectZoekendeId } from './matchingConfiguration';

const TOKEN_PATH = '/oauth/token';

const acceptLanguageMapping: typeof languageMapping = {
  ...languageMapping,
  'nl-formal': languageMapping.nl,
  pl: 'pl_PL',
};

const qabRequestHeaders = ({ headers = {} }: FetchArgs, state: KitState, { type }: BaseQueryApi) => {
  const accessToken = selectAccessToken(state);
  // Only mutations name a language: in 'nl-formal' a login sends `nl_NL`, while an account query
  // sends no `Accept-Language`.
  const language = type === 'mutation' ? acceptLanguageMapping[selectLanguage(state) ?? ''] : undefined;
  return {
    'Content-Type': 'application/json',
    // An endpoint may name the header without a value: it then goes without a token.
    ...(accessToken && !('Authorization' in headers) && { Authorization: `Bearer ${accessToken}` }),
    ...(language && { 'Accept-Language': language }),
    ...(selectEnableSwitchUser(state) && { 'X-Switch-User': `zoekende:${selectZoekendeId(state)}` }),
    'X-Norvo-Correlation-Id': getCorrelationId(),
  };
};

const qabBaseQuery = makeKitBaseQuery({
  getBaseUrl: selectQabUrl,
  getSettings: (request, state, api) => ({
    cache: 'no-store',
    headers: qabRequestHeaders(request, state, api),
    ...(selectUseCookies(state) && { credentials: 'include' }),
  }),
});

const qabReauthQuery = withKitReauth(qabBaseQuery, {
  selectAccessToken,
  // A refused login goes back to its caller: `/v1/oauth/token` ends with the path, so its 401 does
  // not start a refresh.
  shouldReauth: ({ error }, url) => error?.status === 401 && !url.endsWith(TOKEN_PATH),
  makeRefreshTokenQuery: makeTokenRefresh<Partial<MatchingTokens>>({
    selectTokens: ({ matchingAuth }) => matchingAuth,
    // The `baseQuery` handed in is the plain `qabBaseQuery`. Through the reauth wrapper this
    // request would meet the lock that is already held for it, and a 401 would call for yet
    // another refresh.
    requestTokens: ({ refreshToken }, baseQuery, api) =>
      baseQuery(
        { url: '/v1/zoekende/account/token/refresh', method: 'POST', body: { refreshToken } },
        api,
        {},
      ),
    setCredentials,
    logout,
  }),
});

/** A refused code comes with the number of tries left, in a header. */
const withTriesLeft = (body: unknown, meta?: FetchBaseQueryMeta) => {
  // Undefined when no response came, as with a lost connection; the body then stays as it is.
  const rateLimitRemaining = meta?.response?.headers.get('x-ratelimit-remaining');
  // The header is a string, so '0' still counts as a value and the last failed try is reported
  // too.
  return rateLimitRemaining && isInvalidMfaError(body) ? { ...body, rateLimitRemaining } : body;
};

/** The home seeker's account at the housing back end. */
export const qabApi = createKitApi({
  reducerPath: 'qabApi',
  baseQuery: qabReauthQuery,
  tagTypes: ['AuthInfo'],
  endpoints: (build) => ({
    login: build.mutation<LoginResult, LoginGrantRequest>({
      query: (request) => ({
        url: `/v1${TOKEN_PATH}`,
        method: 'POST',
        body: toGrantBody(request),
        // Staff who log in themselves do so for nobody else.
        headers: { 'X-Switch-User': undefined },
      }),
      // Leaves the `refreshToken` key out when there is none; the listener below decides by it.
      transformResponse: ({ access_token, refresh_token }: LoginAnswer) => ({
        accessToken: access_token,
        ...(refresh_token && { refreshToken: refresh_token }),
      }),
      transformErrorResponse: (error, meta) =>
        ({ ...error, data: withTriesLeft(error.data, meta) }) as FetchBaseQueryError,
      invalidatesTags: ['AuthInfo'],
    }),
    accountInfo: build.query<unknown, string | number>({
      // A login invalidates this tag, so an account that is still in use is fetched again.
      query: (id) => `/v1/zoekende/account/${id}`,
      providesTags: ['AuthInfo'],
    }),
  }),
});

addKitApi(qabApi);

startKitListening({
  matcher: qabApi.endpoints.login.matchFulfilled,
  // `setCredentials` replaces both tokens, so without the check such a grant would overwrite the
  // access token and clear the refresh token.
  effect: ({ payload }, { dispatch }) => {
    // A grant for one purpose only has no refresh token, and leaves the session as it is.
    if (payload.refreshToken) dispatch(setCredentials(payload));
  },
});

export const { useLoginMutation, useAccountInfoQuery } = qabApi;

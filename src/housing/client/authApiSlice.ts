/*
 * Adds three endpoints to the shared api: reading an account, logging in with a password, and
 * making a link that logs the user into the portal once. The link takes two requests in a fixed
 * order, since the passwordless start needs the username that the account request gives. The code
 * that comes back goes into the address with the page asked for. Login works before there is a
 * session and hands back a token pair, which it does not store itself.
 */
import type { FetchArgs } from '@reduxjs/toolkit/query';
import { useCallback } from 'react';
import { getQyConfig } from '@/app/config/config';
import { FatalEndpointRegistrationService } from '@/app/request/fatalEndpoints';
import { Translatable } from '@/app/request/translatable';
import type { TokenPair } from '@/app/session/authenticationService';
import { JwtService } from '@/app/session/jwtService';
import { useAppDispatch } from '@/app/store/hooks';
import type { RootState } from '@/app/store/store';
import { switchToZoekende } from '../switchToZoekende';
import { api } from './api';
import type { ErrorBody } from './housingQuery';

interface AccountQuery {
  /** Home seekers and members of staff have accounts of their own. */
  realm: string;
  authToken: string;
  accountId: string;
}

interface Account {
  username: string;
}

export interface LoginRequest {
  username: string;
  password: string;
  UUID: string;
  os: string;
  model: string;
  platform: string;
  version: string;
  manufacturer: string;
}

/** These requests are about the person with the token, whoever that person looks along with. */
const ownRecords = { 'X-Switch-User': undefined };

const accountRequest = ({ realm, authToken, accountId }: AccountQuery): FetchArgs => ({
  url: `/${realm}/account/${accountId}`,
  headers: { ...ownRecords, Authorization: `Bearer ${authToken}` },
});

const failure = (error: string) => ({ error: { status: 'CUSTOM_ERROR', error } as const });

export const authApiSlice = api.injectEndpoints({
  endpoints: (builder) => ({
    account: builder.query<Account, AccountQuery>({ query: accountRequest }),
    login: builder.mutation<
      TokenPair,
      Pick<LoginRequest, 'username' | 'password'> & { device: Omit<LoginRequest, 'username' | 'password'> }
    >({
      // The argument keeps the device apart, but the body is flat: its fields are spread next to
      // username and password.
      query: ({ username, password, device }) => ({
        url: FatalEndpointRegistrationService.register({ name: 'login', url: '/zoekende/account/token' }),
        method: 'POST',
        body: { username, password, ...device } satisfies LoginRequest,
        redirect: 'follow',
        referrerPolicy: 'no-referrer',
      }),
      transformResponse: ({ token, refresh_token }: { token: string; refresh_token: string }) => ({
        authToken: token,
        refreshToken: refresh_token,
      }),
      // A message from the back end replaces the whole error, status included. Without one, as
      // when no answer came at all, the error stays as it was.
      transformErrorResponse: (error) => {
        const { message } = (error.data ?? {}) as ErrorBody;
        return message ? new Translatable(message, message) : error;
      },
      extraOptions: { skipSessionCheck: true, maxRetries: 0 },
    }),
    /** Gives an address that logs the user into the portal once and goes on to the page asked for. */
    loginLink: builder.mutation<string, { redirectUrl: string }>({
      // Whatever fails is returned as an error and ends the chain, so no address is built from
      // half the data.
      async queryFn({ redirectUrl }, { getState }, _options, request) {
        const authToken = (getState() as RootState).user.token;
        if (!authToken) return failure('A login link needs a token');
        // The subject has to be exactly a realm and an id: 'zoekende:7' passes, 'zoekende' lacks
        // the id and 'a:b:c' leaves a rest.
        const [realm, accountId, ...rest] = JwtService.decode(authToken)?.sub?.split(':') ?? [];
        if (!realm || !accountId || rest.length) return failure('The token names no account');

        const account = await request(accountRequest({ realm, authToken, accountId }));
        if (account.error) return { error: account.error };
        const { username } = account.data as Account;
        const start = await request({
          url: `/${realm}/account/token/passwordless/start`,
          method: 'POST',
          body: { username },
          headers: ownRecords,
        });
        if (start.error) return { error: start.error };

        const { otp } = start.data as { otp: string };
        const [zoekendeId] = switchToZoekende();
        // URLSearchParams encodes the values, so the ? and & within redirectUrl stay part of it
        // instead of starting parameters of the portal's address.
        const parameters = new URLSearchParams({
          service: 'qab',
          realm,
          username,
          loginWithUsername: String(zoekendeId),
          otp,
          redirectUri: redirectUrl,
        });
        const { endpoint } = getQyConfig();
        return { data: `${endpoint}/portal/account/frontend/exchangeotp/format/json?${parameters}` };
      },
      extraOptions: { maxRetries: 5 },
    }),
  }),
});

export const { useLoginMutation: useAccountLoginMutation } = authApiSlice;

/**
 * The callback stays the same as long as dispatch does, so it can stand in the dependencies of an
 * effect.
 */
export const useLoginLink = () => {
  const dispatch = useAppDispatch();
  return useCallback(
    // Untracked: the link must not stay in the store.
    (redirectUrl: string) =>
      dispatch(authApiSlice.endpoints.loginLink.initiate({ redirectUrl }, { track: false })),
    [dispatch],
  );
};

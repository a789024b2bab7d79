/*
 * Trades a user name and password for a pair of tokens through a request that the caller hands in.
 * `requestTokens` does the asking, and whatever it throws goes to `handleRefusal`, which either
 * returns the token for a second factor or throws a `Translatable`. Callers therefore have to tell
 * two kinds of success apart.
 */
import i18next from 'i18next';
import { useCallback } from 'react';
import { LoggingService } from '@/app/logging/loggingService';
import { Translatable } from '@/app/request/translatable';
import type { TokenPair } from '@/app/session/authenticationService';
import { CLIENT_ID, type ErrorBody } from '../client/housingQuery';

interface PasswordGrant {
  grantType: 'password';
  clientId: string;
  username: string;
  password: string;
}

/** Asks the token endpoint for a session; the account kits have the client for it. */
export type RequestGrant = (grant: PasswordGrant) => {
  unwrap(): Promise<{ accessToken: string; refreshToken?: string }>;
};

interface Refusal extends ErrorBody {
  error?: string;
  mfa_token?: string;
}

const requestTokens = async (
  requestGrant: RequestGrant,
  username: string,
  password: string,
): Promise<TokenPair> => {
  const grant = { grantType: 'password', clientId: CLIENT_ID, username, password } as const;
  const { accessToken, refreshToken } = await requestGrant(grant).unwrap();
  // Lands in `handleRefusal` as well: this error has no `data`, so the user gets the general text.
  if (!refreshToken) throw new Error('No refresh token returned from login mutation.');
  return { authToken: accessToken, refreshToken };
};

/** Gives what the second factor needs, where the login waits for one; every other failure has a text. */
const handleRefusal = (failure: { data?: unknown }) => {
  // The body may be missing or plain text such as '<html>'; all three fields are then undefined
  // and the general text follows.
  const { error, mfa_token: mfaToken, errors } = (failure.data ?? {}) as Refusal;
  if (error === 'mfa_required' && mfaToken) return { mfaToken };
  if (error === 'invalid_grant') throw new Translatable('Invalid credentials.');

  LoggingService.error('Login failed', LoggingService.formatError(failure));
  // Only the first error counts: 'INS-INLOG-UITG' gives the key 'error_ins-inlog-uitg'.
  const code = errors?.[0]?.code?.toLowerCase();
  throw code
    ? new Translatable(`error_${code}`, i18next.t('login.errorMessage'))
    : new Translatable('login.errorMessage');
};

/** Logs in with a password. */
export const useLogin = (requestGrant: RequestGrant) =>
  useCallback(
    (username: string, password: string): Promise<TokenPair | { mfaToken: string }> =>
      requestTokens(requestGrant, username, password).catch(handleRefusal),
    [requestGrant],
  );

/*
 * Trades a username and password for tokens at the back end. The request only starts when the
 * caller calls `unwrap`.
 */
import { getConfig } from '@/app/config/config';
import type { RequestGrant } from '@/housing/hooks/useLogin';

const requestTokens = async ({ clientId, username, password }: Parameters<RequestGrant>[0]) => {
  const response = await fetch(`${getConfig().qabEndpoint}/v1/oauth/token`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ grant_type: 'password', client_id: clientId, username, password }),
  });
  // Read before the status is checked, so that a refusal carries the back end's answer along.
  const data = await response.json();
  if (!response.ok) throw { status: response.status, data };
  return { accessToken: data.access_token as string, refreshToken: data.refresh_token as string };
};

/** Asks for a session until the account kits do. */
export const requestGrant: RequestGrant = (grant) => ({ unwrap: () => requestTokens(grant) });

/*
 * Renews the customer's tokens at the service named in the access token, provided that its origin
 * is among the configured ones. The shared refresh logic gets three things from here: where the
 * tokens are in the state, how to request new ones, and the actions that store or clear them.
 */
import { fetchBaseQuery } from '@reduxjs/toolkit/query';
import { parseAddress } from '@/app/browser/parseAddress';
import { getConfig } from '@/app/config/config';
import { getPageCorrelationId } from '@/app/request/correlationId';
import { REQUEST_TIMEOUT } from '@/app/request/makeBaseQuery';
import { JwtService } from '@/app/session/jwtService';
import { type CustomerTokens, logout, setCredentials } from './customerAuth';
import { makeTokenRefresh } from './tokenRefresh';

const REFRESH_PATH = '/portal/rest/frontend/json/account/frontend/refreshAccessToken';

const originOf = (address: string) => parseAddress(address)?.origin;

/** The refresh token goes only to a service of this customer, whatever the access token claims. */
const findIssuer = (accessToken: string) => {
  // A token that cannot be decoded leaves the issuer undefined, and so ends without a request.
  const { iss } = JwtService.decode(accessToken) ?? {};
  const { endpoint, qabEndpoint, tokenIssuers = [] } = getConfig();
  const trusted = [endpoint, qabEndpoint, ...tokenIssuers].map(originOf);
  const origin = typeof iss === 'string' ? originOf(iss) : undefined;
  // The first test matters: an unreadable issuer and an unreadable configured address could both
  // be undefined and match. One closing slash is dropped, because the refresh path begins with its
  // own.
  return origin && trusted.includes(origin) ? iss?.replace(/\/$/, '') : undefined;
};

/**
 * Sends cookies along, to another origin as well.
 */
const sendRequest = fetchBaseQuery({ credentials: 'include', timeout: REQUEST_TIMEOUT });

/** Gets the customer's tokens anew from whoever issued them, and repeats the failed request. */
export const customerRefreshTokenQuery = makeTokenRefresh<CustomerTokens>({
  selectTokens: ({ customerAuth }) => customerAuth,
  requestTokens: ({ accessToken, refreshToken }, _, api) => {
    const issuer = findIssuer(accessToken);
    // Without a known issuer the refresh token is not sent at all.
    if (!issuer) return undefined;
    const headers = { 'X-Norvo-Correlation-Id': getPageCorrelationId() };
    return sendRequest(
      { url: issuer + REFRESH_PATH, method: 'POST', body: { refreshToken }, headers },
      api,
      {},
    );
  },
  setCredentials,
  logout,
});

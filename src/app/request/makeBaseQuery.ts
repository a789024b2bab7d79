import {
  type BaseQueryFn,
  type FetchArgs,
  type FetchBaseQueryError,
  type FetchBaseQueryMeta,
  fetchBaseQuery,
} from '@reduxjs/toolkit/query';
import type { RootState } from '@/app/store/store';
import { getPageCorrelationId } from './correlationId';

/** What an endpoint can ask of the request chain. */
export interface RequestOptions {
  /** In place of the usual five, or none for a change. */
  maxRetries?: number;
  /** Lets the request through without a valid session. */
  skipSessionCheck?: boolean;
  /** The members without which the answer is none. */
  requires?: readonly string[];
}

export type AppBaseQuery = BaseQueryFn<
  string | FetchArgs,
  unknown,
  FetchBaseQueryError,
  RequestOptions,
  FetchBaseQueryMeta
>;

export type PrepareHeaders = NonNullable<NonNullable<Parameters<typeof fetchBaseQuery>[0]>['prepareHeaders']>;

/** In ms. A connection may die without a word; without an end its request would hold up all others. */
export const REQUEST_TIMEOUT = 30_000;

const isRead = (args: string | FetchArgs) => typeof args === 'string' || (args.method ?? 'GET') === 'GET';

/** Sends a request with the user's token. The address and the token are read anew each time. */
export const makeBaseQuery =
  ({
    getBaseUrl,
    prepareHeaders,
  }: {
    getBaseUrl: () => string;
    prepareHeaders?: PrepareHeaders;
  }): AppBaseQuery =>
  (args, api, extraOptions) =>
    fetchBaseQuery({
      baseUrl: getBaseUrl(),
      timeout: REQUEST_TIMEOUT,
      // The browser's copy of an answer would outlast the login. Of others it keeps none, and with "no-store" it
      // would ask the server's permission for each of them anew.
      cache: isRead(args) ? 'no-store' : 'default',
      prepareHeaders: (headers, context) => {
        headers.set('Content-Type', 'application/json; charset=utf-8');
        const { token } = (context.getState() as RootState).user;
        if (token) headers.set('Authorization', `Bearer ${token}`);
        const correlationId = getPageCorrelationId();
        if (correlationId) headers.set('X-Norvo-Correlation-Id', correlationId);
        return prepareHeaders?.(headers, context);
      },
    })(args, api, extraOptions);

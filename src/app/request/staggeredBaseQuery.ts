import { createAction } from '@reduxjs/toolkit';
import { type BaseQueryApi, type FetchArgs, type FetchBaseQueryError, retry } from '@reduxjs/toolkit/query';
import type { RootState } from '@/app/store/store';
import { isAnswer, isRefusal } from './isAnswer';
import type { AppBaseQuery, RequestOptions } from './makeBaseQuery';

export const ShouldNotDoApiCallError: FetchBaseQueryError = {
  status: 'CUSTOM_ERROR',
  error: 'Tried to call API without an access token',
  data: null,
};

/** Names the endpoint of a request that has failed, though it may be tried again. */
export const attemptFailed = createAction<string>('request/attemptFailed');

/** Gives up at once when the app is locked or nobody is logged in. */
export const validateSession = (...[args, api, extraOptions]: Parameters<AppBaseQuery>) => {
  const { validSession } = (api.getState() as RootState).session;
  if (validSession || extraOptions?.skipSessionCheck) return;
  const { method = 'GET', url } = typeof args === 'string' ? { url: args } : args;
  console.error(`${method} ${url} was called without a valid session: skip it until the session is known`);
  retry.fail(ShouldNotDoApiCallError);
};

/** About 0.25, 0.5, 1, 2 and 4 seconds: six attempts last no longer than a user waits. */
const pause = (attempt: number, _maxRetries: number, signal?: AbortSignal) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, 250 * 2 ** (attempt - 1));
    signal?.addEventListener('abort', () => {
      clearTimeout(timer);
      resolve();
    });
  });

/**
 * Whether a failed change must not be sent again: one that got no answer may have arrived, one that was refused
 * stays so, and any other is repeated only where its endpoint says so.
 */
const isLastTry = (
  args: string | FetchArgs,
  { type }: BaseQueryApi,
  error: FetchBaseQueryError,
  options: RequestOptions = {},
) => {
  const { method = 'GET' } = typeof args === 'string' ? {} : args;
  const isFinal = options.maxRetries === undefined || !isAnswer(error) || isRefusal(error);
  return type === 'mutation' && method !== 'GET' && isFinal;
};

/**
 * Tries a failed request again, up to five times, unless `isFail` calls its error hopeless. Who has waited
 * for an answer that never came should hear so, and not wait once more.
 */
export const repeatedBaseQuery = (
  baseQuery: AppBaseQuery,
  isFail: (error: FetchBaseQueryError) => boolean,
): AppBaseQuery => {
  const attempt: AppBaseQuery = async (args, api, extraOptions) => {
    const result = await baseQuery(args, api, extraOptions);
    const { error, meta } = result;
    if (error) api.dispatch(attemptFailed(api.endpoint));
    if (
      error &&
      (error.status === 'TIMEOUT_ERROR' || isFail(error) || isLastTry(args, api, error, extraOptions))
    ) {
      retry.fail(error, meta);
    }
    return result;
  };
  return retry(attempt, { maxRetries: 5, backoff: pause });
};

/** The same for what only a valid session may ask. */
export const staggeredBaseQuery = (
  baseQuery: AppBaseQuery,
  isFail: (error: FetchBaseQueryError) => boolean,
) =>
  repeatedBaseQuery((args, api, extraOptions) => {
    validateSession(args, api, extraOptions);
    return baseQuery(args, api, extraOptions);
  }, isFail);

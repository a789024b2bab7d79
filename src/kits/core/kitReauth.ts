import { Mutex } from 'async-mutex';
import { batchManyHandleOne } from '@/app/request/batchManyHandleOne';
import { ShouldNotDoApiCallError } from '@/app/request/staggeredBaseQuery';
import type { KitBaseQuery, KitResult } from './kitBaseQuery';
import type { KitState } from './kitStore';

let installed: Mutex | undefined;

/** All kits refresh tokens under one lock: the first one given. */
export const installKitMutex = (mutex?: Mutex) => {
  installed ??= mutex ?? new Mutex();
  return installed;
};

interface ReauthOptions {
  selectAccessToken: (state: KitState) => string | null;
  /** Whether this failure calls for new tokens. */
  shouldReauth: (result: KitResult, url: string) => boolean;
  /** Gets new tokens and repeats the failed request. */
  makeRefreshTokenQuery: (baseQuery: KitBaseQuery, context: { originalResult: KitResult }) => KitBaseQuery;
}

export const withKitReauth =
  (
    baseQuery: KitBaseQuery,
    { selectAccessToken, shouldReauth, makeRefreshTokenQuery }: ReauthOptions,
  ): KitBaseQuery =>
  async (args, api, extraOptions) => {
    const url = typeof args === 'string' ? args : args.url;
    const isLoggedIn = () => Boolean(selectAccessToken(api.getState() as KitState));
    const wasLoggedIn = isLoggedIn();
    return batchManyHandleOne<KitResult>({
      mutex: installKitMutex(),
      batchFn: async () => {
        // The login ended while this request waited for new tokens.
        if (wasLoggedIn && !isLoggedIn()) return { error: ShouldNotDoApiCallError };
        return baseQuery(args, api, extraOptions);
      },
      shouldReauth: (result) => shouldReauth(result, url),
      handlerFn: async (originalResult) =>
        makeRefreshTokenQuery(baseQuery, { originalResult })(args, api, extraOptions),
    });
  };

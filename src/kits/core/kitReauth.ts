import { Mutex } from 'async-mutex';
import { batchManyHandleOne } from '@/app/request/batchManyHandleOne';
import type { KitBaseQuery, KitResult } from './kitBaseQuery';

let installed: Mutex | undefined;

/** All kits refresh tokens under one lock: the first one given. */
export const installKitMutex = (mutex?: Mutex) => {
  installed ??= mutex ?? new Mutex();
  return installed;
};

interface ReauthOptions {
  /** Whether this failure calls for new tokens. */
  shouldReauth: (result: KitResult, url: string) => boolean;
  /** Gets new tokens and repeats the failed request. */
  makeRefreshTokenQuery: (baseQuery: KitBaseQuery, context: { originalResult: KitResult }) => KitBaseQuery;
}

export const withKitReauth =
  (baseQuery: KitBaseQuery, { shouldReauth, makeRefreshTokenQuery }: ReauthOptions): KitBaseQuery =>
  async (args, api, extraOptions) => {
    const url = typeof args === 'string' ? args : args.url;
    return batchManyHandleOne<KitResult>({
      mutex: installKitMutex(),
      batchFn: async () => baseQuery(args, api, extraOptions),
      shouldReauth: (result) => shouldReauth(result, url),
      handlerFn: async (originalResult) =>
        makeRefreshTokenQuery(baseQuery, { originalResult })(args, api, extraOptions),
    });
  };

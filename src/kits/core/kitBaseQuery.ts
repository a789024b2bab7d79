/*
 * Makes base queries whose address comes from the store at the moment of each request, not when
 * the API is created. A request is first brought to object form, then joined with the settings
 * that the API adds, and sent with the common timeout.
 */
import {
  type BaseQueryApi,
  type BaseQueryFn,
  type FetchArgs,
  type FetchBaseQueryError,
  type FetchBaseQueryMeta,
  fetchBaseQuery,
} from '@reduxjs/toolkit/query';
import { REQUEST_TIMEOUT } from '@/app/request/makeBaseQuery';
import type { KitState } from './kitStore';

export type KitBaseQuery = BaseQueryFn<
  string | FetchArgs,
  unknown,
  FetchBaseQueryError,
  object,
  FetchBaseQueryMeta
>;

export type KitResult = Awaited<ReturnType<KitBaseQuery>>;

interface Options {
  /**
   * Undefined means that the address is not known yet, and the request fails without being sent.
   */
  getBaseUrl: (state: KitState) => string | undefined;
  /** What to send along, headers included; the request's own settings win. */
  getSettings?: (request: FetchArgs, state: KitState, api: BaseQueryApi) => Omit<FetchArgs, 'url'>;
}

const sendRequest = fetchBaseQuery({ timeout: REQUEST_TIMEOUT });

/** Sends requests below an address that the kits are told while running. */
export const makeKitBaseQuery =
  ({ getBaseUrl, getSettings }: Options): KitBaseQuery =>
  (args, api, extraOptions) => {
    const request = typeof args === 'string' ? { url: args } : args;
    const state = api.getState() as KitState;
    const baseUrl = getBaseUrl(state);
    if (!baseUrl) {
      // Has the shape of a server's answer, so callers handle it like any other failed request.
      return { error: { status: 400, statusText: 'Bad Request', data: 'No base url given' } };
    }
    const settings = getSettings?.(request, state, api);
    // Merged apart from the rest, since a request with one header of its own would otherwise drop
    // all those of the settings. Headers must be plain objects: a Headers instance spreads to
    // nothing.
    const headers = { ...settings?.headers, ...request.headers } as Record<string, string | undefined>;
    // The address and path are joined as they stand, so one of them must bring the slash.
    return sendRequest({ ...settings, ...request, url: baseUrl + request.url, headers }, api, extraOptions);
  };

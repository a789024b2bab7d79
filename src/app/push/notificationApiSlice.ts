/*
 * Defines the requests to the push-notification service and puts their cache into the app's store.
 * Each request takes its address from the config and its token from the user's state; history and
 * device answers are reshaped before they are cached. Tags link the endpoints: a successful
 * registration marks the phone's cached record as outdated. Importing the module injects the
 * reducer and adds the middleware, which the endpoints need before their first use.
 */
import type { WithSlice } from '@reduxjs/toolkit';
import { createApi, type FetchBaseQueryError, fetchBaseQuery } from '@reduxjs/toolkit/query/react';
import { getConfig } from '@/app/config/config';
import { askedWhenOnline } from '@/app/request/askedWhenOnline';
import { type AppBaseQuery, REQUEST_TIMEOUT } from '@/app/request/makeBaseQuery';
import { addAppMiddleware } from '@/app/store/listeners';
import { rootReducer } from '@/app/store/rootReducer';
import type { RootState } from '@/app/store/store';

export interface DeviceQuery {
  externalId: string;
  /** The phone's push token. */
  deviceToken: string;
}

export interface Device {
  subscribedNotificationGroups: string[];
}

export interface HistoryEntry {
  content: { expiresAt?: string; [field: string]: unknown };
  [field: string]: unknown;
}

interface HistoryAnswer {
  content: { expiresAt?: number; [field: string]: unknown };
  [field: string]: unknown;
}

/**
 * The header that carries the user's token, by app type. With a type that isn't listed, the
 * request goes out without the token.
 */
const tokenHeaders: Record<string, string> = { 'qy-app': 'X-QAB-TOKEN', 'mev-app': 'X-RYN-TOKEN' };

/**
 * Builds the underlying query anew for each request, so the config is read when the request is
 * made and not when the module loads.
 */
const baseQuery: AppBaseQuery = (args, api, extraOptions) => {
  const { notificationEndpoint, appType } = getConfig();
  return fetchBaseQuery({
    baseUrl: `${notificationEndpoint}/api/v1`,
    timeout: REQUEST_TIMEOUT,
    cache: 'no-store',
    prepareHeaders: (headers, { getState }) => {
      headers.set('Content-Type', 'application/json; charset=utf-8');
      const { token } = (getState() as RootState).user;
      const tokenHeader = tokenHeaders[appType];
      if (token && tokenHeader) headers.set(tokenHeader, token);
    },
  })(args, api, extraOptions);
};

/** The service tells moments in seconds; the app reads milliseconds. */
const toHistoryEntry = ({ content: { expiresAt, ...content }, ...entry }: HistoryAnswer): HistoryEntry => ({
  ...entry,
  content: expiresAt === undefined ? content : { ...content, expiresAt: String(expiresAt * 1000) },
});

/** The push-notification service: which phones get which groups of messages. */
export const notificationApiSlice = createApi({
  reducerPath: 'notificationApi',
  baseQuery,
  ...askedWhenOnline,
  tagTypes: ['NotificationHistory', 'Device', 'Group'],
  endpoints: (builder) => ({
    register: builder.mutation<unknown, DeviceQuery & { subscriptions: string[] }>({
      query: ({ externalId, deviceToken, subscriptions }) => ({
        url: '/user/register',
        method: 'POST',
        body: { externalId, device: { token: deviceToken, subscribedNotificationGroups: subscriptions } },
      }),
      // A failed registration leaves the cached record as it is. The tag's id is the token alone,
      // so a success reaches this phone's tagged records under every `externalId`.
      invalidatesTags: (_, error, { deviceToken }) => (error ? [] : [{ type: 'Device', id: deviceToken }]),
      // The next change builds on these groups, also when reading them back fails.
      async onQueryStarted({ subscriptions, ...device }, { dispatch, queryFulfilled }) {
        try {
          await queryFulfilled;
        } catch {
          // `queryFulfilled` rejects when the registration fails. The mutation's own result
          // carries that error, so here only the cache update is skipped.
          return;
        }
        // `device` is what remains without `subscriptions`: `externalId` and `deviceToken`, the
        // exact argument under which `getDevice` caches. A further field would make another cache
        // key, and the update would find no entry.
        dispatch(
          notificationApiSlice.util.updateQueryData('getDevice', device, (record) => {
            if (record) record.subscribedNotificationGroups = subscriptions;
          }),
        );
      },
    }),
    getHistory: builder.query<HistoryEntry[], DeviceQuery>({
      query: ({ externalId, deviceToken }) => ({
        url: '/history',
        params: { externalId, recipient: deviceToken },
      }),
      // An `expiresAt` of 1700000000 seconds becomes the text "1700000000000" in milliseconds; an
      // entry without one stays without the field.
      transformResponse: (entries: HistoryAnswer[]) => entries.map(toHistoryEntry),
      providesTags: (entries) => (entries ? [{ type: 'NotificationHistory', id: 'LIST' }] : []),
    }),
    getDevice: builder.query<Device | null, DeviceQuery>({
      query: ({ externalId, deviceToken }) => `/user/${externalId}/device/${deviceToken}`,
      // A `null` answer passes through as it is. A device without groups gets an empty list, so
      // readers need no check of their own.
      transformResponse: (device: Partial<Device> | null) =>
        device && { ...device, subscribedNotificationGroups: device.subscribedNotificationGroups ?? [] },
      providesTags: (device, _, { deviceToken }) => (device ? [{ type: 'Device', id: deviceToken }] : []),
    }),
    findGroups: builder.query<string[], void>({
      query: () => '/notification/groups?channel=pushNotification',
      providesTags: (groups) => (groups ? [{ type: 'Group', id: 'LIST' }] : []),
    }),
  }),
});

/**
 * Makes the slice's state known to the root reducer's types; the injection below does the same at
 * run time.
 */
declare module '@/app/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof notificationApiSlice> {}
}

rootReducer.inject(notificationApiSlice);
// The function passed along drops the cached answers when it is called.
addAppMiddleware(notificationApiSlice.middleware, (dispatch) =>
  dispatch(notificationApiSlice.util.resetApiState()),
);

interface DeviceAnswer {
  isSuccess: boolean;
  data?: Device | null;
  error?: unknown;
}

/** Whether the service answered that it has no such device; any other failure says nothing about it. */
export const isUnknownDevice = ({ isSuccess, data, error }: DeviceAnswer) => {
  // Success without data counts as unknown, since `getDevice` lets a `null` through.
  if (isSuccess) return !data;
  // Holds the service's own answer after an HTTP error. After a timeout or a lost connection there
  // is none, so the result is false and the device isn't mistaken for an unknown one.
  const answer = (error as FetchBaseQueryError | undefined)?.data as { type?: string } | undefined;
  return answer?.type === 'DeviceNotFound';
};

export const { useRegisterMutation, useGetDeviceQuery, useFindGroupsQuery } = notificationApiSlice;

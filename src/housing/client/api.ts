import type { WithSlice } from '@reduxjs/toolkit';
import { createApi } from '@reduxjs/toolkit/query/react';
import { askedWhenOnline } from '@/app/request/askedWhenOnline';
import { addAppMiddleware } from '@/app/store/listeners';
import { rootReducer } from '@/app/store/rootReducer';
import { extendedQuery } from './housingQuery';

/** The app's one client of the housing back end and the offer search; its endpoints are added by topic. */
export const api = createApi({
  reducerPath: 'api',
  baseQuery: extendedQuery,
  ...askedWhenOnline,
  endpoints: () => ({}),
  // What a change has made stale doesn't wait for whatever else is loading.
  invalidationBehavior: 'immediately',
});

declare module '@/app/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof api> {}
}

rootReducer.inject(api);
addAppMiddleware(api.middleware, (dispatch) => dispatch(api.util.resetApiState()));

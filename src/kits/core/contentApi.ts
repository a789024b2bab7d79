/*
 * Sets up a kit API on the content address, read from the store at each request, with repeated
 * attempts around it.
 */
import { isRefusal } from '@/app/request/isAnswer';
import { repeatedBaseQuery } from '@/app/request/staggeredBaseQuery';
import { createKitApi } from './createKitApi';
import { selectContentBaseUrl } from './customerConfiguration';
import { makeKitBaseQuery } from './kitBaseQuery';
import { addKitApi } from './kitStore';

/** The portal's public pages. Features add their endpoints. */
export const contentApi = createKitApi({
  reducerPath: 'content',
  baseQuery: repeatedBaseQuery(makeKitBaseQuery({ getBaseUrl: selectContentBaseUrl }), isRefusal),
  endpoints: () => ({}),
});

// Happens as the module loads, so importing it is enough to register the API.
addKitApi(contentApi, { isPublic: true });

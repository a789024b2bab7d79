import { createKitApi } from './createKitApi';
import { selectContentBaseUrl } from './customerConfiguration';
import { makeKitBaseQuery } from './kitBaseQuery';
import { addKitApi } from './kitStore';

/** The portal's public pages. Features add their endpoints. */
export const contentApi = createKitApi({
  reducerPath: 'content',
  baseQuery: makeKitBaseQuery({ getBaseUrl: selectContentBaseUrl }),
  endpoints: () => ({}),
});

addKitApi(contentApi, { isPublic: true });

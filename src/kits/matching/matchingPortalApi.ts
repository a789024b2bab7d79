/*
 * Fetches the portal's texts by language, with an optional namespace, and registers the client
 * with the kits' store on import.
 */
import { languageMapping } from '@/app/text/serviceLocales';
import { formatTranslations } from '@/translations/formatTranslations';
import { createKitApi } from '../core/createKitApi';
import { makeKitBaseQuery } from '../core/kitBaseQuery';
import { addKitApi } from '../core/kitStore';
import type { TextTree } from '../core/kitTexts';
import { selectPortalUrl } from './matchingConfiguration';

export const matchingPortalApi = createKitApi({
  reducerPath: 'matchingPortalApi',
  baseQuery: makeKitBaseQuery({
    getBaseUrl: selectPortalUrl,
    getSettings: () => ({ credentials: 'include' }),
  }),
  endpoints: (build) => ({
    getTranslations: build.query<TextTree | undefined, { language: string; namespace?: string }>({
      query: ({ language, namespace }) => ({
        url: '/portal/core/frontend/gettranslations/format/json',
        params: { resource: namespace },
        headers: { 'X-Portal-Language': languageMapping[language] },
      }),
      // Without a `result` the data is undefined, not an empty tree, so `PortalTranslationsLoader`
      // adds nothing.
      transformResponse: ({ result }: { result?: unknown }) =>
        result ? formatTranslations(result) : undefined,
    }),
  }),
});

// Public, so `forgetUser` leaves the texts cached: they do not depend on who is logged in.
addKitApi(matchingPortalApi, { isPublic: true });

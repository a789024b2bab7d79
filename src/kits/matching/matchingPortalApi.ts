import { createKitApi } from '../core/createKitApi';
import { makeKitBaseQuery } from '../core/kitBaseQuery';
import { addKitApi } from '../core/kitStore';
import type { TextTree } from '../core/kitTexts';
import { selectPortalUrl } from './matchingConfiguration';

const portalLanguages: Record<string, string> = {
  nl: 'nl_NL',
  en: 'en_GB',
  de: 'de_DE',
  fr: 'fr_FR',
  fi: 'fi_FI',
};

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
        headers: { 'X-Portal-Language': portalLanguages[language] },
      }),
      // The portal writes an empty table as a list.
      transformResponse: ({ result }: { result?: TextTree | [] }) =>
        Array.isArray(result) ? undefined : result,
    }),
  }),
});

addKitApi(matchingPortalApi, { isPublic: true });

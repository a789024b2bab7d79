/*
 * Adds one query to the shared content client and turns a loosely typed flag in its answer into a
 * plain boolean.
 */
import { contentApi } from './contentApi';

export interface SiteSettings {
  /** Whether the customer offers page translation. */
  googleTranslate: boolean;
}

interface SettingsAnswer {
  tx_norvositepackage?: { googleTranslate?: unknown };
}

const siteSettingsApi = contentApi.injectEndpoints({
  endpoints: (build) => ({
    getSiteSettings: build.query<SiteSettings, void>({
      query: () => '/v1/norvo-sitepackage/settings.json',
      // The string '1' gives true; a number 1, a missing section or a null answer gives false.
      transformResponse: (answer: SettingsAnswer | null) => ({
        googleTranslate: answer?.tx_norvositepackage?.googleTranslate === '1',
      }),
    }),
  }),
});

export const { useGetSiteSettingsQuery } = siteSettingsApi;

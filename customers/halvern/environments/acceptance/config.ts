/*
 * Completes this customer's settings for acceptance, with the portal and the services taken from
 * build variables.
 */
import type { CustomerEnvironment } from '@/app/config/config';
import { baseConfig } from '../../baseConfig';

const env = import.meta.env;

/**
 * An empty variable falls back just as a missing one does, because of `||`. Only the code for
 * looking along has no fallback. The shared settings come first, so the values here win over them.
 */
export const config: CustomerEnvironment = {
  ...baseConfig,
  apiKey: env.VITE_ACCEPTANCE_API_KEY || '00000000-0000-4000-8000-000000000000',
  endpoint: env.VITE_ACCEPTANCE_PORTAL || 'https://www-acc.example.org',
  qabEndpoint: env.VITE_ACCEPTANCE_HOUSING || 'https://housing-acc.example.org/api',
  apiEndpoint: env.VITE_ACCEPTANCE_SEARCH || 'https://search-acc.example.org/api',
  notificationEndpoint: env.VITE_ACCEPTANCE_PUSH || 'https://push-acc.example.org',
  designSystemAssetHost: env.VITE_ACCEPTANCE_ASSETS || '',
  meekijkenDigitCode: env.VITE_ACCEPTANCE_LOOK_ALONG_CODE,
  mapTiles: env.VITE_MAP_TILES || 'https://{s}.tile.openstreetmap.org/{z}/{x}/{y}.png',
  pageTranslationScript:
    env.VITE_PAGE_TRANSLATION_SCRIPT || 'https://translate.google.com/translate_a/element.js',
};

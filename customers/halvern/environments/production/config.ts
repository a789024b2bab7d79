/*
 * Completes this customer's settings for production, from the build's production variables and the
 * map and translation settings shared with acceptance.
 */
import type { CustomerEnvironment } from '@/app/config/config';
import { baseConfig } from '../../baseConfig';

const env = import.meta.env;

/**
 * Fallbacks apply to empty variables as well as missing ones. The code for looking along stays
 * undefined without its variable, and whatever is set below the spread replaces the shared
 * setting.
 */
export const config: CustomerEnvironment = {
  ...baseConfig,
  apiKey: env.VITE_PRODUCTION_API_KEY || '00000000-0000-4000-8000-000000000000',
  endpoint: env.VITE_PRODUCTION_PORTAL || 'https://www.example.org',
  qabEndpoint: env.VITE_PRODUCTION_HOUSING || 'https://housing.example.org/api',
  apiEndpoint: env.VITE_PRODUCTION_SEARCH || 'https://search.example.org/api',
  notificationEndpoint: env.VITE_PRODUCTION_PUSH || 'https://push.example.org',
  designSystemAssetHost: env.VITE_PRODUCTION_ASSETS || '',
  meekijkenDigitCode: env.VITE_PRODUCTION_LOOK_ALONG_CODE,
  mapTiles: env.VITE_MAP_TILES || 'https://{s}.tile.openstreetmap.org/{z}/{x}/{y}.png',
  pageTranslationScript:
    env.VITE_PAGE_TRANSLATION_SCRIPT || 'https://translate.google.com/translate_a/element.js',
};

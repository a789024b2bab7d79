import type { BaseConfig, CustomerEnvironment } from '@/app/config/config';
import { portals } from './portals';
import { languageSettings, standIns } from './standIns';

type Environment = (settings: BaseConfig) => CustomerEnvironment;

const withStandIns: Environment = (settings) => ({
  ...settings,
  ...languageSettings(settings),
  ...standIns,
  endpoint: portals.test!,
  apiKey: '00000000-0000-4000-8000-000000000001',
});

/** Hosts and keys are settings of the build; without them the app asks placeholders. */
const hosted =
  (name: 'ACCEPTANCE' | 'PRODUCTION', suffix = ''): Environment =>
  (settings) => {
    const env = import.meta.env;
    const own = (setting: string) => env[`VITE_${name}_${setting}`];
    return {
      ...settings,
      apiKey: own('API_KEY') || '00000000-0000-4000-8000-000000000000',
      endpoint: portals[name.toLowerCase()]!,
      qabEndpoint: own('HOUSING') || `https://housing${suffix}.example.org/api`,
      apiEndpoint: own('SEARCH') || `https://search${suffix}.example.org/api`,
      notificationEndpoint: own('PUSH') || `https://push${suffix}.example.org`,
      designSystemAssetHost: own('ASSETS') || '',
      meekijkenDigitCode: own('LOOK_ALONG_CODE'),
      mapTiles: env.VITE_MAP_TILES || 'https://{s}.tile.openstreetmap.org/{z}/{x}/{y}.png',
      pageTranslationScript:
        env.VITE_PAGE_TRANSLATION_SCRIPT || 'https://translate.google.com/translate_a/element.js',
    };
  };

/** All that a build can run in. */
export const environments: Record<string, Environment> = {
  development: withStandIns,
  test: withStandIns,
  acceptance: hosted('ACCEPTANCE', '-acc'),
  production: hosted('PRODUCTION'),
};

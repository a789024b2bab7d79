import type { BaseConfig, CustomerEnvironment } from '@/app/config/config';
import { portals } from './portals';
import { languageSettings, standIns } from './standIns';

/**
 * A function rather than a fixed object, so that one entry serves whichever customer's settings
 * are passed in.
 */
type Environment = (settings: BaseConfig) => CustomerEnvironment;

/** Who tries out the app need not write to those who answer its users. */
const chatOf = ({ sunshineconversations: chat }: BaseConfig, ownId: string | undefined) =>
  chat && { ...chat, integration_id: ownId || chat.integration_id };

/**
 * The order matters: `standIns` comes after the settings and replaces any service address the
 * customer has set. A customer without chat stays without it; one with chat keeps its own
 * integration id unless VITE_TEST_CHAT is set.
 */
const withStandIns: Environment = (settings) => ({
  ...settings,
  sunshineconversations: chatOf(settings, import.meta.env.VITE_TEST_CHAT),
  ...languageSettings(settings),
  ...standIns,
  endpoint: portals.test!,
  apiKey: '00000000-0000-4000-8000-000000000001',
});

/**
 * What each hosted environment has to name, even where the build leaves the value undefined. An
 * empty variable counts as missing too, as the fallbacks use `||`: with the suffix '-acc' and no
 * `search`, the host starts with `search-acc`. The code for looking along has no fallback and
 * stays undefined.
 */
type OwnSetting = 'apiKey' | 'housing' | 'search' | 'push' | 'assets' | 'lookAlongCode' | 'chat';

/** Hosts and keys are settings of the build; without them the app asks placeholders. */
const hosted =
  (endpoint: string, suffix: string, own: Record<OwnSetting, string | undefined>): Environment =>
  (settings) => ({
    ...settings,
    sunshineconversations: chatOf(settings, own.chat),
    apiKey: own.apiKey || '00000000-0000-4000-8000-000000000000',
    endpoint,
    qabEndpoint: own.housing || `https://housing${suffix}.example.org/api`,
    apiEndpoint: own.search || `https://search${suffix}.example.org/api`,
    notificationEndpoint: own.push || `https://push${suffix}.example.org`,
    designSystemAssetHost: own.assets || '',
    meekijkenDigitCode: own.lookAlongCode,
    mapTiles: import.meta.env.VITE_MAP_TILES || 'https://{s}.tile.openstreetmap.org/{z}/{x}/{y}.png',
    pageTranslationScript:
      import.meta.env.VITE_PAGE_TRANSLATION_SCRIPT || 'https://translate.google.com/translate_a/element.js',
  });

/** All that a build can run in. */
export const environments: Record<string, Environment> = {
  development: withStandIns,
  test: withStandIns,
  acceptance: hosted(portals.acceptance!, '-acc', {
    apiKey: import.meta.env.VITE_ACCEPTANCE_API_KEY,
    housing: import.meta.env.VITE_ACCEPTANCE_HOUSING,
    search: import.meta.env.VITE_ACCEPTANCE_SEARCH,
    push: import.meta.env.VITE_ACCEPTANCE_PUSH,
    assets: import.meta.env.VITE_ACCEPTANCE_ASSETS,
    lookAlongCode: import.meta.env.VITE_ACCEPTANCE_LOOK_ALONG_CODE,
    chat: import.meta.env.VITE_ACCEPTANCE_CHAT,
  }),
  production: hosted(portals.production!, '', {
    apiKey: import.meta.env.VITE_PRODUCTION_API_KEY,
    housing: import.meta.env.VITE_PRODUCTION_HOUSING,
    search: import.meta.env.VITE_PRODUCTION_SEARCH,
    push: import.meta.env.VITE_PRODUCTION_PUSH,
    assets: import.meta.env.VITE_PRODUCTION_ASSETS,
    lookAlongCode: import.meta.env.VITE_PRODUCTION_LOOK_ALONG_CODE,
    chat: import.meta.env.VITE_PRODUCTION_CHAT,
  }),
};

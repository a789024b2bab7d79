/** What a customer sets in its `baseConfig`, for all environments. */
export interface BaseConfig {
  customerName: string;
  /** The app's package id. */
  appId: string;
  appName: string;
  activeLanguages: { key: string }[];
  statusbar: { style: string; backgroundColor: string };
  ios?: { UIStatusBarStyle: string };
  useFormalLanguage: boolean;
  /** The app's Apple id, by which an iPhone finds it in the App Store. */
  appStoreId?: string;
  /** Services besides the portal and the housing back end that may be sent the refresh token. */
  tokenIssuers?: string[];
  /** Idle seconds after which a private page locks. */
  sessionLifetime?: number;
  /** The chat; without it there is none. */
  sunshineconversations?: { integration_id: string; region: string };
}

export interface CustomerEnvironment extends BaseConfig {
  apiKey: string;
  /** The customer's portal, without trailing slash. */
  endpoint: string;
  /** The housing back end; clients add "/v1". */
  qabEndpoint: string;
  /** The offer search service; clients add "/v1". */
  apiEndpoint: string;
  /** The push-notification service. */
  notificationEndpoint: string;
  /** Where icons and fonts come from; empty for the app's own origin. */
  designSystemAssetHost: string;
  /** Address of the map tiles, with {s}, {z}, {x} and {y}. */
  mapTiles: string;
  /** The script that translates pages. */
  pageTranslationScript: string;
  /** The access code of a session in which staff looks along with a home seeker. Without one nobody can. */
  meekijkenDigitCode?: string;
}

export interface EnvironmentConfig extends CustomerEnvironment {
  appType: 'qy-app';
  customer: string;
  environment: string;
  version: string;
  googleConfig: unknown;
}

let current: EnvironmentConfig | undefined;

export const setEnvironmentConfig = (config: EnvironmentConfig) => {
  current = config;
};

export const getConfig = (): EnvironmentConfig => {
  if (!current) throw new Error('The configuration is read before the app is set up');
  return current;
};

export const getQyConfig = getConfig;

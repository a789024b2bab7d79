declare const __APP_VERSION__: string;
declare const __APP_CUSTOMER__: string;
declare const __APP_FONTS__: import('@/themes/base/lookForm').FontFamily[];
declare const __APP_SETTINGS__: import('@/app/config/config').BaseConfig;

interface Window {
  /** The portal's first answers, by what was asked. */
  earlyAnswers?: Map<string, Promise<unknown>>;
  APP_CUSTOMER?: string;
  APP_ENVIRONMENT?: string;
  /** Language codes with commas between them; heeded in development and test. */
  APP_LANGUAGES?: string;
  APP_FORMAL?: boolean;
  /** In the environment "test": moves the app as its own links do. */
  appHistory?: import('history').BrowserHistory;
}

interface ImportMetaEnv {
  readonly VITE_STAND_IN_PORT?: string;
  readonly VITE_MAP_TILES?: string;
  readonly [setting: `VITE_${string}`]: string | undefined;
}

declare const __APP_VERSION__: string;
declare const __APP_CUSTOMER__: string;

interface Window {
  APP_CUSTOMER?: string;
  APP_ENVIRONMENT?: string;
}

interface ImportMetaEnv {
  readonly VITE_STAND_IN_PORT?: string;
  readonly VITE_MAP_TILES?: string;
  readonly [setting: `VITE_${string}`]: string | undefined;
}

import type { BaseConfig } from '@/app/config/config';

/** Addresses of the stand-in services, which answer under host names of their own on one port. */
const port = import.meta.env.VITE_STAND_IN_PORT || globalThis.location?.port || '4100';
const origin = (host: string) => `http://${host}.localhost:${port}`;

export const standIns = {
  endpoint: origin('portal-test'),
  qabEndpoint: `${origin('housing')}/api`,
  apiEndpoint: `${origin('search')}/api`,
  notificationEndpoint: origin('push'),
  designSystemAssetHost: '',
  meekijkenDigitCode: '13579',
  mapTiles: `${origin('assets')}/tiles/{z}/{x}/{y}.png`,
  pageTranslationScript: `${origin('assets')}/translate/element.js`,
};

/** Lets developers and tests see every language and both registers, whatever the customer offers. */
export const languageSettings = (
  base: BaseConfig,
): Pick<BaseConfig, 'activeLanguages' | 'useFormalLanguage'> => {
  const { APP_LANGUAGES, APP_FORMAL } = globalThis.window ?? {};
  return {
    activeLanguages: APP_LANGUAGES?.split(',').map((key) => ({ key })) ?? base.activeLanguages,
    useFormalLanguage: APP_FORMAL ?? base.useFormalLanguage,
  };
};

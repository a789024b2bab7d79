import type { BaseConfig } from '@/app/config/config';
import { standIn } from './portals';

export const standIns = {
  qabEndpoint: `${standIn('housing')}/api`,
  apiEndpoint: `${standIn('search')}/api`,
  notificationEndpoint: standIn('push'),
  designSystemAssetHost: '',
  meekijkenDigitCode: '13579',
  mapTiles: `${standIn('assets')}/tiles/{z}/{x}/{y}.png`,
  pageTranslationScript: `${standIn('assets')}/translate/element.js`,
};

/** Lets developers and tests see every language and both registers, whatever the customer offers. */
export const languageSettings = (
  base: BaseConfig,
): Pick<BaseConfig, 'activeLanguages' | 'useFormalLanguage'> => {
  // Outside a browser there is no `window`; the empty object then leads to the customer's own
  // settings.
  const { APP_LANGUAGES, APP_FORMAL } = globalThis.window ?? {};
  // 'nl,en' becomes two entries with the keys nl and en. With `??`, an APP_FORMAL of false still
  // counts as a choice.
  return {
    activeLanguages: APP_LANGUAGES?.split(',').map((key) => ({ key })) ?? base.activeLanguages,
    useFormalLanguage: APP_FORMAL ?? base.useFormalLanguage,
  };
};

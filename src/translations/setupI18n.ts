/*
 * Turns the config into the settings of i18nSetup and keeps the instance that comes back for the
 * rest of the app.
 */
import type { i18n } from 'i18next';
import { getConfig } from '@/app/config/config';
import { getFallbackLanguage, i18nSetup } from './i18nSetup';
import { requestLocales } from './requestLocales';
import { loadStaticResources } from './staticResources';

/**
 * Undefined until setupI18n has finished, so whoever calls getI18n earlier gets nothing.
 */
let instance: i18n | undefined;

export const getI18n = () => instance;

/** Sets up the texts of the build's customer and loads those of the start language. */
export const setupI18n = async () => {
  const { activeLanguages, customer, endpoint, useFormalLanguage } = getConfig();
  const supportedLanguages = activeLanguages.map(({ key }) => key);
  // Comes first because it throws for a customer that is not in the build, before an instance is
  // made or the portal is asked.
  const staticResources = await loadStaticResources(customer, getFallbackLanguage(supportedLanguages));
  instance = await i18nSetup({
    supportedLanguages,
    namespacesByFallback: [
      'customer',
      'portal',
      'portalLocal',
      ...(useFormalLanguage ? ['formal'] : []),
      'default',
    ],
    useFormalLanguage: Boolean(useFormalLanguage),
    loadPath: `${endpoint}/portal/core/frontend/gettranslations/format/json?ns={{ns}}&lng={{lng}}`,
    requestOptions: { staticResources },
    request: requestLocales,
  });
};

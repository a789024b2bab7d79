import i18next, { type BackendModule, type i18n, type LanguageDetectorModule } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { ChosenLanguage } from '@/app/text/chosenLanguage';
import { valueFormatter } from './formatters';
import { lookByLanguage } from './lookByLanguage';
import type { requestLocales } from './requestLocales';
import { dutchPortalNamespace, type StaticResources } from './staticResources';

export interface I18nSetupOptions {
  supportedLanguages: string[];
  /** The app's own namespaces, the first to be looked in first. */
  namespacesByFallback: string[];
  useFormalLanguage: boolean;
  loadPath: string;
  requestOptions: { staticResources: StaticResources };
  request: typeof requestLocales;
}

const languageDetector: LanguageDetectorModule = {
  type: 'languageDetector',
  detect: () =>
    [ChosenLanguage.load() ?? [], navigator.languages].flat().map((language) => language.split('-')[0]!),
};

/** In ms: how long after its first failure a table is asked for again; each further failure doubles it. */
const RETRY_DELAY = 10_000;

/** Tells the screens that a table has come after them. */
const TEXTS_ADDED = 'textsAdded';

const createBackend = ({ request, ...options }: I18nSetupOptions): BackendModule => ({
  type: 'backend',
  init: () => {},
  read: (language, namespace, callback) => {
    const url = options.loadPath.replace('{{ns}}', namespace).replace('{{lng}}', language);
    const ask = (answer: typeof callback, delay = RETRY_DELAY) =>
      void request(options, url, undefined, (error, { status, data }) => {
        answer(error, data);
        if (status >= 500) setTimeout(ask, delay, addLate, delay * 2);
      });
    // The library takes one answer only.
    const addLate: typeof callback = (_, data) => {
      if (!data) return;
      i18next.addResourceBundle(language, namespace, data);
      i18next.emit(TEXTS_ADDED);
    };
    ask(callback);
  },
});

/** The language that lends the others the texts that they lack. */
export const getFallbackLanguage = (languages: string[]) =>
  ['en', 'nl'].find((language) => languages.includes(language)) ?? languages[0]!;

/** Starts the library's shared instance: what lies below this folder takes its texts from there. */
export const i18nSetup = async (options: I18nSetupOptions): Promise<i18n> => {
  const { supportedLanguages, namespacesByFallback, useFormalLanguage } = options;
  const fallbackLanguage = getFallbackLanguage(supportedLanguages);
  const namespaces = [
    ...namespacesByFallback,
    ...(useFormalLanguage ? ['functionalComponentsFormal'] : []),
    'functionalComponentsDefault',
    ...(fallbackLanguage === 'nl' ? [] : [dutchPortalNamespace]),
  ];
  await i18next
    .use(languageDetector)
    .use(createBackend(options))
    .use(valueFormatter)
    .use(initReactI18next)
    .init({
      supportedLngs: supportedLanguages,
      nonExplicitSupportedLngs: true,
      fallbackLng: fallbackLanguage,
      ns: namespaces,
      fallbackNS: namespaces,
      defaultNS: namespaces[0],
      // Whole sentences are looked up too, and may hold a colon.
      nsSeparator: false,
      maxRetries: 0,
      // Markup is cleaned where it is shown, after the values are in. Dates need a form without a formatter too.
      interpolation: { escapeValue: false, alwaysFormat: true },
      react: { useSuspense: false, bindI18n: `languageChanged ${TEXTS_ADDED}` },
    });
  lookByLanguage(i18next);
  return i18next;
};

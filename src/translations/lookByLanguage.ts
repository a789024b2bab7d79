import type { i18n } from 'i18next';

interface LookupOptions {
  lng?: string;
  lngs?: readonly string[];
  fallbackLng?: string;
}

/** What the library looks up every key with; it has no type for it. */
interface Translator {
  resolve: (keys: string | string[], options?: LookupOptions) => { res?: unknown };
}

/**
 * The library asks each namespace in all languages before it goes on to the next: another language's
 * portal would stand before the app's own texts. This asks all namespaces in one language first.
 */
export const lookByLanguage = (instance: i18n) => {
  const { translator } = instance as unknown as { translator: Translator };
  const resolve = translator.resolve.bind(translator);
  translator.resolve = (keys, options = {}) => {
    const { lng = instance.language, fallbackLng } = options;
    const languages = options.lngs ?? instance.services.languageUtils.toResolveHierarchy(lng, fallbackLng);
    for (const language of languages) {
      const found = resolve(keys, { ...options, lngs: [language] });
      if (found.res !== undefined) return found;
    }
    return resolve(keys, options);
  };
};

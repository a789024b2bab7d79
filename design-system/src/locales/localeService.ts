import { en, type TranslationTable } from './en';
import { nl } from './nl';

type Texts = { [key: string]: string | Texts };

/** Any part of the tables, with texts of the page's own. */
export type TranslationOverrides = { [key: string]: string | TranslationOverrides };

const lookUp = (texts: Texts, key: string) => {
  let found: string | Texts | undefined = texts;
  for (const part of key.split('.')) {
    found = typeof found === 'object' && Object.hasOwn(found, part) ? found[part] : undefined;
  }
  return typeof found === 'string' ? found : undefined;
};

class LocaleService {
  private chosenLocale?: string;
  private overrides: TranslationOverrides = {};

  /** Follows the document's language until a locale is chosen. */
  get locale(): string {
    return this.chosenLocale ?? (document.documentElement.lang || 'en');
  }

  set locale(locale: string) {
    this.chosenLocale = locale;
  }

  setTranslationOverrides(overrides: TranslationOverrides) {
    this.overrides = overrides;
  }

  /** A placeholder without a parameter stays as it is; a key without a text answers the key. */
  t(key: string, parameters: Record<string, unknown> = {}): string {
    const table: TranslationTable = this.locale.toLowerCase().startsWith('nl') ? nl : en;
    const text = lookUp(this.overrides, key) ?? lookUp(table, key) ?? key;
    return text.replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) =>
      Object.hasOwn(parameters, name) ? String(parameters[name]) : placeholder,
    );
  }
}

export type { LocaleService };
export const localeService = new LocaleService();

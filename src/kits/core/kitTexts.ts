import i18next from 'i18next';
import { useTranslation } from 'react-i18next';
import { selectCustomer, selectLanguage } from './customer';
import { useKitSelector } from './kitStore';

export interface TextTree {
  [key: string]: string | TextTree;
}

/** A namespace's texts by language. */
export type TextTables = Record<string, TextTree>;

/** The kits' texts stand apart from the app's. */
export const kitTexts = i18next.createInstance({
  lng: 'nl',
  fallbackLng: { 'nl-formal': ['nl'], default: ['en', 'nl'] },
  ns: [],
  resources: {},
  nsSeparator: false,
  initAsync: false,
  react: { useSuspense: false, bindI18nStore: 'added' },
});
void kitTexts.init();

const isTree = (texts: string | TextTree | undefined): texts is TextTree => typeof texts === 'object';

const replaceAll = (texts: TextTree, text: string): TextTree =>
  Object.fromEntries(
    Object.entries(texts).map(([key, value]) => [key, isTree(value) ? replaceAll(value, text) : text]),
  );

/** Lays a customer's texts over the kit's own. One text in the place of several replaces them all. */
export const overlayTexts = (texts: TextTree, overrides: TextTree = {}): TextTree => {
  const result = { ...texts };
  for (const [key, override] of Object.entries(overrides)) {
    const own = texts[key];
    if (isTree(override)) result[key] = overlayTexts(isTree(own) ? own : {}, override);
    else result[key] = isTree(own) ? replaceAll(own, override) : override;
  }
  return result;
};

const registered = new Map<string, { tables: TextTables; customer?: string }>();

/** Registers a kit's texts with a customer's own wording; the same ones once only. */
export const registerKitTexts = (
  namespace: string,
  tables: TextTables,
  overrides?: Record<string, TextTables>,
  customer?: string,
) => {
  const last = registered.get(namespace);
  if (last?.tables === tables && last.customer === customer) return;
  registered.set(namespace, { tables, customer });
  for (const [language, texts] of Object.entries(tables)) {
    const own = customer ? overrides?.[customer]?.[language] : undefined;
    kitTexts.removeResourceBundle(language, namespace);
    // Silent, as this runs while screens are drawn: whoever needs the texts registers them first.
    kitTexts.addResourceBundle(language, namespace, overlayTexts(texts, own), false, true, { silent: true });
  }
};

/** Registers a kit's texts and says whether they are there. */
export const useRegisterKitResources = (
  namespace: string,
  tables: TextTables,
  overrides?: Record<string, TextTables>,
) => {
  const customer = useKitSelector(selectCustomer);
  registerKitTexts(namespace, tables, overrides, customer);
  return true;
};

/** The texts of a namespace in the kits' language. */
export const useKitTranslation = (namespace: string) => {
  const lng = useKitSelector(selectLanguage);
  return useTranslation(namespace, { i18n: kitTexts, lng });
};

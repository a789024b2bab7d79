/*
 * Arranges the build's text files by language and namespace, each behind a function that loads it
 * when called. loadStaticResources puts the customer's texts and the app's together,
 * combineStaticResources adds the framework's, and createAlternativeKeys wraps the loaders so that
 * a table gets its aliases as it arrives. Only the customer's file is there from the start.
 */
import { untilLoaded } from 'vox-design-system';

export interface KeyTable {
  [key: string]: string | KeyTable;
}

/** Language, namespace, and what loads its table: a table is fetched when its language is first used. */
export type StaticResources = Record<string, Record<string, () => Promise<KeyTable>>>;

const byLanguage = (files: Record<string, () => Promise<KeyTable>>): StaticResources => {
  const resources: StaticResources = {};
  for (const [path, load] of Object.entries(files)) {
    // The last two parts of the path count: "./resources/nl/default.json" gives "nl" and
    // "default".
    const [language, namespace] = path.replace('.json', '').split('/').slice(-2) as [string, string];
    resources[language] = { ...resources[language], [namespace]: () => untilLoaded(load) };
  }
  return resources;
};

const appResources = byLanguage(
  import.meta.glob<KeyTable>('./resources/*/{default,formal,portalLocal}.json', { import: 'default' }),
);
const frameworkResources = byLanguage(
  import.meta.glob<KeyTable>('./resources/*/functionalComponents*.json', { import: 'default' }),
);
const customerFiles = import.meta.glob<Record<string, KeyTable>>('@customer/translations.json', {
  import: 'default',
  eager: true,
});

/** Portal keys are also asked for in lower case or with a capital; a table's own keys keep their texts. */
export const addAliases = (table: KeyTable, has = (_key: string) => true): KeyTable => {
  // Taken before any alias is added, so that an alias never passes for a key of the table itself.
  const own = new Set(Object.keys(table));
  for (const key of [...own].filter(has)) {
    for (const alias of [key.toLowerCase(), key.charAt(0).toUpperCase() + key.slice(1)]) {
      // Where two keys share an alias, the later one gives the text. The table itself is changed,
      // at its top level only.
      if (!own.has(alias)) table[alias] = table[key]!;
    }
  }
  return table;
};

export const createAlternativeKeys = (resources: StaticResources): StaticResources => {
  for (const namespaces of Object.values(resources)) {
    for (const [namespace, load] of Object.entries(namespaces)) {
      // Replaces the loaders in the object that was passed in; combineStaticResources passes fresh
      // ones, so the shared tables keep theirs.
      namespaces[namespace] = async () => addAliases(await load());
    }
  }
  return resources;
};

export const combineStaticResources = (resources: StaticResources, withAliases: boolean): StaticResources => {
  const combined: StaticResources = {};
  // The framework's languages set the list: one that only the app has drops out.
  for (const [language, namespaces] of Object.entries(frameworkResources)) {
    combined[language] = { ...resources[language], ...namespaces };
  }
  return withAliases ? createAlternativeKeys(combined) : combined;
};

/** The namespace that lends the fallback language the portal's Dutch texts, after everything of its own. */
export const dutchPortalNamespace = 'portalDutch';

export const loadStaticResources = async (
  customer: string,
  fallbackLanguage: string,
): Promise<StaticResources> => {
  if (customer !== __APP_CUSTOMER__) {
    throw new Error(`The build holds no /customers/${customer}/translations.json`);
  }
  const [customerTexts = {}] = Object.values(customerFiles);

  const resources: StaticResources = {};
  for (const [language, namespaces] of Object.entries(appResources)) {
    // A customer without texts in a language gets an empty table, not a failed load.
    resources[language] = { customer: async () => customerTexts[language] ?? {}, ...namespaces };
  }
  const combined = combineStaticResources(resources, true);
  // Done after the aliases, so the borrowed loader brings them along. With Dutch as the fallback
  // its own "portalLocal" already serves.
  if (fallbackLanguage !== 'nl') {
    combined[fallbackLanguage] = {
      ...combined[fallbackLanguage],
      [dutchPortalNamespace]: combined.nl!.portalLocal!,
    };
  }
  return combined;
};

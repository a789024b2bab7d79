export interface KeyTable {
  [key: string]: string | KeyTable;
}

/** Language, namespace, and what loads its table: a table is fetched when its language is first used. */
export type StaticResources = Record<string, Record<string, () => Promise<KeyTable>>>;

const byLanguage = (files: Record<string, () => Promise<KeyTable>>): StaticResources => {
  const resources: StaticResources = {};
  for (const [path, load] of Object.entries(files)) {
    const [language, namespace] = path.replace('.json', '').split('/').slice(-2) as [string, string];
    resources[language] = { ...resources[language], [namespace]: load };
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
const addAliases = (table: KeyTable): KeyTable => {
  const own = new Set(Object.keys(table));
  for (const key of own) {
    for (const alias of [key.toLowerCase(), key.charAt(0).toUpperCase() + key.slice(1)]) {
      if (!own.has(alias)) table[alias] = table[key]!;
    }
  }
  return table;
};

export const createAlternativeKeys = (resources: StaticResources): StaticResources => {
  for (const namespaces of Object.values(resources)) {
    for (const [namespace, load] of Object.entries(namespaces)) {
      namespaces[namespace] = async () => addAliases(await load());
    }
  }
  return resources;
};

export const combineStaticResources = (resources: StaticResources, withAliases: boolean): StaticResources => {
  const combined: StaticResources = {};
  for (const [language, namespaces] of Object.entries(frameworkResources)) {
    combined[language] = { ...resources[language], ...namespaces };
  }
  return withAliases ? createAlternativeKeys(combined) : combined;
};

/** The namespace that lends other languages the portal's Dutch texts, after everything of their own. */
export const dutchPortalNamespace = 'portalDutch';

const ordinaryOf = { formal: 'default', functionalComponentsFormal: 'functionalComponentsDefault' };

export const loadStaticResources = async (customer: string): Promise<StaticResources> => {
  if (customer !== __APP_CUSTOMER__) {
    throw new Error(`The build holds no /customers/${customer}/translations.json`);
  }
  const [customerTexts = {}] = Object.values(customerFiles);

  const resources: StaticResources = {};
  for (const [language, namespaces] of Object.entries(appResources)) {
    resources[language] = { customer: async () => customerTexts[language] ?? {}, ...namespaces };
  }
  const combined = combineStaticResources(resources, true);
  for (const [language, namespaces] of Object.entries(combined)) {
    if (language === 'nl') continue;
    namespaces[dutchPortalNamespace] = combined.nl!.portalLocal!;
    // English is the fallback of all: its own formal table would stand before the ordinary Dutch texts.
    if (language === 'en') continue;
    // Else the formal Dutch texts, looked up earlier, would stand before the language's own.
    for (const [formal, ordinary] of Object.entries(ordinaryOf)) {
      if (namespaces[ordinary]) namespaces[formal] ??= namespaces[ordinary];
    }
  }
  return combined;
};

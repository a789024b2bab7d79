import type { Zoekprofiel } from '@/housing/records/zoekprofiel';

/** The kind of widget that shows a filter. */
export enum FilterType {
  CHECKBOX = 0,
  TEMPLATE = 1,
}

/** The search combines filters by group. */
export enum FilterCategory {
  GENERAL = 'general',
  DWELLING = 'dwelling',
  PARKING_STORAGE = 'parkingStorage',
  OFFICE_SPACE = 'officeSpace',
}

export interface FilterDefinition {
  /** A key of the translations. */
  title: string;
  icon: string;
  category: FilterCategory;
  /** Check boxes where absent. */
  type?: FilterType;
  /** What the portal calls it. */
  portalName?: string;
  /** Holds what is chosen; absent where that has the filter's own name. */
  listName?: 'woningTypes';
  /** Where the saved profile has the chosen ids, and where an advert has its own. Rents, places and types differ. */
  profileField?: keyof Zoekprofiel;
  searchField?: string;
}

const { GENERAL, DWELLING } = FilterCategory;

/**
 * Another list of choices takes a row here and a place below. A filter by amount, such as the rent, also has code of
 * its own that shows, searches and saves it.
 */
export const filterDefinitions = {
  doelgroepen: {
    title: 'DoelgroepFilterTitle',
    icon: 'groups',
    category: DWELLING,
    portalName: 'doelgroepen',
    profileField: 'doelgroepIds',
    searchField: 'doelgroepen.id',
  },
  locaties: {
    title: 'LocatieFilterTitle',
    icon: 'location_on',
    category: GENERAL,
    type: FilterType.TEMPLATE,
    portalName: 'locatie',
  },
  modelCategorieen: {
    title: 'ModelFilterTitle',
    icon: 'format_list_numbered',
    category: GENERAL,
    portalName: 'modelCategories',
    profileField: 'modelCategorieIds',
    searchField: 'model.modelCategorie.id',
  },
  slaapkamers: {
    title: 'AantalkamersFilterTitle',
    icon: 'hotel',
    category: DWELLING,
    portalName: 'sleepingrooms',
    profileField: 'slaapkamerIds',
    searchField: 'sleepingRoom.id',
  },
  dwellingTypes: {
    title: 'WoningtypeFilterTitle',
    icon: 'home',
    category: GENERAL,
    portalName: 'dwellingtypesWoningen',
    listName: 'woningTypes',
  },
  parkingStorageTypes: {
    title: 'filterPage.categoryTypes.parkingStorageType',
    icon: 'local_parking',
    category: GENERAL,
    listName: 'woningTypes',
  },
  officeSpaceTypes: {
    title: 'filterPage.categoryTypes.officeSpaceType',
    icon: 'store',
    category: GENERAL,
    listName: 'woningTypes',
  },
  woningsoorten: {
    title: 'Woningsoortfiltertitle',
    icon: 'home_work',
    category: DWELLING,
    portalName: 'woningsoorten',
    profileField: 'woningsoortIds',
    searchField: 'woningsoort.id',
  },
  nieuwbouw: {
    title: 'nieuwbouwfiltertitle',
    icon: 'precision_manufacturing',
    category: DWELLING,
    profileField: 'nieuwbouw',
    searchField: 'newlyBuild',
  },
  huurprijs: {
    title: 'huurprijsFilterTitle',
    icon: 'euro',
    category: GENERAL,
    type: FilterType.TEMPLATE,
    portalName: 'huurprijs',
  },
} as const satisfies Record<string, FilterDefinition>;

type Definitions = typeof filterDefinitions;
export type FilterKey = keyof Definitions;

/** The blocks in which the list shows the filters, and the filters of each, from top to bottom. */
export const filterBlocks = {
  general: ['locaties', 'huurprijs', 'modelCategorieen'],
  dwelling: ['doelgroepen', 'nieuwbouw', 'dwellingTypes', 'woningsoorten', 'slaapkamers'],
  parkingStorage: ['parkingStorageTypes'],
  officeSpace: ['officeSpaceTypes'],
} satisfies Record<string, FilterKey[]>;

/** The filters whose choices are looked up by their ids alone. */
export type ChoiceFilter = {
  [Key in FilterKey]: Definitions[Key] extends { searchField: string } ? Key : never;
}[FilterKey];

export const filterEntries = Object.entries(filterDefinitions) as [FilterKey, FilterDefinition][];

export const choiceFilters = filterEntries.flatMap(([key, { searchField }]) =>
  searchField ? [key as ChoiceFilter] : [],
);

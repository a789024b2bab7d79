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

/** The blocks in which the list shows the filters, from top to bottom. */
export const filterBlocks = ['general', 'dwelling', 'parkingStorage', 'officeSpace'] as const;

export type FilterBlockName = (typeof filterBlocks)[number];

export interface FilterDefinition {
  /** A key of the translations. */
  title: string;
  icon: string;
  block: FilterBlockName;
  /** In its block. */
  place: number;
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

/** All that differs from filter to filter: another list of choices takes a row here. */
export const filterDefinitions = {
  doelgroepen: {
    title: 'DoelgroepFilterTitle',
    icon: 'groups',
    block: 'dwelling',
    place: 1,
    category: DWELLING,
    portalName: 'doelgroepen',
    profileField: 'doelgroepIds',
    searchField: 'doelgroepen.id',
  },
  locaties: {
    title: 'LocatieFilterTitle',
    icon: 'location_on',
    block: 'general',
    place: 1,
    category: GENERAL,
    type: FilterType.TEMPLATE,
    portalName: 'locatie',
  },
  modelCategorieen: {
    title: 'ModelFilterTitle',
    icon: 'format_list_numbered',
    block: 'general',
    place: 3,
    category: GENERAL,
    portalName: 'modelCategories',
    profileField: 'modelCategorieIds',
    searchField: 'model.modelCategorie.id',
  },
  slaapkamers: {
    title: 'AantalkamersFilterTitle',
    icon: 'hotel',
    block: 'dwelling',
    place: 5,
    category: DWELLING,
    portalName: 'sleepingrooms',
    profileField: 'slaapkamerIds',
    searchField: 'sleepingRoom.id',
  },
  dwellingTypes: {
    title: 'WoningtypeFilterTitle',
    icon: 'home',
    block: 'dwelling',
    place: 3,
    category: GENERAL,
    portalName: 'dwellingtypesWoningen',
    listName: 'woningTypes',
  },
  parkingStorageTypes: {
    title: 'filterPage.categoryTypes.parkingStorageType',
    icon: 'local_parking',
    block: 'parkingStorage',
    place: 1,
    category: GENERAL,
    listName: 'woningTypes',
  },
  officeSpaceTypes: {
    title: 'filterPage.categoryTypes.officeSpaceType',
    icon: 'store',
    block: 'officeSpace',
    place: 1,
    category: GENERAL,
    listName: 'woningTypes',
  },
  woningsoorten: {
    title: 'Woningsoortfiltertitle',
    icon: 'home_work',
    block: 'dwelling',
    place: 4,
    category: DWELLING,
    portalName: 'woningsoorten',
    profileField: 'woningsoortIds',
    searchField: 'woningsoort.id',
  },
  nieuwbouw: {
    title: 'nieuwbouwfiltertitle',
    icon: 'precision_manufacturing',
    block: 'dwelling',
    place: 2,
    category: DWELLING,
    profileField: 'nieuwbouw',
    searchField: 'newlyBuild',
  },
  huurprijs: {
    title: 'huurprijsFilterTitle',
    icon: 'euro',
    block: 'general',
    place: 2,
    category: GENERAL,
    type: FilterType.TEMPLATE,
    portalName: 'huurprijs',
  },
} as const satisfies Record<string, FilterDefinition>;

type Definitions = typeof filterDefinitions;
export type FilterKey = keyof Definitions;

/** The filters whose choices are looked up by their ids alone. */
export type ChoiceFilter = {
  [Key in FilterKey]: Definitions[Key] extends { searchField: string } ? Key : never;
}[FilterKey];

export const filterEntries = Object.entries(filterDefinitions) as [FilterKey, FilterDefinition][];

export const choiceFilters = filterEntries.flatMap(([key, { searchField }]) =>
  searchField ? [key as ChoiceFilter] : [],
);

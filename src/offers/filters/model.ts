import type { DwellingTypeCategorie } from '@/housing/records/advertentie';
import type { FilterOption, LocatieOption } from '@/housing/records/zoekprofiel';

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

/** What may be searched for beside dwellings. */
export type ExtraCategory = 'parkingStorage' | 'officeSpace';

/** One choice of a list filter; one end of the chosen rents has the amount for a name. */
export interface Choice extends Omit<FilterOption, 'naam'> {
  naam: string | number;
  categorie?: DwellingTypeCategorie;
  /** A key of the translations. */
  description?: string;
}

export interface FilterLists {
  doelgroepen?: Choice[];
  locaties?: LocatieOption[];
  modelCategorieen?: Choice[];
  slaapkamers?: Choice[];
  /** Of all kinds; each filter of types shows its own. */
  woningTypes?: Choice[];
  woningsoorten?: Choice[];
  /** 0 for existing buildings, 1 for new ones. */
  nieuwbouw?: Choice[];
  /** Empty, or both ends of the range. */
  huurprijs?: Choice[];
}

export type FilterListName = keyof FilterLists;

export interface FilterState {
  lists: FilterLists;
  additionalCategories: ExtraCategory[];
}

export type FilterKey =
  Exclude<FilterListName, 'woningTypes'> | 'dwellingTypes' | 'parkingStorageTypes' | 'officeSpaceTypes';

export interface RentBounds {
  min?: number;
  max?: number;
}

export interface FilterConfiguration<Option = Choice> {
  /** The list that holds what is chosen. */
  zoekprofielName: FilterListName;
  title: string;
  icon: string;
  type: FilterType;
  category: FilterCategory;
  options: Option[];
  config?: RentBounds;
}

export type FilterConfigurations = Record<Exclude<FilterKey, 'locaties'>, FilterConfiguration> & {
  locaties: FilterConfiguration<LocatieOption>;
};

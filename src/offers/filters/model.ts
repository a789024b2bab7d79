import type { DwellingTypeCategorie } from '@/housing/records/advertentie';
import type { FilterOption, LocatieOption } from '@/housing/records/zoekprofiel';
import type { ChoiceFilter, FilterCategory, FilterKey, FilterType } from './filterDefinitions';

/** What may be searched for beside dwellings. */
export type ExtraCategory = 'parkingStorage' | 'officeSpace';

/** One choice of a list filter; one end of the chosen rents has the amount for a name. */
export interface Choice extends Omit<FilterOption, 'naam'> {
  naam: string | number;
  categorie?: DwellingTypeCategorie;
  /** A key of the translations. */
  description?: string;
}

export type FilterLists = { [Name in ChoiceFilter]?: Choice[] } & {
  locaties?: LocatieOption[];
  /** Of all kinds; each filter of types shows its own. */
  woningTypes?: Choice[];
  /** Empty, or both ends of the range. */
  huurprijs?: Choice[];
};

export type FilterListName = keyof FilterLists;

export interface FilterState {
  lists: FilterLists;
  additionalCategories: ExtraCategory[];
}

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

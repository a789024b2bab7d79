import type { FilterOption, LocatieOption, WoningTypeOption } from '@/housing/records/zoekprofiel';

/** A bound of the rent. A chosen amount is a number, a saved one is as the back end wrote it. */
export interface RentBound {
  id: number;
  naam: number | string;
}

/** What is chosen, by filter. An absent list counts as empty. */
export interface FilterLists {
  doelgroepen?: FilterOption[];
  /** A place stands for itself and everything in it. */
  locaties?: LocatieOption[];
  modelCategorieen?: FilterOption[];
  slaapkamers?: FilterOption[];
  /** Of dwellings, parking and business premises together. */
  woningTypes?: WoningTypeOption[];
  woningsoorten?: FilterOption[];
  /** 0 for existing buildings, 1 for new ones. */
  nieuwbouw?: FilterOption[];
  /** Empty, or the lower and the upper bound. */
  huurprijs?: RentBound[];
}

export type FilterListName = keyof FilterLists;
export type FilterListOption = NonNullable<FilterLists[FilterListName]>[number];

/** What can be searched beside dwellings. */
export type ExtraCategory = 'parkingStorage' | 'officeSpace';

export interface FilterState {
  lists: FilterLists;
  additionalCategories: ExtraCategory[];
}

import type { TFunction } from 'i18next';
import type { FilterConfigurationRentEntry } from '@/housing/portal/portalConfiguration';
import { DwellingTypeCategorie } from '@/housing/records/advertentie';
import type {
  FilterOption,
  LocatieOption,
  WoningTypeOption,
  ZoekprofielOptions,
} from '@/housing/records/zoekprofiel';
import type { FilterListName, RentBound } from './filterState';

export enum FilterType {
  /** A list of check boxes. */
  CHECKBOX = 0,
  /** A widget of its own. */
  TEMPLATE = 1,
}

/** The kind of offer that a filter is about. */
export enum FilterCategory {
  GENERAL = 'general',
  DWELLING = 'dwelling',
  PARKING_STORAGE = 'parkingStorage',
  OFFICE_SPACE = 'officeSpace',
}

export interface FilterConfiguration<Option = FilterOption | LocatieOption | RentBound> {
  /** The list of the filter state that holds what is chosen. */
  zoekprofielName: FilterListName;
  title: string;
  icon: string;
  type: FilterType;
  category: FilterCategory;
  options: Option[];
}

export interface ModelOption extends FilterOption {
  /** A translation key; not every model has a text. */
  description: string;
}

/** In euros. Without bounds the portal sets none, or the rent can't be filtered at all. */
export interface RentBounds {
  min?: number | null;
  max?: number | null;
}

/** Every filter, in the order of the app. The three of types share the list "woningTypes". */
export interface FilterConfigurations {
  locaties: FilterConfiguration<LocatieOption>;
  modelCategorieen: FilterConfiguration<ModelOption>;
  doelgroepen: FilterConfiguration<FilterOption>;
  nieuwbouw: FilterConfiguration<FilterOption>;
  huurprijs: FilterConfiguration<RentBound> & { config: RentBounds };
  woningsoorten: FilterConfiguration<FilterOption>;
  slaapkamers: FilterConfiguration<FilterOption>;
  dwellingTypes: FilterConfiguration<WoningTypeOption>;
  parkingStorageTypes: FilterConfiguration<WoningTypeOption>;
  officeSpaceTypes: FilterConfiguration<WoningTypeOption>;
}

export type FilterKey = keyof FilterConfigurations;

const createRentFilter = (
  { huurprijsActief }: ZoekprofielOptions,
  rentEntries: FilterConfigurationRentEntry[],
): { config: RentBounds; options: RentBound[] } => {
  const entry = rentEntries.find(({ zoekprofielName }) => zoekprofielName === 'huurprijs');
  if (!huurprijsActief || !entry) return { config: {}, options: [] };
  const { minValue, maxValue, defaultValue } = entry;
  return {
    config: { min: minValue, max: maxValue },
    options: defaultValue?.slice(0, 2).map((naam, id) => ({ id, naam })) ?? [],
  };
};

/** The filters that the customer offers, with titles in the language of the app. */
export const createFilterConfigurations = (
  options: ZoekprofielOptions,
  rentEntries: FilterConfigurationRentEntry[],
  t: TFunction,
): FilterConfigurations => {
  const checkboxes = { type: FilterType.CHECKBOX, category: FilterCategory.GENERAL };
  const ofDwellings = { type: FilterType.CHECKBOX, category: FilterCategory.DWELLING };
  const template = { type: FilterType.TEMPLATE, category: FilterCategory.GENERAL };
  const typesOf = (kind: DwellingTypeCategorie) => ({
    ...checkboxes,
    zoekprofielName: 'woningTypes' as const,
    options: options.woningTypes?.filter(({ categorie }) => categorie === kind) ?? [],
  });

  return {
    locaties: {
      ...template,
      zoekprofielName: 'locaties',
      title: t('LocatieFilterTitle'),
      icon: 'location_on',
      options: options.locaties ?? [],
    },
    modelCategorieen: {
      ...checkboxes,
      zoekprofielName: 'modelCategorieen',
      title: t('ModelFilterTitle'),
      icon: 'format_list_numbered',
      options: (options.modelCategorieen ?? []).map((option) => ({
        ...option,
        description: `${option.code?.toLowerCase() ?? ''}filteroptiondescription`,
      })),
    },
    doelgroepen: {
      ...ofDwellings,
      zoekprofielName: 'doelgroepen',
      title: t('DoelgroepFilterTitle'),
      icon: 'groups',
      options: options.doelgroepen ?? [],
    },
    nieuwbouw: {
      ...ofDwellings,
      zoekprofielName: 'nieuwbouw',
      title: t('nieuwbouwfiltertitle'),
      icon: 'precision_manufacturing',
      options: options.nieuwbouwActief
        ? [
            { id: 0, naam: t('bestaandebouw') },
            { id: 1, naam: t('nieuwbouw') },
          ]
        : [],
    },
    huurprijs: {
      ...template,
      ...createRentFilter(options, rentEntries),
      zoekprofielName: 'huurprijs',
      title: t('huurprijsFilterTitle'),
      icon: 'euro',
    },
    woningsoorten: {
      ...ofDwellings,
      zoekprofielName: 'woningsoorten',
      title: t('Woningsoortfiltertitle'),
      icon: 'home_work',
      options: options.woningsoorten ?? [],
    },
    slaapkamers: {
      ...ofDwellings,
      zoekprofielName: 'slaapkamers',
      title: t('AantalkamersFilterTitle'),
      icon: 'hotel',
      options: options.slaapkamers ?? [],
    },
    dwellingTypes: {
      ...typesOf(DwellingTypeCategorie.WONING),
      title: t('WoningtypeFilterTitle'),
      icon: 'home',
    },
    parkingStorageTypes: {
      ...typesOf(DwellingTypeCategorie.VOOR_VOERTUIG),
      title: t('filterPage.categoryTypes.parkingStorageType'),
      icon: 'local_parking',
    },
    officeSpaceTypes: {
      ...typesOf(DwellingTypeCategorie.BEDRIJFSRUIMTE),
      title: t('filterPage.categoryTypes.officeSpaceType'),
      icon: 'store',
    },
  };
};

import type { FilterConfigurationRentEntry } from '@/housing/portal/portalConfiguration';
import { DwellingTypeCategorie } from '@/housing/records/advertentie';
import type { ZoekprofielOptions } from '@/housing/records/zoekprofiel';
import {
  type Choice,
  FilterCategory,
  type FilterConfiguration,
  type FilterConfigurations,
  type FilterKey,
  FilterType,
  type RentBounds,
} from './model';

/** The portal's name of each filter. */
export const FilterConfigurationZoekprofielName: Partial<Record<string, FilterKey | 'woningTypes'>> = {
  locatie: 'locaties',
  doelgroepen: 'doelgroepen',
  modelCategories: 'modelCategorieen',
  sleepingrooms: 'slaapkamers',
  woningsoorten: 'woningsoorten',
  dwellingtypesWoningen: 'woningTypes',
  huurprijs: 'huurprijs',
};

const rentFilter = (rent: FilterConfigurationRentEntry | undefined) => ({
  config: { min: rent?.minValue, max: rent?.maxValue } satisfies RentBounds,
  options: rent?.defaultValue?.map((naam, id): Choice => ({ id, naam })) ?? [],
});

const checkboxes = (
  zoekprofielName: FilterConfiguration['zoekprofielName'],
  title: string,
  icon: string,
  category: FilterCategory,
  options: Choice[] = [],
): FilterConfiguration => ({ zoekprofielName, title, icon, type: FilterType.CHECKBOX, category, options });

/** The ten filters, from what the back end can search for and what the portal says about them. */
export const createFilterConfigurations = (
  options: ZoekprofielOptions,
  portalEntries: FilterConfigurationRentEntry[],
  t: (key: string) => string,
): FilterConfigurations => {
  const { GENERAL, DWELLING } = FilterCategory;
  const typesOf = (categorie: DwellingTypeCategorie) =>
    options.woningTypes?.filter((type) => type.categorie === categorie);
  const rentEntry = portalEntries.find(({ zoekprofielName }) => zoekprofielName === 'huurprijs');

  return {
    locaties: {
      zoekprofielName: 'locaties',
      title: t('LocatieFilterTitle'),
      icon: 'location_on',
      type: FilterType.TEMPLATE,
      category: GENERAL,
      options: options.locaties ?? [],
    },
    modelCategorieen: checkboxes(
      'modelCategorieen',
      t('ModelFilterTitle'),
      'format_list_numbered',
      GENERAL,
      options.modelCategorieen?.map((model) => ({
        ...model,
        description: `${model.code?.toLowerCase()}filteroptiondescription`,
      })),
    ),
    doelgroepen: checkboxes(
      'doelgroepen',
      t('DoelgroepFilterTitle'),
      'groups',
      DWELLING,
      options.doelgroepen,
    ),
    nieuwbouw: checkboxes(
      'nieuwbouw',
      t('nieuwbouwfiltertitle'),
      'precision_manufacturing',
      DWELLING,
      options.nieuwbouwActief
        ? [
            { id: 0, naam: t('bestaandebouw') },
            { id: 1, naam: t('nieuwbouw') },
          ]
        : [],
    ),
    huurprijs: {
      zoekprofielName: 'huurprijs',
      title: t('huurprijsFilterTitle'),
      icon: 'euro',
      type: FilterType.TEMPLATE,
      category: GENERAL,
      ...(options.huurprijsActief ? rentFilter(rentEntry) : { config: {}, options: [] }),
    },
    woningsoorten: checkboxes(
      'woningsoorten',
      t('Woningsoortfiltertitle'),
      'home_work',
      DWELLING,
      options.woningsoorten,
    ),
    slaapkamers: checkboxes(
      'slaapkamers',
      t('AantalkamersFilterTitle'),
      'hotel',
      DWELLING,
      options.slaapkamers,
    ),
    dwellingTypes: checkboxes(
      'woningTypes',
      t('WoningtypeFilterTitle'),
      'home',
      GENERAL,
      typesOf(DwellingTypeCategorie.WONING),
    ),
    parkingStorageTypes: checkboxes(
      'woningTypes',
      t('filterPage.categoryTypes.parkingStorageType'),
      'local_parking',
      GENERAL,
      typesOf(DwellingTypeCategorie.VOOR_VOERTUIG),
    ),
    officeSpaceTypes: checkboxes(
      'woningTypes',
      t('filterPage.categoryTypes.officeSpaceType'),
      'store',
      GENERAL,
      typesOf(DwellingTypeCategorie.BEDRIJFSRUIMTE),
    ),
  };
};

/*
 * Builds a configuration for each filter definition by joining its fixed properties with the
 * options of the back end and, for the rent, the bounds of the portal. A filter without options
 * stays in the result with an empty list, so readers can count on every key.
 */
import type { FilterConfigurationRentEntry } from '@/housing/portal/portalConfiguration';
import { DwellingTypeCategorie } from '@/housing/records/advertentie';
import type { LocatieOption, ZoekprofielOptions } from '@/housing/records/zoekprofiel';
import { type FilterKey, FilterType, filterEntries } from './filterDefinitions';
import type { Choice, FilterConfigurations, RentBounds } from './model';

/** The filters, from what the back end can search for and what the portal says about them. */
export const createFilterConfigurations = (
  options: ZoekprofielOptions,
  portalEntries: FilterConfigurationRentEntry[],
  t: (key: string) => string,
): FilterConfigurations => {
  // The three filters by type share one list of the back end, and each takes its own category from
  // it.
  const typesOf = (categorie: DwellingTypeCategorie) =>
    options.woningTypes.filter((type) => type.categorie === categorie);
  // Both the options and the bounds of the rent come from this entry, so switching the rent off
  // empties both.
  const rent = options.huurprijsActief
    ? portalEntries.find(({ zoekprofielName }) => zoekprofielName === 'huurprijs')
    : undefined;

  const optionsOf = (key: FilterKey): (Choice | LocatieOption)[] | undefined => {
    switch (key) {
      case 'modelCategorieen':
        return options.modelCategorieen.map((model) => ({
          ...model,
          description: `${model.code?.toLowerCase()}filteroptiondescription`,
        }));
      case 'nieuwbouw':
        return options.nieuwbouwActief
          ? ['bestaandebouw', 'nieuwbouw'].map((naam, id) => ({ id, naam: t(naam) }))
          : [];
      case 'huurprijs':
        // A default of 200 and 900 becomes id 0 with 200 and id 1 with 900; the id tells which end
        // of the range it is.
        return rent?.defaultValue?.map((naam, id) => ({ id, naam }));
      case 'dwellingTypes':
        return typesOf(DwellingTypeCategorie.WONING);
      case 'parkingStorageTypes':
        return typesOf(DwellingTypeCategorie.VOOR_VOERTUIG);
      case 'officeSpaceTypes':
        return typesOf(DwellingTypeCategorie.BEDRIJFSRUIMTE);
      default:
        // For filters whose key is also a field of the options, such as `locaties`. Any other
        // filter needs a case above.
        return options[key];
    }
  };
  const config: RentBounds = rent ? { min: rent.minValue, max: rent.maxValue } : {};
  return Object.fromEntries(
    filterEntries.map(([key, { listName, title, icon, category, type = FilterType.CHECKBOX }]) => [
      key,
      {
        zoekprofielName: listName ?? key,
        title: t(title),
        icon,
        category,
        type,
        options: optionsOf(key) ?? [],
        ...(key === 'huurprijs' && { config }),
      },
    ]),
  ) as unknown as FilterConfigurations;
};

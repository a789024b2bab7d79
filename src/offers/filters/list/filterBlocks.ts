import type { LocatieOption } from '@/housing/records/zoekprofiel';
import { type FilterKey, FilterType } from '../filterDefinitions';
import type { Choice, ExtraCategory, FilterConfiguration, FilterConfigurations, FilterLists } from '../model';

type Option = Choice | LocatieOption;

/** A filter with what there is to choose and what is chosen. */
export interface FilterRow {
  key: FilterKey;
  visibleOptions: Option[];
  selectedOptions: Option[];
}

export const getVisibleOptions = ({ options }: FilterConfiguration<Option>) =>
  options.filter((option) => !('hidden' in option && option.hidden));

const toRow = (key: FilterKey, configurations: FilterConfigurations, lists: FilterLists): FilterRow => {
  const configuration: FilterConfiguration<Option> = configurations[key];
  const visibleOptions = getVisibleOptions(configuration);
  const chosen: Option[] = lists[configuration.zoekprofielName] ?? [];
  // Places of any level can be chosen, and any two amounts. Other choices are called as in the language of now.
  const selectedOptions =
    configuration.type === FilterType.TEMPLATE
      ? chosen
      : chosen.flatMap(({ id }) => visibleOptions.find((option) => option.id === id) ?? []);
  return { key, visibleOptions, selectedOptions };
};

interface Sources {
  configurations: FilterConfigurations | null;
  lists: FilterLists | null | undefined;
  savedCategories?: ExtraCategory[];
  /** Shows a saved profile: only what is in it. */
  isProfile: boolean;
}

export const getFiltersInBlock = (
  keys: FilterKey[],
  { configurations, lists, savedCategories = [], isProfile }: Sources,
): FilterRow[] => {
  if (!configurations) return [];
  return keys
    .map((key) => toRow(key, configurations, lists ?? {}))
    .filter(
      ({ key, selectedOptions }) =>
        selectedOptions.length > 0 ||
        savedCategories.some((category) => category === key.replace('Types', '')) ||
        (!isProfile && configurations[key].options.length > 0),
    );
};

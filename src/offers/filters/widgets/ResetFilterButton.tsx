/*
 * Offers a button that clears one filter, and disables it when that filter has no choice. What
 * counts as the filter's choice comes from the store and the configurations together. Clearing
 * takes one of three ways: one place out of the tree, only the filter's own dwelling types, or the
 * whole list.
 */
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import type { LocatieOption } from '@/housing/records/zoekprofiel';
import { focusTitle } from '@/shell/routing/pageFocus';
import type { FilterKey } from '../filterDefinitions';
import {
  overwriteFilterStateList,
  removeFilterStateListOption,
  resetFilterStateList,
  selectFilters,
} from '../filtersSlice';
import { chooseLocation } from '../location/chooseLocation';
import { LocationFilterModel } from '../locationFilterModel';
import type { FilterConfigurations, FilterState } from '../model';
import { useFilterConfigurations } from '../useFilterConfigurations';

/**
 * Gives the choices that belong to this filter, or none while the configurations are missing.
 * Several filters can share the list woningTypes, so only the ids among this filter's own options
 * count there; other lists are taken whole.
 */
const getSelection = (
  { lists }: FilterState,
  key: FilterKey,
  configurations: FilterConfigurations | null,
) => {
  const configuration = configurations?.[key];
  if (!configuration) return [];
  const { zoekprofielName, options } = configuration;
  const list = lists[zoekprofielName] ?? [];
  return zoekprofielName === 'woningTypes'
    ? list.filter(({ id }) => options.some((option) => option.id === id))
    : list;
};

interface ResetFilterButtonProps {
  filterName: FilterKey;
  /** Clears only what is chosen in this place. */
  locatie?: LocatieOption;
}

/** Clears one filter. */
export const ResetFilterButton = ({ filterName, locatie }: ResetFilterButtonProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const filters = useAppSelector(selectFilters);
  const configurations = useFilterConfigurations();
  const selection = getSelection(filters, filterName, configurations);

  const reset = ({ target }: Event) => {
    if (!configurations) return;
    // Nothing is left to clear: the keyboard goes on from the filter's name.
    focusTitle((target as Element).closest('.modal-page')!);
    const listName = configurations[filterName].zoekprofielName;
    if (listName === 'locaties' && locatie) {
      const tree = new LocationFilterModel(configurations.locaties.options);
      // Works out the choice of places as it is once this place is no longer chosen, then replaces
      // the list in one go.
      const { selection: options } = chooseLocation(filters.lists.locaties ?? [], locatie, false, tree);
      dispatch(overwriteFilterStateList({ filterName: listName, options }));
    } else if (listName === 'woningTypes') {
      // Removes the options one by one: a reset of the shared list would also wipe the types
      // chosen in other filters.
      for (const option of selection) dispatch(removeFilterStateListOption({ filterName: listName, option }));
    } else dispatch(resetFilterStateList(listName));
  };
  return (
    <VoxButton variant="text" disabled={selection.length === 0} onVoxClick={reset}>
      {t('offerList.filter.delete')}
    </VoxButton>
  );
};

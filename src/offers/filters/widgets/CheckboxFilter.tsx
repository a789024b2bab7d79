/*
 * Shows the options of one list filter as check boxes and keeps the ticks in the store. The
 * configuration supplies the options and the name of the list, and each change dispatches one
 * addition or removal. The boxes hold no state of their own: they are drawn from the list again
 * after it changes.
 */
import { VoxCheckbox } from 'vox-design-system/react';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { HousingIcon } from '@/housing/icons/HousingIcon';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import type { FilterKey } from '../filterDefinitions';
import { addFilterStateListOption, removeFilterStateListOption, selectFilters } from '../filtersSlice';
import type { Choice } from '../model';
import { useFilterConfiguration } from '../useFilterConfigurations';
import './widgets.css';

/**
 * Places are left out, as they form a tree and not a flat list of options.
 */
export type ListFilterKey = Exclude<FilterKey, 'locaties'>;

/** A check box for each choice of a filter. */
export const CheckboxFilter = ({ filterName }: { filterName: ListFilterKey }) => {
  const dispatch = useAppDispatch();
  const configuration = useFilterConfiguration(filterName);
  const { lists } = useAppSelector(selectFilters);
  if (!configuration) return null;

  // The list in the store goes by the profile's name, which can differ from filterName; reading
  // and writing must both use listName.
  const { zoekprofielName: listName, options } = configuration;
  // Takes the new state from the box instead of flipping the stored one.
  const toggle = (option: Choice, isChecked: boolean) => {
    const change = isChecked ? addFilterStateListOption : removeFilterStateListOption;
    dispatch(change({ filterName: listName, option }));
  };
  return (
    <div className="checkbox-filter">
      {options
        .filter(({ hidden }) => !hidden)
        .map((option) => (
          <div key={option.id}>
            <VoxCheckbox
              checked={lists[listName]?.some(({ id }) => id === option.id) ?? false}
              onVoxChange={({ target }) => toggle(option, (target as HTMLVoxCheckboxElement).checked)}
            >
              {option.naam}
              {option.icon && (
                <HousingIcon name={option.icon} className="vox-color-primary vox-margin-left-2" />
              )}
            </VoxCheckbox>
            {option.description && (
              <HtmlTranslation code={option.description} className="checkbox-filter__description" />
            )}
          </div>
        ))}
    </div>
  );
};

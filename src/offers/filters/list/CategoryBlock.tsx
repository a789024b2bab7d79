/*
 * Shows the filter block of one extra category, with a switch that turns the category on or off
 * outside a profile. The switch dispatches to the filters slice, and its position is read back
 * from there, so the store decides what is shown. Only the wish to scroll is kept in the component
 * itself.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxSwitch } from 'vox-design-system/react';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { useScrollIntoView } from '@/shell/scroll/useScrollIntoView';
import {
  addFilterStateCategory,
  removeFilterStateCategory,
  removeFilterStateListOption,
  selectFilters,
} from '../filtersSlice';
import type { ExtraCategory } from '../model';
import { useFilterConfiguration } from '../useFilterConfigurations';
import { FilterBlock } from './FilterBlock';
import type { FilterRow } from './filterBlocks';

interface CategoryBlockProps {
  category: ExtraCategory;
  blockData: FilterRow[];
  typeCount: number;
  isProfile: boolean;
}

/**
 * Defined outside the component so that each render passes the same object.
 */
const atTheEnd = { block: 'end' } as const;

/** Offers of another kind than dwellings: on or off, and which types of them. */
export const CategoryBlock = ({ category, blockData, typeCount, isProfile }: CategoryBlockProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isActive = useAppSelector((state) => selectFilters(state).additionalCategories.includes(category));
  // The category name leads to its configuration, as parkingStorage does to parkingStorageTypes.
  // Without one there are no types to drop.
  const types = useFilterConfiguration(`${category}Types`)?.options ?? [];
  const block = useRef<HTMLDivElement>(null);
  // Starts as false even if the category is already on, so only a turn of the switch asks for
  // scrolling.
  const [wasTurnedOn, setTurnedOn] = useState(false);
  useScrollIntoView(wasTurnedOn, block, atTheEnd);

  const turn = (isOn: boolean) => {
    setTurnedOn(isOn);
    if (isOn) {
      dispatch(addFilterStateCategory(category));
      return;
    }
    dispatch(removeFilterStateCategory(category));
    // A chosen type counts in the search even when its category is off, so the types have to go
    // along with the category.
    for (const option of types) dispatch(removeFilterStateListOption({ filterName: 'woningTypes', option }));
  };
  const title = t(`filterPage.categories.${category}`);
  return (
    <FilterBlock
      ref={block}
      title={title}
      blockData={blockData}
      isProfile={isProfile}
      // With a single type there is nothing to choose besides.
      isCollapsed={isProfile ? undefined : !isActive || typeCount === 1}
    >
      {!isProfile && (
        <VoxSwitch
          checked={isActive}
          inputAria={{ label: title }}
          onVoxChange={({ target }) => turn((target as HTMLVoxSwitchElement).checked)}
        />
      )}
    </FilterBlock>
  );
};

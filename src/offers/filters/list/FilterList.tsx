/*
 * Lays out the filters in blocks, fed either by the choices in the store or by a saved profile
 * that is passed in. The keys of each block go through getFiltersInBlock, which drops filters with
 * nothing to show, and the rows that remain go to a block component. The number of visible parking
 * and office types decides between one untitled block and a layout with headings.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/app/store/hooks';
import { type FilterKey, filterBlocks } from '../filterDefinitions';
import { selectFilters } from '../filtersSlice';
import { useFilterConfigurations } from '../useFilterConfigurations';
import { useSavedZoekprofiel } from '../useSavedZoekprofiel';
import type { AppZoekprofiel } from '../zoekprofielMapping';
import { CategoryBlock } from './CategoryBlock';
import { FilterBlock } from './FilterBlock';
import { getFiltersInBlock, getVisibleOptions } from './filterBlocks';

interface FilterListProps {
  /** Shows this saved profile, to read only, in place of the filters in use. */
  zoekprofiel?: AppZoekprofiel;
  /**
   * Drawn when no block has a row. While the configurations are not there yet, nothing is drawn,
   * not even this.
   */
  noResultsView?: ReactNode;
}

/** All filters, with what is chosen in each. */
export const FilterList = ({ zoekprofiel, noResultsView = null }: FilterListProps) => {
  const { t } = useTranslation();
  const { lists } = useAppSelector(selectFilters);
  const { data: saved } = useSavedZoekprofiel();
  const configurations = useFilterConfigurations();
  if (!configurations) return null;
  const isProfile = !!zoekprofiel;

  // A given profile goes before the lists in the store, but the extra categories come from the
  // saved profile in both cases. Such a category keeps its types filter in the list even when no
  // type is chosen.
  const rowsOf = (block: FilterKey[]) =>
    getFiltersInBlock(block, {
      configurations,
      lists: zoekprofiel ?? lists,
      savedCategories: saved?.additionalCategories,
      isProfile,
    });
  // Counts what is on offer, not what is chosen: 2 parking types and 0 office types give the
  // layout with headings, without an office block.
  const parkingCount = getVisibleOptions(configurations.parkingStorageTypes).length;
  const officeCount = getVisibleOptions(configurations.officeSpaceTypes).length;
  // Follows the order in which filterBlocks is written, which is also the order of the rows in the
  // untitled block.
  const allRows = Object.values(filterBlocks).flatMap(rowsOf);
  if (allRows.length === 0) return noResultsView;
  if (parkingCount + officeCount === 0) return <FilterBlock blockData={allRows} isProfile={isProfile} />;

  return (
    <>
      <FilterBlock
        title={t('filterPage.categories.general')}
        blockData={rowsOf(filterBlocks.general)}
        isProfile={isProfile}
      />
      <FilterBlock
        title={t('filterPage.categories.dwelling')}
        blockData={rowsOf(filterBlocks.dwelling)}
        isProfile={isProfile}
      />
      {parkingCount > 0 && (
        <CategoryBlock
          category="parkingStorage"
          blockData={rowsOf(filterBlocks.parkingStorage)}
          typeCount={parkingCount}
          isProfile={isProfile}
        />
      )}
      {officeCount > 0 && (
        <CategoryBlock
          category="officeSpace"
          blockData={rowsOf(filterBlocks.officeSpace)}
          typeCount={officeCount}
          isProfile={isProfile}
        />
      )}
    </>
  );
};

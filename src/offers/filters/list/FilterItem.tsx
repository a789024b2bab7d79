/*
 * Draws one filter as a pressable row that opens the page of its key. Title and icon come from the
 * configuration, while the second line comes from the row itself: the chosen options if there are
 * any, otherwise an example of what can be chosen.
 */
import { useTranslation } from 'react-i18next';
import { VoxIcon, VoxItem } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import { useFilterConfiguration } from '../useFilterConfigurations';
import type { FilterRow } from './filterBlocks';
import { getChosenPreview, getExamplePreview } from './previews';
import './filterList.css';

/** Leads to the page of a filter. */
export const FilterItem = ({ row }: { row: FilterRow }) => {
  const { t } = useTranslation();
  const configuration = useFilterConfiguration(row.key);
  // Stands after the hooks, since React needs the same hooks in the same order on each render.
  if (!configuration) return null;
  // A stored type that toRow could not match to a visible option is not in selectedOptions, so a
  // row with only such choices shows its example.
  const isActive = row.selectedOptions.length > 0;
  return (
    <VoxItem
      activatedState
      className="filter-item"
      onVoxClick={() => historyRef.current.push(`/offers/filters/${row.key}`)}
    >
      <span
        slot="content-start"
        className={`filter-icon ${isActive ? 'filter-icon--success' : ''}`.trimEnd()}
      >
        <VoxIcon name={configuration.icon} size={4} />
      </span>
      <span slot="primary-text" className="vox-headline-sm">
        {configuration.title}
      </span>
      <span slot="secondary-text" className={`vox-caption ${isActive ? 'vox-color-base' : 'filter-example'}`}>
        {isActive ? getChosenPreview(t, row) : getExamplePreview(t, row)}
      </span>
      <VoxIcon slot="content-end" name="navigate_next" className="vox-color-primary" />
    </VoxItem>
  );
};

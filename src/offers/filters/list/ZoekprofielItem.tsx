/*
 * Draws one filter of a saved profile as a title with the chosen names, without a way to change
 * them. The text goes with the ref of its collapsible to useIsCollapsingNeeded, and that answer
 * decides whether a press does anything, whether the row has an expanded state and whether the
 * arrow is drawn.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxCollapsible, VoxIcon, VoxItem } from 'vox-design-system/react';
import { useIsCollapsingNeeded } from '@/shell/ui/useIsCollapsingNeeded';
import { useFilterConfiguration } from '../useFilterConfigurations';
import type { FilterRow } from './filterBlocks';
import { getRentPreview } from './previews';
import './filterList.css';

/** What the saved profile asks for; a long answer can be opened. */
export const ZoekprofielItem = ({ row: { key, selectedOptions } }: { row: FilterRow }) => {
  const { t } = useTranslation();
  const configuration = useFilterConfiguration(key);
  const collapsible = useRef<HTMLVoxCollapsibleElement>(null);
  const [isOpen, setOpen] = useState(false);

  // An empty choice joins to an empty string, which gives way to the text for no preference. That
  // happens to a filter that is listed only for its extra category.
  const names = selectedOptions.map(({ naam }) => naam).join(', ') || t('filterPage.noPreference');
  // Rent holds a lower and an upper amount, which read as a range and not as a list. Without
  // amounts it keeps the text for no preference.
  const text = key === 'huurprijs' && selectedOptions.length ? getRentPreview(t, selectedOptions) : names;

  // Has to run before the early return below, or the number of hooks would differ between renders.
  const isLong = useIsCollapsingNeeded(collapsible, text);

  if (!configuration) return null;
  return (
    <VoxItem
      className="profile-item"
      activatedState={isLong}
      expanded={isLong ? isOpen : undefined}
      onVoxClick={() => isLong && setOpen(!isOpen)}
    >
      <span slot="content-start" className="filter-icon filter-icon--success">
        <VoxIcon name={configuration.icon} size={4} />
      </span>
      <span slot="primary-text">{configuration.title}</span>
      <VoxCollapsible ref={collapsible} slot="secondary-text" minLines={1} open={isOpen}>
        {text}
      </VoxCollapsible>
      {isLong && (
        <VoxIcon
          slot="content-end"
          name="keyboard_arrow_up"
          className={`vox-color-primary profile-item__arrow ${isOpen ? '' : 'profile-item__arrow--closed'}`}
        />
      )}
    </VoxItem>
  );
};

/*
 * Draws one group of filter rows, with an optional heading above and a divider before, between and
 * after the rows. The same frame serves filters in use, whose rows lead to a page, and a saved
 * profile, whose rows are only read; isProfile picks the row component and leaves out the thick
 * divider at the end.
 */
import { Fragment, type ReactNode, type Ref } from 'react';
import { VoxCollapsible, VoxDivider } from 'vox-design-system/react';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import { FilterItem } from './FilterItem';
import type { FilterRow } from './filterBlocks';
import { ZoekprofielItem } from './ZoekprofielItem';
import './filterList.css';

interface FilterBlockProps {
  title?: string;
  blockData: FilterRow[];
  /** Given for a block that can close. */
  isCollapsed?: boolean;
  /** Shows the saved profile, to read only. */
  isProfile?: boolean;
  /** Beside the heading. */
  children?: ReactNode;
  ref?: Ref<HTMLDivElement>;
}

/** Filters that belong together. */
export const FilterBlock = ({
  title,
  blockData,
  isCollapsed,
  isProfile = false,
  children,
  ref,
}: FilterBlockProps) => {
  // Leaves no heading or divider behind for an empty block, so callers can pass rows without
  // checking them.
  if (blockData.length === 0) return null;
  const Item = isProfile ? ZoekprofielItem : FilterItem;
  // Placed below either bare or in the collapsible: undefined for isCollapsed gives bare rows,
  // while false gives a collapsible that stands open.
  const rows = (
    <>
      <VoxDivider className="vox-margin-0" />
      {blockData.map((row) => (
        <Fragment key={row.key}>
          <Item row={row} />
          <VoxDivider className="vox-margin-0" />
        </Fragment>
      ))}
    </>
  );
  return (
    <div ref={ref}>
      {title && (
        <div className="filter-heading">
          <h2 className="vox-headline-sm vox-margin-0">{title}</h2>
          {children}
        </div>
      )}
      {isCollapsed === undefined ? rows : <VoxCollapsible open={!isCollapsed}>{rows}</VoxCollapsible>}
      {!isProfile && <VariableHeightDivider dividerHeight={3} />}
    </div>
  );
};

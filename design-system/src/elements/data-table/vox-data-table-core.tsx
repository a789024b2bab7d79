/*
 * Renders the table and keeps its slotted rows and header row in agreement by writing their props.
 * Before a render it works out whether some row has a box or actions that stay in view, and gives
 * rows without them matching room. Events from rows, header row and header cells bubble up to it;
 * it adjusts the neighbours and reports a change of the whole table. Rows added or removed reach
 * it through a MutationObserver.
 */
import { Component, Element, Event, type EventEmitter, forceUpdate, h, Listen, Method } from '@stencil/core';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { hasSlot } from '../../helpers/slotted';
import { parseSpecialBooleanProp } from '../../helpers/specialBooleanProp';
import type { ColumnSort, RowId } from './model';

type Row = HTMLVoxDataTableRowElement;

/**
 * Compared with true because "spacing" is truthy too but stands for an empty cell.
 */
const hasBox = ({ selectable }: Row) => parseSpecialBooleanProp(selectable) === true;

/** The table itself: it knows which rows are selected and which column is sorted. */
@Component({ tag: 'vox-data-table-core', styleUrl: 'vox-data-table-core.scss', shadow: true })
export class VoxDataTableCore {
  private observer?: MutationObserver;
  private lastSelectedRowId: RowId | null = null;

  @Element() host: HTMLVoxDataTableCoreElement;

  @Event() voxSelectionChange: EventEmitter<void>;

  /** The sorted column, or nulls when no column is. */
  @Event() voxSortChange: EventEmitter<ColumnSort | { columnId: null; sort: null }>;

  @Method()
  async getSelectedRows(): Promise<RowId[]> {
    // A selectable row without an id makes the call fail even when it is not selected. The result
    // below also has selected rows that are disabled or have no box.
    const nameless = this.selectableRows.filter(({ rowId }) => rowId === undefined || rowId === null);
    if (nameless.length > 0) {
      throw new Error(
        `vox-data-table-core: method 'getSelectedRows' was called but ${nameless.length} selectable row(s) have no 'row-id' set`,
      );
    }
    return this.rows.filter(({ selected }) => selected).map(({ rowId }) => rowId);
  }

  connectedCallback() {
    this.observer = createMutationObserver(this.host, () => this.followRows(), { childList: true });
  }

  disconnectedCallback() {
    this.observer?.disconnect();
  }

  componentWillRender() {
    this.updateRowProperties();
    this.handleRowActionsVisibilityChange();
  }

  /** Once for all rows that change together. */
  @Listen('voxRowSelectableChange')
  followRows() {
    forceUpdate(this.host);
  }

  @Listen('voxRowSelectionChange')
  onRowSelectionChange({ target, detail }: CustomEvent<{ shiftKey: boolean }>) {
    const row = target as Row;
    // Has to come before lastSelectedRowId is overwritten, as that is the other end of the range.
    if (detail.shiftKey) this.selectRange(row);
    this.lastSelectedRowId = row.rowId;
    this.voxSelectionChange.emit();
    this.updateRowProperties();
  }

  @Listen('voxBulkSelectionChange')
  onBulkSelectionChange() {
    // The header row sets bulkSelected before it sends the event. Disabled rows keep their state.
    const selected = this.headerRow?.bulkSelected === true;
    for (const row of this.selectableRows) row.selected = selected;
    this.voxSelectionChange.emit();
  }

  @Listen('voxRowActionsVisibilityChange')
  handleRowActionsVisibilityChange() {
    const { headerRow, rows } = this;
    const hasColumn = rows.some(({ actionsVisibility }) => actionsVisibility === 'always');
    if (headerRow) headerRow.actionsSpacing = hasColumn;
    for (const row of rows) row.actionsSpacing = hasColumn && !hasSlot(row, 'actions');
  }

  @Listen('voxColumnSortChange')
  onColumnSortChange(event: CustomEvent<ColumnSort>) {
    event.stopPropagation();
    for (const cell of this.host.querySelectorAll('vox-data-table-header-cell')) {
      // Another sorted column goes back to true, sortable but not sorted. That sends no event, so
      // one press gives one report.
      if (cell !== event.target && parseSpecialBooleanProp(cell.sortable) !== false) cell.sortable = true;
    }
    this.voxSortChange.emit(event.detail.sort === 'none' ? { columnId: null, sort: null } : event.detail);
  }

  private get headerRow() {
    return this.host.querySelector('vox-data-table-header-row');
  }

  private get rows() {
    return Array.from(this.host.querySelectorAll('vox-data-table-row'));
  }

  private get selectableRows() {
    return this.rows.filter((row) => !row.disabled && hasBox(row));
  }

  /** From the row toggled before to this one, they all become what this one is. */
  private selectRange(row: Row) {
    const rows = this.selectableRows;
    // With rows a, b, c and f selectable, b toggled before and f now, the ends are 3 and 1, and
    // slice(1, 4) covers b, c and f. Before any toggle, or when the earlier row is gone or
    // disabled, an end is -1 and no neighbour changes.
    const ends = [
      rows.indexOf(row),
      rows.findIndex(({ rowId }) => String(rowId) === String(this.lastSelectedRowId)),
    ];
    if (ends.includes(-1)) return;
    for (const between of rows.slice(Math.min(...ends), Math.max(...ends) + 1)) {
      between.selected = row.selected;
    }
  }

  /** The box above all boxes, and room under it in rows without one. */
  private updateRowProperties() {
    const { headerRow, rows, selectableRows } = this;
    const isSelectable = rows.some(hasBox);
    // Goes on when the last box has just disappeared, since the header box and the spacing still
    // have to be cleared.
    if (!isSelectable && !headerRow?.bulkSelectable) return;
    if (headerRow) {
      const count = selectableRows.filter(({ selected }) => selected).length;
      headerRow.bulkSelectable = isSelectable;
      // Of three selectable rows, none selected gives false, one gives "indeterminate" and three
      // give true.
      headerRow.bulkSelected = count > 0 && (count === selectableRows.length || 'indeterminate');
    }
    const [from, to] = isSelectable ? [false, 'spacing'] : ['spacing', false];
    for (const row of rows) {
      // Changing "spacing" back to false makes the row send voxRowSelectableChange; the render
      // that follows stops at the check above, as bulkSelectable is false by then.
      if (parseSpecialBooleanProp(row.selectable) === from) row.selectable = to;
    }
  }

  render() {
    return (
      <table class="vox-data-table-core">
        {hasSlot(this.host, 'header') && (
          <thead>
            <slot name="header" />
            <tr class="vox-data-table-core__spacer" />
          </thead>
        )}
        <tbody>
          <slot />
        </tbody>
      </table>
    );
  }
}

/*
 * Renders the row of column titles, with a leading cell for the box that selects all rows and a
 * trailing one for actions when the table asks for them. It marks which slotted cells are at the
 * edges, and does so again when cells are added or removed, the window is resized or one of those
 * extra cells comes or goes. A click on the box is stored in bulkSelected and announced; the table
 * does the selecting.
 */
import { Component, Element, Event, type EventEmitter, h, Listen, Prop, Watch } from '@stencil/core';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { localeService } from '../../locales/localeService';

/** The titles of the columns. */
@Component({ tag: 'vox-data-table-header-row', styleUrl: 'vox-data-table-header-row.scss', shadow: true })
export class VoxDataTableHeaderRow {
  private observer?: MutationObserver;

  @Element() host: HTMLVoxDataTableHeaderRowElement;

  /** Has a box that selects all rows. Set by the table, as are the others. */
  @Prop() bulkSelectable: boolean;

  @Prop({ mutable: true }) bulkSelected: boolean | 'indeterminate';

  /** Leaves room for the actions of the rows. */
  @Prop() actionsSpacing: boolean;

  @Event() voxBulkSelectionChange: EventEmitter<void>;

  connectedCallback() {
    this.observer = createMutationObserver(this.host, () => this.updateFirstLastVisibleCells());
  }

  disconnectedCallback() {
    this.observer?.disconnect();
  }

  componentDidLoad() {
    this.updateFirstLastVisibleCells();
  }

  @Watch('bulkSelectable')
  @Watch('actionsSpacing')
  @Listen('resize', { target: 'window' })
  updateFirstLastVisibleCells() {
    // Finds the slotted cells alone; the two in the shadow root carry first or last themselves.
    // With titles name and rent and no extra cells, name is first and rent last; with name hidden,
    // rent is both.
    const cells = Array.from(this.host.querySelectorAll('vox-data-table-header-cell')).filter(
      (cell) => getComputedStyle(cell).display !== 'none',
    );
    for (const cell of cells) {
      cell.first = cell === cells[0] && !this.bulkSelectable;
      cell.last = cell === cells.at(-1) && !this.actionsSpacing;
    }
  }

  private onBulkChange = ({ target }: Event) => {
    // Set before the event, as the table reads it from here. A mixed box is rendered as checked,
    // so a click on it gives false and clears the selection.
    this.bulkSelected = (target as HTMLVoxCheckboxElement).checked;
    this.voxBulkSelectionChange.emit();
  };

  render() {
    return (
      <tr class="vox-data-table-header-row">
        {this.bulkSelectable && (
          <vox-data-table-header-cell first class="vox-data-table-header-row__checkbox-cell">
            <vox-checkbox
              inputAria={{ label: localeService.t('voxDataTable.selectAllLabel') }}
              checked={this.bulkSelected !== false}
              indeterminate={this.bulkSelected === 'indeterminate'}
              onVoxChange={this.onBulkChange}
            />
          </vox-data-table-header-cell>
        )}
        <slot />
        {this.actionsSpacing && (
          <vox-data-table-header-cell last hAlign="end" columnId="actions">
            {'\u00a0'}
            <span class="vox-data-table-header-row__label">
              {localeService.t('voxDataTable.actionsLabel')}
            </span>
          </vox-data-table-header-cell>
        )}
      </tr>
    );
  }
}

/*
 * Renders a column title as a th, with a button inside when the column can be sorted. The sortable
 * prop holds both the ability and the state: false, true for unsorted, "asc" or "desc". A press
 * moves it one step on and sends voxColumnSortChange, after which the table sets other columns
 * back; ordering the rows is left to whoever listens. A search field gets its place when the slot
 * "search" is filled.
 */
import { Component, Element, Event, type EventEmitter, h, Prop, State, Watch } from '@stencil/core';
import { activateOnClickOrKey } from '../../helpers/activateOnClickOrKey';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { hasSlot } from '../../helpers/slotted';
import { parseSpecialBooleanProp } from '../../helpers/specialBooleanProp';
import { localeService } from '../../locales/localeService';
import type { ColumnSort } from './model';

const BLOCK = 'vox-data-table-header-cell';

/**
 * For true and false there is no entry, so aria-sort is left out.
 */
const ariaSorts: Record<string, 'ascending' | 'descending'> = { asc: 'ascending', desc: 'descending' };

/** The title of a column, by which its rows may be sorted. */
@Component({ tag: 'vox-data-table-header-cell', styleUrl: 'vox-data-table-header-cell.scss', shadow: true })
export class VoxDataTableHeaderCell {
  @Element() host: HTMLVoxDataTableHeaderCellElement;

  /** Whether it can be sorted; "asc" or "desc" when it is. */
  @Prop({ mutable: true }) sortable: boolean | string = false;

  /** Names the column in events; sorting needs it. */
  @Prop() columnId?: string;

  /** Shows what is in the slot "search". */
  @Prop() columnSearch: boolean;

  /** Stands at the start. Set by the row, as is the end. */
  @Prop() first: boolean;

  @Prop() last: boolean;

  /** "start", "center" or "end". */
  @Prop() hAlign = 'start';

  /** "start", "center" or "end". */
  @Prop() vAlign = 'center';

  /**
   * Stays null until the search is shown or hidden once, so a column without it starts with
   * neither animation.
   */
  @State() animation: 'show' | 'hide' | null = null;

  @Event() voxColumnSortChange: EventEmitter<ColumnSort>;

  @Watch('columnSearch')
  onColumnSearchChange(isShown: boolean) {
    this.animation = isShown ? 'show' : 'hide';
  }

  @Watch('sortable')
  normaliseSortable() {
    // Sets off this watcher again when the value changes; parsing has to leave its own results as
    // they are, or this would not end.
    this.sortable = parseSpecialBooleanProp(this.sortable);
  }

  componentWillLoad() {
    this.normaliseSortable();
    if (this.columnSearch) this.animation = 'show';
  }

  private toggleSort = () => {
    // Goes from true to "asc", then "desc", then back to true, which is sent as "none".
    if (this.sortable === true) this.sortable = 'asc';
    else this.sortable = this.sortable === 'asc' ? 'desc' : true;
    // The id is how the event names the column, so none is sent without it.
    if (!this.columnId) throw new Error('Column ID must be set when sortable is set to asc or desc');
    const sort = this.sortable === true ? 'none' : (this.sortable as 'asc' | 'desc');
    this.voxColumnSortChange.emit({ columnId: this.columnId, sort });
  };

  private renderTitle() {
    // Without sorting the title is no button and takes no place in the tab order.
    if (this.sortable === false) {
      return (
        <div class={`${BLOCK}-content`}>
          <slot />
        </div>
      );
    }
    const toggle = (event: MouseEvent | KeyboardEvent) =>
      activateOnClickOrKey(event, this.toggleSort, { stopPropagation: false });
    return (
      <div
        role="button"
        tabIndex={0}
        class={generateCssClasses(`${BLOCK}-content`, {
          sortable: true,
          sortAsc: this.sortable === 'asc',
          sortDesc: this.sortable === 'desc',
        })}
        onClick={toggle}
        onKeyDown={toggle}
      >
        <slot />
        <vox-icon
          class="sort-direction"
          name="caret-up"
          library="fa-solid"
          size={4}
          alt={localeService.t('voxDataTable.sortLabel')}
        />
      </div>
    );
  }

  render() {
    const { animation, first, hAlign, last, sortable, vAlign } = this;
    const classes = generateCssClasses(BLOCK, {
      first,
      last,
      [`h-align-${hAlign}`]: true,
      [`v-align-${vAlign}`]: true,
    });
    return (
      <th class={classes} scope="col" aria-sort={ariaSorts[String(sortable)]}>
        {this.renderTitle()}
        {hasSlot(this.host, 'search') && (
          <div class={generateCssClasses('search-input', { [animation ?? '']: animation })}>
            <slot name="search" />
          </div>
        )}
      </th>
    );
  }
}

/*
 * Renders one tr around its slotted cells, with optional cells for a box and for actions, and a
 * popout for a preview. The surrounding table hears of changes through events and answers by
 * writing selectable or actionsSpacing back, so that the columns stay in line. A click on the box
 * sets selected first and then sends voxRowSelectionChange. The preview needs a second render,
 * because its popout is tied to the tr that the first one makes.
 */
import { Component, Element, Event, type EventEmitter, h, Listen, Prop, State, Watch } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { passOn } from '../../helpers/passOn';
import { hasSlot } from '../../helpers/slotted';
import { parseSpecialBooleanProp } from '../../helpers/specialBooleanProp';
import { localeService } from '../../locales/localeService';
import type { RowId } from './model';

/** A row to select, to act on, or to look into. */
@Component({ tag: 'vox-data-table-row', styleUrl: 'vox-data-table-row.scss', shadow: true })
export class VoxDataTableRow {
  /**
   * Also tells whether the row has been rendered: it is unset until then.
   */
  private row?: HTMLElement;

  @Element() host: HTMLVoxDataTableRowElement;

  /**
   * Made up when none is given, so an id is missing when undefined or null is set explicitly.
   */
  @Prop() rowId: RowId = generateUniqueId('vox-data-table-row');

  /** Has a box to select it, or "spacing" for the room of one. */
  @Prop({ mutable: true }) selectable: boolean | string;

  @Prop({ mutable: true }) selected: boolean;
  @Prop() disabled = false;
  @Prop() hasError: boolean;

  /** Draws attention to it, once. */
  @Prop({ mutable: true }) highlighted: boolean;

  /** What happens under the mouse: "highlight", "clickable" or "none". */
  @Prop() hoverType = 'none';

  /** Shows what is in the slot "actions": under the mouse ("hover") or "always". */
  @Prop() actionsVisibility?: string;

  /** Leaves room for the actions of other rows. Set by the table. */
  @Prop() actionsSpacing: boolean;

  /** Milliseconds. */
  @Prop() previewHoverDelay = 1500;

  /** Pixels. */
  @Prop() previewMaxWidth = 350;

  @State() elementToBeTargeted?: HTMLElement;

  @Event() voxRowSelectionChange: EventEmitter<{ shiftKey: boolean }>;

  /** It has got a box to select it, or has lost it. */
  @Event() voxRowSelectableChange: EventEmitter<void>;

  @Event() voxRowActionsVisibilityChange: EventEmitter<string | undefined>;
  @Event() voxClick: EventEmitter<MouseEvent>;

  @Watch('selectable')
  normaliseSelectable() {
    this.selectable = parseSpecialBooleanProp(this.selectable);
    // Checked at loading and when selectable changes, not when rowId does.
    if (this.selectable === true && (this.rowId === undefined || this.rowId === null)) {
      console.error("vox-data-table-row: a 'selectable' row must have a 'row-id' set", this.host);
    }
  }

  @Watch('selectable')
  onSelectableChange() {
    // The room for a box is made by the table itself.
    if (this.row && this.selectable !== 'spacing') this.voxRowSelectableChange.emit();
  }

  @Watch('actionsVisibility')
  onActionsVisibilityChange(visibility?: string) {
    this.voxRowActionsVisibilityChange.emit(visibility);
  }

  componentWillLoad() {
    this.normaliseSelectable();
  }

  componentDidLoad() {
    // Being state, it causes the render in which the preview appears.
    this.elementToBeTargeted = this.row;
  }

  /** Using an action is no click on the row. */
  @Listen('voxClick')
  onVoxClick(event: Event) {
    // The element found must lie inside this row, since the row itself may stand in an actions
    // slot of something around it. The event of a button among the actions stops here; one from a
    // cell or from the row itself goes on.
    const actions = (event.target as Element).closest('[slot="actions"]');
    if (actions && actions !== this.host && this.host.contains(actions)) event.stopImmediatePropagation();
  }

  private onSelect = (event: CustomEvent<{ shiftKey: boolean }>) => {
    // Comes before the event because the table gives this value to the other rows in a Shift
    // range.
    this.selected = (event.target as HTMLVoxCheckboxElement).checked;
    this.voxRowSelectionChange.emit({ shiftKey: event.detail.shiftKey });
  };

  private onAnimationEnd = ({ animationName }: AnimationEvent) => {
    // Animations in slotted content end with the same event and bubble up to here, hence the name.
    // With highlighted lowered, setting it to true again is a change and pulses anew.
    if (animationName === 'pulse-animation') this.highlighted = false;
  };

  private renderActions() {
    // The table sets this for rows without actions while another row shows its own permanently;
    // the empty cell keeps the columns equal in number.
    if (this.actionsSpacing) {
      return <vox-data-table-cell class="vox-data-table-row__checkbox-cell">{'\u00a0'}</vox-data-table-cell>;
    }
    if (!hasSlot(this.host, 'actions')) return null;
    if (this.actionsVisibility === 'always') {
      return (
        <vox-data-table-cell class="vox-data-table-row__checkbox-cell">
          <slot name="actions" />
        </vox-data-table-cell>
      );
    }
    // In a div and not in a cell, so it adds no column.
    return (
      this.actionsVisibility === 'hover' && (
        <div class="actions-hover">
          <div class="wrapper">
            <slot name="actions" />
          </div>
        </div>
      )
    );
  }

  render() {
    const { disabled, elementToBeTargeted, hasError, highlighted, hoverType, selectable, selected } = this;
    const classes = generateCssClasses('vox-data-table-row', {
      [`hover-${hoverType}`]: hoverType !== 'none',
      selected,
      highlighted,
      hasError,
      disabled,
    });
    // A selectable other than false makes a cell at the start, and true puts a box in it, so
    // "spacing" leaves it empty.
    return [
      <tr
        id={String(this.rowId)}
        class={classes}
        aria-disabled={disabled ? 'true' : undefined}
        onClick={passOn(this.voxClick)}
        onAnimationEnd={this.onAnimationEnd}
        ref={(element) => {
          this.row = element;
        }}
      >
        {selectable !== false && (
          <vox-data-table-cell class="vox-data-table-row__checkbox-cell">
            {selectable === true && (
              <vox-checkbox
                inputAria={{ label: localeService.t('voxDataTable.selectLabel') }}
                checked={selected}
                disabled={disabled}
                onVoxChange={this.onSelect}
              />
            )}
          </vox-data-table-cell>
        )}
        <slot />
        {this.renderActions()}
      </tr>,
      elementToBeTargeted && hasSlot(this.host, 'preview') && (
        <vox-popout
          target={elementToBeTargeted}
          trigger="hover"
          hoverDelay={this.previewHoverDelay}
          maxWidth={this.previewMaxWidth}
        >
          <slot name="preview" />
        </vox-popout>
      ),
    ];
  }
}

/*
 * Draws one tab of a radio panel from up to three named slots. It does not select itself: arrow
 * keys and changes in its content go out as events, and the panel answers by setting `selected`
 * and the shape props. The panel also calls focusComponent() after a move by keyboard.
 */
import {
  Component,
  Element,
  Event,
  type EventEmitter,
  forceUpdate,
  h,
  Method,
  Prop,
  Watch,
} from '@stencil/core';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { hasSlot } from '../../helpers/slotted';

export interface SelectionChangeDetail {
  /** One to the right, or one to the left. */
  direction: 1 | -1;
  item: HTMLElement;
}

/**
 * Slots are drawn in this order, whatever the order of the children. There is no default slot, so
 * a child without one of these names stays unseen.
 */
const slots = ['icon', 'primary-text', 'secondary-text'];

/** One segment of a radio panel. */
@Component({
  tag: 'vox-radio-panel-item',
  styleUrl: 'vox-radio-panel-item.scss',
  shadow: { delegatesFocus: true },
})
export class VoxRadioPanelItem {
  private tab?: HTMLElement;
  private observer?: MutationObserver;

  @Element() host: HTMLVoxRadioPanelItemElement;

  /** The panel sets this and the three below. */
  @Prop() selected: boolean;

  @Prop() pill: boolean;
  @Prop() first: boolean;
  @Prop() last: boolean;

  /** A fixed width in pixels. */
  @Prop() width?: number;

  @Event() voxSelectionChange: EventEmitter<SelectionChangeDetail>;
  @Event() voxNodeChange: EventEmitter<void>;

  @Method()
  async focusComponent(): Promise<void> {
    this.tab?.focus();
  }

  /**
   * Runs on a change to selected, not on deselection, and leaves out the movement for people who
   * asked for less of it. Without an icon nothing happens.
   */
  @Watch('selected')
  pulseIcon() {
    if (!this.selected || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    this.host
      .querySelector('vox-icon')
      ?.animate({ transform: ['scale(1)', 'scale(0.8)', 'scale(1)'] }, { duration: 250, delay: 100 });
  }

  connectedCallback() {
    // The slots are chosen while rendering by looking at the host's children, which are not a
    // prop, so a change there has to force a render. The event lets the panel measure again.
    this.observer = createMutationObserver(this.host, () => {
      forceUpdate(this.host);
      this.voxNodeChange.emit();
    });
  }

  disconnectedCallback() {
    this.observer?.disconnect();
  }

  /**
   * Reports the direction of the key as it is; the panel turns it round for text that runs from
   * right to left.
   */
  private onKeyDown = ({ key }: KeyboardEvent) => {
    if (key === 'ArrowRight') this.voxSelectionChange.emit({ direction: 1, item: this.host });
    else if (key === 'ArrowLeft') this.voxSelectionChange.emit({ direction: -1, item: this.host });
  };

  render() {
    // The selected tab alone can be reached with Tab; the others have tabIndex -1 and are reached
    // with the arrow keys.
    const { selected, pill, first, last, width } = this;
    return (
      <div
        role="tab"
        aria-selected={String(Boolean(selected))}
        tabIndex={selected ? 0 : -1}
        class={generateCssClasses('vox-radio-panel-item', {
          selected,
          pill,
          initialized: width,
          first,
          last,
        })}
        style={width ? { width: `${width}px` } : {}}
        ref={(element) => {
          this.tab = element;
        }}
        onKeyDown={this.onKeyDown}
      >
        {slots.map((name) => hasSlot(this.host, name) && <slot key={name} name={name} />)}
      </div>
    );
  }
}

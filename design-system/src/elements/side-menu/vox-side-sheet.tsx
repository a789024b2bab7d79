/*
 * Draws a panel with slots for a title, header, body and footer, which a button collapses and a
 * drag or the arrow keys resize. It never sets its own outer width but emits the one wanted,
 * within its bounds. A press on the bar runs through startDrag, drag and endDrag, and the click
 * after it reaches toggle; dragStart is what they share, and tells toggle whether the press was a
 * drag.
 */
import { Component, Element, Event, type EventEmitter, h, Prop, State } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { isRightToLeft } from '../../helpers/isRightToLeft';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';
import { localeService } from '../../locales/localeService';

/** A press that moves further than this many pixels is a drag. */
const CLICK_TOLERANCE = 5;

/**
 * Pixels that one press of an arrow key moves the edge.
 */
const KEY_STEP = 16;

/**
 * Content in any one of these brings up the title bar, and with it the header.
 */
const titleSlots = ['title-start', 'title', 'subtitle', 'title-end'];

/** A panel along the side of a page. It fills its container, which follows what it tells. */
@Component({ tag: 'vox-side-sheet', styleUrl: 'vox-side-sheet.scss', shadow: true })
export class VoxSideSheet {
  /**
   * The clientX at which the press on the bar began, kept until just after mouseup. Undefined
   * means that no press is being followed.
   */
  private dragStart?: number;

  @Element() host: HTMLVoxSideSheetElement;

  /**
   * Changes by toggle, which emits an event, or from outside, which emits none.
   */
  @Prop({ mutable: true, reflect: true }) collapsed: boolean;

  /** Shows a button and a bar to collapse it with. */
  @Prop() collapsible: boolean;

  /** With one of these widths given, its inner edge can be dragged. */
  @Prop() dragMaxWidth = Number.MAX_SAFE_INTEGER;
  @Prop() dragMinWidth = 0;

  /** The side of the page: "left" or "right", the other one where the page reads from the right. */
  @Prop() position = 'left';

  /**
   * Hovering either the button or the bar sets the hovered class on both, which is why each of
   * them reads the two flags.
   */
  @State() isCollapseButtonHovered = false;
  @State() isResizeBarHovered = false;
  /**
   * Serves the bar's aria-valuenow; the layout does not depend on it.
   */
  @State() width = 0;

  @Event() voxSideSheetCollapse: EventEmitter<void>;
  @Event() voxSideSheetExpand: EventEmitter<void>;

  /** The width it would have by now, in pixels. */
  @Event() voxSideSheetResize: EventEmitter<number>;

  componentWillLoad() {
    renderWithChildren(this.host);
    // Gives the separator a value before the first drag. A sheet that cannot be resized has no use
    // for it and skips the measuring.
    if (this.isResizable) this.width = this.host.offsetWidth;
  }

  disconnectedCallback() {
    // A sheet removed halfway through a drag would otherwise leave its listeners on the document
    // and text selection off for the whole page.
    this.endDrag();
  }

  private get isResizable() {
    // One bound that differs from its default is enough: a dragMinWidth of 160 alone makes the
    // sheet resizable, with no real upper bound.
    return this.dragMinWidth !== 0 || this.dragMaxWidth !== Number.MAX_SAFE_INTEGER;
  }

  private get isAtLeft() {
    // While this holds, the inner edge is the right one. With "left" on a right-to-left page it is
    // true !== true, so false, and the sheet counts as being at the right.
    return (this.position === 'left') !== isRightToLeft(this.host);
  }

  private toggle = ({ clientX }: MouseEvent) => {
    // The browser sends a click after a drag too. Pressed at 220 and let go at 225, it moved 5,
    // which is not over the tolerance, so it toggles; at 226 it does not. With no press on the
    // bar, as when the button is used, it counts as a click.
    const isDrag = this.dragStart !== undefined && Math.abs(clientX - this.dragStart) > CLICK_TOLERANCE;
    if (isDrag || !this.collapsible) return;
    this.isCollapseButtonHovered = false;
    this.isResizeBarHovered = false;
    // Set before the event goes out, so a listener that reads the property finds the new state.
    this.collapsed = !this.collapsed;
    if (this.collapsed) this.voxSideSheetCollapse.emit();
    else this.voxSideSheetExpand.emit();
  };

  private startDrag = ({ button, clientX }: MouseEvent) => {
    // Button 0 is the main one; a press with another starts no drag.
    if (!this.isResizable || button !== 0) return;
    this.dragStart = clientX;
    document.body.style.userSelect = 'none';
    // On the document rather than the bar, so the drag goes on when the pointer leaves the bar.
    // The handlers are arrow function fields, so endDrag can remove the very same references.
    document.addEventListener('mousemove', this.drag);
    document.addEventListener('mouseup', this.endDrag);
  };

  private drag = ({ clientX }: MouseEvent) => {
    const { left, right } = this.host.getBoundingClientRect();
    // Measured from the outer edge to the pointer. With the sheet from 20 to 220 and the pointer
    // at 160, that is 140 at the left and 60 at the right.
    this.resizeTo(this.isAtLeft ? clientX - left : right - clientX);
  };

  private endDrag = () => {
    // Also called from disconnectedCallback, mostly with no drag to end.
    if (this.dragStart === undefined) return;
    document.body.style.removeProperty('user-select');
    document.removeEventListener('mousemove', this.drag);
    document.removeEventListener('mouseup', this.endDrag);
    // The click that follows still has to know.
    setTimeout(() => {
      this.dragStart = undefined;
    });
  };

  private onBarKeyDown = (event: KeyboardEvent) => {
    // Other keys give undefined and keep what they do by default.
    const step = { ArrowLeft: -KEY_STEP, ArrowRight: KEY_STEP }[event.key];
    if (!step) return;
    event.preventDefault();
    // Starts from the width the sheet really has, whether or not the container followed earlier
    // events. At the right the sign turns, so that the edge moves the way the arrow points.
    this.resizeTo(this.host.offsetWidth + (this.isAtLeft ? step : -step));
  };

  private resizeTo(width: number) {
    // The minimum is applied last, so it wins should it be above the maximum. With bounds of 100
    // and 400, 30 becomes 100 and 880 becomes 400.
    this.width = Math.max(this.dragMinWidth, Math.min(width, this.dragMaxWidth));
    this.voxSideSheetResize.emit(this.width);
  }

  private renderSlots(names: string[]) {
    // A name without content gives false, which renders nothing, so no empty wrapper takes up
    // room.
    return names.map(
      (name) =>
        hasSlot(this.host, name) && (
          <div class={`vox-side-sheet__${name}`}>
            <slot name={name} />
          </div>
        ),
    );
  }

  private renderHeader(hasTitleBar: boolean) {
    return [
      <div class="vox-side-sheet__header">
        {hasTitleBar && (
          <div class="vox-side-sheet__title-bar">
            {this.renderSlots(['title-start'])}
            <div class="vox-side-sheet__title-wrapper">{this.renderSlots(['title', 'subtitle'])}</div>
            {this.renderSlots(['title-end'])}
          </div>
        )}
        {hasSlot(this.host, 'header') && (
          <div class="vox-side-sheet__header-content">
            <slot name="header" />
          </div>
        )}
        {this.renderCollapseButton(true)}
      </div>,
      <vox-divider class="vox-side-sheet__divider" />,
    ];
  }

  private renderCollapseButton(inHeader: boolean) {
    if (!this.collapsible) return null;
    // Points the way the edge will go: with position "left" that is left while expanded and right
    // while collapsed, and with "right" the other way around.
    const movesLeft = (this.position === 'left') !== Boolean(this.collapsed);
    return (
      <button
        type="button"
        class={generateCssClasses('vox-side-sheet__collapse-button', {
          inHeader,
          hovered: this.isCollapseButtonHovered || this.isResizeBarHovered,
        })}
        aria-label={localeService.t('voxSideSheet.labels.collapse')}
        aria-pressed={String(Boolean(this.collapsed))}
        onClick={this.toggle}
        onMouseEnter={() => {
          this.isCollapseButtonHovered = true;
        }}
        onMouseLeave={() => {
          this.isCollapseButtonHovered = false;
        }}
      >
        <vox-icon name={movesLeft ? 'chevron-left' : 'chevron-right'} library="fa-solid" size={3} />
      </button>
    );
  }

  private renderBar() {
    const { isResizable } = this;
    return (
      <div
        // One that only collapses does what the button does, for the mouse.
        {...(isResizable
          ? {
              role: 'separator',
              'aria-label': localeService.t('voxSideSheet.labels.resize'),
              'aria-orientation': 'vertical',
              'aria-valuemin': this.dragMinWidth,
              'aria-valuemax': Math.min(this.dragMaxWidth, window.innerWidth),
              'aria-valuenow': Math.round(this.width),
              tabIndex: 0,
              onKeyDown: this.onBarKeyDown,
            }
          : { 'aria-hidden': 'true' })}
        class={generateCssClasses('vox-side-sheet__collapse-bar', {
          hovered: this.isCollapseButtonHovered || this.isResizeBarHovered,
          resizable: isResizable,
        })}
        onClick={this.toggle}
        onMouseDown={this.startDrag}
        onMouseEnter={() => {
          this.isResizeBarHovered = true;
        }}
        onMouseLeave={() => {
          this.isResizeBarHovered = false;
        }}
      >
        <div class="vox-side-sheet__collapse-bar-wrapper" />
      </div>
    );
  }

  render() {
    const hasTitleBar = titleSlots.some((name) => hasSlot(this.host, name));
    // Decides where the collapse button goes: into the header if there is one, else into the body,
    // so that there are never two.
    const hasHeader = hasTitleBar || hasSlot(this.host, 'header');
    return (
      <div class={generateCssClasses('vox-side-sheet', { [`position-${this.position}`]: true })}>
        {hasHeader && this.renderHeader(hasTitleBar)}
        <div class="vox-side-sheet__body">
          <slot name="body" />
          {!hasHeader && this.renderCollapseButton(false)}
        </div>
        {hasSlot(this.host, 'footer') && [
          <vox-divider class="vox-side-sheet__divider" />,
          <div class="vox-side-sheet__footer">
            <slot name="footer" />
          </div>,
        ]}
        {(this.collapsible || this.isResizable) && this.renderBar()}
      </div>
    );
  }
}

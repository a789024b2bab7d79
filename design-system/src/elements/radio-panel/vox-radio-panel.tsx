/*
 * Keeps a list of child segments, one chosen index and a marker laid behind the chosen segment.
 * Clicks and arrow keys go through choose(), which sets `activeItem`; its watcher marks the
 * segments and calls placeMarker(). Changes to the children or the window go through
 * calculatePosition(), which first rebuilds the list in findItems(), as indexes have meaning only
 * against the current children. Changes in size merely place the marker again. Measurements end up
 * in the `marker` state, which render() applies as styles.
 */
import {
  Component,
  Element,
  Event,
  type EventEmitter,
  forceUpdate,
  Host,
  h,
  Listen,
  Method,
  Prop,
  State,
  Watch,
} from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { isRightToLeft } from '../../helpers/isRightToLeft';
import { timeoutAsync } from '../../helpers/timeoutAsync';
import { localeService } from '../../locales/localeService';
import type { SelectionChangeDetail } from './vox-radio-panel-item';

export interface RadioPanelChangeDetail {
  index: number;
}

/** Segments in a row, with a marker that slides to the chosen one. */
@Component({ tag: 'vox-radio-panel', styleUrl: 'vox-radio-panel.scss', shadow: true })
export class VoxRadioPanel {
  private items: HTMLVoxRadioPanelItemElement[] = [];
  private nodeObserver?: MutationObserver;
  private sizeObserver?: ResizeObserver;
  /**
   * Holds back measuring until the first render is done, as findItems() already runs when the
   * panel is connected.
   */
  private hasLoaded = false;

  @Element() host: HTMLVoxRadioPanelElement;

  /** Index of the chosen segment. */
  @Prop({ mutable: true, reflect: true }) activeItem = 0;

  /** All segments are equally wide, and together as wide as there is room. */
  @Prop() distributeEvenly: boolean;

  @Prop() pill: boolean;

  /** Where the marker lies, as styles. */
  @State() marker?: Record<string, string>;
  /** The marker jumps to its first place; from there it slides. */
  @State() isMarkerPlaced = false;

  @Event() voxRadioPanelChange: EventEmitter<RadioPanelChangeDetail>;

  /** Finds the segments again and puts the marker behind the chosen one. */
  @Method()
  async calculatePosition(): Promise<void> {
    await timeoutAsync();
    this.findItems();
    this.placeMarker();
  }

  @Watch('activeItem')
  showSelected() {
    this.items.forEach((item, index) => {
      if (index === this.activeItem) item.setAttribute('selected', 'true');
      else item.removeAttribute('selected');
    });
    this.placeMarker();
  }

  /**
   * Also runs when the pill is switched off, so that the segments lose the shape again;
   * findItems() calls it only while the pill is on.
   */
  @Watch('pill')
  shapeItems() {
    this.items.forEach((item, index) => {
      item.pill = this.pill;
      item.setAttribute('first', String(index === 0));
      item.setAttribute('last', String(index === this.items.length - 1));
    });
  }

  connectedCallback() {
    this.nodeObserver = new MutationObserver(() => void this.calculatePosition());
    this.nodeObserver.observe(this.host, { childList: true, subtree: true });
    // Also tells when a hidden page comes back, and when the chosen text grows bold.
    this.sizeObserver = new ResizeObserver(() => this.placeMarker());
    this.sizeObserver.observe(this.host);
    this.findItems();
  }

  componentDidLoad() {
    this.hasLoaded = true;
    void this.calculatePosition();
  }

  disconnectedCallback() {
    this.nodeObserver?.disconnect();
    this.sizeObserver?.disconnect();
  }

  @Listen('resize', { target: 'window' })
  onResize() {
    void this.calculatePosition();
  }

  @Listen('voxLocaleChange', { target: 'window' })
  relabel() {
    // The label comes from the locale service and not from a prop, so a new language does not
    // cause a render by itself.
    forceUpdate(this.host);
  }

  @Listen('voxNodeChange')
  onNodeChange(event: Event) {
    event.preventDefault();
    event.stopPropagation();
    void this.calculatePosition();
  }

  @Listen('click')
  onClick(event: MouseEvent) {
    const path = event.composedPath();
    // A click beside the segments gives -1 and is ignored. A click on the chosen one passes, and
    // is told again.
    const index = this.items.findIndex((item) => path.includes(item));
    if (index >= 0) this.choose(index);
  }

  @Listen('voxSelectionChange')
  onSelectionChange(event: CustomEvent<SelectionChangeDetail>) {
    // Keeps the segment's event inside the panel; owners hear of the choice through
    // voxRadioPanelChange.
    event.preventDefault();
    event.stopPropagation();
    const sender = this.items.indexOf(event.detail.item as HTMLVoxRadioPanelItemElement);
    const { direction } = event.detail;
    // From segment 1 of three, the right arrow leads to 2, or to 0 when read from the right. From
    // 2 it would lead to 3, which is limited to 2 again and stops at the next line.
    const index = this.clamp(sender + (isRightToLeft(this.host) ? -direction : direction));
    if (sender < 0 || index === this.activeItem) return;
    this.choose(index);
    void this.items[index]!.focusComponent();
  }

  private findItems() {
    this.items = [...this.host.children] as HTMLVoxRadioPanelItemElement[];
    // With no segments the highest index would be -1, so the chosen index is left alone until
    // there are some.
    if (this.items.length === 0) return;
    this.activeItem = this.clamp(this.activeItem);
    for (const item of this.items) this.sizeObserver?.observe(item);
    if (this.pill) this.shapeItems();
    // Limiting the index runs the watcher only if the number changes; this call also marks
    // segments that were added while it stayed the same.
    this.showSelected();
  }

  private clamp(index: number) {
    return Math.min(Math.max(Number(index) || 0, 0), this.items.length - 1);
  }

  private choose(index: number) {
    // Set before the event goes out, so a listener finds the new index on the panel. An owner who
    // sets `activeItem` directly causes no event.
    this.activeItem = index;
    this.voxRadioPanelChange.emit({ index });
  }

  private placeMarker() {
    if (!this.hasLoaded) return;
    const active = this.items[this.activeItem]?.getBoundingClientRect();
    // A hidden segment has no width. The marker then keeps its last place, or stays absent, until
    // the size observer calls again.
    if (!active?.width) return;
    const { left, right, top } = this.host.getBoundingClientRect();
    // Measured from the side where reading starts. A host from 20 to 320 with a segment from 120
    // to 220 gives 100px either way: 120 - 20 from the left, 320 - 220 from the right.
    const marker: Record<string, string> = {
      insetInlineStart: `${isRightToLeft(this.host) ? right - active.right : active.left - left}px`,
      top: `${active.top - top}px`,
      width: `${active.width}px`,
      height: `${active.height}px`,
    };
    // A new object would cause a render even with equal values, so the state is replaced only if
    // one of them differs.
    if (Object.keys(marker).some((name) => marker[name] !== this.marker?.[name])) this.marker = marker;
    if (!this.isMarkerPlaced) {
      // The first place has to be painted without a transition; switching it on in the same frame
      // could make the marker slide in from nowhere. Two frames leave time for that.
      requestAnimationFrame(() =>
        requestAnimationFrame(() => {
          this.isMarkerPlaced = true;
        }),
      );
    }
  }

  render() {
    const { activeItem, distributeEvenly, items, marker, pill } = this;
    return (
      <Host style={{ display: distributeEvenly ? 'block' : '' }}>
        <div
          class={generateCssClasses('vox-radio-panel', { pill, distributeEvenly, unmarked: !marker })}
          role="tablist"
          aria-label={this.host.ariaLabel ?? localeService.t('voxRadioPanel.label')}
        >
          <div class="vox-radio-panel__track">
            <div
              class={generateCssClasses('vox-radio-panel__active-marker', {
                pill,
                first: pill && activeItem === 0,
                last: pill && activeItem === items.length - 1,
              })}
              style={{
                ...marker,
                transition: this.isMarkerPlaced ? 'all var(--vox-transition-sm)' : 'none',
              }}
            />
          </div>
          <slot />
        </div>
      </Host>
    );
  }
}

/*
 * Shows slotted content in a floating panel next to a target, and hides it again. Pointer events
 * on the target, changes of `open` and the public methods lead to show() or hide(), whose timers
 * change `open`, `visible` and `isHiding`; render() turns these into classes and a display value.
 * updatePosition() measures with Floating UI, writes the outcome straight onto the host's style
 * and keeps the placement for the next render. It does nothing until findTarget() has supplied a
 * connected element and the panel is open.
 */
import { computePosition, flip, offset, size } from '@floating-ui/dom';
import { Component, Element, Host, h, Listen, Method, Prop, State, Watch } from '@stencil/core';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { timeoutAsync } from '../../helpers/timeoutAsync';
import { getFallbackPlacements, getTransformOrigin, placeArrow, toPlacement } from './placements';

/**
 * Milliseconds that hide() leaves the panel in its hiding state before closing it; an exit
 * animation that takes longer would be cut off.
 */
const HIDE_TIME = 250;
const RETRIES = 5;

/** A panel that stands beside another element. */
@Component({ tag: 'vox-popout', styleUrl: 'vox-popout.scss', shadow: true })
export class VoxPopout {
  private targetElement?: HTMLElement;
  private arrowElement?: HTMLElement;
  private showTimer?: ReturnType<typeof setTimeout>;
  private hideTimer?: ReturnType<typeof setTimeout>;
  private observer?: MutationObserver;
  private wrapper?: HTMLElement;
  /**
   * True while setOpen() writes `open`, so that the watcher can tell the popout's own change from
   * one by its owner.
   */
  private isOwnChange = false;
  private isLoaded = false;

  @Element() host: HTMLVoxPopoutElement;

  @Prop({ mutable: true, reflect: true }) open = false;

  /** The element it stands beside, or a selector for it. */
  @Prop() target?: string | HTMLElement;

  /** "hover", "click" or "manual". */
  @Prop() trigger = 'manual';

  /** "top", "bottom", "left" or "right". */
  @Prop() placement = 'bottom';

  /** "stretch" for the target's width, "start", "end", or "center". */
  @Prop() position = 'stretch';

  /** "absolute" or "fixed". */
  @Prop() strategy: 'absolute' | 'fixed' = 'absolute';

  /** Milliseconds before it opens. */
  @Prop() hoverDelay = 120;

  @Prop() offsetMain?: number;
  @Prop() offsetCross?: number;
  @Prop() maxHeight = 500;
  @Prop() minHeight?: number;

  /** Pixels, or "none". */
  @Prop() maxWidth?: number | string;

  @Prop() dynamicWidth = false;

  /** Placements to try when the wanted one does not fit, with commas between them. */
  @Prop() fallbackPlacements = '';

  @Prop() alwaysComputePosition = false;

  /** "fade" or "grow". */
  @Prop() animation = 'fade';

  @Prop() arrow = false;

  /**
   * Follows `open` one frame later when showing, and stays true until the hide timer ends, even if
   * the owner has already set `open` to false.
   */
  @State() visible = false;
  @State() isHiding = false;
  @State() lastPlacement?: string;

  @Method()
  async show(): Promise<void> {
    // A panel that is on its way out goes past this check: its hide timer is cancelled and it
    // stays.
    if (this.open && this.visible && !this.isHiding) return;
    this.isHiding = false;
    clearTimeout(this.hideTimer);
    clearTimeout(this.showTimer);
    this.showTimer = setTimeout(() => {
      this.setOpen(true);
      void this.updatePosition();
      // The first positioning can run before the panel is rendered with a display value, and then
      // has no real size to measure. A frame later it is measured again, together with the change
      // to visible.
      requestAnimationFrame(() => {
        this.visible = true;
        void this.updatePosition();
      });
    }, this.hoverDelay);
  }

  @Method()
  async hide(): Promise<void> {
    // Comes before the early return: a pointer that leaves within the hover delay finds the panel
    // still closed, and the pending opening must be dropped all the same.
    clearTimeout(this.showTimer);
    if (!this.open && !this.visible) return;
    this.isHiding = true;
    clearTimeout(this.hideTimer);
    this.hideTimer = setTimeout(() => {
      this.isHiding = false;
      this.setOpen(false);
      this.visible = false;
    }, HIDE_TIME);
  }

  /** Stands beside its target again, after either of them changed. */
  @Method()
  async updatePosition(): Promise<void> {
    const { targetElement, host, wrapper } = this;
    if (!targetElement?.isConnected || !this.open) return;
    // Its own height, or the least it accepts, tells where it fits; the last one would only ever shrink.
    const scrollTop = wrapper?.scrollTop;
    host.style.maxHeight = this.minHeight === undefined ? '' : `${this.minHeight}px`;
    const { x, y, placement } = await computePosition(targetElement, host, {
      placement: toPlacement(this.placement, this.position),
      strategy: this.strategy,
      middleware: [
        offset({ mainAxis: this.offsetMain ?? 10, crossAxis: this.offsetCross ?? 0 }),
        flip({
          fallbackPlacements: getFallbackPlacements(this.placement, this.position, this.fallbackPlacements),
        }),
        // The last step: sizes that change between steps would never settle.
        size({
          // Takes the smaller of the two heights and keeps 10 px free: with maxHeight 500, room
          // for 320 gives 310px and room for 900 gives 490px.
          apply: ({ availableHeight }) => {
            // Beside a target out of sight there is no room to speak of; browsers ignore a height below 0.
            host.style.maxHeight = `${Math.min(this.maxHeight, availableHeight) - 10}px`;
            host.style.width = this.position === 'stretch' ? `${targetElement.clientWidth}px` : 'auto';
          },
        }),
      ],
    });
    Object.assign(host.style, { left: `${x}px`, top: `${y}px` });
    // Changing the height limit for measuring can make the browser reset the scroll position, so
    // the one read beforehand is put back. Zero needs no restoring.
    if (wrapper && scrollTop) wrapper.scrollTop = scrollTop;
    this.lastPlacement = placement;
    if (this.arrow && this.arrowElement) placeArrow(this.arrowElement, placement);
  }

  @Watch('open')
  onOpenChange(open: boolean) {
    // Before loading, an open panel is left to componentDidLoad(), which looks for the target
    // first. After that, an owner's change takes the same delayed route as a pointer.
    if (!this.isLoaded || this.isOwnChange) return;
    if (open) void this.show();
    else void this.hide();
  }

  @Watch('position')
  @Watch('strategy')
  onPositionChange() {
    void this.updatePosition();
  }

  @Watch('target')
  async findTarget() {
    this.setTargetElement(undefined);
    const { target } = this;
    let found = typeof target === 'string' ? document.querySelector<HTMLElement>(target) : target;
    // A selector is looked up at once and then up to RETRIES more times, so six times in all, for
    // targets that are rendered later than the popout. An element given directly is used as it is,
    // and a missing target is reported without waiting.
    for (let retry = 0; !found && typeof target === 'string' && retry < RETRIES; retry += 1) {
      await timeoutAsync(1000);
      // Meanwhile the popout may be gone, or stand elsewhere.
      if (!this.host.isConnected || this.target !== target) return;
      found = document.querySelector<HTMLElement>(target);
    }
    if (found) this.setTargetElement(found);
    else console.error(`vox-popout: the element with target '${target}' could not be found in the dom`);
  }

  connectedCallback() {
    this.observer = createMutationObserver(this.host, () => void this.updatePosition());
    // On the first connection componentDidLoad() looks for the target. Loading happens once, so a
    // popout that is moved in the page has to find its target again here, after
    // disconnectedCallback() let go of it.
    if (this.isLoaded) void this.findTarget();
  }

  disconnectedCallback() {
    this.observer?.disconnect();
    this.setTargetElement(undefined);
    clearTimeout(this.showTimer);
  }

  componentDidLoad() {
    this.isLoaded = true;
    const { maxWidth } = this;
    if (maxWidth !== 'none') this.host.style.maxWidth = `${maxWidth}px`;
    void this.findTarget().then(() => {
      if (this.open) void this.show();
    });
  }

  @Listen('scroll', { target: 'window', capture: true, passive: true })
  onScroll() {
    // Scroll events do not bubble; listening in the capture phase also catches scrolling
    // containers inside the page. A fixed panel does not move along with its target, so it has to
    // be placed again.
    if (this.open && this.strategy === 'fixed') requestAnimationFrame(() => void this.updatePosition());
  }

  @Listen('resize', { target: 'window' })
  onResize() {
    void this.hide();
  }

  @Listen('voxClick', { target: 'document' })
  @Listen('click', { target: 'document' })
  onDocumentClick(event: Event) {
    if (this.trigger !== 'click') return;
    const path = event.composedPath();
    // The target is left out because its pointerdown has just asked for the panel to be shown, and
    // the click that follows would cancel that. The composed path also sees through shadow roots.
    if (path.includes(this.host) || (this.targetElement && path.includes(this.targetElement))) return;
    void this.hide();
  }

  private setOpen(open: boolean) {
    // Stencil calls watchers synchronously on assignment, so the flag need only be up around this
    // one line.
    this.isOwnChange = true;
    this.open = open;
    this.isOwnChange = false;
  }

  private onPointerDown = () => void this.show();

  /**
   * A finger also causes pointerenter, but does not hover; only a mouse opens the panel this way.
   */
  private onPointerEnter = ({ pointerType }: PointerEvent) => {
    if (pointerType === 'mouse') void this.show();
  };

  private onPointerLeave = () => void this.hide();

  private setTargetElement(element: HTMLElement | undefined) {
    // Listeners come off the old element whatever the trigger is now, since removing one that was
    // not added does no harm. It works because the handlers are fields, and so the same functions
    // each time.
    const before = this.targetElement;
    before?.removeEventListener('pointerdown', this.onPointerDown);
    before?.removeEventListener('pointerenter', this.onPointerEnter);
    before?.removeEventListener('pointerleave', this.onPointerLeave);
    this.targetElement = element;
    if (this.trigger === 'click') element?.addEventListener('pointerdown', this.onPointerDown);
    if (this.trigger !== 'hover') return;
    element?.addEventListener('pointerenter', this.onPointerEnter);
    element?.addEventListener('pointerleave', this.onPointerLeave);
  }

  render() {
    const classes = generateCssClasses('vox-popout', {
      [`animation-${this.animation}`]: true,
      dynamicWidth: this.dynamicWidth,
      isHiding: this.isHiding,
      open: this.open,
      visible: this.visible,
    });
    return (
      <Host
        style={{
          // Closed by its owner it is still to be seen while it fades.
          display: this.open || this.visible ? 'block' : '',
          position: this.strategy === 'fixed' ? 'fixed' : '',
        }}
      >
        <div class={classes} style={{ transformOrigin: getTransformOrigin(this.lastPlacement) ?? '' }}>
          <div
            class="vox-popout__wrapper"
            ref={(element) => {
              this.wrapper = element;
            }}
          >
            <slot />
          </div>
          {this.arrow && (
            <div
              class="vox-popout__arrow"
              ref={(element) => {
                this.arrowElement = element;
              }}
            >
              <div class="vox-popout__arrow-wrapper" />
            </div>
          )}
        </div>
      </Host>
    );
  }
}

/*
 * Shows slotted menu content in a vox-popout beside its target, or in a vox-drawer when the window
 * is narrow. The public methods, the open prop, clicks on the target, Escape and departing focus
 * come together in show() and hide(), which write open through setOpen() and then call the form in
 * use. Listeners on the target exist with trigger "click" and share one AbortController, so
 * leaveTarget() has to run before listenToTarget() runs again.
 */
import { Component, Element, h, Method, Prop, State, Watch } from '@stencil/core';
import { tabbable } from 'tabbable';

/**
 * Ends just under 600 because widths can be fractions: 599.5 px is narrow, 600 px is not.
 */
const NARROW = '(max-width: 599.98px)';

/** A menu beside what it belongs to; on a narrow screen a sheet from below. */
@Component({ tag: 'vox-context-menu', styleUrl: 'vox-context-menu.scss', shadow: true })
export class VoxContextMenu {
  private popout?: HTMLVoxPopoutElement;
  private drawer?: HTMLVoxDrawerElement;
  private media?: MediaQueryList;
  private triggerElement?: HTMLElement | null;
  private listening?: AbortController;
  private wasShownAtPress?: boolean;
  private isMouseDown = false;
  private isClosingWaiting = false;
  /**
   * Raised by setOpen() around its assignment. Stencil runs watchers within the assignment, so
   * onOpenChange() can tell the element's own writes from those of the page.
   */
  private isOwnChange = false;
  private isLoaded = false;

  @Element() host: HTMLVoxContextMenuElement;

  @Prop({ mutable: true, reflect: true }) open: boolean;

  /** What the menu belongs to, or a selector for it. */
  @Prop() target?: string | HTMLElement;

  /** With "click" a click on the target opens the menu. */
  @Prop() trigger = 'manual';

  @Prop() placement = 'bottom';
  @Prop() position = 'center';
  @Prop() strategy?: 'absolute' | 'fixed';
  @Prop() offsetX?: number;
  @Prop() offsetY?: number;

  @State() isMobile = false;

  @Method()
  async show(): Promise<void> {
    this.setOpen(true);
    await (this.isMobile ? this.drawer?.show() : this.popout?.show());
  }

  @Method()
  async hide(): Promise<void> {
    // Closing between press and release would swallow the click.
    this.isClosingWaiting = this.isMouseDown;
    // The release calls hide() again through onMouseUp(), which lowers isMouseDown first, so that
    // the second call gets past this line.
    if (this.isMouseDown) return;
    // Focus has to go back before the content disappears. The target is known with trigger
    // "click"; otherwise triggerElement is unset and focus is not moved here.
    if (this.host.matches(':focus-within')) this.focusTarget();
    this.setOpen(false);
    await (this.isMobile ? this.drawer?.hide() : this.popout?.hide());
  }

  @Method()
  async updatePosition(): Promise<void> {
    await this.popout?.updatePosition();
  }

  @Watch('open')
  onOpenChange(open: boolean, before: boolean) {
    // Undefined and false count as the same state. Before loading nothing is shown from here:
    // componentDidLoad() picks up an early open.
    if (this.isOwnChange || Boolean(open) === Boolean(before) || !this.isLoaded) return;
    if (open) void this.show();
    else void this.hide();
  }

  /** The page may come by the target later than by the menu. */
  @Watch('target')
  @Watch('trigger')
  followTarget() {
    if (!this.isLoaded) return;
    this.leaveTarget();
    this.listenToTarget();
  }

  connectedCallback() {
    this.media = window.matchMedia(NARROW);
    this.media.addEventListener('change', this.onWidthChange);
    // On the first connection componentDidLoad() does this. It does not run again when the element
    // is moved, so a later connection has to listen here.
    if (this.isLoaded) this.listenToTarget();
  }

  disconnectedCallback() {
    this.media?.removeEventListener('change', this.onWidthChange);
    this.leaveTarget();
  }

  componentDidLoad() {
    this.isLoaded = true;
    this.isMobile = this.media?.matches ?? false;
    this.listenToTarget();
    // On a narrow screen the drawer is not rendered yet, so show() finds none to call; open
    // reaches it as a prop in the next render.
    if (this.open) void this.show();
  }

  private onWidthChange = () => {
    // A menu that its popout or drawer closed by itself must not come back in the other form.
    const shown = this.isMobile ? this.drawer : this.popout;
    if (this.isLoaded && !shown?.open) this.setOpen(false);
    this.isMobile = this.media?.matches ?? false;
  };

  private onTargetPress = () => {
    this.wasShownAtPress = this.popout?.open;
  };

  /** The popout opens while the pointer is still down: what counts is how the press found it. */
  private onTargetClick = () => {
    // Closed at the press gives false, so show() runs even if the popout is open by now; open at
    // the press gives true and hide(). A click from the keyboard has no press before it and goes
    // by the present state.
    const isShown = this.wasShownAtPress ?? this.popout?.open;
    this.wasShownAtPress = undefined;
    void (isShown ? this.hide() : this.show());
  };

  private onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || !this.popout?.open) return;
    // An overlay around the menu stays.
    event.stopPropagation();
    void this.hide();
  };

  private onFocusOut = ({ relatedTarget }: FocusEvent) => {
    // When the whole window loses focus relatedTarget is null, and the menu stays open.
    const goesElsewhere =
      relatedTarget instanceof Node &&
      !this.host.contains(relatedTarget) &&
      !this.triggerElement?.contains(relatedTarget);
    if (goesElsewhere && this.popout?.open) void this.hide();
  };

  private focusTarget() {
    const { triggerElement } = this;
    if (!triggerElement) return;
    tabbable(triggerElement, { includeContainer: true, getShadowRoot: true })[0]?.focus();
  }

  private listenToTarget() {
    if (this.trigger !== 'click' || !this.target) return;
    const { target } = this;
    this.triggerElement = typeof target === 'string' ? document.querySelector<HTMLElement>(target) : target;
    this.listening = new AbortController();
    const { signal } = this.listening;
    this.triggerElement?.addEventListener('pointerdown', this.onTargetPress, { signal });
    this.triggerElement?.addEventListener('voxClick', this.onTargetClick, { signal });
    this.triggerElement?.addEventListener('click', this.onTargetClick, { signal });
    for (const part of [this.triggerElement, this.host as HTMLElement]) {
      part?.addEventListener('keydown', this.onKeyDown, { signal });
      part?.addEventListener('focusout', this.onFocusOut, { signal });
    }
  }

  private leaveTarget() {
    this.listening?.abort();
    this.triggerElement = undefined;
  }

  private setOpen(open: boolean) {
    this.isOwnChange = true;
    this.open = open;
    this.isOwnChange = false;
  }

  /**
   * Also runs when the pointer leaves the menu: a release outside would not be seen here, and
   * hide() would keep waiting.
   */
  private onMouseUp = () => {
    this.isMouseDown = false;
    if (this.isClosingWaiting) void this.hide();
  };

  render() {
    if (this.isMobile) {
      return (
        <vox-drawer
          key="drawer"
          open={this.open}
          ref={(element) => {
            this.drawer = element;
          }}
        >
          <slot />
        </vox-drawer>
      );
    }
    return (
      <vox-popout
        key="popout"
        open={this.open}
        target={this.target}
        trigger={this.trigger}
        placement={this.placement}
        position={this.position}
        strategy={this.strategy}
        offsetMain={this.offsetX}
        offsetCross={this.offsetY}
        ref={(element) => {
          this.popout = element;
        }}
      >
        <div
          class="vox-context-menu"
          onMouseDown={() => {
            this.isMouseDown = true;
          }}
          onMouseUp={this.onMouseUp}
          onMouseLeave={this.onMouseUp}
        >
          <slot />
        </div>
      </vox-popout>
    );
  }
}

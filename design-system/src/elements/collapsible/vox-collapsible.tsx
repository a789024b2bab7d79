import { Component, Element, Event, type EventEmitter, h, Method, Prop, State, Watch } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

/** Shows its content whole or only the beginning of it, and moves between the two. */
@Component({ tag: 'vox-collapsible', styleUrl: 'vox-collapsible.scss', shadow: true })
export class VoxCollapsible {
  private panel?: HTMLElement;
  private content?: HTMLElement;
  /**
   * Its content grows by itself as well: pictures and fonts come late. Measured here, a hundred of these elements take
   * one layout of the page; between each other's changes they would take one each.
   */
  private readonly resizeObserver = new ResizeObserver(() => void this.recalculateMinHeight());
  private lastMove = 0;

  @Element() host: HTMLVoxCollapsibleElement;

  @Prop({ mutable: true, reflect: true }) open = false;

  /** Pixels that stay in view while closed. */
  @Prop() minHeight = 0;

  /** Lines of text that stay in view while closed. */
  @Prop() minLines = 0;

  @State() calculatedMinHeight?: number;

  @Event() voxCollapsibleOpen: EventEmitter<void>;
  @Event() voxCollapsibleOpened: EventEmitter<void>;
  @Event() voxCollapsibleClose: EventEmitter<void>;
  @Event() voxCollapsibleClosed: EventEmitter<void>;
  @Event() voxCollapsibleMinHeightChanged: EventEmitter<void>;

  /** Whether there is more content than the closed panel shows. */
  @Method()
  async isCollapsingNeeded(): Promise<boolean> {
    if (this.calculatedMinHeight === undefined) await this.recalculateMinHeight();
    // The height of the content comes in whole pixels, that of its lines does not.
    return (this.content?.scrollHeight ?? 0) > Math.ceil(this.calculatedMinHeight ?? 0);
  }

  /** Measures again, after the content changed its size by itself. */
  @Method()
  async recalculateMinHeight(): Promise<void> {
    // A hidden page has no heights to go by.
    if (!this.content || this.host.offsetWidth === 0) return;
    const lineHeight = Number.parseFloat(getComputedStyle(this.content).lineHeight) || 0;
    if (this.minLines > 0 && !lineHeight) {
      console.warn('vox-collapsible will have property `minLines` ignored because is has no line-height set');
    }
    const wanted = Math.max(this.minHeight, this.minLines * lineHeight);
    this.calculatedMinHeight = Math.min(wanted, this.content.scrollHeight);
  }

  @Watch('minHeight')
  @Watch('minLines')
  onMinimumChange() {
    void this.recalculateMinHeight();
  }

  @Watch('calculatedMinHeight')
  onCalculatedMinHeightChange() {
    if (!this.open && this.panel) {
      void this.setPanelHeight(this.calculatedMinHeight ?? 0, false);
      void this.settle();
    }
    requestAnimationFrame(() => this.voxCollapsibleMinHeightChanged.emit());
  }

  @Watch('open')
  onOpenChange() {
    if (!this.panel) return;
    if (this.open) this.clampLines(0);
    void this.moveTo(this.open ? this.panel.scrollHeight : (this.calculatedMinHeight ?? 0));
    if (!this.open && this.minLines > 0) this.clampLines(this.minLines);
  }

  connectedCallback() {
    if (this.content) this.resizeObserver.observe(this.content);
  }

  disconnectedCallback() {
    this.resizeObserver.disconnect();
  }

  componentDidLoad() {
    this.connectedCallback();
    void this.settle();
  }

  private get staysInView() {
    return this.minHeight > 0 || this.minLines > 0;
  }

  private clampLines(lines: number) {
    this.content?.style.setProperty('-webkit-line-clamp', lines > 0 ? String(lines) : 'none');
  }

  private async setPanelHeight(height: number, animated: boolean) {
    const { panel } = this;
    if (!panel || this.minLines > 0) return;
    this.lastMove += 1;
    const move = this.lastMove;
    await nextFrame();
    // Meanwhile it may have been sent elsewhere.
    if (move !== this.lastMove) return;
    panel.style.overflow = 'hidden';
    panel.classList.toggle('no-transition', !animated);
    // Only a move needs a height to start from; without one, the content would flash up.
    if (animated && (!panel.style.height || panel.style.height === 'auto')) {
      panel.style.height = `${panel.scrollHeight}px`;
      await nextFrame();
      if (move !== this.lastMove) return;
    }
    panel.style.height = `${height}px`;
    await nextFrame();
    panel.classList.remove('no-transition');
  }

  private async moveTo(height: number) {
    await this.setPanelHeight(height, true);
    // Nothing moves on a hidden page or between equal heights, and so no transition tells that it is done.
    if (this.panel?.getAnimations().length === 0) await this.settle();
  }

  /** The looks once nothing moves any more. */
  private async settle() {
    await nextFrame();
    this.rest();
  }

  private keepPanel = (panel?: HTMLElement) => {
    const isNew = !this.panel;
    this.panel = panel;
    // Its content may take a while to load. Closed meanwhile, it would push down all below it afterwards.
    if (isNew) this.rest();
  };

  private keepContent = (content?: HTMLElement) => {
    this.content = content;
    if (!this.open) this.clampLines(this.minLines);
  };

  private rest() {
    const { panel } = this;
    if (!panel) return;
    if (this.open) {
      Object.assign(panel.style, { height: 'auto', overflow: 'visible', visibility: 'inherit' });
      this.clampLines(0);
    } else {
      // One that stays in view is hidden all the same inside a closed one.
      panel.style.visibility = this.staysInView ? 'inherit' : 'hidden';
      // The lines alone decide on its height.
      if (this.minLines > 0) Object.assign(panel.style, { height: 'auto', overflow: 'visible' });
      this.clampLines(this.minLines);
    }
  }

  /** Other things in the content move as well. */
  private isOwnMove = (event: TransitionEvent) =>
    event.target === this.panel && event.propertyName === 'height';

  private onTransitionStart = (event: TransitionEvent) => {
    if (!this.isOwnMove(event)) return;
    if (!this.open) {
      this.voxCollapsibleClose.emit();
      return;
    }
    this.voxCollapsibleOpen.emit();
    requestAnimationFrame(() => {
      if (this.panel && this.open) this.panel.style.visibility = 'inherit';
    });
  };

  private onTransitionEnd = (event: TransitionEvent) => {
    if (!this.isOwnMove(event)) return;
    void this.settle();
    if (this.open) this.voxCollapsibleOpened.emit();
    else this.voxCollapsibleClosed.emit();
  };

  /** A page that hides ends the movement, one in the other direction only takes its place. */
  private onTransitionCancel = (event: TransitionEvent) => {
    if (this.panel?.getAnimations().length === 0) this.onTransitionEnd(event);
  };

  render() {
    return (
      <div class={generateCssClasses('vox-collapsible', { open: this.open })}>
        <div
          class="vox-collapsible__panel no-transition"
          aria-hidden={String(!this.staysInView && !this.open)}
          ref={this.keepPanel}
          onTransitionStart={this.onTransitionStart}
          onTransitionEnd={this.onTransitionEnd}
          onTransitionCancel={this.onTransitionCancel}
        >
          <div class="vox-collapsible__content" ref={this.keepContent}>
            <slot />
          </div>
        </div>
      </div>
    );
  }
}

/*
 * Wraps its content in a vox-collapsible and adds a fade and a toggle link while there is
 * something to reveal. The link flips open, which rendering hands to the collapsible; the
 * collapsible's events then come back and are sent on under this element's own names. Each time
 * the collapsible reports a new minimum height, the content is measured again to decide whether
 * link and fade are needed at all.
 */
import {
  Component,
  Element,
  Event,
  type EventEmitter,
  forceUpdate,
  h,
  Listen,
  Prop,
  State,
  Watch,
} from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { localeService } from '../../locales/localeService';

/** The beginning of long content, with a way to see all of it. */
@Component({ tag: 'vox-content-reveal', styleUrl: 'vox-content-reveal.scss', shadow: true })
export class VoxContentReveal {
  private collapsible?: HTMLVoxCollapsibleElement;

  @Element() host: HTMLVoxContentRevealElement;

  /** Pixels that are in view at first. */
  @Prop() minHeight = 200;

  @Prop({ mutable: true, reflect: true }) open = false;

  @Prop() voxId = generateUniqueId('vox-content-reveal');

  /** What the button says while all is shown. */
  @Prop() openText?: string;

  /** What the button says while only the beginning is shown. */
  @Prop() closedText?: string;

  /**
   * Taken as true until the first measurement, so short content may show the link for a moment.
   */
  @State() isRevealable = true;
  /** The fade lies over the content until it has become transparent. */
  @State() isFadeGone = false;

  @Event() voxContentRevealOpen: EventEmitter<void>;
  @Event() voxContentRevealOpened: EventEmitter<void>;
  @Event() voxContentRevealClose: EventEmitter<void>;
  @Event() voxContentRevealClosed: EventEmitter<void>;

  @Watch('open')
  onOpenChange() {
    // Closing brings the fade back at once. Opening does nothing here, since the fade must stay in
    // place to become transparent.
    if (!this.open) this.isFadeGone = false;
  }

  componentDidLoad() {
    // One that starts open has no transition to end, so without this the transparent fade would
    // stay over the content.
    this.isFadeGone = this.open;
  }

  @Listen('voxLocaleChange', { target: 'window' })
  onLocaleChange() {
    forceUpdate(this.host);
  }

  private onMinHeightChanged = (event: Event) => {
    // The event bubbles, so a collapsible inside the slotted content would otherwise be taken for
    // this one.
    if (event.target !== this.collapsible) return;
    setTimeout(() => {
      const height = this.collapsible?.scrollHeight ?? 0;
      // A page in the background has no heights to judge by.
      if (height === 0) return;
      // With a minHeight of 200, content of 120 pixels makes the collapsible 120 high and link and
      // fade go; content of 500 is cut off at 200 while closed and keeps both.
      this.isRevealable = height >= this.minHeight;
      // Without the link nobody could close it by hand any more.
      if (!this.isRevealable) this.open = false;
    });
  };

  private renderToggle() {
    // An empty string counts as a given text; the standard one is used just for undefined or null.
    const text = this.open
      ? (this.openText ?? localeService.t('voxContentReveal.showLess'))
      : (this.closedText ?? localeService.t('voxContentReveal.showMore'));
    return (
      <vox-link
        class="vox-content-reveal__button"
        inputAria={{ label: text, controls: `${this.voxId}-content`, expanded: String(this.open) }}
        onVoxClick={() => {
          this.open = !this.open;
        }}
      >
        <vox-icon slot="icon" name={this.open ? 'minus' : 'plus'} library="fa-regular" size={4} />
        <span class="vox-content-reveal__button__text">{text}</span>
      </vox-link>
    );
  }

  render() {
    return (
      <div class={generateCssClasses('vox-content-reveal', { open: this.open })}>
        <div class="vox-content-reveal__body" id={`${this.voxId}-content`}>
          <vox-collapsible
            minHeight={this.minHeight}
            open={this.open}
            ref={(element) => {
              this.collapsible = element;
            }}
            onVoxCollapsibleMinHeightChanged={this.onMinHeightChanged}
            onVoxCollapsibleOpen={() => this.voxContentRevealOpen.emit()}
            onVoxCollapsibleOpened={() => this.voxContentRevealOpened.emit()}
            onVoxCollapsibleClose={() => this.voxContentRevealClose.emit()}
            onVoxCollapsibleClosed={() => this.voxContentRevealClosed.emit()}
          >
            <slot />
          </vox-collapsible>
          {this.isRevealable && !this.isFadeGone && (
            <div
              class={generateCssClasses('vox-content-reveal__fade', { hidden: this.open })}
              onTransitionEnd={() => {
                // Copies open instead of setting true: if it was closed again meanwhile, the fade
                // has to stay.
                this.isFadeGone = this.open;
              }}
            />
          )}
        </div>
        {this.isRevealable && this.renderToggle()}
      </div>
    );
  }
}

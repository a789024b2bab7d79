/*
 * Draws a home as a vox-card with the host's slots and props laid out in it, and turns a click on
 * that card into a single voxClick. With a usable link, an anchor stands beside the inner card:
 * onCardClick passes the click on to it, the browser follows the link, and onLinkClick emits the
 * event. Without one, onCardClick emits the event itself. The refs that render sets decide which
 * way a click goes. A change in the host's children causes a new render, and before each render
 * the last description and property are marked anew.
 */
import { Component, Element, Event, type EventEmitter, forceUpdate, h, Prop } from '@stencil/core';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { safeLink } from '../../helpers/safeLink';
import { hasSlot } from '../../helpers/slotted';
import { localeService } from '../../locales/localeService';

/**
 * Set on the host's own children, which stay outside the shadow tree, so the class can be seen on
 * the page's elements.
 */
const LAST = 'vox-slotted--last';

/** A home on offer: its photo, where it is, what it is like and what it costs. */
@Component({ tag: 'vox-dwelling-card', styleUrl: 'vox-dwelling-card.scss', shadow: true })
export class VoxDwellingCard {
  /**
   * Compared with an event's target, to tell the inner card's own click from that of a slotted
   * button.
   */
  private card?: HTMLVoxCardElement;
  /**
   * Present only while a link is rendered, so its absence sends clicks straight to voxClick.
   */
  private anchor?: HTMLElement;
  private observer?: MutationObserver;

  @Element() host: HTMLVoxDwellingCardElement;

  @Prop() street?: string;

  @Prop() houseNumber?: string;

  /** The user has responded to this home. */
  @Prop() hasReaction: boolean;

  @Prop() streetHighlighted: boolean;

  @Prop() price?: string;

  /** A second price, such as the one with service costs. */
  @Prop() priceIncl?: string;

  @Prop() priceHighlighted: boolean;

  /** The photo beside the text. */
  @Prop() horizontal: boolean;

  /** The widths of photo and text when they stand beside each other. */
  @Prop() ratio = '1/3';

  /** Space between the text and the card's edges. */
  @Prop() bodyPadded: boolean;

  /** Long texts go on below instead of being cut. */
  @Prop() allowWrapping: boolean;

  /**
   * Takes the link away, swallows clicks on the card and sets aria-disabled; buttons in the slots
   * are not touched.
   */
  @Prop() disabled: boolean;

  /**
   * Goes through safeLink first. When nothing comes back the card has no anchor and a click only
   * emits voxClick.
   */
  @Prop() link?: string;

  @Prop() linkTarget = '_self';

  /**
   * Emitted with and without a link. With a link the detail is the click on the anchor, otherwise
   * it is the event that vox-card handed over.
   */
  @Event() voxClick: EventEmitter<MouseEvent | KeyboardEvent>;

  connectedCallback() {
    // Render asks hasSlot which wrappers to draw, and Stencil does not render again when children
    // come or go. The observer does that, and it is made anew on each connection because
    // disconnecting stops the old one.
    this.observer = createMutationObserver(this.host, () => forceUpdate(this), { childList: true });
  }

  disconnectedCallback() {
    this.observer?.disconnect();
  }

  /**
   * Toggling a class here cannot start a loop, as the observer watches the list of children and
   * not their attributes. With three properties the third carries the class; append a fourth and
   * the next render moves it there.
   */
  componentWillRender() {
    for (const name of ['description', 'property']) {
      const items = this.childrenIn(name);
      for (const item of items) item.classList.toggle(LAST, item === items.at(-1));
    }
  }

  /**
   * Looks at direct children only, so an element with the same slot name deeper in the content is
   * left out.
   */
  private childrenIn(slotName: string) {
    return Array.from(this.host.children).filter((child) => child.getAttribute('slot') === slotName);
  }

  private onCardClick = (event: CustomEvent<MouseEvent | KeyboardEvent>) => {
    // Buttons inside the card tell of clicks of their own.
    if (event.target !== this.card) return;
    // The inner card's event would otherwise leave the host too, and the page would hear voxClick
    // twice. It stops before the check on disabled, so a disabled card stays silent as well.
    event.stopPropagation();
    if (this.disabled) return;
    // What lies above the link leads where it leads, in a new window too.
    if (this.anchor) this.anchor.dispatchEvent(new MouseEvent('click', event.detail));
    else this.voxClick.emit(event.detail);
  };

  /**
   * Both a direct click on the anchor and one passed on by onCardClick end here. Stopping the
   * native click keeps it from bubbling further but does not keep the browser from following the
   * link.
   */
  private onLinkClick = (event: MouseEvent) => {
    event.stopPropagation();
    this.voxClick.emit(event);
  };

  private renderPrimaryText() {
    const { street, houseNumber, hasReaction, horizontal } = this;
    if (!street && !houseNumber && !hasReaction) return null;
    // The separator appears only when something follows the street: "Dorpsstraat" and "12" are
    // joined by a no-break space, or by an ordinary one when wrapping is allowed, so the line can
    // break there. A street on its own gets none.
    return (
      <div
        class={generateCssClasses('vox-dwelling-card__primary-text', { highlighted: this.streetHighlighted })}
      >
        <span class="vox-dwelling-card__address">
          {street && <span class="vox-dwelling-card__street">{street}</span>}
          {street && (houseNumber || hasReaction) && (this.allowWrapping ? ' ' : '\u00a0')}
          {houseNumber && <span class="vox-dwelling-card__house-number">{houseNumber}</span>}
        </span>
        {hasReaction && (
          <vox-icon
            class={generateCssClasses('vox-dwelling-card__reaction-icon', { horizontal })}
            name="circle-check"
            library="fa-solid"
            size={4}
            alt={localeService.t('voxDwellingCard.hasReaction')}
          />
        )}
      </div>
    );
  }

  /**
   * Render calls this in one of two places, over the photo or in the body when horizontal, never
   * in both. That keeps the id "address" unique, and the link takes its name from it through
   * aria-labelledby, which works only within the same shadow tree.
   */
  private renderHeaderContent() {
    return (
      <div id="address" class="vox-dwelling-card__header__content">
        {this.renderPrimaryText()}
        {hasSlot(this.host, 'city') && (
          <div class="vox-dwelling-card__secondary-text">
            <slot name="city" />
          </div>
        )}
      </div>
    );
  }

  private renderPrices() {
    const { price, priceIncl } = this;
    if (!price && !priceIncl) return null;
    return (
      <div class={generateCssClasses('vox-dwelling-card__price', { highlighted: this.priceHighlighted })}>
        {price && <span class="vox-dwelling-card__price-excl">{price}</span>}
        {priceIncl && <span class="vox-dwelling-card__price-incl">{priceIncl}</span>}
      </div>
    );
  }

  render() {
    const { allowWrapping, bodyPadded, disabled, horizontal, linkTarget } = this;
    // A disabled card gets no address and therefore no anchor, whatever link says.
    const address = disabled ? undefined : safeLink(this.link);
    return (
      <div
        class={generateCssClasses('vox-dwelling-card', {
          allowWrapping,
          bodyPadded,
          disabled,
          horizontal,
          linked: address,
        })}
        aria-disabled={disabled ? 'true' : undefined}
      >
        {address && (
          // biome-ignore lint/a11y/useAnchorContent: named by the address; it stands beside the content, which may hold buttons
          <a
            class="vox-dwelling-card__link"
            href={address}
            target={linkTarget}
            rel={linkTarget === '_blank' ? 'noopener' : undefined}
            aria-labelledby="address"
            ref={(element) => {
              // Stencil calls this with null once the anchor is gone, so onCardClick does not send
              // clicks to a link that was removed.
              this.anchor = element;
            }}
            onClick={this.onLinkClick}
          />
        )}
        <vox-card
          horizontal={horizontal}
          ratio={this.ratio}
          noBodyInset={!bodyPadded}
          ref={(element) => {
            this.card = element;
          }}
          onVoxClick={this.onCardClick}
        >
          <slot name="media" slot="media" />
          {!horizontal && (
            <div slot="media-overlay" class="vox-dwelling-card__header vox-dwelling-card__header--overlay">
              {this.renderHeaderContent()}
            </div>
          )}
          <slot name="status" slot="status" />
          <div slot="body" class="vox-dwelling-card__body">
            {horizontal && <div class="vox-dwelling-card__header">{this.renderHeaderContent()}</div>}
            <div class="vox-dwelling-card__body-content">
              {hasSlot(this.host, 'description') && (
                <div class="vox-dwelling-card__description">
                  <slot name="description" />
                </div>
              )}
              {hasSlot(this.host, 'property') && (
                <div class="vox-dwelling-card__properties">
                  <slot name="property" />
                </div>
              )}
              {this.renderPrices()}
              <div class="vox-dwelling-card__footer">
                <slot name="footer" />
              </div>
            </div>
          </div>
        </vox-card>
      </div>
    );
  }
}

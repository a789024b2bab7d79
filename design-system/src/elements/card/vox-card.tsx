/*
 * Draws slotted content in a frame, with media in one box and headings, body and footer in
 * another, and leaves out parts that have no content. Children that come or go lead to
 * `readSlots`, whose result in `filledSlots` starts a new render when it differs. Clicks are
 * stopped at the frame and told as `voxClick` instead. With `linkArea` "card" the whole frame can
 * be the link, with "media" only the media part is.
 */
import { Component, Element, Event, type EventEmitter, h, Listen, Prop, State } from '@stencil/core';
import { activateOnClickOrKey } from '../../helpers/activateOnClickOrKey';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { isKeyOfControl } from '../../helpers/isKeyOfControl';
import { passOn } from '../../helpers/passOn';
import { safeLink } from '../../helpers/safeLink';
import { sizeStringToCss } from '../../helpers/sizeStringToCss';
import { hasSlot } from '../../helpers/slotted';
import { parseSpecialBooleanProp } from '../../helpers/specialBooleanProp';

const headings = ['preheader', 'header', 'subheader'];
/**
 * A slot missing here could still be drawn, but filling it later would not start a new render.
 */
const slots = [
  'media',
  'media-overlay',
  'status',
  'icon',
  ...headings,
  'header-start',
  'header-end',
  'body',
  'footer',
];

/** A picture, headings, text and a footer in one frame, also as one link. */
@Component({ tag: 'vox-card', styleUrl: 'vox-card.scss', shadow: true })
export class VoxCard {
  private observer?: MutationObserver;
  /**
   * The two numbers of `ratio` as text, used as `flex-grow`: "1/3" gives the media one part and
   * the content three.
   */
  private mediaShare?: string;
  private contentShare?: string;
  /**
   * Keeps the refused text so that `layoutClasses` does not count it as a ratio.
   */
  private unusableRatio?: string;

  @Element() host: HTMLVoxCardElement;

  /** Of the icon, the headings and the body: "start", "center" or "end". */
  @Prop() alignment = 'start';

  /** Acts as a button. */
  @Prop() clickable: boolean;

  /** A colour of the palette, or "gradient-01" or "gradient-02". */
  @Prop({ reflect: true }) color?: string;

  @Prop() footerHeight?: string;

  /** Media beside the content: always, or at widths such as "sm-up". */
  @Prop({ reflect: true }) horizontal?: string | boolean;

  @Prop() link?: string;

  @Prop() linkTarget = '_self';

  /** What the link covers: "card" or "media". */
  @Prop() linkArea = 'card';

  /** "cover" or "contain". */
  @Prop() mediaFit = 'cover';

  /** Media on the right. */
  @Prop({ reflect: true }) mirror: boolean;

  /** Content reaches to the card's edges. */
  @Prop() noBodyInset: boolean;

  /** The widths of media and content, such as "1/3"; read once. */
  @Prop({ reflect: true }) ratio?: string;

  /**
   * One text instead of an array: the same slots give an equal text, which Stencil does not take
   * for a change, so `readSlots` may run before each render without starting another.
   */
  @State() filledSlots = '';

  @Event() voxClick: EventEmitter<MouseEvent | KeyboardEvent>;

  connectedCallback() {
    // Reports children that are added or removed. The card's own slots cannot do this for a part
    // that is not drawn, as its slot does not exist yet. Made anew at each connection, because
    // leaving the page ends it.
    this.observer = createMutationObserver(this.host, () => this.readSlots(), { childList: true });
  }

  disconnectedCallback() {
    this.observer?.disconnect();
  }

  componentWillLoad() {
    if (!this.ratio) return;
    if (/^\d+\/\d+$/.test(this.ratio)) {
      [this.mediaShare, this.contentShare] = this.ratio.split('/');
      return;
    }
    this.unusableRatio = this.ratio;
    console.warn(`vox-card: could not utilize given ratio ${this.ratio}, expected format number/number`);
  }

  componentWillRender() {
    this.readSlots();
  }

  /** Also comes from the slots of an outer element that hands its own content on. */
  @Listen('slotchange')
  readSlots() {
    this.filledSlots = slots.filter((name) => hasSlot(this.host, name)).join(' ');
  }

  @Listen('keydown')
  onKeyDown(event: KeyboardEvent) {
    // Only a `clickable` card needs help with keys; the browser itself turns Enter on a link with
    // an address into a click.
    if (!this.clickable || isKeyOfControl(event, this.host)) return;
    activateOnClickOrKey(event, () => this.voxClick.emit(event));
  }

  private onClick = (event: MouseEvent) => {
    // Outside, only `voxClick` is heard. With "media" as the link area this handler tells nothing,
    // and the link around the media does the telling.
    event.stopPropagation();
    if (this.linkArea === 'card') this.voxClick.emit(event);
  };

  private get linkAttributes() {
    // Without a usable address the element has no `href`, so it gets the role of a button, and
    // `tabIndex` lets it take the focus.
    const address = safeLink(this.link);
    return {
      target: address && this.linkTarget,
      rel: address && this.linkTarget === '_blank' ? 'noopener' : undefined,
      role: address ? undefined : 'button',
      tabIndex: 0,
    };
  }

  private get layoutClasses() {
    // Comes out as true, false or a text: "sm-up" switches on the key `horizontal-sm-up`, and the
    // first two keys are then off.
    const horizontal = parseSpecialBooleanProp(this.horizontal);
    return {
      horizontal: horizontal === true,
      vertical: horizontal === false,
      [`horizontal-${horizontal}`]: typeof horizontal === 'string',
      hasRatio: this.ratio && this.ratio !== this.unusableRatio,
      mirror: this.mirror && (this.horizontal ?? false) !== false,
    };
  }

  private renderMedia() {
    // Built once and placed either in the link or straight in the container; the overlay and the
    // status are thus part of the link.
    const media = [
      <div class={generateCssClasses('vox-card__media', { [`fit-${this.mediaFit}`]: this.mediaFit })}>
        <slot name="media" />
      </div>,
      <div class="vox-card__media-overlay">
        <div class="vox-card__media-overlay__content">
          <slot name="media-overlay" />
        </div>
        {hasSlot(this.host, 'status') && (
          <div class="vox-card__status">
            <slot name="status" />
          </div>
        )}
      </div>,
    ];
    return (
      <div class="vox-card__media-container" style={{ flexGrow: this.mediaShare ?? '' }}>
        {this.linkArea === 'media' ? (
          <a
            href={safeLink(this.link)}
            {...this.linkAttributes}
            class="vox-card__media-link"
            onClick={passOn(this.voxClick)}
          >
            {media}
          </a>
        ) : (
          media
        )}
      </div>
    );
  }

  /**
   * Runs only when one of the headings is filled, so a side part without a heading is not shown.
   */
  private renderHeader() {
    const renderSide = (side: 'start' | 'end') =>
      hasSlot(this.host, `header-${side}`) && (
        <div class={`vox-card__header-${side}`}>
          <slot name={`header-${side}`} />
        </div>
      );
    return (
      <div class="vox-card__header">
        <div class="vox-card__header-wrapper">
          {renderSide('start')}
          <div class="vox-card__header-main">
            {headings.map((name) => (
              <slot name={name} />
            ))}
          </div>
          {renderSide('end')}
        </div>
      </div>
    );
  }

  private renderFooter() {
    // An empty text sets no inline height, so the stylesheet decides.
    const height = this.footerHeight ? sizeStringToCss(this.footerHeight) : '';
    return (
      <div class={generateCssClasses('vox-card__footer', { customHeight: height })} style={{ height }}>
        <slot name="footer" />
      </div>
    );
  }

  render() {
    const has = (name: string) => hasSlot(this.host, name);
    const href = safeLink(this.link);
    // `clickable` alone is enough, even without an address; the root is then an `a` in the role of
    // a button. A plain `div` still tells its clicks through `onClick`.
    const isLink = this.linkArea === 'card' && (this.clickable || Boolean(href));
    const Root = isLink ? 'a' : 'div';
    const classes = generateCssClasses('vox-card', {
      [`alignment-${this.alignment}`]: this.alignment,
      ...this.layoutClasses,
      noBodyInset: this.noBodyInset,
    });
    return (
      <Root {...(isLink ? { href, ...this.linkAttributes } : {})} class={classes} onClick={this.onClick}>
        {has('media') && this.renderMedia()}
        <div class="vox-card__container" style={{ flexGrow: this.contentShare ?? '' }}>
          <div class="vox-card__main">
            {has('icon') && (
              <div class="vox-card__icon">
                <slot name="icon" />
              </div>
            )}
            {headings.some(has) && this.renderHeader()}
            {has('body') && (
              <div class="vox-card__body">
                <slot name="body" />
              </div>
            )}
          </div>
          {has('footer') && this.renderFooter()}
        </div>
      </Root>
    );
  }
}

/*
 * Draws a header that toggles `open`, and a `vox-collapsible` that does the actual moving. A press
 * or key changes `open`, the new render hands it to the collapsible, and the collapsible's events
 * come back through `answer` as the accordion's own. Setting `open` from the page takes the same
 * path, so it leads to the same events. With `link` set, the header is an anchor and this path
 * isn't used.
 */
import { Component, Element, Event, type EventEmitter, forceUpdate, h, Prop, State } from '@stencil/core';
import { activateOnClickOrKey } from '../../helpers/activateOnClickOrKey';
import { readableText } from '../../helpers/dom';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { isKeyOfControl } from '../../helpers/isKeyOfControl';
import { isMobileViewport } from '../../helpers/responsive';
import { safeLink } from '../../helpers/safeLink';

/** A header that opens and closes what is below it. */
@Component({ tag: 'vox-accordion', styleUrl: 'vox-accordion.scss', shadow: true })
export class VoxAccordion {
  private collapsible?: HTMLVoxCollapsibleElement;
  /**
   * The header's text lies in the page and not in the state, so a change to it has to ask for a
   * render.
   */
  private readonly headerObserver = new MutationObserver(() => forceUpdate(this.host));

  @Element() host: HTMLVoxAccordionElement;

  /**
   * Mutable because the header's handler writes it; reflected so that the attribute follows each
   * toggle.
   */
  @Prop({ mutable: true, reflect: true }) open = false;

  /** "chevron" turns as the accordion opens; any other icon name. */
  @Prop() iconName = 'chevron';

  /** "end", "start", or anything else for both. */
  @Prop() iconPosition = 'end';

  /** Sets the body in, beside a vertical bar. */
  @Prop() indent: boolean;

  /** Makes the header a link; there is no body then. */
  @Prop() link?: string;

  @Prop() linkTarget = '_self';

  /** The header is as wide as its text. */
  @Prop() standalone: boolean;

  /** No hover looks right after the header was pressed. */
  @Prop() hideHover: boolean;

  /**
   * Start of the ids that tie header and body together: "a" gives "a-header" and "a-body". Two
   * accordions on a page need different ones.
   */
  @Prop({ reflect: true }) voxId = generateUniqueId('vox-accordion');

  @State() showHover = true;

  @Event() voxAccordionOpen: EventEmitter<CustomEvent>;
  @Event() voxAccordionOpened: EventEmitter<CustomEvent>;
  @Event() voxAccordionClose: EventEmitter<CustomEvent>;
  @Event() voxAccordionClosed: EventEmitter<CustomEvent>;

  private get header() {
    // `:scope >` leaves out the header of an accordion nested in the body.
    return this.host.querySelector<HTMLElement>(':scope > [slot="header"]');
  }

  /** Its text names the control, which the page may change at any time. */
  private followHeader = () => {
    // The slot may hold another element by now; without this the old header would be watched as
    // well.
    this.headerObserver.disconnect();
    if (this.header) {
      this.headerObserver.observe(this.header, { characterData: true, childList: true, subtree: true });
    }
    // The observer reports later changes only, so the text the new header came with needs a render
    // of its own.
    forceUpdate(this.host);
  };

  private onHeaderActivate = (event: MouseEvent | KeyboardEvent) => {
    // A key pressed in a button within the header bubbles up to here, and must not toggle the
    // accordion too.
    if (event instanceof KeyboardEvent && isKeyOfControl(event, this.host)) return;
    activateOnClickOrKey(event, () => {
      this.open = !this.open;
    });
  };

  /** What opens and closes inside the body is not this accordion's business. */
  private answer = (event: CustomEvent, own: EventEmitter<CustomEvent>, showHover?: boolean) => {
    // Events of a collapsible inside the body bubble through the same listeners, with that inner
    // element as their target.
    if (event.target !== this.collapsible) return;
    event.stopPropagation();
    // Opening passes false and closing true. "Opened" and "Closed" pass nothing, and leave the
    // hover look as it is.
    if (this.hideHover && showHover !== undefined) this.showHover = showHover;
    // The collapsible's event was stopped above, and travels on as the detail of the accordion's
    // own.
    own.emit(event);
  };

  private renderIcon(position: 'start' | 'end') {
    const other = position === 'start' ? 'end' : 'start';
    // Asks for the opposite side instead of its own, so that any other word draws both: with
    // "both", neither "start" nor "end" is excluded.
    if (this.iconPosition === other) return null;
    const name = this.iconName === 'chevron' ? 'chevron-down' : this.iconName;
    return (
      <vox-icon
        class={generateCssClasses('vox-accordion__header-icon', { [this.link ? 'link' : name]: true })}
        name={this.link ? 'arrow-up-right-from-square' : name}
        library="fa-solid"
        size={3}
      />
    );
  }

  private renderHeader() {
    // A link leaves pressing to the browser and gets no handlers. The button is named by the
    // header's readable text; if that is empty, `undefined` leaves the attribute out.
    const control = this.link
      ? { role: 'link', href: safeLink(this.link), target: this.linkTarget }
      : {
          role: 'button',
          'aria-controls': `${this.voxId}-body`,
          'aria-expanded': String(this.open),
          'aria-label': (this.header && readableText(this.header)) || undefined,
          onClick: this.onHeaderActivate,
          onKeyPress: this.onHeaderActivate,
          // The hover look was taken away at the press; it may return once the pointer has left.
          onPointerLeave: () => {
            this.showHover = true;
          },
        };
    const Header = this.link ? 'a' : 'div';
    return (
      <Header
        {...control}
        id={`${this.voxId}-header`}
        class={generateCssClasses('vox-accordion__header-container', { showHover: this.showHover })}
        tabIndex={0}
      >
        {this.renderIcon('start')}
        <div class={generateCssClasses('vox-accordion__header', { inlineWidth: this.standalone })}>
          <slot name="header" onSlotchange={this.followHeader} />
        </div>
        {this.renderIcon('end')}
      </Header>
    );
  }

  private renderCollapsible() {
    return (
      <vox-collapsible
        class={this.indent ? generateCssClasses('vox-collapsible', { open: this.open }) : ''}
        open={this.open}
        ref={(element) => {
          this.collapsible = element;
        }}
        onVoxCollapsibleOpen={(event) => this.answer(event, this.voxAccordionOpen, false)}
        onVoxCollapsibleOpened={(event) => this.answer(event, this.voxAccordionOpened)}
        onVoxCollapsibleClose={(event) => this.answer(event, this.voxAccordionClose, true)}
        onVoxCollapsibleClosed={(event) => this.answer(event, this.voxAccordionClosed)}
      >
        <slot name="body" />
      </vox-collapsible>
    );
  }

  private renderBody() {
    // Without a collapsible there are no events to answer either.
    if (this.link) return null;
    if (!this.indent) return this.renderCollapsible();
    return (
      <div class={generateCssClasses('vox-accordion__body-wrapper', { open: this.open })}>
        <div
          class={generateCssClasses('vox-accordion__vertical-bar', {
            mobile: isMobileViewport(),
            open: this.open,
          })}
        />
        {this.renderCollapsible()}
      </div>
    );
  }

  render() {
    return (
      <div class={generateCssClasses('vox-accordion', { open: this.open, standalone: this.standalone })}>
        {this.renderHeader()}
        <div
          class={generateCssClasses('vox-accordion__body', { indent: this.indent })}
          role="region"
          id={`${this.voxId}-body`}
          aria-labelledby={`${this.voxId}-header`}
        >
          {this.renderBody()}
        </div>
      </div>
    );
  }
}

/*
 * Renders one row as an anchor or as a div, depending on whether a usable address is left after
 * the disabled check. Keyboard activation is turned into a real click on the row, so mouse and
 * keyboard both reach voxClick through the same click handler. Which parts appear depends on the
 * slots the host has filled at the time of rendering.
 */
import { Component, Element, Event, type EventEmitter, h, Prop } from '@stencil/core';
import { activateOnClickOrKey } from '../../helpers/activateOnClickOrKey';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { isKeyOfControl } from '../../helpers/isKeyOfControl';
import { passOn } from '../../helpers/passOn';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { safeLink } from '../../helpers/safeLink';
import { hasSlot } from '../../helpers/slotted';

/**
 * Also the order on screen, whatever the order of the children in the host.
 */
const texts = ['label-text', 'primary-text', 'secondary-text'];

/** One row of a list. */
@Component({ tag: 'vox-item', styleUrl: 'vox-item.scss', shadow: true })
export class VoxItem {
  @Element() host: HTMLVoxItemElement;

  /** Looks as if something happens at a click. */
  @Prop() activatedState: boolean;

  @Prop() disabled: boolean;

  /** Whether what a click opens and closes is open. */
  @Prop() expanded?: boolean;

  /** An address to go to. */
  @Prop() link?: string;

  @Prop() linkTarget?: string;

  @Event() voxClick: EventEmitter<MouseEvent>;
  @Event() voxFocus: EventEmitter<FocusEvent>;
  @Event() voxBlur: EventEmitter<FocusEvent>;

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  private onKeyDown = (event: KeyboardEvent) => {
    // A link already answers Enter by itself, so handling it here would make a second click. Keys
    // meant for a control inside the row, such as a space typed in a field, stay with that
    // control.
    if (!this.activatedState || this.disabled || this.link || isKeyOfControl(event, this.host)) return;
    activateOnClickOrKey(event, () => (event.currentTarget as HTMLElement).click());
  };

  /**
   * Gives false for an unfilled slot, so no empty wrapper takes up room; "label-text" ends up in
   * "vox-item__label-text".
   */
  private renderSlot(name: string) {
    return (
      hasSlot(this.host, name) && (
        <div class={`vox-item__${name}`}>
          <slot name={name} />
        </div>
      )
    );
  }

  /**
   * The same link "#a" gives an anchor with href, or, when disabled, a div with aria-disabled. An
   * undefined expanded leaves aria-expanded out, while false writes "false", which tells that
   * there is something to open.
   */
  render() {
    // A disabled row would still follow its link by Enter.
    const address = this.disabled ? undefined : safeLink(this.link);
    const Row = address ? 'a' : 'div';
    return (
      <Row
        {...(address ? { href: address, target: this.linkTarget } : {})}
        class={generateCssClasses('vox-item', {
          activatedState: this.activatedState || address,
          disabled: this.disabled,
        })}
        aria-disabled={this.disabled ? 'true' : undefined}
        // A row that only tells something is no stop for the keyboard.
        tabIndex={this.activatedState || address ? 0 : undefined}
        role={this.activatedState && !address ? 'button' : undefined}
        aria-expanded={this.expanded === undefined ? undefined : String(this.expanded)}
        onKeyDown={this.onKeyDown}
        onClick={passOn(this.voxClick)}
        onFocus={passOn(this.voxFocus)}
        onBlur={passOn(this.voxBlur)}
      >
        {this.renderSlot('content-start')}
        {texts.some((name) => hasSlot(this.host, name)) && (
          <div class="vox-item__text">{texts.map((name) => this.renderSlot(name))}</div>
        )}
        {this.renderSlot('content-end')}
      </Row>
    );
  }
}

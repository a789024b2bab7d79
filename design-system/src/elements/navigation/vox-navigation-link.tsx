/*
 * Draws an item of the bar as a link when it has a usable address, and otherwise as a button for
 * the body around it. A click or key first emits voxClick and then calls activate, which flips
 * active and emits the body's identifier. The body is not toggled from here: that is left to
 * whoever hears the event. The active flag also decides whether an icon gives way to a cross.
 */
import { Component, Element, Event, type EventEmitter, h, Method, Prop } from '@stencil/core';
import { activateOnClickOrKey } from '../../helpers/activateOnClickOrKey';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { safeLink } from '../../helpers/safeLink';
import { hasSlot } from '../../helpers/slotted';
import type { NavigationActivationDetail } from './navigationTransition';

/** An item in the site's navigation bar: a link, or the way to open the body it belongs to. */
@Component({
  tag: 'vox-navigation-link',
  styleUrl: 'vox-navigation-link.scss',
  shadow: { delegatesFocus: true },
})
export class VoxNavigationLink {
  @Element() host: HTMLVoxNavigationLinkElement;

  /** Its body is open. */
  @Prop({ mutable: true, reflect: true }) active = false;

  @Prop() link?: string;

  @Prop() linkTarget?: string;

  @Event() voxClick: EventEmitter<MouseEvent | KeyboardEvent>;
  @Event() voxNavigationActivateBody: EventEmitter<NavigationActivationDetail>;

  /** Opens the body it belongs to, or closes it again. */
  @Method()
  async activate(isKeyboard = false): Promise<void> {
    const { body } = this;
    if (this.link || !body) return;
    // Flipped before the event goes out, so a listener already sees the new value. The event has
    // the same identifier for opening and closing; its detail alone does not tell which is meant.
    this.active = !this.active;
    this.voxNavigationActivateBody.emit({
      identifier: body.identifier,
      isKeyboardActivated: isKeyboard,
    });
  }

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  /**
   * Looked up at each use: the parent must be a vox-navigation-body and this link must sit in its
   * navigation-link slot. A link placed straight in the bar gives undefined, and activate then
   * does nothing.
   */
  private get body() {
    const { parentElement, slot } = this.host;
    if (parentElement?.localName !== 'vox-navigation-body' || slot !== 'navigation-link') return undefined;
    return parentElement as HTMLVoxNavigationBodyElement;
  }

  private onActivation = (event: MouseEvent | KeyboardEvent) =>
    activateOnClickOrKey(
      event,
      () => {
        // Emitted for links with an address too, where activate returns without a second event.
        this.voxClick.emit(event);
        void this.activate(event.type === 'keydown');
      },
      { preventDefault: !this.link },
    );

  private renderIcon(position: 'start' | 'end') {
    // For "end" this looks for a vox-icon in the slot icon-end, as a direct child only, so icons
    // deeper in the content do not count. A chevron-down stays in place when the item is active
    // and gets the class type-chevron; an icon such as bars is replaced by the cross until the
    // item is inactive again.
    const slot = `icon-${position}`;
    if (!hasSlot(this.host, slot)) return null;
    const icon = this.host.querySelector<HTMLVoxIconElement>(`:scope > vox-icon[slot="${slot}"]`);
    const isChevron = icon?.name === 'chevron-down';
    return (
      <span
        class={generateCssClasses('vox-navigation-link__icon', {
          [position]: true,
          [isChevron ? 'type-chevron' : 'type-custom']: true,
        })}
      >
        {this.active && !isChevron ? (
          <vox-icon name="xmark" library="fa-solid" size={4} />
        ) : (
          <slot name={slot} />
        )}
      </span>
    );
  }

  render() {
    const address = safeLink(this.link);
    const Item = address ? 'a' : 'div';
    return (
      <Item
        {...(address
          ? { href: address, target: this.linkTarget }
          : {
              role: 'button',
              'aria-expanded': this.body && String(this.active),
              // The browser turns a key on a link into a click.
              onKeyDown: this.onActivation,
            })}
        class={generateCssClasses('vox-navigation-link', { active: this.active })}
        tabIndex={0}
        onClick={this.onActivation}
      >
        {this.renderIcon('start')}
        <span class="vox-navigation-link__label">
          <slot />
        </span>
        {this.renderIcon('end')}
      </Item>
    );
  }
}

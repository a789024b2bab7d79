/*
 * Draws an entry as a link when it has a usable address, and otherwise as a button that asks for
 * the panel around it to open. A click or key goes through activateOnClickOrKey to activate, which
 * emits the panel's identifier and moves nothing itself. Nothing in this class sets active: it is
 * given from outside and drawn as aria-expanded.
 */
import { Component, Element, Event, type EventEmitter, h, Method, Prop, Watch } from '@stencil/core';
import { activateOnClickOrKey } from '../../helpers/activateOnClickOrKey';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { safeLink } from '../../helpers/safeLink';
import { hasSlot } from '../../helpers/slotted';
import type { NavigationActivationDetail } from './navigationTransition';

/** An entry of a navigation body: a link, or the way to open the panel it belongs to. */
@Component({
  tag: 'vox-navigation-body-link',
  styleUrl: 'vox-navigation-body-link.scss',
  shadow: { delegatesFocus: true },
})
export class VoxNavigationBodyLink {
  @Element() host: HTMLVoxNavigationBodyLinkElement;

  /** Its panel is open. */
  @Prop({ reflect: true }) active = false;

  @Prop() link?: string;

  @Prop() linkTarget = '_self';

  @Event() voxNavigationActivatePanel: EventEmitter<NavigationActivationDetail>;

  /** Opens the panel it belongs to. */
  @Method()
  async activate(isKeyboard = false): Promise<void> {
    const { panel } = this;
    // An entry with a link, or one outside a panel, stays silent here, so a listener gets an event
    // only with a panel to name.
    if (this.link || !panel) return;
    this.voxNavigationActivatePanel.emit({
      identifier: panel.identifier,
      isKeyboardActivated: isKeyboard,
    });
  }

  /**
   * Stencil does not call a watcher for the initial value, so the host gets this attribute at the
   * first change; the element inside carries it from the first render.
   */
  @Watch('active')
  onActiveChange(active: boolean) {
    this.host.setAttribute('aria-expanded', String(Boolean(active)));
  }

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  /**
   * Read from the DOM at each use, so an entry that is moved is judged by its new place. It must
   * be a direct child of the panel and sit in its body-link slot.
   */
  private get panel() {
    const { parentElement, slot } = this.host;
    if (parentElement?.localName !== 'vox-navigation-panel' || slot !== 'body-link') return undefined;
    return parentElement as HTMLVoxNavigationPanelElement;
  }

  /**
   * Enter on a real link reaches this as a click, so only the button form reports a keyboard. With
   * a link the default stays, or the browser would not follow it.
   */
  private onActivation = (event: MouseEvent | KeyboardEvent) =>
    activateOnClickOrKey(event, () => void this.activate(event.type === 'keydown'), {
      preventDefault: !this.link,
    });

  render() {
    const address = safeLink(this.link);
    const Entry = address ? 'a' : 'div';
    return (
      <Entry
        {...(address
          ? { href: address, target: this.linkTarget, role: 'link' }
          : { role: 'button', onKeyDown: this.onActivation })}
        // A plain link has nothing to fold out.
        aria-expanded={this.panel && String(Boolean(this.active))}
        class="vox-navigation-body-link"
        tabIndex={0}
        onClick={this.onActivation}
      >
        {hasSlot(this.host, 'icon') && (
          <span class="vox-navigation-body-link__icon">
            <slot name="icon" />
          </span>
        )}
        <span class="vox-navigation-body-link__label">
          <slot />
        </span>
        {this.panel && (
          <vox-icon
            class="vox-navigation-body-link__icon vox-navigation-body-link__icon-forward"
            name="chevron-right"
            library="fa-solid"
            size={4}
          />
        )}
      </Entry>
    );
  }
}

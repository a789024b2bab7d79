/*
 * Renders one menu entry, as a link when it has a usable address and as a button otherwise, with
 * an optional icon and badge. The collapsed state comes from outside: init sets it on request, and
 * on loading the item looks at the menu around it. A click leaves the item as voxClick instead of
 * as the native event.
 */
import { Component, Element, Event, type EventEmitter, h, Method, Prop, State } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { safeLink } from '../../helpers/safeLink';
import { hasSlot } from '../../helpers/slotted';

/**
 * Milliseconds between taking over the state and allowing animation.
 */
const READY_DELAY = 100;

/** An entry of a side menu. */
@Component({ tag: 'vox-side-menu-item', styleUrl: 'vox-side-menu-item.scss', shadow: true })
export class VoxSideMenuItem {
  @Element() host: HTMLVoxSideMenuItemElement;

  /** The page the user is on. */
  @Prop() active: boolean;

  @Prop() link?: string;

  @Prop() linkTarget?: string;

  @State() collapsed = false;

  /** Changes are animated from now on. */
  @State() ready = false;

  /** Tells how many clicks came in a row. */
  @Event() voxClick: EventEmitter<number>;

  /** For the section, which passes on the menu's state. */
  @Method()
  async init(collapsed: boolean): Promise<void> {
    // The state is set first and ready only after the delay, so the first collapse or expansion is
    // shown without animation. Calling it again does no harm to ready, which never goes back to
    // false.
    this.collapsed = collapsed;
    setTimeout(() => {
      this.ready = true;
    }, READY_DELAY);
  }

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  componentDidLoad() {
    // Covers an item that loads in a menu that is already collapsed. It only ever collapses; an
    // open menu leaves the state as it was.
    if (this.host.closest('vox-side-menu')?.collapsed) this.collapsed = true;
  }

  private onClick = (event: MouseEvent) => {
    // Keeps the native click inside, so listeners further up hear only voxClick. The default isn't
    // prevented, so a link is still followed.
    event.stopPropagation();
    // The browser counts clicks in a row here: 2 for the second of a double click, 0 when the
    // keyboard made it.
    this.voxClick.emit(event.detail);
  };

  private renderMarker() {
    // Looks at direct children only, so a badge deeper in the content doesn't decide the colour.
    // Without a colour the marker is primary.
    const badge = this.host.querySelector<HTMLVoxBadgeElement>(':scope > [slot="badge"]');
    return (
      <div class={generateCssClasses('vox-side-menu-item__marker', { [badge?.color ?? 'primary']: true })} />
    );
  }

  private renderEntry() {
    const address = safeLink(this.link);
    // The capital matters: JSX would take a lowercase name for a literal tag instead of this
    // variable.
    const Entry = address ? 'a' : 'button';
    return (
      <Entry
        {...(address
          ? {
              href: address,
              target: this.linkTarget,
              rel: this.linkTarget === '_blank' ? 'noopener' : undefined,
            }
          : { type: 'button' })}
        class="vox-side-menu-item__item"
        aria-current={this.active ? 'page' : undefined}
        onClick={this.onClick}
      >
        {hasSlot(this.host, 'icon') && (
          <span class="vox-side-menu-item__icon">
            <slot name="icon" />
          </span>
        )}
        <span class="vox-side-menu-item__content">
          <span class="vox-side-menu-item__title">
            <slot name="title" />
          </span>
          {hasSlot(this.host, 'badge') && (
            <span class="vox-side-menu-item__badge">
              <slot name="badge" />
            </span>
          )}
        </span>
      </Entry>
    );
  }

  render() {
    const { active, collapsed, ready } = this;
    return (
      <div class={generateCssClasses('vox-side-menu-item', { active, collapsed, ready })}>
        <div class="vox-side-menu-item__bar" />
        <div class="vox-side-menu-item__gradient" />
        <div class="vox-side-menu-item__background" />
        {hasSlot(this.host, 'badge') && this.renderMarker()}
        {this.renderEntry()}
      </div>
    );
  }
}

/*
 * Draws an entry whose button toggles dropdownOpen, and hands that state to the modal, drawer,
 * context menu or popout around the slotted content. Render picks one of them: the modal if its
 * body slot is filled, otherwise what the dropdown slot and the width of the window ask for.
 * Escape, a resize, a hide event and an outside click that reaches the document close it through
 * the same state, so the button and the overlay keep telling the same thing.
 */
import { Component, Element, Event, type EventEmitter, h, Listen, Prop, State } from '@stencil/core';
import { activateOnClickOrKey } from '../../helpers/activateOnClickOrKey';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { isKeyOfControl } from '../../helpers/isKeyOfControl';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { isTabletViewport } from '../../helpers/responsive';
import { hasSlot } from '../../helpers/slotted';

/**
 * Slots of the modal. Each is filled from a slot of this element with a prefix, so
 * "internal--modal-body" here ends up in "body" there.
 */
const modalSlots = ['header-start', 'header', 'header-end', 'body', 'footer'];

/** An entry of the application bar, with what opens below it. */
@Component({ tag: 'vox-appbar-menu', styleUrl: 'vox-appbar-menu.scss', shadow: true })
export class VoxAppbarMenu {
  /**
   * Set by the ref in render, and needed to give the focus back after Escape.
   */
  private button?: HTMLElement;

  @Element() host: HTMLVoxAppbarMenuElement;

  /** Something happens at a click, though nothing opens. */
  @Prop() clickable = false;

  @Prop() noButtonPadding = false;

  @State() dropdownOpen = false;

  /** Stays at the menu: other menus would take it for a click beside them. */
  @Event({ bubbles: false }) voxClick: EventEmitter<void>;

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  @Listen('click', { target: 'document' })
  @Listen('voxClick', { target: 'document' })
  onDocumentClick(event: Event) {
    // At the document the target of an event from a shadow root is only its outermost host. The
    // composed path still holds this menu for anything slotted into it, so a choice in the
    // dropdown does not close it.
    if (!event.composedPath().includes(this.host)) this.close();
  }

  /** A popout hides by itself when the window changes. */
  @Listen('resize', { target: 'window', passive: true })
  onResize() {
    // A drawer or a modal stays open while the window changes. For the others the state has to
    // follow, or the next press would only set it to closed.
    if (this.host.shadowRoot?.querySelector('vox-context-menu, vox-popout')) this.close();
  }

  private get dropdownSlot() {
    // The order counts: when both slots are filled, the context menu wins and the popout is not
    // drawn.
    return ['context-menu', 'popout'].find((name) => hasSlot(this.host, name));
  }

  private close = () => {
    this.dropdownOpen = false;
  };

  /**
   * Serves both click and keydown on the button. Keys that isKeyOfControl claims are left alone,
   * and voxClick is sent at closing as well as at opening.
   */
  private onPress = (event: MouseEvent | KeyboardEvent) => {
    if (event instanceof KeyboardEvent && isKeyOfControl(event, this.host)) return;
    activateOnClickOrKey(event, () => {
      this.dropdownOpen = !this.dropdownOpen;
      this.voxClick.emit();
    });
  };

  /**
   * Listens on the outer element, so Escape also works from within the slotted content. The focus
   * may be in what is about to hide, hence the move back to the button.
   */
  private onKeyDown = ({ key }: KeyboardEvent) => {
    if (key !== 'Escape' || !this.dropdownOpen) return;
    this.close();
    this.button?.focus();
  };

  private onHide = ({ currentTarget, target }: Event) => {
    // What lies in the dropdown may open and close things of its own.
    if (target === currentTarget) this.close();
  };

  /** The modal itself knows only the buttons that are its own children. */
  private onModalClick = ({ target }: Event) => {
    if ((target as Element).getAttribute('vox-modal-action') === 'hide') this.close();
  };

  private renderModal() {
    return (
      <vox-modal
        key="modal"
        fullscreen
        ignoreSB
        open={this.dropdownOpen}
        onVoxModalHide={this.onHide}
        {...{ onVoxClick: this.onModalClick }}
      >
        {modalSlots.map((name) => (
          <slot name={`internal--modal-${name}`} slot={name} />
        ))}
      </vox-modal>
    );
  }

  private renderDropdown() {
    const { dropdownOpen: open, dropdownSlot } = this;
    if (!dropdownSlot) return null;
    const content = <slot name={dropdownSlot} />;
    // The width is read at render time. Opening changes the state and so renders again, which
    // makes the kind of overlay fit the window at that moment.
    if (isTabletViewport()) {
      return (
        <vox-drawer key="drawer" open={open} onVoxDrawerHide={this.onHide}>
          {content}
        </vox-drawer>
      );
    }
    return dropdownSlot === 'context-menu' ? (
      <vox-context-menu key="context-menu" target={this.host} position="start" offsetY={2} open={open}>
        {content}
      </vox-context-menu>
    ) : (
      <vox-popout key="popout" target={this.host} position="start" offsetCross={2} open={open}>
        {content}
      </vox-popout>
    );
  }

  render() {
    const hasModal = hasSlot(this.host, 'internal--modal-body');
    // Without a dropdown, a modal or clickable, the entry gets no button role, no tab stop and no
    // key handler.
    const hasDropdown = this.clickable || this.dropdownSlot !== undefined;
    return (
      <div class="vox-appbar-menu" onKeyDown={this.onKeyDown}>
        <div
          {...(hasDropdown || hasModal
            ? {
                role: 'button',
                tabIndex: 0,
                'aria-expanded': String(this.dropdownOpen),
                onKeyDown: this.onPress,
              }
            : {})}
          class={generateCssClasses('vox-appbar-menu__button', {
            hasDropdown,
            noPadding: this.noButtonPadding,
          })}
          ref={(element) => {
            this.button = element;
          }}
          onClick={this.onPress}
        >
          <slot name="button" />
        </div>
        {hasModal ? this.renderModal() : this.renderDropdown()}
      </div>
    );
  }
}

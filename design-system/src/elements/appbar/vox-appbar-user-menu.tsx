/*
 * Shows a person in one of two layouts: written out in place on a mobile viewport, or as the
 * button of a vox-appbar-menu on a wider one. Both pass the dropdown content on through a slot, so
 * it stays a child of this element whichever layout is drawn. The choice is made during render,
 * which is why a resize asks for a new one.
 */
import { Component, Element, forceUpdate, h, Listen } from '@stencil/core';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { isMobileViewport } from '../../helpers/responsive';
import { hasSlot } from '../../helpers/slotted';

/** Who uses the application, and what they can do about that. */
@Component({ tag: 'vox-appbar-user-menu', styleUrl: 'vox-appbar-user-menu.scss', shadow: true })
export class VoxAppbarUserMenu {
  @Element() host: HTMLVoxAppbarUserMenuElement;

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  @Listen('resize', { target: 'window', passive: true })
  onDocumentResize() {
    // The width is neither a property nor state, so Stencil would not render again by itself.
    forceUpdate(this.host);
  }

  private renderPerson() {
    return [
      <slot name="avatar" />,
      <div class="vox-appbar-user-menu__main">
        <div class="vox-appbar-user-menu__name">
          <slot name="name" />
        </div>
        <div class="vox-appbar-user-menu__job-title">
          <slot name="title" />
        </div>
      </div>,
    ];
  }

  render() {
    // Nothing opens here: the dropdown content stands below the person right away. If both slots
    // are filled, the context menu wins, as it does in the menu.
    if (isMobileViewport()) {
      return (
        <div key="inline" class="vox-appbar-user-menu__mobile">
          <div class="vox-appbar-user-menu__mobile-bio">{this.renderPerson()}</div>
          <div>
            <slot name={hasSlot(this.host, 'context-menu') ? 'context-menu' : 'popout'} />
          </div>
        </div>
      );
    }
    return (
      <vox-appbar-menu key="menu" class="vox-appbar-user-menu">
        <div slot="button" class="vox-appbar-user-menu__button">
          {this.renderPerson()}
        </div>
        {/* Not before they hold something: the menu sees its children come, not what is put into them. */}
        {['popout', 'context-menu'].map(
          (name) => hasSlot(this.host, name) && <slot key={name} name={name} slot={name} />,
        )}
      </vox-appbar-menu>
    );
  }
}

/*
 * Draws one link inside a panel, with an optional icon before its text. It keeps no state and
 * emits no events of its own, so following the address is left to the browser.
 */
import { Component, Element, h, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { safeLink } from '../../helpers/safeLink';
import { hasSlot } from '../../helpers/slotted';

/** A link in a navigation panel. */
@Component({ tag: 'vox-navigation-panel-link', styleUrl: 'vox-navigation-panel-link.scss', shadow: true })
export class VoxNavigationPanelLink {
  @Element() host: HTMLVoxNavigationPanelLinkElement;

  /** 1 for a heading among the links, 2 for what comes under it. */
  @Prop({ reflect: true }) level = 1;

  @Prop() link?: string;

  @Prop() linkTarget = '_self';

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  /**
   * The level is used only for a class, so level 2 gives level-2 and the element stays the same
   * link. The icon's span is left out when its slot is unused, so no empty box takes up room.
   */
  render() {
    return (
      <a
        href={safeLink(this.link)}
        target={this.linkTarget}
        class={generateCssClasses('vox-navigation-panel-link', { [`level-${this.level}`]: true })}
      >
        {hasSlot(this.host, 'icon') && (
          <span class="vox-navigation-panel-link__icon">
            <slot name="icon" />
          </span>
        )}
        <slot />
      </a>
    );
  }
}

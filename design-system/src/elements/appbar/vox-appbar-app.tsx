/*
 * Draws one tile, as a link when safeLink gives an address and otherwise as a button, with the
 * same content and click event for both. The application's icon needs both a library and a name,
 * and a second icon marks a link whose target is not "_self".
 */
import { Component, Event, type EventEmitter, h, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { safeLink } from '../../helpers/safeLink';

/** An application in the sidebar of the application bar. */
@Component({ tag: 'vox-appbar-app', styleUrl: 'vox-appbar-app.scss', shadow: true })
export class VoxAppbarApp {
  /** The application the user is in. */
  @Prop() active = false;

  @Prop() iconLibrary?: string;

  @Prop() iconName?: string;

  @Prop() link?: string;

  @Prop() linkTarget = '_self';

  /**
   * Sent for a link as well as for a button. The handler does not prevent the default, so a link
   * still goes to its address.
   */
  @Event() voxClick: EventEmitter<void>;

  private onClick = () => this.voxClick.emit();

  render() {
    // Everything below asks for this result and not for the link property. Without an address
    // there is no href, target or external icon, even when linkTarget is "_blank".
    const address = safeLink(this.link);
    const Tile = address ? 'a' : 'button';
    return (
      <Tile
        {...(address
          ? {
              href: address,
              target: this.linkTarget,
              rel: this.linkTarget === '_blank' ? 'noopener' : undefined,
            }
          : { type: 'button' })}
        class={generateCssClasses('vox-appbar-app', { active: this.active })}
        aria-current={this.active ? 'true' : undefined}
        onClick={this.onClick}
      >
        {this.iconLibrary && this.iconName && (
          <span class="vox-appbar-app__icon-container">
            <span class="vox-appbar-app__icon-square">
              <vox-icon library={this.iconLibrary} name={this.iconName} size={6} />
            </span>
          </span>
        )}
        <span class="vox-appbar-app__title">
          <slot />
        </span>
        {address && this.linkTarget !== '_self' && (
          <span class="vox-appbar-app__external-indicator">
            <vox-icon name="arrow-up-right-from-square" library="fa-regular" size={4} />
          </span>
        )}
      </Tile>
    );
  }
}

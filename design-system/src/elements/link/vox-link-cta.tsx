/*
 * Renders an anchor around an arrow icon and the slotted title, and passes the anchor's click,
 * focus and blur on as custom events. It keeps no state: each render follows from the props, with
 * the address going through safeLink first.
 */
import { Component, Event, type EventEmitter, h, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { passOn } from '../../helpers/passOn';
import { safeLink } from '../../helpers/safeLink';

/** A link that calls to go on, with an arrow that moves along. */
@Component({ tag: 'vox-link-cta', styleUrl: 'vox-link-cta.scss', shadow: true })
export class VoxLinkCta {
  /** In the colour of its surroundings. */
  @Prop() inherit: boolean;

  /**
   * Without a usable address the anchor has no href and, unlike vox-link, gets no button role or
   * key handling in its place.
   */
  @Prop() link?: string;

  @Prop() linkTarget = '_self';

  /**
   * Goes to the inner anchor, the element that takes the focus; null leaves the attribute out
   * there.
   */
  @Prop({ attribute: 'aria-label' }) ariaLabel: string | null;

  @Event() voxClick: EventEmitter<MouseEvent>;
  @Event() voxFocus: EventEmitter<FocusEvent>;
  @Event() voxBlur: EventEmitter<FocusEvent>;

  render() {
    return (
      <a
        href={safeLink(this.link)}
        target={this.linkTarget}
        rel={this.linkTarget === '_blank' ? 'noopener' : undefined}
        aria-label={this.ariaLabel ?? undefined}
        class={generateCssClasses('vox-link-cta', { inherit: this.inherit })}
        onClick={passOn(this.voxClick)}
        onFocus={passOn(this.voxFocus)}
        onBlur={passOn(this.voxBlur)}
      >
        <span class="link-cta__icon-wrapper">
          <vox-icon class="link-cta__icon" name="arrow-right-long" library="fa-regular" size={4} />
        </span>
        <span class="link-cta__title">
          <slot />
        </span>
      </a>
    );
  }
}

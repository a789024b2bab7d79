import { Component, Element, Event, type EventEmitter, h, Prop } from '@stencil/core';
import { activateOnClickOrKey } from '../../helpers/activateOnClickOrKey';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { type AriaObject, parseAriaObject } from '../../helpers/parseAriaObject';
import { passOn } from '../../helpers/passOn';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { safeLink } from '../../helpers/safeLink';
import { hasSlot } from '../../helpers/slotted';

/** A link in a text; without an address a button that looks like one. */
@Component({ tag: 'vox-link', styleUrl: 'vox-link.scss', shadow: true })
export class VoxLink {
  @Element() host: HTMLVoxLinkElement;

  /** Where the icon stands: "start", "end", "top" or "bottom". */
  @Prop({ mutable: true }) iconPosition?: string;

  /** In the colour of its surroundings. */
  @Prop() inherit: boolean;

  @Prop() link?: string;

  @Prop() linkTarget = '_self';

  /** Underlined. */
  @Prop() loud: boolean;

  /** Accessibility attributes of the inner link, such as `{ label: 'Close' }`. */
  @Prop() inputAria?: AriaObject;

  @Event() voxClick: EventEmitter<MouseEvent | KeyboardEvent>;
  @Event() voxFocus: EventEmitter<FocusEvent>;
  @Event() voxBlur: EventEmitter<FocusEvent>;

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  componentWillRender() {
    if (!this.iconPosition && hasSlot(this.host, 'icon')) this.iconPosition = 'start';
  }

  /** Without an address the browser does not take it for a link. */
  private onKeyDown = (event: KeyboardEvent) => {
    if (safeLink(this.link)) return;
    activateOnClickOrKey(event, () => (event.currentTarget as HTMLElement).click());
  };

  render() {
    const address = safeLink(this.link);
    const { iconPosition } = this;
    return (
      <a
        {...parseAriaObject(this.inputAria, 'vox-link')}
        href={address}
        role={address ? undefined : 'button'}
        target={this.linkTarget}
        rel={this.linkTarget === '_blank' ? 'noopener' : undefined}
        tabIndex={0}
        class={generateCssClasses('vox-link', {
          icon: iconPosition,
          [`icon-${iconPosition}`]: iconPosition,
          inherit: this.inherit,
          loud: this.loud,
        })}
        onClick={passOn(this.voxClick)}
        onKeyDown={this.onKeyDown}
        onFocus={passOn(this.voxFocus)}
        onBlur={passOn(this.voxBlur)}
      >
        {hasSlot(this.host, 'icon') && (
          <span class="vox-link__icon">
            <slot name="icon" />
          </span>
        )}
        <span class="vox-link__label">
          <slot />
        </span>
      </a>
    );
  }
}

/*
 * Wraps slotted content in a bordered box that becomes a link when it has an address, and passes
 * its clicks on as `voxClick`.
 */
import { Component, Event, type EventEmitter, h, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { passOn } from '../../helpers/passOn';
import { safeLink } from '../../helpers/safeLink';
import { parseSpecialBooleanProp } from '../../helpers/specialBooleanProp';

/** A bordered panel, also as one link. */
@Component({ tag: 'vox-pane', styleUrl: 'vox-pane.scss', shadow: true })
export class VoxPane {
  /** From edge to edge: always, or up to a width such as "sm-down". */
  @Prop() fullWidth?: string | boolean;

  @Prop() link?: string;

  @Prop() linkTarget = '_self';

  @Event() voxClick: EventEmitter<MouseEvent>;

  render() {
    const address = safeLink(this.link);
    // Chosen by what `safeLink` returns, not by `link` itself: without an address the box is a
    // `div` and gets neither `href` nor `target`.
    const Panel = address ? 'a' : 'div';
    // True switches on the `fullWidth` class, while a text such as "sm-down" switches on
    // `full-width-sm-down` instead.
    const fullWidth = parseSpecialBooleanProp(this.fullWidth);
    return (
      <Panel
        {...(address ? { href: address, target: this.linkTarget } : {})}
        class={generateCssClasses('vox-pane', {
          fullWidth: fullWidth === true,
          [`full-width-${fullWidth}`]: typeof fullWidth === 'string',
        })}
        onClick={passOn(this.voxClick)}
      >
        <slot />
      </Panel>
    );
  }
}

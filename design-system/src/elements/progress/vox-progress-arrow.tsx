/*
 * Draws one step, with its own text and, if a child is slotted as "shorthand", a second block for
 * a shorter text. The colour and the flags for the first and for future steps become classes on
 * the outer element.
 */
import { Component, Element, h, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';

/** One step of a row of steps. */
@Component({ tag: 'vox-progress-arrow', styleUrl: 'vox-progress-arrow.scss', shadow: true })
export class VoxProgressArrow {
  @Element() host: HTMLVoxProgressArrowElement;

  /** A palette name. */
  @Prop({ reflect: true }) color?: string;

  /** Nothing points into this step; the group says so. */
  @Prop() first: boolean;

  /** Still to come. */
  @Prop() future: boolean;

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  render() {
    const { color, first, future } = this;
    // The full text gets the desktop class only when there is a short text to take its place;
    // without one, the single block serves both widths.
    const hasShorthand = hasSlot(this.host, 'shorthand');
    const block = 'vox-progress-arrow__content';
    return (
      <div class={generateCssClasses('vox-progress-arrow', { [color ?? '']: color, first, future })}>
        <div class="vox-progress-arrow__content-wrapper">
          <div class={generateCssClasses(block, { desktop: hasShorthand })}>
            <slot />
          </div>
          {hasShorthand && (
            <div class={generateCssClasses(block, { mobile: true })}>
              <slot name="shorthand" />
            </div>
          )}
        </div>
      </div>
    );
  }
}

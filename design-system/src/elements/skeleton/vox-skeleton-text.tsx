/*
 * Draws a number of animated lines as a placeholder for text, hidden from assistive technology.
 * The host carries the width, and the lines are divs within it.
 */
import { Component, Host, h, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { sizeStringToCss } from '../../helpers/sizeStringToCss';

/** Keeps the place of text that is still loading, in the surrounding text's size. */
@Component({ tag: 'vox-skeleton-text', styleUrl: 'vox-skeleton-text.scss', shadow: true })
export class VoxSkeletonText {
  /** "wave" or "pulsate". */
  @Prop() animation = 'wave';

  /**
   * Zero or a negative number draws no lines, as render holds the count at 0 or more.
   */
  @Prop() lines = 1;

  @Prop() width?: string;

  render() {
    const { lines } = this;
    const isShort = (line: number) => lines > 1 && !this.width && line === lines - 1;
    return (
      <Host style={{ width: sizeStringToCss(this.width, true) } as Record<string, string>} aria-hidden="true">
        <div class={`vox-skeleton-text vox-skeleton-text--animation-${this.animation}`}>
          {Array.from({ length: Math.max(0, lines) }, (_, line) => (
            <div class={generateCssClasses('vox-skeleton-text__line', { partial: isShort(line) })}>
              <span class="vox-skeleton-text__force-line-height">{'\u00a0'}</span>
              <div class="vox-skeleton-text__background-wrapper">
                <div class="vox-skeleton-text__background" />
              </div>
            </div>
          ))}
        </div>
      </Host>
    );
  }
}

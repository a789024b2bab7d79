/*
 * Draws a track whose inner bar is scaled to the progress, and gives the same progress to
 * assistive technology as an ARIA value, or no value while indeterminate.
 */
import { Component, Host, h, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';

/** A thin bar that fills from the left. */
@Component({ tag: 'vox-progress-bar', styleUrl: 'vox-progress-bar.scss', shadow: true })
export class VoxProgressBar {
  /** The part that is done, from 0 to 1. */
  @Prop() progress?: number;

  /** Busy, without saying how far. */
  @Prop() indeterminate: boolean;

  render() {
    const { indeterminate, progress } = this;
    // A missing or unreadable amount counts as 0 and the rest is kept within 0 and 1, so 3 becomes
    // scaleX(1) and -1 becomes scaleX(0).
    const scale = Math.min(Math.max(Number(progress) || 0, 0), 1);
    return (
      <Host
        role="progressbar"
        aria-valuemin="0"
        aria-valuemax="1"
        aria-valuenow={indeterminate || progress === undefined ? undefined : String(progress)}
      >
        <div class={generateCssClasses('vox-progress-bar', { indeterminate })}>
          <div
            class="vox-progress-bar__bar"
            style={{ transform: indeterminate ? undefined : `scaleX(${scale})` }}
          >
            <div class="vox-progress-bar__bar-inner" />
          </div>
        </div>
      </Host>
    );
  }
}

/*
 * Draws a ring as an SVG circle with one dash as long as its outline, and shifts that dash to show
 * how much is done. The host carries the progressbar role and the values for assistive technology,
 * while the drawing itself is hidden from it.
 */
import { Component, Element, Host, h, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { localeService } from '../../locales/localeService';

/**
 * The outline of a circle with radius 18, about 113.097. It has to agree with r and
 * stroke-dasharray in render, or a full ring would not close.
 */
const CIRCUMFERENCE = 2 * Math.PI * 18;

/** A ring that fills with progress, or turns while nobody knows how long it takes. */
@Component({ tag: 'vox-spinner', styleUrl: 'vox-spinner.scss', shadow: true })
export class VoxSpinner {
  private hasOwnLabel = false;

  @Element() host: HTMLVoxSpinnerElement;

  /** From 0 to 1. */
  @Prop() progress?: number;

  @Prop() indeterminate: boolean;

  /**
   * Looked up before the first render, since after it the host may carry the default label, which
   * would pass for the page's own.
   */
  componentWillLoad() {
    this.hasOwnLabel = this.host.matches('[aria-label], [aria-labelledby]');
  }

  private get dashOffset() {
    if (this.indeterminate) return 0.2 * CIRCUMFERENCE;
    // The offset is the part left empty: progress 0.25 gives 0.75 × 113.097 = 84.823, and 1 gives
    // 0. No progress counts as 0.
    return (1 - (this.progress ?? 0)) * CIRCUMFERENCE;
  }

  render() {
    return (
      <Host
        role="progressbar"
        {...(this.hasOwnLabel ? {} : { 'aria-label': localeService.t('voxSpinner.label') })}
        aria-valuemin="0"
        aria-valuemax="1"
        aria-valuenow={this.indeterminate ? undefined : this.progress}
      >
        <div class={generateCssClasses('vox-spinner', { indeterminate: this.indeterminate })}>
          <svg class="vox-spinner__drawing" viewBox="0 0 48 48" aria-hidden="true">
            <circle
              cx="24"
              cy="24"
              r="18"
              fill="none"
              stroke-width="4"
              stroke-dasharray="113.097"
              style={{ strokeDashoffset: this.dashOffset.toFixed(3) }}
            />
          </svg>
        </div>
      </Host>
    );
  }
}

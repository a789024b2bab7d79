/*
 * Shows the length against the maximum and sets classes as the length reaches its thresholds.
 * After a render a second span holding the maximum twice, such as "200/200", is measured, and its
 * width becomes the minimum of the real text, so that the counter keeps its width while digits are
 * added.
 */
import { Component, h, Prop, State, Watch } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';

/** How many characters were typed, of how many that fit. */
@Component({ tag: 'vox-input-counter', styleUrl: 'vox-input-counter.scss', shadow: true })
export class VoxInputCounter {
  private measured?: HTMLElement;

  @Prop() length: number;
  @Prop() maxlength: number;

  /** From this length on the counter is there. */
  @Prop() showThreshold: number;

  /** From this length on it warns. */
  @Prop() warnThreshold: number;

  @State() spanWidth = 0;

  @Watch('maxlength')
  measureAgain() {
    // Zero stands for "not measured" and brings the measuring span back.
    this.spanWidth = 0;
  }

  componentDidRender() {
    // Setting the width renders once more, without the span. An element without layout measures 0
    // and is tried again after a later render.
    if (this.spanWidth === 0 && this.measured) this.spanWidth = Math.round(this.measured.offsetWidth);
  }

  render() {
    // Thresholds are capped at the maximum: with maxlength 50, a showThreshold of 80 works as 50.
    const { length, maxlength } = this;
    return (
      <div
        class={generateCssClasses('vox-input-counter', {
          visible: length >= Math.min(this.showThreshold, maxlength),
          warning: length >= Math.min(this.warnThreshold, maxlength),
          exceeded: length > maxlength,
        })}
      >
        <vox-icon class="vox-input-counter__icon" name="triangle-exclamation" library="fa-solid" size={4} />
        <span class="vox-input-counter__text" style={{ minWidth: `${this.spanWidth}px` }}>
          {`${length}/${maxlength}`}
        </span>
        {this.spanWidth === 0 && (
          <span
            class="vox-input-counter__measure"
            aria-hidden="true"
            ref={(element) => {
              this.measured = element;
            }}
          >
            {`${maxlength}/${maxlength}`}
          </span>
        )}
      </div>
    );
  }
}

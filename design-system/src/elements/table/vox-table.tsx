import { Component, h, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';

/** Gives the table inside it the look of the system. */
@Component({ tag: 'vox-table', styleUrl: 'vox-table.scss' })
export class VoxTable {
  @Prop() fullWidth = false;

  /** Marks the row under the mouse. */
  @Prop() highlightHover = false;

  /** Scrolls sideways when the table is wider than its place. */
  @Prop() responsive = false;

  render() {
    const { fullWidth, highlightHover, responsive } = this;
    return (
      // Without the focus, no key could scroll it.
      <div
        class={generateCssClasses('vox-table', { fullWidth, highlightHover, responsive })}
        tabIndex={responsive ? 0 : undefined}
      >
        <slot />
      </div>
    );
  }
}

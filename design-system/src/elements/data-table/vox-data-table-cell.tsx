import { Component, h, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';

@Component({ tag: 'vox-data-table-cell', styleUrl: 'vox-data-table-cell.scss', shadow: true })
export class VoxDataTableCell {
  /** "start", "center" or "end". */
  @Prop() hAlign = 'start';

  /** "start", "center" or "end". */
  @Prop() vAlign = 'center';

  /** Figures of one width, which line up below each other. */
  @Prop() uniwidth = false;

  render() {
    const classes = generateCssClasses('vox-data-table-cell', {
      [`h-align-${this.hAlign}`]: true,
      [`v-align-${this.vAlign}`]: true,
      uniwidth: this.uniwidth,
    });
    return (
      <td class={classes}>
        <slot />
      </td>
    );
  }
}

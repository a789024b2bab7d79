/*
 * Stacks the parts of a table from top to bottom: header bar, subheader bar, core and footer bar.
 * A bar is drawn even when empty, while a slot gets its wrapper only if hasSlot finds content for
 * it in the host.
 */
import { Component, Element, h } from '@stencil/core';
import { hasSlot } from '../../helpers/slotted';

/** The frame of a data table: bars above and below it. */
@Component({ tag: 'vox-data-table', styleUrl: 'vox-data-table.scss', shadow: true })
export class VoxDataTable {
  @Element() host: HTMLVoxDataTableElement;

  private renderSlot(name: string) {
    return (
      hasSlot(this.host, name) && (
        <div class={`vox-data-table__${name}`}>
          <slot name={name} />
        </div>
      )
    );
  }

  /**
   * With "header" this asks for the slots "header-start" and "header-end".
   */
  private renderBar(name: string) {
    return (
      <div class={`vox-data-table__bar vox-data-table__${name}`}>
        {this.renderSlot(`${name}-start`)}
        {this.renderSlot(`${name}-end`)}
      </div>
    );
  }

  render() {
    return (
      <div class="vox-data-table">
        {this.renderBar('header')}
        {this.renderBar('subheader')}
        {this.renderSlot('core')}
        {this.renderBar('footer')}
      </div>
    );
  }
}

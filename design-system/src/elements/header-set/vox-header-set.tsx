/*
 * Lays out slotted headings in a main column, with the start and end columns drawn only when the
 * host has content for them, so an unused column leaves no empty box. The main column is there in
 * any case.
 */
import { Component, Element, h, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';

/** Stacked headings between an optional start and end column. */
@Component({ tag: 'vox-header-set', styleUrl: 'vox-header-set.scss', shadow: true })
export class VoxHeaderSet {
  @Element() host: HTMLVoxHeaderSetElement;

  /** "start", "center" or "end". */
  @Prop() alignment = 'start';

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  render() {
    // "center" gives the class modifier alignment-center; an empty or missing alignment gives
    // none, instead of a modifier without a side.
    const alignment = this.alignment && `alignment-${this.alignment}`;
    return (
      <div class={generateCssClasses('vox-header-set', alignment ? { [alignment]: true } : {})}>
        {hasSlot(this.host, 'header-start') && (
          <div class="vox-header-set__start">
            <slot name="header-start" />
          </div>
        )}
        <div class="vox-header-set__main">
          <slot name="preheader" />
          <slot name="header" />
          <slot name="subheader" />
        </div>
        {hasSlot(this.host, 'header-end') && (
          <div class="vox-header-set__end">
            <slot name="header-end" />
          </div>
        )}
      </div>
    );
  }
}

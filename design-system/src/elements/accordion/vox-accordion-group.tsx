import { Component, h, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';

/** Lines between accordions that stand below each other. */
@Component({ tag: 'vox-accordion-group', styleUrl: 'vox-accordion-group.scss', shadow: true })
export class VoxAccordionGroup {
  /** Lines no wider than the text. */
  @Prop() inlineDividers = false;

  render() {
    return (
      <div class={generateCssClasses('vox-accordion-group', { inlineDividers: this.inlineDividers })}>
        <slot />
      </div>
    );
  }
}

import { Component, Element, h, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { renderWithChildren } from '../../helpers/renderWithChildren';

/** Steps in a row, each pointing to the next. */
@Component({ tag: 'vox-progress-arrow-group', styleUrl: 'vox-progress-arrow-group.scss', shadow: true })
export class VoxProgressArrowGroup {
  @Element() host: HTMLVoxProgressArrowGroupElement;

  /** Every step is as wide as the others, whatever it holds. */
  @Prop() distributeEvenly: boolean;

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  componentWillRender() {
    const arrows = [...this.host.querySelectorAll('vox-progress-arrow')];
    for (const arrow of arrows) {
      arrow.toggleAttribute('first', arrow === arrows[0]);
      arrow.toggleAttribute('last', arrow === arrows.at(-1));
    }
  }

  render() {
    return (
      <div
        class={generateCssClasses('vox-progress-arrow-group', { distributeEvenly: this.distributeEvenly })}
      >
        <slot />
      </div>
    );
  }
}

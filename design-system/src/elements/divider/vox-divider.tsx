import { Component, h, Prop } from '@stencil/core';

/** A thin rule between blocks. */
@Component({ tag: 'vox-divider', styleUrl: 'vox-divider.scss', shadow: true })
export class VoxDivider {
  /** In the light line colour. */
  @Prop({ reflect: true }) light = false;

  /** Stands between things that lie beside each other. */
  @Prop() vertical = false;

  render() {
    return <hr class="vox-divider" aria-orientation={this.vertical ? 'vertical' : undefined} />;
  }
}

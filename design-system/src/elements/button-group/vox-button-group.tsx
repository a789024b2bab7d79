import { Component, Host, h } from '@stencil/core';

/** A row of buttons joined into one shape. */
@Component({ tag: 'vox-button-group', styleUrl: 'vox-button-group.scss', shadow: true })
export class VoxButtonGroup {
  render() {
    return (
      <Host role="group">
        <slot />
      </Host>
    );
  }
}

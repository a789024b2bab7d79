import { Component, Host, h } from '@stencil/core';

@Component({ tag: 'vox-config' })
export class VoxConfig {
  render() {
    return (
      <Host>
        <slot />
      </Host>
    );
  }
}

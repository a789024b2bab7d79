import { Component, h } from '@stencil/core';

/** A heading between the applications in the sidebar. */
@Component({ tag: 'vox-appbar-app-title', styleUrl: 'vox-appbar-app-title.scss', shadow: true })
export class VoxAppbarAppTitle {
  render() {
    return (
      <div class="vox-appbar-app-title" role="heading" aria-level="2">
        <slot />
      </div>
    );
  }
}

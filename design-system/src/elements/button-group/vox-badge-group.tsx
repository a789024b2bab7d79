import { Component, h } from '@stencil/core';

/** A row of badges joined into one shape. */
@Component({ tag: 'vox-badge-group', styleUrl: 'vox-badge-group.scss', shadow: true })
export class VoxBadgeGroup {
  render() {
    return <slot />;
  }
}

import { Component, h } from '@stencil/core';

/** A rule between the events of a timeline, whose line runs on. */
@Component({ tag: 'vox-timeline-divider', styleUrl: 'vox-timeline-divider.scss', shadow: true })
export class VoxTimelineDivider {
  render() {
    return (
      <vox-timeline-item marker="none">
        <vox-divider />
      </vox-timeline-item>
    );
  }
}

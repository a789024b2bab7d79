import { Component, h, Prop, State } from '@stencil/core';

/** A run of events that stays folded until someone wants to see it. */
@Component({ tag: 'vox-timeline-collapsible', styleUrl: 'vox-timeline-collapsible.scss', shadow: true })
export class VoxTimelineCollapsible {
  /** What stands there while the events are folded. */
  @Prop() expandLabel?: string;

  @State() open: boolean;

  private expand = () => {
    this.open = true;
  };

  render() {
    if (this.open) return <slot />;
    return (
      <div class="vox-timeline-collapsible--collapsed" onClick={this.expand}>
        <vox-timeline-item marker="dashed">
          <div class="vox-timeline-collapsible--collapsed__content">
            {this.expandLabel}
            <vox-icon name="angles-up-down" library="fa-regular" />
          </div>
        </vox-timeline-item>
      </div>
    );
  }
}

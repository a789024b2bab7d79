import { Component, Element, h, Prop, State } from '@stencil/core';

/** A run of events that stays folded until someone wants to see it. */
@Component({ tag: 'vox-timeline-collapsible', styleUrl: 'vox-timeline-collapsible.scss', shadow: true })
export class VoxTimelineCollapsible {
  @Element() host: HTMLVoxTimelineCollapsibleElement;

  /** What stands there while the events are folded. */
  @Prop() expandLabel?: string;

  @State() open: boolean;

  private expand = () => {
    this.open = true;
    if (!this.host.matches(':focus-within')) return;
    // The button goes: whoever used it goes on at what comes in its place.
    this.host.tabIndex = -1;
    this.host.focus({ preventScroll: true });
    // A list may hold nothing else that takes the focus.
    this.host.addEventListener('blur', () => this.host.removeAttribute('tabindex'), { once: true });
  };

  render() {
    if (this.open) return <slot />;
    return (
      <div class="vox-timeline-collapsible--collapsed" onClick={this.expand}>
        <vox-timeline-item marker="dashed">
          <button type="button" class="vox-timeline-collapsible--collapsed__content" aria-expanded="false">
            {this.expandLabel}
            <vox-icon name="angles-up-down" library="fa-regular" />
          </button>
        </vox-timeline-item>
      </div>
    );
  }
}

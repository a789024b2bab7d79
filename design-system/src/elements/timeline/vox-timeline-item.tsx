import { Component, Host, h, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';

/** One event of a timeline, beside the line that joins them. */
@Component({ tag: 'vox-timeline-item', styleUrl: 'vox-timeline-item.scss', shadow: true })
export class VoxTimelineItem {
  /** "dot", "dashed" or "none". */
  @Prop() marker = 'dot';

  /** The first one: no line above it. */
  @Prop() top: boolean;

  /** The last one: no line below it. */
  @Prop() bottom: boolean;

  /** How far things are. */
  @Prop() current: boolean;

  render() {
    const { bottom, current, top } = this;
    const marker = 'vox-timeline-item__progress__marker';
    return (
      <Host role="listitem">
        <div class={generateCssClasses('vox-timeline-item', { bottom, current, top })}>
          <div class="vox-timeline-item__progress">
            <div class="vox-timeline-item__progress__line" />
            <div class={generateCssClasses(marker, { [this.marker]: true })}>
              <vox-icon class={`${marker}__icon`} name="ellipsis" library="fa-solid" size={4} />
            </div>
            <div class="vox-timeline-item__progress__line" />
          </div>
          <div class="vox-timeline-item__content">
            <slot />
          </div>
        </div>
      </Host>
    );
  }
}

import { Component, Event, type EventEmitter, h, Listen, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';

/** Dims the page below an overlay, and tells its owner of a click beside it or the Escape key. */
@Component({ tag: 'vox-backdrop', styleUrl: 'vox-backdrop.scss', shadow: true })
export class VoxBackdrop {
  @Prop() show: boolean;

  @Prop() zIndex?: number;

  @Event() voxBackdropClosed: EventEmitter<MouseEvent | KeyboardEvent>;

  @Listen('keydown', { target: 'document' })
  onKeyDown(event: KeyboardEvent) {
    if (event.key === 'Escape') this.voxBackdropClosed.emit(event);
  }

  render() {
    return (
      <div
        class={generateCssClasses('vox-backdrop', { hide: !this.show })}
        style={{ zIndex: this.zIndex === undefined ? '' : String(this.zIndex) }}
        onClick={(event) => this.voxBackdropClosed.emit(event)}
      >
        <div class="vox-backdrop--close">
          <slot name="close" />
        </div>
      </div>
    );
  }
}

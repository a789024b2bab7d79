import { Component, Event, type EventEmitter, h, Listen } from '@stencil/core';

/** Turns a click anywhere inside into one event. */
@Component({ tag: 'vox-clickable', shadow: true })
export class VoxClickable {
  @Event() voxClick: EventEmitter<MouseEvent>;

  @Listen('click')
  onClick(event: MouseEvent) {
    event.stopPropagation();
    this.voxClick.emit(event);
  }

  render() {
    return <slot />;
  }
}

/*
 * Wraps the slotted content in nested frame elements and emits `voxClick`, without any detail, for
 * a click anywhere in the frame, the slotted content included.
 */
import { Component, Event, type EventEmitter, h } from '@stencil/core';

/** A frame around a picture, initials or an icon. */
@Component({ tag: 'vox-avatar', styleUrl: 'vox-avatar.scss', shadow: true })
export class VoxAvatar {
  @Event() voxClick: EventEmitter<void>;

  render() {
    return (
      <div class="vox-avatar" onClick={() => this.voxClick.emit()}>
        <div class="vox-avatar__wrapper">
          <div class="vox-avatar__content">
            <slot />
          </div>
        </div>
      </div>
    );
  }
}

/*
 * Draws an avatar, a name and an address from its props. `vox-input-recipient` shows it in a
 * popout when the page gives no card of its own for a recipient.
 */
import { Component, Element, h, Prop } from '@stencil/core';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';

/** The card of one recipient. */
@Component({
  tag: 'vox-input-recipient-preview',
  styleUrl: 'vox-input-recipient-preview.scss',
  shadow: true,
})
export class VoxInputRecipientPreview {
  @Element() host: HTMLVoxInputRecipientPreviewElement;

  @Prop() avatarImageAlt = 'avatar-image';

  /** Shown when there is no picture. */
  @Prop() avatarInitials?: string;

  /** Address of a picture. */
  @Prop() avatarUrl?: string;

  @Prop() email?: string;
  @Prop() name?: string;

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  private renderAvatar() {
    // What the page puts in the slot `avatar` wins, then the picture, then the initials. With none
    // of them no `vox-avatar` is drawn, and the card has only its text.
    if (hasSlot(this.host, 'avatar')) return <slot name="avatar" />;
    if (!this.avatarUrl && !this.avatarInitials) return null;
    return (
      <vox-avatar>
        {this.avatarUrl ? <img src={this.avatarUrl} alt={this.avatarImageAlt} /> : this.avatarInitials}
      </vox-avatar>
    );
  }

  render() {
    return (
      <div class="vox-input-recipient-preview">
        {this.renderAvatar()}
        <div class="vox-input-recipient-preview__text">
          <div>{this.name}</div>
          <div class="vox-input-recipient-preview__email">{this.email}</div>
        </div>
      </div>
    );
  }
}

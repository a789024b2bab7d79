/*
 * Draws a found person as a list item with one button that shows the name and the address, and
 * sends `voxClick` when it is pressed.
 */
import { Component, Event, type EventEmitter, h, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';

/** One person found for a `vox-input-recipient`. */
@Component({
  tag: 'vox-input-recipient-result',
  styleUrl: 'vox-input-recipient-result.scss',
  shadow: true,
})
export class VoxInputRecipientResult {
  @Prop() email?: string;
  @Prop() name?: string;

  /** "compact" for name and address side by side, "multiline" for one below the other. */
  @Prop() variant = 'compact';

  @Event() voxClick: EventEmitter<void>;

  private onClick = (event: Event) => {
    event.preventDefault();
    // No address goes with the event, so a listener takes it from `email` of this element or knows
    // it already.
    this.voxClick.emit();
  };

  render() {
    return (
      <div role="listitem" data-id={this.email}>
        <button
          type="button"
          class={generateCssClasses('vox-input-recipient-result', { [this.variant]: true })}
          onClick={this.onClick}
        >
          <span class="vox-input-recipient-result__name">{this.name}</span>
          <span class="vox-input-recipient-result__email">{this.email}</span>
        </button>
      </div>
    );
  }
}

/*
 * Shows the results that the page puts in its default slot as a list. Without any, it shows the
 * not-found text and, for a valid address, a button that sends `voxInputRecipientAdd`;
 * `vox-input-recipient` hears that event and adds what is typed in it.
 */
import { Component, Element, Event, type EventEmitter, h, Prop } from '@stencil/core';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';
import { parseSpecialBooleanProp } from '../../helpers/specialBooleanProp';

/** The people found for a `vox-input-recipient`; when there are none, the typed address can be used. */
@Component({
  tag: 'vox-input-recipient-results',
  styleUrl: 'vox-input-recipient-results.scss',
  shadow: true,
})
export class VoxInputRecipientResults {
  @Element() host: HTMLVoxInputRecipientResultsElement;

  @Prop() buttonLabel?: string;

  /** The typed address. */
  @Prop() email?: string;

  /** Whether the typed address can be used. */
  @Prop() isValid?: boolean | string;

  @Prop() notFoundLabel = "We couldn't find the person you are looking for!";

  @Event() voxInputRecipientAdd: EventEmitter<string>;

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  render() {
    // One slotted result is enough to leave out both the button and the not-found text.
    if (hasSlot(this.host)) {
      return (
        <div role="list">
          <slot />
        </div>
      );
    }
    // A constant stays narrowed to a string inside the click handler; the prop would not.
    const { email } = this;
    return (
      <div class="vox-input-recipient-results">
        {parseSpecialBooleanProp(this.isValid) === true && email && (
          <button
            type="button"
            class="vox-input-recipient-results__add"
            onClick={() => this.voxInputRecipientAdd.emit(email)}
          >
            {this.buttonLabel ?? `Use address: ${email}`}
          </button>
        )}
        <div>{this.notFoundLabel}</div>
      </div>
    );
  }
}

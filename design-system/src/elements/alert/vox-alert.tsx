/*
 * Draws a message in a box whose class follows its type, and hides the divider and the explanation
 * while the body slot is empty. Whether it is empty is read from the rendered slot, once after
 * loading and again at each slotchange, and kept in state so that a change renders the box again.
 */
import { Component, Element, h, Prop, State } from '@stencil/core';
import { getSlottedNodes } from '../../helpers/slotted';

const icons: Record<string, string> = {
  error: 'triangle-exclamation',
  info: 'circle-info',
  success: 'check',
  warning: 'triangle-exclamation',
};

/** A coloured box with a message, and an explanation below a line. */
@Component({ tag: 'vox-alert', styleUrl: 'vox-alert.scss', shadow: true })
export class VoxAlert {
  @Element() host: HTMLVoxAlertElement;

  /** "info", "success", "warning" or "error". */
  @Prop() type = 'info';

  @Prop() hideIcon = false;

  @State() hasBodyContent = false;

  private readBody = () => {
    const slot = this.host.shadowRoot?.querySelector<HTMLSlotElement>('slot[name="body"]');
    this.hasBodyContent = Boolean(slot && getSlottedNodes(slot).length > 0);
  };

  /**
   * The slot can only be queried once the first render has made it, so content that is there from
   * the start is counted here.
   */
  componentDidLoad() {
    this.readBody();
  }

  render() {
    return (
      <div class={`vox-alert vox-alert--${this.type}`}>
        <div class="vox-alert__title">
          {!this.hideIcon && (
            <vox-icon class="vox-alert__icon" name={icons[this.type]} library="fa-solid" size={5} />
          )}
          <slot />
        </div>
        <div class="vox-alert__details" hidden={!this.hasBodyContent}>
          <vox-divider class="vox-alert__divider" />
          <div class="vox-alert__body">
            <slot name="body" onSlotchange={this.readBody} />
          </div>
        </div>
      </div>
    );
  }
}

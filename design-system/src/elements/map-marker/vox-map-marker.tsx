/*
 * Wraps slotted content in a rounded pill that can be focused and activated. Clicks and key
 * presses share one handler that emits voxClick, and a mutation observer on the host has the
 * rounding measured again when the content changes.
 */
import { Component, Element, Event, type EventEmitter, h, Prop } from '@stencil/core';
import { activateOnClickOrKey } from '../../helpers/activateOnClickOrKey';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { generateCssClasses } from '../../helpers/generateCssClasses';

/** A pill on a map, with a price or a number. */
@Component({ tag: 'vox-map-marker', styleUrl: 'vox-map-marker.scss', shadow: true })
export class VoxMapMarker {
  private observer?: MutationObserver;
  /**
   * Set by the ref during rendering; a change of content before that finds nothing to update,
   * hence the optional call.
   */
  private rounding?: HTMLVoxDynamicRoundingElement;

  @Element() host: HTMLVoxMapMarkerElement;

  /** Stands for several places. */
  @Prop() cluster: boolean;

  @Prop() selected: boolean;

  @Event() voxClick: EventEmitter<MouseEvent | KeyboardEvent>;

  /**
   * Pairs with disconnectedCallback: a marker that is taken off the page and put back gets a new
   * observer.
   */
  connectedCallback() {
    this.observer = createMutationObserver(this.host, () => void this.rounding?.update());
  }

  disconnectedCallback() {
    this.observer?.disconnect();
  }

  /**
   * The event that caused the activation travels along as the detail of voxClick.
   */
  private onActivate = (event: MouseEvent | KeyboardEvent) =>
    activateOnClickOrKey(event, () => this.voxClick.emit(event), { stopPropagation: false });

  render() {
    return (
      <div class="vox-map-marker" tabIndex={0} onClick={this.onActivate} onKeyPress={this.onActivate}>
        <vox-dynamic-rounding
          containerClasses={generateCssClasses('vox-map-marker__wrapper', {
            cluster: this.cluster,
            selected: this.selected,
          })}
          contentClasses="vox-map-marker__content"
          ref={(element) => {
            this.rounding = element;
          }}
        >
          <slot />
        </vox-dynamic-rounding>
      </div>
    );
  }
}

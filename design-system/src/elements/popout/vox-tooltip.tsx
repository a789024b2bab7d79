/*
 * Wraps its slotted text in a vox-popout that opens on hover by default. It holds no state and no
 * timing of its own: the props are handed on, some under another name, and the popout finds the
 * target, waits and places itself.
 */
import { Component, h, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';

/** A short explanation beside what the mouse points at. */
@Component({ tag: 'vox-tooltip', styleUrl: 'vox-tooltip.scss', shadow: true })
export class VoxTooltip {
  @Prop() target?: string | HTMLElement;
  @Prop() trigger = 'hover';
  @Prop() placement = 'bottom';
  /**
   * Becomes the popout's `position`. Any value but "stretch" leaves the panel's width to its
   * content.
   */
  @Prop() alignment = 'center';
  @Prop() hoverDelay = 100;

  /** Distance from the target. */
  @Prop() offsetX = 10;

  /**
   * Shift along the side of the target. With placement "bottom" this moves the tooltip sideways,
   * while `offsetX` moves it down.
   */
  @Prop() offsetY = 0;
  @Prop() maxWidth: number | string = 300;
  @Prop() strategy: 'absolute' | 'fixed' = 'absolute';
  @Prop() arrow = false;

  /** "dark", or anything else for a light one. */
  @Prop() theme = 'dark';

  render() {
    return (
      <div class={generateCssClasses('vox-tooltip', { dark: this.theme === 'dark' })}>
        <vox-popout
          animation="grow"
          alwaysComputePosition
          target={this.target}
          trigger={this.trigger}
          placement={this.placement}
          position={this.alignment}
          hoverDelay={this.hoverDelay}
          offsetMain={this.offsetX}
          offsetCross={this.offsetY}
          maxWidth={this.maxWidth}
          strategy={this.strategy}
          arrow={this.arrow}
        >
          <div class="vox-tooltip__content" role="tooltip">
            <slot />
          </div>
        </vox-popout>
      </div>
    );
  }
}

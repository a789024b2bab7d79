/*
 * Draws an animated block as a placeholder, hidden from assistive technology. The host takes the
 * size, the inner div the radius and the animation class.
 */
import { Component, Host, h, Prop } from '@stencil/core';
import { sizeStringToCss } from '../../helpers/sizeStringToCss';

/**
 * Names that stand for a radius of the design system; another value is taken as a size.
 */
const radii = ['xs', 'sm', 'md', 'lg', 'xl'];

/** Keeps the place of a block that is still loading. */
@Component({ tag: 'vox-skeleton-rectangle', styleUrl: 'vox-skeleton-rectangle.scss', shadow: true })
export class VoxSkeletonRectangle {
  /** "wave" or "pulsate". */
  @Prop() animation = 'wave';

  /** "xs" to "xl", or a size. */
  @Prop() borderRadius = 'sm';

  /**
   * Holds when no height is given; the width has no such default.
   */
  @Prop() height = '100px';

  @Prop() width?: string;

  render() {
    // "lg" becomes var(--vox-shape-radius-lg), while "12px" is not in the list and goes through
    // sizeStringToCss.
    const borderRadius = radii.includes(this.borderRadius)
      ? `var(--vox-shape-radius-${this.borderRadius})`
      : sizeStringToCss(this.borderRadius, true);
    const size = { height: sizeStringToCss(this.height, true), width: sizeStringToCss(this.width, true) };
    return (
      <Host style={size as Record<string, string>} aria-hidden="true">
        <div
          class={`vox-skeleton-rectangle vox-skeleton-rectangle--animation-${this.animation}`}
          style={{ borderRadius } as Record<string, string>}
        />
      </Host>
    );
  }
}

import { Component, h, Method, Prop } from '@stencil/core';
import { measureAfterLayout } from '../../helpers/measureAfterLayout';

const LOADED = 'vox-dynamic-rounding__container--loaded';
const PADDED = 'vox-dynamic-rounding__container--padded';

const paddingOf = (element: Element) => {
  const { paddingLeft, paddingRight } = getComputedStyle(element);
  return [paddingLeft, paddingRight].map((padding) => Number.parseInt(padding, 10) || 0);
};

/** A rounded box that is a circle around short content and a pill around longer content. */
@Component({ tag: 'vox-dynamic-rounding', styleUrl: 'vox-dynamic-rounding.scss' })
export class VoxDynamicRounding {
  private container?: HTMLElement;
  private content?: HTMLElement;
  /** Absent until the container's own padding is known. */
  private paddingThreshold?: number;
  private retries = 5;

  /** Classes added to the container. */
  @Prop() containerClasses = '';

  @Prop() containerStyle?: Record<string, string | undefined>;

  /** Classes added to the content box. */
  @Prop() contentClasses = '';

  @Prop() contentStyle?: Record<string, string | undefined>;

  /** Measures again, after the content changed. */
  @Method()
  async update(): Promise<void> {
    const { container } = this;
    if (!container) return;
    // A circle has no room of its own for its content.
    if (container.classList.contains(LOADED)) container.classList.add(PADDED);
    measureAfterLayout(container, this.measure);
  }

  componentDidRender() {
    void this.update();
    requestAnimationFrame(() => requestAnimationFrame(() => void this.update()));
  }

  private readThreshold(container: HTMLElement) {
    const padding = paddingOf(container);
    if (!padding.includes(0) || this.retries === 0) return 0.75 * (padding[0]! + padding[1]!);
    // The stylesheet that gives the padding may come later than the element.
    this.retries -= 1;
    setTimeout(() => void this.update(), 100);
    return undefined;
  }

  private measure = () => {
    const container = this.container!;
    this.paddingThreshold ??= this.readThreshold(container);
    const isLong = this.content!.offsetWidth + (this.paddingThreshold ?? Number.NaN) > container.clientHeight;
    const height = container.offsetHeight;
    return () => {
      container.style.minWidth = isLong ? '' : `${height}px`;
      container.classList.toggle(PADDED, isLong);
      container.classList.toggle(LOADED, this.paddingThreshold !== undefined);
    };
  };

  render() {
    return (
      <div
        class={`vox-dynamic-rounding__container ${this.containerClasses}`}
        style={this.containerStyle as Record<string, string>}
        ref={(element) => {
          this.container = element;
        }}
      >
        <div
          class={`vox-dynamic-rounding__content ${this.contentClasses}`}
          style={this.contentStyle as Record<string, string>}
          ref={(element) => {
            this.content = element;
          }}
        >
          <slot />
        </div>
      </div>
    );
  }
}

import { Component, h, Method, Prop } from '@stencil/core';
import { measureTogether } from '../../helpers/measureTogether';
import { timeoutAsync } from '../../helpers/timeoutAsync';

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
  private resizeObserver?: ResizeObserver;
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
    // Reading while others still write would lay out the page for each of them.
    await measureTogether(this.measure());
  }

  async componentDidLoad() {
    // The stylesheet that gives the padding may come later than the element.
    while (this.retries > 0) {
      await timeoutAsync(100);
      if (this.paddingThreshold !== undefined) return;
      this.retries -= 1;
      await this.update();
    }
  }

  componentDidRender() {
    void this.update();
    requestAnimationFrame(() => requestAnimationFrame(() => void this.update()));
  }

  /** On a hidden page nothing has a size. */
  private measureOnceShown(container: HTMLElement) {
    if (this.resizeObserver) return;
    this.resizeObserver = new ResizeObserver(() => {
      if (container.offsetHeight === 0) return;
      this.resizeObserver?.disconnect();
      this.resizeObserver = undefined;
      void this.update();
    });
    this.resizeObserver.observe(container);
  }

  private readThreshold(container: HTMLElement) {
    const padding = paddingOf(container);
    return padding.includes(0) && this.retries > 0 ? undefined : 0.75 * (padding[0]! + padding[1]!);
  }

  private *measure() {
    const { container, content } = this;
    if (!container || !content) return;
    // What is left as it is costs nothing; the whole page would be drawn again for every change.
    container.classList.add(PADDED);
    // The height it stands for may have changed.
    container.style.minWidth = '';
    yield;
    this.paddingThreshold ??= this.readThreshold(container);
    const height = container.offsetHeight;
    if (height === 0) {
      this.measureOnceShown(container);
      return;
    }
    const isLong = content.offsetWidth + (this.paddingThreshold ?? Number.NaN) > container.clientHeight;
    yield;
    container.style.minWidth = isLong ? '' : `${height}px`;
    container.classList.toggle(PADDED, isLong);
    container.classList.toggle(LOADED, this.paddingThreshold !== undefined);
  }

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

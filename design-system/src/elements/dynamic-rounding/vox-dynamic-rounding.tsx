import { Component, h, Method, Prop, State } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { measureTogether } from '../../helpers/measureTogether';
import { timeoutAsync } from '../../helpers/timeoutAsync';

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

  /** Classes added to the container. */
  @Prop() containerClasses = '';

  @Prop() containerStyle?: Record<string, string | undefined>;

  /** Classes added to the content box. */
  @Prop() contentClasses = '';

  @Prop() contentStyle?: Record<string, string | undefined>;

  /** Absent until the container's own padding is known. */
  @State() paddingThreshold?: number;

  /** Measures again, after the content changed. */
  @Method()
  async update(): Promise<void> {
    await measureTogether(this.measure());
  }

  async componentDidLoad() {
    // Reading while others still write would lay out the page for each of them.
    await this.update();
    // The stylesheet that gives the padding may come later than the element.
    for (let retry = 0; retry < 5 && this.container && paddingOf(this.container).includes(0); retry++) {
      await timeoutAsync(100);
    }
    if (!this.container) return;
    const [left = 0, right = 0] = paddingOf(this.container);
    this.paddingThreshold = 0.75 * (left + right);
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

  private *measure() {
    const { container, content } = this;
    if (!container || !content) return;
    const padded = 'vox-dynamic-rounding__container--padded';
    container.classList.add(padded);
    yield;
    const height = container.offsetHeight;
    if (height === 0) {
      this.measureOnceShown(container);
      return;
    }
    yield;
    container.style.minWidth = `${height}px`;
    yield;
    const threshold = this.paddingThreshold ?? Number.NaN;
    const isLong = content.offsetWidth + threshold > container.clientHeight;
    yield;
    container.classList.toggle(padded, isLong);
  }

  render() {
    const block = generateCssClasses('vox-dynamic-rounding__container', {
      loaded: this.paddingThreshold !== undefined,
    });
    return (
      <div
        class={`${block} ${this.containerClasses}`}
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

import { Component, Element, Event, type EventEmitter, h, Prop, State, Watch } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { getDisplayTime } from './displayTime';

/** A short message that comes and goes by itself. */
@Component({ tag: 'vox-toast', styleUrl: 'vox-toast.scss', shadow: true })
export class VoxToast {
  private displayTime?: number;
  private timer?: ReturnType<typeof setTimeout>;

  @Element() host: HTMLVoxToastElement;

  /** Set by the manager, to show it. */
  @Prop() visible: boolean;

  /** Milliseconds, or "auto" for as long as reading it takes. */
  @Prop() duration: number | string = 'auto';

  /** Milliseconds of rest before the next one. */
  @Prop() toastInterval = 1200;

  @State() status?: 'visible' | 'animating-out';

  /** It has been seen, and the next one may come. */
  @Event() voxToastShown: EventEmitter<void>;

  @Watch('visible')
  show() {
    this.status = 'visible';
  }

  disconnectedCallback() {
    clearTimeout(this.timer);
  }

  componentWillLoad() {
    this.displayTime = getDisplayTime(this.duration, this.host.textContent ?? '');
    if (this.visible) this.show();
  }

  private onAnimationEnd = ({ target, currentTarget }: AnimationEvent) => {
    // What lies in the toast may move too.
    if (target !== currentTarget) return;
    clearTimeout(this.timer);
    if (this.status === 'visible') {
      this.timer = setTimeout(() => {
        this.status = 'animating-out';
      }, this.displayTime);
    } else this.timer = setTimeout(() => this.voxToastShown.emit(), this.toastInterval);
  };

  render() {
    const classes = generateCssClasses('vox-toast', {
      visible: this.status === 'visible',
      hiding: this.status === 'animating-out',
    });
    return (
      <div class={classes} onAnimationEnd={this.onAnimationEnd}>
        <slot />
      </div>
    );
  }
}

/*
 * Holds the drop-down of one bar item and takes it through closed, open, opened and close. A call
 * to toggle sets the first half of a change and starts a timer, and endTransition sets the second
 * half; the watcher on the state turns each change into an event with the body's identifier. While
 * it is opened, scrolling of the page is passed on to the drop-down. The height comes from outside
 * through setBodyHeight.
 */
import {
  Component,
  Element,
  Event,
  type EventEmitter,
  h,
  Listen,
  Method,
  Prop,
  State,
  Watch,
} from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { hideNavigationBodyItems, showNavigationBodyItems } from '../../helpers/navigationAnimations';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';
import { timeoutAsync } from '../../helpers/timeoutAsync';
import {
  displayAtOnce,
  isClosing,
  type NavigationBodyStateDetail,
  type NavigationTransitionState,
  TRANSITION_TIME,
} from './navigationTransition';

/** One item of the site's navigation bar, with what drops down below the bar. */
@Component({ tag: 'vox-navigation-body', styleUrl: 'vox-navigation-body.scss', shadow: true })
export class VoxNavigationBody {
  private area?: HTMLElement;
  private transitionTimer?: ReturnType<typeof setTimeout>;
  private shouldAnimate = true;
  private pageOffset = 0;

  @Element() host: HTMLVoxNavigationBodyElement;

  /** The name by which the bar and its links know this body. */
  @Prop() identifier = generateUniqueId('vox-navigation-body');

  @State() state: NavigationTransitionState = 'closed';
  /**
   * Stays 0 until setBodyHeight is called, and the area is then drawn 0px high.
   */
  @State() bodyHeight = 0;

  @Event() voxNavigationBodyOpen: EventEmitter<NavigationBodyStateDetail>;
  @Event() voxNavigationBodyOpened: EventEmitter<NavigationBodyStateDetail>;
  @Event() voxNavigationBodyClose: EventEmitter<NavigationBodyStateDetail>;
  @Event() voxNavigationBodyClosed: EventEmitter<NavigationBodyStateDetail>;

  /** Opens or closes; resolves when nothing moves any more. */
  @Method()
  async toggle(open = isClosing(this.state), animate = true): Promise<void> {
    // A toggle halfway through another drops the earlier timer, which would otherwise end the new
    // transition too soon.
    clearTimeout(this.transitionTimer);
    // Taken only from the closed state: reopening while it still closes keeps the position from
    // the first opening.
    if (this.state === 'closed') this.pageOffset = document.documentElement.scrollTop;
    // Must come before the state, because the watcher runs as soon as the state changes and puts
    // this value into the close event.
    this.shouldAnimate = animate;
    this.state = open ? 'open' : 'close';
    this.transitionTimer = setTimeout(this.endTransition, animate ? TRANSITION_TIME : 0);
    // The inline "none" overrules the stylesheet for this toggle; an empty string gives the
    // transition back to it.
    if (this.area) this.area.style.transition = animate ? '' : 'none';
    if (open) {
      displayAtOnce(this.area);
      showNavigationBodyItems(this.host);
    } else {
      // Undoes the inline display of displayAtOnce, so that the class for the state decides again
      // whether the area shows.
      this.area?.style.removeProperty('display');
    }
    // Without animation the promise resolves at once, while the final state still follows from the
    // timer of 0 ms.
    if (animate) await timeoutAsync(TRANSITION_TIME);
  }

  /** The pixels below the bar. */
  @Method()
  async setBodyHeight(height: number): Promise<void> {
    this.bodyHeight = height;
  }

  /**
   * Setting the state it already has emits nothing, so opening an open body again in
   * mid-transition gives no second open event.
   */
  @Watch('state')
  onStateChange(state: NavigationTransitionState) {
    const { identifier, shouldAnimate } = this;
    if (state === 'open') this.voxNavigationBodyOpen.emit({ identifier });
    else if (state === 'opened') this.voxNavigationBodyOpened.emit({ identifier });
    else if (state === 'close') this.voxNavigationBodyClose.emit({ identifier, shouldAnimate });
    else this.voxNavigationBodyClosed.emit({ identifier });
  }

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  componentDidLoad() {
    if (this.state === 'closed') hideNavigationBodyItems(this.host);
  }

  /** Keys and a moving focus still scroll the page below, where what drops down is what there is to see. */
  @Listen('scroll', { target: 'window', passive: true })
  handleKeyboardScroll() {
    // With the page held at 300 and now scrolled to 420, the area moves on by 120 and the page
    // returns to 300. The scroll event of that return finds a distance of 0 and stops here, which
    // keeps this from running in a circle.
    const page = document.documentElement;
    const distance = page.scrollTop - this.pageOffset;
    if (this.state !== 'opened' || !this.area || distance === 0) return;
    this.area.scrollTop += distance;
    page.scrollTo({ top: this.pageOffset, behavior: 'instant' });
  }

  /**
   * Reads the state when the timer fires: open becomes opened, and anything else ends as closed.
   * The items are hidden only now, so that they remain while the body closes.
   */
  private endTransition = () => {
    if (this.state === 'open') {
      this.state = 'opened';
      return;
    }
    this.state = 'closed';
    hideNavigationBodyItems(this.host);
  };

  private renderText(name: 'title' | 'subtext') {
    return (
      hasSlot(this.host, name) && (
        <div class={`vox-navigation-body__${name}`}>
          <slot name={name} />
        </div>
      )
    );
  }

  render() {
    return (
      <div class="vox-navigation-body">
        <slot name="navigation-link" />
        <div
          class={generateCssClasses('vox-navigation-body__body', { [this.state]: true })}
          style={{ height: `${this.bodyHeight}px` }}
          ref={(element) => {
            this.area = element;
          }}
        >
          <div class="vox-navigation-body__wrapper">
            {this.renderText('title')}
            {this.renderText('subtext')}
            <slot />
          </div>
        </div>
      </div>
    );
  }
}

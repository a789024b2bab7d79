/*
 * Renders a button or a link in a shadow root and turns mouse and keys into events of its own. A
 * mouse press or Space arrives as a click, Enter as a keydown; both end in `press`, which tells of
 * the click and then asks the form to submit or reset. Corners, padding and overhang depend on the
 * laid out page, so `updateStyles` measures them after a render and keeps them as state, which
 * renders once more. The countdown keeps its seconds apart from its interval, so that it can go on
 * after a move on the page.
 */
import { Component, Element, Event, type EventEmitter, h, Method, Prop, State, Watch } from '@stencil/core';
import { getBorderRadiusFromProperties, getRoundingInsets } from '../../helpers/borderRadius';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { hasNextContentSibling, hasPreviousContentSibling } from '../../helpers/dom';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { type AriaObject, parseAriaObject } from '../../helpers/parseAriaObject';
import { safeLink } from '../../helpers/safeLink';
import { parseSpecialBooleanProp } from '../../helpers/specialBooleanProp';
import { expandOverhang, type OverhangSide } from './overhang';

/**
 * A property that is undefined is left to the stylesheet.
 */
type Styles = Record<string, string | undefined>;

/**
 * Direct children of the host only, so an icon deeper inside slotted content gets no spacing.
 */
const ICONS = ':scope > :is(vox-icon, .icon, .fa, [class^="fa-"])';

/** The button of the whole system; with an address it is a link. */
@Component({ tag: 'vox-button', styleUrl: 'vox-button.scss', shadow: true })
export class VoxButton {
  private control?: HTMLElement;
  private wrapper?: HTMLElement;
  private pressedTimer?: ReturnType<typeof setTimeout>;
  private countdownTimer?: ReturnType<typeof setInterval>;
  private intersectionObserver?: IntersectionObserver;
  private mutationObserver?: MutationObserver;
  /**
   * The room for a word can shrink without any change of content, which the mutation observer
   * would not notice.
   */
  private readonly sizeObserver = new ResizeObserver(() => this.breakLongWords());
  /**
   * `connectedCallback` also runs before the first render; this tells a later move on the page
   * from that first time.
   */
  private isLoaded = false;
  /**
   * Set while Enter on a link has been answered on keydown and the click that the browser makes of
   * it is still to come.
   */
  private isEnterHandled = false;
  /**
   * Raised by a change of a property that alters the measures, lowered by the render that follows
   * it.
   */
  private isShapeStale = false;

  @Element() host: HTMLVoxButtonElement;

  /** The colours: "primary", "secondary", "accent", "neutral", "danger", "info", "success", "white", "loud", "muted", "inherit". */
  @Prop({ reflect: true }) preset = 'primary';

  /** "contained", "outlined" or "text". */
  @Prop({ reflect: true }) variant = 'contained';

  /** "sm", "md" or "lg". */
  @Prop({ reflect: true }) size = 'md';

  /** Corners as round as the height allows. */
  @Prop({ reflect: true }) pill: boolean;

  /** For a lone icon. */
  @Prop() aspectSquare: boolean;

  /** As high as the parent. */
  @Prop() fitHeight = false;

  /** Sides on which the button reaches out over its surroundings, so that its content lines up with theirs. */
  @Prop() overhang: string | string[] = [];

  /** An address to go to. */
  @Prop() link?: string;

  @Prop() linkTarget = '_self';

  /** What an enclosing form is asked to do: "submit", "reset", or nothing. */
  @Prop() type = 'default';

  /** Seconds after which the form is asked to submit by itself. */
  @Prop() autoSubmit?: number;

  @Prop({ mutable: true, reflect: true }) disabled: boolean;

  /** Accessibility attributes of the inner control, such as `{ label: 'Close' }`. */
  @Prop() inputAria?: AriaObject;

  /**
   * Both are measured by `updateStyles` and stay empty until it has succeeded once.
   */
  @State() buttonStyle: Styles = {};
  @State() wrapperStyle: Styles = {};
  /**
   * Goes up and stays up. Once words may break, the overflow that gave the reason is gone, so a
   * measurement could not tell whether the class is still needed.
   */
  @State() hasLongWord = false;
  @State() isStyleReady = false;
  @State() hasForcedActiveState = false;
  /**
   * Undefined before a countdown starts and 0 once it has ended. Neither is resumed when the
   * button is connected again.
   */
  @State() countdownSeconds?: number;
  /** Disabled under the focus, which the browser would take away. */
  @State() keepsFocus = false;

  /**
   * Carries the mouse event of a click, and nothing when Enter was the cause.
   */
  @Event() voxClick: EventEmitter<MouseEvent | undefined>;
  @Event() voxFocus: EventEmitter<FocusEvent>;
  @Event() voxBlur: EventEmitter<FocusEvent>;
  @Event() voxFormDoSubmit: EventEmitter<void>;
  @Event() voxFormDoReset: EventEmitter<void>;

  /** Moves the focus to the inner control. */
  @Method()
  async focusComponent(): Promise<void> {
    this.control?.focus();
  }

  /**
   * Runs before the render that follows the change, while the control still has its focus and can
   * be asked for it. The attribute is removed by hand once the button is enabled, so that a
   * selector on `[disabled]` no longer matches the host.
   */
  @Watch('disabled')
  onDisabledToggle() {
    this.keepsFocus = this.isDisabled && Boolean(this.control?.matches(':focus'));
    if (!this.isDisabled) this.host.removeAttribute('disabled');
  }

  /**
   * Only takes note. Measuring here would still see the old classes and attributes;
   * `componentDidRender` does it afterwards.
   */
  @Watch('aspectSquare')
  @Watch('overhang')
  @Watch('pill')
  @Watch('size')
  onShapeChange() {
    this.isShapeStale = true;
  }

  /**
   * Runs at each connection, so the observers are made anew after `disconnectedCallback` has
   * dropped them. The visibility observer reports once soon after it starts and again when the
   * button comes into view, which gives a button that had no size yet another chance to be
   * measured.
   */
  connectedCallback() {
    this.intersectionObserver = new IntersectionObserver(() => this.updateStyles());
    this.intersectionObserver.observe(this.host);
    this.mutationObserver = createMutationObserver(this.host, () => this.onContentChange(), {
      characterData: true,
      childList: true,
      subtree: true,
    });
    // A button that is moved on the page goes on where it was.
    if (this.isLoaded && this.countdownSeconds) this.runCountdown();
  }

  /**
   * Stops the interval but leaves `countdownSeconds` as it is: a button moved with 2 seconds to go
   * resumes at 2.
   */
  disconnectedCallback() {
    this.intersectionObserver?.disconnect();
    this.mutationObserver?.disconnect();
    clearInterval(this.countdownTimer);
  }

  /**
   * Watchers stay silent about the values a component starts with, so `onDisabledToggle` is called
   * by hand. The first number of the countdown is set before its interval starts, because each
   * tick counts down from it.
   */
  componentDidLoad() {
    this.isLoaded = true;
    this.calculateIconSpacing();
    requestAnimationFrame(() => this.updateStyles());
    if (this.isCountingDown) {
      this.countdownSeconds = this.autoSubmit;
      this.runCountdown();
    }
    this.onDisabledToggle();
  }

  /**
   * The flag is lowered before the measuring, which sets state and so causes another render. Were
   * it still up then, each render would ask for the next.
   */
  componentDidRender() {
    if (!this.isShapeStale || !this.isLoaded) return;
    this.isShapeStale = false;
    // The look follows attributes, which this render has only just written.
    requestAnimationFrame(() => this.updateStyles());
  }

  /**
   * Whatever the helper does not turn into exactly `false` counts as disabled.
   */
  private get isDisabled() {
    return parseSpecialBooleanProp(this.disabled) !== false;
  }

  /**
   * Says that the button has a countdown, not that it is running: after the end it is still true,
   * and the label shows 0s.
   */
  private get isCountingDown() {
    return Boolean(this.autoSubmit) && this.variant === 'contained';
  }

  private get overhangSides(): OverhangSide[] {
    return expandOverhang(this.overhang);
  }

  /**
   * An `autoSubmit` of 3 ticks to 2, 1 and 0, and submits at the third tick. The old interval is
   * cleared first, so that two never count at once. A disabled button counts on, but asks for
   * nothing at the end.
   */
  private runCountdown() {
    clearInterval(this.countdownTimer);
    this.countdownTimer = setInterval(() => {
      this.countdownSeconds = Math.max(0, (this.countdownSeconds ?? 0) - 1);
      if (this.countdownSeconds > 0) return;
      this.endCountdown();
      if (!this.isDisabled) this.voxFormDoSubmit.emit();
    }, 1000);
  }

  /**
   * The 0 matters as much as the cleared interval: it keeps `connectedCallback` from starting the
   * countdown again.
   */
  private endCountdown() {
    clearInterval(this.countdownTimer);
    this.countdownSeconds = 0;
  }

  /**
   * Runs again after each change of content. The toggles also take a class away, for instance when
   * the text behind an icon has gone. Changing classes does not set off the mutation observer,
   * which is asked for text and children only.
   */
  private calculateIconSpacing() {
    for (const icon of this.host.querySelectorAll(ICONS)) {
      icon.classList.add('vox-button__icon');
      icon.classList.toggle('vox-button__icon--has-content-after', hasNextContentSibling(icon));
      icon.classList.toggle('vox-button__icon--has-content-before', hasPreviousContentSibling(icon));
    }
  }

  /**
   * A change between link and button can bring a new wrapper element, which has to be observed in
   * its turn. Observing also reports once at the start, which gives the first check for long
   * words.
   */
  private takeWrapper = (wrapper?: HTMLElement) => {
    this.wrapper = wrapper;
    if (wrapper) this.sizeObserver.observe(wrapper);
  };

  /** Only where a word does not fit: a button whose words may break would give way to what stands beside it. */
  private breakLongWords() {
    // The content is wider than the box only when something in it cannot wrap: a word of 260px in
    // a wrapper of 200px sets the flag, an exact fit does not.
    const { wrapper } = this;
    if (wrapper && wrapper.scrollWidth > wrapper.clientWidth) this.hasLongWord = true;
  }

  /**
   * A wrapper that already fills its room keeps its size when a longer word arrives, and the size
   * observer then says nothing.
   */
  private onContentChange() {
    this.calculateIconSpacing();
    this.breakLongWords();
  }

  /**
   * Turns the measured corners into inline styles and marks the button ready. A square button
   * needs no measures and drops earlier ones. When the corners cannot be read, the method leaves
   * everything as it was, and a later call tries again.
   */
  private updateStyles() {
    if (this.aspectSquare) {
      this.buttonStyle = {};
      this.wrapperStyle = {};
      this.isStyleReady = true;
      return;
    }
    const radii = getBorderRadiusFromProperties(this.host, '--vox-button');
    if (!radii) return;
    const insets = getRoundingInsets(radii);
    const sides = this.overhangSides;
    // The wrapper gets the inset as extra padding, so the margin reaches out by the same amount
    // more. With a left inset of 4px, the left side gets the modified inset plus 4px as a negative
    // margin, and the text still lines up.
    const margin = (side: 'left' | 'right') =>
      sides.includes(side) ? `calc(-1 * var(--vox-button-inset-x-modified) - ${insets[side]}px)` : undefined;
    this.buttonStyle = {
      borderTopLeftRadius: `${radii.topLeft}px`,
      borderTopRightRadius: `${radii.topRight}px`,
      borderBottomRightRadius: `${radii.bottomRight}px`,
      borderBottomLeftRadius: `${radii.bottomLeft}px`,
      marginInlineStart: margin('left'),
      marginInlineEnd: margin('right'),
    };
    this.wrapperStyle = { paddingLeft: `${insets.left}px`, paddingRight: `${insets.right}px` };
    this.isStyleReady = true;
  }

  /**
   * The native click stops here, even on a disabled button; listeners outside are told by
   * `voxClick`.
   */
  private onClick = (event: MouseEvent) => {
    event.stopPropagation();
    if (this.isDisabled) return;
    // A link's click that the browser derives from the Enter key, which has been answered already.
    if (this.isEnterHandled && event.detail === 0) {
      // Spent on one click. Returning does not prevent the default, so the link still goes to its
      // address. A mouse click has a detail of at least 1 and is not taken for the derived one.
      this.isEnterHandled = false;
      return;
    }
    this.press(event);
  };

  /**
   * The click is told before the form is asked. A submit ends the countdown first, or its interval
   * would ask the form a second time.
   */
  private press(event?: MouseEvent) {
    this.voxClick.emit(event);
    if (this.type === 'submit') {
      this.endCountdown();
      this.voxFormDoSubmit.emit();
    } else if (this.type === 'reset') this.voxFormDoReset.emit();
  }

  /**
   * Handles Enter only; Space is left to the browser, which makes a click of it. The flag is
   * cleared first, so that nothing lingers from an earlier key.
   */
  private onKeyDown = (event: KeyboardEvent) => {
    this.isEnterHandled = false;
    if (event.key !== 'Enter' || this.isDisabled) return;
    event.stopPropagation();
    // Else a click follows, on whatever has the focus by then. A link needs it to go to its address.
    if (this.control instanceof HTMLAnchorElement) this.isEnterHandled = true;
    else event.preventDefault();
    // A key that is held down repeats its keydown. The repeats are kept from causing clicks above,
    // but press nothing.
    if (!event.repeat) this.press();
  };

  /**
   * If no click came of the Enter, the flag must not swallow a later click made by script, which
   * has a detail of 0 as well.
   */
  private onKeyUp = () => {
    this.isEnterHandled = false;
  };

  /**
   * Shows the pressed look for 300 ms, however short the press. A second press restarts the time;
   * otherwise the timer of the first would cut it short.
   */
  private onMouseDown = (event: MouseEvent) => {
    if (event.button !== 0) return;
    clearTimeout(this.pressedTimer);
    this.hasForcedActiveState = true;
    this.pressedTimer = setTimeout(() => {
      this.hasForcedActiveState = false;
    }, 300);
  };

  private onFocus = (event: FocusEvent) => {
    event.stopPropagation();
    this.voxFocus.emit(event);
  };

  /**
   * With the focus gone there is nothing left to keep, so the next render may write the real
   * `disabled`.
   */
  private onBlur = (event: FocusEvent) => {
    event.stopPropagation();
    this.isEnterHandled = false;
    this.keepsFocus = false;
    this.voxBlur.emit(event);
  };

  /**
   * A disabled button is rendered without its address, because a link has no disabled state of its
   * own.
   */
  render() {
    const sides = this.overhangSides;
    const address = this.isDisabled ? undefined : safeLink(this.link);
    const Control = address ? 'a' : 'button';
    const classes = generateCssClasses('vox-button', {
      [`variant-${this.variant}`]: true,
      [`size-${this.size}`]: true,
      aspectSquare: this.aspectSquare,
      autoSubmit: this.isCountingDown,
      fitHeight: this.fitHeight,
      overhangTop: sides.includes('top'),
      overhangRight: sides.includes('right'),
      overhangBottom: sides.includes('bottom'),
      overhangLeft: sides.includes('left'),
      pill: this.pill,
      ready: this.isStyleReady,
      wasJustClicked: this.hasForcedActiveState,
    });

    // The given accessibility attributes are spread first, so the control's own attributes win
    // where both set one. While the focus is kept, `aria-disabled` stands in for `disabled`; the
    // control then still receives events, and the handlers for click and Enter check `isDisabled`
    // themselves.
    return (
      <Control
        {...parseAriaObject(this.inputAria, 'vox-button')}
        {...(address
          ? {
              href: address,
              target: this.linkTarget,
              rel: this.linkTarget === '_blank' ? 'noopener' : undefined,
            }
          : {
              type: 'button',
              disabled: this.isDisabled && !this.keepsFocus,
              'aria-disabled': this.keepsFocus ? 'true' : undefined,
            })}
        class={classes}
        style={this.buttonStyle as Record<string, string>}
        ref={(element?: HTMLElement) => {
          // Follows the element when the tag changes; `onKeyDown` tells link from button by it.
          this.control = element;
        }}
        onClick={this.onClick}
        onKeyDown={this.onKeyDown}
        onKeyUp={this.onKeyUp}
        onMouseDown={this.onMouseDown}
        onFocus={this.onFocus}
        onBlur={this.onBlur}
      >
        <div class="vox-button__background" />
        <div class="vox-button__background-hover" />
        <div class="vox-button__border" />
        <div class="vox-button__countdown-background">
          <div
            class="vox-button__countdown-background-inner"
            style={
              this.isCountingDown
                ? { animationDuration: `${this.countdownSeconds === 0 ? 0 : this.autoSubmit}s` }
                : {}
            }
          />
        </div>
        <div
          class={generateCssClasses('vox-button__wrapper', { breaksWords: this.hasLongWord })}
          style={this.wrapperStyle as Record<string, string>}
          ref={this.takeWrapper}
        >
          <slot />
          {this.isCountingDown && <span>{`\u00a0(${this.countdownSeconds ?? this.autoSubmit}s)`}</span>}
        </div>
      </Control>
    );
  }
}

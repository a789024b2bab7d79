/*
 * Shows copies of its children in a strip and leaves all movement and measuring to a
 * SlidesHandler, one for the normal view and one for the view over the whole window. updateSlides
 * is the centre: it collects the children, fills a slotted container per view and replaces the
 * handlers, at load, on refresh and when children change. Rendering then reads the handlers and
 * hands each its strip element. Every step ends in slideTo, which moves both views together.
 * toggleFullscreen switches between them and also manages page scrolling, focus and events.
 */
import {
  Component,
  Element,
  Event,
  type EventEmitter,
  forceUpdate,
  h,
  Listen,
  Method,
  Prop,
  State,
  Watch,
} from '@stencil/core';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { keepFocusInside, moveFocusInto } from '../../helpers/focusTrap';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { isKeyOfControl } from '../../helpers/isKeyOfControl';
import { hasSlot } from '../../helpers/slotted';
import { parseFalseLikeProp, parseSpecialBooleanProp } from '../../helpers/specialBooleanProp';
import { toggleScrollLock } from '../../helpers/toggleScrollLock';
import { bringToFront, coverPage } from '../../helpers/windows';
import { localeService } from '../../locales/localeService';
import { type Carousel, type SlideClick, SlidesHandler } from './slidesHandler';

type Side = 'left' | 'right';

/**
 * Names of the slots for the two sets of copies. They also serve to tell the carousel's own
 * containers from children put in by the page.
 */
const NORMAL = 'mirror-slides-normal';
const FULLSCREEN = 'mirror-slides-fullscreen';
/**
 * Stands on the body so that every carousel on the page can see that one is open and leave the
 * keys to it.
 */
const OPEN_MARK = 'data-fullscreen-carousel';

/** While the slides lie over the whole window. */
const holdPage = (isHeld: boolean) => {
  toggleScrollLock(isHeld);
  if (isHeld) document.body.setAttribute(OPEN_MARK, 'true');
  else document.body.removeAttribute(OPEN_MARK);
};

const isMirror = (node: Node) =>
  node instanceof HTMLElement && [NORMAL, FULLSCREEN].includes(node.getAttribute('slot') ?? '');

/**
 * True as long as the element touches the window: 300 wide in a window of 1000, it may lie from
 * -300 up to a right edge of 1300. The test on width rules out hidden elements, whose measurements
 * are all zero and would otherwise pass.
 */
const isInViewport = (element: HTMLElement) => {
  const { top, left, right, bottom, width } = element.getBoundingClientRect();
  const { offsetWidth, offsetHeight } = element;
  const { clientWidth, clientHeight } = document.documentElement;
  return (
    width > 0 &&
    top >= -offsetHeight &&
    left >= -offsetWidth &&
    right <= (window.innerWidth || clientWidth) + offsetWidth &&
    bottom <= (window.innerHeight || clientHeight) + offsetHeight
  );
};

/** The usual picture is there at once, and stays in view until the better one has come. */
const improve = (picture: Element, address: string) => {
  // Loads the better picture outside the page and swaps the address only after decoding. A failure
  // waits for the network to return and tries again, adding a new listener if that fails too. A
  // copy that has been replaced meanwhile is no longer connected and ends the chain.
  const better = new Image();
  better.src = address;
  better.decode().then(
    () => picture.setAttribute('src', address),
    () =>
      window.addEventListener('online', () => picture.isConnected && improve(picture, address), {
        once: true,
      }),
  );
};

/** Using the controls does not also open what the carousel lies in, be it a button or a link. */
const keepClicks = {
  // The default is cancelled on the way down, so it holds even if a control inside stops the
  // event. Stopping happens on the way up, after the controls have had their click.
  onClickCapture: (event: MouseEvent) => event.preventDefault(),
  onClick: (event: MouseEvent) => event.stopPropagation(),
};

/** A row of slides to swipe through, also over the whole window. */
@Component({ tag: 'vox-carousel', styleUrl: 'vox-carousel.scss', shadow: true })
export class VoxCarousel implements Carousel {
  /**
   * Both are replaced whenever the slides are built again, so no other code should hold on to a
   * handler.
   */
  private slidesHandlerNormal?: SlidesHandler;
  private slidesHandlerFullscreen?: SlidesHandler;
  private mainElement?: HTMLElement;
  private fullscreenElement?: HTMLElement;
  /**
   * Kept after use: if the page moves the element once more after closing, the focus is given back
   * again.
   */
  private giveFocusBack?: () => void;
  private mutationObserver?: MutationObserver;
  private resizeObserver?: ResizeObserver;
  /**
   * Set once, after loading. The mouse coming over the carousel, the last slide without a loop,
   * and removal from the page each clear it, and nothing sets it again.
   */
  private autoplayInterval?: ReturnType<typeof setInterval>;
  private slideImageLoadTimeout?: ReturnType<typeof setTimeout>;
  private previousScreenWidth = 0;
  /**
   * The width last seen, zero included. That way an element that goes from 300 to hidden and back
   * to 300 is still measured on its return.
   */
  private previousHostWidth = 0;
  /**
   * True while slideTo runs, so that the handlers' own writes to activeSlide do not start another
   * slide through the watcher.
   */
  private hasActiveInternalSlideTo = false;
  /**
   * Never goes back to false: once made, the copies with better pictures are made again at each
   * rebuild, also after closing.
   */
  private hasBeenFullscreen = false;

  /**
   * What loop amounts to with the present slides: one slide cannot go round. It decides how many
   * rounds of copies are made.
   */
  isLoopActive = false;

  @Element() host: HTMLVoxCarouselElement;

  /** The first slide in view. */
  @Prop({ mutable: true, reflect: true }) activeSlide = 0;

  @Prop() autoplay = false;

  /** Milliseconds. */
  @Prop() autoplayDelay = 3000;

  /** Lets slides show beyond the element's box: "full-width", "left" or "right". */
  @Prop({ mutable: true }) breakout?: string | boolean;

  /** Shows the slides over the whole window. */
  @Prop({ mutable: true }) fullscreen = false;

  /** A click on a slide opens the view over the whole window. */
  @Prop() fullscreenAble = false;

  /** Without end, given two slides or more. */
  @Prop() loop = false;

  /** Where the buttons stand: "inside", "bottom-left", "bottom-right", "bottom-split", or false. */
  @Prop({ mutable: true }) showNavigation: string | false = 'inside';

  /** Space between slides. */
  @Prop() slideGap = false;

  @Prop() slideBySwipe = true;

  /** "bullets", "fraction", or false. */
  @Prop({ mutable: true }) pagination: string | false = 'bullets';

  /** Slides in view; with "auto" each keeps its own width. */
  @Prop() visibleSlides: number | 'auto' = 1;

  @Prop() visibleSlidesSm?: number;
  @Prop() visibleSlidesMd?: number;
  @Prop() visibleSlidesLg?: number;
  @Prop() visibleSlidesXl?: number;

  /**
   * False from the start of a rebuild until the handlers have started; it puts the ready class on
   * the outer element.
   */
  @State() isReady = false;
  /**
   * The original children, not the copies. Its length is the real number of slides, also when a
   * loop triples the copies.
   */
  @State() slides: HTMLElement[] = [];

  @Event() voxCarouselSlideClick: EventEmitter<SlideClick>;
  @Event() voxCarouselFullscreenOpened: EventEmitter<void>;
  @Event() voxCarouselFullscreenClosed: EventEmitter<void>;

  /** Builds the slides again, after their attributes changed or the element came into view. */
  @Method()
  async refresh(): Promise<void> {
    // This replaces the handlers, so the widths must be set afterwards, on the new one. Without
    // slides there is nothing to measure.
    this.updateSlides();
    if (this.slides.length > 0) this.slidesHandlerNormal?.updateSlidesWidths();
    this.renderAgain();
  }

  @Method()
  async slideTo(index: number, animate = true): Promise<void> {
    this.hasActiveInternalSlideTo = true;
    try {
      // Both views move, so that opening or closing finds the same slide. A handler throws when
      // the index cannot be shown, and as the method is async the caller gets a rejected promise.
      this.slidesHandlerNormal?.slideTo(index, animate);
      this.slidesHandlerFullscreen?.slideTo(index, animate);
    } finally {
      // Also after a throw; otherwise later changes to activeSlide from outside would be ignored
      // for good.
      this.hasActiveInternalSlideTo = false;
    }
  }

  /** Opens or closes the view over the whole window, at a slide. */
  @Method()
  async toggleFullscreen(open: boolean | null = null, index: number | null = null): Promise<void> {
    // Without an argument the view switches over; true or false sets it, whatever it was.
    this.fullscreen = open ?? !this.fullscreen;
    holdPage(this.fullscreen);
    if (this.fullscreen) {
      // Focus goes before the event, because a listener may move the element on the page.
      // connectedCallback then restores a focus that has already been arranged. Closing keeps the
      // same order.
      if (this.fullscreenElement) this.giveFocusBack = moveFocusInto(this.fullscreenElement);
      this.voxCarouselFullscreenOpened.emit();
    } else {
      this.giveFocusBack?.();
      this.voxCarouselFullscreenClosed.emit();
    }
    if (this.slidesHandlerFullscreen?.slidesElement && this.slides.length > 0) {
      const set = open ? this.slidesHandlerFullscreen : this.slidesHandlerNormal;
      // With nowhere to go slideTo would throw, hence the check. An index of 0 is honoured; only a
      // missing one falls back to the active slide. There is no animation, as the view itself has
      // just changed.
      if (set?.canSlide) set.slideTo(index ?? this.activeSlide, false);
    }
    setTimeout(() => this.renderAgain());
  }

  @Watch('activeSlide')
  onActiveSlideChange(index: number) {
    // Only writes from outside get here with the flag down; they become a normal slide that moves
    // both views.
    if (!this.hasActiveInternalSlideTo) this.slideQuietly(index);
  }

  @Watch('breakout')
  @Watch('showNavigation')
  @Watch('pagination')
  normaliseProps() {
    // Attributes arrive as text, so they are turned into the values that rendering compares with;
    // a bare breakout becomes "full-width". Writing to watched properties calls this method again,
    // which ends because a value that stays the same triggers no watcher. The parsers must
    // therefore leave a finished value alone.
    const breakout = parseSpecialBooleanProp(this.breakout);
    this.breakout = breakout === true ? 'full-width' : breakout;
    this.showNavigation = parseFalseLikeProp(this.showNavigation);
    this.pagination = parseFalseLikeProp(this.pagination);
  }

  @Watch('fullscreen')
  onFullscreenChange() {
    // A frame later, so the changed property has been rendered first. On the first opening this
    // refresh is what makes the copies for the whole window.
    requestAnimationFrame(() => {
      if (this.slidesHandlerNormal?.slidesElement) void this.refresh();
    });
  }

  /**
   * Runs at the first insertion and again after each move on the page. The first time there are no
   * handlers yet, so measuring is left to the loading steps; later it starts the existing handlers
   * again.
   */
  connectedCallback() {
    this.mutationObserver = createMutationObserver(this.host, this.handleMutation);
    this.resizeObserver = new ResizeObserver(() => {
      const { offsetWidth } = this.host;
      // Pages in the background have no width: their slides are measured once they come to the front.
      if (offsetWidth > 0 && offsetWidth !== this.previousHostWidth) this.measureSets();
      this.previousHostWidth = offsetWidth;
    });
    this.resizeObserver.observe(this.host);
    if (this.slidesHandlerNormal) this.measureSets();
    // A page that lifts the slides over everything else takes the focus away from them, and again on their return.
    if (this.fullscreen && this.fullscreenElement) {
      // After a real removal the page was freed while fullscreen stayed true, so a return has to
      // claim the page again.
      holdPage(true);
      bringToFront(this.fullscreenElement);
      this.fullscreenElement.focus({ preventScroll: true });
    } else this.giveFocusBack?.();
  }

  /**
   * Releases what connectedCallback sets up again. A move calls both in the same turn, so the
   * timer below finds the element connected and leaves the clock and the page alone.
   */
  disconnectedCallback() {
    this.mutationObserver?.disconnect();
    this.resizeObserver?.disconnect();
    this.slidesHandlerNormal?.disconnectedCallback();
    this.slidesHandlerFullscreen?.disconnectedCallback();
    // A move on the page is no reason to stop, nor to free it; a removal is, also of what may come back.
    setTimeout(() => {
      if (this.host.isConnected) return;
      clearInterval(this.autoplayInterval);
      if (!this.fullscreen) return;
      holdPage(false);
      coverPage();
    });
  }

  /**
   * Before the first render: the slides and handlers must exist by then, or there would be nothing
   * to draw. The strip itself is not there yet.
   */
  componentWillLoad() {
    this.previousScreenWidth = window.innerWidth;
    this.normaliseProps();
    this.updateSlides();
  }

  componentDidLoad() {
    // Only now do the strips have elements, so handlers that had started without one are measured
    // again.
    if (this.slidesHandlerNormal?.isInitialised) this.measureSets();
    // The state is passed on explicitly, so nothing switches. It applies a carousel that starts
    // open, and one that starts closed sends a closed event here.
    void this.toggleFullscreen(this.fullscreen);
    if (this.autoplay) this.autoplayInterval = setInterval(this.autoplayIteration, this.autoplayDelay);
  }

  @Listen('resize', { target: 'window' })
  onWindowResize() {
    // A change in height alone, as when a phone hides its address bar, leaves the widths of the
    // slides as they are.
    if (window.innerWidth === this.previousScreenWidth) return;
    this.previousScreenWidth = window.innerWidth;
    this.measureSets();
  }

  @Listen('keydown', { target: 'document' })
  onDocumentKeyDown(event: KeyboardEvent) {
    const { key, target } = event;
    // Heard at the document, a key pressed inside the shadow tree has the host as its target. Such
    // keys are handled here; those meant for another control, such as a text field, are left to
    // it.
    if (target !== this.host && isKeyOfControl(event, this.host)) return;
    const isOtherOpen = document.body.getAttribute(OPEN_MARK) === 'true';
    // An open carousel listens wherever it lies. One that is closed needs to be in view, with no
    // other open, or one key would move several at once.
    if (!this.fullscreen && (isOtherOpen || !isInViewport(this.host))) return;
    // The index may fall outside the row, and the handler settles it: in a loop of three, -1
    // becomes slide 2.
    if (key === 'ArrowLeft') this.slideQuietly(this.activeSlide - 1);
    else if (key === 'ArrowRight') this.slideQuietly(this.activeSlide + 1);
    else if (key === 'Escape') void this.toggleFullscreen(false);
  }

  renderAgain() {
    // The handlers are plain fields, so changes to their page, title or slides do not cause a
    // render by themselves.
    forceUpdate(this.host);
  }

  /** For steps that the user or the clock makes: with too few slides nothing happens. */
  private slideQuietly(index: number) {
    // Checked beforehand, because the promise is dropped: a rejection from slideTo would surface
    // as an unhandled error on the page.
    if (this.slides.length > 0 && this.slidesHandlerNormal?.canSlide) void this.slideTo(index);
  }

  private measureSets() {
    void this.slidesHandlerNormal?.init();
    void this.slidesHandlerFullscreen?.init();
  }

  private autoplayIteration = () => {
    // Not wrapped here. With three slides the step after 2 is 3, which a loop turns into 0;
    // without a loop 3 >= 3 stops the clock.
    const next = this.activeSlide + 1;
    if (!this.isLoopActive && next >= this.slides.length) clearInterval(this.autoplayInterval);
    else this.slideQuietly(next);
  };

  private handleMutation = (records: MutationRecord[]) => {
    // Filling the containers changes the children too, and reacting to that would build copies for
    // ever. Changes to attributes are passed over as well; refresh is there for those.
    const isOwnDoing = ({ type, target, addedNodes, removedNodes }: MutationRecord) =>
      type !== 'childList' || isMirror(target) || [...addedNodes, ...removedNodes].every(isMirror);
    if (records.every(isOwnDoing)) return;
    this.updateSlides();
    this.renderAgain();
  };

  private updateSlides() {
    // Taken from the old handlers before they go, so that the new ones can measure at once instead
    // of after the next render. The first time both are undefined.
    const strips = [this.slidesHandlerNormal, this.slidesHandlerFullscreen].map((set) => set?.slidesElement);
    this.slidesHandlerNormal?.disconnectedCallback();
    this.slidesHandlerFullscreen?.disconnectedCallback();
    this.isReady = false;
    // Holds the present height while the copies are replaced, so the page below does not jump. It
    // is released once the new handlers have started.
    if (this.mainElement) this.mainElement.style.height = `${this.mainElement.offsetHeight}px`;

    // Children with a slot attribute are the carousel's own containers or parts such as custom
    // buttons, not slides.
    this.slides = [...this.host.children].filter(
      (child): child is HTMLElement => child instanceof HTMLElement && !child.hasAttribute('slot'),
    );
    // Must be settled before the copies are made, since it decides between one round and three.
    this.isLoopActive = this.loop && this.slides.length > 1;

    const normalSlides = this.updateMirrorSlides(NORMAL, false);
    // The better pictures are heavy: most people never ask for them.
    this.hasBeenFullscreen ||= this.fullscreen;
    // Until the first opening this set is empty, while its handler may exist already. That is why
    // toggleFullscreen asks canSlide first.
    const fullscreenSlides = this.hasBeenFullscreen ? this.updateMirrorSlides(FULLSCREEN, true) : [];
    const start = (set: SlidesHandler, strip?: HTMLElement) => {
      // The strip goes in before init, which needs it to measure.
      set.setSlidesElementRef(strip);
      return set.init();
    };
    this.slidesHandlerNormal = new SlidesHandler(this, NORMAL, normalSlides, false);
    const starts = [start(this.slidesHandlerNormal, strips[0])];
    if (this.fullscreenAble || this.fullscreen) {
      this.slidesHandlerFullscreen = new SlidesHandler(this, FULLSCREEN, fullscreenSlides, true);
      starts.push(start(this.slidesHandlerFullscreen, strips[1]));
    }
    void Promise.all(starts).then(() => {
      this.isReady = true;
      if (this.mainElement) this.mainElement.style.height = '100%';
    });
  }

  /** The slides themselves stay out of sight; what moves are copies of them. */
  private updateMirrorSlides(slotName: string, inHighQuality: boolean): HTMLElement[] {
    // A child may itself be a slot, when the carousel is used inside another component. An unnamed
    // one stands for the elements assigned to it; a named one is no slide.
    const sources = [...this.host.children].flatMap((child) => {
      if (child instanceof HTMLSlotElement) return child.name ? [] : child.assignedElements();
      return child.hasAttribute('slot') ? [] : [child];
    });
    const copy = (source: Element) => {
      // A deep copy takes over attributes and contents, but not listeners added by script to the
      // original.
      const clone = source.cloneNode(true) as HTMLElement;
      const { hqsrc } = clone.dataset;
      if (inHighQuality && hqsrc) {
        const picture = clone.hasAttribute('src') ? clone : clone.querySelector('[src]');
        // Waits for the usual picture to load before asking for the better one. Only once, since
        // setting the better address fires load again and would start the exchange anew.
        picture?.addEventListener('load', () => improve(picture, hqsrc), { once: true });
      }
      return clone;
    };
    // A loop of three slides gives nine copies. The strip rests in the middle round, from copy 3
    // to 5, and has neighbours on both sides to slide to.
    const rounds = this.isLoopActive ? 3 : 1;
    // Copied afresh for each round, because a node can be in only one place.
    const copies = Array.from({ length: rounds }, () => sources.map(copy)).flat();

    // Looks at direct children only, so the container of a carousel inside a slide is not taken
    // for this one. An existing container is used again.
    let container = this.host.querySelector<HTMLElement>(`:scope > [slot="${slotName}"]`);
    if (!container) {
      container = document.createElement('div');
      container.slot = slotName;
      // The container makes no box of its own, so the copies are laid out as if they lay in the
      // strip directly.
      container.style.display = 'contents';
      this.host.append(container);
    }
    container.replaceChildren(...copies);
    for (const slide of copies) {
      if (slide.tagName === 'IMG') slide.addEventListener('load', this.onSlideImageLoad);
    }
    return copies;
  }

  private onSlideImageLoad = () => {
    // Each load starts the wait again, so a row of photos arriving close together is measured
    // once, 300 milliseconds after the last. A better picture that replaces the first counts as a
    // load too.
    clearTimeout(this.slideImageLoadTimeout);
    this.slideImageLoadTimeout = setTimeout(() => {
      this.slidesHandlerNormal?.updateAfterImageLoad();
      this.slidesHandlerFullscreen?.updateAfterImageLoad();
    }, 300);
  };

  /** What lies around the carousel is not told of clicks in the view over the whole window. */
  private handleClickEvents = (event: MouseEvent) => {
    // Sits on the outer element and acts on the way up, so controls and slides inside have already
    // had the click.
    if (!this.fullscreenAble || !this.fullscreen) return;
    event.preventDefault();
    event.stopPropagation();
  };

  private isAtEnd(set: SlidesHandler, side: Side) {
    // Pages count from 0, so with four of them the right end is page 3. A loop has no ends.
    return !this.loop && set.activeSlide === (side === 'left' ? 0 : set.pageCount - 1);
  }

  private renderButton(set: SlidesHandler, side: Side, isInside: boolean) {
    const isDisabled = this.isAtEnd(set, side);
    const slotName = `navigation-button-${side}`;
    const step = (event: Event) => set.onNavigationButtonClick(event, side);
    // Only the footer takes buttons supplied by the page. The wrapper listens for both a plain
    // click and voxClick, as it cannot know what is put in; the latter is spread in because a
    // div's attribute type does not list it.
    if (!isInside && hasSlot(this.host, slotName)) {
      return (
        <div
          class={isDisabled ? 'vox-carousel__footer-navigation-button-disabled' : ''}
          onClick={step}
          {...{ onVoxClick: step }}
        >
          <slot name={slotName} />
        </div>
      );
    }
    const label = side === 'left' ? 'slideLeftLabel' : 'slideRightLabel';
    return (
      <vox-button
        aspectSquare
        pill
        class={`vox-carousel__${isInside ? 'inside' : 'footer'}-navigation-button`}
        disabled={isDisabled}
        inputAria={{ label: localeService.t(`voxCarousel.${label}`) }}
        onVoxClick={step}
        {...(isInside ? { preset: 'white', variant: 'text' } : {})}
      >
        {isInside ? (
          <vox-icon name={`chevron-${side}`} library="fa-solid" size={5} />
        ) : (
          <vox-icon name={`arrow-${side}`} library="fa-regular" />
        )}
      </vox-button>
    );
  }

  private renderBody(set: SlidesHandler) {
    const { breakout } = this;
    const classes = generateCssClasses('vox-carousel__body', {
      breakout,
      breakoutLeft: breakout === 'left',
      breakoutRight: breakout === 'right',
    });
    return (
      <div
        class={classes}
        onMouseDown={set.onCarouselBodyMouseDown}
        onTouchStart={set.onCarouselBodyTouchStart}
        onTouchMove={set.onCarouselBodyTouchMove}
        onTouchEnd={set.onCarouselBodyTouchEnd}
        onTouchCancel={set.onCarouselBodyTouchCancel}
      >
        <div
          class={generateCssClasses('vox-carousel__slides', { slideGap: this.slideGap })}
          ref={(element) => set.setSlidesElementRef(element)}
        >
          <slot name={set.slidesSlotName} />
        </div>
        {this.showNavigation === 'inside' && set.pageCount > 1 && (
          <div class="vox-carousel__inside-navigation" {...keepClicks}>
            <div class="vox-carousel__inside-navigation-side">{this.renderButton(set, 'left', true)}</div>
            <div class="vox-carousel__inside-navigation-side">{this.renderButton(set, 'right', true)}</div>
          </div>
        )}
      </div>
    );
  }

  private renderPagination(set: SlidesHandler) {
    const count = this.slides.length;
    // Without a strip nothing can be measured yet, so nothing counts as in view.
    const isInView = (index: number) => {
      const slide = set.mirrorSlides[index];
      return Boolean(set.slidesElement && slide && set.isSlideInView(slide));
    };
    if (this.pagination === 'fraction') return this.renderFraction(set, isInView);
    return (
      <div class="vox-carousel__pagination">
        {this.slides.map((_, index) => {
          // The place of the slide in the middle round. With three looping slides and two in view,
          // slide 2 shows copies 5 and 6. Copy 6 is slide 0 in the last round, so home + count is
          // checked as well and both bullets light up.
          const home = set.loopOffset + index;
          const active = isInView(home) || (this.isLoopActive && isInView(home + count));
          return (
            <div
              class={generateCssClasses('vox-carousel__pagination-bullet', { active })}
              aria-hidden="true"
              onClick={() => this.slideQuietly(index)}
            >
              <div class="vox-carousel__pagination-bullet-inner" />
            </div>
          );
        })}
      </div>
    );
  }

  private renderFraction(set: SlidesHandler, isInView: (index: number) => boolean) {
    if (!set.slidesElement) return <div class="vox-carousel__pagination">- / -</div>;
    const count = this.slides.length;
    // Numbers are taken from the copies in view and brought back to the originals. Of three
    // looping slides, copies 5 and 6 give 5 % 3 + 1 = 3 and 6 % 3 + 1 = 1, shown as "3-1 / 3". A
    // single one shows "3 / 3", none "0 / 3".
    const inView = set.mirrorSlides.map((_, index) => index).filter(isInView);
    const [first = 0, last = 0] = inView.length
      ? [inView[0]!, inView.at(-1)!].map((index) => (index % count) + 1)
      : [];
    return (
      <div class="vox-carousel__pagination">{`${first === last ? first : `${first}-${last}`} / ${count}`}</div>
    );
  }

  private renderFooter(set: SlidesHandler) {
    const hasPages = set.pageCount > 1;
    const { showNavigation } = this;
    const button = (side: Side) => this.renderButton(set, side, false);
    // A function, so that each cell gets newly made buttons; one virtual node must not be used in
    // two places.
    const both = () => [button('left'), button('right')];
    const cells: Partial<Record<string, [left: unknown, right: unknown]>> = hasPages
      ? {
          'bottom-left': [both(), null],
          'bottom-right': [null, both()],
          'bottom-split': [button('left'), button('right')],
        }
      : {};
    // Other settings, such as "inside" or false, have no entry and leave both sides empty. With a
    // single page there are no entries at all.
    const [left, right] = cells[showNavigation || ''] ?? [null, null];
    const pagination = hasPages && this.pagination ? this.renderPagination(set) : null;
    return (
      <div
        class={generateCssClasses('vox-carousel__footer', { empty: !left && !right && !pagination })}
        {...keepClicks}
      >
        <div class="vox-carousel__footer-left">{left}</div>
        <div class="vox-carousel__footer-center">{pagination}</div>
        <div class="vox-carousel__footer-right">{right}</div>
      </div>
    );
  }

  private renderFullscreen(set: SlidesHandler) {
    // Stays in the page while closed, so that opening has an element to move the focus into at
    // once. The negative tabIndex lets script focus it without making it a stop for Tab, and it is
    // announced as modal only while open.
    return (
      <div
        role="dialog"
        aria-label={set.activeSlideTitle || localeService.t('voxCarousel.openFullscreen')}
        aria-modal={this.fullscreen ? 'true' : undefined}
        dir="ltr"
        tabIndex={-1}
        class={generateCssClasses('vox-carousel__carousel', { fullscreen: true, active: this.fullscreen })}
        ref={(element) => {
          this.fullscreenElement = element;
        }}
        onKeyDown={keepFocusInside}
        onDragStart={set.onCarouselDragStart}
      >
        <div class="vox-carousel__fullscreen-background" />
        <div class="vox-carousel__fullscreen-header" {...keepClicks}>
          <div class="vox-carousel__fullscreen-header-wrapper">
            <div class="vox-carousel__fullscreen-header-left" />
            <div class="vox-carousel__fullscreen-header-center">{set.activeSlideTitle}</div>
            <div class="vox-carousel__fullscreen-header-right">
              <vox-button
                aspectSquare
                pill
                preset="white"
                variant="outlined"
                class="vox-carousel__fullscreen-close-button"
                inputAria={{ label: localeService.t('voxCarousel.closeFullscreen') }}
                onVoxClick={(event) => {
                  // The wrapper around the header holds back plain clicks only. voxClick is an
                  // event of its own, and a card around the carousel would take it for a click on
                  // itself.
                  event.stopPropagation();
                  void this.toggleFullscreen(false);
                }}
              >
                <vox-icon name="xmark" library="fa-regular" />
              </vox-button>
            </div>
          </div>
        </div>
        {this.renderBody(set)}
        {this.renderFooter(set)}
      </div>
    );
  }

  render() {
    const { slidesHandlerNormal: normal, slidesHandlerFullscreen: fullscreen } = this;
    // Checked besides the handler, because a handler made earlier remains when fullscreenAble is
    // switched off.
    const hasLayer = this.fullscreenAble || this.fullscreen;
    return (
      <div
        class={generateCssClasses('vox-carousel', { ready: this.isReady, slideBySwipe: this.slideBySwipe })}
        ref={(element) => {
          this.mainElement = element;
        }}
        onMouseEnter={() => clearInterval(this.autoplayInterval)}
        onClick={this.handleClickEvents}
      >
        {normal && (
          // The row moves this way on any page; the slides themselves read as the page does.
          <div class="vox-carousel__carousel" dir="ltr" onDragStart={normal.onCarouselDragStart}>
            {this.fullscreenAble && (
              <button
                type="button"
                class="vox-carousel__enlarge"
                onClick={(event) => {
                  // Opening the large view should not also count as a click on what the carousel
                  // lies in. No index is passed, so it opens at the active slide.
                  event.stopPropagation();
                  void this.toggleFullscreen(true);
                }}
              >
                {localeService.t('voxCarousel.openFullscreen')}
              </button>
            )}
            {this.renderBody(normal)}
            {this.renderFooter(normal)}
          </div>
        )}
        {hasLayer && fullscreen && this.renderFullscreen(fullscreen)}
      </div>
    );
  }
}

/** What a set of slides reads from its carousel and asks of it. */
export interface Carousel {
  host: HTMLElement;
  slides: HTMLElement[];
  isLoopActive: boolean;
  visibleSlides: number | 'auto';
  visibleSlidesSm?: number;
  visibleSlidesMd?: number;
  visibleSlidesLg?: number;
  visibleSlidesXl?: number;
  slideGap: boolean;
  slideBySwipe: boolean;
  fullscreenAble: boolean;
  activeSlide: number;
  toggleFullscreen(open: boolean, index: number): Promise<void>;
  voxCarouselSlideClick: { emit(detail: SlideClick): unknown };
  /**
   * The handler's results are plain fields, so it has to ask for a render once they have changed.
   */
  renderAgain(): void;
}

export interface SlideClick {
  /**
   * The page that was active at the press, not the number of the slide that was hit.
   */
  index: number;
  target: EventTarget | null;
}

const GAP = 24;
const ANIMATION_TIME = 300;
/** A pointer that rested this long before the release carries no speed. */
const REST_TIME = 200;
/**
 * Pixels; a shorter drag loses its speed and snaps by the middle of the slide.
 */
const MIN_FLICK = 20;
/** Fingers and mice tremble: below this the release is still a click for what lies around the carousel. */
const MIN_DRAG = 5;

/**
 * Reads the start of a CSS length: "24px" gives 24, "-120.5px" gives -120, and an empty text or
 * "none" gives 0.
 */
const toInteger = (text: string) => Number.parseInt(text, 10) || 0;
/**
 * The lower bound wins when the bounds cross: 5 between 0 and -1 gives 0.
 */
const clamp = (value: number, min: number, max: number) => Math.max(min, Math.min(max, value));

/** One row of copies of the slides: sizes them, moves them, and ends each drag on a slide. */
export class SlidesHandler {
  slidesElement?: HTMLElement;
  activeSlide = 0;
  activeSlideTitle = '';
  pageCount = 1;
  responsiveVisibleSlides?: number;
  /** With a loop the row holds the slides three times; the middle ones are home. */
  loopOffset = 0;
  scrollPosition = 0;
  totalSlidesWidth = 0;
  isCurrentlyScrolling = false;
  /**
   * Pixels per millisecond; negative while the pointer goes left, which is towards the next slide.
   */
  scrollVelocity = 0;
  pointerDownInfo: { clientX: number; scrollPosition: number } | null = null;
  prevPointerMoveInfo: { clientX: number; timeStamp: number } | null = null;
  isInitialised = false;
  private animationTimer?: ReturnType<typeof setTimeout>;

  constructor(
    readonly component: Carousel,
    readonly slidesSlotName: string,
    readonly mirrorSlides: HTMLElement[],
    readonly isFullscreen: boolean,
  ) {}

  /**
   * Can run again, since adding the same listeners twice has no effect. The page count comes first
   * because the active slide is clamped to it, and measuring waits for a frame because it needs
   * the drawn row.
   */
  async init(): Promise<void> {
    if (this.component.slides.length === 0) return;
    document.addEventListener('mousemove', this.onDocumentMouseMove);
    document.addEventListener('mouseup', this.onDocumentMouseUp);
    this.updatePageCount();
    // There may be fewer slides than before, or more of them in view.
    this.activeSlide = clamp(this.component.activeSlide, 0, Math.max(0, this.pageCount - 1));
    this.component.activeSlide = this.activeSlide;
    this.updateTitle();
    requestAnimationFrame(() => {
      if (!this.slidesElement) return;
      // The order matters: scrolling reads the offsets that the widths produce, and the numbering
      // of the slides needs the `loopOffset` that scrolling sets.
      this.updateSlidesWidths();
      this.updateSlidesScroll();
      this.updateSlidesInteraction();
      this.component.renderAgain();
      this.isInitialised = true;
    });
  }

  disconnectedCallback() {
    document.removeEventListener('mousemove', this.onDocumentMouseMove);
    document.removeEventListener('mouseup', this.onDocumentMouseUp);
  }

  setSlidesElementRef(element: HTMLElement | undefined) {
    this.slidesElement = element;
  }

  /** Whether there is a page to stop at: fewer slides than fit in the view leave none. */
  get canSlide() {
    return this.pageCount >= 1;
  }

  private get gap() {
    return this.component.slideGap ? GAP : 0;
  }

  private get keepsOwnWidths() {
    // Slides of their own width have no fixed number per view, so each one counts as a page.
    // Fullscreen overrules this and shows one at a time.
    return this.component.visibleSlides === 'auto' && !this.isFullscreen;
  }

  private updateTitle() {
    this.activeSlideTitle = this.component.slides[this.activeSlide]?.dataset.title ?? '';
  }

  private fail(message: string): never {
    throw new Error(`vox-carousel: ${message}`);
  }

  private requireStrip(caller: string): HTMLElement {
    if (this.slidesElement) return this.slidesElement;
    console.error('Error in component', this.component.host);
    return this.fail(`\`slidesElement\` ref must be set before calling \`${caller}\``);
  }

  getResponsiveVisibleSlides(): number | undefined {
    const { visibleSlides, visibleSlidesSm, visibleSlidesMd, visibleSlidesLg, visibleSlidesXl } =
      this.component;
    if (this.isFullscreen) return 1;
    if (visibleSlides === 'auto') return undefined;
    const steps = [
      [600, visibleSlidesSm],
      [840, visibleSlidesMd],
      [1280, visibleSlidesLg],
      [1920, visibleSlidesXl],
    ] as const;
    // The widest step that the window reaches: at 900 pixels that is 840. If that step has no
    // number, `visibleSlides` counts and not a narrower step.
    const reached = steps.filter(([width]) => window.innerWidth >= width).at(-1);
    return reached?.[1] ?? Math.trunc(Number(visibleSlides));
  }

  updatePageCount() {
    const count = this.component.slides.length;
    if (this.keepsOwnWidths) {
      this.pageCount = count;
      return;
    }
    this.responsiveVisibleSlides = this.getResponsiveVisibleSlides();
    // Without a loop the row stops when its last slide comes into view: 5 slides with 3 in view
    // give 3 pages. Two slides with 3 in view give 0, which `canSlide` turns down.
    this.pageCount = this.component.isLoopActive ? count : count - (this.responsiveVisibleSlides ?? 1) + 1;
  }

  updateSlidesWidths() {
    const strip = this.requireStrip('updateSlidesWidths');
    // A hidden page has no sizes to read.
    if (strip.offsetWidth === 0) return;
    if (this.keepsOwnWidths) {
      for (const { style } of this.mirrorSlides) style.height = '100%';
    } else {
      const width = this.isFullscreen ? window.innerWidth : strip.offsetWidth;
      const perView = this.responsiveVisibleSlides ?? 1;
      // Shares what the gaps leave: 1000 pixels with 3 in view and gaps of 24 give (1000 - 48) /
      // 3, about 317.
      const slot = (width - (perView - 1) * this.gap) / perView;
      for (const { style } of this.mirrorSlides) {
        // Drops the width of an earlier run, so that `ownWidths` reads the natural size and not
        // the old result.
        style.width = 'auto';
        if (this.isFullscreen) Object.assign(style, { maxHeight: '100dvh', objectFit: 'contain' });
      }
      const ownWidths = this.mirrorSlides.map((slide) => slide.offsetWidth);
      this.mirrorSlides.forEach(({ style, tagName }, index) => {
        if (tagName === 'VOX-VIDEO') {
          style.width = `${slot}px`;
          return;
        }
        const own = this.isFullscreen ? Math.min(ownWidths[index]!, slot) : slot;
        // Centres a narrow slide in fullscreen: 600 wide in 1000 gets 200 on both sides.
        const margin = this.isFullscreen ? Math.ceil((slot - own) / 2) : 0;
        Object.assign(style, {
          width: `${own}px`,
          marginLeft: `${margin}px`,
          marginRight: `${margin}px`,
          flexShrink: '0',
        });
      });
    }
    // The width of one round, which is the distance `slideTo` jumps in a loop.
    this.totalSlidesWidth = strip.scrollWidth / (this.component.isLoopActive ? 3 : 1);
  }

  updateSlidesScroll() {
    // With 4 slides in a loop, home is copy 4 to 7, so slide 1 is copy 5.
    this.loopOffset = this.component.isLoopActive ? this.component.slides.length : 0;
    this.scrollToSlide(this.loopOffset + this.activeSlide);
  }

  updateSlidesInteraction() {
    const cursor = this.component.fullscreenAble && !this.isFullscreen ? 'zoom-in' : 'auto';
    this.mirrorSlides.forEach((slide, index) => {
      slide.style.cursor = cursor;
      // Counted from home, so 4 slides in a loop run from -4 to 7; `openFullscreenAt` reads this
      // number back.
      slide.dataset.slideIndex = String(index - this.loopOffset);
    });
  }

  updateAfterImageLoad() {
    if (!this.slidesElement || !this.isInitialised) return;
    this.updateSlidesWidths();
    this.updateSlidesScroll();
    this.component.renderAgain();
  }

  scrollToPosition(position: number, animate = false) {
    if (typeof position !== 'number' || Number.isNaN(position)) {
      this.fail(`expected 'newPosition' to be a number, but got '${position}' instead`);
    }
    const strip = this.slidesElement;
    if (!strip) return;
    const lastMargin = toInteger(this.mirrorSlides.at(-1)?.style.marginRight ?? '');
    // Keeps the row between its start and its end: 3600 pixels in a view of 1200, without a last
    // margin, move by 2400 at most.
    const target = clamp(position, 0, Math.max(0, strip.scrollWidth - strip.offsetWidth + lastMargin));
    if (animate && !matchMedia('(prefers-reduced-motion: reduce)').matches) {
      // An older timer would otherwise end this animation halfway.
      clearTimeout(this.animationTimer);
      strip.style.transition = 'translate var(--vox-transition-md)';
      this.isCurrentlyScrolling = true;
      this.animationTimer = setTimeout(() => {
        strip.style.transition = 'none';
        this.isCurrentlyScrolling = false;
      }, ANIMATION_TIME);
    } else {
      strip.style.transition = 'none';
      this.isCurrentlyScrolling = false;
    }
    strip.style.translate = `${-target}px`;
    this.scrollPosition = target;
  }

  /** Where the row is at this moment, also in the middle of an animation. */
  getCurrentScrollPosition(): number {
    return this.slidesElement ? -toInteger(getComputedStyle(this.slidesElement).translate) : 0;
  }

  /** From the row's start; `offsetLeft` counts from whatever positioned box the carousel lies in. */
  private getOffset(slide: HTMLElement): number {
    const first = this.mirrorSlides[0]!;
    // Makes the first slide start at its own left margin: with a margin of 200 it gives 200, and
    // `getSlideOffsetsWithMargin` takes that margin off again to reach 0.
    return slide.offsetLeft - first.offsetLeft + toInteger(first.style.marginLeft);
  }

  getSlideOffsetsWithMargin(slide: HTMLElement): { left: number; right: number } {
    const margin = toInteger(slide.style.marginLeft);
    const left = this.getOffset(slide);
    return { left: left - margin, right: left + slide.offsetWidth + margin };
  }

  scrollToSlide(mirrorIndex: number, animate = false) {
    const slide = this.mirrorSlides[mirrorIndex];
    if (slide) this.scrollToPosition(this.getSlideOffsetsWithMargin(slide).left, animate);
  }

  slideTo(wanted: number, animate = true) {
    let index = wanted;
    if (this.component.isLoopActive) {
      // Jumping a whole round changes nothing to see, and leaves room for one more step.
      const turns = Number(index < 0) - Number(index >= this.pageCount);
      // With 4 slides, one step past slide 3 asks for 4: the row jumps one round back, `index`
      // becomes 0, and the animation runs from copy 3 to copy 4.
      if (turns !== 0) {
        this.scrollToPosition(this.getCurrentScrollPosition() + turns * this.totalSlidesWidth);
        // The jump has to be painted before the animation starts from it.
        void this.slidesElement?.offsetWidth;
        index += turns * this.pageCount;
      }
    } else {
      index = Math.max(0, Math.min(index, this.pageCount - 1));
      // After the clamping this holds only when there is no page at all, which is why `slideLeft`,
      // `slideRight` and `onPointerUp` ask `canSlide` first.
      if (index >= this.pageCount) {
        this.fail(`'slideTo' method: scroll position with index ${index} does not exist`);
      }
    }
    this.scrollToSlide(this.loopOffset + index, animate);
    this.activeSlide = index;
    this.component.activeSlide = index;
    this.updateTitle();
  }

  slideLeft() {
    if (!this.isCurrentlyScrolling && this.canSlide) this.slideTo(this.activeSlide - 1);
  }

  slideRight() {
    if (!this.isCurrentlyScrolling && this.canSlide) this.slideTo(this.activeSlide + 1);
  }

  /** The page on which a drag ends. */
  getScrollSnapTargetSlide(): number {
    const position = this.scrollPosition;
    const under = this.mirrorSlides.findIndex((slide) => {
      const { left, right } = this.getSlideOffsetsWithMargin(slide);
      // The gap before a slide belongs to that slide, so a position between two slides finds the
      // later one.
      return left - this.gap <= position && right >= position;
    });
    const slide = this.mirrorSlides[under];
    if (!slide) return this.fail('could not find target slide for scroll snap');
    const isPastMiddle = position >= this.getOffset(slide) + slide.offsetWidth / 2;
    // Speed decides alone: leftwards goes to the next slide, rightwards stays with the slide under
    // the edge. Without speed the middle decides: a slide of 300 that starts at 324 gives way from
    // 474 on.
    const isNext = this.scrollVelocity < 0 || (this.scrollVelocity === 0 && isPastMiddle);
    // May lie outside the pages; `slideTo` wraps or clamps it.
    return under - this.loopOffset + Number(isNext);
  }

  isSlideInView(slide: HTMLElement): boolean {
    const strip = this.requireStrip('isSlideInView');
    const left = this.getOffset(slide);
    const right = left + Math.floor(slide.getBoundingClientRect().width);
    const viewRight = this.scrollPosition + Math.ceil(strip.getBoundingClientRect().width);
    return left < viewRight && right > this.scrollPosition;
  }

  emitClickEvent(target: EventTarget | null) {
    if (target instanceof Element && target.closest('vox-button, .vox-carousel__inside-navigation')) return;
    if (this.component.fullscreenAble && !this.isFullscreen) return;
    this.component.voxCarouselSlideClick.emit({ index: this.activeSlide, target });
  }

  onPointerDown(clientX: number) {
    if (!this.component.slideBySwipe) return;
    this.prevPointerMoveInfo = null;
    // Starts from where the row really is, so one caught in the middle of an animation does not
    // leap.
    this.pointerDownInfo = { clientX, scrollPosition: this.getCurrentScrollPosition() };
  }

  onPointerMove(clientX: number, timeStamp: number) {
    const start = this.pointerDownInfo;
    if (!start) return;
    const previous = this.prevPointerMoveInfo;
    if (!previous) this.scrollVelocity = 0;
    else if (timeStamp !== previous.timeStamp) {
      // From 200 to 190 in 10 milliseconds gives -1. Two moves with the same time keep the earlier
      // speed, as there is no time to divide by.
      this.scrollVelocity = (clientX - previous.clientX) / (timeStamp - previous.timeStamp);
    }
    // Pulling left moves the row on: pressed at 400 with the row at 300, a pointer at 350 gives
    // 350.
    const target = start.scrollPosition + start.clientX - clientX;
    requestAnimationFrame(() => this.scrollToPosition(target));
    this.prevPointerMoveInfo = { clientX, timeStamp };
  }

  onPointerUp(timeStamp: number, target: EventTarget | null) {
    const start = this.pointerDownInfo;
    if (!start) return;
    // Ends the drag first, so that later moves no longer pull the row.
    this.pointerDownInfo = null;
    const last = this.prevPointerMoveInfo;
    if (!last) {
      this.scrollVelocity = 0;
      this.openFullscreenAt(target);
      return;
    }
    const distance = Math.abs(last.clientX - start.clientX);
    if (timeStamp - last.timeStamp > REST_TIME || distance < MIN_FLICK) this.scrollVelocity = 0;
    // Chosen before the frame, which sets the speed back to 0. That frame runs after those of
    // earlier moves, so the snap comes last.
    const page = this.canSlide ? this.getScrollSnapTargetSlide() : undefined;
    requestAnimationFrame(() => {
      if (page === undefined) this.scrollToSlide(0, true);
      else this.slideTo(page);
      this.scrollVelocity = 0;
      this.prevPointerMoveInfo = null;
    });
  }

  private openFullscreenAt(target: EventTarget | null) {
    if (!(target instanceof Element) || !this.component.fullscreenAble || this.isFullscreen) return;
    const index = target.closest<HTMLElement>('[data-slide-index]')?.dataset.slideIndex;
    if (index === undefined || target.tagName === 'VOX-VIDEO') return;
    void this.component.toggleFullscreen(true, Number.parseInt(index, 10));
  }

  /** The browser ends a mouse drag with a click, which would open what the carousel lies in. */
  private swallowClickAfterDrag() {
    const { pointerDownInfo: start, prevPointerMoveInfo: last } = this;
    if (!start || !last || Math.abs(last.clientX - start.clientX) < MIN_DRAG) return;
    const swallow = (event: Event) => {
      event.preventDefault();
      event.stopPropagation();
    };
    window.addEventListener('click', swallow, { capture: true, once: true });
    // The click follows the release directly; if none came, this removes the listener before it
    // can swallow a later click.
    setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
  }

  onNavigationButtonClick = (event: Event, side: 'left' | 'right') => {
    event.stopPropagation();
    if (side === 'left') this.slideLeft();
    else this.slideRight();
  };

  /**
   * Otherwise the browser would start dragging the picture itself, and mouse moves would stop
   * coming.
   */
  onCarouselDragStart = (event: Event) => event.preventDefault();

  onCarouselBodyMouseDown = (event: MouseEvent) => {
    if (event.button !== 0) return;
    this.onPointerDown(event.clientX);
    this.emitClickEvent(event.target);
  };

  onCarouselBodyTouchStart = ({ touches }: TouchEvent) => {
    if (touches.length === 1) this.onPointerDown(touches[0]!.clientX);
  };

  onCarouselBodyTouchMove = ({ touches, timeStamp }: TouchEvent) => {
    // With a second finger down the row stands still, so a pinch does not drag it.
    if (touches.length === 1) this.onPointerMove(touches[0]!.clientX, timeStamp);
  };

  onCarouselBodyTouchEnd = ({ timeStamp, target }: TouchEvent) => this.onPointerUp(timeStamp, target);

  /** The system took the finger over: the row settles, nothing opens. */
  onCarouselBodyTouchCancel = ({ timeStamp }: TouchEvent) => this.onPointerUp(timeStamp, null);

  onDocumentMouseMove = (event: MouseEvent) => {
    // A purely vertical tremble is no move, so the press stays a click.
    if (event.movementX !== 0) this.onPointerMove(event.clientX, event.timeStamp);
  };

  onDocumentMouseUp = (event: MouseEvent) => {
    if (!this.pointerDownInfo) return;
    // Has to come before `onPointerUp`, which clears the press it reads.
    this.swallowClickAfterDrag();
    // From the slide's own tree: what a slide draws inside itself knows nothing of slides.
    const isInSlide = (node: EventTarget) =>
      node instanceof Node && this.mirrorSlides.some((slide) => slide.contains(node));
    // For slides in a shadow tree a listener on the document sees only the host as target. The
    // path still holds the nodes inside an open tree, and the innermost one within a slide is
    // taken.
    this.onPointerUp(event.timeStamp, event.composedPath().find(isInSlide) ?? null);
  };
}

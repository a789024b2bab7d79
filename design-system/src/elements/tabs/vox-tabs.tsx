/*
 * Lays out a row of tabs, keeps track of the active one and deals with tabs that do not fit, by a
 * menu or by scrolling. A tab reports its activation with an internal event; a frame later the row
 * records its number, announces it and scrolls it into view. For the menu, copies of the tabs are
 * measured in a second slot, and their edges decide which real tabs are hidden. Observers of
 * content, row size and tab size start this again, so the row's own changes must be told apart
 * from those of others.
 */
import {
  Component,
  Element,
  Event,
  type EventEmitter,
  Host,
  h,
  Listen,
  Method,
  Prop,
  State,
  Watch,
} from '@stencil/core';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { isRightToLeft } from '../../helpers/isRightToLeft';
import { localeService } from '../../locales/localeService';

/**
 * Slot name of the container with copies. Children that have a `slot` attribute are not registered
 * as tabs, which keeps the copies out of the numbering.
 */
const MIRROR = 'internal--mirror-tabs';
/** Copies need their own first render before they have a width. */
const MEASURE_DELAY = 200;
/**
 * Milliseconds without a further size change before the copies are measured again, so dragging a
 * window edge does not clone the tabs at each step.
 */
const RESIZE_DELAY = 300;
/**
 * Pixels kept free beside a tab that is brought into view, so that an arrow does not cover it.
 */
const SCROLL_ROOM = 38;

/**
 * A text node has no `closest`, so the search starts at its parent. The container itself counts as
 * inside.
 */
const isInMirror = (node: Node) => {
  const element = node instanceof HTMLElement ? node : node.parentElement;
  return Boolean(element?.closest(`[slot="${MIRROR}"]`));
};

/** A row of tabs, one of them active. */
@Component({ tag: 'vox-tabs', styleUrl: 'vox-tabs.scss', shadow: true })
export class VoxTabs {
  /**
   * The real tabs in document order. The tab numbers in this class are positions in this list.
   */
  private tabs: HTMLVoxTabElement[] = [];
  /**
   * The measured copies, matched to `tabs` by position.
   */
  private mirrorTabs: HTMLElement[] = [];
  /**
   * Number of the tab that stays in the row whether it fits or not, or null when there is none.
   */
  private forcedVisibleTabIndex: number | null = null;
  private main?: HTMLElement;
  private scrollArea?: HTMLElement;
  private moreContainer?: HTMLElement;
  private moreMenu?: HTMLVoxContextMenuElement;
  private mutationObserver?: MutationObserver;
  private resizeObserver?: ResizeObserver;
  private tabObserver?: ResizeObserver;
  private resizeTimer?: ReturnType<typeof setTimeout>;
  private measureTimer?: ReturnType<typeof setTimeout>;
  /** Where the row stood when someone took hold of it, since a tab was last brought into view. */
  private heldAt?: number;

  @Element() host: HTMLVoxTabsElement;

  /** Every tab takes the same width. */
  @Prop() distributeEvenly: boolean;

  /** Handed to every tab when set. */
  @Prop() inherit?: boolean;

  /** Handed to every tab when set. */
  @Prop() stacked?: boolean;

  /** For tabs that do not fit: "menu" lists them, "scroll" lets the row scroll. */
  @Prop() overflowType = 'menu';

  @Prop() noScrollArrows = false;

  /**
   * A change runs `scrollIntoView` through its watcher.
   */
  @State() activeTabIndex?: number;
  @State() hasHiddenTabs = false;
  /**
   * Set at once when scrolling, and after the first measurement when there is a menu.
   */
  @State() isLoaded = false;
  /**
   * Kept as state because the ref is filled during a render: its arrival asks for another one, in
   * which the menu can take the button as its target.
   */
  @State() moreButtonElement?: HTMLElement;

  @Event() voxTabActivate: EventEmitter<{ index: number }>;

  /**
   * Resolves to false for a number that no tab has, and otherwise to true before the tab itself
   * has switched, which happens a frame later. Without `emit` this call sends no event itself.
   */
  @Method()
  async activate(index: number, emit?: boolean): Promise<boolean> {
    const last = this.tabs.length - 1;
    if (index < 0 || index > last) {
      console.warn(
        `vox-tabs: trying to navigate to an out-of-bounds tab index: ${index} (registered tabs: 0 - ${last})`,
      );
      return false;
    }
    this.activeTabIndex = index;
    if (emit) this.voxTabActivate.emit({ index });
    // A tab that already holds the forced place keeps it, so pressing another one in the row does
    // not reshuffle the rest.
    this.forcedVisibleTabIndex ??= index;
    this.updateTabVisibility();
    // After two quick calls only the latest number still matches, so the earlier tab is not
    // switched on. The check on `active` ends the circle in which a tab's report calls this method
    // and this method calls the tab.
    requestAnimationFrame(() => {
      const tab = this.tabs[index];
      if (this.activeTabIndex === index && tab && !tab.active) void tab.activate();
    });
    return true;
  }

  @Watch('activeTabIndex')
  scrollIntoView() {
    const { scrollArea } = this;
    // Choosing a tab ends the hold, even if there is nothing to scroll.
    this.heldAt = undefined;
    const tab = this.tabs[this.activeTabIndex ?? -1];
    if (!scrollArea || !tab) return;
    const spare = scrollArea.clientWidth - tab.offsetWidth;
    // A tab too wide to stand between the arrows goes to the middle.
    const room = Math.min(SCROLL_ROOM, spare / 2);
    // The row may stand anywhere between `right` and `left`, and moves only as far as the nearer
    // of the two. With 300px in view and a 100px tab at 300, these are 138 and 262: from 0 it goes
    // to 138, and from 200 it stays.
    const left = tab.offsetLeft - room;
    const right = tab.offsetLeft - spare + room;
    if (scrollArea.scrollLeft > left) scrollArea.scrollTo({ left });
    else if (scrollArea.scrollLeft < right) scrollArea.scrollTo({ left: right });
  }

  @Watch('inherit')
  @Watch('stacked')
  handOn() {
    for (const tab of this.tabs) {
      if (this.inherit !== undefined) tab.inherit = this.inherit;
      if (this.stacked !== undefined) tab.stacked = this.stacked;
    }
  }

  connectedCallback() {
    // Fonts, icons and languages come late.
    this.tabObserver = new ResizeObserver(() => {
      this.updateTabVisibility();
      this.updateArrowsVisibility();
      this.keepInView();
      // The copies don't follow a style or a picture that a tab was given since.
      if (this.isLoaded) this.measure();
    });
    // Needs the tab observer made above, because registering starts observing the tabs.
    this.registerTabs();
    this.mutationObserver = createMutationObserver(this.host, this.onContentChange, {
      attributeFilter: ['active', 'hidden'],
      characterData: true,
      childList: true,
      subtree: true,
    });
    this.resizeObserver = new ResizeObserver(this.onSizeChange);
    this.resizeObserver.observe(this.host);
    this.measure();
  }

  /**
   * Connecting again builds the observers anew. Stopping the timers keeps a late measurement from
   * running on a row that has left the page.
   */
  disconnectedCallback() {
    this.mutationObserver?.disconnect();
    this.resizeObserver?.disconnect();
    this.tabObserver?.disconnect();
    clearTimeout(this.resizeTimer);
    clearTimeout(this.measureTimer);
  }

  /**
   * The first moment at which the rendered elements exist; earlier calls return without doing
   * anything.
   */
  componentDidLoad() {
    this.updateArrowsVisibility();
  }

  @Listen('voxTabActivateInternal')
  onTabActivate(event: CustomEvent<{ emit?: boolean } | undefined>) {
    const tab = event.composedPath()[0] as HTMLVoxTabElement;
    if (tab === (this.host as HTMLElement)) return;
    // A report without details counts as one to announce.
    const emit = event.detail?.emit ?? true;
    // This class never clears `active` on the other tabs, so it waits a frame before judging which
    // one is left. A silent report goes through even when another tab is active.
    requestAnimationFrame(() => {
      // Another tab that was chosen meanwhile reports for itself.
      const isReplaced = emit && this.tabs.some((other) => other !== tab && other.active);
      if (tab.active && !isReplaced) void this.activate(this.tabs.indexOf(tab), emit);
    });
  }

  @Listen('touchmove')
  @Listen('wheel')
  onHold() {
    // Keeps the first position of a hold. `keepInView` compares it with the present one, so a
    // wheel that moved nothing does not count.
    this.heldAt ??= this.scrollArea?.scrollLeft;
  }

  @Listen('keydown', { capture: true })
  onKeyDown(event: KeyboardEvent) {
    const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
    const shown = this.tabs.filter((tab) => !tab.hidden);
    const focused = shown.findIndex((tab) => tab.matches(':focus-within'));
    if (!step || focused < 0) return;
    // Otherwise the browser would scroll the row for the same key.
    event.preventDefault();
    this.onHold();
    // With three tabs in view, left from the first gives -1, which `at` reads as the last; right
    // from the last gives 3, and the remainder brings it back to 0.
    const next = focused + (isRightToLeft(this.host) ? -step : step);
    shown.at(next % shown.length)?.focus();
  }

  private registerTabs() {
    const before = this.tabs;
    // Tabs may also stand inside a wrapper element; these are taken in document order.
    this.tabs = [...this.host.children]
      .filter((child) => !child.hasAttribute('slot'))
      .flatMap((child) =>
        child.localName === 'vox-tab' ? [child] : [...child.querySelectorAll('vox-tab')],
      ) as HTMLVoxTabElement[];
    this.handOn();
    // Starting over drops tabs that have left. Observing also calls back once for a tab that has
    // not changed, which leads to a new measurement when the row is loaded.
    this.tabObserver?.disconnect();
    for (const tab of this.tabs) this.tabObserver?.observe(tab);
    // A tab that comes or goes moves those behind it.
    const follow = <Index extends number | null | undefined>(index: Index) => {
      const tab = before[index ?? -1];
      return tab && this.tabs.includes(tab) ? this.tabs.indexOf(tab) : index;
    };
    // When the first of five tabs goes, an active number 4 becomes 3.
    this.activeTabIndex = follow(this.activeTabIndex);
    this.forcedVisibleTabIndex = follow(this.forcedVisibleTabIndex);
    this.updateTabStop();
  }

  /** The Tab key comes in by the active tab or else the first one in view; the arrow keys lead to the others. */
  private updateTabStop() {
    const shown = this.tabs.filter(({ hidden }) => !hidden);
    const stop = shown.find(({ active }) => active) ?? shown[0];
    for (const tab of this.tabs) tab.tabIndex = tab === stop ? 0 : -1;
  }

  private onContentChange = (records: MutationRecord[]) => {
    // Runs for the row's own changes as well, since hiding a tab or switching the active one can
    // move the tab stop.
    this.updateTabStop();
    // Hiding tabs and replacing copies cause mutations too; answering those with a measurement
    // would never end. The target is checked because copies that were taken out no longer have the
    // container as an ancestor.
    const isOwnDoing = ({ type, target, addedNodes, removedNodes }: MutationRecord) =>
      type === 'attributes' ||
      isInMirror(target) ||
      (type === 'childList' && [...addedNodes, ...removedNodes].every(isInMirror));
    if (records.every(isOwnDoing)) return;
    this.registerTabs();
    this.measure();
    this.updateArrowsVisibility();
  };

  private onSizeChange = () => {
    this.updateArrowsVisibility();
    this.keepInView();
    clearTimeout(this.resizeTimer);
    this.resizeTimer = setTimeout(() => {
      if (!this.isLoaded) return;
      // After a resize, the forced place passes from a tab chosen earlier to the one active now.
      if (this.forcedVisibleTabIndex !== null) this.forcedVisibleTabIndex = this.activeTabIndex ?? null;
      this.measure();
    }, RESIZE_DELAY);
  };

  /** Copies of the tabs, none of them hidden, tell what would fit. */
  private measure() {
    if (this.overflowType !== 'menu') {
      this.isLoaded = true;
      return;
    }
    // The container has a slot and is skipped, so copies are never copied. Wrappers are cloned
    // whole, which keeps the copies in the same order as the tabs.
    const copies = [...this.host.children]
      .filter((child) => !(child instanceof HTMLSlotElement) && !child.hasAttribute('slot'))
      .map((child) => child.cloneNode(true) as HTMLElement);
    let container = this.host.querySelector<HTMLElement>(`:scope > [slot="${MIRROR}"]`);
    if (!container) {
      container = document.createElement('div');
      container.slot = MIRROR;
      container.setAttribute('aria-hidden', 'true');
      // The copies are real tab elements, so they must be kept out of reach of focus and clicks.
      container.inert = true;
      this.host.append(container);
    }
    for (const copy of copies) {
      for (const element of [copy, ...copy.querySelectorAll('*')]) {
        // A copy must not act as the active tab, must have a width although its original is
        // hidden, and must not repeat an id.
        element.removeAttribute('active');
        element.removeAttribute('hidden');
        element.removeAttribute('id');
      }
    }
    container.replaceChildren(...copies);
    this.mirrorTabs = [...container.querySelectorAll<HTMLElement>('vox-tab')];
    // A newer set of copies starts the wait again, since it has not rendered yet.
    clearTimeout(this.measureTimer);
    this.measureTimer = setTimeout(() => {
      this.updateTabVisibility();
      this.isLoaded = true;
    }, MEASURE_DELAY);
  }

  private updateTabVisibility() {
    const { main, moreContainer, mirrorTabs } = this;
    // A page in the background has no widths to judge by.
    if (this.overflowType !== 'menu' || !main?.offsetWidth || mirrorTabs.length === 0) return;
    const more = moreContainer?.offsetWidth ?? 0;
    const room = main.offsetWidth - more;
    const { left, right } = main.getBoundingClientRect();
    const isReversed = isRightToLeft(main);
    // Distance from where reading starts to the far edge of a copy. A tab without a copy gives 0
    // and so counts as fitting.
    const endOf = (tab?: HTMLElement) => {
      const box = tab?.getBoundingClientRect();
      if (!box) return 0;
      return isReversed ? right - box.left : box.right - left;
    };
    const forced = this.forcedVisibleTabIndex ?? -1;
    // Tabs before the forced one must leave its width free. In a row of 360px with, say, a 40px
    // button and 100px tabs, the room is 320; with the fifth forced it is 220 for those before it,
    // so the third and fourth are hidden.
    const roomBefore = room - (mirrorTabs[forced]?.offsetWidth ?? 0);
    // Off first, so that the menu is rendered again when it lists other tabs than before.
    this.hasHiddenTabs = false;
    let hasHidden = false;
    this.tabs.forEach((tab, index) => {
      const isLast = index === this.tabs.length - 1;
      // If nothing was hidden so far, the last tab may use the button's room too: three 100px tabs
      // fit in 310px.
      const limit = (index < forced ? roomBefore : room) + (isLast && !hasHidden ? more : 0);
      tab.hidden = index !== forced && endOf(mirrorTabs[index]) > limit;
      hasHidden ||= tab.hidden;
    });
    this.hasHiddenTabs = hasHidden;
  }

  /** A row that was moved stays there: someone is looking for another tab. */
  private keepInView() {
    if (this.heldAt === undefined || this.heldAt === this.scrollArea?.scrollLeft) this.scrollIntoView();
  }

  private updateArrowsVisibility = () => {
    const { main, scrollArea } = this;
    if (!main || !scrollArea) return;
    const { scrollLeft, scrollWidth, clientWidth } = scrollArea;
    const hidden = scrollWidth - clientWidth;
    // Where the page reads from the right, the row starts at 0 too and scrolls below it.
    const hiddenLeft = isRightToLeft(scrollArea) ? hidden + scrollLeft : scrollLeft;
    // Up to 10px out of view shows no arrow. With 80px beyond a row that reads from the right,
    // position 0 gives 80 on the left, and -80 gives 80 on the right. The classes are set on the
    // element directly, so scrolling needs no render.
    main.classList.toggle('vox-tabs--has-scroll-left', hiddenLeft > 10);
    main.classList.toggle('vox-tabs--has-scroll-right', hidden - hiddenLeft > 10);
  };

  private scrollBy(direction: 1 | -1) {
    const { scrollArea } = this;
    // Must come before the move: if the new position were recorded, `keepInView` would take the
    // row as unmoved and scroll it back.
    this.onHold();
    scrollArea?.scrollBy({ left: (direction * scrollArea.clientWidth) / 3 });
    this.updateArrowsVisibility();
  }

  private labelOf(tab: HTMLVoxTabElement) {
    if (tab.moreTabsLabel) return tab.moreTabsLabel;
    if (tab.textContent?.trim()) return tab.textContent;
    console.warn(
      'vox-tab: tab is missing `moreTabsLabel` prop and no fallback text content could be found:',
      tab,
    );
    return 'Nameless tab';
  }

  private renderMenuRow(tab: HTMLVoxTabElement) {
    const { moreTabsIconName: name, moreTabsIconLibrary: library, moreTabsIconColor: color } = tab;
    return (
      <vox-item
        activatedState
        onVoxClick={() => {
          // Looked up at the click, because tabs may have come or gone since the row was rendered.
          const index = this.tabs.indexOf(tab);
          // Set before `activate`, which fills an empty place only and then decides what is
          // hidden.
          this.forcedVisibleTabIndex = index;
          void this.activate(index);
          void this.moreMenu?.hide();
        }}
      >
        <div slot="primary-text" class="vox-tabs__more-menu-item-content">
          {name && library && (
            <vox-icon
              name={name}
              library={library}
              size={4}
              sizingType="width"
              style={{ color: color ? `var(--vox-color-${color})` : '' }}
            />
          )}
          <div class="vox-tabs__more-menu-item-label">{this.labelOf(tab)}</div>
        </div>
      </vox-item>
    );
  }

  private renderMenuLayout() {
    const container = 'vox-tabs--menu__more-button-container';
    return [
      // The menu's button is no tab, and so stands beside the list.
      <div class="vox-tabs__tab-list" role="tablist">
        <slot />
      </div>,
      <div class="vox-tabs__tab-list vox-tabs__tab-list--mirror">
        <slot name={MIRROR} />
      </div>,
      <div
        class={generateCssClasses(container, { hidden: !this.hasHiddenTabs })}
        ref={(element) => {
          this.moreContainer = element;
        }}
      >
        <vox-button
          class="vox-tabs--menu__more-button"
          preset="muted"
          aspectSquare
          pill
          size="sm"
          inputAria={{ label: localeService.t('voxTabs.moreTabsLabel') }}
          ref={(element) => {
            this.moreButtonElement = element;
          }}
        >
          <vox-icon name="chevron-down" library="fa-solid" style={{ fontSize: '13px' }} />
        </vox-button>
        {this.moreButtonElement && (
          <vox-context-menu
            target={this.moreButtonElement}
            trigger="click"
            position="end"
            ref={(element) => {
              this.moreMenu = element;
            }}
          >
            {this.hasHiddenTabs &&
              this.tabs.filter((tab) => tab.hidden).map((tab) => this.renderMenuRow(tab))}
          </vox-context-menu>
        )}
      </div>,
    ];
  }

  private renderArrow(side: 'left' | 'right') {
    return (
      <div
        // The arrows tell the side, not the reading direction.
        dir="ltr"
        class={`vox-tabs__scroll-button vox-tabs__scroll-button--${side}`}
        onClick={() => this.scrollBy(side === 'left' ? -1 : 1)}
      >
        <vox-icon name={`chevron-${side}`} library="fa-regular" size={5} />
      </div>
    );
  }

  private renderScrollLayout() {
    return [
      !this.noScrollArrows && this.renderArrow('left'),
      !this.noScrollArrows && this.renderArrow('right'),
      <div
        class="vox-tabs__scroll-area"
        ref={(element) => {
          this.scrollArea = element;
        }}
        onScroll={this.updateArrowsVisibility}
      >
        <slot />
      </div>,
    ];
  }

  render() {
    // Any other value gets the scroll layout, while the modifier class for it needs exactly
    // "scroll". That layout has no list of its own, so the host takes the `tablist` role.
    const isMenu = this.overflowType === 'menu';
    return (
      <Host role={isMenu ? undefined : 'tablist'}>
        <div
          class={generateCssClasses('vox-tabs', {
            distributeEvenly: this.distributeEvenly,
            loaded: this.isLoaded,
            menu: isMenu,
            scroll: this.overflowType === 'scroll',
          })}
          ref={(element) => {
            this.main = element;
          }}
        >
          {isMenu ? this.renderMenuLayout() : this.renderScrollLayout()}
        </div>
      </Host>
    );
  }
}

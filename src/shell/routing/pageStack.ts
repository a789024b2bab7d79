import type { AnimationBuilder, IonLifeCycleContext } from '@ionic/react';
import type { Action, Location } from 'history';
import type { ContextType } from 'react';
import { getHistoryPaths, historyIndex, historyRef, type NavigationState } from '@/app/navigation/historyRef';
import type { PageLocation } from '@/app/navigation/pageLocation';
import { createPageEvents } from './pageEvents';
import { focusPage, rememberFocus } from './pageFocus';

export type Direction = NavigationState['direction'];

export interface PageChange {
  direction: Direction;
  /** The paths of the page being left, when there is one, and of the page to come. */
  from?: string;
  to: string;
}

/** A page's element and its view events: the same for as long as the page is kept. */
export interface PageView {
  frame?: HTMLElement;
  events: ContextType<typeof IonLifeCycleContext>;
}

export interface StackPage {
  id: number;
  path: string;
  location: PageLocation;
  view: PageView;
}

/** How many pages back a page keeps its state; further back it is made again. */
const KEPT_PAGES = 12;

const hide = (frame?: HTMLElement) => {
  frame?.classList.add('ion-page-hidden');
  frame?.setAttribute('aria-hidden', 'true');
};

/** A film in an outside text would sound on behind the next page; so it starts anew once its page is seen again. */
const endFilms = (frame: HTMLElement) => {
  for (const film of frame.querySelectorAll<HTMLIFrameElement>('.outside-text iframe')) {
    const fresh = film.cloneNode() as HTMLIFrameElement;
    fresh.loading = 'lazy';
    film.replaceWith(fresh);
  }
};

/**
 * Keeps a page for each path that Back can still reach, and has the framework's outlet show the page of the
 * newest location: one transition at a time, always from the page that is really shown.
 */
export class PageStack {
  pages: readonly StackPage[] = [];
  /** Chooses the animation of a page change; the outlet's owner sets it. */
  animationFor: (change: PageChange) => AnimationBuilder | undefined = () => undefined;

  private direction: Direction;
  private shown?: StackPage;
  /** The history position at which `shown` was shown. */
  private depth = -1;
  private busy = false;
  private outlet?: HTMLIonRouterOutletElement;
  private count = 0;
  private readonly listeners = new Set<() => void>();

  constructor() {
    this.follow(historyRef.current.location, 'REPLACE');
  }

  get isEmpty() {
    return !this.shown;
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  /** Keeps up with the history until the returned function is called. */
  start = () => {
    const history = historyRef.current;
    // The first page may have sent the user on already.
    if (history.location !== this.pages[0]?.location) this.follow(history.location, 'REPLACE');
    return history.listen(({ location, action }) => this.follow(location, action));
  };

  /** Called on each rendering. */
  attach = (outlet: HTMLIonRouterOutletElement | null) => {
    if (!outlet || outlet === this.outlet) return;
    this.outlet = outlet;
    outlet.swipeHandler = this.swipeHandler(outlet);
    void this.showNewest();
  };

  /** A page's frame can be shown from now on. */
  addFrame(view: PageView, frame: HTMLElement) {
    if (view.frame === frame) return;
    view.frame = frame;
    frame.addEventListener('ionViewWillEnter', view.events.ionViewWillEnter);
    frame.addEventListener('ionViewDidEnter', view.events.ionViewDidEnter);
    frame.addEventListener('ionViewWillLeave', view.events.ionViewWillLeave);
    frame.addEventListener('ionViewDidLeave', view.events.ionViewDidLeave);
    frame.addEventListener('ionViewDidLeave', () => endFilms(frame));
    void this.showNewest();
  }

  private follow(location: Location, action: `${Action}`) {
    const path = location.pathname;
    const asked = (location.state as NavigationState | null)?.direction;
    if (action === 'POP') this.direction = 'back';
    else this.direction = asked ?? (action === 'PUSH' || historyIndex() > this.depth ? 'forward' : undefined);

    const pageLocation = location as PageLocation;
    const known = this.pages.some((page) => page.path === path);
    this.setPages(
      known
        ? this.pages.map((page) => (page.path === path ? { ...page, location: pageLocation } : page))
        : [
            ...this.pages,
            { id: ++this.count, path, location: pageLocation, view: { events: createPageEvents() } },
          ],
    );
    // A new entry with the same page: what replaces it comes without a movement all the same.
    if (path === this.shown?.path) this.depth = historyIndex();
    void this.showNewest();
  }

  private async showNewest() {
    if (this.busy || !this.outlet) return;
    this.busy = true;
    for (;;) {
      const entering = this.pageOf(getHistoryPaths().at(-1));
      const leaving = this.shown;
      const frame = entering?.view.frame;
      // No frame yet: the page is still being made, or it only sends the user on.
      if (!entering || !frame?.isConnected || entering.view === leaving?.view) break;
      const { direction } = this;
      this.shown = entering;
      this.depth = historyIndex();
      frame.classList.add('ion-page-invisible');
      if (leaving?.view.frame) rememberFocus(leaving.view.frame);
      await this.outlet.commit(frame, leaving?.view.frame, {
        direction,
        // Also without a movement the outlet does the change, so that the view events come.
        duration: direction ? undefined : 0,
        animationBuilder: this.animationFor({ direction, from: leaving?.path, to: entering.path }),
        showGoBack: this.depth > 0,
      });
      for (const { view } of this.pages) if (view !== entering.view) hide(view.frame);
      if (leaving) focusPage(frame);
    }
    this.busy = false;
    this.dropUnreachable();
  }

  private dropUnreachable() {
    const reachable = new Set(getHistoryPaths().slice(-KEPT_PAGES));
    const kept = this.pages.filter(({ path, view }) => view === this.shown?.view || reachable.has(path));
    if (kept.length < this.pages.length) this.setPages(kept);
  }

  /** Swiping back shows the page below while the finger moves, and goes back when it lets go far enough. */
  private swipeHandler(outlet: HTMLIonRouterOutletElement): HTMLIonRouterOutletElement['swipeHandler'] {
    let below: StackPage | undefined;
    let left: StackPage | undefined;
    return {
      canStart: () => {
        const page = this.pageOf(getHistoryPaths().at(-2));
        return !this.busy && !!page?.view.frame && page.view !== this.shown?.view;
      },
      onStart: () => {
        this.busy = true;
        below = this.pageOf(getHistoryPaths().at(-2));
        left = this.shown;
        if (!below?.view.frame || !left) return;
        below.view.frame.classList.add('ion-page-invisible');
        void outlet.commit(below.view.frame, left.view.frame, {
          direction: 'back',
          progressAnimation: true,
          animationBuilder: this.animationFor({ direction: 'back', from: left.path, to: below.path }),
          showGoBack: this.depth > 1,
        });
      },
      onEnd: (completed) => {
        this.busy = false;
        if (completed) {
          this.shown = below;
          hide(left?.view.frame);
          if (below?.view.frame) focusPage(below.view.frame);
          // The app may have moved on by itself under the finger.
          if (getHistoryPaths().at(-1) === left?.path) historyRef.current.back();
        } else {
          hide(below?.view.frame);
          below?.view.events.ionViewWillLeave();
          below?.view.events.ionViewDidLeave();
          left?.view.events.ionViewWillEnter();
          left?.view.events.ionViewDidEnter();
        }
        if (getHistoryPaths().at(-1) !== left?.path) void this.showNewest();
      },
    };
  }

  private pageOf(path?: string) {
    return this.pages.find((page) => page.path === path);
  }

  private setPages(pages: readonly StackPage[]) {
    this.pages = pages;
    for (const listener of this.listeners) listener();
  }
}

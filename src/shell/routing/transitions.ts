/*
 * Picks the animation of a page change and builds it. chooseTransition turns a direction and two
 * paths into the name of a transition, or undefined; transitionAnimation takes such a name and
 * returns a builder that settles on one of the animations here when the change runs. These collect
 * partial animations of pages and headers in a list, which whole plays together.
 */
import { type Animation, type AnimationBuilder, createAnimation, getIonPageElement } from '@ionic/react';
import type { PageChange } from './pageStack';
import { findRoute, type RouteTable, type RouteTransition } from './routeTable';

const DURATION = 540;
const EASING = 'cubic-bezier(0.32,0.72,0,1)';
/** Not quite out of the screen: some web views skip drawing a page that lies wholly outside. */
const BELOW_SCREEN = 'translateY(99.5%)';
const PAGE_INVISIBLE = 'ion-page-invisible';

const part = (element: Element) => createAnimation().addElement(element);
const pageOf = (element?: HTMLElement) => (element ? getIonPageElement(element) : undefined);
const headerOf = (page?: Element): Element | null | undefined => page?.querySelector('header');

/**
 * Parts without a duration of their own take this one. Filling both ways holds the first and last
 * keyframes, so nothing jumps before the start or after the end.
 */
const whole = (duration: number, easing: string, parts: Animation[]) =>
  createAnimation().duration(duration).easing(easing).fill('both').addAnimation(parts);

export const fadeTransitionAnimation: AnimationBuilder = (_, options) => {
  const { enteringEl, leavingEl, direction, duration = DURATION, easing = EASING } = options;
  const leaving = pageOf(leavingEl);
  // Ionic hides a page with this class until its transition starts; left on, the page would stay
  // unseen.
  const entering = part(enteringEl).beforeRemoveClass(PAGE_INVISIBLE);
  const parts = [entering];
  // Forward the new page fades in over the old one, of which only the header fades out. Otherwise
  // the old page fades away and uncovers the new one, which is opaque from the start.
  if (direction === 'forward') {
    entering.fromTo('opacity', 0, 1);
    const header = headerOf(leaving);
    if (header) parts.push(part(header).fromTo('opacity', 1, 0));
  } else if (leaving) {
    parts.push(part(leaving).fromTo('opacity', 1, 0));
  }
  return whole(duration, easing, parts);
};

export const horizontalTransitionAnimation: AnimationBuilder = (_, options) => {
  const { enteringEl, leavingEl, direction, easing = EASING } = options;
  const duration = options.duration || DURATION;
  // Left to right this is -1: behind is translateX(-33%) and outside translateX(100%). Right to
  // left both signs turn round.
  const towardsStart = document.dir === 'rtl' ? 1 : -1;
  const centre = 'translateX(0%)';
  const behind = `translateX(${33 * towardsStart}%)`;
  const outside = `translateX(${-100 * towardsStart}%)`;
  const back = direction === 'back';

  const leaving = pageOf(leavingEl);
  const parts = [
    part(enteringEl)
      .beforeRemoveClass(PAGE_INVISIBLE)
      .fromTo('transform', back ? behind : outside, centre),
  ];
  if (leaving && back) parts.push(part(leaving).fromTo('transform', centre, outside));
  if (leaving && !back) {
    parts.push(part(leaving).fromTo('transform', centre, behind).fromTo('opacity', 1, 0));
    const header = headerOf(leaving);
    if (header) {
      // The header is gone after half the time, 270 of 540 ms, before the slide ends.
      parts.push(
        part(header)
          .duration(duration / 2)
          .fromTo('opacity', 1, 0),
      );
    }
  }
  return whole(duration, easing, parts);
};

export const overlayTransitionAnimation: AnimationBuilder = (_, { enteringEl, leavingEl, direction }) => {
  const entering = pageOf(enteringEl);
  const leaving = pageOf(leavingEl);
  const parts: Animation[] = [];
  if (direction !== 'back') {
    if (entering) {
      parts.push(
        part(entering).beforeRemoveClass(PAGE_INVISIBLE).fromTo('transform', BELOW_SCREEN, 'translateY(0%)'),
      );
    }
  } else if (leaving) {
    // The page below doesn't move, but has to be visible before the other sinks and uncovers it.
    if (entering) parts.push(part(entering).beforeRemoveClass(PAGE_INVISIBLE));
    parts.push(part(leaving).fromTo('transform', 'translateY(0%)', BELOW_SCREEN));
  }
  return whole(DURATION, EASING, parts);
};

export const verticalTransitionAnimation: AnimationBuilder = overlayTransitionAnimation;

const animations: Record<RouteTransition, AnimationBuilder> = {
  fade: fadeTransitionAnimation,
  horizontal: horizontalTransitionAnimation,
  overlay: overlayTransitionAnimation,
  vertical: verticalTransitionAnimation,
};

/** Forward the page to come decides, back the page being left; nothing when neither has a say. */
export const chooseTransition = (
  { direction, from, to }: PageChange,
  routes: RouteTable,
  footerMenuRoutes: readonly string[],
): RouteTransition | undefined => {
  // An overlay closes the way it opened, by the route of the page being left. No default applies
  // here, unlike forward.
  if (direction === 'back') return from ? findRoute(routes, from)?.route.routeTransition : undefined;
  const found = direction && findRoute(routes, to);
  if (!found) return undefined;
  // A route's own transition goes first. Without one, '/profile' in the footer menu fades and
  // '/content/3' slides.
  return found.route.routeTransition ?? (footerMenuRoutes.includes(to) ? 'fade' : 'horizontal');
};

const isOverlay = (frame?: HTMLElement) =>
  !!frame?.matches('[data-overlay]:not([data-overlay=""]), :has(> [data-overlay]:not([data-overlay=""]))');

export const transitionAnimation =
  (transition?: RouteTransition): AnimationBuilder =>
  (base, options) => {
    // Asked at each page change, so a changed motion setting counts at once. It overrules a named
    // transition, while an overlay frame only matters when none is named.
    const fades =
      matchMedia('(prefers-reduced-motion: reduce)').matches ||
      (!transition && (isOverlay(options.enteringEl) || isOverlay(options.leavingEl)));
    return animations[fades ? 'fade' : (transition ?? 'horizontal')](base, options);
  };

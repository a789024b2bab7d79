import { startTransition, useCallback, useState } from 'react';
import { firstScrollableParent } from './firstScrollableParent';

/** How far from the screen a row has its content. */
const REACH = '2000px 0px';

const observers = new WeakMap<Element, IntersectionObserver>();
/** What draws a row for the first time. */
const undrawn = new WeakMap<Element, () => void>();
const waiting = new Set<Element>();
const takenOut = new WeakMap<Element, Element>();

const distanceToScreen = (row: Element) => {
  const { top, bottom } = row.getBoundingClientRect();
  return Math.max(top - window.innerHeight, -bottom, 0);
};

/** One for each picture, beginning on the screen, where nobody waits any longer: the list goes on scrolling. */
const drawNext = () => {
  const [next] = [...waiting]
    .map((row) => ({ row, distance: distanceToScreen(row) }))
    .sort((one, other) => one.distance - other.distance);
  if (!next) return;
  waiting.delete(next.row);
  const draw = undrawn.get(next.row)!;
  if (next.distance > 0) startTransition(draw);
  else draw();
  undrawn.delete(next.row);
  requestAnimationFrame(drawNext);
};

const bringIn = (row: HTMLElement) => {
  const content = takenOut.get(row);
  if (!content) return;
  takenOut.delete(row);
  row.append(content);
  row.style.height = '';
};

const takeOut = (row: HTMLElement, height: number) => {
  const content = row.firstElementChild;
  // With the focus in it, the keyboard would no longer scroll the page.
  if (!content || content.contains(document.activeElement)) return;
  row.style.height = `${height}px`;
  takenOut.set(row, content);
  content.remove();
};

const update = (entries: IntersectionObserverEntry[]) => {
  const isDrawing = waiting.size > 0;
  for (const { target, isIntersecting, boundingClientRect } of entries) {
    const row = target as HTMLElement;
    if (isIntersecting) {
      if (undrawn.has(row)) waiting.add(row);
      bringIn(row);
      continue;
    }
    waiting.delete(row);
    // On a page behind another one no row has a height, and all stay as they are.
    if (boundingClientRect.height) takeOut(row, boundingClientRect.height);
  }
  if (!isDrawing) drawNext();
};

const observerOf = (row: HTMLElement) => {
  const list = row.parentElement!;
  const observer =
    observers.get(list) ??
    new IntersectionObserver(update, { root: firstScrollableParent(list), rootMargin: REACH });
  observers.set(list, observer);
  return observer;
};

/**
 * For the rows of a long list, which browsers go through for each picture: one is drawn when it comes near the screen,
 * and leaves the document when it is far again, but for its room. It has a single element, which is never exchanged.
 */
export const useNearbyRow = () => {
  const [isDrawn, setDrawn] = useState(false);
  const ref = useCallback(
    (row: HTMLElement | null) => {
      if (!row) return;
      const observer = observerOf(row);
      if (!isDrawn) undrawn.set(row, () => setDrawn(true));
      // Also once it is drawn: it can be far again by then.
      observer.observe(row);
      return () => {
        waiting.delete(row);
        observer.unobserve(row);
      };
    },
    [isDrawn],
  );
  return { ref, isDrawn };
};

import { startTransition, useCallback, useState } from 'react';
import { flushSync } from 'react-dom';
import { firstScrollableParent } from './firstScrollableParent';

/** How far from the screen a row has its content. */
const REACH = '2000px 0px';

/** Tells that a row's content is back in the document, which has heard nothing of it meanwhile. */
export const ROW_RETURN = 'rowreturn';

const observers = new WeakMap<Element, IntersectionObserver>();
/** What draws a row for the first time. */
const undrawn = new WeakMap<Element, () => void>();
/** Near the screen, until they are drawn. */
const waiting = new Set<Element>();
const begun = new WeakSet<Element>();
const takenOut = new WeakMap<Element, Element>();

const distanceToScreen = (row: Element) => {
  const { top, bottom, height } = row.getBoundingClientRect();
  // Behind another page it has no place.
  return height ? Math.max(top - window.innerHeight, -bottom, 0) : Number.POSITIVE_INFINITY;
};

/** In each frame all that have come into view, else the nearest one, which lets other work go first. */
const drawNext = () => {
  if (!waiting.size) return;
  const rows = [...waiting]
    .map((row) => ({ row, distance: distanceToScreen(row) }))
    .sort((one, other) => one.distance - other.distance);
  const inView = rows.filter(({ distance }) => distance === 0);
  const next = rows.find(({ row }) => !begun.has(row))?.row;
  if (inView.length) {
    // Those begun sooner would otherwise be finished first, and can be among them.
    flushSync(() => {
      for (const { row } of inView) undrawn.get(row)!();
    });
  } else if (next) {
    begun.add(next);
    startTransition(undrawn.get(next)!);
  }
  requestAnimationFrame(drawNext);
};

const bringIn = (row: HTMLElement) => {
  const content = takenOut.get(row);
  if (!content) return;
  takenOut.delete(row);
  row.append(content);
  row.style.height = '';
  row.dispatchEvent(new Event(ROW_RETURN, { bubbles: true }));
};

/** From the row with the focus the keyboard scrolls the page, and goes on to the one before or after. */
const isNextToFocus = (row: Element) =>
  [row.previousElementSibling, row, row.nextElementSibling].some((near) =>
    near?.contains(document.activeElement),
  );

const takeOut = (row: HTMLElement, height: number) => {
  const content = row.firstElementChild;
  if (!content || isNextToFocus(row)) return;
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
 * For the rows of a long list, which browsers go through for each frame: one is drawn when it comes near the screen,
 * and leaves the document when it is far again, but for its room. It has a single element, which is never exchanged.
 */
export const useNearbyRow = () => {
  const [isDrawn, setDrawn] = useState(false);
  const ref = useCallback(
    (row: HTMLElement | null) => {
      if (!row) return;
      const observer = observerOf(row);
      if (isDrawn) undrawn.delete(row);
      else undrawn.set(row, () => setDrawn(true));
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

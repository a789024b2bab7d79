import { useCallback, useRef } from 'react';
import { firstScrollableParent } from './firstScrollableParent';

/** How far from the screen a row keeps its content. */
const REACH = '4000px 0px';

const takenOut = new WeakMap<Element, Element>();

const update = (entries: IntersectionObserverEntry[]) => {
  for (const { target, isIntersecting, boundingClientRect } of entries) {
    const row = target as HTMLElement;
    const content = takenOut.get(row) ?? row.firstElementChild;
    // On a page behind another one no row has a height, and all stay as they are.
    if (!content || (!isIntersecting && !boundingClientRect.height)) continue;
    if (!isIntersecting) {
      row.style.height = `${boundingClientRect.height}px`;
      takenOut.set(row, content);
      content.remove();
    } else if (takenOut.delete(row)) {
      row.append(content);
      row.style.height = '';
    }
  }
};

/**
 * Browsers go through the whole document for each picture they draw: a row far from the screen leaves it, and keeps
 * its room. For rows with a single element each, which is never exchanged.
 */
export const useNearbyRows = () => {
  const observer = useRef<IntersectionObserver>(undefined);
  return useCallback((row: HTMLElement | null) => {
    if (!row) return;
    observer.current ??= new IntersectionObserver(update, {
      root: firstScrollableParent(row),
      rootMargin: REACH,
    });
    observer.current.observe(row);
    return () => observer.current?.unobserve(row);
  }, []);
};

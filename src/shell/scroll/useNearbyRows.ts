import { useCallback, useRef, useSyncExternalStore } from 'react';
import { firstScrollableParent } from './firstScrollableParent';

/** How far from the screen a row keeps its content. */
const REACH = '4000px 0px';

/** Their content has had the time to be drawn, and with it they have their height. */
const nearby = new WeakSet<Element>();
const takenOut = new WeakMap<Element, Element>();

const bringBack = (row: HTMLElement) => {
  const content = takenOut.get(row);
  if (!content) return;
  takenOut.delete(row);
  row.append(content);
  row.style.height = '';
};

const update = (entries: IntersectionObserverEntry[]) => {
  for (const { target, isIntersecting, boundingClientRect } of entries) {
    const row = target as HTMLElement;
    if (isIntersecting) {
      nearby.add(row);
      bringBack(row);
      continue;
    }
    // On a page behind another one no row has a height, and all stay as they are.
    if (!boundingClientRect.height || !nearby.delete(row)) continue;
    const content = row.firstElementChild!;
    row.style.height = `${boundingClientRect.height}px`;
    takenOut.set(row, content);
    content.remove();
  }
};

const onResize = (listener: () => void) => {
  window.addEventListener('resize', listener);
  return () => window.removeEventListener('resize', listener);
};

/**
 * Browsers go through the whole document for each picture they draw: a row far from the screen leaves it, and keeps
 * its room. For rows with a single element each, which is never exchanged. With another layout all are measured anew.
 */
export const useNearbyRows = (layout: unknown) => {
  const observer = useRef<IntersectionObserver>(undefined);
  const width = useSyncExternalStore(onResize, () => window.innerWidth);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each row is handed to a new function then
  return useCallback(
    (row: HTMLElement | null) => {
      if (!row) return;
      observer.current ??= new IntersectionObserver(update, {
        root: firstScrollableParent(row),
        rootMargin: REACH,
      });
      bringBack(row);
      observer.current.observe(row);
      return () => {
        nearby.delete(row);
        observer.current?.unobserve(row);
      };
    },
    [layout, width],
  );
};

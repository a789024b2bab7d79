import { type RefObject, useLayoutEffect, useRef } from 'react';
import { firstScrollableParent } from './firstScrollableParent';
import { getScrollBehavior } from './scrollBehavior';
import { getVisibleBottom } from './visibleBottom';

/** How much of an opened section has to show. */
const ENOUGH = 75;
const MARGIN = 150;

/** Brings the start of a section into view when it opens below the edge of the screen. */
export const useScrollIntoViewIfNeeded = (open: boolean, element: RefObject<HTMLElement | null>) => {
  const lastSeen = useRef(open);
  useLayoutEffect(() => {
    if (!element.current || lastSeen.current === open) return;
    lastSeen.current = open;
    if (!open) return;
    const { top, bottom } = element.current.getBoundingClientRect();
    const start = Math.max(0, top);
    const visibleBottom = getVisibleBottom();
    const isCutOff = start < visibleBottom && bottom > visibleBottom && start + ENOUGH > visibleBottom;
    const distance = start > visibleBottom ? start - visibleBottom + MARGIN : isCutOff && ENOUGH;
    if (distance)
      firstScrollableParent(element.current).scrollBy({ top: distance, behavior: getScrollBehavior() });
  });
};

import { type RefObject, useEffect, useRef } from 'react';
import { getScrollBehavior } from './scrollBehavior';
import { getVisibleBottom } from './visibleBottom';

const MARGIN = 20;
/** Time for the change to take its size. */
const DELAY = 250;

/** Brings the element into view when the watched value changes, unless that is empty. */
export const useScrollIntoView = (
  value: unknown,
  element: RefObject<HTMLElement | null>,
  options: ScrollIntoViewOptions = {},
) => {
  const lastSeen = useRef(value);
  const latestOptions = useRef(options);
  useEffect(() => {
    latestOptions.current = options;
  });
  useEffect(() => {
    if (lastSeen.current === value) return;
    lastSeen.current = value;
    if (!value) return;
    const timer = setTimeout(() => {
      if (!element.current) return;
      const { top, bottom } = element.current.getBoundingClientRect();
      if (top >= 0 && bottom <= getVisibleBottom() - MARGIN) return;
      element.current.scrollIntoView({
        behavior: getScrollBehavior(),
        block: 'start',
        ...latestOptions.current,
      });
    }, DELAY);
    return () => clearTimeout(timer);
  }, [value, element]);
};

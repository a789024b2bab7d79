import { useEffect } from 'react';
import { focusPart } from '../routing/pageFocus';

const PRESS_AND_MOVE_KEYS = [' ', 'ArrowUp', 'ArrowDown'];
const SCROLL_KEYS = [...PRESS_AND_MOVE_KEYS, 'PageUp', 'PageDown', 'Home', 'End'];

const titles = 'body, h1';
/** What stands beside the page, and keeps the focus after a click. */
const switches = 'vox-radio-panel-item, .footer-menu a';

const scrolls = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);

/** What scrolls the page in front, if nothing lies over it. */
const findScroller = () => {
  let part = document.elementFromPoint(window.innerWidth / 2, window.innerHeight / 2);
  while (part && !scrolls(part)) part = part.parentElement;
  return part?.closest('ion-app') ? part : null;
};

/** With the focus inside what scrolls, the browser does the rest. */
const onKeyDown = ({ key, altKey, ctrlKey, metaKey, defaultPrevented }: KeyboardEvent) => {
  if (!SCROLL_KEYS.includes(key) || altKey || ctrlKey || metaKey || defaultPrevented) return;
  const focused = document.activeElement;
  if (!focused?.matches(PRESS_AND_MOVE_KEYS.includes(key) ? titles : `${titles}, ${switches}`)) return;
  const scroller = findScroller();
  if (!scroller?.contains(focused)) focusPart(scroller);
};

const onWheel = ({ target, ctrlKey, deltaY, deltaMode }: WheelEvent) => {
  // Over the page it scrolls by itself, and with Ctrl it zooms.
  if (ctrlKey || (target as Element).closest('ion-app')) return;
  const scroller = findScroller();
  // Counted in pixels, lines or pages.
  const unit = [1, 16, scroller?.clientHeight ?? 0][deltaMode] ?? 1;
  scroller?.scrollBy({ top: deltaY * unit, behavior: 'instant' });
};

/** Pages take up the middle of a computer's window, and scroll as if they filled it. */
export const useScrollFromAnywhere = () => {
  useEffect(() => {
    window.addEventListener('keydown', onKeyDown);
    window.addEventListener('wheel', onWheel, { passive: true });
    return () => {
      window.removeEventListener('keydown', onKeyDown);
      window.removeEventListener('wheel', onWheel);
    };
  }, []);
};

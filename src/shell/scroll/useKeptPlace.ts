import { type RefObject, useEffect } from 'react';
import { firstScrollableParent } from './firstScrollableParent';
import { goingUp } from './useScrollUp';

/** Its place in the document, wherever that is scrolled or pulled to. */
const topOf = (element: HTMLElement): number =>
  element.offsetTop + (element.offsetParent ? topOf(element.offsetParent as HTMLElement) : 0);

/** Of the rows from the first one that begins in view. */
const NOTED = 5;

/**
 * What is read stays under the eye, whatever comes, grows or goes above it: also when the whole list is drawn anew, or
 * was another one for a while. Who stands at the very top stays there, and sees what comes. For a list whose rows have a
 * name of their own in `data-row`. Browsers hold on to less, and Safari to nothing.
 */
export const useKeptPlace = (list: RefObject<HTMLElement | null>) => {
  useEffect(() => {
    const scroller = firstScrollableParent(list.current!);
    const findRow = (name = '') =>
      list.current?.querySelector<HTMLElement>(name ? `[data-row="${CSS.escape(name)}"]` : '[data-row]');
    let noted: { row: HTMLElement; top: number }[] = [];
    let parent: HTMLElement | undefined;
    let scrolledBy = 0;

    const keep = () => {
      for (const { row, top } of noted) {
        const present = row.isConnected ? row : findRow(row.dataset.row);
        if (!present) continue;
        const moved = topOf(present) - top;
        if (!moved) return;
        const { scrollTop, clientHeight, scrollHeight } = scroller;
        // What got shorter was cut off: nobody scrolled.
        const isCut = scrollTop < scrolledBy && scrollTop + clientHeight >= scrollHeight - 1;
        scroller.scrollTop = moved + (present === row && !isCut ? scrollTop : scrolledBy);
        return;
      }
      // Another list begins at its top.
      if (noted.length && !parent?.isConnected) scroller.scrollTop = 0;
    };

    const update = () => {
      const firstRow = findRow();
      // Behind another page, or while a list is on its way.
      if (!firstRow || !scroller.offsetHeight) return;
      if (goingUp.has(scroller)) {
        noted = [];
        const { scrollTop } = scroller;
        const isMovingUp = scrollTop > 0 && scrollTop <= scrolledBy;
        scrolledBy = scrollTop;
        // To set its place would stop it.
        if (isMovingUp) return;
        goingUp.delete(scroller);
      }
      keep();
      scrolledBy = scroller.scrollTop;
      noted = [];
      // The very top, also when it is pulled down further.
      if (scrolledBy < 1) return;
      parent = firstRow.parentElement!;
      // Rows that take the place of as many others change no size.
      rowChanges.observe(parent, { childList: true });
      const rows = parent.children as HTMLCollectionOf<HTMLElement>;
      // They all have it in common.
      const above = topOf(firstRow) - firstRow.offsetTop;
      const edge = topOf(scroller) + scrolledBy - above;
      let first = 0;
      for (let end = rows.length - 1; first < end; ) {
        const middle = (first + end) >> 1;
        if (rows[middle]!.offsetTop >= edge) end = middle;
        else first = middle + 1;
      }
      noted = Array.from({ length: Math.min(NOTED, rows.length - first) }, (_, index) => {
        const row = rows[first + index]!;
        return { row, top: above + row.offsetTop };
      });
    };

    scroller.style.overflowAnchor = 'none';
    scroller.addEventListener('scroll', update, { passive: true });
    const sizeChanges = new ResizeObserver(update);
    for (const part of scroller.children) sizeChanges.observe(part);
    const rowChanges = new MutationObserver(update);
    return () => {
      scroller.removeEventListener('scroll', update);
      sizeChanges.disconnect();
      rowChanges.disconnect();
    };
  }, [list]);
};

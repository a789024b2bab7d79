import { useLayoutEffect, useRef } from 'react';
import { firstScrollableParent } from '@/shell/scroll/firstScrollableParent';

/** Browsers hold on to what is read, but not at the very top of a page, and Safari nowhere. */
const holdsOn = ({ scrollTop }: HTMLElement) => scrollTop > 0 && CSS.supports('overflow-anchor', 'auto');

/**
 * For a section that comes or grows late, above a list: the page scrolls by as much, and what is read stays in place.
 * The watched value stands for what is in the section, which may be missing altogether.
 */
export const useSteadyList = (content: unknown) => {
  const section = useRef<HTMLDivElement>(null);
  const lastHeight = useRef<number>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the content is looked at
  useLayoutEffect(() => {
    const above = section.current;
    const below = above?.nextElementSibling as HTMLElement | null | undefined;
    const height = above && below ? below.offsetTop - above.offsetTop : 0;
    // What is there from the start moves nothing.
    const growth = height - (lastHeight.current ?? height);
    lastHeight.current = height;
    if (growth <= 0 || !below?.querySelector('.offer-list')) return;
    const scroller = firstScrollableParent(below);
    if (!holdsOn(scroller)) scroller.scrollTop += growth;
  }, [content]);
  return section;
};

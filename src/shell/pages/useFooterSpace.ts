import { useLayoutEffect, useRef } from 'react';
import { useCurrentLocation, usePageIsInView } from '@/app/navigation/pageLocation';

/** The footer that is shown: a step of a wizard may have none, while the ones before it stay mounted. */
let shown: HTMLElement | undefined;

const publishHeight = (footer: HTMLElement) => {
  footer.parentElement!.style.setProperty('--page-footer-height', `${footer.offsetHeight}px`);
  const { style } = document.documentElement;
  if (footer.offsetHeight) {
    shown = footer;
    style.setProperty('--footer-space', `${footer.offsetHeight}px`);
  } else if (shown === footer) {
    style.removeProperty('--footer-space');
  }
};

/** For the footer of a page: the page ends above it, and toasts stand there. */
export const useFooterSpace = () => {
  const footer = useRef<HTMLElement>(null);
  const location = useCurrentLocation();
  const isInView = usePageIsInView();

  // Each change of location clears the room that the footers before it took.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useLayoutEffect(() => {
    if (!isInView) return;
    const element = footer.current!;
    // Buttons get their height only after the first layout.
    const observer = new ResizeObserver(() => publishHeight(element));
    observer.observe(element);
    return () => observer.disconnect();
  }, [location, isInView]);

  return footer;
};

import { type ReactNode, useEffect, useRef } from 'react';

/** The part of its size at which a title fits. */
const getScale = ({ clientWidth, scrollWidth }: HTMLElement) =>
  scrollWidth > clientWidth ? (clientWidth / scrollWidth) * 0.98 : 1;

/** In rem. */
const SMALLEST_FONT = 0.875;

const fontSizeOf = (element: Element) => Number.parseFloat(getComputedStyle(element).fontSize);

/** Makes a title smaller that does not fit on its line; a much longer one gets several lines. */
const shrink = (heading: HTMLElement) => {
  const setScale = (scale: number) => heading.style.setProperty('--title-scale', String(scale));
  heading.classList.remove('app-bar__heading--long');
  setScale(1);
  const smallest = Math.min(1, (SMALLEST_FONT * fontSizeOf(document.documentElement)) / fontSizeOf(heading));
  let scale = getScale(heading);
  if (scale < Math.max(0.75, smallest)) {
    heading.classList.add('app-bar__heading--long');
    setScale(0.65);
    // Its longest word may still be too long.
    scale = 0.65 * getScale(heading);
  }
  setScale(scale < 1 ? Math.max(scale, smallest) : 1);
};

/** A title that does not fit at all beside what else is in the bar gets a row of its own. */
const arrange = (heading: HTMLElement) => {
  const bar = heading.closest('.app-bar')!;
  bar.classList.remove('app-bar--stacked');
  shrink(heading);
  if (getScale(heading) === 1) return;
  bar.classList.add('app-bar--stacked');
  shrink(heading);
};

/** Keeps the title's heading within its bar. Its font size follows `--title-scale`. */
export const useFittingTitle = (title: ReactNode) => {
  const heading = useRef<HTMLHeadingElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another title is measured anew
  useEffect(() => {
    const element = heading.current;
    if (!element) return;
    let frame = 0;
    // Fitting changes the size that is observed: in a frame of its own that is no loop.
    const observer = new ResizeObserver(() => {
      cancelAnimationFrame(frame);
      frame = requestAnimationFrame(() => arrange(element));
    });
    observer.observe(element);
    // A small title doesn't grow by itself when the bar does.
    observer.observe(element.closest('.app-bar')!);
    return () => {
      observer.disconnect();
      cancelAnimationFrame(frame);
    };
  }, [title]);
  return heading;
};

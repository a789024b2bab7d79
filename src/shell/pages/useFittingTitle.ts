import { type ReactNode, useEffect, useRef } from 'react';

/** The part of its size at which a title fits. */
const getScale = ({ clientWidth, scrollWidth }: HTMLElement) =>
  scrollWidth > clientWidth ? (clientWidth / scrollWidth) * 0.98 : 1;

const SMALLEST_FONT = 14;

/** Makes a title smaller that does not fit on its line. A much longer one gets two lines, where there is room. */
const shrink = (heading: HTMLElement) => {
  const setScale = (scale: number) => heading.style.setProperty('--title-scale', String(scale));
  heading.classList.remove('app-bar__heading--long');
  setScale(1);
  const smallest = SMALLEST_FONT / Number.parseFloat(getComputedStyle(heading).fontSize);
  let scale = getScale(heading);
  if (scale < 0.75) {
    heading.classList.add('app-bar__heading--long');
    setScale(0.65);
    // Its longest word may still be too long.
    scale = 0.65 * getScale(heading);
  }
  setScale(scale < 1 ? Math.max(scale, Math.min(1, smallest)) : 1);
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
      frame = requestAnimationFrame(() => shrink(element));
    });
    observer.observe(element);
    return () => {
      observer.disconnect();
      cancelAnimationFrame(frame);
    };
  }, [title]);
  return heading;
};

/*
 * Shows slides in a row that scrolls sideways, with a dot for each step. The scroll position is
 * the source of truth: timer and dots only scroll the row, and its scroll event then sets the
 * active dot. A press on the row or a click on a dot stops the timer.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { getScrollBehavior } from '@/shell/scroll/scrollBehavior';
import { getShownView, scrollToView } from '@/shell/scroll/sidewaysViews';
import { ButtonBase } from '@/shell/ui/ButtonBase';
import './Carousel.css';

interface CarouselProps {
  sliderContent: ReactNode[];
  /**
   * Sets the number of dots and where the timer wraps, so it has to equal the number of slides;
   * nothing checks this.
   */
  steps: number;
  /** Milliseconds until the next slide comes by itself. */
  interval: number;
  containerHeight: string;
  className?: string;
}

/** Slides that move on by themselves until the user takes over. */
export const Carousel = ({
  sliderContent,
  steps,
  interval,
  containerHeight,
  className = '',
}: CarouselProps) => {
  const row = useRef<HTMLDivElement>(null);
  const [active, setActive] = useState(0);
  // Nothing sets it back to false, so the slides stay put until the component mounts anew.
  const [isTakenOver, setTakenOver] = useState(false);

  useEffect(() => {
    // No timer for a single slide or for users who ask for less motion; dots and scrolling by hand
    // still work.
    if (isTakenOver || steps < 2 || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    const timer = setInterval(() => {
      const element = row.current;
      // A row without width is not laid out, so no slide can be worked out. This turn is skipped
      // and the timer runs on.
      if (!element?.clientWidth) return;
      // Starts from the slide in view, not from a counter. With 3 steps, index 1 leads to 2, and 2
      // leads to (2 + 1) % 3 = 0, the first slide.
      scrollToView(element, (getShownView(element) + 1) % steps, 'smooth');
    }, interval);
    return () => clearInterval(timer);
  }, [isTakenOver, steps, interval]);

  return (
    <div className={`slides ${className}`.trimEnd()} style={{ height: containerHeight }}>
      <div
        ref={row}
        className="slides__row"
        // biome-ignore lint/a11y/noNoninteractiveTabindex: a row that scrolls must be reachable by keyboard
        tabIndex={0}
        onPointerDown={() => setTakenOver(true)}
        onScroll={({ currentTarget }) => setActive(getShownView(currentTarget))}
      >
        {sliderContent.map((slide, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: slides never change places
          <div key={index} className="slides__slide">
            {slide}
          </div>
        ))}
      </div>
      {steps > 1 && (
        <div className="slides__dots">
          {Array.from({ length: steps }, (_, index) => (
            <ButtonBase
              // biome-ignore lint/suspicious/noArrayIndexKey: dots never change places
              key={index}
              className="slides__dot"
              aria-label={`${index + 1} / ${steps}`}
              aria-current={index === active ? 'step' : undefined}
              onClick={() => {
                // Stops the timer, which could otherwise scroll away from the chosen slide.
                setTakenOver(true);
                // The row is mounted whenever a dot can be clicked, so the reference is set.
                scrollToView(row.current!, index, getScrollBehavior());
              }}
            />
          ))}
        </div>
      )}
    </div>
  );
};

import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { getScrollBehavior } from '../scroll/scrollBehavior';
import { getShownView, scrollToView } from '../scroll/sidewaysViews';
import './SwipeableViews.css';

interface SwipeableViewsProps {
  views: { id: string; element: ReactNode }[];
  index: number;
  /** Called when the user has swiped to another view. */
  onSwipe: (index: number) => void;
}

/** Views side by side, of which one is shown. */
export const SwipeableViews = ({ views, index, onSwipe }: SwipeableViewsProps) => {
  const pager = useRef<HTMLDivElement>(null);
  const isFirst = useRef(true);
  const latest = useRef({ index, onSwipe });
  useEffect(() => {
    latest.current = { index, onSwipe };
  });

  useLayoutEffect(() => {
    scrollToView(pager.current!, index, isFirst.current ? 'instant' : getScrollBehavior());
    isFirst.current = false;
  }, [index]);

  useEffect(() => {
    const element = pager.current!;
    let timer: ReturnType<typeof setTimeout>;
    // Not every phone tells when scrolling has ended.
    const onScroll = () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        if (!element.clientWidth) return;
        const shown = getShownView(element);
        if (shown !== latest.current.index) latest.current.onSwipe(shown);
      }, 100);
    };
    // A page that was covered, and a turned phone, must find their view again.
    let width = element.clientWidth;
    const observer = new ResizeObserver(() => {
      if (element.clientWidth === width) return;
      width = element.clientWidth;
      scrollToView(element, latest.current.index, 'instant');
    });
    observer.observe(element);
    element.addEventListener('scroll', onScroll, { passive: true });
    return () => {
      clearTimeout(timer);
      observer.disconnect();
      element.removeEventListener('scroll', onScroll);
    };
  }, []);

  return (
    <div ref={pager} className="swipeable-views">
      {views.map(({ id, element }, position) => (
        <div key={id} className="swipeable-views__view" inert={position !== index}>
          {element}
        </div>
      ))}
    </div>
  );
};

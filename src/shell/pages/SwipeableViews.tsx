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
  /** Between its views after another one was chosen: what it passes there was not swiped to. */
  const isMoving = useRef(false);
  const latest = useRef({ index, onSwipe });
  useEffect(() => {
    latest.current = { index, onSwipe };
  });

  useLayoutEffect(() => {
    const element = pager.current!;
    isMoving.current = element.clientWidth > 0 && getShownView(element) !== index;
    scrollToView(element, index, isFirst.current ? 'instant' : getScrollBehavior());
    isFirst.current = false;
  }, [index]);

  useEffect(() => {
    const element = pager.current!;
    let timer: ReturnType<typeof setTimeout>;
    // Not every phone tells when scrolling has ended, and a busy one pauses on the way.
    const onScroll = () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        if (!element.clientWidth) return;
        const shown = getShownView(element);
        const { index: chosen, onSwipe: tell } = latest.current;
        if (shown === chosen) isMoving.current = false;
        else if (isMoving.current) scrollToView(element, chosen, 'instant');
        else tell(shown);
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

  const takeOver = () => {
    isMoving.current = false;
  };
  return (
    <div ref={pager} className="swipeable-views" onPointerDown={takeOver} onWheel={takeOver}>
      {views.map(({ id, element }, position) => (
        <div key={id} className="swipeable-views__view" inert={position !== index}>
          {element}
        </div>
      ))}
    </div>
  );
};

import { type ReactNode, useEffect, useRef, useState } from 'react';
import './PullToRefresh.css';

interface PullToRefreshProps {
  /** The container closes when this has settled, also when it fails. */
  onRefresh: () => Promise<unknown>;
  children?: ReactNode;
  refreshingContent?: ReactNode;
  /** By how much the content stays behind the finger. */
  resistance?: number;
  /** In px of the content's movement. */
  pullDownThreshold?: number;
  maxPullDownDistance?: number;
  backgroundColor?: string;
  className?: string;
  /** Without it the content stays where it is, and mounted, while there is nothing to refresh. */
  isEnabled?: boolean;
}

/** In px; until then a touch may still become a tap or a swipe to the side. */
const DEAD_ZONE = 8;

const isScrolled = (event: TouchEvent) =>
  event.composedPath().some((node) => node instanceof Element && node.scrollTop > 0);

/** Refreshes when the user pulls down content that is scrolled to its top, whichever element scrolls it. */
export const PullToRefresh = ({
  onRefresh,
  children,
  refreshingContent,
  resistance = 1,
  pullDownThreshold = 67,
  maxPullDownDistance = 95,
  backgroundColor,
  className = '',
  isEnabled = true,
}: PullToRefreshProps) => {
  const container = useRef<HTMLDivElement>(null);
  const [state, setState] = useState<'idle' | 'pulling' | 'refreshing'>('idle');
  const refresh = useRef(onRefresh);
  useEffect(() => {
    refresh.current = onRefresh;
  });
  const isRefreshing = state === 'refreshing';

  useEffect(() => {
    const element = container.current!;
    // Written to the element itself: the finger must not wait for a rendering.
    const moveTo = (distance: number) => element.style.setProperty('--pulled', `${distance}px`);
    moveTo(0);
    if (!isEnabled || isRefreshing) return;

    let start: Touch | undefined;
    let isPulling = false;
    let distance = 0;

    const onStart = (event: TouchEvent) => {
      isPulling = false;
      distance = 0;
      start = event.touches.length === 1 && !isScrolled(event) ? event.touches[0] : undefined;
    };
    const onMove = (event: TouchEvent) => {
      const touch = event.touches[0];
      if (!start || !touch) return;
      const down = touch.clientY - start.clientY;
      const aside = Math.abs(touch.clientX - start.clientX);
      if (!isPulling) {
        if (Math.max(Math.abs(down), aside) < DEAD_ZONE) return;
        if (down < aside) {
          start = undefined;
          return;
        }
        isPulling = true;
        setState('pulling');
      }
      if (event.cancelable) event.preventDefault();
      distance = Math.min(Math.max(down / resistance, 0), maxPullDownDistance);
      moveTo(distance);
    };
    const onEnd = () => {
      start = undefined;
      if (!isPulling) return;
      isPulling = false;
      moveTo(0);
      if (distance < pullDownThreshold) {
        setState('idle');
        return;
      }
      setState('refreshing');
      refresh
        .current()
        .catch((error: unknown) => console.error('Refreshing failed', error))
        .finally(() => setState('idle'));
    };

    element.addEventListener('touchstart', onStart, { passive: true });
    element.addEventListener('touchmove', onMove, { passive: false });
    element.addEventListener('touchend', onEnd);
    element.addEventListener('touchcancel', onEnd);
    return () => {
      element.removeEventListener('touchstart', onStart);
      element.removeEventListener('touchmove', onMove);
      element.removeEventListener('touchend', onEnd);
      element.removeEventListener('touchcancel', onEnd);
    };
  }, [isEnabled, isRefreshing, resistance, pullDownThreshold, maxPullDownDistance]);

  return (
    <div
      ref={container}
      className={`pull-to-refresh pull-to-refresh--${state} ${className}`.trimEnd()}
      style={{ backgroundColor }}
    >
      <div className="pull-to-refresh__sign" aria-live="polite">
        {isRefreshing && refreshingContent}
      </div>
      <div className="pull-to-refresh__content">{children}</div>
    </div>
  );
};

import { type PointerEvent, type ReactNode, useRef } from 'react';
import './SwipeToReveal.css';

interface SwipeToRevealProps {
  children: ReactNode;
  /** Appears behind the content. */
  action: ReactNode;
  onSwipe: () => void;
  disabled?: boolean;
}

/** In px; a finger that goes up or down first scrolls. */
const DEAD_ZONE = 10;

/** Content that can be pushed to the left; pushed over half its width, it does something. */
export const SwipeToReveal = ({ children, action, onSwipe, disabled = false }: SwipeToRevealProps) => {
  const content = useRef<HTMLDivElement>(null);
  const start = useRef<{ x: number; y: number; isSwiping: boolean }>(undefined);
  const wasSwiped = useRef(false);

  const moveTo = (x: number) => {
    content.current!.style.transform = x ? `translateX(${x}px)` : '';
  };
  const distanceOf = ({ clientX }: PointerEvent) => Math.min(0, clientX - (start.current?.x ?? clientX));

  const press = ({ clientX, clientY, isPrimary }: PointerEvent) => {
    wasSwiped.current = false;
    if (!disabled && isPrimary) start.current = { x: clientX, y: clientY, isSwiping: false };
  };
  const move = (event: PointerEvent) => {
    const from = start.current;
    if (!from) return;
    if (!from.isSwiping) {
      if (Math.abs(event.clientY - from.y) > DEAD_ZONE) {
        start.current = undefined;
        return;
      }
      if (from.x - event.clientX < DEAD_ZONE) return;
      from.isSwiping = true;
      event.currentTarget.setPointerCapture(event.pointerId);
      content.current!.classList.add('swipe__content--moving');
    }
    moveTo(distanceOf(event));
  };
  const release = (event: PointerEvent) => {
    const isFarEnough = -distanceOf(event) > content.current!.offsetWidth / 2;
    const { isSwiping = false } = start.current ?? {};
    start.current = undefined;
    content.current!.classList.remove('swipe__content--moving');
    moveTo(0);
    wasSwiped.current = isSwiping;
    if (isSwiping && isFarEnough && event.type === 'pointerup') onSwipe();
  };
  return (
    <div className="swipe">
      <div className="swipe__action" aria-hidden="true">
        {action}
      </div>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: a short way for fingers; other ways do the same */}
      <div
        ref={content}
        className="swipe__content"
        onPointerDown={press}
        onPointerMove={move}
        onPointerUp={release}
        onPointerCancel={release}
        // The browser would rather drag a link or a picture.
        onDragStart={(event) => event.preventDefault()}
        onClickCapture={(event) => {
          if (!wasSwiped.current) return;
          event.preventDefault();
          event.stopPropagation();
        }}
      >
        {children}
      </div>
    </div>
  );
};

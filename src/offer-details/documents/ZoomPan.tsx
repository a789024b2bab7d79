import { type PointerEvent, type ReactNode, useEffect, useRef, useState } from 'react';
import './documents.css';
import { followPoints, identity, type Transform, zoomAround } from './transform';

/** Lets its content be moved with a finger, and zoomed with two or with the wheel. */
export const ZoomPan = ({ children }: { children: ReactNode }) => {
  const frame = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);
  const transform = useRef(identity);
  const fingers = useRef(new Map<number, { x: number; y: number }>());

  const [{ toPoint, apply }] = useState(() => ({
    toPoint: ({ clientX, clientY }: { clientX: number; clientY: number }) => {
      const { left, top } = frame.current!.getBoundingClientRect();
      return { x: clientX - left, y: clientY - top };
    },
    // Written to the element itself: the finger must not wait for a rendering.
    apply: (next: Transform) => {
      transform.current = next;
      content.current!.style.transform = `translate(${next.x}px, ${next.y}px) scale(${next.k})`;
    },
  }));

  useEffect(() => {
    const element = frame.current!;
    const zoom = (event: WheelEvent) => {
      event.preventDefault();
      apply(zoomAround(transform.current, 2 ** (-event.deltaY / 300), toPoint(event)));
    };
    // React listens to the wheel in a way that can't keep the page from scrolling.
    element.addEventListener('wheel', zoom, { passive: false });
    return () => element.removeEventListener('wheel', zoom);
  }, [apply, toPoint]);

  const press = (event: PointerEvent) => {
    event.currentTarget.setPointerCapture(event.pointerId);
    fingers.current.set(event.pointerId, toPoint(event));
  };
  const move = (event: PointerEvent) => {
    if (!fingers.current.has(event.pointerId)) return;
    const before = [...fingers.current.values()];
    fingers.current.set(event.pointerId, toPoint(event));
    apply(followPoints(transform.current, before, [...fingers.current.values()]));
  };
  const release = ({ pointerId }: PointerEvent) => {
    fingers.current.delete(pointerId);
  };
  return (
    <div
      ref={frame}
      className="zoom-pan"
      onPointerDown={press}
      onPointerMove={move}
      onPointerUp={release}
      onPointerCancel={release}
    >
      <div ref={content} className="zoom-pan__content">
        {children}
      </div>
    </div>
  );
};

import { useEffect, useEffectEvent, useRef } from 'react';

/** The last stretch of a list: tells when it comes into view. */
export const ScrollTrigger = ({ onReached }: { onReached: () => void }) => {
  const element = useRef<HTMLDivElement>(null);
  const tell = useEffectEvent(onReached);
  useEffect(() => {
    const observer = new IntersectionObserver((entries) => {
      if (entries.some(({ isIntersecting }) => isIntersecting)) tell();
    });
    observer.observe(element.current!);
    return () => observer.disconnect();
  }, []);
  return <div ref={element} className="scroll-trigger" />;
};

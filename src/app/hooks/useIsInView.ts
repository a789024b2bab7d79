import { type RefObject, useEffect, useState } from 'react';

/** Whether any part of the element is on the screen. */
export const useIsInView = (element: RefObject<Element | null>) => {
  const [isInView, setInView] = useState(false);
  useEffect(() => {
    if (!element.current) return;
    const observer = new IntersectionObserver((entries) => setInView(!!entries.at(-1)?.isIntersecting));
    observer.observe(element.current);
    return () => observer.disconnect();
  }, [element]);
  return isInView;
};

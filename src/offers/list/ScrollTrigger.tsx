import { useEffect, useRef } from 'react';

interface ScrollTriggerProps {
  loading: boolean;
  pageCount: number;
  currentPage: number;
  handlePagination: (page: number) => void;
}

/** The end of a list: asks for the next page when it comes into view. */
export const ScrollTrigger = ({ loading, pageCount, currentPage, handlePagination }: ScrollTriggerProps) => {
  const element = useRef<HTMLDivElement>(null);
  const latestHandler = useRef(handlePagination);
  useEffect(() => {
    latestHandler.current = handlePagination;
  });
  const isWaiting = !loading && currentPage < pageCount;

  useEffect(() => {
    if (!isWaiting || !element.current) return;
    const observer = new IntersectionObserver((entries) => {
      if (entries.some(({ isIntersecting }) => isIntersecting)) latestHandler.current(currentPage + 1);
    });
    observer.observe(element.current);
    return () => observer.disconnect();
  }, [isWaiting, currentPage]);

  return pageCount > 1 ? <div ref={element} style={{ height: 1 }} /> : null;
};

import { useCallback, useRef, useState } from 'react';

/** Whether the user watches what opened for an outcome. That can come before it is drawn: `isWatched` knows at once. */
export const useWatched = () => {
  const [isOpen, setDrawnOpen] = useState(false);
  const watched = useRef(false);
  const setOpen = useCallback((open: boolean) => {
    watched.current = open;
    setDrawnOpen(open);
  }, []);
  return { isOpen, setOpen, isWatched: useCallback(() => watched.current, []) };
};

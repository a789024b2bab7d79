/*
 * Keeps a single timeout in a ref, which start, cancel and unmounting all clear.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

/** A timer that each start begins anew. */
export const useTimer = (duration: number) => {
  const [isRunning, setRunning] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const cancel = useCallback(() => {
    clearTimeout(timer.current);
    setRunning(false);
  }, []);

  const start = useCallback(
    (callback: () => void) => {
      // A second start within the duration drops the first callback, so at most one is waiting.
      clearTimeout(timer.current);
      setRunning(true);
      timer.current = setTimeout(() => {
        setRunning(false);
        callback();
      }, duration);
    },
    [duration],
  );

  return [isRunning, start, cancel] as const;
};

import { useCallback, useEffect, useRef } from 'react';

/** Runs an action once its delay has passed without a newer one. */
export const useDebouncer = () => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback((action: () => void, delay: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(action, delay);
  }, []);
};

import { useCallback, useEffect, useRef } from 'react';

const listeners = new Map<string, Set<() => void>>();

/** Runs the handler whenever the named event is fired, anywhere in the app; gives the function that fires it. */
export const useAppEvent = (name: string, handler: () => void) => {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });

  useEffect(() => {
    const listener = () => latest.current();
    const all = listeners.get(name) ?? new Set();
    listeners.set(name, all.add(listener));
    return () => {
      all.delete(listener);
    };
  }, [name]);

  return useCallback(() => {
    for (const listener of listeners.get(name) ?? []) listener();
  }, [name]);
};

import { useCallback, useEffect, useEffectEvent } from 'react';

const listeners = new Map<string, Set<() => void>>();

/** Runs the handler whenever the named event is fired, anywhere in the app; gives the function that fires it. */
export const useAppEvent = (name: string, handler: () => void) => {
  const handle = useEffectEvent(handler);

  useEffect(() => {
    const listener = () => handle();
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

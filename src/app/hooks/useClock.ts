import { useSyncExternalStore } from 'react';

const listeners = new Set<() => void>();
let ticking: ReturnType<typeof setInterval> | undefined;

const tick = () => {
  for (const listener of [...listeners]) listener();
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  ticking ??= setInterval(tick, 1000);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(ticking);
    ticking = undefined;
  };
};

/** What `read` makes of the present moment, looked at each second; draws again only when it changes. */
export const useClock = <Value extends string | number | boolean | undefined>(read: (now: number) => Value) =>
  useSyncExternalStore(subscribe, () => read(Date.now()));

export const useHasPassed = (moment: Date | null | undefined) =>
  useClock((now) => !!moment && moment.getTime() <= now);

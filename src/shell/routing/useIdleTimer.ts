import { useCallback, useEffect, useRef } from 'react';

const ACTIVITY = ['pointermove', 'pointerdown', 'touchmove', 'wheel', 'keydown', 'focus'];

/** In ms, between two reports of a busy user. */
const REPORT_PAUSE = 30_000;

interface IdleListeners {
  onIdle: () => void;
  /** Not for each input, but often enough. */
  onActivity?: () => void;
}

/** Calls `onIdle` once after `timeout` ms without input, and then stops until the returned function starts it anew, as of now or an earlier time. */
export const useIdleTimer = (timeout: number, listeners: IdleListeners) => {
  const latest = useRef(listeners);
  useEffect(() => {
    latest.current = listeners;
  });
  const restart = useRef((_lastActivity?: number) => {});

  useEffect(() => {
    let lastActivity = 0;
    let lastReport = 0;
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      // The phone's clock may have been set back meanwhile.
      lastActivity = Math.min(lastActivity, Date.now());
      const left = lastActivity + timeout - Date.now();
      if (left > 0) timer = setTimeout(wait, left);
      else latest.current.onIdle();
    };
    const noteActivity = () => {
      lastActivity = Date.now();
      if (Math.abs(lastActivity - lastReport) < REPORT_PAUSE) return;
      lastReport = lastActivity;
      latest.current.onActivity?.();
    };
    restart.current = (since = Date.now()) => {
      clearTimeout(timer);
      lastActivity = since;
      lastReport = lastActivity;
      wait();
    };
    restart.current();
    const options = { capture: true, passive: true };
    for (const event of ACTIVITY) document.addEventListener(event, noteActivity, options);
    return () => {
      clearTimeout(timer);
      restart.current = () => {};
      for (const event of ACTIVITY) document.removeEventListener(event, noteActivity, options);
    };
  }, [timeout]);

  return useCallback((since?: number) => restart.current(since), []);
};

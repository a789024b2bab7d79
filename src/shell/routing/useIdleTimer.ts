import { useCallback, useEffect, useRef } from 'react';

const ACTIVITY = ['pointermove', 'pointerdown', 'touchmove', 'wheel', 'keydown', 'focus', 'visibilitychange'];

/** Calls `onIdle` once after `timeout` ms without input, and then stops until the returned function starts it anew. */
export const useIdleTimer = (timeout: number, onIdle: () => void) => {
  const latest = useRef(onIdle);
  useEffect(() => {
    latest.current = onIdle;
  });
  const restart = useRef(() => {});

  useEffect(() => {
    let lastActivity = 0;
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      // The phone's clock may have been set back meanwhile.
      lastActivity = Math.min(lastActivity, Date.now());
      const left = lastActivity + timeout - Date.now();
      if (left > 0) timer = setTimeout(wait, left);
      else latest.current();
    };
    const noteActivity = () => {
      lastActivity = Date.now();
    };
    restart.current = () => {
      clearTimeout(timer);
      noteActivity();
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

  return useCallback(() => restart.current(), []);
};

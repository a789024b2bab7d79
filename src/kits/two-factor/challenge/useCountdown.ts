import { useCallback, useEffect, useState } from 'react';

/** Whole seconds until a moment that `restart` puts off again. Goes by the clock: a phone may sleep meanwhile. */
export const useCountdown = (duration: number) => {
  const [end, setEnd] = useState(() => Date.now() + duration * 1000);
  const [now, setNow] = useState(Date.now);
  const secondsLeft = Math.max(0, Math.ceil((end - now) / 1000));
  const isRunning = secondsLeft > 0;

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);

  const restart = useCallback(() => {
    setNow(Date.now());
    setEnd(Date.now() + duration * 1000);
  }, [duration]);
  return [secondsLeft, restart] as const;
};

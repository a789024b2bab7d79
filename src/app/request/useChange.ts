import { useCallback, useEffect, useRef, useState } from 'react';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { untilUnlocked } from '@/app/session/untilUnlocked';
import { useAppStore } from '@/app/store/hooks';
import { isRefusal } from './isAnswer';

/** How a change ended. "unknown": its answer was lost, and what the server holds can't be read either. */
export type Outcome<Data> =
  { state: 'done'; data?: Data } | { state: 'refused'; error: unknown } | { state: 'unknown' };

interface ChangeOptions<Args, Data> {
  /** The request itself, as a mutation's trigger sends it. */
  send: (args: Args) => PromiseLike<{ data?: Data; error?: unknown }>;
  /** Reads afresh whether the change has arrived after all. Rejects when that can't be read. */
  lookUp: (args: Args) => Promise<{ hasArrived: boolean; data?: Data }>;
  /**
   * Tells the user, once, and does what follows. Not called after a logout; on a locked app it waits. While
   * `isHere` the caller is still in view: the page may say it itself, or lead on. Elsewhere only a toast is heard.
   */
  tell: (outcome: Outcome<Data>, isHere: boolean, args: Args) => void;
}

/**
 * One wish, one request, one true answer: tapped again while it runs, a change is not sent again; and when its
 * answer is lost, what the server holds decides. Lives in a component that outlasts the change.
 */
export const useChange = <Args, Data>(options: ChangeOptions<Args, Data>) => {
  const store = useAppStore();
  const isInView = usePageIsInView();
  const isHere = useRef(false);
  const running = useRef<Promise<Outcome<Data>>>(undefined);
  const [isBusy, setBusy] = useState(false);
  const [outcome, setOutcome] = useState<Outcome<Data>>();
  const latest = useRef(options);
  useEffect(() => {
    latest.current = options;
  });
  useEffect(() => {
    isHere.current = isInView;
    return () => {
      isHere.current = false;
    };
  }, [isInView]);

  const run = useCallback(
    async (args: Args) => {
      const isOpenForUser = untilUnlocked(store);
      const settle = async (): Promise<Outcome<Data>> => {
        // Nothing leaves a phone without a network.
        const wasOffline = !navigator.onLine;
        const { data, error } = await latest.current.send(args);
        if (!error) return { state: 'done', data };
        if (wasOffline || isRefusal(error)) return { state: 'refused', error };
        try {
          if (!(await isOpenForUser())) return { state: 'unknown' };
          const { hasArrived, data: held } = await latest.current.lookUp(args);
          return hasArrived ? { state: 'done', data: held } : { state: 'refused', error };
        } catch {
          return { state: 'unknown' };
        }
      };
      setBusy(true);
      setOutcome(undefined);
      const ended = await settle();
      const isHeard = await isOpenForUser();
      running.current = undefined;
      setBusy(false);
      setOutcome(ended);
      if (isHeard) latest.current.tell(ended, isHere.current, args);
      return ended;
    },
    [store],
  );
  /** Settles with the outcome, of the earlier call if one still runs. */
  const change = useCallback(
    (args: Args) => {
      running.current ??= run(args);
      return running.current;
    },
    [run],
  );
  const reset = useCallback(() => setOutcome(undefined), []);
  return { change, isBusy, outcome, reset };
};

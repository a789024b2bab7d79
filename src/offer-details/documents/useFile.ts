import { useEffect, useState } from 'react';
import { untilLoaded } from 'vox-design-system';
import type { AnsweredQuery } from '@/shell/ui/Answer';

/** How often a file is asked for before the user hears that it doesn't come. */
const TRIES = 3;

/** A file, which is asked for again when it gets lost. Loading ends with the signal. */
export const useFile = <Content>(
  load: (address: string, signal: AbortSignal) => Promise<Content>,
  address: string,
): AnsweredQuery<Content> => {
  const [data, setData] = useState<Content>();
  const [isError, setError] = useState(false);
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks at once
  useEffect(() => {
    const closing = new AbortController();
    const { signal } = closing;
    let failures = 0;
    const ask = async () => {
      signal.throwIfAborted();
      const content = await load(address, signal);
      signal.throwIfAborted();
      setData(() => content);
    };
    const onFailure = (error: unknown) => {
      signal.throwIfAborted();
      failures += 1;
      if (failures < TRIES) return;
      setError(true);
      // Without a connection it waits for the next one.
      if (navigator.onLine) throw error;
    };
    untilLoaded(ask, onFailure).catch((error) => {
      if (!signal.aborted) console.error('The file can not be shown', error);
    });
    return () => closing.abort();
  }, [load, address, attempt]);

  const refetch = () => {
    setError(false);
    setAttempt(attempt + 1);
  };
  return { data, isError, isFetching: !data && !isError, refetch };
};

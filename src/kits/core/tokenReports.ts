import { useLayoutEffect, useRef } from 'react';
import { type KitState, useKitStore } from './kitStore';

const running = new Set<Promise<unknown>>();

/** Settles when the app has stored the tokens that it was told of. */
export const allTokensReported = async () => {
  await Promise.all(running);
};

const track = (report: unknown) => {
  const settled = Promise.resolve(report)
    .catch((error) => console.error('The new tokens could not be stored', error))
    .finally(() => running.delete(settled));
  running.add(settled);
};

interface Handover<Tokens> {
  select: (state: KitState) => Tokens;
  /** Puts the app's own tokens into the kits' store. Runs again whenever the function changes. */
  takeOver: () => void;
  /** The app stores the tokens. Must not wait for a request: the lock on new tokens is held meanwhile. */
  onChangeTokens?: (tokens: Tokens) => void | Promise<void>;
}

/** Keeps the tokens of a kit and of the app the same, whichever side changes them. */
export const useTokenHandover = <Tokens extends { accessToken: string | null }>({
  select,
  takeOver,
  onChangeTokens,
}: Handover<Tokens>) => {
  const store = useKitStore();
  const latestReport = useRef(onChangeTokens);
  const isTakingOver = useRef(false);
  const lastSeen = useRef<string | null>(undefined);

  useLayoutEffect(() => {
    latestReport.current = onChangeTokens;
  });

  // Before the children's first requests.
  useLayoutEffect(() => {
    isTakingOver.current = true;
    takeOver();
    isTakingOver.current = false;
    lastSeen.current = select(store.getState()).accessToken;
  }, [takeOver, select, store]);

  useLayoutEffect(
    () =>
      store.subscribe(() => {
        const tokens = select(store.getState());
        if (isTakingOver.current || tokens.accessToken === lastSeen.current) return;
        lastSeen.current = tokens.accessToken;
        track(latestReport.current?.(tokens));
      }),
    [store, select],
  );
};

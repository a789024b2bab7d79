import type { AppStore, RootState } from './store';

/** Waits until the store is in a certain state, which it may be already. */
export const until = ({ getState, subscribe }: AppStore, isReached: (state: RootState) => boolean) =>
  new Promise<void>((resolve) => {
    let stop = () => {};
    const look = () => {
      if (!isReached(getState())) return;
      stop();
      resolve();
    };
    stop = subscribe(look);
    look();
  });

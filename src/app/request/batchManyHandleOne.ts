import type { Mutex } from 'async-mutex';
import { REQUEST_TIMEOUT } from './makeBaseQuery';

const LOCK = 'token-refresh';

/**
 * Windows of one browser share the stored tokens, and a refresh token may serve only once. Gives the function
 * that lets the next window in. A window that sleeps with the lock, or a browser without one, stops nobody.
 */
const enterAlone = () =>
  new Promise<() => void>((resolve) => {
    const enter = () => resolve(() => {});
    const { locks } = globalThis.navigator ?? {};
    if (!locks) return enter();
    locks
      .request(
        LOCK,
        { signal: AbortSignal.timeout(REQUEST_TIMEOUT) },
        () => new Promise<void>((leave) => resolve(leave)),
      )
      .catch(enter);
  });

/** Many requests may fail for want of a fresh token; the first one gets it, the others wait and repeat. */
export const batchManyHandleOne = async <Answer>({
  mutex,
  batchFn,
  shouldReauth,
  handlerFn,
}: {
  mutex: Mutex;
  batchFn: () => Promise<Answer>;
  shouldReauth: (result: Answer) => boolean;
  /** Runs alone, in all windows. */
  handlerFn: (result: Answer) => Promise<Answer>;
}): Promise<Answer> => {
  await mutex.waitForUnlock();
  const result = await batchFn();
  if (!shouldReauth(result)) return result;
  if (mutex.isLocked()) {
    await mutex.waitForUnlock();
    return batchFn();
  }
  return mutex.runExclusive(async () => {
    const leave = await enterAlone();
    try {
      return await handlerFn(result);
    } catch (error) {
      console.error(error);
      return result;
    } finally {
      leave();
    }
  });
};

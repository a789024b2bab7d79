/** In ms, before the second try; each further pause is longer by as much, up to the longest. */
const PAUSE = 500;
const LONGEST_PAUSE = 10_000;

/** Ends early when the network returns. */
const pause = (length: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      window.removeEventListener('online', end);
      resolve();
    };
    const timer = setTimeout(end, length);
    window.addEventListener('online', end);
  });

/**
 * Loads a file that the page needs. A weak connection loses single files: it is asked for again until it comes.
 * `onFailure` hears of each failed try, and may throw to give up.
 */
export const untilLoaded = async <Result>(
  load: () => Promise<Result>,
  onFailure: (error: unknown) => void = console.warn,
): Promise<Result> => {
  for (let length = PAUSE; ; length = Math.min(length + PAUSE, LONGEST_PAUSE)) {
    try {
      return await load();
    } catch (error) {
      onFailure(error);
    }
    await pause(length);
  }
};

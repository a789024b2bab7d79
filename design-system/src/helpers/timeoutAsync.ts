/**
 * Even at 0 it resolves in a later task, after pending microtasks.
 */
export const timeoutAsync = (milliseconds = 0) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, milliseconds);
  });

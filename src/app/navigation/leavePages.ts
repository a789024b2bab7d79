import { ENTRY_REACHED, getHistoryPaths, historyRef, readdressEntry } from './historyRef';

/** Until the browser has gone back. */
let isLeaving = false;

/**
 * Leaves all pages below `parent` that lie on each other, and that one itself, for the page at `path`, which chooses
 * its tab and view anew. Back leads on from there to what was open before them.
 */
export const leavePages = (parent: string, path: string) => {
  if (isLeaving) return;
  const paths = getHistoryPaths();
  const index = paths.length - 1;
  let first = index;
  while (paths[first - 1]?.startsWith(parent)) first -= 1;
  if (paths[first - 1] === path) first -= 1;
  if (first === index) {
    historyRef.current.replace(path, { direction: 'back' });
    return;
  }
  isLeaving = true;
  const arrive = () => {
    isLeaving = false;
    readdressEntry(path);
  };
  window.addEventListener(ENTRY_REACHED, arrive, { once: true });
  historyRef.current.go(first - index);
};

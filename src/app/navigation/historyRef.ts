import { type BrowserHistory, createBrowserHistory, type Location, parsePath, type To } from 'history';
import { SessionStorageService } from '@/app/storage/sessionStorageService';

/** What a navigation may carry: the direction in which its page change moves, and data for the page. */
export interface NavigationState {
  direction?: 'forward' | 'back';
  [key: string]: unknown;
}

const readIndex = () => (window.history.state as { idx?: unknown } | null)?.idx;

/** The position of the current entry among the app's own; the history library keeps it in the entry. */
export const historyIndex = (): number => {
  const index = readIndex();
  return Number.isInteger(index) ? (index as number) : 0;
};

/** The path of every entry up to the current one. */
export const historyPaths: (string | undefined)[] = [];

/** Keeps them for when the page is loaded anew, as phones do after a while in the background. */
const STORED_PATHS = 'historyPaths';

/** Where the way back that has just begun is to end. */
let destination: string | undefined;

/** The portal's addresses end in a slash, which no page of the app has in its path. */
export const withoutEndSlash = (pathname: string) => pathname.replace(/(.)\/+$/, '$1');

const toPagePath = (to: To): To => {
  const path = typeof to === 'string' ? parsePath(to) : to;
  return path.pathname ? { ...path, pathname: withoutEndSlash(path.pathname) } : path;
};

const createHistory = () => {
  // Heard before the library hears of the entry, and takes it as it is.
  window.addEventListener('popstate', () => {
    const { state } = window.history;
    // One of someone else, such as "#part" typed behind the address, comes after the one that was left.
    if (!Number.isInteger(readIndex())) {
      window.history.replaceState({ ...state, idx: historyPaths.length }, '');
    } else if (destination) {
      window.history.replaceState({ ...state, usr: null }, '', destination);
    }
  });
  const start = new URL(window.location.href);
  start.pathname = withoutEndSlash(start.pathname);
  if (start.href !== window.location.href) window.history.replaceState(window.history.state, '', start);
  const created = createBrowserHistory();
  const { push, replace } = created;
  created.push = (to, state) => push(toPagePath(to), state);
  created.replace = (to, state) => replace(toPagePath(to), state);
  const follow = ({ pathname }: Location) => {
    const index = historyIndex();
    historyPaths[index] = pathname;
    historyPaths.length = index + 1;
    SessionStorageService.set(STORED_PATHS, JSON.stringify(historyPaths));
    destination = undefined;
  };
  historyPaths.push(...JSON.parse(SessionStorageService.get(STORED_PATHS) ?? '[]'));
  follow(created.location);
  created.listen(({ location }) => follow(location));
  return created;
};

let history: BrowserHistory | undefined;

/** The app's one navigation history, also for code outside the component tree. */
export const historyRef = {
  get current(): BrowserHistory {
    history ??= createHistory();
    return history;
  },
};

/** One page back; from the first page to the start of the app. */
export const goBack = () => {
  if (historyIndex() > 0) historyRef.current.back();
  else historyRef.current.replace('/');
};

/**
 * Leaves all pages below `parent` that lie on each other, and that one itself, for the page at `path`, which chooses
 * its tab and view anew. Back leads on from there to what was open before them.
 */
export const leavePages = (parent: string, path: string) => {
  const { current } = historyRef;
  // Tapped again before the browser has gone back.
  if (destination) return;
  const index = historyIndex();
  let first = index;
  while (historyPaths[first - 1]?.startsWith(parent)) first -= 1;
  if (historyPaths[first - 1] === path) first -= 1;
  if (first === index) current.replace(path, { direction: 'back' });
  else {
    destination = path;
    current.go(first - index);
  }
};

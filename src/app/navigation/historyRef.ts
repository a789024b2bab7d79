import { type BrowserHistory, createBrowserHistory, parsePath, type To } from 'history';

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

/** The portal's addresses end in a slash, which no page of the app has in its path. */
export const withoutEndSlash = (pathname: string) => pathname.replace(/(.)\/+$/, '$1');

const toPagePath = (to: To): To => {
  const path = typeof to === 'string' ? parsePath(to) : to;
  return path.pathname ? { ...path, pathname: withoutEndSlash(path.pathname) } : path;
};

/** An entry of someone else, such as "#part" typed behind the address, comes after the one that was left. */
const createHistory = () => {
  let left = historyIndex();
  // Heard before the library hears of the entry: it would count on from nothing.
  window.addEventListener('popstate', () => {
    if (!Number.isInteger(readIndex())) {
      window.history.replaceState({ ...window.history.state, idx: left + 1 }, '');
    }
  });
  const start = new URL(window.location.href);
  start.pathname = withoutEndSlash(start.pathname);
  if (start.href !== window.location.href) window.history.replaceState(window.history.state, '', start);
  const created = createBrowserHistory();
  const { push, replace } = created;
  created.push = (to, state) => push(toPagePath(to), state);
  created.replace = (to, state) => replace(toPagePath(to), state);
  created.listen(() => {
    left = historyIndex();
  });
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

import {
  type BrowserHistory,
  createBrowserHistory,
  type Location,
  type Path,
  parsePath,
  type To,
} from 'history';
import { SessionStorageService } from '@/app/storage/sessionStorageService';

/** What a navigation may carry: the direction in which its page change moves, and data for the page. */
export interface NavigationState {
  direction?: 'forward' | 'back';
  [key: string]: unknown;
}

/** What the history library keeps in an entry of the browser's history. */
interface EntryState {
  idx?: unknown;
  usr?: { turn?: number } | null;
}

/** In place of the path of an entry that was made for a former user. */
const FORGOTTEN = '';

/** The path of every entry up to the current one. */
const paths: string[] = [];

/**
 * When the present user's time began. Each entry is marked with it, since none can be taken out of the history. It is
 * stored as "turn", for a page that goes on with a later version.
 */
let userSince = 0;

/** Both are kept for when the page is loaded anew, as phones do after a while in the background. */
const STORED_HISTORY = 'history';
const store = () => SessionStorageService.set(STORED_HISTORY, JSON.stringify({ turn: userSince, paths }));
const readStored = (): { turn: number; paths: string[] } =>
  JSON.parse(SessionStorageService.get(STORED_HISTORY) ?? '{"turn":0,"paths":[]}');

/** Whether the app starts in this window for the first time. */
export const isNewWindow = SessionStorageService.get(STORED_HISTORY) === null;

/** The paths that Back leads through, the current one last. */
export const getHistoryPaths = (): readonly string[] => paths.slice(paths.lastIndexOf(FORGOTTEN) + 1);

/** The position of the current entry among those of the present user. */
export const historyIndex = () => getHistoryPaths().length - 1;

const readEntry = () => window.history.state as EntryState | null;

/** Gives the browser's current entry another address, unnoticed by the pages. */
export const readdressEntry = (address: string) =>
  window.history.replaceState({ ...readEntry(), usr: { turn: userSince } }, '', address);

/** The event that the window has when the browser goes back or forward, before the history hears of it. */
export const ENTRY_REACHED = 'entryreached';

/** To be called before the history library hears of an entry that it comes to, and takes it as it is. */
const receiveEntry = (newIndex: number) => {
  const entry = readEntry();
  // One of someone else, such as "#part" typed behind the address, comes after the one that was left.
  if (!Number.isInteger(entry?.idx)) {
    window.history.replaceState({ ...entry, idx: newIndex, usr: { turn: userSince } }, '');
  } else if ((entry?.usr?.turn ?? 0) !== userSince) readdressEntry('/');
};

/** The portal's addresses end in a slash, which no page of the app has in its path. */
export const withoutEndSlash = (pathname: string) => pathname.replace(/(.)\/+$/, '$1');

const toPagePath = (to: To): Partial<Path> => {
  const path = typeof to === 'string' ? parsePath(to) : to;
  return path.pathname ? { ...path, pathname: withoutEndSlash(path.pathname) } : path;
};

const createHistory = () => {
  const stored = readStored();
  userSince = stored.turn;
  paths.push(...stored.paths);
  receiveEntry(0);
  window.addEventListener('popstate', () => {
    window.dispatchEvent(new Event(ENTRY_REACHED));
    receiveEntry(paths.length);
  });
  const start = new URL(window.location.href);
  start.pathname = withoutEndSlash(start.pathname);
  if (start.href !== window.location.href) window.history.replaceState(window.history.state, '', start);
  const created = createBrowserHistory();
  const { push, replace } = created;
  created.push = (to, state) => {
    const path = toPagePath(to);
    const { pathname } = window.location;
    // One entry a page, whatever its query is by now: after a second tap, Back would seem to do nothing.
    const isHere = new URL(path.pathname || pathname, window.location.origin).pathname === pathname;
    (isHere ? replace : push)(path, { ...(state as object), turn: userSince });
  };
  created.replace = (to, state) => replace(toPagePath(to), { ...(state as object), turn: userSince });
  const follow = ({ pathname }: Location) => {
    const index = readEntry()?.idx as number;
    paths[index] = pathname;
    paths.length = index + 1;
    store();
  };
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
 * For the next user of the app: Back and Forward lead to its start, in place of what was opened so far. What pages
 * remember of it until the app closes goes too.
 */
export const forgetHistory = (address = window.location.href) => {
  SessionStorageService.clear();
  userSince = Date.now();
  paths.fill(FORGOTTEN, 0, -1);
  readdressEntry(address);
  store();
};

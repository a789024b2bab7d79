import { type BrowserHistory, createBrowserHistory } from 'history';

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

/** An entry of someone else, such as "#part" typed behind the address, comes after the one that was left. */
const createHistory = () => {
  let left = historyIndex();
  // Heard before the library hears of the entry: it would count on from nothing.
  window.addEventListener('popstate', () => {
    if (!Number.isInteger(readIndex())) {
      window.history.replaceState({ ...window.history.state, idx: left + 1 }, '');
    }
  });
  const created = createBrowserHistory();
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

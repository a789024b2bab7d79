import { type BrowserHistory, createBrowserHistory } from 'history';

/** What a navigation may carry: the direction in which its page change moves, and data for the page. */
export interface NavigationState {
  direction?: 'forward' | 'back';
  [key: string]: unknown;
}

let history: BrowserHistory | undefined;

/** The app's one navigation history, also for code outside the component tree. */
export const historyRef = {
  get current(): BrowserHistory {
    history ??= createBrowserHistory();
    return history;
  },
};

/** The position of the current entry among the app's own; the history library keeps it in the entry. */
export const historyIndex = (): number => (window.history.state as { idx?: number } | null)?.idx ?? 0;

/** One page back; from the first page to the start of the app. */
export const goBack = () => {
  if (historyIndex() > 0) historyRef.current.back();
  else historyRef.current.replace('/');
};

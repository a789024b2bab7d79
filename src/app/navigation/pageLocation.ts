import type { Location } from 'history';
import { createContext, useContext, useSyncExternalStore } from 'react';
import { historyRef, type NavigationState } from './historyRef';

export type PageLocation = Omit<Location, 'state'> & { state: NavigationState | null };

/** Filled by the page stack, for everything inside a page. */
export const PageLocationContext = createContext<PageLocation | undefined>(undefined);

/** True inside a private page while the app is locked. */
export const PageIsHiddenContext = createContext(false);

const subscribe = (listener: () => void) => historyRef.current.listen(listener);

/** The location of the page in front, wherever it is asked. */
export const useCurrentLocation = () =>
  useSyncExternalStore(subscribe, () => historyRef.current.location as PageLocation);

/** Inside a page that page's own location, also while it lies in the background; elsewhere the current one. */
export const useAppLocation = (): PageLocation => {
  const current = useCurrentLocation();
  return useContext(PageLocationContext) ?? current;
};

/**
 * Whether the calling page is the one in front. Covered pages stay mounted and keep running their effects:
 * what navigates, speaks to the user or takes the back button asks this first.
 */
export const usePageIsInView = () => {
  const own = useContext(PageLocationContext);
  const isHidden = useContext(PageIsHiddenContext);
  const current = useCurrentLocation();
  return !isHidden && (!own || own.pathname === current.pathname);
};

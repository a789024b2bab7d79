/*
 * Tests hooks that depend on time, the phone's plugins or the address. Timeouts are faked, so a
 * test steps to the exact millisecond before and after a limit. Plugins are replaced by small
 * objects whose listeners the test calls itself. The query tests work on the real shared history
 * and session storage, which are put back after each test.
 */
import { Component, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { render, renderHook } from 'vitest-browser-react';
import { historyRef } from '@/app/navigation/historyRef';
import { type PageLocation, PageLocationContext } from '@/app/navigation/pageLocation';
import { simulateShell } from '@/app/platform/shell';
import { type AppStore, configureAppStore } from '@/app/store/store';
import { createSearchParams } from '../navigation/useQuery';
import { useQueryWithSessionStorageFallback } from '../navigation/useQueryWithFallback';
import { useIsShowingKeyboard } from './keyboard';
import { LoadingWaitGroupProvider, useIsLoadingWaitGroup } from './loadingWaitGroup';
import { useNetworkStatusAlert } from './networkStatus';

const startPath = location.pathname + location.search;

/** Renders hooks, and lets the time go on, until nothing more happens. */
const pass = (duration: number) => vi.advanceTimersByTimeAsync(duration);

beforeEach(() => {
  // Only these two are faked: intervals, animation frames and promises go on as usual.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});

afterEach(() => {
  vi.useRealTimers();
  simulateShell();
  sessionStorage.clear();
  // Some tests push other pages into the shared history, so the next test would start at the wrong
  // address.
  historyRef.current.replace(startPath);
});

// The settle time of 500 ms counts from the moment the last block is ready. The rerender at 300 ms
// starts it, so 499 ms later both still wait, and one more ms shows both.
it('shows the blocks of a page together, and for good', async () => {
  const { result, rerender, act } = await renderHook(
    (isLoading = true) => ({ one: useIsLoadingWaitGroup(isLoading), other: useIsLoadingWaitGroup(false) }),
    { wrapper: LoadingWaitGroupProvider, initialProps: true },
  );
  await act(() => pass(300));
  await rerender(false);
  await act(() => pass(499));
  expect(result.current).toEqual({ one: true, other: true });
  await act(() => pass(1));
  expect(result.current).toEqual({ one: false, other: false });
  // The group never goes back to loading, even when a member does.
  await rerender(true);
  expect(result.current.one).toBe(false);
});

/**
 * Reports loading for as long as it is mounted and renders nothing, since both false and null draw
 * nothing.
 */
const LoadingBlock = () => useIsLoadingWaitGroup(true) && null;
const Page = ({ children }: { children?: ReactNode }) => (
  <>
    {useIsLoadingWaitGroup(false) ? 'Placeholder' : 'Content'}
    {children}
  </>
);

it('does not wait for a block that went away while it was loading', async () => {
  const renderPage = (block?: ReactNode) => (
    <LoadingWaitGroupProvider>
      <Page>{block}</Page>
    </LoadingWaitGroupProvider>
  );
  const { container, rerender } = await render(renderPage(<LoadingBlock />));
  await pass(1000);
  expect(container.textContent).toBe('Placeholder');
  // Unmounting the block reports it as no longer loading, which starts the settle time of 500 ms.
  await rerender(renderPage());
  await pass(500);
  await expect.poll(() => container.textContent).toBe('Content');
});

it('ignores a keyboard that hides again within the delay', async () => {
  // Holds the listener that the hook registers for each event, so that the test can play the
  // keyboard.
  const listeners = new Map<string, () => void>();
  const addListener = async (event: string, listener: () => void) => {
    listeners.set(event, listener);
    return { remove: async () => {} };
  };
  simulateShell({ platform: 'ios', plugins: { Keyboard: { addListener } } });
  const { result, act } = await renderHook(() => useIsShowingKeyboard({ delayShow: 200 }));
  const change = (event: string, duration: number) =>
    act(async () => {
      listeners.get(event)?.();
      await pass(duration);
    });
  await change('keyboardWillShow', 199);
  // Hiding at 199 ms clears the timer of 200 ms. The 500 ms after it would bring out a timer that
  // was left running.
  await change('keyboardWillHide', 500);
  expect(result.current).toBe(false);
  await change('keyboardWillShow', 200);
  expect(result.current).toBe(true);
  await change('keyboardWillHide', 0);
  expect(result.current).toBe(false);
});

it('announces a longer loss of the network, and the return after it', async () => {
  // Does nothing until the hook subscribes; from then on it is the hook's own listener.
  let report = (_status: { connected: boolean }) => {};
  const plugin = {
    getStatus: async () => ({ connected: true }),
    addListener: async (_event: string, listener: typeof report) => {
      report = listener;
      return { remove: async () => {} };
    },
  };
  simulateShell({ platform: 'android', plugins: { Network: plugin } });
  const store: AppStore = configureAppStore();
  const { act } = await renderHook(useNetworkStatusAlert, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const change = (connected: boolean, duration: number) =>
    act(async () => {
      report({ connected });
      await pass(duration);
    });
  // Lets the promises of the first status and the subscription settle before any change is
  // reported.
  await act(() => pass(0));

  // A loss of 3000 ms stays under the patience of 5000 ms, so the return cancels the announcement
  // and is not announced either.
  await change(false, 3000);
  await change(true, 6000);
  expect(store.getState().toast.alert).toBe(false);

  await act(async () => {
    // Both reports arrive without a render between them, so the hook can't rely on state to know
    // that a loss is pending.
    for (const connected of [false, true]) report({ connected });
    await pass(6000);
  });
  expect(store.getState().toast.alert).toBe(false);
  // Exactly the patience: the loss is announced now, and therefore the return below is too, at
  // once.
  await change(false, 5000);
  expect(store.getState().toast).toMatchObject({ type: 'error', duration: 8000 });
  await change(true, 0);
  expect(store.getState().toast).toMatchObject({ type: 'success', duration: 4000 });
});

// A list gives its key once for each value, and no source gives an empty query.
it('makes a query of any source', () => {
  expect(String(createSearchParams({ type: ['huur', 'koop'], kamers: '3' }))).toBe(
    'type=huur&type=koop&kamers=3',
  );
  expect(String(createSearchParams([['a', 'b']]))).toBe('a=b');
  expect(String(createSearchParams())).toBe('');
});

const useTab = (values = ['aanbod', 'kaart'], path = '/offers') =>
  useQueryWithSessionStorageFallback('tab', 'aanbod', values, path, 'OffersPage.tab');

it('keeps the choice of a page in its address and remembers it', async () => {
  // The address has no tab, so the remembered one is used and added beside the existing sort.
  sessionStorage.setItem('OffersPage.tab', 'kaart');
  historyRef.current.push('/offers?sort=prijs');
  const { result, act } = await renderHook(() => useTab());
  expect(result.current).toBe('kaart');
  expect(historyRef.current.location.search).toBe('?sort=prijs&tab=kaart');

  // A value outside the list gives way to the default, which replaces it in the address and in the
  // storage.
  await act(() => historyRef.current.replace('/offers?tab=onbekend'));
  expect(result.current).toBe('aanbod');
  expect(historyRef.current.location.search).toBe('?tab=aanbod');
  expect(sessionStorage.getItem('OffersPage.tab')).toBe('aanbod');

  // On another path the hook leaves the address alone and keeps its last choice.
  await act(() => historyRef.current.push('/profile'));
  expect(historyRef.current.location.search).toBe('');
  expect(result.current).toBe('aanbod');
});

it('makes up for a choice that a page could not put into its address while it was covered', async () => {
  historyRef.current.push('/track-reactions');
  // The page believes it is at /offers while the history is elsewhere, as for a page that lies
  // under another.
  const offers = { ...historyRef.current.location, pathname: '/offers', search: '' } as PageLocation;
  const { result, act } = await renderHook(() => useTab(), {
    wrapper: ({ children }) => <PageLocationContext value={offers}>{children}</PageLocationContext>,
  });
  expect(historyRef.current.location.search).toBe('');
  await act(() => historyRef.current.push('/offers'));
  expect(historyRef.current.location.search).toBe('?tab=aanbod');
  // The context still holds the location without a tab, so only the address has changed.
  expect(result.current).toBe(null);
});

/**
 * Shows the message of an error thrown while rendering, so that a test can read it from the page.
 */
class Boundary extends Component<{ children: ReactNode }> {
  override state = { message: '' };
  static getDerivedStateFromError = ({ message }: Error) => ({ message });
  override render = () => this.state.message || this.props.children;
}

it('refuses a choice without a valid default', async () => {
  // React logs errors that a boundary catches, which would clutter the test output.
  vi.spyOn(console, 'error').mockReturnValue();
  historyRef.current.push('/offers?tab=onbekend');
  await renderHook(() => useTab(['kaart', 'lijst']), { wrapper: Boundary });
  expect(document.body.textContent).toContain(
    'List of possible values kaart,lijst for query parameter tab do not contain default value aanbod',
  );
});

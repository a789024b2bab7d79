/*
 * Runs the rating hook in a real browser against a simulated phone, with counts restored from
 * secure storage.
 */
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, expect, it, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { simulateShell } from '@/app/platform/shell';
import { simulatedSecureStore } from '@/app/platform/simulatedSecureStore';
import { ratingIncrementActionCount } from './sections/rating';
import { configureAppStore } from './store';
import { useAppRating } from './useAppRating';

afterEach(() => simulateShell());

it('asks for a review at the chosen counts only, restarts included', async () => {
  const requestReview = vi.fn(async () => {});
  // Both counts start at 9, so restoring them leaves nothing to judge: 9 <= 9 ends the effect
  // early.
  const secure = simulatedSecureStore({ RATING_ACTION_COUNT: '9', RATING_LAST_CHECK: '9' });
  simulateShell({
    platform: 'android',
    plugins: {
      SecureStoragePlugin: secure.plugin,
      InAppReview: { requestReview },
      FirebaseAnalytics: { logEvent: async () => {} },
    },
  });
  const store = configureAppStore();
  const { act } = await renderHook(() => useAppRating([10, 25]), {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  });
  // Restoring is asynchronous, so the test polls until the stored count has arrived.
  await expect.poll(() => store.getState().rating.actionCount).toBe(9);
  expect(requestReview).not.toHaveBeenCalled();

  // Count 10 is a threshold and asks once; 11 is none, so the total stays at one while lastCheck
  // still moves on.
  for (const count of [10, 11]) {
    await act(async () => {
      store.dispatch(ratingIncrementActionCount());
    });
    expect(store.getState().rating).toEqual({ actionCount: count, lastCheck: count });
    expect(requestReview).toHaveBeenCalledTimes(1);
  }
  expect(secure.values).toMatchObject({ RATING_ACTION_COUNT: '11', RATING_LAST_CHECK: '11' });
});

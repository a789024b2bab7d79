/*
 * Runs useIdleTimer in a browser with a fake clock: the tests render the hook, move the time on,
 * with or without input on the document, and count the calls of its listeners.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { useIdleTimer } from './useIdleTimer';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

test('reports a user who does nothing once, and again only after a new start', async () => {
  const onIdle = vi.fn();
  const { result } = await renderHook(() => useIdleTimer(1000, { onIdle }));
  vi.advanceTimersByTime(900);
  // The key at 900 ms moves the end from 1000 to 1900.
  document.dispatchEvent(new Event('keydown'));
  vi.advanceTimersByTime(900);
  expect(onIdle).not.toHaveBeenCalled();
  vi.advanceTimersByTime(100);
  expect(onIdle).toHaveBeenCalledTimes(1);
  document.dispatchEvent(new Event('keydown'));
  vi.advanceTimersByTime(5000);
  expect(onIdle).toHaveBeenCalledTimes(1);
  result.current();
  vi.advanceTimersByTime(1000);
  expect(onIdle).toHaveBeenCalledTimes(2);
  // Counted from 600 ms ago, 400 of the 1000 are left.
  result.current(Date.now() - 600);
  vi.advanceTimersByTime(400);
  expect(onIdle).toHaveBeenCalledTimes(3);
});

test('reports it also when the clock was set back', async () => {
  const onIdle = vi.fn();
  await renderHook(() => useIdleTimer(1000, { onIdle }));
  // The first timeout finds the last activity in the future, sets it to now and waits another 1000
  // ms.
  vi.setSystemTime(Date.now() - 60 * 86_400_000);
  vi.advanceTimersByTime(2000);
  expect(onIdle).toHaveBeenCalledTimes(1);
});

test('tells now and then that the user is busy', async () => {
  const onActivity = vi.fn();
  await renderHook(() => useIdleTimer(600_000, { onIdle: vi.fn(), onActivity }));
  for (let second = 0; second < 100; second += 1) {
    document.dispatchEvent(new Event('touchmove'));
    vi.advanceTimersByTime(1000);
  }
  // Input comes once a second, and the reports fall at 30, 60 and 90 seconds.
  expect(onActivity).toHaveBeenCalledTimes(3);
});

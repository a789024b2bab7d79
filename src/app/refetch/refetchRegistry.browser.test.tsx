/*
 * Tests the registry through a small page hook that registers its functions and reads the context
 * in one component. The provider comes in as wrapper; without it the hook falls back to the
 * default context, which registers nothing.
 */
import { expect, test, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { type Refetch, RefetchProvider, useRefetch, useRegisterRefetch } from './refetchRegistry';

const usePage = ({ refetches = [] as Refetch[], skip = false } = {}) => {
  // A missing function falls back to the first, so a test that gives one has it registered three
  // times. Each registration has to count by itself.
  const [first = () => {}, second = first, third = first] = refetches;
  useRegisterRefetch(first, skip);
  useRegisterRefetch(second, skip);
  useRegisterRefetch(third, skip);
  return useRefetch();
};

test('refetches everything, waits for the slowest and then tells of the first failure', async () => {
  let finish = () => {};
  const slow = vi.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  // Throws at once instead of giving a rejected promise, and comes first: the two behind it must
  // start all the same.
  const broken = vi.fn(() => {
    throw new Error('not started');
  });
  const quick = vi.fn();
  const { result } = await renderHook(() => usePage({ refetches: [broken, slow, quick] }), {
    wrapper: RefetchProvider,
  });
  const settled = vi.fn();
  const all = result.current.refetchAll().finally(settled);
  // The rejection is only expected further down; without a handler by then it could count as
  // unhandled and fail the run.
  all.catch(() => {});
  expect(quick).toHaveBeenCalledOnce();
  await Promise.resolve();
  expect(settled).not.toHaveBeenCalled();
  finish();
  await expect(all).rejects.toThrow('not started');
});

test('what is skipped is not part of it', async () => {
  const refetch = vi.fn();
  const { result, rerender } = await renderHook(
    (props?: { skip: boolean }) => usePage({ refetches: [refetch], ...props }),
    { wrapper: RefetchProvider, initialProps: { skip: true } },
  );
  expect(result.current.hasRefetch).toBe(false);
  await result.current.refetchAll();
  expect(refetch).not.toHaveBeenCalled();
  await rerender({ skip: false });
  expect(result.current.hasRefetch).toBe(true);
  // All three registrations have to go before the flag turns false again.
  await rerender({ skip: true });
  expect(result.current.hasRefetch).toBe(false);
});

test('without a page there is nothing to refetch', async () => {
  const { result } = await renderHook(() => usePage());
  expect(result.current.hasRefetch).toBe(false);
  await expect(result.current.refetchAll()).resolves.toBeUndefined();
});

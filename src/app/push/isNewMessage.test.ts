import { afterEach, beforeEach, expect, it, vi } from 'vitest';

beforeEach(() => {
  const stored = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, text: string) => stored.set(key, text),
  });
});

afterEach(() => {
  vi.unstubAllGlobals();
});

/** The app on the same phone, made anew. */
const start = async () => {
  vi.resetModules();
  const { isNewMessage } = await import('./isNewMessage');
  return (id: string, isTap = true) => isNewMessage({ id, data: {} }, isTap);
};

it('counts a tap once, also when the phone hands it over again after others', async () => {
  const isNew = await start();
  expect([isNew('opened the app'), isNew('later')]).toEqual([true, true]);
  const isNewAfterwards = await start();
  expect([isNewAfterwards('opened the app'), isNewAfterwards('next')]).toEqual([false, true]);
  const isNewAtLast = await start();
  expect(isNewAtLast('opened the app')).toBe(false);
});

it('counts a message that is tapped while the app shows it once, and after a restart anew', async () => {
  const isNew = await start();
  expect([isNew('shown', false), isNew('shown')]).toEqual([true, false]);
  // A tap right after the unlock overtakes what still waits for it.
  expect([isNew('overtaken'), isNew('overtaken', false)]).toEqual([true, false]);
  // The user may not have read it there.
  const isNewAfterwards = await start();
  expect(isNewAfterwards('shown')).toBe(true);
});

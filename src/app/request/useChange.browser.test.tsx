/*
 * Drives the useChange hook in a real browser, against a real store but with send, lookUp and tell
 * as mocks. Before each test a user is logged in with a valid session. A test starts a change,
 * alters the session, network or page if its case needs that, and then settles the pending request
 * itself through answer. What counts is the outcome the promise gives and what tell was called
 * with.
 */
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, expect, it, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { userSetTokens } from '@/app/session/userSlice';
import { setValidSession } from '@/app/store/sections/session';
import { type AppStore, configureAppStore } from '@/app/store/store';
import { useChange } from './useChange';

/**
 * Shaped like a JWT, but only the middle part has content: the subject in base64. Two tokens thus
 * differ in nothing but their user.
 */
const tokenOf = (subject: string) => `a.${btoa(JSON.stringify({ sub: subject }))}.c`;
const refusal = { status: 409, data: { message: 'Too late' } };
const lost = { status: 'FETCH_ERROR', error: 'TypeError: Failed to fetch' };

type Result = { data?: string; error?: unknown };

let store: AppStore;
/**
 * Set anew by each call of send, so a test must call change before answer, and answer settles the
 * latest request only.
 */
let answer: (result: Result) => void;
const send = vi.fn(() => new Promise<Result>((resolve) => (answer = resolve)));
const lookUp = vi.fn(async (): Promise<{ hasArrived: boolean; data?: string }> => ({ hasArrived: false }));
const tell = vi.fn();

const render = () =>
  renderHook(() => useChange<string, string>({ send, lookUp, tell }), {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  });

beforeEach(() => {
  // Forgets the recorded calls, which the expectations of exactly one call rely on. Clearing by
  // itself leaves implementations in place.
  vi.clearAllMocks();
  store = configureAppStore();
  store.dispatch(userSetTokens(tokenOf('zoekende:7'), 'refresh'));
  store.dispatch(setValidSession(true));
});

it('is sent once, however often it is asked for while it runs', async () => {
  const { result, act } = await render();
  const { change } = result.current;
  // Both calls come before any answer, so the second finds the promise in running and gets that
  // same one. One answer then settles both.
  const outcomes = Promise.all([change('home'), change('home')]);
  await act(async () => answer({ data: 'placed' }));
  expect(await outcomes).toEqual([
    { state: 'done', data: 'placed' },
    { state: 'done', data: 'placed' },
  ]);
  expect(send).toHaveBeenCalledOnce();
  expect(tell).toHaveBeenCalledExactlyOnceWith({ state: 'done', data: 'placed' }, true, 'home');
  expect(result.current).toMatchObject({ isBusy: false, outcome: { state: 'done' } });

  // The finished run has cleared running, so this is a new wish. send is reached before the first
  // await in run, which is why the count can be checked at once.
  change('other');
  expect(send).toHaveBeenCalledTimes(2);
});

// In the first row lookUp would say the change arrived, yet the outcome is refused: a 409 is final
// and is not looked up. A 504 leaves the matter open, so there lookUp decides, even without data.
// When lookUp itself rejects, the outcome is unknown and carries no error.
it.each<[string, unknown, () => ReturnType<typeof lookUp>, object]>([
  ['a refusal', refusal, async () => ({ hasArrived: true }), { state: 'refused', error: refusal }],
  [
    'no answer, though it was stored',
    lost,
    async () => ({ hasArrived: true, data: 'held' }),
    { state: 'done', data: 'held' },
  ],
  [
    'a failing server, though it was stored',
    { status: 504 },
    async () => ({ hasArrived: true }),
    { state: 'done', data: undefined },
  ],
  ['no answer, and not stored', lost, async () => ({ hasArrived: false }), { state: 'refused', error: lost }],
  ['no answer to anything', lost, () => Promise.reject(lost), { state: 'unknown' }],
])('ends as the server holds it: %s', async (_, error, held, outcome) => {
  lookUp.mockImplementation(held);
  const { result, act } = await render();
  const ended = result.current.change('home');
  await act(async () => answer({ error }));
  expect(await ended).toEqual(outcome);
  expect(tell).toHaveBeenCalledExactlyOnceWith(outcome, true, 'home');
});

it('has not arrived from a phone without a network', async () => {
  // Must precede the change, as the hook reads onLine just before it sends. The same lost error
  // leads to a lookup when the phone is online.
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  const { result, act } = await render();
  const ended = result.current.change('home');
  await act(async () => answer({ error: lost }));
  expect(await ended).toEqual({ state: 'refused', error: lost });
  expect(lookUp).not.toHaveBeenCalled();
});

it('tells a user who has gone on that the page is no longer there to say it', async () => {
  const { result, unmount } = await render();
  const ended = result.current.change('home');
  // Unmounting runs the effect's cleanup, which turns isHere to false, but the run itself goes on.
  // That is why tell is still called, with false as its second argument.
  await unmount();
  answer({ data: 'placed' });
  await ended;
  expect(tell).toHaveBeenCalledExactlyOnceWith({ state: 'done', data: 'placed' }, false, 'home');
});

it('waits with its news until the app is unlocked', async () => {
  const { result, act } = await render();
  const ended = result.current.change('home');
  // The change began unlocked and is locked while its request is under way. The lost answer then
  // leaves it waiting ahead of lookUp, until the session is valid again.
  store.dispatch(setValidSession(false));
  await act(async () => answer({ error: lost }));
  expect(lookUp).not.toHaveBeenCalled();
  await act(async () => store.dispatch(setValidSession(true)));
  await ended;
  expect(lookUp).toHaveBeenCalledOnce();
  expect(tell).toHaveBeenCalledOnce();
});

it.each([
  ['nobody', null],
  ['somebody else', tokenOf('zoekende:8')],
])('is silent once %s is logged in', async (_, token) => {
  const { result, act } = await render();
  const ended = result.current.change('home');
  await act(async () => store.dispatch(userSetTokens(token, token)));
  await act(async () => answer({ data: 'placed' }));
  // The promise still settles for its caller. Without waiting for it, a tell that came late would
  // go unnoticed.
  await ended;
  expect(tell).not.toHaveBeenCalled();
});

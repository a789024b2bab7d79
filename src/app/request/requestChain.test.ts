/*
 * Runs the real chain of base queries against a stubbed fetch, with a real store and a simulated
 * phone. Each test sets how the token endpoint and the other endpoints answer, sends requests
 * through the whole chain, and then looks at the results, the requests that went out, the store
 * and the secure storage. Timers are faked, so a test must advance them before a retry or a
 * delayed message can happen. All made-up tokens contain the same word, by which the cleanup after
 * each test finds any that were logged.
 */
import { inspect } from 'node:util';
import type { BaseQueryApi, FetchArgs } from '@reduxjs/toolkit/query';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { simulateShell } from '@/app/platform/shell';
import { simulatedSecureStore } from '@/app/platform/simulatedSecureStore';
import { SessionService } from '@/app/session/sessionService';
import { userLogout, userSaveTokens, userSetTokens } from '@/app/session/userSlice';
import { setValidSession } from '@/app/store/sections/session';
import { type AppStore, configureAppStore } from '@/app/store/store';
import { baseQueryWithReauth } from './baseQueryWithReauth';
import { makeBaseQuery, type RequestOptions } from './makeBaseQuery';
import { staggeredBaseQuery } from './staggeredBaseQuery';

const json = (body: unknown, status = 200) => new Response(JSON.stringify(body), { status });

let store: AppStore;
let secure: ReturnType<typeof simulatedSecureStore>;
let requests: Request[];
/** Answers the call for new tokens. */
let refresh: (request: Request) => Response | Promise<Response>;
/** Answers everything else. */
let answer: (request: Request) => Response | Promise<Response>;

/** A connection that died without a word. */
const never = ({ signal }: Request) =>
  new Promise<Response>((_, reject) => signal.addEventListener('abort', () => reject(signal.reason)));

const pathsAsked = () => requests.map(({ url }) => new URL(url).pathname);
const user = () => store.getState().user;

/**
 * The retries lie outermost, around the token replacement, which lies around the plain request.
 * The last argument names the statuses that are not worth a retry; a 401 is among them because the
 * inner layer has dealt with it by then.
 */
const query = staggeredBaseQuery(
  baseQueryWithReauth(makeBaseQuery({ getBaseUrl: () => 'https://back-end.example.org/v1' }), {
    getFetchArgs: (token) => ({ url: '/oauth/token', method: 'POST', body: { refresh_token: token } }),
    mapData: (data) => {
      // An answer without tokens becomes nulls, which the chain takes for the end of the login.
      const { access_token = null, refresh_token = null } = data as Record<string, string>;
      return { authToken: access_token, refreshToken: refresh_token };
    },
    shouldReauth: ({ error }) => error?.status === 401,
    onError: ({ dispatch }) => dispatch(userLogout()),
  }),
  ({ status }) => [401, 403, 422].includes(Number(status)),
);

const ask = async (args: string | FetchArgs, options: RequestOptions = {}, type = 'query') => {
  // The store brings the dispatch and getState that the chain uses. The signal is never aborted,
  // so a request can only end by its answer, a failure or the timeout.
  const api = { ...store, type, endpoint: 'test', signal: new AbortController().signal };
  return query(args, api as unknown as BaseQueryApi, options);
};

beforeEach(async () => {
  // Only these two are faked; promises go on by themselves, so a test without waiting times needs
  // no advancing.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  secure = simulatedSecureStore();
  simulateShell({
    platform: 'android',
    plugins: {
      SecureStoragePlugin: secure.plugin,
      FirebaseAnalytics: { logEvent: async () => {} },
      FirebaseCrashlytics: { recordException: async () => {} },
    },
  });
  store = configureAppStore();
  SessionService.init(store);
  await SessionService.activateSession();
  // Puts the tokens into the store and the secure storage alike. The old one is refused by the
  // default answer below, so a plain request starts with a 401 and leads to a refresh.
  await store.dispatch(userSaveTokens('secret-old', 'secret-refresh'));
  await SessionService.isValid();

  requests = [];
  refresh = () => json({ access_token: 'secret-new', refresh_token: 'secret-next' });
  answer = ({ headers }) =>
    headers.get('Authorization') === 'Bearer secret-new' ? json('home') : json({ message: 'expired' }, 401);
  // Records the request before it is answered, so one that never gets an answer counts too. Both
  // handlers are looked up at each call, so a test can swap them halfway.
  vi.stubGlobal('fetch', async (request: Request) => {
    requests.push(request);
    return request.url.endsWith('/oauth/token') ? refresh(request) : answer(request);
  });
  for (const method of ['error', 'warn', 'info', 'log'] as const) {
    vi.spyOn(console, method).mockImplementation(() => {});
  }
});

afterEach(() => {
  const written = [console.error, console.warn, console.info, console.log].map(
    (write) => vi.mocked(write).mock.calls,
  );
  // By default inspect stops after a few levels, and a token deep inside a logged request would go
  // unnoticed.
  expect(inspect(written, { depth: 20 })).not.toContain('secret');
  vi.useRealTimers();
  vi.unstubAllGlobals();
  simulateShell();
});

describe('an expired token', () => {
  it('is replaced once for all requests that notice it', async () => {
    const results = await Promise.all(['/a', '/b', '/c', '/d'].map((path) => ask(path)));

    expect(results.map(({ data }) => data)).toEqual(['home', 'home', 'home', 'home']);
    expect(pathsAsked().filter((path) => path === '/v1/oauth/token')).toHaveLength(1);
    // Four refused requests, one call for tokens and four repeats.
    expect(requests).toHaveLength(9);
    expect(user()).toMatchObject({ token: 'secret-new', refreshToken: 'secret-next' });
    // The storage holds URL-encoded JSON: %22 is the quotation mark around the text.
    expect(secure.values).toMatchObject({
      AUTH_TOKEN: '%22secret-new%22',
      REFRESH_TOKEN: '%22secret-next%22',
    });
  });

  it('holds back requests that start while it is replaced', async () => {
    let send = (_: Response) => {};
    refresh = () => new Promise((resolve) => (send = resolve));
    const first = ask('/a');
    // The second request is the call for tokens, so from here on the mutex is held.
    await expect.poll(() => requests).toHaveLength(2);
    const second = ask('/b');
    await vi.advanceTimersByTimeAsync(1000);
    expect(requests).toHaveLength(2);

    send(json({ access_token: 'secret-new', refresh_token: 'secret-next' }));
    expect(await Promise.all([first, second])).toMatchObject([{ data: 'home' }, { data: 'home' }]);
    // The lock also covers the repeat of the first request, which is why the second path comes
    // last, and goes out just once, with the new token.
    expect(pathsAsked()).toEqual(['/v1/a', '/v1/oauth/token', '/v1/a', '/v1/b']);
  });

  // The last column tells whether the session ends. A 4xx does that, except 408 and 429. A page
  // that can't be parsed is judged by its original status, here 200, 502 or 408, and a lost
  // connection has no number at all. An answer without tokens is no error, yet ends the session
  // too.
  it.each<[string, () => Response, boolean]>([
    [
      'no connection',
      () => {
        throw new TypeError('Failed to fetch');
      },
      false,
    ],
    ['a page of something in between', () => new Response('<html>'), false],
    ['a failing server', () => json({}, 503), false],
    ['a failing gateway', () => new Response('<html>', { status: 502 }), false],
    ['a busy gateway', () => json({}, 429), false],
    ['a gateway that has waited too long', () => new Response('<html>', { status: 408 }), false],
    ['a refusal', () => json({ message: 'invalid_grant' }, 400), true],
    ['an answer without tokens', () => json({}), true],
  ])('ends the session only when the login is over: %s', async (_, outcome, isLoggedOut) => {
    refresh = outcome;
    // Whatever becomes of the refresh, the caller gets the failure of its own request, not that of
    // the token call.
    expect(await ask('/a')).toMatchObject({ error: { status: 401, data: { message: 'expired' } } });

    expect(user()).toMatchObject({ isLoggingOut: isLoggedOut, token: 'secret-old' });
    expect(store.getState().error.hasError).toBe(false);
    // The request and one call for tokens: neither is tried again.
    expect(requests).toHaveLength(2);
    // The message appears 250 ms after the logout, so it must still be absent one millisecond
    // earlier.
    await vi.advanceTimersByTimeAsync(249);
    expect(store.getState().toast.alert).toBe(false);
    await vi.advanceTimersByTimeAsync(1);
    expect(store.getState().toast.alert).toBe(isLoggedOut);
  });

  it('takes none of the waiting requests along without a token when the login is over', async () => {
    let send = (_: Response) => {};
    refresh = () => new Promise((resolve) => (send = resolve));
    const asked = Promise.all([ask('/a'), ask('/b')]);
    await expect.poll(() => pathsAsked()).toContain('/v1/oauth/token');
    // Starts while the call for tokens is still open. The second request has had its 401 by then
    // and waits to be repeated; once the logout has begun, neither may go out.
    const late = ask('/c');
    send(json({ message: 'invalid_grant' }, 400));
    await vi.runAllTimersAsync();
    expect(await asked).toMatchObject([{ error: { status: 401 } }, { error: { status: 'CUSTOM_ERROR' } }]);
    expect(await late).toMatchObject({ error: { status: 'CUSTOM_ERROR' } });
    expect(pathsAsked()).toEqual(['/v1/a', '/v1/b', '/v1/oauth/token']);
  });

  it('ends the session when there is nothing to replace it with', async () => {
    await store.dispatch(userSaveTokens(null, null));
    // Leaves a token in the store but no refresh token there or in the storage, so the chain has
    // nothing to send to the token endpoint.
    store.dispatch(userSetTokens('secret-old', null));
    await SessionService.activateSession();
    await ask('/a');
    expect(pathsAsked()).toEqual(['/v1/a']);
    expect(user().isLoggingOut).toBe(true);
  });

  it('ends no session when the login that the request was sent with is gone already', async () => {
    answer = async () => {
      // The login goes while the request is under way. With both tokens gone, the 401 is handed
      // back without starting a logout.
      await store.dispatch(userSaveTokens(null, null));
      return json({ message: 'expired' }, 401);
    };
    expect(await ask('/a')).toMatchObject({ error: { status: 401 } });
    expect(user().isLoggingOut).toBe(false);
  });

  it('holds up no other request for good when no new one comes', async () => {
    refresh = never;
    const first = ask('/a');
    await expect.poll(() => requests).toHaveLength(2);
    // The open call keeps the handler that never answers; only the next one gets tokens. When the
    // first times out, its request gets its 401 back and the lock is freed, so the second request
    // can do a refresh of its own.
    refresh = () => json({ access_token: 'secret-new', refresh_token: 'secret-next' });
    const second = ask('/b');
    await vi.runAllTimersAsync();
    expect(await first).toMatchObject({ error: { status: 401 } });
    expect(await second).toMatchObject({ data: 'home' });
  });

  it('stays off the phone until the user has an access code', async () => {
    // Empties store and storage first; the next line then fills the store alone, as it is before
    // there is an access code. The refresh has to keep to that, so the storage still holds the
    // text "null" at the end.
    await store.dispatch(userSaveTokens(null, null));
    store.dispatch(userSetTokens('secret-old', 'secret-refresh'));
    await SessionService.activateSession();
    expect(await ask('/a')).toMatchObject({ data: 'home' });
    expect(user()).toMatchObject({ token: 'secret-new', refreshToken: 'secret-next' });
    expect(secure.values).toMatchObject({ AUTH_TOKEN: 'null', REFRESH_TOKEN: 'null' });
  });

  it('is not replaced any more when the user has logged out meanwhile', async () => {
    refresh = async () => {
      // By the time the tokens arrive, the store no longer holds the token that failed. The chain
      // compares the two and drops the new ones, or the user would be logged in again.
      await store.dispatch(userSaveTokens(null, null));
      return json({ access_token: 'secret-new', refresh_token: 'secret-next' });
    };
    expect(await ask('/a')).toMatchObject({ error: { status: 401 } });
    expect(user().token).toBeNull();
    expect(secure.values).toMatchObject({ AUTH_TOKEN: 'null', REFRESH_TOKEN: 'null' });
  });
});

describe('a failing request', () => {
  // Six is the first attempt plus the usual five retries. With maxRetries at 0 only the first
  // attempt is left, though a 500 is otherwise worth repeating.
  it.each<[string, number, RequestOptions, number]>([
    ['is tried six times', 404, {}, 6],
    ['is tried once when its client calls it hopeless', 422, {}, 1],
    ['is tried as often as its endpoint says', 500, { maxRetries: 0 }, 1],
  ])('%s', async (_, status, options, attempts) => {
    answer = () => json({}, status);
    const result = ask('/a', options);
    // The pauses between attempts are faked timers: awaiting the result without running them would
    // hang.
    await vi.runAllTimersAsync();
    expect(await result).toMatchObject({ error: { status } });
    expect(requests).toHaveLength(attempts);
  });

  // A change is repeated only when its endpoint asks for it and the server has answered with a
  // failure of its own: 503 with two retries makes three attempts. After a refusal a repeat is
  // pointless, and without an answer the change may have been stored already.
  it.each<[string, () => Response, RequestOptions, number]>([
    ['refused', () => json({}, 409), {}, 1],
    ['refused, though repeating is asked for', () => json({}, 409), { maxRetries: 2 }, 1],
    ['failed, where repeating is asked for', () => json({}, 503), { maxRetries: 2 }, 3],
    ['without an answer, though repeating is asked for', () => Response.error(), { maxRetries: 2 }, 1],
  ])(
    'is only sent again where it may help, when it changes something: %s',
    async (_, outcome, options, attempts) => {
      answer = () => {
        const response = outcome();
        // A real fetch rejects when the connection fails and never hands out such a response, so
        // it is turned into the exception here.
        if (response.type === 'error') throw new TypeError('Failed to fetch');
        return response;
      };
      const result = ask({ url: '/a', method: 'POST' }, options, 'mutation');
      await vi.runAllTimersAsync();
      await result;
      expect(requests).toHaveLength(attempts);
    },
  );

  it('is given up, once, when no answer comes', async () => {
    answer = never;
    const result = ask('/a');
    await vi.runAllTimersAsync();
    expect(await result).toMatchObject({ error: { status: 'TIMEOUT_ERROR' } });
    // A timeout is not retried, even for a read, so the user waits for it once and not six times.
    expect(requests).toHaveLength(1);
  });

  it('is not tried again once the session has ended', async () => {
    answer = () => {
      // The session ends while the answer is on its way. A 500 would be tried again, but the
      // session is checked before the next attempt, so that one fails without being sent.
      store.dispatch(setValidSession(false));
      return json({}, 500);
    };
    const result = ask('/a');
    await vi.runAllTimersAsync();
    expect(await result).toMatchObject({ error: { status: 'CUSTOM_ERROR' } });
    expect(requests).toHaveLength(1);
  });
});

it('asks nothing without a valid session, unless the endpoint says so', async () => {
  store.dispatch(setValidSession(false));
  expect(await ask({ url: '/a', method: 'POST' })).toEqual({
    error: { status: 'CUSTOM_ERROR', error: 'Tried to call API without an access token', data: null },
    meta: undefined,
  });
  expect(requests).toHaveLength(0);
  // The log names method and path, by which the caller can be found.
  expect(console.error).toHaveBeenCalledWith(expect.stringContaining('POST /a'));

  await ask('/a', { skipSessionCheck: true });
  expect(requests).not.toHaveLength(0);
});

it('sends the correlation id of the hosting page', async () => {
  await ask('/a');
  // Looks at the last request, as the first call also sends a refused attempt and the call for
  // tokens. Without the page's global the header is left out, not sent empty.
  expect(requests.at(-1)?.headers.has('X-Norvo-Correlation-Id')).toBe(false);
  // The id is read anew for each request, so one that the page sets later still counts.
  vi.stubGlobal('ombrit', { log: { correlationId: '42' } });
  await ask('/a');
  expect(requests.at(-1)?.headers.get('X-Norvo-Correlation-Id')).toBe('42');
});

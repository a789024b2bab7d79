/*
 * Checks in a browser, against a faked `fetch`, how tokens travel between the app's props, the
 * kits' store and two services. `App` mounts both root providers with one mutex, and the fake
 * gives data only to requests with the fresh token. Tests steer a refresh by replacing `refresh`
 * and `onChangeTokens`. The store and the mutex are shared by the tests, so state stays until a
 * render or a dispatch replaces it.
 */
import { Mutex } from 'async-mutex';
import { beforeEach, expect, it, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { setEnvironmentConfig } from '@/app/config/config';
import { CustomerRootProvider } from '../core/CustomerRootProvider';
import { kitStore } from '../core/kitStore';
import { rynApi } from '../core/rynApi';
import { MatchingRootProvider } from './MatchingRootProvider';
import { type MatchingTokens, setUseCookies } from './matchingAuth';
import { qabApi } from './qabApi';

const portal = 'https://portal.example';
const housing = 'https://housing.example/api';
const mutex = new Mutex();

/**
 * Gives the resolver along with the promise, so a test can hold a step open and look at the state
 * in between.
 */
const createPromise = <Value,>() => {
  let resolve: (value: Value) => void = () => {};
  const promise = new Promise<Value>((settle) => {
    resolve = settle;
  });
  return { promise, resolve };
};

const base64 = (value: object) => btoa(JSON.stringify(value)).replaceAll('=', '');
/**
 * `version` makes tokens of one user differ: 1 and 2 for the same `sub` stand for a refresh, not
 * for another login.
 */
const tokenOf = (sub: string, version: number, iss = portal) =>
  `${base64({ alg: 'none' })}.${base64({ sub, iss, version })}.x`;

const old = { accessToken: tokenOf('zoekende:7', 1), refreshToken: 'refresh-1' };
const fresh = { accessToken: tokenOf('zoekende:7', 2), refreshToken: 'refresh-2' };

let requests: Request[];
let refresh: (request: Request) => Response | Promise<Response>;
let onChangeTokens: (tokens: MatchingTokens) => void | Promise<void>;

/**
 * The last part of each address, in order of sending: '7' for an account, 'refresh' for new
 * tokens.
 */
const asked = () => requests.map(({ url }) => url.split('/').at(-1));
const matchingAuth = () => kitStore.getState().matchingAuth;

/**
 * Taken before the spy is set, else the fallback below would call the fake again.
 */
const realFetch = window.fetch.bind(window);
const isFresh = ({ headers }: Request) => headers.get('Authorization') === `Bearer ${fresh.accessToken}`;

/**
 * The arrow function reads `onChangeTokens` when it is called, so a test can replace it after
 * rendering.
 */
const App = ({ tokens }: { tokens: Partial<MatchingTokens> | false }) => (
  <CustomerRootProvider
    language="nl"
    config={{ contentBaseUrl: portal }}
    auth={{ tokens: tokens || {}, mutex }}
    skipSnackbarProvider
  >
    <MatchingRootProvider
      auth={{ tokens, mutex, onChangeTokens: (changed) => onChangeTokens(changed) }}
      config={{
        language: 'nl-formal',
        qabUrl: housing,
        portalUrl: portal,
        zoekendeId: 7,
        enableSwitchUser: true,
      }}
    >
      app
    </MatchingRootProvider>
  </CustomerRootProvider>
);

/**
 * `forceRefetch` keeps an answer cached by an earlier test from being used, and `subscribe: false`
 * leaves no subscription behind.
 */
const askAccount = (id: number) =>
  kitStore.dispatch(qabApi.endpoints.accountInfo.initiate(id, { forceRefetch: true, subscribe: false }));
const askTexts = (language = 'nl') =>
  kitStore.dispatch(
    rynApi.endpoints.getTranslations.initiate({ language }, { forceRefetch: true, subscribe: false }),
  );

beforeEach(() => {
  setEnvironmentConfig({ endpoint: portal, qabEndpoint: housing } as never);
  requests = [];
  refresh = () => Response.json(fresh);
  onChangeTokens = () => {};
  vi.spyOn(window, 'fetch').mockImplementation(async (input, settings) => {
    const request = new Request(input, settings);
    if (!/^https:\/\/[a-z]+\.example/.test(request.url)) return realFetch(input, settings);
    requests.push(request);
    // Logins are POST requests too, so the cookie test puts its login answer into `refresh`.
    if (request.method === 'POST') return refresh(request);
    if (request.url.startsWith(portal)) {
      // An old token fails in each service's own way: status 400 with an `errorCode` here, 401 at
      // the housing back end. Each matches the `shouldReauth` of its client.
      return isFresh(request) ? Response.json({}) : Response.json({ errorCode: 1 }, { status: 400 });
    }
    return isFresh(request) ? Response.json('account') : Response.json({}, { status: 401 });
  });
});

it('refreshes once for all, and keeps the lock until the app has stored the tokens', async () => {
  await render(<App tokens={old} />);
  const stored = createPromise<void>();
  const reports: MatchingTokens[] = [];
  onChangeTokens = (tokens) => {
    reports.push(tokens);
    return stored.promise;
  };
  const answers = Promise.all([askAccount(7), askAccount(8)]);
  // The report proves that the store has the new tokens, while the open promise keeps
  // `allTokensReported` waiting. So the lock is still held and neither account request has been
  // repeated: two requests and one refresh.
  await expect.poll(() => reports).toEqual([fresh]);
  expect(mutex.isLocked()).toBe(true);
  expect(asked()).toEqual(['7', '8', 'refresh']);

  stored.resolve();
  expect((await answers).map(({ data }) => data)).toEqual(['account', 'account']);
  expect(mutex.isLocked()).toBe(false);
  expect(asked().filter((name) => name === 'refresh')).toHaveLength(1);
  expect(requests[0]!.headers.get('X-Switch-User')).toBe('zoekende:7');
  expect(requests[0]!.headers.has('Accept-Language')).toBe(false);
});

it('goes on with the tokens that the app gets while it waits', async () => {
  const app = await render(<App tokens={old} />);
  const reported = vi.fn();
  onChangeTokens = reported;
  // The test holds the lock, so the request waits before it is sent. After the release it reads
  // the token from the store, by then the fresh one, and needs no refresh.
  const release = await mutex.acquire();
  const answer = askAccount(7);
  await app.rerender(<App tokens={fresh} />);
  release();
  expect((await answer).data).toBe('account');
  expect(asked()).toEqual(['7']);
  // The app knows its own tokens.
  expect(reported).not.toHaveBeenCalled();
});

// Only a refusal of the refresh token ends the login. After 503, 429 or a lost connection the old
// access token stays, so a later request can try again; 400 clears it. The caller gets an error in
// all four cases.
it.each([
  ['the service fails', () => new Response('', { status: 503 }), old.accessToken],
  ['the service is busy', () => new Response('', { status: 429 }), old.accessToken],
  ['there is no connection', () => Promise.reject(new TypeError('Failed to fetch')), old.accessToken],
  ['the login has ended', () => Response.json({}, { status: 400 }), null],
])('knows whether the login has ended: %s', async (_, answer, accessToken) => {
  await render(<App tokens={old} />);
  refresh = answer;
  expect((await askAccount(7)).error).toBeDefined();
  await mutex.waitForUnlock();
  expect(matchingAuth().accessToken).toBe(accessToken);
});

it('does not bring back a user who has left during a refresh', async () => {
  const app = await render(<App tokens={old} />);
  const answer = createPromise<Response>();
  refresh = () => answer.promise;
  const account = askAccount(7);
  await expect.poll(() => asked()).toEqual(['7', 'refresh']);
  // Sets the access token to null while the refresh is under way. `makeTokenRefresh` then finds
  // another token than the one it started with and drops the answer, instead of storing the fresh
  // tokens.
  await app.rerender(<App tokens={{ accessToken: '', refreshToken: '' }} />);
  answer.resolve(Response.json(fresh));
  await account;
  await mutex.waitForUnlock();
  expect(matchingAuth().accessToken).toBeNull();
});

it('sends the refresh token only to services of the customer', async () => {
  const app = await render(<App tokens={old} />);
  expect((await askTexts()).data).toEqual({});
  // Index 0 is the request for texts that failed with the old token, index 1 the refresh that
  // followed.
  expect(requests[1]!.url).toBe(`${portal}/portal/rest/frontend/json/account/frontend/refreshAccessToken`);

  requests = [];
  // The same user and version, but another issuer.
  const accessToken = tokenOf('zoekende:7', 1, 'https://elsewhere.example');
  await app.rerender(<App tokens={{ ...old, accessToken }} />);
  // The one that waits for new tokens isn't repeated without any.
  const answers = await Promise.all([askTexts('nl'), askTexts('en')]);
  // The first request gets its own 400 back. The second has waited for the lock, finds the login
  // ended and returns `ShouldNotDoApiCallError` without being sent again.
  expect(answers.map(({ error }) => error)).toMatchObject([{ status: 400 }, { status: 'CUSTOM_ERROR' }]);
  // Both are the requests for texts, so no refresh token was sent anywhere.
  expect(requests).toHaveLength(2);
  expect(kitStore.getState().customerAuth.accessToken).toBeNull();
});

it('holds no tokens while the session lives in cookies', async () => {
  await render(<App tokens={false} />);
  // The answer has both tokens, so the listener does dispatch them; the cookie check in
  // `setCredentials` keeps them out of the store.
  refresh = () => Response.json({ access_token: 'a', refresh_token: 'b' });
  await kitStore.dispatch(qabApi.endpoints.login.initiate({ grantType: 'password', username: 'zoeker' }));
  expect(requests[0]!.credentials).toBe('include');
  expect(requests[0]!.headers.get('Accept-Language')).toBe('nl_NL');
  expect(matchingAuth()).toEqual({ accessToken: null, refreshToken: null, useCookies: true });
  // The store outlives the test, and in cookie mode `setCredentials` would ignore the tokens of
  // any later one.
  kitStore.dispatch(setUseCookies(false));
});

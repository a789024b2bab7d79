/*
 * Runs the logout and the start of a new login on the app's own store, with a simulated phone
 * whose plugins report to `step`. That function notes each name in `taken` and makes the step
 * named in `failing` throw, or the one in `hanging` never settle, so a test can break one step and
 * compare the list with `allSteps`. Before each test a user is logged in with an active session,
 * and `taken` is emptied last, so that it holds only what the test itself causes.
 */
import { createSlice } from '@reduxjs/toolkit';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { SunshineConversationsService } from '@/app/chat/sunshineConversationsService';
import { type EnvironmentConfig, setEnvironmentConfig } from '@/app/config/config';
import { simulateShell } from '@/app/platform/shell';
import { simulatedSecureStore } from '@/app/platform/simulatedSecureStore';
import { savedOver } from '@/app/storage/savedState';
import { addAppMiddleware } from '@/app/store/listeners';
import { rootReducer } from '@/app/store/rootReducer';
import { ratingIncrementActionCount } from '@/app/store/sections/rating';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { type AppStore, configureAppStore } from '@/app/store/store';
import { beginLogin, handleFulfilledLogin } from './acceptLogin';
import { AuthenticationService } from './authenticationService';
import { logOut } from './logOut';
import { SessionService } from './sessionService';
import { userFetchToken, userLogout, userSaveTokens } from './userSlice';

/**
 * The order matters, as `taken` is compared with the whole list. A broken step belongs in it too:
 * it is noted before it fails.
 */
const allSteps = [
  'before 1',
  'before 2',
  'store empty tokens',
  'delete the avatar',
  'clear secure storage',
  'clear storage',
  'clear local storage',
  'clear the tray of messages',
  'reset analytics',
  'log out of the chat',
  'reset request caches',
  'load content',
  'after 1',
  'after 2',
];

let store: AppStore;
let secure: ReturnType<typeof simulatedSecureStore>;
let taken: string[];
let failing: string | undefined;
/** A step that the phone never answers. */
let hanging: string | undefined;

/**
 * Throws at once rather than giving a rejected promise. Callers that are not async, such as
 * `before 1` and `clear local storage`, therefore test a synchronous failure, and the async ones a
 * rejection.
 */
const step = (name: string) => {
  taken.push(name);
  if (name === failing) throw new Error(`${name} failed`);
  return name === hanging ? new Promise<void>(() => {}) : undefined;
};

addAppMiddleware(
  () => (next) => (action) => next(action),
  () => step('reset request caches'),
);

beforeEach(async () => {
  failing = undefined;
  hanging = undefined;
  // The access code is what makes this a stored login: without it `clearStoredLogin` clears
  // nothing.
  secure = simulatedSecureStore({ digitCode: '%2212345%22', avatarPictureUri: '%22file%3A%2F%2Fme.jpg%22' });
  const { plugin } = secure;
  simulateShell({
    platform: 'android',
    plugins: {
      SecureStoragePlugin: {
        ...plugin,
        set: async (entry: { key: string; value: string }) => {
          // Values arrive as JSON, so the null of a logout is the text `null`. Only the auth token
          // is looked at, which gives one step for each time the tokens are emptied.
          if (entry.key === 'AUTH_TOKEN' && entry.value === 'null') await step('store empty tokens');
          await plugin.set(entry);
        },
        clear: async () => {
          // Comes before the clearing, so a failure here leaves the values in place. The test that
          // breaks each step still expects them to be gone afterwards.
          await step('clear secure storage');
          await plugin.clear();
        },
      },
      Filesystem: { deleteFile: async () => step('delete the avatar') },
      Preferences: { clear: async () => step('clear storage') },
      FirebaseMessaging: {
        removeAllDeliveredNotifications: async () => step('clear the tray of messages'),
      },
      FirebaseAnalytics: {
        logEvent: async () => {},
        resetAnalyticsData: async () => step('reset analytics'),
      },
      FirebaseCrashlytics: { recordException: async () => {} },
      SunshineConversationsPlugin: {
        initialize: async () => {},
        logoutUser: async () => step('log out of the chat'),
      },
    },
  });
  vi.stubGlobal('localStorage', { clear: () => step('clear local storage') });
  vi.stubGlobal('fetch', async (url: string) => {
    if (url.includes('getcontent')) step('load content');
    return new Response('{}');
  });
  vi.spyOn(console, 'error').mockImplementation(() => {});

  const Config = {
    endpoint: 'https://portal.example.org',
    version: '1.0.0',
    sunshineconversations: { integration_id: 'chat', region: 'eu' },
  } as EnvironmentConfig;
  setEnvironmentConfig(Config);
  const customerTheme = { palette: { primary: { main: '#000', contrastText: '#fff' } } };
  await SunshineConversationsService.initialize({ customerTheme, Config });

  store = configureAppStore();
  // Without a store the service drops what it dispatches, so this has to come before the session
  // is activated.
  SessionService.init(store);
  await store.dispatch(userSaveTokens('access', 'refresh'));
  await SessionService.activateSession();
  // The logout has to treat these two differently: the count goes back to 0, while the message of
  // the toast stays for the user to read.
  store.dispatch(ratingIncrementActionCount());
  store.dispatch(toastSetMessage({ message: 'Tot ziens', type: ToastType.INFO }));
  store.dispatch(userLogout());
  taken = [];
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  simulateShell();
});

const leave = () =>
  store.dispatch(
    logOut({
      before: [() => step('before 1'), async () => step('before 2')],
      after: [() => step('after 1'), async () => step('after 2')],
    }),
  );

const expectForgotten = () => {
  expect(taken).toEqual(allSteps);
  const { user, session, rating, toast } = store.getState();
  expect(user.isLoggingOut).toBe(false);
  expect(user).not.toHaveProperty('token');
  expect(session).toMatchObject({ authenticated: false, validSession: false });
  expect(rating.actionCount).toBe(0);
  expect(toast.message).toBe('Tot ziens');
};

// The first run breaks nothing; after that each step fails in turn, and the others still have to
// be taken in the same order.
it.each([undefined, ...allSteps])('forgets the user, also when this fails: %s', async (name) => {
  failing = name;
  await leave();
  expectForgotten();
  expect(secure.values).toEqual({});
});

it.each([
  ['that is stored', true],
  ['that was given up halfway', false],
])('a new login ends one %s when it is accepted, and not before', async (_, isStored) => {
  // Without an access code a login counts as given up halfway.
  if (!isStored) delete secure.values.digitCode;
  await store.dispatch(beginLogin());
  expect(store.getState().user.token).toBeUndefined();
  // Only memory has been cleared so far. What is stored stays until the new login is accepted, in
  // case that never happens.
  expect(taken).toEqual(['reset request caches']);

  const accept = (authToken: string) =>
    handleFulfilledLogin(store.dispatch)({ authToken, refreshToken: 'refresh' });
  // The login page and the kits both report it, and the kits each fresh token.
  await Promise.all([accept('new'), accept('new')]);
  await accept('fresh');
  const { user, rating } = store.getState();
  expect(user.token).toBe('fresh');
  expect(rating.actionCount).toBe(0);
  // Three acceptances give one clearing at most. Another one would wipe what the new login has
  // stored by then, its tokens included.
  expect(taken.filter((name) => name === 'clear secure storage')).toHaveLength(isStored ? 1 : 0);
});

it.each<[string, () => Promise<void>]>([
  ['a new login', () => store.dispatch(beginLogin())],
  ['a logout', () => leave()],
])('%s has the last word over the stored one that is still being read', async (_, happen) => {
  let answer = (_token: string) => {};
  // Keeps the first reading of the refresh token open until `answer` is called, so that the login
  // or logout falls in the middle of `userFetchToken`.
  vi.spyOn(AuthenticationService, 'getRefreshToken').mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const reading = store.dispatch(userFetchToken());
  // The stored token can still be read at this point, so an undefined token at the end is due to
  // what happens in between and not to an empty store.
  await expect(AuthenticationService.getAuthToken()).resolves.toBe('access');
  await happen();
  answer('refresh');
  await reading;
  expect(store.getState().user.token).toBeUndefined();
  // The reading that was overtaken must still finish its loading state.
  expect(store.getState().user.loading).toBe(false);
});

it('what a user looked for stays until the login of the next one is accepted', async () => {
  let state: string | undefined = JSON.stringify({ reactions: { earlierSearches: ['Kade'] } });
  // Only `clear` removes the saved state. Writes are ignored, so nothing that the store saves
  // during the test can replace it.
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => (key === 'state' ? state : undefined) ?? null,
    setItem: () => {},
    clear: () => {
      state = undefined;
    },
  });
  // The section starts from the saved state laid over its defaults, so the stub of the storage has
  // to be in place first.
  const slice = createSlice({
    name: 'reactions',
    initialState: savedOver('reactions', { earlierSearches: [] as string[] }),
    reducers: {},
  });
  const { selectSlice } = slice.injectInto(rootReducer);
  const searches = () => selectSlice(store.getState()).earlierSearches;

  await store.dispatch(beginLogin());
  expect(searches()).toEqual(['Kade']);
  await handleFulfilledLogin(store.dispatch)({ authToken: 'new', refreshToken: 'refresh' });
  expect(store.getState().user.token).toBe('new');
  // The section is back at its own default, which shows that the saved searches do not return
  // after the clearing.
  expect(searches()).toEqual([]);
});

it('leaves the phone its language, and the taps that it may hand over again', async () => {
  const texts: Record<string, string> = { language: 'de', tappedMessages: '1 2', zoekendeId: '7' };
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => texts[key] ?? null,
    setItem: (key: string, text: string) => {
      texts[key] = text;
    },
    // Removes everything, like the real one. The language and the taps can therefore only survive
    // when the logout writes them back, while `zoekendeId` has to stay away.
    clear: () => {
      for (const key of Object.keys(texts)) delete texts[key];
    },
  });
  await leave();
  expect(texts).toEqual({ language: 'de', tappedMessages: '1 2' });
});

it.each([
  'before 2',
  'store empty tokens',
  'delete the avatar',
  'clear secure storage',
  'clear storage',
  'clear the tray of messages',
  'reset analytics',
  'log out of the chat',
  'after 1',
])('forgets the user, also when the phone never answers: %s', async (name) => {
  // Only timeouts are faked; promises settle as usual.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  hanging = name;
  const done = leave();
  // The silent step never settles by itself, so the logout has to give up on it and take all the
  // others within these 5000 ms.
  await vi.advanceTimersByTimeAsync(5000);
  await done;
  expectForgotten();
});

/*
 * Checks the root of the app from four sides: which pattern the route table picks for a path, how
 * tokens from a kit reach the store and the phone, how the start copes with services that fail or
 * hang, and which full-screen message wins. The tests share one `store` variable, filled anew
 * before each of them. Tokens are read back from two places, because the store and the phone's
 * storage can differ on purpose.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { SunshineConversationsService } from '@/app/chat/sunshineConversationsService';
import { getConfig, setEnvironmentConfig } from '@/app/config/config';
import { AppVersionService } from '@/app/device/appVersionService';
import { simulateShell } from '@/app/platform/shell';
import { AuthenticationService } from '@/app/session/authenticationService';
import { SessionService } from '@/app/session/sessionService';
import { userLogout, userSaveTokens, userSetTokens } from '@/app/session/userSlice';
import { setFetchInterceptorError } from '@/app/store/sections/fetchInterceptorError';
import type { AppTheme } from '@/app/theme/createAppTheme';
import { findRoute } from '@/shell/routing/routeTable';
import { createTestStore, TestApp } from '@/shell/testing/TestApp';
import { AppWrapper } from './App';
import { AppService } from './appService';
import { routes } from './routeTable';
import { takeOverTokens } from './tokenHandover';

let store: ReturnType<typeof createTestStore>;

// Saving null tokens empties the phone's storage too, which a new store alone would not do. The
// token tests count on starting from there.
beforeEach(async () => {
  store = createTestStore();
  await store.dispatch(userSaveTokens(null, null));
});
// Spies, fake timers and the simulated shell outlive a test unless they are put back here.
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
  simulateShell();
});

// Undefined means that no pattern matches. `/offers/villa` fails because the id takes digits only,
// `/reactions/sorting` because its sorting type is required, and `/profile/` because slug routes
// are strict about the closing slash.
test.each([
  ['/offers/12', '/offers/:id(\\d+)'],
  ['/offers/villa', undefined],
  ['/offers/filters', '/offers/filters'],
  ['/offers/sorting', '/offers/sorting/:sortingType?'],
  ['/offers/sorting/object', '/offers/sorting/:sortingType?'],
  ['/reactions/sorting', undefined],
  ['/project/7/map', '/:type/:id/map'],
  ['/profile', '/profile'],
  ['/profile/', undefined],
])('the page of %s', (path, pattern) => {
  expect(findRoute(routes, path)?.match.path).toBe(pattern);
});

// Index 5 comes from the empty entry in the table, whose value the slug route replaces. The other
// slug routes have no such entry and so end up last.
test('the page about an ended registration is for everyone, and keeps its place in the table', () => {
  expect(routes['/inschrijving-verlopen']).toMatchObject({ privateRoute: false, routeTransition: 'fade' });
  expect(Object.keys(routes).indexOf('/inschrijving-verlopen')).toBe(5);
  expect(Object.keys(routes).slice(-3)).toEqual(['/app/contact', '/profile', '/more-menu']);
});

const onPhone = async () => [
  await AuthenticationService.getAuthToken(),
  await AuthenticationService.getRefreshToken(),
];
const inStore = () => [store.getState().user.token, store.getState().user.refreshToken];

// The first takeover changes the store alone. After the direct save the next one reaches the phone
// as well. A null access token while the store holds `a2` starts a logout and clears both tokens
// on the phone, even though `r2` came along.
test('new tokens reach the phone once the login is stored there', async () => {
  await store.dispatch(takeOverTokens({ accessToken: 'a1', refreshToken: 'r1' }));
  expect(inStore()).toEqual(['a1', 'r1']);
  expect(await onPhone()).toEqual([null, null]);

  await store.dispatch(userSaveTokens('a1', 'r1'));
  await store.dispatch(takeOverTokens({ accessToken: 'a2', refreshToken: 'r2' }));
  expect(await onPhone()).toEqual(['a2', 'r2']);

  await store.dispatch(takeOverTokens({ accessToken: null, refreshToken: 'r2' }));
  expect(await onPhone()).toEqual([null, null]);
  expect(store.getState().user.isLoggingOut).toBe(true);
});

// The logout is not awaited, so the takeover meets `isLoggingOut` and returns before it touches a
// token.
test('tokens that come in while the user logs out are dropped', async () => {
  await store.dispatch(userSetTokens('a1', 'r1'));
  store.dispatch(userLogout());
  await store.dispatch(takeOverTokens({ accessToken: 'a2', refreshToken: 'r2' }));
  expect(inStore()).toEqual(['a1', 'r1']);
});

const start = () => {
  const config = { ...getConfig(), statusbar: { style: 'DARK', backgroundColor: '#fff' } };
  return AppService.initialize(config, {} as AppTheme, { exchangeCode: vi.fn() }, store);
};

// One service rejects and the other throws at once: the start has to survive both kinds of failure
// and still set up the session.
test('the app starts without its chat and analytics', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(SunshineConversationsService, 'initialize').mockRejectedValue(new Error('No chat'));
  vi.spyOn(FirebaseAnalyticsService, 'initialize').mockImplementation(() => {
    throw new Error('No analytics');
  });
  const init = vi.spyOn(SessionService, 'init');
  await expect(start()).resolves.toEqual({ hasNewVersion: false });
  expect(init).toHaveBeenCalledWith(store);
});

// Neither promise ever settles, so only a time limit can end the start. Just `setTimeout` is
// faked, and running all timers makes such limits pass at once.
test('the app does not wait for a chat or a store that never answers', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const forever = new Promise<never>(() => {});
  vi.spyOn(SunshineConversationsService, 'initialize').mockReturnValue(forever);
  vi.spyOn(AppVersionService, 'hasNewVersion').mockReturnValue(forever);
  const outcome = start();
  await vi.runAllTimersAsync();
  await expect(outcome).resolves.toEqual({ hasNewVersion: false });
});

// Versions compare by number, part by part: 17.10 is newer than 17.4.1 because 10 is more than 4,
// and 9.3 is older because 9 is less than 17. Compared as text, both would come out the other way
// round.
test.each([
  ['a newer version', { updateAvailability: 2 }, true],
  ['no newer version', { updateAvailability: 1 }, false],
  ['a newer version for newer phones', { updateAvailability: 2, minimumOsVersion: '17.10' }, false],
  ['a newer version for this phone', { updateAvailability: 2, minimumOsVersion: '9.3' }, true],
])('the start when the store has %s', async (_, update, hasNewVersion) => {
  const plugins = {
    AppUpdate: { getAppUpdateInfo: async () => update },
    Device: { getInfo: async () => ({ osVersion: '17.4.1' }) },
  };
  simulateShell({ platform: 'ios', plugins });
  // Without the app's Apple id nobody could get past the page about it.
  setEnvironmentConfig({ ...getConfig(), appStoreId: undefined });
  await expect(AppVersionService.hasNewVersion()).resolves.toBe(false);
  setEnvironmentConfig({ ...getConfig(), appStoreId: '123456789' });
  await expect(AppVersionService.hasNewVersion()).resolves.toBe(hasNewVersion);
});

// The update page is on screen first, so this also shows that a later failure replaces it. The
// last check does not wait, which is why it follows the one that does.
test('a fatal failure goes before a new version', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  await render(
    <TestApp store={store}>
      <AppWrapper newVersionAvailable />
    </TestApp>,
  );
  await expect.element(page.getByRole('button', { name: 'Nu bijwerken' })).toBeVisible();
  store.dispatch(setFetchInterceptorError({ error: true }));
  await expect.element(page.getByRole('button', { name: 'Probeer opnieuw' })).toBeVisible();
  expect(page.getByRole('button', { name: 'Nu bijwerken' }).query()).toBeNull();
});

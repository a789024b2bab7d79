/*
 * Checks who gets to see a private page and where others are sent, and which clicks on links leave
 * the app. One `Routing` is mounted around a store that the tests also hold, so that they can
 * change tokens, access code and session from outside and watch the address. Each test starts
 * logged in and unlocked on `/offers`, and most then take one of these conditions away. The last
 * ones give links to `findOutsideAddress` or click them in the document, with `window.open`
 * replaced by a mock.
 */
import { beforeAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react/pure';
import { browserRef } from '@/app/browser/inAppBrowserService';
import { historyRef } from '@/app/navigation/historyRef';
import { AuthenticationProvider } from '@/app/session/authenticationProvider';
import { Command, CommandService } from '@/app/session/commandService';
import { DigitCodeService } from '@/app/session/digitCodeService';
import { SessionService } from '@/app/session/sessionService';
import { userSetTokens } from '@/app/session/userSlice';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import { createTestStore, portal, TestApp } from '../testing/TestApp';
import { Drawer } from '../ui/Drawer';
import { findOutsideAddress } from './outsideLinks';
import { Routing } from './Routing';
import type { RouteTable } from './routeTable';

const history = historyRef.current;
const store = createTestStore();
const routes: RouteTable = {
  '/login': { exact: true, render: () => 'login' },
  '/activate': { exact: true, render: () => 'unlock' },
  '/offers': { exact: true, privateRoute: true, render: () => 'offers' },
  '/profile': { exact: true, strict: true, privateRoute: true, render: () => <Drawer open>profile</Drawer> },
};
const requestLoginLink = vi.fn((_url: string) => ({ unwrap: async () => undefined }));
/**
 * The query is part of it: `/activate` is where an expired session leads, `/activate?logout=true`
 * where locking by hand does.
 */
const path = () => history.location.pathname + history.location.search;

beforeAll(async () => {
  history.replace('/login');
  await render(
    <TestApp store={store}>
      <AuthenticationProvider login={vi.fn()} requestLoginLink={requestLoginLink}>
        <Routing routes={routes} footerMenuRoutes={[]} />
      </AuthenticationProvider>
    </TestApp>,
  );
});

/** A logged-in user with an unlocked app on a private page. */
beforeEach(async () => {
  // The private page is left first, so that the guard does not judge a half-prepared user. The
  // access code comes before the tokens, because tokens without one are logged out.
  history.replace('/login');
  await DigitCodeService.setDigitCode('12345');
  await store.dispatch(userSetTokens('token', 'refresh'));
  await SessionService.activateSession();
  history.push('/offers');
});

test('without a login a private page leads to the login page; one that could not be read keeps its access code', async () => {
  await store.dispatch(userSetTokens(null, null));
  await expect.poll(path).toBe('/login');
  expect(await DigitCodeService.hasDigitCode()).toBe(true);
});

test('an expired session leads to the unlock page, with nothing of the portal over it', async () => {
  const portalPage = { show: vi.fn(), hide: vi.fn(), close: vi.fn(), addEventListener: vi.fn() };
  browserRef.current = portalPage;
  // Ends the session without a change of page; the step to `/profile` then makes the guard look.
  await SessionService.clearSession();
  history.push('/profile');
  await expect.poll(path).toBe('/activate');
  expect(portalPage.close).toHaveBeenCalledOnce();
});

test('a session that ends on a page leads to the unlock page, and hides the page at once', async () => {
  const offers = page.getByText('offers');
  await expect.element(offers).toBeVisible();
  // A lifetime below zero puts the end in the past, but nothing notices until the session is asked
  // about.
  await SessionService.setCurrentSessionExpireTime(-1);
  // As a message or a new token does, with no change of page.
  await SessionService.isValid();
  // The page stays mounted: its frame gets `visibility: hidden` as soon as the app is locked,
  // ahead of the change of address.
  await expect.element(offers).not.toBeVisible();
  await expect.poll(path).toBe('/activate');
});

test('who unlocks the app quickly is not sent back by an earlier check', async () => {
  // Only the timeouts stand still, so the redirect that waits in one can be held back while
  // storage and rendering go on.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  await SessionService.clearSession();
  history.push('/profile');
  // The way to the unlock page is under way.
  await expect.poll(() => vi.getTimerCount()).toBeGreaterThan(0);
  // A drawer lies over all pages; on a locked app none may show.
  expect(page.getByText('profile').query()).toBeNull();
  await SessionService.activateSession();
  await expect.element(page.getByText('profile')).toBeVisible();
  // Would let a redirect that was still pending go off. The address stays because unlocking has
  // made it void.
  vi.advanceTimersByTime(1000);
  expect(path()).toBe('/profile');
});

test('a window locks a day after the last use in any of them', async () => {
  /** The store answers in turn: what was asked before has its answer then. */
  const settle = async () => {
    for (let turn = 0; turn < 5; turn += 1) await DigitCodeService.hasDigitCode();
  };
  const hour = 3_600_000;
  await expect.element(page.getByText('offers')).toBeVisible();
  // Reads that began on the real clock finish before the clock is replaced.
  await settle();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  onTestFinished(() => void vi.useRealTimers());
  // Hours are counted from here. At 20 the other window moves the end to 44; at 24, where this
  // window's own day is over, the page must stay, and at 44 it locks.
  await SessionService.activateSession();
  vi.advanceTimersByTime(20 * hour);
  // As another window does when it is used.
  await SecureStorageService.set('sessionExpireTime', Date.now() + 24 * hour);
  vi.advanceTimersByTime(4 * hour);
  // Gives a wrong lock the time to show; without it the next line would pass before the stored
  // time had been read.
  await settle();
  expect(path()).toBe('/offers');
  vi.advanceTimersByTime(20 * hour);
  await expect.poll(path).toBe('/activate');
});

test('locking by hand leads to the unlock page, which then waits for the user', async () => {
  CommandService.runCommand(Command.CLEAR_SESSION);
  await expect.poll(path).toBe('/activate?logout=true');
});

test('tokens without an access code are logged out', async () => {
  // Only the code goes; the tokens stay in the store, and the next change of page has the guard
  // find them without it.
  await SecureStorageService.remove(DigitCodeService.STORAGE_KEY);
  history.push('/profile');
  await expect.poll(() => store.getState().user.token).toBeFalsy();
  // It takes all pages away while it lasts.
  await expect.poll(() => store.getState().user.isLoggingOut).toBe(false);
});

// An address means that the app opens the link itself, `undefined` that it leaves the click to
// others. The path alone does not decide: `/profile` on another origin is outside, even though
// there is a route for it.
test.each([
  ['an app page', '<a href="/offers">', undefined],
  [
    'a page of another site with the path of an app page',
    '<a href="https://other.example/offers">',
    'https://other.example/offers',
  ],
  [
    'a page of the portal that looks like one of the app',
    `<a href="${portal}/profile">`,
    `${portal}/profile`,
  ],
  ['a relative address of the portal', '<vox-link link="/vragen/12">', `${portal}/vragen/12`],
  ['an app page with a slash at the end', '<a href="/profile/">', undefined],
  ['an app page in a design-system link', '<vox-link link="/profile">', undefined],
  [
    'another site in a design-system link, with the path of an app page',
    '<vox-link link="//other.example/profile">',
    'https://other.example/profile',
  ],
  ['a mail address', '<a href="mailto:a@b.example">', undefined],
  ['no address', '<a>', undefined],
])('a click on %s', (_, markup, expected) => {
  const place = document.createElement('div');
  place.innerHTML = markup;
  const link = place.firstElementChild as HTMLElement & { link?: string };
  // The element is not in the document, so its component does not run and the property has to be
  // set by hand.
  if (link.hasAttribute('link')) link.link = link.getAttribute('link')!;
  const text = link.appendChild(document.createElement('strong'));
  expect(findOutsideAddress([text, link, place, document, window], routes)?.href).toBe(expected);
});

test('a click on an outside link is followed by the app alone', () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  const link = document.body.appendChild(document.createElement('a'));
  link.href = 'https://other.example/login';
  const heard = vi.fn();
  link.addEventListener('click', heard);
  // Without `cancelable`, `preventDefault` would have no effect and the check below could not
  // succeed.
  const click = new MouseEvent('click', { bubbles: true, cancelable: true });
  link.dispatchEvent(click);
  expect(click.defaultPrevented).toBe(true);
  expect(heard).toHaveBeenCalledOnce();
  expect(open).toHaveBeenCalledExactlyOnceWith('https://other.example/login', '_blank', 'noopener');
  link.remove();
});

// In the second address the browser drops the `/./` step, which leaves `//other.example/vragen`.
// Passed on like that it would read as another host, so just one slash is expected at the start.
test.each([
  ['/vragen?a=b', '/vragen?a=b'],
  ['/.//other.example/vragen', '/other.example/vragen'],
])('the login for %s is one for a page of the portal', async (address, expected) => {
  vi.spyOn(window, 'open').mockReturnValue(null);
  requestLoginLink.mockClear();
  const link = document.body.appendChild(document.createElement('a'));
  link.href = address;
  link.click();
  // The login is asked for after the click has been handled, hence the poll; it has to be one call
  // with the path as its only argument.
  await expect.poll(() => requestLoginLink.mock.calls).toEqual([[expected]]);
  link.remove();
});

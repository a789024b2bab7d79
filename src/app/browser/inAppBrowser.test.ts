/*
 * Plays through what happens after a click on an external link: on the phone with imitated in-app
 * windows, in a browser with a stubbed window object. Each test calls click or openWindow, then
 * sends the events that a real window would send and looks at the window's mocks, the backdrop and
 * the toast. The store, the stubs and the storage are rebuilt before each test. The open window is
 * state of the service's module, so it is closed after each test. Showing a page involves
 * asynchronous steps, which is why many expectations poll.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { type EnvironmentConfig, setEnvironmentConfig } from '@/app/config/config';
import { historyRef } from '@/app/navigation/historyRef';
import { simulateShell } from '@/app/platform/shell';
import { SessionService } from '@/app/session/sessionService';
import { toastHideMessage } from '@/app/store/sections/toast';
import { configureAppStore } from '@/app/store/store';
import { browserRef, InAppBrowserService } from './inAppBrowserService';
import { giveUpLinks, onExternalLinkClick } from './onExternalLinkClick';

const portal = 'https://portal.example.org';
/**
 * A loadstop with this very address stands for a login link that has not forwarded yet.
 */
const loginLink = `${portal}/exchangeotp?otp=1`;

/**
 * The load callback comes with beforeload only; calling it lets the window go on to the address.
 */
type Listener = (event: object, load?: (url: string) => void) => void;

/** The windows that the phone would open. */
const createPhone = () => {
  const windows: ReturnType<typeof createWindow>[] = [];
  // Closing also sends the exit event, so that whatever the service does on exit runs in the tests
  // too.
  const createWindow = (url: string, target: string, options?: string) => {
    const listeners: [string, Listener][] = [];
    const window = {
      url,
      target,
      options,
      show: vi.fn(),
      hide: vi.fn(),
      close: vi.fn(() => window.send('exit', {})),
      addEventListener: (event: string, listener: Listener) => listeners.push([event, listener]),
      send: (event: string, payload: object, load?: (url: string) => void) => {
        // Calls the listeners at once, so their synchronous effects can be checked on the next
        // line.
        for (const [name, listener] of listeners) if (name === event) listener(payload, load);
      },
    };
    return window;
  };
  const open = (url: string, target: string, options?: string) => {
    const window = createWindow(url, target, options);
    windows.push(window);
    return window;
  };
  // Calls with the target _system land in the same list, which lets a test see what went to the
  // system browser.
  vi.stubGlobal('cordova', { InAppBrowser: { open } });
  return windows;
};

let store: ReturnType<typeof configureAppStore>;
let stored: Record<string, string>;
let page: { open: ReturnType<typeof vi.fn>; location: { href: string } };
let logEvent: ReturnType<typeof vi.spyOn>;

/**
 * Clicks a portal link with a login link that is answered at once; a test overrides just the parts
 * it is about.
 */
const click = (link: Partial<Parameters<typeof onExternalLinkClick>[0]>) =>
  onExternalLinkClick({
    url: '/pagina',
    requestLoginLink: () => ({ unwrap: async () => loginLink }),
    theme: { palette: { primary: { main: '#112233', contrastText: '#ffffff' } } },
    dispatch: store.dispatch,
    language: 'nl',
    ...link,
  });

/** Presses the phone's back button: who asks for it with the highest priority gets it. */
const pressBack = () => {
  const takers: { priority: number; onBack: () => void }[] = [];
  const register = (priority: number, onBack: () => void) => takers.push({ priority, onBack });
  // Listeners run during dispatchEvent, so the list of takers is complete when it is sorted below.
  document.dispatchEvent(new CustomEvent('ionBackButton', { detail: { register } }));
  takers.sort((a, b) => b.priority - a.priority)[0]?.onBack();
  // 0 means that nothing holds the back button any more, which tests use to see that a wait has
  // been cleaned up.
  return takers.length;
};

const hasToldFailure = () => store.getState().toast.type === 'error';
const isCovered = () => store.getState().backdrop.open;

beforeEach(() => {
  setEnvironmentConfig({ endpoint: portal } as EnvironmentConfig);
  store = configureAppStore();
  page = { open: vi.fn(), location: { href: 'app' } };
  // Without this entry the next window would get clearcache=yes, and the exact options expected
  // below would not match.
  stored = { ownCookies: 'yes' };
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored[key] ?? null,
    setItem: (key: string, text: string) => {
      stored[key] = text;
    },
  });
  // A bare object: code under test finds nothing but open and location on window, and both can be
  // inspected.
  vi.stubGlobal('window', page);
  // An event target is enough here, since pressBack has to reach its listeners through the
  // document.
  vi.stubGlobal('document', new EventTarget());
  vi.stubGlobal('navigator', { onLine: true });
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  logEvent = vi.spyOn(FirebaseAnalyticsService, 'logEvent').mockReturnValue();
});

afterEach(() => {
  // Comes first, while the store, the stubs and the simulated platform that closing may need are
  // still in place.
  InAppBrowserService.closeInAppBrowser(store.dispatch, 'test');
  vi.useRealTimers();
  simulateShell();
  vi.unstubAllGlobals();
});

describe('on the phone', () => {
  let windows: ReturnType<typeof createPhone>;

  beforeEach(() => {
    simulateShell({ platform: 'android' });
    windows = createPhone();
  });

  // Gives the newest window. When the click opens none, that is an earlier one or undefined, in
  // spite of the exclamation mark.
  const openWindow = async (link: Partial<Parameters<typeof onExternalLinkClick>[0]> = {}) => {
    await click({ showInAppBrowser: true, ...link });
    return windows.at(-1)!;
  };

  it('shows the window once the login link has forwarded', async () => {
    const window = await openWindow();
    expect(window).toMatchObject({ url: loginLink, target: '_blank' });
    expect(window.options).toBe(
      'hidden=yes,hidenavigationbuttons=yes,closebuttoncolor=#ffffff,toolbarcolor=#112233,beforeload=get,' +
        'location=yes,zoom=no,hardwareback=yes,hideurlbar=yes,fullscreen=no',
    );
    // The stop at the login link itself must not show the window, or the user would see the step
    // in between.
    window.send('loadstop', { url: loginLink });
    expect(window.show).not.toHaveBeenCalled();
    expect(isCovered()).toBe(true);

    window.send('loadstop', { url: `${portal}/pagina` });
    // A second page in the same window must not call show again.
    window.send('loadstop', { url: `${portal}/verder` });
    await expect.poll(() => window.show).toHaveBeenCalledOnce();
    expect(isCovered()).toBe(false);
  });

  it('takes the cookies of the former user away with the first window after a logout', async () => {
    // An empty storage stands for the state after a logout. The first window clears the cache and
    // leaves a mark, so the second does not.
    stored = {};
    expect((await openWindow()).options).toContain('clearcache=yes');
    expect((await openWindow()).options).not.toContain('clearcache');
  });

  it('shows the first page when no login is asked for', async () => {
    const window = await openWindow({ useMagicLink: false });
    expect(window.url).toBe(`${portal}/pagina`);
    window.send('loadstop', { url: `${portal}/pagina` });
    await expect.poll(() => window.show).toHaveBeenCalledOnce();
  });

  it('uncovers the app with a message when the page does not load', async () => {
    const window = await openWindow();
    // Of the two codes, -999 is passed over and the window stays; -2 ends the wait and closes it.
    window.send('loaderror', { url: loginLink, code: -999 });
    expect(window.close).not.toHaveBeenCalled();
    window.send('loaderror', { url: loginLink, code: -2 });
    expect(window.close).toHaveBeenCalled();
    expect(isCovered()).toBe(false);
    expect(store.getState().toast).toMatchObject({ alert: true, type: 'error' });
  });

  it('leaves other sites to the system browser', async () => {
    const window = await openWindow();
    const load = vi.fn();
    window.send('beforeload', { url: `${portal}/pagina` }, load);
    expect(load).toHaveBeenCalledWith(`${portal}/pagina`);

    // The portal's address is hidden in the query, so a mere search for it in the text would take
    // this site for the portal.
    window.send('beforeload', { url: `https://other.example/?${portal}` }, load);
    // Still the one call from the portal page: for the other site the window is not allowed to go
    // on.
    expect(load).toHaveBeenCalledOnce();
    expect(windows.at(-1)).toMatchObject({ url: `https://other.example/?${portal}`, target: '_system' });
    expect(window.close).toHaveBeenCalled();
    expect(isCovered()).toBe(false);
  });

  it('hands the messages of portal pages to the handlers, and closes at the wish of any page', async () => {
    const handler = vi.fn((_data: unknown, hide: () => void) => hide());
    const onExit = vi.fn();
    const window = await openWindow({
      inAppBrowserMessageEventListeners: [handler],
      inAppBrowserOnExit: onExit,
    });
    const download = { action: 'download', documentId: 5 };
    // The last loaded page decides whether a message reaches the handlers, so the same message is
    // sent from another site first and from the portal afterwards.
    window.send('loadstop', { url: 'https://other.example' });
    window.send('message', { data: download });
    expect(handler).not.toHaveBeenCalled();

    window.send('loadstop', { url: `${portal}/documenten` });
    window.send('message', { data: download });
    expect(handler).toHaveBeenCalledWith(download, expect.any(Function), expect.any(Function));
    expect(window.hide).toHaveBeenCalled();

    // This message is dealt with by the service itself, and closing empties browserRef.
    window.send('message', { data: { message: 'closeInAppBrowser' } });
    expect(logEvent).toHaveBeenLastCalledWith('closeInAppBrowser', { source: 'postMessage' });
    expect(browserRef.current).toBeUndefined();
    // Once, although both the close call and the exit event it causes pass through the service.
    expect(onExit).toHaveBeenCalledOnce();
  });

  it('keeps one window: the next takes the place of the one before', async () => {
    const download = vi.fn((_data: unknown, hide: () => void, _show: () => void) => hide());
    const first = await openWindow({ useMagicLink: false, inAppBrowserMessageEventListeners: [download] });
    first.send('loadstop', { url: `${portal}/pagina` });
    await expect.poll(() => first.show).toHaveBeenCalledOnce();
    // The handler hides the first window, which keeps it alive for a later show.
    first.send('message', { data: {} });
    const second = await openWindow();
    const showFirst = download.mock.calls[0]![2];
    // The show function of a replaced window must do nothing, or the old page would appear over
    // the new one.
    await showFirst();
    expect(first.show).toHaveBeenCalledOnce();
    expect(first.close).not.toHaveBeenCalled();
    // The backdrop now belongs to the second window, which is still loading; the late call must
    // not lift it.
    expect(isCovered()).toBe(true);
    InAppBrowserService.closeInAppBrowser(store.dispatch, 'IdleSession');
    expect(second.close).toHaveBeenCalledOnce();

    // With no window open, closing must not log an event either.
    logEvent.mockClear();
    InAppBrowserService.closeInAppBrowser(store.dispatch, 'IdleSession');
    expect(logEvent).not.toHaveBeenCalled();
  });

  it('closes no hidden window on an iPhone, which would close the next one instead', async () => {
    simulateShell({ platform: 'ios' });
    const lost = await openWindow();
    // The window fails before it was ever shown. The app is uncovered, but close is not called, as
    // the last line of this test confirms.
    lost.send('loaderror', { url: loginLink, code: -2 });
    expect(isCovered()).toBe(false);

    const download = vi.fn((_data: unknown, hide: () => void) => hide());
    // The round with a hidden window expects no close, the round with a visible one expects
    // exactly one.
    for (const isHidden of [true, false]) {
      const window = await openWindow({ inAppBrowserMessageEventListeners: [download] });
      window.send('loadstop', { url: `${portal}/documenten` });
      await expect.poll(() => window.show).toHaveBeenCalledOnce();
      if (isHidden) window.send('message', { data: {} });
      InAppBrowserService.closeInAppBrowser(store.dispatch, 'IdleSession');
      expect(window.close).toHaveBeenCalledTimes(isHidden ? 0 : 1);
    }
    expect(lost.close).not.toHaveBeenCalled();
  });

  it('goes to a login link in the app itself when no window is asked for', async () => {
    await click({ login: true });
    expect(page.location.href).toBe(loginLink);
    expect(isCovered()).toBe(false);
  });

  it('says so when the login link fails, and asks for none without a connection', async () => {
    const unwrap = vi.fn(() => Promise.reject(new Error('refused')));
    for (const onLine of [true, false]) {
      vi.stubGlobal('navigator', { onLine });
      // Takes away the message of the first round, so that the second has to bring its own.
      store.dispatch(toastHideMessage());
      await click({ showInAppBrowser: true, requestLoginLink: () => ({ unwrap }) });
      expect(windows).toHaveLength(0);
      expect(isCovered()).toBe(false);
      expect(hasToldFailure()).toBe(true);
    }
    // One request for two rounds: the one without a connection stops before asking.
    expect(unwrap).toHaveBeenCalledOnce();
  });

  it('shows what the portal answers to a login link that does not forward', async () => {
    // Must come before the window is opened, so that the timers it starts are the fake ones.
    vi.useFakeTimers();
    const window = await openWindow();
    window.send('loadstop', { url: loginLink });
    // After 3 seconds the window is still hidden; one more second shows whatever the link has
    // answered.
    vi.advanceTimersByTime(3000);
    expect(window.show).not.toHaveBeenCalled();
    vi.advanceTimersByTime(1000);
    await expect.poll(() => window.show).toHaveBeenCalledOnce();
    expect(isCovered()).toBe(false);
    // The limit for a page that does not come must end with the showing, or it would close a
    // window in use.
    vi.advanceTimersByTime(60_000);
    expect(window.close).not.toHaveBeenCalled();
    expect(pressBack()).toBe(0);
  });

  it('gives up a page that neither comes nor fails', async () => {
    vi.useFakeTimers();
    const window = await openWindow();
    // No event is sent at all, so it is the time limit alone that closes the window and tells of
    // the failure.
    vi.advanceTimersByTime(30_000);
    expect(window.close).toHaveBeenCalledOnce();
    expect(isCovered()).toBe(false);
    expect(hasToldFailure()).toBe(true);
  });

  it('lets the back button end the wait, for the link as for its page', async () => {
    const window = await openWindow();
    pressBack();
    expect(window.close).toHaveBeenCalledOnce();
    expect(isCovered()).toBe(false);

    let answer = (_link: string) => {};
    // The promise runs its function at once, so answer is replaced before the click and the test
    // decides when the link arrives.
    const link = new Promise<string>((resolve) => (answer = resolve));
    const done = openWindow({ requestLoginLink: () => ({ unwrap: () => link }) });
    // Covered before the link is there, as the click covers the app without waiting for the
    // answer.
    expect(isCovered()).toBe(true);
    pressBack();
    expect(isCovered()).toBe(false);
    answer(loginLink);
    await done;
    // The one window is that of the first part; a link that arrives after the back button opens
    // nothing.
    expect(windows).toHaveLength(1);
    expect(hasToldFailure()).toBe(false);
    expect(pressBack()).toBe(0);
  });

  describe('that locks meanwhile', () => {
    const replace = vi.fn();

    beforeEach(() => {
      replace.mockClear();
      const location = { pathname: '/more-menu' };
      vi.spyOn(historyRef, 'current', 'get').mockReturnValue({ location, replace } as never);
      // Locked is the default in this group. Tests put single unlocked answers in front of it.
      vi.spyOn(SessionService, 'isLocked').mockResolvedValue(true);
    });

    it.each([
      [{ showInAppBrowser: true }, false],
      [{ login: true }, false],
      [{ login: true }, true],
    ])(
      'opens no login link, but asks for the access code: %j, locked before: %s',
      async (link, wasLocked) => {
        // Unlocked when clicked and locked once the link is there: the link has been requested,
        // but must not be used.
        if (!wasLocked) vi.mocked(SessionService.isLocked).mockResolvedValueOnce(false);
        const unwrap = vi.fn(async () => loginLink);
        await click({ ...link, requestLoginLink: () => ({ unwrap }) });
        expect(unwrap).toHaveBeenCalledTimes(wasLocked ? 0 : 1);
        expect(replace).toHaveBeenCalledWith('/activate');
        expect(windows).toHaveLength(0);
        expect(page.location.href).toBe('app');
        expect(isCovered()).toBe(false);
        expect(hasToldFailure()).toBe(false);
      },
    );

    it('opens no login link afterwards either', async () => {
      // The app counts as unlocked here, so it is giveUpLinks and not the lock check that makes
      // the late answer go to waste.
      vi.mocked(SessionService.isLocked).mockResolvedValue(false);
      let answer = (_link: string) => {};
      const link = new Promise<string>((resolve) => (answer = resolve));
      const done = click({ showInAppBrowser: true, requestLoginLink: () => ({ unwrap: () => link }) });
      giveUpLinks();
      expect(isCovered()).toBe(false);
      expect(pressBack()).toBe(0);
      answer(loginLink);
      await done;
      expect(windows).toHaveLength(0);
    });

    it('closes a window whose page has only come now, unless it needs no login', async () => {
      // The two unlocked answers are used up before the window opens, so the app is locked by the
      // time its page has loaded.
      vi.mocked(SessionService.isLocked).mockResolvedValueOnce(false).mockResolvedValueOnce(false);
      const own = await openWindow();
      own.send('loadstop', { url: `${portal}/pagina` });
      await expect.poll(() => own.close).toHaveBeenCalledOnce();
      expect(own.show).not.toHaveBeenCalled();

      // This page was opened without a login link, so it is shown even though the app is locked.
      const open = await openWindow({ useMagicLink: false });
      open.send('loadstop', { url: `${portal}/inschrijven` });
      await expect.poll(() => open.show).toHaveBeenCalledOnce();
      expect(open.close).not.toHaveBeenCalled();
    });
  });

  it('extends a valid session while the user is busy in the window', async () => {
    const isValid = vi.spyOn(SessionService, 'isValid').mockResolvedValue(true);
    vi.spyOn(SessionService, 'isLocked').mockResolvedValue(false);
    const activate = vi.spyOn(SessionService, 'activateSession').mockResolvedValue();
    const window = await openWindow();
    window.send('beforeload', { url: `${portal}/formulier` }, () => {});
    window.send('loadstop', { url: `${portal}/formulier` });
    window.send('message', { data: 'typed' });
    // One extension for each of the three events: a page about to load, a page loaded and a
    // message.
    await expect.poll(() => activate.mock.calls.length).toBe(3);

    isValid.mockResolvedValue(false);
    window.send('loadstop', { url: `${portal}/verder` });
    // Waits for the fourth question about the session first; otherwise the unchanged count below
    // would prove nothing.
    await expect.poll(() => isValid.mock.calls.length).toBe(4);
    expect(activate).toHaveBeenCalledTimes(3);
  });
});

it.each([
  ['ios', false, '%7C'],
  ['ios', true, '|'],
  ['android', false, '|'],
] as const)(
  'on %s (iOS 17 or newer: %s) an address for the translator has %s',
  async (platform, isNew, bar) => {
    simulateShell({ platform });
    // The has trap answers no to every "in" check on URL, as on a system that lacks a newer static
    // method, while new URL still works.
    vi.stubGlobal('URL', isNew ? URL : new Proxy(URL, { has: () => false }));
    await click({ googleTranslateLanguage: 'en' });
    expect(page.location.href).toBe(`${portal}/pagina#googtrans(nl${bar}en)`);
  },
);

describe('in a browser', () => {
  it.each([
    ['/over-ons', `${portal}/over-ons#googtrans(nl|en)`],
    [`${portal}/over-ons`, `${portal}/over-ons#googtrans(nl|en)`],
    ['https://other.example/x', 'https://other.example/x'],
    ['//other.example/x', 'https://other.example/x'],
    ['whatsapp://send?phone=31', 'whatsapp://send?phone=31'],
  ])('opens %s in a new window, translated when it is the portal', async (url, address) => {
    await click({ url, googleTranslateLanguage: 'en' });
    expect(page.open).toHaveBeenCalledExactlyOnceWith(address, '_blank', 'noopener');
  });

  it('opens the window within the click and fills it when the login link arrives', async () => {
    // Opener starts as the app's page, so that the test can see it being cut.
    const opened = { opener: page, location: { href: '' }, close: vi.fn() };
    page.open.mockReturnValue(opened);
    const done = click({ login: true });
    // Expected before the await: browsers tend to block a window that opens after the click has
    // been handled. With noopener, open would give no window to fill later.
    expect(page.open).toHaveBeenCalledExactlyOnceWith('', '_blank');
    await done;
    expect(opened).toMatchObject({ opener: null, location: { href: loginLink } });

    // No link comes, so the window that was opened ahead for it has to be closed again.
    await click({ login: true, requestLoginLink: () => ({ unwrap: async () => undefined }) });
    expect(opened.close).toHaveBeenCalledOnce();
  });

  it.each(['javascript://%0aalert(1)', ''])('opens nothing for "%s"', async (url) => {
    await click({ url });
    expect(page.open).not.toHaveBeenCalled();
    expect(page.location.href).toBe('app');
  });

  it('leaves telephone numbers to the phone', async () => {
    // Even with a login asked for, the number goes to the location unchanged and no window is
    // opened.
    await click({ url: 'tel:0201234567', login: true });
    expect(page.location.href).toBe('tel:0201234567');
    expect(page.open).not.toHaveBeenCalled();
  });
});

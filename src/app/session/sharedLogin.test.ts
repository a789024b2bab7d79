/*
 * Plays several browser windows in one process and checks which of them start anew when a login
 * changes elsewhere. The windows share one fake local storage, but each loads its own copy of the
 * module and so keeps its own idea of the current login. A test starts the browser, opens windows,
 * lets one of them act and then delivers the events by hand, as the fake storage sends none.
 */
import { afterEach, expect, it, vi } from 'vitest';

let texts: Record<string, string>;

/** The browser's local storage. Without `isKept` it takes everything and stores nothing. */
const startBrowser = (isKept = true) => {
  texts = {};
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => texts[key] ?? null,
    setItem: (key: string, text: string) => {
      if (isKept) texts[key] = text;
    },
  });
};

/** A window of it, which runs the app's code by itself. */
const openWindow = async (pathname = '/offers', isForThisWindow = () => true) => {
  // A fresh import gives this window its own `loginVersion`, `login` and `isRestarting`; without
  // the reset all windows would share them and no change could come from another one.
  vi.resetModules();
  const { SharedLogin } = await import('./sharedLogin');
  const page = new EventTarget();
  const surroundings = Object.assign(new EventTarget(), { location: { pathname } });
  vi.stubGlobal('document', page);
  // The module looks up `window.location` only when an event arrives, so the path of the window
  // opened last counts for all of them. A window whose path matters has to be opened last.
  vi.stubGlobal('window', surroundings);
  const restart = vi.fn();
  // Comes before `join`, which asks `isForThisWindow` of what is given here. As `takeOver`
  // declines, a replaced login leads to `restart`.
  SharedLogin.watch({ restart, isForThisWindow, takeOver: () => false });
  SharedLogin.join();
  return {
    restart,
    isOwn: SharedLogin.isOwn,
    beginLogin: SharedLogin.begin,
    goInside: SharedLogin.restartIfReplaced,
    logIn: () => {
      SharedLogin.begin();
      SharedLogin.share();
    },
    /** As all that stores tokens does, fresh ones included. */
    store: SharedLogin.share,
    logOut: () => {
      SharedLogin.begin();
      // The fake reads this variable at each call, so a new object empties the storage for all
      // windows at once.
      texts = {};
      SharedLogin.join();
    },
    hear: () => surroundings.dispatchEvent(new Event('storage')),
    comeToFront: () => page.dispatchEvent(new Event('visibilitychange')),
  };
};

type Window = Awaited<ReturnType<typeof openWindow>>;

afterEach(() => {
  vi.unstubAllGlobals();
});

// Say the first login stores version 0.42, which `here` reads as it opens. A logout leaves no
// version and a next login stores 0.77: both differ from 0.42. Fresh tokens write nothing, as a
// version is there already, and after its own logout or login a window reads the version again.
// Two events follow, yet one restart is expected, because a window that is restarting doesn't ask
// twice.
it.each<[string, number, (here: Window, other: Window) => void]>([
  ['a logout in another window', 1, (_, other) => other.logOut()],
  [
    'a logout and another login there',
    1,
    (_, other) => {
      other.logOut();
      other.logIn();
    },
  ],
  ['fresh tokens there', 0, (_, other) => other.store()],
  ['its own logout', 0, (here) => here.logOut()],
  [
    'its own next login',
    0,
    (here) => {
      here.logOut();
      here.logIn();
    },
  ],
])('after %s a window starts anew so many times: %i', async (_, times, happen) => {
  startBrowser();
  const first = await openWindow();
  first.logIn();
  const here = await openWindow();
  happen(here, first);
  here.hear();
  here.comeToFront();
  expect(here.restart).toHaveBeenCalledTimes(times);

  // Opened after the change, it starts out with the present version and has nothing to catch up
  // with.
  const again = await openWindow();
  again.hear();
  again.comeToFront();
  expect(again.restart).not.toHaveBeenCalled();
});

it.each([
  ['/onboarding', 1],
  ['/login', 0],
  ['/meekijken', 0],
])('%s without a login starts anew for one elsewhere so many times: %i', async (path, times) => {
  startBrowser();
  const other = await openWindow();
  const here = await openWindow(path);
  other.logIn();
  here.hear();
  expect(here.restart).toHaveBeenCalledTimes(times);
});

it.each<[string, number, (other: Window) => void]>([
  ['no login', 0, () => {}],
  ['a login', 1, (other) => other.logIn()],
])(
  'with %s in another window, one given up halfway starts anew so many times: %i',
  async (_, times, happen) => {
    startBrowser();
    const other = await openWindow();
    const here = await openWindow('/login');
    // Notes the version as it is now, none, so a login stored later counts as a replacement. On
    // this path the event is passed over, and only the direct call in `goInside` finds out.
    here.beginLogin();
    happen(other);
    here.hear();
    expect(here.restart).not.toHaveBeenCalled();
    expect(here.goInside()).toBe(times > 0);
    expect(here.restart).toHaveBeenCalledTimes(times);
  },
);

it('a login that an earlier version has stored goes on, and other windows hear of its end', async () => {
  startBrowser();
  const here = await openWindow();
  const other = await openWindow();
  // With no version stored, the first call writes the fixed text `unchanged` and the second finds
  // it and writes nothing. That text never counts as a replacement, but its removal by the logout
  // does.
  for (const window of [here, other]) window.store();
  here.hear();
  expect(here.restart).not.toHaveBeenCalled();
  other.logOut();
  here.hear();
  expect(here.restart).toHaveBeenCalledOnce();
});

// `share` reads the version back after saving it. If it remembered the number it had made up, the
// empty storage would look like a logout at the next event.
it('a window never starts anew where the browser stores nothing', async () => {
  startBrowser(false);
  const here = await openWindow();
  here.logIn();
  here.hear();
  here.comeToFront();
  expect(here.restart).not.toHaveBeenCalled();
});

it('a stored login that is not for a window is left alone there until another one takes its place', async () => {
  startBrowser();
  const other = await openWindow();
  other.logIn();
  const here = await openWindow('/offers', () => false);
  here.hear();
  // `join` still notes the stored version although the login isn't used here, so only a change of
  // it leads to a restart.
  expect(here.isOwn()).toBe(true);
  expect(here.restart).not.toHaveBeenCalled();
  other.logOut();
  here.hear();
  expect(here.restart).toHaveBeenCalledOnce();
});

/*
 * Mounts the real `Routing` once with a small table of pages and drives it through `historyRef`,
 * the way links and buttons would. The tests share that one app, its history and a few module
 * variables, so the hook before each test brings it back to a single fresh `/offers` page on top
 * of an empty one. Most steps then wait with `expectPage` until no animation runs and exactly one
 * page is visible. Pages report each entry to `entered`, which lets a test prove not only where
 * the user ended but also which pages were entered on the way.
 */
import { useIonViewWillEnter } from '@ionic/react';
import { type ComponentType, useState } from 'react';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react/pure';
import { sanitizeHtml } from '@/app/markup/sanitizeHtml';
import { useHardwareBackButton } from '@/app/navigation/hardwareBackButton';
import { forgetHistory, historyRef } from '@/app/navigation/historyRef';
import { leavePages } from '@/app/navigation/leavePages';
import { useAppLocation } from '@/app/navigation/pageLocation';
import { app } from '@/app/platform/app';
import { Command, CommandService } from '@/app/session/commandService';
import { ErrorBoundary } from '../frame/ErrorBoundary';
import { TestApp } from '../testing/TestApp';
import { InsidePageContext, lazyPage } from './lazyPage';
import { Redirect } from './Redirect';
import { Routing } from './Routing';
import type { RouteTable } from './routeTable';

const history = historyRef.current;
const entered = vi.fn<(path: string) => void>();
const windowClosed = vi.fn();

const Page = ({ name }: { name: string }) => {
  const { pathname, search } = useAppLocation();
  const [count, setCount] = useState(0);
  // Ionic calls this again when a kept page comes back into view, so one mounted page can report
  // several entries. The dependency keeps the reported path current.
  useIonViewWillEnter(() => entered(pathname), [pathname]);
  // The tall block at the end makes the page scroll, and anything appended after it lies far below
  // the top: the tests on scrolling rely on both, as they do on the counter to tell a kept page
  // from a remounted one.
  return (
    <div data-name={name} style={{ height: '100%', overflow: 'auto', background: 'white' }}>
      <h1>{name}</h1>
      <p>{`${pathname}${search}`}</p>
      <button type="button" onClick={() => setCount(count + 1)}>{`pressed ${count}`}</button>
      <div style={{ height: 3000 }} />
    </div>
  );
};

const WindowPage = () => {
  useHardwareBackButton(420, windowClosed);
  return <Page name="window" />;
};

const Late = () => <Page name="late" />;
const LatePage = lazyPage(() => Promise.resolve({ Late }), 'Late');

/**
 * Kept outside the component, so that the page throws again if it is mounted anew. The state in
 * `FragilePage` serves only to cause a render: the flag must be set before `draw(true)`, as that
 * render reads it.
 */
let isBroken = false;
const FragilePage = () => {
  const [, draw] = useState(isBroken);
  if (isBroken) throw new Error('Broken');
  const breakDown = () => {
    isBroken = true;
    draw(true);
  };
  return (
    <button type="button" onClick={breakDown}>
      break
    </button>
  );
};

/** Code loads once: a test that watches it brings its own. */
let OwnCode: ComponentType = Late;

/**
 * Filled in by `WaitingPage` when it renders; before that, a call does nothing. A test therefore
 * waits for the text "waiting" before it calls this.
 */
let bringContent = () => {};
const WaitingPage = () => {
  const [isHere, setHere] = useState(false);
  bringContent = () => setHere(true);
  return isHere ? <Page name="content" /> : <header>waiting</header>;
};

/**
 * An id has to be digits: `/offers/12` is an offer, while `/offers/filters/rent` matches no route
 * here and gets the error page, under its own path all the same.
 */
const routes: RouteTable = {
  '/': { exact: true, render: () => <Redirect to="/offers" /> },
  '/offers': { exact: true, render: () => <Page name="offers" /> },
  '/profile': { exact: true, render: () => <Page name="profile" /> },
  '/offers/filters': { exact: true, routeTransition: 'overlay', render: () => <Page name="filters" /> },
  '/offers/:id(\\d+)': { exact: true, render: () => <Page name="offer" /> },
  '/window': { exact: true, component: WindowPage },
  '/late': { exact: true, render: () => <LatePage /> },
  '/fragile': { exact: true, component: FragilePage },
  '/own': { exact: true, render: () => <OwnCode /> },
  '/part': {
    exact: true,
    // The same `OwnCode` as under `/own`, but marked as a part inside a page, for which waiting
    // looks different: a spinner is expected here.
    render: () => (
      <InsidePageContext value={true}>
        <OwnCode />
      </InsidePageContext>
    ),
  },
  '/waiting': { exact: true, component: WaitingPage },
  '/empty': { exact: true, render: () => null },
};
const tabs = ['/offers', '/profile'];
const NotFound = () => <Page name="not found" />;

/**
 * A page halfway through a slide or a fade does not count: it must stand exactly at the top left
 * corner and be fully opaque.
 */
const isShown = (page: Element) => {
  const { display, visibility, opacity } = getComputedStyle(page);
  const { x, y, width } = page.getBoundingClientRect();
  return (
    display !== 'none' && visibility !== 'hidden' && Number(opacity) === 1 && x === 0 && y === 0 && width > 0
  );
};

/** The paths of the pages that the user sees, once nothing moves any more. */
const shownPages = () => {
  // While something moves the answer is a string, which equals no list of paths, so a poll simply
  // tries again.
  const moving = document.getAnimations().some(({ playState }) => playState === 'running');
  return moving
    ? 'moving'
    : [...document.querySelectorAll<HTMLElement>('ion-router-outlet > .ion-page')]
        .filter(isShown)
        .map((page) => page.dataset.path);
};
/**
 * The list must hold this path and no other, so a second page still visible fails it too. Paths
 * come without their query: at `/offers?view=map` the list is still `/offers`.
 */
const expectPage = (path: string) => expect.poll(shownPages).toEqual([path]);
/**
 * Gives null while there is no such page, in spite of the type; some tests wait for exactly that.
 */
const frame = (path: string) =>
  document.querySelector<HTMLElement>(`ion-router-outlet > .ion-page[data-path="${path}"]`)!;
const pressBack = () => document.dispatchEvent(new Event('backbutton'));

// The `pure` entry of the library does not unmount after each test, so this one app lives through
// all of them.
beforeAll(async () => {
  await render(
    <TestApp>
      <ErrorBoundary>
        <Routing routes={routes} footerMenuRoutes={tabs} errorPage={NotFound} />
      </ErrorBoundary>
    </TestApp>,
  );
});

/** No page is left of the test before. */
beforeEach(async () => {
  // The order matters: the old history is forgotten first, then waiting for `/empty` lets the
  // former pages go, so that `/offers` is built anew with its counter at 0. The mocks are cleared
  // last, or the entry of `/offers` itself would be counted.
  forgetHistory();
  history.replace('/empty');
  await expectPage('/empty');
  history.push('/offers');
  await expectPage('/offers');
  entered.mockClear();
  windowClosed.mockClear();
});

test('going back brings the page below back as it was left', async () => {
  // The element itself is held on to: finding the same one in the document later proves that the
  // page was kept, not drawn again.
  const offers = frame('/offers').firstElementChild!;
  offers.querySelector('button')!.click();
  offers.scrollTop = 700;
  history.push('/offers/12');
  await expectPage('/offers/12');
  history.back();
  await expectPage('/offers');
  expect(offers.isConnected && offers.textContent).toContain('pressed 1');
  expect(offers.scrollTop).toBe(700);
  // The page that was left is removed only some time after the one below is shown, hence the poll.
  await expect.poll(() => frame('/offers/12')).toBeNull();
  expect(entered.mock.calls.flat()).toEqual(['/offers/12', '/offers']);
});

test('the focus goes to the title of a new page, and back to what was pressed', async () => {
  const button = frame('/offers').querySelector('button')!;
  button.focus();
  history.push('/offers/12');
  await expectPage('/offers/12');
  const focused = () => document.activeElement;
  await expect.poll(focused).toBe(frame('/offers/12').querySelector('h1'));
  history.back();
  await expectPage('/offers');
  await expect.poll(focused).toBe(button);
});

// The waiting page has no `h1` yet, so its header gets the focus first; once the real content
// replaces it, the focus has to move on to the new title.
test('the focus goes to a title that comes later than its page', async () => {
  history.push('/waiting');
  const focused = () => document.activeElement?.textContent;
  await expect.poll(focused).toBe('waiting');
  bringContent();
  await expect.poll(focused).toBe('content');
});

test('a new query moves and remounts nothing', async () => {
  const offers = frame('/offers').firstElementChild!;
  history.replace('/offers?view=map');
  await expect.poll(() => offers.textContent).toContain('/offers?view=map');
  // Read without a poll on purpose: had the new query started a transition, this would give
  // "moving" or another list.
  expect(shownPages()).toEqual(['/offers']);
  expect(frame('/offers').firstElementChild).toBe(offers);
  expect(entered).not.toHaveBeenCalled();
});

test('redirects, unknown addresses, late and empty pages each end on one page', async () => {
  history.push('/');
  await expectPage('/offers');
  history.push('/nowhere');
  await expectPage('/nowhere');
  expect(frame('/nowhere').textContent).toContain('not found');
  history.push('/late');
  await expectPage('/late');
  expect(entered).toHaveBeenLastCalledWith('/late');
  // This page never gets a child node, so it is shown only when the patience of `PageOutlet` runs
  // out, after some 400 ms.
  history.push('/empty');
  await expectPage('/empty');
});

test('a part that keeps the user waiting says so', async () => {
  let bringPart = () => {};
  const load = () =>
    new Promise<{ Part: () => string }>((resolve) => {
      // Set only when loading begins. The spinner shows that it has, so the call after that poll
      // resolves the real promise.
      bringPart = () => resolve({ Part: () => 'part' });
    });
  OwnCode = lazyPage(load, 'Part');
  history.push('/part');
  await expect.poll(() => frame('/part')?.querySelector('vox-spinner')).toBeTruthy();
  bringPart();
  await expect.poll(() => frame('/part').textContent).toBe('part');
});

test('a page whose code is missing can be left, and comes when asked for again', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  let isOffline = true;
  // The flag is read at each attempt. The second visit still fails, as it is changed only just
  // before the retry, which then gets the page.
  OwnCode = lazyPage(
    () => (isOffline ? Promise.reject(new Error('offline')) : Promise.resolve({ Late })),
    'Late',
  );
  const button = (name: string) =>
    [...frame('/own').querySelectorAll('button')].find(({ textContent }) => textContent === name);
  history.push('/own');
  await expectPage('/own');
  await expect.poll(() => button('Terug')).toBeTruthy();
  button('Terug')!.click();
  await expectPage('/offers');
  history.push('/own');
  await expectPage('/own');
  await expect.poll(() => button('Probeer opnieuw')).toBeTruthy();
  isOffline = false;
  button('Probeer opnieuw')!.click();
  await expect.poll(() => frame('/own').textContent).toContain('late');
});

// The history is `/empty`, `/offers`, `/profile`, `/fragile` by then. Both ways back lead one step
// down to `/profile`, while the button of the error page goes to `/offers`.
test.each([
  [
    'its button',
    () => document.querySelector<HTMLElement>('.error-page__paper .plain-button')!.click(),
    '/offers',
  ],
  ['the browser', () => history.back(), '/profile'],
  ['the hardware back button', pressBack, '/profile'],
])('the error page of a page that broke while it was shown is left by %s', async (_, leave, path) => {
  vi.spyOn(console, 'error').mockReturnValue();
  history.push('/profile');
  await expectPage('/profile');
  // An earlier case left this true; the page would then throw on its first render instead of while
  // it is shown.
  isBroken = false;
  history.push('/fragile');
  await expectPage('/fragile');
  frame('/fragile').querySelector('button')!.click();
  await expect.poll(() => document.querySelector('.error-page')).not.toBeNull();
  leave();
  await expectPage(path);
  expect(document.querySelector('.error-page')).toBeNull();
});

test('the way back counts on after an entry that the app did not make', async () => {
  // The browser adds this entry by itself, without the position that the app keeps with its own.
  // If counting began again there, the back button could take `/profile` for the first page and
  // leave the app.
  window.location.hash = 'part';
  await expect.poll(() => history.location.hash).toBe('#part');
  history.push('/profile');
  await expectPage('/profile');
  pressBack();
  await expectPage('/offers');
});

test.each([
  ['/offers/12', '/offers/12?tab=1'],
  ['/offers/12?tab=1#part', '/offers/12?tab=1&view=list'],
])(
  'two taps on a link to %s, where its page is at %s by then, are undone by one step back',
  async (link, own) => {
    // The three calls follow each other without a wait, as quick taps do. The second push of the
    // link must not leave an entry of its own behind, or one step back would end on the offer
    // again.
    history.push(link);
    history.replace(own);
    history.push(link);
    await expectPage('/offers/12');
    pressBack();
    await expectPage('/offers');
  },
);

// `/profile` is opened before each row, so Back has to end there in all three. In the first row
// `/offers` lies right below the filters; in the others it does not and has to take their place.
test.each([
  ['from the page that they were opened on', ['/offers', '/offers/filters', '/offers/filters/rent']],
  ['from elsewhere', ['/offers/filters', '/offers/filters/rent', '/offers/filters/rent/low']],
  ['from the first of them', ['/offers/filters']],
])(
  'pages on top of each other are left at once, %s, and Back leads on to the one before',
  async (_, paths) => {
    for (const path of ['/profile', ...paths]) {
      history.push(`${path}?tab=1`);
      await expectPage(path);
    }
    entered.mockClear();
    // Called twice in a row, like a double tap: the second call may not go back any further. That
    // `/offers` is the only entry recorded shows that no page in between came into view.
    leavePages('/offers/filters', '/offers');
    leavePages('/offers/filters', '/offers');
    await expectPage('/offers');
    expect(entered.mock.calls.flat()).toEqual(['/offers']);
    // What it showed may have nothing left: it chooses anew.
    expect(history.location.search).toBe('');
    pressBack();
    await expectPage('/profile');
  },
);

test('links in texts lead to pages and to parts of their page without starting the app anew', async () => {
  const offers = frame('/offers').firstElementChild!;
  const text = offers.appendChild(document.createElement('p'));
  text.innerHTML = sanitizeHtml(
    '<a href="#the costs"><b>Costs</b></a> <a href="#">Top</a> <a href="/profile?tab=1">You</a> <i id="the costs">5</i> <vox-link link="/offers/12">Home</vox-link>',
  );
  const [toPart, toNothing, toPage] = text.querySelectorAll('a');
  // The click lands on the `b` inside the link, so the link has to be found from an element within
  // it. The scroll is checked at once, without a poll: it happens during the click.
  toPart!.querySelector('b')!.click();
  expect(offers.scrollTop).toBeGreaterThan(1000);
  toNothing!.click();
  expect(history.location).toMatchObject({ pathname: '/offers', hash: '' });
  toPage!.click();
  await expectPage('/profile');
  expect(history.location.search).toBe('?tab=1');
  history.back();
  await expectPage('/offers');
  // The design-system link draws its anchor in its shadow root, and only once its code is there.
  // That is also why the query above finds just three anchors.
  const inElement = () => text.querySelector('vox-link')!.shadowRoot?.querySelector('a');
  await expect.poll(inElement).toBeTruthy();
  inElement()!.click();
  await expectPage('/offers/12');
  text.remove();
});

test.each([
  ['/profile/', '/profile'],
  ['/profile/?tab=1#part', '/profile?tab=1#part'],
  ['/', '/offers'],
])('the page of %s is that of %s', async (address, expected) => {
  // Both functions are called apart from `history`, so they may not depend on `this`.
  for (const open of [history.push, history.replace]) {
    open(address);
    await expectPage(expected.replace(/[?#].*/, ''));
    expect(window.location.href.endsWith(expected)).toBe(true);
  }
});

// The part is found by the decoded name as well as by the name as written: `#een%20plek` fits both
// `een plek` and `een%20plek`. `#100%` is no valid encoding, on which `decodeURIComponent` throws,
// and still has to work.
test.each([
  ['#een%20plek', 'een plek'],
  ['#een%20plek', 'een%20plek'],
  ['#100%', '100%'],
])('a link to %s leads to the part "%s" of its text', (href, id) => {
  const page = frame(history.location.pathname).firstElementChild!;
  page.scrollTop = 0;
  const text = page.appendChild(document.createElement('p'));
  text.innerHTML = sanitizeHtml(`<a href="${href}">a</a><b id="${id}">b</b>`);
  text.querySelector('a')!.click();
  expect(page.scrollTop).toBeGreaterThan(1000);
  text.remove();
});

test('the hardware back button belongs to the page in view', async () => {
  history.push('/window');
  await expectPage('/window');
  pressBack();
  await expect.poll(() => windowClosed.mock.calls.length).toBe(1);
  await expectPage('/window');
  // With `/profile` on top, `/window` stays mounted but no longer gets the button: the press goes
  // back one page and the count stays at 1.
  history.push('/profile');
  await expectPage('/profile');
  pressBack();
  await expectPage('/window');
  expect(windowClosed).toHaveBeenCalledTimes(1);
});

test('a new user gets to no page of the one before, and leaves the app from their first', async () => {
  const exit = vi.spyOn(app, 'exit').mockResolvedValue(undefined);
  // Back from the third offer leaves entries on both sides of `/offers/2`. The browser keeps these
  // after `forgetHistory`, so going forward and back later still reaches them, but they must show
  // `/offers` and not the offers of the former user.
  for (const path of ['/offers/1', '/offers/2', '/offers/3']) history.push(path);
  history.back();
  await expectPage('/offers/2');
  forgetHistory();
  history.replace('/profile');
  await expectPage('/profile');
  pressBack();
  await expect.poll(() => exit.mock.calls.length).toBe(1);
  history.forward();
  await expectPage('/offers');
  history.back();
  await expectPage('/profile');
  history.back();
  await expectPage('/offers');
});

test('a lock covers the page at once', async () => {
  CommandService.runCommand(Command.CLEAR_SESSION);
  // Notes the horizontal place of the new page in each animation frame from the moment it is no
  // longer invisible. Just 0 in the set means that it never slid in, which would have left the old
  // page in sight.
  const places = new Set<number>();
  while (String(shownPages()) !== '/activate') {
    await new Promise(requestAnimationFrame);
    const page = frame('/activate');
    if (page?.matches(':not(.ion-page-invisible)')) places.add(page.getBoundingClientRect().x);
  }
  expect([...places]).toEqual([0]);
});

test('quick walks end on the right page and only that one', async () => {
  // A fixed seed gives the same walks on each run, so a failure can be repeated. From 7 the first
  // seed is 1282168116, about 0.597 of the range; times 8 and rounded down that is 4, so the first
  // path is `/offers/2`.
  let seed = 7;
  const random = (below: number) => {
    seed = (seed * 1103515245 + 12345) & 0x7fffffff;
    return Math.floor((seed / 0x7fffffff) * below);
  };
  const paths = [
    '/offers',
    '/profile',
    '/offers/filters',
    '/offers/1',
    '/offers/2',
    '/late',
    '/nowhere',
    '/',
  ];
  for (let walk = 0; walk < 8; walk++) {
    let depth = 0;
    const steps: string[] = [];
    for (let step = 0; step < 8; step++) {
      const path = paths[random(paths.length)]!;
      // Going back is drawn only while the walk has pushed more often than it went back, which
      // keeps it from wandering off into the entries before it.
      const kind = depth > 0 ? random(4) : random(3);
      if (kind === 3) {
        // `history.back()` takes effect later, so the listener is added first and the walk waits
        // for it; otherwise the next step would start from the old place.
        const popped = new Promise((resolve) => addEventListener('popstate', resolve, { once: true }));
        history.back();
        depth -= 1;
        await popped;
      } else if (kind === 2) history.replace(path);
      else {
        history.push(path);
        depth += 1;
      }
      steps.push(kind === 3 ? 'back' : `${kind === 2 ? 'replace' : 'push'} ${path}`);
      // No pause at all in two of five cases, otherwise one that may end in the middle of a
      // transition: steps have to interrupt each other.
      const pause = [0, 0, 30, 120, 300][random(5)]!;
      if (pause) await new Promise((resolve) => setTimeout(resolve, pause));
    }
    await expect
      .poll(() => String(shownPages()) === history.location.pathname, { message: steps.join(', ') })
      .toBe(true);
  }
});

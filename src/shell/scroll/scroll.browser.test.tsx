/*
 * Tests the scroll hooks in a real browser, since they depend on layout, focus and true scrolling.
 * Small components give the hooks a scroller of known size; the tests rerender them, scroll or
 * send input, and compare places, focus or what is in the document. Where a hook has to learn that
 * its page left or came to the front, Ionic's life cycle events are fired by hand through a
 * context. Observers and soft scrolling answer late, so many checks wait for frames or poll.
 */
import { DefaultIonLifeCycleContext, IonApp, IonLifeCycleContext } from '@ionic/react';
import { type ReactNode, useRef } from 'react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { useKeptPlace } from './useKeptPlace';
import { useNearbyRow } from './useNearbyRow';
import { useScrollFromAnywhere } from './useScrollFromAnywhere';
import { useScrollUp } from './useScrollUp';

/**
 * The outer box of 100 px scrolls the 2000 px inside it. The hook is given only the inner element
 * and has to find the box by itself.
 */
const List = ({ order, skip = false }: { order: string; skip?: boolean }) => {
  const list = useRef<HTMLDivElement>(null);
  useScrollUp(order, list, skip);
  return (
    <div data-testid="page" style={{ height: 100, overflow: 'auto' }}>
      <div ref={list} style={{ height: 2000 }} />
    </div>
  );
};

test('a list goes to its top when its order changed while another page was in front, and only then', async () => {
  // One object for all renders of this test, so that the events reach the list that is already
  // mounted.
  const events = new DefaultIonLifeCycleContext();
  const page = (order: string, skip?: boolean) => (
    <IonLifeCycleContext.Provider value={events}>
      <List order={order} skip={skip} />
    </IonLifeCycleContext.Provider>
  );
  const { rerender, getByTestId } = await render(page(''));
  // Calls are counted, not places: the page stands at 0 all along, so scrollTop would tell
  // nothing.
  const scrollUp = vi.spyOn(getByTestId('page').element(), 'scrollTo');
  events.ionViewDidEnter();
  // The saved order comes late.
  await rerender(page('rent'));
  // The order went from '' to 'rent' while the page was in front. Leaving and coming back with
  // 'rent' both times must not scroll.
  events.ionViewWillLeave();
  events.ionViewDidEnter();
  expect(scrollUp).not.toHaveBeenCalled();

  events.ionViewWillLeave();
  // Sorted from another list, which this one heeds on a later visit.
  await rerender(page('size', true));
  events.ionViewDidEnter();
  expect(scrollUp).not.toHaveBeenCalled();
  // A change passed over under skip is not lost: the order is still 'size', and the first visit
  // without skip makes the one call.
  events.ionViewWillLeave();
  await rerender(page('size'));
  events.ionViewDidEnter();
  expect(scrollUp).toHaveBeenCalledOnce();
});

/**
 * Heights are in px. What a test leaves out falls back to the defaults of KeptList, so a change
 * describes the whole new state: { above: 140 } after { isHidden: true } also shows the page
 * again.
 */
interface KeptListProps {
  order?: string;
  above?: number;
  rows?: string[];
  height?: number;
  isHidden?: boolean;
  children?: ReactNode;
}

const letters = [...'abcdefghij'];

/** Rows of another height are drawn anew, as in another view. */
const KeptList = ({ order = '', above = 80, rows = letters, height = 400, isHidden }: KeptListProps) => {
  const list = useRef<HTMLDivElement>(null);
  useKeptPlace(list);
  useScrollUp(order, list, false);
  return (
    <div data-testid="page" style={{ height: 500, overflow: 'auto', display: isHidden ? 'none' : '' }}>
      <div ref={list}>
        <div style={{ height: above }} />
        {rows.length > 0 && (
          <ul key={height} style={{ margin: 0, padding: 0, listStyle: 'none' }}>
            {rows.map((row) => (
              <li key={row} data-row={row} style={{ height }}>
                {row}
              </li>
            ))}
          </ul>
        )}
      </div>
    </div>
  );
};

/**
 * The list is emptied, reversed, emptied and put back while hidden, and only the last step shows
 * it. A hidden scroller has no height, so useKeptPlace keeps its notes from before the first step.
 */
const sortedToAndFro = [
  { isHidden: true },
  { isHidden: true, rows: [] },
  { isHidden: true, rows: letters.toReversed() },
  { isHidden: true, rows: [] },
  { isHidden: true },
  {},
];

// A case names what happens, how far the page is scrolled, the row whose place is compared and the
// changes, rendered one after another. Row d begins at 80 + 3 * 400 = 1280, the first to begin
// below 900. With 140 px above it begins at 1340, so scrollTop has to become 960. Where d to h go,
// no noted row is left and the list must not move: c stays.
test.each<[string, number, string, KeptListProps[]]>([
  ['something comes above, further down', 900, 'd', [{ above: 140 }]],
  ['what is above goes', 900, 'd', [{ above: 0 }]],
  ['something comes above behind another page', 900, 'd', [{ isHidden: true }, { above: 140 }]],
  ['all is drawn anew, and higher', 900, 'd', [{ height: 900 }]],
  ['all is drawn anew, and lower', 3000, 'i', [{ height: 200 }]],
  ['rows before it go', 900, 'd', [{ rows: letters.slice(2) }]],
  ['as many rows come before it as go after it', 900, 'd', [{ rows: ['new', ...letters.slice(0, -1)] }]],
  ['the five rows after it go', 900, 'c', [{ rows: [...'abcij'] }]],
  ['it goes itself: the next one is read', 900, 'e', [{ rows: letters.filter((row) => row !== 'd') }]],
  ['the list is sorted to and fro behind another page', 900, 'd', sortedToAndFro],
])('what is read stays in place when %s', async (_, scrolledBy, read, changes) => {
  const { rerender, getByTestId, getByText } = await render(<KeptList />);
  // Frame callbacks run before the resize observers of their own frame, so only the second one is
  // sure to come after the hook has answered.
  const nextFrame = async () => {
    await new Promise(requestAnimationFrame);
    await new Promise(requestAnimationFrame);
  };
  await nextFrame();
  getByTestId('page').element().scrollTop = scrolledBy;
  await nextFrame();
  // Measured against the window and not by scrollTop, which has to change for the row to stay
  // where it is.
  const place = () => getByText(read, { exact: true }).element().getBoundingClientRect().top;
  const before = place();
  for (const change of changes) {
    await rerender(<KeptList {...change} />);
    await nextFrame();
  }
  expect(place()).toBe(before);
});

test('who stands at the top of a list stays there, and sees what comes', async () => {
  const { rerender, getByTestId } = await render(<KeptList />);
  await new Promise(requestAnimationFrame);
  await new Promise(requestAnimationFrame);
  // At the top no row is noted, so the 60 px more and the new row push the others down instead of
  // scrolling them out of sight.
  await rerender(<KeptList above={140} rows={['new', ...letters]} />);
  await new Promise(requestAnimationFrame);
  await new Promise(requestAnimationFrame);
  expect(getByTestId('page').element().scrollTop).toBe(0);
});

test('a list with other rows than before begins at its top', async () => {
  const { rerender, getByTestId } = await render(<KeptList />);
  const page = getByTestId('page').element();
  page.scrollTop = 900;
  await new Promise(requestAnimationFrame);
  await new Promise(requestAnimationFrame);
  // The empty render takes the old rows and their parent out of the document. The next rows have
  // other names, so no noted row can be found again.
  await rerender(<KeptList rows={[]} />);
  await rerender(<KeptList rows={[...'opqrst']} />);
  await expect.poll(() => page.scrollTop).toBe(0);
});

test('a list goes all the way to its top, also when it comes late or grows meanwhile', async () => {
  const events = new DefaultIonLifeCycleContext();
  const page = (order: string, list: KeptListProps = {}) => (
    <IonLifeCycleContext.Provider value={events}>
      <KeptList order={order} {...list} />
    </IonLifeCycleContext.Provider>
  );
  const { rerender, getByTestId } = await render(page('rent'));
  const scroller = getByTestId('page').element();
  const nextFrame = () => new Promise(requestAnimationFrame);
  // One visit: scrolls down, gives the hooks two frames to note it, leaves the page, renders
  // another order and comes back.
  const sort = async (order: string, list?: KeptListProps) => {
    scroller.scrollTop = 3000;
    await nextFrame();
    await nextFrame();
    events.ionViewWillLeave();
    await rerender(page(order, list));
    events.ionViewDidEnter();
  };
  await sort('size', { rows: [] });
  await expect.poll(() => scroller.scrollTop).toBe(0);
  // These rows have the same names as those noted before the sort. Had the old place been kept,
  // the list would go back down to it as they arrive.
  await rerender(page('size', { rows: letters.toReversed() }));
  await nextFrame();
  await nextFrame();
  expect(scroller.scrollTop).toBe(0);

  await sort('place', { rows: letters.toReversed() });
  // Below 2900 the way up from 3000 has surely begun. The 120 px added then must neither stop it
  // nor leave it short of the top.
  await expect.poll(() => scroller.scrollTop).toBeLessThan(2900);
  await rerender(page('place', { rows: letters.toReversed(), above: 200 }));
  await expect.poll(() => scroller.scrollTop).toBe(0);
});

/**
 * An empty row is 1000 px high and a drawn one 1100, so its height tells whether a row that was
 * emptied has kept its room.
 */
const Row = () => {
  const { ref, isDrawn } = useNearbyRow();
  return (
    <li ref={ref} style={{ minHeight: 1000 }}>
      {isDrawn && <input style={{ display: 'block', boxSizing: 'border-box', height: 1100 }} />}
    </li>
  );
};

/**
 * The caller picks the height of the scroller. A row counts as there when its list item holds the
 * one input.
 */
const renderRows = async (height: number) => {
  const { getByTestId } = await render(
    <ul data-testid="page" style={{ height, overflow: 'auto' }}>
      {Array.from({ length: 30 }, (_, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows stay as they are
        <Row key={row} />
      ))}
    </ul>,
  );
  const page = getByTestId('page').element() as HTMLElement;
  const isThere = (row: number) => page.children[row]!.childElementCount === 1;
  return { page, isThere };
};

test('rows are drawn near the screen, leave the document far from it, and keep their room and the focus', async () => {
  const { page, isThere } = await renderRows(100);
  await expect.poll(() => [0, 1].every(isThere)).toBe(true);
  expect(isThere(29)).toBe(false);
  // Held for comparing by identity: the input that comes back later has to be this very element,
  // with what was typed, and not a new one.
  const first = page.querySelector('input')!;
  first.value = 'typed';

  page.scrollTop = page.scrollHeight;
  await expect.poll(() => isThere(29) && !isThere(0)).toBe(true);
  // Falling back to the minimum of 1000 would pull up what is below by 100 px.
  expect(page.children[0]!.clientHeight).toBe(1100);

  // Behind another page all stay as they are.
  page.style.display = 'none';
  await new Promise(requestAnimationFrame);
  await new Promise(requestAnimationFrame);
  expect(isThere(29)).toBe(true);
  page.style.display = '';
  await new Promise(requestAnimationFrame);
  await new Promise(requestAnimationFrame);

  page.scrollTop = 0;
  await expect.poll(() => isThere(0) && !isThere(29)).toBe(true);
  expect(page.querySelector('input')).toBe(first);

  // The rows beside the one with the focus stay too: the keyboard goes on to them.
  first.focus();
  page.scrollTop = page.scrollHeight;
  // Only when row 29 is drawn has the long scroll taken effect; asked earlier, the focus would
  // prove nothing.
  await expect.poll(() => isThere(29)).toBe(true);
  expect(document.activeElement).toBe(first);
  // Tab finds only what is in the document. Without row 1 the focus would skip to an input further
  // on.
  await userEvent.keyboard('{Tab}');
  expect(page.children[1]).toContainElement(document.activeElement as HTMLElement);
});

test('rows that come into view are drawn at once, all of them', async () => {
  const { page, isThere } = await renderRows(1500);
  await expect.poll(() => [0, 1, 2, 3].every(isThere)).toBe(true);
  // Resolves after the first batch of changes. Were the two rows drawn one after the other, one of
  // them would still be missing at the check below.
  const hasChanged = new Promise((resolve) => {
    new MutationObserver(resolve).observe(page, { childList: true, subtree: true });
  });
  // The end of one row and the beginning of the next.
  page.scrollTop = page.children[20]!.getBoundingClientRect().top - page.getBoundingClientRect().top - 200;
  await hasChanged;
  expect([19, 20].map(isThere)).toEqual([true, true]);

  // Behind another page none is in view.
  page.style.display = 'none';
  await new Promise(requestAnimationFrame);
  expect([18, 21].map(isThere)).toEqual([false, false]);
});

/**
 * The main part is the scroller, 700 px high with more than 3000 in it, and lies outside the title
 * and the menu. A tabIndex of -1 lets the title take the focus from a script, but not by Tab.
 */
const NarrowPage = () => {
  useScrollFromAnywhere();
  return (
    <IonApp style={{ width: 200, margin: 'auto' }}>
      <h1 tabIndex={-1}>Title</h1>
      <nav className="footer-menu">
        <a href="/offers">Offers</a>
      </nav>
      <main style={{ height: 700, overflow: 'auto' }}>
        <button type="button">Home</button>
        <div style={{ height: 3000 }} />
      </main>
    </IonApp>
  );
};

test('a page scrolls by keys from its title and the menu, and by a wheel beside it, unless something lies over it', async () => {
  const { getByRole } = await render(<NarrowPage />);
  const main = getByRole('main').element();
  const title = getByRole('heading').element() as HTMLElement;
  const top = () => Math.round(main.scrollTop);
  // A browser does not scroll for wheel events made by a script, so whatever moves here was moved
  // by the hook.
  const turnWheel = (settings: WheelEventInit, target: Element = document.body) =>
    target.dispatchEvent(new WheelEvent('wheel', { bubbles: true, ...settings }));

  // A fixed layer over the whole window, outside the app. Under it neither the key nor the wheel
  // may scroll the page or take the focus from the title.
  const cover = document.createElement('div');
  cover.style.cssText = 'position: fixed; inset: 0; z-index: 1';
  document.body.append(cover);
  title.focus();
  await userEvent.keyboard('{PageDown}');
  turnWheel({ deltaY: 100 });
  expect(document.activeElement).toBe(title);
  expect(top()).toBe(0);
  cover.remove();

  turnWheel({ deltaY: 100 });
  turnWheel({ deltaY: 3, deltaMode: WheelEvent.DOM_DELTA_LINE });
  turnWheel({ deltaY: 100, ctrlKey: true });
  turnWheel({ deltaY: 100 }, title);
  // 100 px and three lines of 16 px make 148. The turn with Ctrl held and the one over the title,
  // inside the app, add nothing.
  expect(top()).toBe(148);
  turnWheel({ deltaY: 1, deltaMode: WheelEvent.DOM_DELTA_PAGE });
  // A page is the height of the main part: 148 + 700.
  expect(top()).toBe(848);

  const link = getByRole('link').element() as HTMLElement;
  link.focus();
  await userEvent.keyboard('{ArrowDown}');
  // Scrolling by a key from the menu leaves the focus on the link.
  expect(document.activeElement).toBe(link);
  // Chromium drops a key between the last step of its soft scrolling and the word that it has ended.
  const hasReachedTop = new Promise<void>((resolve) => {
    // The scroll of ArrowDown may end only now, so an end that is not at the top does not count.
    main.addEventListener('scrollend', () => top() === 0 && resolve());
  });
  await userEvent.keyboard('{Home}');
  await hasReachedTop;

  title.focus();
  await userEvent.keyboard('{End}');
  await expect.poll(top).toBe(main.scrollHeight - main.clientHeight);
  // In document order the menu link comes next after the title. That Tab reaches the button shows
  // that End also moved the starting point of the keyboard into the main part.
  await userEvent.keyboard('{Tab}');
  expect(document.activeElement).toBe(getByRole('button').element());
});

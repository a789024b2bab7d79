/*
 * Draws the shared interface parts in a real browser and checks what a user meets there: layout,
 * focus, links and who gets a tap, which need real geometry and styles. Much of what the tests
 * touch belongs to the page and not to one render, such as the history, the viewport, the root
 * font size and added stylesheets, so they push the path they need and put sizes and styles back
 * through onTestFinished. The tests about held taps stop the clock with keepTime, look with
 * elementFromPoint at what lies on top, and then let the time pass by hand.
 */
import { createElement, type ReactNode } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { cdp, page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { VoxButton, VoxDrawer, VoxModal } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import { createTestStore, TestApp } from '../testing/TestApp';
import '../frame/Content.css';
import { ButtonBase } from './ButtonBase';
import { Currency } from './Currency';
import { DecisiveButton } from './DecisiveButton';
import { Drawer } from './Drawer';
import { FooterMenu, FooterMenuBar } from './FooterMenu';
import { getFocusedElement } from './focusedElement';
import { HtmlTranslation } from './HtmlTranslation';
import { guardTaps, holdTaps } from './heldTaps';
import { IconButton } from './IconButton';
import { joinWithDivider } from './joinWithDivider';
import { PartBoundary } from './PartBoundary';
import { PullToRefresh } from './PullToRefresh';
import { SafeHtml } from './SafeHtml';
import { StatusMessage } from './StatusMessage';

/**
 * Read once, when the module loads: the tests both steer the app through this object and read from
 * it where a link has led.
 */
const history = historyRef.current;

// Cents that are left out are cut off, not rounded: 1234.99 reads 1.234 and not 1.235. A missing
// amount counts as zero.
test.each([
  [{ amount: 1234.5 }, '1.234,50'],
  [{ amount: 1234.5, withValuta: true }, '€\u00a01.234,50'],
  [{ amount: 1234.99, centsVariant: 'none' }, '1.234'],
  [{}, '0,00'],
] as const)('the amount of %o reads %s', async (props, text) => {
  const { container } = await render(
    <TestApp>
      <Currency {...props} />
    </TestApp>,
  );
  expect(container.querySelector('[translate=no]')?.textContent).toBe(text);
});

test('links of the app stay in the app, outside ones open a new window, scripts are no links', async () => {
  const { container } = await render(
    <TestApp>
      <ButtonBase href="/content/12">inside</ButtonBase>
      <ButtonBase href="https://other.example">outside</ButtonBase>
      <ButtonBase href="data:text/html,harm">script</ButtonBase>
    </TestApp>,
  );
  // All three share the class whatever tag they get, so they are found in the order in which they
  // were written.
  const [inside, outside, script] = container.querySelectorAll<HTMLElement>('.button-base');
  inside!.click();
  // The path has changed by the time the click returns; aria-current follows only when React has
  // drawn again, so that one is polled.
  expect(history.location.pathname).toBe('/content/12');
  await expect.poll(() => inside!.getAttribute('aria-current')).toBe('page');
  expect(outside).toMatchObject({ target: '_blank', rel: 'noopener' });
  // An address with the data scheme is dropped and what remains is a button, which has nowhere to
  // go.
  expect(script!.tagName).toBe('BUTTON');
});

test('the footer menu stands on the pages of its items alone', async () => {
  const store = createTestStore();
  const item = (path: string) =>
    ({ title: path, path, icon: { type: 'svg', name: 'home' }, showBadge: false }) as const;
  history.push('/offers');
  const { container } = await render(
    <TestApp store={store}>
      <FooterMenu navItems={[item('/offers'), item('/profile')]} />
    </TestApp>,
  );
  const active = () => container.querySelector('nav [aria-current]')?.textContent;
  await expect.poll(active).toBe('/offers');
  // The menu tells the page through this property on the root how much room it takes at the
  // bottom.
  expect(document.documentElement.style.getPropertyValue('--footer-space')).toBe('56px');
  // This path lies below that of an item but is none itself, so the menu has to go, and the store
  // has to know it.
  history.push('/offers/12');
  await expect.poll(() => container.querySelector('nav')).toBeNull();
  expect(store.getState().footerMenu.open).toBe(false);
});

const useNarrowScreen = async () => {
  await page.viewport(320, 568);
  // The viewport belongs to the page and would stay narrow for the tests that follow.
  onTestFinished(() => page.viewport(390, 844));
};

test('the footer menu fits a narrow screen', async () => {
  await useNarrowScreen();
  history.push('/reactions');
  const titles = ['Offers', 'Reactions', 'Contact', 'Profile', 'More'];
  const { getByRole } = await render(
    <TestApp>
      <FooterMenu
        navItems={titles.map((title) => ({
          title,
          path: `/${title.toLowerCase()}`,
          icon: { type: 'svg', name: 'home' },
          showBadge: title === 'Reactions',
        }))}
      />
    </TestApp>,
  );
  await expect.element(getByRole('link', { name: 'Reactions' })).toBeVisible();
  // More is the last of the five, so when its right edge is within the screen, the whole row is.
  expect(getByRole('link', { name: 'More' }).element().getBoundingClientRect().right).toBeLessThanOrEqual(
    320,
  );
});

test('dividers stand between what is there', () => {
  // Dividers are elements and show their key, the strings stand for themselves: that makes one
  // flat list to compare.
  const keys = joinWithDivider(['A', undefined, 'B', 'C']).map((entry) =>
    typeof entry === 'object' && entry && 'key' in entry ? entry.key : entry,
  );
  // What is missing is dropped before the counting, so B has index 1 and gets divider-1.
  expect(keys).toEqual(['A', 'divider-1', 'B', 'divider-2', 'C']);
});

test('markup from outside is cleaned', async () => {
  const { container } = await render(
    <TestApp>
      <SafeHtml html={'<b>Let op</b><img src="x" onerror="window.harmed = true">'} />
    </TestApp>,
  );
  expect(container.querySelector('b')?.textContent).toBe('Let op');
  expect(container.querySelector('[onerror]')).toBeNull();
});

// The width can come from nowhere but the cells, from a style or from an attribute, and a minimum
// width resists shrinking in yet another way.
test.each(['', 'style="width: 900px"', 'width="900"', 'style="min-width: 900px"'])(
  'a wide table from outside scrolls by itself: %s',
  async (width) => {
    // Twelve times a word that can't be broken is too wide for the page, even when the table asks
    // for no width.
    const cells = '<td>onafbreekbaar</td>'.repeat(12);
    const { container } = await render(
      <TestApp>
        <SafeHtml html={`<table ${width}><tr>${cells}</tr></table>`} />
      </TestApp>,
    );
    const table = container.querySelector('table')!;
    // The box stays within its parent while its content is wider than the box: so the table
    // scrolls and the page doesn't.
    expect(table.offsetWidth).toBeLessThanOrEqual(table.parentElement!.clientWidth);
    expect(table.scrollWidth).toBeGreaterThan(table.clientWidth);
  },
);

test('markup from outside does not cover what stands before it', async () => {
  const { container } = await render(
    <TestApp>
      <b>Boven</b>
      <SafeHtml html={'<div style="margin-top: -200px; height: 200px">Log opnieuw in</div>'} />
    </TestApp>,
  );
  const above = container.querySelector('b')!;
  const { x, y } = above.getBoundingClientRect();
  // The negative margin would pull the block 200 px up, over the line before it; elementFromPoint
  // names whichever of the two lies on top.
  expect(document.elementFromPoint(x + 5, y + 5)).toBe(above);
});

test('a headline in large text has room for a long word', async () => {
  await useNarrowScreen();
  // Doubles whatever is measured in rem. It is set on the root, outside of what React draws, so
  // nothing but the cleanup takes it away.
  document.documentElement.style.fontSize = '200%';
  onTestFinished(() => {
    document.documentElement.style.removeProperty('font-size');
  });
  const { container } = await render(
    <TestApp>
      <SafeHtml html="<h2>Gegevensverzameling</h2>" />
    </TestApp>,
  );
  const word = document.createRange();
  word.selectNodeContents(container.querySelector('h2')!);
  // A range has a rectangle for each line its text is on: a word broken in two would give two.
  await expect.poll(() => word.getClientRects()).toHaveLength(1);
});

test.each([
  ['Aanbod', true],
  ['Uw reacties en berichten', false],
])('the footer shows a label whole or not at all: %s', async (label, isWhole) => {
  await page.viewport(360, 640);
  onTestFinished(() => page.viewport(390, 844));
  // The path of the first item, so the label that is measured below is that of the current page.
  history.push('/1');
  await render(
    <TestApp>
      <FooterMenuBar>
        {[1, 2, 3, 4, 5].map((id) => (
          <FooterMenuBar.Item
            key={id}
            label={label}
            href={`/${id}`}
            icon={<svg />}
            style={{ fontSize: 22 }}
          />
        ))}
      </FooterMenuBar>
    </TestApp>,
  );
  const links = page.getByRole('link', { name: label });
  await expect.poll(() => links.elements().length).toBe(5);
  const [first, second] = links.elements();
  // A range measures the text itself; the box of the label could be smaller than what is written
  // in it.
  const text = document.createRange();
  text.selectNodeContents(first!.querySelector('.footer-menu__label')!);
  const { right, bottom } = text.getBoundingClientRect();
  // A label that fits ends above the lower edge of its link, one that doesn't ends below it. A
  // label halfway over the edge fails in the first case.
  expect(bottom <= first!.getBoundingClientRect().bottom).toBe(isWhole);
  if (isWhole) expect(right).toBeLessThan(second!.getBoundingClientRect().left);
});

/**
 * Throws while it is drawn when there is no rent: that is the failure the boundary around it has
 * to catch.
 */
const Rent = ({ home }: { home: { rent?: { total: number } } }) => <li>{home.rent!.total}</li>;

test("a card that can't be drawn is left out until its record is in order", async () => {
  // Keeps the expected errors out of the output, and records them for the check on what was
  // logged.
  const logged = vi.spyOn(console, 'error').mockReturnValue();
  const list = (homes: Parameters<typeof Rent>[0]['home'][]) => (
    <ul>
      {homes.map((home, index) => (
        <PartBoundary key={String(index)} name="home">
          <Rent home={home} />
        </PartBoundary>
      ))}
    </ul>
  );
  // The second home has no rent. Its card is left out and the first one still stands.
  const { container, rerender } = await render(list([{ rent: { total: 600 } }, {}]));
  expect(container.textContent).toBe('600');
  expect(logged).toHaveBeenCalledWith('Left out: home', expect.anything());
  // The keys are the same as before, so the boundary that failed is still there and must try again
  // by itself when it gets another record.
  await rerender(list([{ rent: { total: 600 } }, { rent: { total: 700 } }]));
  await expect.poll(() => container.textContent).toBe('600700');
  // Now the other way round: a card that was drawn already fails on its new record and goes,
  // without taking its neighbour along.
  await rerender(list([{}, { rent: { total: 700 } }]));
  await expect.poll(() => container.textContent).toBe('700');
});

test('a result is written into a place that a screen reader knows already', async () => {
  const { getByRole, rerender } = await render(<StatusMessage>12 woningen</StatusMessage>);
  // Screen readers announce a change within a status they know, not one that arrives with its
  // text. So it must be empty at first and be filled afterwards.
  expect(getByRole('status').element().textContent).toBe('');
  await expect.element(getByRole('status')).toHaveTextContent('12 woningen');
  await rerender(<StatusMessage />);
  // A pattern with both ends, since a plain string would be looked for anywhere in the text.
  await expect.element(getByRole('status')).toHaveTextContent(/^$/);
});

test('values in a text with markup show as they were typed', async () => {
  const { container } = await render(
    <TestApp>
      <HtmlTranslation code="error_winkel-reactie-teveel" options={{ max: '<5 & meer>' }} />
    </TestApp>,
  );
  // Also catches a value that is escaped twice: that would read &lt;5 &amp; meer&gt;.
  expect(container.querySelector('p')?.textContent).toContain('maximaal <5 & meer> advertenties');
});

test('a key without a text shows nothing', async () => {
  const { container } = await render(
    <TestApp>
      <p>
        <HtmlTranslation code="kernbindingVoorrangMessageGeenDatums" />
      </p>
    </TestApp>,
  );
  // Showing the key itself in place of the text would fail here.
  expect(container.querySelector('p')?.textContent).toBe('');
});

test('a drawer keeps the pages beneath out of reach until the user dismisses it', async () => {
  const onClose = vi.fn();
  const content = (open: boolean) => (
    <TestApp>
      <IconButton name="info" label="Open" />
      <Drawer open={open} onClose={onClose} transitionDuration={0}>
        Uitleg
      </Drawer>
    </TestApp>
  );
  const { rerender } = await render(content(false));
  const opener = page.getByRole('button', { name: 'Open' });
  await expect.element(opener).toBeVisible();
  // The drawer can give the focus back only to something that had it before it opened.
  (opener.element() as HTMLElement).focus();
  await rerender(content(true));
  // Inert works on all that is inside an element, so an ancestor of the app that has it counts as
  // well.
  const isReachable = () => !document.querySelector('ion-app')!.closest('[inert]');
  expect(isReachable()).toBe(false);
  expect(document.activeElement?.textContent).toBe('Uitleg');
  document.activeElement?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
  // Escape only asks: the drawer stays until its owner passes open as false, which the next step
  // does.
  expect(onClose).toHaveBeenCalledOnce();
  await rerender(content(false));
  await expect.poll(() => document.querySelector('.drawer')).toBeNull();
  expect(isReachable()).toBe(true);
  expect(getFocusedElement()).toBe(opener.element());
});

test('Escape closes the drawer in front, whatever has the focus', async () => {
  const onClose = vi.fn();
  await render(
    <TestApp>
      {['menu', 'question'].map((name) => (
        <Drawer key={name} open onClose={() => onClose(name)}>
          {name}
        </Drawer>
      ))}
    </TestApp>,
  );
  // Without this the key could start inside a drawer; now it starts at the body, outside of both.
  getFocusedElement()?.blur();
  const pressEscape = () =>
    document.body.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
  pressEscape();
  // Both are open, but only the one that was drawn last is asked to close.
  expect(onClose.mock.calls).toEqual([['question']]);

  // A message that comes later lies in front of both, and closes by itself.
  await render(<VoxModal open />);
  pressEscape();
  // Still the one call from before: with the modal in front, neither drawer answers to the key.
  expect(onClose).toHaveBeenCalledOnce();
});

test.each([
  ['a drawer', Drawer],
  ['one of the design system', VoxDrawer],
])('the buttons of %s stay in view below a text of any length', async (_, AnyDrawer) => {
  await render(
    <TestApp>
      <AnyDrawer open>
        <div style={{ height: 3000 }} />
        <div className="drawer-buttons">
          <VoxButton>Reactie intrekken</VoxButton>
          <VoxButton>OK</VoxButton>
        </div>
      </AnyDrawer>
    </TestApp>,
  );
  // The text of 3000 px is higher than the screen, so the buttons are in view only if they don't
  // scroll away with it. The ratio leaves a little room for rounding.
  for (const name of ['Reactie intrekken', 'OK']) {
    await expect.element(page.getByRole('button', { name })).toBeInViewport({ ratio: 0.99 });
  }
});

test('the focus goes to the title of the page when what opened a drawer has made way for something else', async () => {
  const content = (open: boolean, canReact: boolean) => (
    <TestApp>
      {createElement(
        'ion-router-outlet',
        {},
        <div className="ion-page">
          <div hidden>
            <h1>Een eerdere stap</h1>
            <input data-first-focus="" />
          </div>
          <h1>Lindelaan 105</h1>
          {canReact && <button type="button">Reageer</button>}
        </div>,
      )}
      <Drawer open={open}>Uw reactie is geplaatst</Drawer>
    </TestApp>
  );
  const { rerender } = await render(content(false, true));
  (page.getByRole('button', { name: 'Reageer' }).element() as HTMLElement).focus();
  await rerender(content(true, true));
  // The drawer closes and the button goes in the same render, so there is nothing left to give the
  // focus back to.
  await rerender(content(false, false));
  // The hidden step comes first in the page and has both a title and a field marked for the focus;
  // it must be passed over.
  await expect.poll(() => document.activeElement?.textContent).toBe('Lindelaan 105');
});

test('pulling far enough refreshes, and the container closes also after a failure', async () => {
  const failed = vi.spyOn(console, 'error').mockImplementation(() => {});
  // Gets its real work when a refresh starts: it then rejects the very promise that the container
  // waits for.
  let fail = () => {};
  const onRefresh = vi.fn(() => new Promise((_, reject) => (fail = () => reject(new Error('offline')))));
  const { container } = await render(
    <PullToRefresh onRefresh={onRefresh} resistance={2} pullDownThreshold={85} maxPullDownDistance={85}>
      <p>Inhoud</p>
    </PullToRefresh>,
  );
  const target = container.querySelector('p')!;
  // Measured before any pull, to compare with while the refresh is running.
  const place = target.getBoundingClientRect().top;
  const touch = (type: string, clientY: number) => {
    // When the finger is lifted no touch is left, so the list is empty.
    const touches = type === 'touchend' ? [] : [new Touch({ identifier: 1, target, clientX: 10, clientY })];
    target.dispatchEvent(new TouchEvent(type, { touches, bubbles: true, cancelable: true }));
  };
  const pull = (distance: number) => {
    touch('touchstart', 0);
    touch('touchmove', distance / 2);
    touch('touchmove', distance);
    touch('touchend', distance);
  };
  // With a resistance of 2 a finger that moves 100 px pulls 50, short of the threshold of 85. The
  // 180 px below pull 90, which is enough.
  pull(100);
  expect(onRefresh).not.toHaveBeenCalled();
  pull(180);
  expect(onRefresh).toHaveBeenCalledOnce();
  await expect.poll(() => container.querySelector('.pull-to-refresh--refreshing')).not.toBeNull();
  // Who reads or taps on meanwhile finds all where it was, and the end of it moves nothing.
  for (const _ of ['drawn', 'moving']) await new Promise(requestAnimationFrame);
  // Measuring during an animation would give a place somewhere on the way.
  await Promise.all(container.getAnimations({ subtree: true }).map(({ finished }) => finished));
  expect(target.getBoundingClientRect().top).toBe(place);
  fail();
  await expect.poll(() => container.querySelector('.pull-to-refresh--idle')).not.toBeNull();
  // The failure is reported to the console, and the container is idle again all the same.
  expect(failed).toHaveBeenCalled();
});

const preferMotion = async (value: string) => {
  const features = [{ name: 'prefers-reduced-motion', value }];
  // A page can't change this preference for itself, so the browser is told from outside. It lasts
  // beyond the test, which has to undo it.
  await cdp().send('Emulation.setEmulatedMedia', { features });
};

/** On a slow machine the time to read would be over before a test looks: here it passes when the test says so. */
const keepTime = () => {
  // Names of animations, not of classes: they are compared with animationName below.
  const names = ['held-taps', 'no-tap-yet'];
  const slow = document.head.appendChild(document.createElement('style'));
  // With such a delay no hold ends by itself during a test, however slow the machine is.
  slow.textContent =
    '.held-taps, .no-tap-yet, .drawer *, vox-modal::after { animation-delay: 1000s !important }';
  onTestFinished(() => slow.remove());
  return () => {
    // Reaches only the animations that exist at this moment, also those still in their delay. A
    // hold that begins later needs another call.
    for (const animation of document.getAnimations()) {
      if (animation instanceof CSSAnimation && names.includes(animation.animationName)) animation.finish();
    }
  };
};

/**
 * Goes to whatever lies on top at that point, as a finger would, so a shield there gets the event
 * instead of what it covers.
 */
const touch = (type: string, x: number, y: number) =>
  document
    .elementFromPoint(x, y)!
    .dispatchEvent(new PointerEvent(type, { clientX: x, clientY: y, bubbles: true, composed: true }));
const areTapsHeldAt = (x: number, y: number) => document.elementFromPoint(x, y)?.className === 'held-taps';

test('a second tap is no answer to what the first one brought or took away, with little motion too', async () => {
  guardTaps();
  await preferMotion('reduce');
  onTestFinished(() => preferMotion(''));
  const passTime = keepTime();
  const content = (drawer: boolean, dialog = false, sheet = false) => (
    <TestApp>
      <Drawer open={drawer} />
      <VoxModal open={dialog} />
      <VoxDrawer open={sheet} />
    </TestApp>
  );
  const { rerender } = await render(content(false));
  // Both windows of the design system are there, though closed, before the steps begin.
  await expect.poll(() => page.getByRole('dialog', { includeHidden: true }).length).toBe(2);
  // Ends what the first drawing may have held, so that the first step starts with a free place.
  passTime();
  // The order matters: each step is a change from the one before it, and closing needs something
  // open.
  const steps = {
    'a drawer opens': content(true),
    'it closes': content(false),
    'a window opens': content(false, true),
    'the window closes': content(false),
    'a sheet of the design system opens': content(false, false, true),
  };
  for (const [step, next] of Object.entries(steps)) {
    // Leaves the place and time of the tap behind, from which the shield gets its position when
    // the window opens or closes.
    touch('pointerdown', 100, 100);
    expect(areTapsHeldAt(100, 100), `before ${step}`).toBe(false);
    await rerender(next);
    await expect.poll(() => areTapsHeldAt(100, 100), { message: step }).toBe(true);
    // Only the place of the tap is held: 100 px to the right a tap still counts.
    expect(areTapsHeldAt(200, 100), `beside the tap when ${step}`).toBe(false);
    passTime();
  }
});

// Each at a place of its own: that of the last tap is held anyway.
test.each([
  ['drawer', 5, (onClose: () => void) => <Drawer open onClose={onClose} transitionDuration={0} />],
  ['window', 200, (onClose: () => void) => <VoxModal open onVoxModalHide={onClose} />],
])('a tap beside a %s that has just come does not close it unread', async (_, y, content) => {
  const passTime = keepTime();
  const onClose = vi.fn();
  // Clicks a point of the page and not an element; force skips the check whether the body itself
  // would receive it.
  const tapBeside = () => page.elementLocator(document.body).click({ position: { x: 5, y }, force: true });
  await render(<TestApp>{content(onClose)}</TestApp>);
  await expect.element(page.getByRole('dialog')).toBeVisible();
  await tapBeside();
  // The tap did land beside the dialog, but before its content could be read.
  expect(onClose).not.toHaveBeenCalled();
  passTime();
  await tapBeside();
  await expect.poll(() => onClose.mock.calls.length).toBe(1);
});

test('a place is held for as long as somebody taps on there, and lets a finger scroll', () => {
  guardTaps();
  const passTime = keepTime();
  touch('pointerdown', 100, 100);
  holdTaps();
  // This lands on the shield, which hides at once, so that a finger that starts to scroll moves
  // what is beneath. The new place is remembered.
  touch('pointerdown', 110, 100);
  expect(areTapsHeldAt(110, 100)).toBe(false);
  // Lifting the finger puts the shield back, now around 110, and its time starts anew.
  touch('pointerup', 110, 100);
  expect(areTapsHeldAt(110, 100)).toBe(true);
  passTime();
  expect(areTapsHeldAt(110, 100)).toBe(false);
});

const takesTaps = (button: Element) => {
  const { x, y, width, height } = button.getBoundingClientRect();
  // The middle of the button is asked. What is inside a shadow root is reported as its host, hence
  // the name of the element and not a native button.
  return document.elementFromPoint(x + width / 2, y + height / 2)?.localName === 'vox-button';
};

test('a button that an answer brings into an open drawer takes no tap before it could be read', async () => {
  const passTime = keepTime();
  const content = (answer?: ReactNode) => (
    <TestApp>
      <Drawer open transitionDuration={0}>
        {answer}
      </Drawer>
    </TestApp>
  );
  // The drawer is open and empty first, so the button comes into something the user is already
  // looking at.
  const { rerender } = await render(content());
  await rerender(content(<VoxButton>Reactie intrekken</VoxButton>));
  const button = page.getByRole('button', { name: 'Reactie intrekken' });
  await expect.element(button).toBeVisible();
  // Visible and yet not hit: it can be read before it can be pressed.
  expect(takesTaps(button.element())).toBe(false);
  passTime();
  expect(takesTaps(button.element())).toBe(true);
});

test('a button that decides something has its room before it comes, and can then be read before it takes a tap', async () => {
  const passTime = keepTime();
  const content = (isAwaited: boolean) => (
    <>
      <DecisiveButton isAwaited={isAwaited} disabled={false} onVoxClick={() => {}}>
        {'Reageer op deze woning '.repeat(20)}
      </DecisiveButton>
      <p>Wat eronder staat</p>
    </>
  );
  const { rerender } = await render(content(true));
  const button = page.getByRole('button');
  const below = page.getByText('Wat eronder staat').element();
  // The long label takes several lines, and room for them is kept while there is no button yet.
  await expect.poll(() => below.getBoundingClientRect().top).toBeGreaterThan(80);
  const { top } = below.getBoundingClientRect();
  expect(button.query()).toBeNull();
  passTime();
  await rerender(content(false));
  await expect.element(button).toBeVisible();
  // What stands below hasn't moved, so nobody who is about to tap there hits something else.
  expect(below.getBoundingClientRect().top).toBe(top);
  expect(takesTaps(button.element())).toBe(false);
  passTime();
  expect(takesTaps(button.element())).toBe(true);
});

test('an Enter held down or pressed twice presses only the first thing', async () => {
  guardTaps();
  await render(
    <>
      <button type="button">Reageer</button>
      <textarea />
    </>,
  );
  // An Enter of before is over.
  window.dispatchEvent(new Event('input'));
  // dispatchEvent returns false when a listener prevented the default: true means that the Enter
  // got through.
  const enter = (element: string, repeat = false) =>
    document.querySelector(element)!.dispatchEvent(
      new KeyboardEvent('keydown', {
        key: 'Enter',
        repeat,
        bubbles: true,
        cancelable: true,
        composed: true,
      }),
    );
  expect(enter('button')).toBe(true);
  expect(enter('button', true)).toBe(false);
  // In a text field a held Enter makes new lines, so there it is let through.
  expect(enter('textarea', true)).toBe(true);
  const uses = [new KeyboardEvent('keydown', { key: 'Tab' }), new Event('input'), new Event('pointerdown')];
  for (const use of uses) {
    // Without a held place a second Enter that isn't a repeat would count, and the next check
    // would fail.
    holdTaps();
    expect(enter('button')).toBe(false);
    window.dispatchEvent(use);
    // The place is still held, but something came between the two, so this Enter is a first one
    // again. It also prepares the next round, in which it is the one before.
    expect(enter('button'), use.type).toBe(true);
  }
});

/*
 * Runs the navigation in a real browser and checks it by the order of its events, the focus, the
 * lock on the page and measured positions. Most of the bar's tests begin with bar, which mounts
 * two bodies, records what they and their panels emit, and returns helpers to find and press them.
 * Transitions take real time, so expectations about their end are polled. The window is set to a
 * wide size before each test, and phone tests narrow it themselves.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { inside, mount } from '../../../test/mount';

/**
 * The lock is a class on the page's body element, so the tests can read it without asking the
 * navigation.
 */
const isPageLocked = () => document.body.classList.contains('vox-overflow-hidden');

/**
 * One name serves as identifier, heading, label and address: panel('zoeken') holds a link to
 * #zoeken, which a later test uses as a place on the page.
 */
const panel = (name: string) => `
  <vox-navigation-panel identifier="${name}" header="${name}">
    <vox-navigation-body-link slot="body-link">${name}</vox-navigation-body-link>
    <vox-navigation-panel-link link="#${name}" data-vox-navigation-panel-animate>Naar ${name}</vox-navigation-panel-link>
  </vox-navigation-panel>`;

const body = (name: string, content: string) => `
  <vox-navigation-body slot="link" identifier="${name}">
    <vox-navigation-link slot="navigation-link">${name}</vox-navigation-link>${content}
  </vox-navigation-body>`;

/**
 * The body huren holds two panels, to test choosing between them. The body over holds a paragraph
 * of 3000 pixels, more than any window here, so that its area has something to scroll.
 */
const bar = async (attributes = 'skip-to-content-id="content"') => {
  const element = await mount<HTMLVoxNavigationElement>(`
    <vox-navigation ${attributes}>
      ${body('huren', panel('zoeken') + panel('reageren'))}
      ${body('over', '<p data-vox-navigation-body-animate style="height: 3000px">Over ons</p>')}
    </vox-navigation>`);
  // Filled in the order in which events reach the bar, as texts such as "huren Open". Bodies and
  // panels share the one list, so a test can check how their steps interleave.
  const heard: string[] = [];
  for (const part of ['Body', 'Panel']) {
    for (const step of ['Open', 'Opened', 'Close', 'Closed']) {
      element.addEventListener(`voxNavigation${part}${step}`, (event) =>
        heard.push(`${(event as CustomEvent<{ identifier: string }>).detail.identifier} ${step}`),
      );
    }
  }
  // Looks the name up at each call, so it no longer finds an element that was removed or renamed.
  const find = <T extends HTMLElement>(name: string) => element.querySelector<T>(`[identifier="${name}"]`)!;
  // Matches both navigation-link and body-link. It takes the first in document order, so for huren
  // this is the body's own link and not that of a panel inside it.
  const link = (name: string) => find(name).querySelector<HTMLElement>('[slot$="link"]')!;
  // Clicks the focusable element in the shadow root, since that is where the link listens.
  const press = (name: string) => link(name).shadowRoot!.querySelector<HTMLElement>('[tabindex]')!.click();
  const area = (name: string) => inside(find(name), '.vox-navigation-body__body');
  // Compares only the end of the list: with three names, the last three entries must match and
  // earlier ones are ignored. Tests empty the list first where old entries could make a match.
  const settlesAt = (...last: string[]) => expect.poll(() => heard.slice(-last.length)).toEqual(last);
  return { element, heard, find, link, press, area, settlesAt };
};

beforeEach(() => page.viewport(1000, 800));

// Both elements lose their classes, so a page that a failed test left locked does not affect the
// next one.
afterEach(async () => {
  await page.viewport(390, 844);
  for (const element of [document.documentElement, document.body]) element.className = '';
});

describe('vox-navigation', () => {
  it('opens a body with its first panel by mouse, and closes both by a click beside it', async () => {
    const { element, heard, link, press, area, settlesAt } = await bar();
    press('huren');
    // By mouse the first panel opens along with its body. The body started first, so it is also
    // the first to be opened.
    await settlesAt('huren Open', 'zoeken Open', 'huren Opened', 'zoeken Opened');
    expect(isPageLocked()).toBe(true);
    expect(link('zoeken').getAttribute('aria-expanded')).toBe('true');
    // The window is 800 high, so the open area has to reach exactly down to its lower edge.
    await expect.poll(() => area('huren').getBoundingClientRect().bottom).toBeCloseTo(800, 0);

    heard.length = 0;
    inside(inside(element, 'vox-backdrop'), '.vox-backdrop').click();
    // On the way out the order differs: the panel starts to close only after the body is closed.
    await settlesAt('huren Close', 'huren Closed', 'zoeken Close', 'zoeken Closed');
    expect(isPageLocked()).toBe(false);
    expect(link('zoeken').getAttribute('aria-expanded')).toBe('false');
    expect(area('huren').offsetHeight).toBe(0);
  });

  it('switches between bodies, with the page locked throughout', async () => {
    const { heard, press, settlesAt } = await bar();
    press('huren');
    await settlesAt('zoeken Opened');
    heard.length = 0;
    press('over');
    // No step of zoeken appears among these four: the panel stays open behind the switch. It
    // closes only after the last body has, as the end of this test shows.
    await settlesAt('huren Close', 'over Open', 'huren Closed', 'over Opened');
    expect(isPageLocked()).toBe(true);
    press('over');
    await settlesAt('over Close', 'over Closed', 'zoeken Close', 'zoeken Closed');
    expect(isPageLocked()).toBe(false);
  });

  it('lets the keyboard choose a panel, and gives the focus back on Escape', async () => {
    const { heard, link, settlesAt } = await bar();
    link('huren').focus();
    await userEvent.keyboard('{Enter}');
    // Nothing of zoeken comes between these two, unlike after a click: by keyboard the body opens
    // without choosing a panel.
    await settlesAt('huren Open', 'huren Opened');
    await userEvent.tab();
    expect(document.activeElement).toBe(link('zoeken'));
    await userEvent.keyboard(' ');
    await settlesAt('zoeken Opened');
    // The second press on the same entry closes its panel again, which leaves only the body for
    // Escape.
    await userEvent.keyboard(' ');
    await settlesAt('zoeken Closed');
    heard.length = 0;
    await userEvent.keyboard('{Escape}');
    expect(document.activeElement).toBe(link('huren'));
    await settlesAt('huren Close', 'huren Closed');
  });

  it('closes when the focus goes elsewhere on the page', async () => {
    const { element, link, settlesAt } = await bar();
    const elsewhere = await mount('<button>Elders</button>');
    link('over').focus();
    await element.openBody('over');
    // Moving the focus within the bar must not close anything, so the body still has to end as
    // opened.
    link('huren').focus();
    await settlesAt('over Opened');
    elsewhere.focus();
    await settlesAt('over Close', 'over Closed');
    expect(document.activeElement).toBe(elsewhere);
  });

  it('opens and closes without motion when asked to', async () => {
    const { element, area, settlesAt } = await bar();
    await element.openBody('over', false);
    await settlesAt('over Open', 'over Opened');
    // The paragraph is marked for animation, so its opacity shows whether the items came in
    // although the motion was skipped.
    const item = element.querySelector('p')!;
    await expect.poll(() => getComputedStyle(item).opacity).toBe('1');
    await element.closeBody(false);
    await settlesAt('over Close', 'over Closed');
    await expect.poll(() => area('over').checkVisibility()).toBe(false);
  });

  it('scrolls what is open instead of the page', async () => {
    // Makes the page itself tall enough to scroll; otherwise the positions 300 and 420 could not
    // be reached.
    await mount('<div style="height: 3000px"></div>');
    const { element, area, settlesAt } = await bar();
    // Keeps the bar in the window while the page is scrolled.
    element.style.cssText = 'position: fixed; top: 0; width: 100%';
    window.scrollTo(0, 300);
    await element.openBody('over');
    await settlesAt('over Opened');
    // The page was at 300 when the body opened, so this is 120 further: the area has to take over
    // the 120 and the page has to go back to 300.
    window.scrollTo(0, 420);
    await expect.poll(() => [area('over').scrollTop, window.scrollY]).toEqual([120, 300]);
  });

  it('fits the window, and closes an item that the page hides', async () => {
    const { element, find, area, settlesAt } = await bar();
    await element.openBody('over');
    await settlesAt('over Opened');
    await page.viewport(1000, 600);
    await expect.poll(() => area('over').getBoundingClientRect().bottom).toBeCloseTo(600, 0);
    // Hiding the item is followed by a change of the window's width, and the close is expected
    // only after both.
    find('over').style.display = 'none';
    await page.viewport(900, 600);
    await settlesAt('over Close', 'over Closed');
  });

  // In both cases the open body can no longer be found under the name it was opened with, yet
  // Escape has to release the page and hide the backdrop.
  it.each([
    ['takes away', (open: HTMLElement) => open.remove()],
    ['gives another name', (open: HTMLElement) => open.setAttribute('identifier', 'anders')],
  ])('frees the page also when that %s what is open', async (_, change) => {
    const { element, find, settlesAt } = await bar();
    await element.openBody('over');
    await settlesAt('over Opened');
    expect(isPageLocked()).toBe(true);
    change(find('over'));
    await userEvent.keyboard('{Escape}');
    await expect.poll(isPageLocked).toBe(false);
    await expect.poll(() => inside<HTMLVoxBackdropElement>(element, 'vox-backdrop').show).toBe(false);
  });

  it('frees the page when it goes while it is open', async () => {
    const { element } = await bar();
    await element.openBody('over');
    await expect.poll(isPageLocked).toBe(true);
    element.remove();
    // Not polled: the lock has to be gone as soon as the element is removed, since no later event
    // of the bar can be counted on.
    expect(isPageLocked()).toBe(false);
  });

  it('leads to the content by keyboard, where it knows it', async () => {
    // Replaces the warning so that it can be counted: none with a known id, exactly one for the
    // bar that is given "false".
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
    const { element } = await bar();
    await userEvent.tab();
    const button = inside(element, 'vox-button');
    expect(button.matches(':focus-within')).toBe(true);
    // A button that is focused but still left of the window would be of no use to the reader, so
    // its position is checked as well.
    expect(button.getBoundingClientRect().left).toBeGreaterThanOrEqual(0);
    expect(inside<HTMLAnchorElement>(button, 'a').hash).toBe('#content');

    expect(warn).not.toHaveBeenCalled();
    const { element: other } = await bar('skip-to-content-id="false"');
    expect(other.shadowRoot?.querySelector('vox-button')).toBeNull();
    expect(warn).toHaveBeenCalledOnce();
  });

  it('shows links or a panel on a phone, with a way back and a way out', async () => {
    await page.viewport(390, 844);
    const { heard, find, link, press, settlesAt } = await bar();
    press('huren');
    // On a phone the body opens with its list of links only; a panel waits until it is pressed,
    // also by mouse.
    await settlesAt('huren Open', 'huren Opened');
    press('zoeken');
    await settlesAt('zoeken Open', 'zoeken Opened');
    const block = inside(find('zoeken'), '.vox-navigation-panel__panel');
    // The panel has to begin in the corner of the window and be as wide as the 390 pixels set
    // above.
    await expect.poll(() => block.getBoundingClientRect().toJSON()).toMatchObject({ x: 0, y: 0, width: 390 });
    // Relies on the order in the panel's header, where the button back comes before the one that
    // closes.
    const [back, close] = [...block.querySelectorAll('button')];

    heard.length = 0;
    back!.click();
    await settlesAt('zoeken Close', 'zoeken Closed');
    // Exactly the two steps of the panel: the body stays open, and the null sent by the button
    // back does not close the panel a second time.
    expect(heard).toHaveLength(2);
    expect(document.activeElement).toBe(link('zoeken'));

    press('zoeken');
    await settlesAt('zoeken Opened');
    // This button closes the body, and the panel follows after it.
    close!.click();
    await settlesAt('huren Close', 'huren Closed', 'zoeken Close', 'zoeken Closed');
  });

  it('makes way for a place on the same page', async () => {
    await page.viewport(390, 844);
    const { find, press, settlesAt } = await bar();
    // Lies 2000 pixels down, outside the window of 844, so it can only come into view if the page
    // is free to scroll.
    const place = await mount('<h2 id="zoeken" style="margin-top: 2000px">Zoeken</h2>');
    press('huren');
    press('zoeken');
    await settlesAt('zoeken Opened');
    await userEvent.click(find('zoeken').querySelector('vox-navigation-panel-link')!);
    await settlesAt('huren Closed', 'zoeken Close', 'zoeken Closed');
    expect([location.hash, isPageLocked()]).toEqual(['#zoeken', false]);
    expect(place.getBoundingClientRect().top).toBeLessThan(844);
    // Takes the hash off the address again without loading the page, so that the next tests start
    // from a plain address.
    history.replaceState(null, '', location.pathname + location.search);
  });
});

describe('vox-navigation-link', () => {
  it('leaves a link with an address to the browser, and tells of it once', async () => {
    const link = await mount<HTMLVoxNavigationLinkElement>(
      '<vox-navigation-link link="#contact">Contact</vox-navigation-link>',
    );
    const heard: string[] = [];
    for (const name of ['voxClick', 'voxNavigationActivateBody']) {
      link.addEventListener(name, () => heard.push(name));
    }
    // Enter on the focused link becomes one click in the browser. The link form has no key handler
    // of its own, so voxClick must be heard once, and neither the body's event nor active may
    // change.
    link.focus();
    await userEvent.keyboard('{Enter}');
    await expect.poll(() => location.hash).toBe('#contact');
    expect([heard, link.active]).toEqual([['voxClick'], false]);
    history.replaceState(null, '', location.pathname + location.search);
  });

  // The number is how many crosses are expected: none for the chevron, which stays, and one in
  // place of any other icon.
  it.each([
    ['chevron-down', 0],
    ['bars', 1],
  ])('shows that it is open with the icon %s', async (icon, crosses) => {
    const link = await mount<HTMLVoxNavigationLinkElement>(
      `<vox-navigation-link>Menu<vox-icon slot="icon-end" name="${icon}"></vox-icon></vox-navigation-link>`,
    );
    link.active = true;
    // Waits until the active state is drawn; only then does counting the crosses say anything.
    await expect
      .poll(() => inside(link, '.vox-navigation-link').className)
      .toContain('vox-navigation-link--active');
    expect(link.shadowRoot!.querySelectorAll('vox-icon[name="xmark"]')).toHaveLength(crosses);
  });
});

it('gives the logo a width for every window', async () => {
  const logo = await mount('<vox-navigation-logo width="120" mobile-width="80"></vox-navigation-logo>');
  const root = inside(logo, '.vox-navigation-logo');
  // At the 1000 pixels set before each test the logo has its wide width of 120; at 800 the mobile
  // width of 80 applies.
  expect(root.offsetWidth).toBe(120);
  await page.viewport(800, 800);
  await expect.poll(() => root.offsetWidth).toBe(80);
});

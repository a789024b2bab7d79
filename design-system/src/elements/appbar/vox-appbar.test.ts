/*
 * Drives the application bar in a real browser by click, keyboard and focus, at set window widths.
 * The builders menu and bar mount fresh elements and return functions that look things up at each
 * call, because a new width can replace what was drawn. Opening and closing take effect after a
 * render or an event, so those results are polled instead of read at once.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { inside, mount, settled } from '../../../test/mount';

beforeEach(() => page.viewport(1000, 800));

// Runs after a failed test too, so that fake timers, a changed window or classes left on the page
// do not reach the next test.
afterEach(async () => {
  vi.useRealTimers();
  await page.viewport(390, 844);
  for (const element of [document.documentElement, document.body]) element.className = '';
});

const dropdownOf = (element: Element) =>
  element.shadowRoot!.querySelector<HTMLVoxPopoutElement>(
    'vox-popout, vox-context-menu, vox-drawer, vox-modal',
  );

describe('vox-appbar-menu', () => {
  const menu = async (slots = ['popout']) => {
    const element = await mount<HTMLVoxAppbarMenuElement>(
      `<vox-appbar-menu style="height: 48px"><span slot="button">Menu</span>
        ${slots.map((name) => `<button slot="${name}">Keuze</button>`).join('')}</vox-appbar-menu>`,
    );
    // Clicks the slotted text, from where the event bubbles through the slot to the button in the
    // shadow root.
    const press = () => element.querySelector<HTMLElement>('[slot="button"]')!.click();
    const isOpen = () => Boolean(dropdownOf(element)?.open);
    return { element, press, isOpen };
  };

  // The context menu goes before the popout, 800 pixels is narrow enough for a drawer, and a
  // filled modal body wins at both widths.
  it.each([
    [1000, ['popout'], 'vox-popout'],
    [1000, ['popout', 'context-menu'], 'vox-context-menu'],
    [800, ['popout', 'context-menu'], 'vox-drawer'],
    [1000, ['popout', 'internal--modal-body'], 'vox-modal'],
    [800, ['internal--modal-body'], 'vox-modal'],
  ])('%i px wide, with %j, opens a %s', async (width, slots, tag) => {
    await page.viewport(width, 800);
    const { element, press, isOpen } = await menu(slots);
    press();
    await expect.poll(isOpen).toBe(true);
    expect(dropdownOf(element)?.localName).toBe(tag);
  });

  it('stays open for what happens in it, and closes for what happens elsewhere', async () => {
    const { element, press, isOpen } = await menu();
    const { element: other, press: pressOther } = await menu();
    const clicks: Event[] = [];
    element.addEventListener('voxClick', (event) => clicks.push(event));
    press();
    await expect.poll(isOpen).toBe(true);
    pressOther();
    const choice = element.querySelector('button')!;
    choice.click();
    // Imitates a component inside the dropdown that sends its own voxClick. It bubbles to the
    // document, where the other menu must take it as a reason to close and this one must not.
    choice.dispatchEvent(new CustomEvent('voxClick', { bubbles: true, composed: true }));
    await expect.poll(() => dropdownOf(other)?.open).toBe(false);
    // The imitated voxClick also passes this listener, but its target is the choice. Only the one
    // sent at opening has the menu itself as target, hence the count of 1.
    expect([isOpen(), clicks.filter(({ target }) => target === element).length]).toEqual([true, 1]);
    document.body.click();
    await expect.poll(isOpen).toBe(false);
  });

  it('opens and closes by keyboard', async () => {
    const { element, isOpen } = await menu();
    inside(element, '[role="button"]').focus();
    await userEvent.keyboard('{Enter}');
    await expect.poll(isOpen).toBe(true);
    await userEvent.tab();
    expect(document.activeElement?.textContent).toBe('Keuze');
    await userEvent.keyboard('{Escape}');
    await expect.poll(isOpen).toBe(false);
    // From outside, document.activeElement would only name the menu that hosts the button. The
    // :focus selector also matches the button within the shadow root.
    expect(inside(element, '[role="button"]').matches(':focus')).toBe(true);
  });

  // At 900 pixels the menu still uses a popout. One press must be enough afterwards: had the menu
  // kept thinking it was open, that press would only have closed it.
  it('opens again at once after the window closed it', async () => {
    const { element, press, isOpen } = await menu();
    press();
    await expect.poll(isOpen).toBe(true);
    await page.viewport(900, 800);
    await expect.poll(isOpen).toBe(false);
    await settled();
    press();
    await expect.poll(isOpen).toBe(true);
    expect(dropdownOf(element)?.localName).toBe('vox-popout');
  });
});

describe('vox-appbar', () => {
  const bar = async (attributes = '') => {
    const element = await mount<HTMLVoxAppbarElement>(
      `<vox-appbar app-name="Verhuur" client-name="Corporatie" has-search ${attributes}>
        <div slot="search-dropdown"><p>Gevonden</p><vox-button>Dorpsstraat 12</vox-button></div>
        <vox-appbar-user-menu slot="user-menu"><vox-avatar slot="avatar">SB</vox-avatar></vox-appbar-user-menu>
        <vox-appbar-app slot="app">Verhuur</vox-appbar-app>
      </vox-appbar>`,
    );
    const heard: [string, unknown][] = [];
    // The last two are never expected in the test that reads this list; they are heard so that
    // their absence shows.
    for (const name of ['voxSearch', 'voxSearchFocus', 'voxSearchBlur', 'voxFocus']) {
      element.addEventListener(name, (event) => heard.push([name, (event as CustomEvent).detail]));
    }
    // Looked up anew each time, since the field and the popout are drawn again when the window
    // passes a breakpoint.
    const field = () => inside<HTMLVoxInputSearchElement>(element, 'vox-input-search');
    const results = () => inside<HTMLVoxPopoutElement>(element, 'vox-popout');
    return { element, heard, field, results };
  };

  it('shows results while one looks among them, and tells what is looked for', async () => {
    const { element, heard, field, results } = await bar();
    await field().focusComponent();
    await expect.poll(() => results().open).toBe(true);
    await userEvent.keyboard('dorp');
    await expect.poll(() => heard.at(-1)).toEqual(['voxSearch', 'dorp']);
    // Plain text among the results keeps them open, although the click takes place outside the
    // field. The vox-button further down does close them.
    element.querySelector('p')!.click();
    await settled();
    // The window may still be changing its size, which hides them for a moment.
    await expect.poll(() => results().open).toBe(true);
    inside(element.querySelector('vox-button')!, 'button').click();
    await expect.poll(() => results().open).toBe(false);
    // Letters that come slowly are each looked for.
    expect([...new Set(heard.map(([name]) => name))]).toEqual(['voxSearchFocus', 'voxSearch']);
  });

  it('keeps results on show when the keyboard of a tablet takes half the window', async () => {
    const { field, results } = await bar();
    await field().focusComponent();
    await expect.poll(() => results().open).toBe(true);
    // Faked before the resize, so that a timeout started in answer to it is under control of the
    // test. The 1000 milliseconds then pass at once, and anything put off that long has had its
    // chance to hide the results.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    window.dispatchEvent(new Event('resize'));
    await vi.advanceTimersByTimeAsync(1000);
    expect(results().open).toBe(true);
  });

  it('opens the user menu inside the window, at whose edge it stands', async () => {
    const { element } = await bar();
    const user = element.querySelector('vox-appbar-user-menu')!;
    // Added after mounting, so the user menu also has to notice a slot that is filled later.
    user.insertAdjacentHTML('beforeend', '<p slot="popout" style="width: 200px">Uitloggen</p>');
    await settled();
    inside(inside(user, 'vox-appbar-menu'), '[role="button"]').click();
    const choice = user.querySelector('p')!;
    // With opacityProperty an element of opacity 0 counts as invisible, so this waits until the
    // popout really shows. Its right edge must then stay within the window of 1000 pixels.
    await expect.poll(() => choice.checkVisibility({ opacityProperty: true })).toBe(true);
    await expect.poll(() => choice.getBoundingClientRect().right).toBeLessThan(1000);
  });

  it('still shows results after the window was narrow for a while', async () => {
    const { element, field, results } = await bar();
    // Each width is held until its own layout is drawn, with the field inside a menu at 800 and
    // beside a popout at 1000. Otherwise both changes could fall together and nothing would be
    // replaced.
    await page.viewport(800, 800);
    await expect
      .poll(() => inside(element, 'vox-appbar-menu').querySelector('vox-input-search'))
      .toBeTruthy();
    await page.viewport(1000, 800);
    await expect.poll(() => inside(element, 'vox-popout')).toBeTruthy();
    await settled();
    await field().focusComponent();
    await expect.poll(() => results().open).toBe(true);
    element.querySelector('p')!.click();
    await settled();
    await expect.poll(() => results().open).toBe(true);
  });

  it('says on the console that results have no place', async () => {
    // The empty implementation keeps the expected warning out of the test output, while the mock
    // still records it.
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
    const { element, field } = await bar();
    element.querySelector('[slot="search-dropdown"]')!.remove();
    await field().focusComponent();
    await expect.poll(() => warn.mock.lastCall?.[0]).toContain("requires the 'search-dropdown' slot");
  });

  it('searches in a window of its own on a phone', async () => {
    await page.viewport(390, 844);
    const { element } = await bar('search-placeholder="Zoek een adres"');
    const search = inside<HTMLVoxAppbarMenuElement>(element, 'vox-appbar-menu');
    inside(search, '[role="button"]').click();
    await expect.poll(() => dropdownOf(search)?.open).toBe(true);
    // The paragraph remains a child of the bar and is shown in the modal through slots. With
    // visibilityProperty a hidden overlay around it counts as not visible.
    await expect
      .poll(() => element.querySelector('p')!.checkVisibility({ visibilityProperty: true }))
      .toBe(true);
    // On a phone the placeholder also serves as the heading of the modal.
    expect(search.querySelector('[slot="internal--modal-header"]')?.textContent).toBe('Zoek een adres');
    inside(search.querySelector('vox-button')!, 'button').click();
    await expect.poll(() => dropdownOf(search)?.open).toBe(false);
  });

  it('opens the applications by mouse and keyboard, and closes with their drawer', async () => {
    const { element } = await bar();
    const apps = inside(element, '[class*="app-menu-button"]');
    // The second round also proves that the drawer opens again after Escape, which needs
    // sidebarOpen to have gone back to false in the first.
    for (const open of [() => apps.click(), () => userEvent.keyboard('{Enter}')]) {
      apps.focus();
      await open();
      await expect.poll(() => inside<HTMLVoxDrawerElement>(element, 'vox-drawer').open).toBe(true);
      await userEvent.keyboard('{Escape}');
      await expect.poll(() => element.sidebarOpen).toBe(false);
      await settled();
    }
  });

  // The border lies between these two widths: at 599 the user menu sits in the drawer, at 600 in
  // the bar.
  it.each([
    [599, 'vox-drawer'],
    [600, '.vox-appbar__bar'],
  ])('%i px wide: has the user menu in %s', async (width, place) => {
    const { element } = await bar();
    await page.viewport(width, 800);
    // The user menu itself does not move in the document; what changes is the slot it is assigned
    // to, so the place is sought from there.
    const slot = () => element.querySelector('vox-appbar-user-menu')!.assignedSlot;
    await expect.poll(() => slot()?.closest(place)).toBeTruthy();
  });

  // The short name and the version are joined without a space, as in ACC4.12. An empty version
  // leaves just the name.
  it.each([
    ['acceptance', '4.12', 'ACC4.12', '--vox-color-info'],
    ['production', '', 'PROD', '--vox-color-danger'],
  ])('names the installation %s', async (dtap, version, text, color) => {
    const { element } = await bar(`dtap="${dtap}" app-version="${version}"`);
    const badge = inside(element, 'vox-badge');
    expect(badge.textContent).toBe(text);
    expect(badge.style.getPropertyValue('--vox-badge-background')).toBe(`var(${color})`);
  });
});

// The application's own icon counts for one. The second needs an address and another target
// together, so a target without a link adds nothing.
it.each([
  ['link="#kaart" link-target="_blank"', 2],
  ['link="#kaart"', 1],
  ['link-target="_blank"', 1],
])('an application with %s shows %i icons', async (attributes, count) => {
  const app = await mount(
    `<vox-appbar-app icon-library="mui" icon-name="map" ${attributes}>Kaart</vox-appbar-app>`,
  );
  expect(app.shadowRoot!.querySelectorAll('vox-icon')).toHaveLength(count);
});

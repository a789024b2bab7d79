/*
 * Checks the tab row in a real browser, because its behaviour rests on measured widths, scroll
 * positions and focus. Tests start from `tabs`, which mounts a row of 100px tabs, waits until the
 * row has loaded and returns probes for what is active, hidden and announced. The numbers in the
 * expectations follow from those widths and the width given to the row. The row answers through
 * timers, observers and animation frames, so many expectations poll instead of looking once.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { cdp, page, userEvent } from 'vitest/browser';
import { inside, mount, nextFrame, settled } from '../../../test/mount';

// Some tests widen the page to 800 by 800 for rows of up to 700px. The size belongs to the page,
// not to the mounted element, so it would otherwise carry over into the next test.
afterEach(() => page.viewport(390, 844));

/**
 * Speaks the DevTools protocol, so these tests need a Chromium browser. The setting stays on the
 * page until it is changed, hence the `finally` blocks around its use.
 */
const emulate = (value: string) =>
  cdp().send('Emulation.setEmulatedMedia', { features: [{ name: 'prefers-reduced-motion', value }] });

const tabs = async (count: number, attributes = '', width = 300) => {
  const markup = Array.from(
    { length: count },
    (_, index) => `<vox-tab style="width: 100px" ${index === 0 ? 'active' : ''}>Tab ${index}</vox-tab>`,
  );
  const element = await mount<HTMLVoxTabsElement>(
    `<vox-tabs style="width: ${width}px" ${attributes}>${markup.join('')}</vox-tabs>`,
  );
  // In menu mode this class comes only after the copies have been measured. Before that, `hidden`
  // would tell nothing about what fits.
  await expect.poll(() => inside(element, '.vox-tabs').className).toContain('--loaded');
  await settled();
  // Listening starts after loading, so an event from the initially active tab is not counted.
  const heard: number[] = [];
  element.addEventListener('voxTabActivate', ({ detail }) => heard.push(detail.index));
  // Direct children only, because the measured copies are `vox-tab` elements too, one level
  // deeper. The list is taken once: a tab that is removed later keeps its number here, while the
  // row renumbers its own.
  const list = [...element.querySelectorAll<HTMLVoxTabElement>(':scope > vox-tab')];
  const active = () => list.flatMap((tab, index) => (tab.active ? [index] : []));
  const hidden = () => list.flatMap((tab, index) => (tab.hidden ? [index] : []));
  const press = (index: number) => inside(list[index]!, '.vox-tab').click();
  return { element, list, heard, active, hidden, press };
};

describe('vox-tabs', () => {
  it('activates a pressed tab and tells its number once', async () => {
    const { heard, active, press } = await tabs(3, 'overflow-type="scroll"', 400);
    press(2);
    await expect.poll(() => heard).toEqual([2]);
    expect(active()).toEqual([2]);
    press(2);
    await settled();
    expect(heard).toEqual([2]);
  });

  it('settles on the last of two wishes that follow each other quickly', async () => {
    const { element, heard, active } = await tabs(3, 'overflow-type="scroll"', 400);
    // Each call switches its tab a frame later, so the second wish arrives while the first is
    // still being carried out.
    void element.activate(1);
    await nextFrame();
    void element.activate(2);
    for (let frame = 0; frame < 20; frame += 1) await nextFrame();
    expect(active()).toEqual([2]);
    expect(heard.at(-1)).toBe(2);
    // The row and its tabs activate one another. Ten more frames without a new event show that the
    // two wishes do not keep answering each other.
    const count = heard.length;
    for (let frame = 0; frame < 10; frame += 1) await nextFrame();
    expect(heard).toHaveLength(count);
  });

  it('refuses a number that no tab has', async () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
    const { element, active } = await tabs(3);
    // Three tabs have the numbers 0 to 2. A refusal comes before any state changes, so the first
    // tab stays active.
    expect(await element.activate(5)).toBe(false);
    expect(warn.mock.lastCall?.[0]).toContain('index: 5 (registered tabs: 0 - 2)');
    expect(active()).toEqual([0]);
  });

  it.each([
    ['ltr', 2],
    ['rtl', 1],
  ])('is one stop for the keyboard, with arrow keys to the other tabs (%s)', async (direction, next) => {
    const { list, active } = await tabs(3, `dir="${direction}"`, 400);
    // Only the active tab can be reached with the Tab key; the others get -1 and are left to the
    // arrow keys.
    expect(list.map(({ tabIndex }) => tabIndex)).toEqual([0, -1, -1]);
    await userEvent.tab();
    expect(document.activeElement).toBe(list[0]);
    // From the first tab, left wraps round to the last one (2) when reading from the left, and
    // goes on to the second (1) when reading from the right. The arrow only moves the focus; Enter
    // activates.
    await userEvent.keyboard('{ArrowLeft}');
    expect(document.activeElement).toBe(list[next]);
    await userEvent.keyboard('{Enter}');
    await expect.poll(active).toEqual([next]);
    await expect.poll(() => list[next]!.tabIndex).toBe(0);
  });

  it('tells only of the last one when two are set active one after the other', async () => {
    const { heard, list, active } = await tabs(3, 'overflow-type="scroll"', 400);
    // Setting the property skips the row's own `activate`, so the row learns of it only from the
    // tab's report. The first report finds another tab active by then and is dropped.
    list[1]!.active = true;
    await nextFrame();
    list[2]!.active = true;
    for (let frame = 0; frame < 20; frame += 1) await nextFrame();
    expect([active(), heard]).toEqual([[2], [2]]);
  });

  it('hands its looks on at each change', async () => {
    const { element, list } = await tabs(2, 'overflow-type="scroll"');
    const looks = () => list.map(({ inherit, stacked }) => [inherit, stacked]);
    element.inherit = true;
    element.stacked = true;
    // No waiting here: the watchers run as soon as the property is set. Turning `inherit` to false
    // must be handed on as well, since only undefined leaves the tabs alone.
    expect(looks()).toEqual(Array(2).fill([true, true]));
    element.inherit = false;
    expect(looks()).toEqual(Array(2).fill([false, true]));
  });

  it.each(['ltr', 'rtl'])('makes room for a content that grows later (%s)', async (direction) => {
    await page.viewport(800, 800);
    const { element, list, hidden } = await tabs(3, `dir="${direction}"`, 310);
    expect(hidden()).toEqual([]);
    // With 120px of content in the second tab, the third ends at 320px or more, past the 310px of
    // the row.
    list[1]!.style.width = 'auto';
    list[1]!.innerHTML = '<b style="display: block; width: 120px"></b>';
    await expect.poll(hidden).toEqual([2]);
    await expect.poll(() => element.shadowRoot!.querySelectorAll('vox-item')).toHaveLength(1);
  });

  it('makes room for a content that is only given another width', async () => {
    await page.viewport(800, 800);
    const { element, list, hidden } = await tabs(3, '', 310);
    list[1]!.style.width = 'auto';
    list[1]!.innerHTML = '<b style="display: block; width: 20px"></b>';
    // One in the tab and one in its copy: the new content has been measured once before its width
    // changes.
    await expect.poll(() => element.querySelectorAll('b')).toHaveLength(2);
    await settled();
    expect(hidden()).toEqual([]);
    // A style change is not among the mutations the row observes, so only the changed size of the
    // tab itself can lead to a new measurement.
    list[1]!.querySelector('b')!.style.width = '120px';
    await expect.poll(hidden).toEqual([2]);
  });

  it('lists what does not fit, and brings a chosen tab into the row', async () => {
    const { element, hidden, active } = await tabs(5, '', 360);
    // The tabs end at 100, 200, 300, 400 and 500px. The fourth and fifth do not fit in 360px, less
    // the room for the menu button.
    expect(hidden()).toEqual([3, 4]);
    const rows = [...element.shadowRoot!.querySelectorAll('vox-item')];
    expect(rows.map((row) => row.textContent?.trim())).toEqual(['Tab 3', 'Tab 4']);
    rows[1]!.dispatchEvent(new CustomEvent('voxClick'));
    await expect.poll(() => active()).toEqual([4]);
    // The chosen tab takes 100px from the room of those before it. That leaves less than 260px, so
    // the third tab, which ends at 300px, now goes too.
    expect(hidden()).toEqual([2, 3]);
  });

  it('keeps the active tab in the row when another one goes', async () => {
    const { element, list, active } = await tabs(5, '', 360);
    await element.activate(4);
    await expect.poll(active).toEqual([4]);
    element.style.width = '350px';
    await expect.poll(() => list[4]!.hidden).toBe(false);
    // The active tab moves from number 4 to 3 in the row. If the row kept the old number, it would
    // no longer hold the right tab in place.
    list[0]!.remove();
    await expect.poll(() => list[1]!.offsetLeft).toBeLessThan(10);
    await expect.poll(() => element.shadowRoot!.querySelectorAll('vox-item')).toHaveLength(1);
    expect([list[3]!.hidden, list[4]!.hidden]).toEqual([true, false]);
  });

  it('lists other tabs when the room changes', async () => {
    await page.viewport(800, 800);
    const { element, hidden } = await tabs(5, '', 360);
    element.style.width = '470px';
    // The fourth tab now ends at 400px and fits. The menu had hidden tabs before and still has
    // one, so its rows must be rendered again although that fact did not change.
    await expect.poll(() => hidden()).toEqual([4]);
    await settled();
    expect(element.shadowRoot!.querySelectorAll('vox-item')).toHaveLength(1);
  });

  it('opens its menu by a press of any length, and closes it by one elsewhere', async () => {
    await page.viewport(800, 800);
    const { element } = await tabs(5, '', 360);
    const button = inside(element, 'vox-button');
    const menu = inside<HTMLVoxContextMenuElement>(element, 'vox-context-menu');
    const panel = inside<HTMLVoxPopoutElement>(menu, 'vox-popout');
    // The press comes first and opens the menu; the click that ends it must not close it again.
    // The last step opens the menu with a click alone.
    button.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true, composed: true }));
    await expect.poll(() => panel.open).toBe(true);
    inside(button, '.vox-button').click();
    await settled();
    expect(inside(panel, '.vox-popout').className).toContain('visible');
    document.body.click();
    await expect.poll(() => panel.open).toBe(false);
    inside(button, '.vox-button').click();
    await expect.poll(() => panel.open).toBe(true);
  });

  it('brings a tab into view, and shows where more is', async () => {
    await page.viewport(800, 800);
    const { element, list, press } = await tabs(6, 'overflow-type="scroll"');
    const main = inside(element, '.vox-tabs');
    expect(main.className).toMatch(/^(?!.*scroll-left).*scroll-right/);
    press(3);
    const right = () => list[3]!.getBoundingClientRect().right - element.getBoundingClientRect().left;
    // The tab spans 300 to 400px. Scrolling to 138 puts its right edge at 262, which leaves 38px
    // for the arrow.
    await expect.poll(() => right()).toBeCloseTo(300 - 38, 0);
    await expect.poll(() => main.className).toMatch(/scroll-left.*scroll-right|right.*left/);
    // One that is too wide for that shows its middle.
    list[3]!.style.cssText = 'width: 260px; max-width: none';
    // 260px in a row of 300 leaves 40px to spare, less than twice 38, so it is split into 20px on
    // either side.
    await expect.poll(() => right()).toBeCloseTo(300 - 20, 0);
    list[3]!.style.cssText = '';
    element.style.width = '700px';
    await expect.poll(() => main.className).not.toMatch(/has-scroll/);
  });

  it('scrolls to the left where the page reads from the right, and by itself when a tab grows', async () => {
    await page.viewport(800, 800);
    const { element, list, press } = await tabs(3, 'overflow-type="scroll" dir="rtl"', 320);
    const main = inside(element, '.vox-tabs');
    // How far the last tab sticks out past the left edge; zero or less means that it is in view.
    const beyond = () => element.getBoundingClientRect().left - list[2]!.getBoundingClientRect().left;
    expect(main.className).not.toMatch(/has-scroll/);
    // The tabs now take 400px in a row of 320, so 80px lie beyond the left edge, where this
    // reading direction continues.
    list[0]!.style.width = '200px';
    await expect.poll(() => main.className).toMatch(/has-scroll-left/);
    expect(main.className).not.toMatch(/has-scroll-right/);
    press(2);
    await expect.poll(beyond).toBeLessThanOrEqual(0);
    await expect.poll(() => main.className).toMatch(/has-scroll-right/);
  });

  it.each([
    ['an arrow', (element: Element) => inside(element, '.vox-tabs__scroll-button--right').click()],
    [
      'a finger',
      (element: Element) => {
        const area = inside(element, '.vox-tabs__scroll-area');
        area.dispatchEvent(new Event('touchmove', { bubbles: true, composed: true }));
        area.scrollLeft = 100;
      },
    ],
  ])('stays where %s moved it while labels change, until a tab is chosen', async (_, move) => {
    await page.viewport(800, 800);
    const { element, list, press } = await tabs(6, 'overflow-type="scroll"');
    const area = inside(element, '.vox-tabs__scroll-area');
    // Without gliding, the scroll position can be read directly after the move.
    await emulate('reduce');
    try {
      move(element);
      // An arrow moves the row by a third of its 300px. The finger case sets the same position by
      // hand, after the `touchmove` that marks the row as held.
      expect(area.scrollLeft).toBe(100);
      list[5]!.style.width = '150px';
      await settled();
      expect(area.scrollLeft).toBe(100);
      press(4);
      // Choosing a tab ends the hold. The fifth one starts at 400px, so the row goes to 238; once
      // the tab before it is 100px wider, it follows to 338.
      await expect.poll(() => area.scrollLeft).toBeGreaterThan(200);
      list[3]!.style.width = '200px';
      await expect.poll(() => area.scrollLeft).toBeGreaterThan(300);
    } finally {
      await emulate('');
    }
  });

  it('does not glide for whoever asks for calm', async () => {
    await page.viewport(800, 800);
    const { element } = await tabs(6, 'overflow-type="scroll"');
    await emulate('reduce');
    try {
      inside(element, '.vox-tabs__scroll-button--right').click();
      expect(inside(element, '.vox-tabs__scroll-area').scrollLeft).toBe(100);
    } finally {
      await emulate('');
    }
  });

  it('needs no menu when the last tab just fits', async () => {
    // The last tab ends at 300px. It may use the room kept for the menu button, since no button is
    // needed when it fits.
    expect((await tabs(3, '', 310)).hidden()).toEqual([]);
  });

  it('deletes without activating', async () => {
    const { list, active } = await tabs(2, 'overflow-type="scroll"', 400);
    const tab = list[1]!;
    const deleted = vi.fn();
    tab.addEventListener('voxTabDelete', deleted);
    tab.deletable = true;
    await settled();
    // The delete button lies inside the tab, so its click could also count as a press on the tab.
    // The first tab must stay active.
    inside(inside(tab, 'vox-button'), '.vox-button').click();
    await settled();
    expect(deleted).toHaveBeenCalledOnce();
    expect(active()).toEqual([0]);
  });
});

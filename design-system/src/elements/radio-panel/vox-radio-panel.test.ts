/*
 * Runs the radio panel with real clicks, keys and layout, and compares the box of the marker with
 * that of the chosen segment. Much of the panel's work happens after a wait or a render, so
 * positions are polled, whereas events, props and attributes are read directly once an action is
 * done.
 */
import { describe, expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

/**
 * Mounts three segments with the given attributes on the panel and waits until things have
 * settled, so that the marker has its first place when a test begins.
 */
const mountPanel = async (attributes = '') => {
  const panel = await mount<HTMLVoxRadioPanelElement>(`
    <vox-radio-panel ${attributes}>
      ${['Lijst', 'Foto’s', 'Kaart'].map((text) => `<vox-radio-panel-item><span slot="primary-text">${text}</span></vox-radio-panel-item>`).join('')}
    </vox-radio-panel>`);
  await settled();
  return { panel, items: [...panel.children] as HTMLVoxRadioPanelItemElement[] };
};

/**
 * Less than a pixel of difference on each of the four measures counts as the same place, which
 * leaves room for rounding.
 */
const isMarked = (panel: Element, item: Element) => {
  const marker = inside(panel, '.vox-radio-panel__active-marker').getBoundingClientRect();
  const box = item.getBoundingClientRect();
  return (['left', 'top', 'width', 'height'] as const).every(
    (side) => Math.abs(marker[side] - box[side]) < 1,
  );
};

describe('vox-radio-panel', () => {
  it('tells each click once, and slides its marker there', async () => {
    const changes = listen('voxRadioPanelChange');
    const { panel, items } = await mountPanel('pill');
    expect(isMarked(panel, items[0]!)).toBe(true);
    await panel.calculatePosition();
    await userEvent.click(items[2]!);
    await userEvent.click(items[2]!);
    // A click on the segment that is already chosen is told as well, so two clicks give two
    // events.
    expect(changes).toEqual([{ index: 2 }, { index: 2 }]);
    expect(items.map(({ selected }) => Boolean(selected))).toEqual([false, false, true]);
    await expect.poll(() => isMarked(panel, items[2]!)).toBe(true);
  });

  it('marks the same segment when the page turns to a language read from the right', async () => {
    const { panel, items } = await mountPanel('active-item="2"');
    panel.dir = 'rtl';
    await expect.poll(() => isMarked(panel, items[2]!)).toBe(true);
    items[2]!.focus();
    // Read from the right, the segment to the right of index 2 is index 1.
    await userEvent.keyboard('{ArrowRight}');
    expect(panel.activeItem).toBe(1);
  });

  it('moves by arrow and stops at the ends', async () => {
    const changes = listen('voxRadioPanelChange');
    const { panel, items } = await mountPanel('active-item="1"');
    await userEvent.tab();
    // The first press goes from 1 to 2; the second finds no further segment and must not send an
    // event.
    await userEvent.keyboard('{ArrowRight}{ArrowRight}');
    expect(document.activeElement).toBe(items[2]);
    await userEvent.keyboard('{ArrowLeft}');
    expect([changes, panel.activeItem]).toEqual([[{ index: 2 }, { index: 1 }], 1]);
  });

  it('follows the page, within what there is', async () => {
    const { panel, items } = await mountPanel('active-item="7"');
    // With three segments, 7 is brought back to the last index, 2.
    expect(panel.activeItem).toBe(2);
    panel.activeItem = 0;
    await expect.poll(() => isMarked(panel, items[0]!)).toBe(true);
    // Setting the text replaces a text node, which the panel notices as a change below its host.
    items[0]!.firstElementChild!.textContent = 'Een langere naam';
    await expect.poll(() => isMarked(panel, items[0]!)).toBe(true);
  });

  it('tells its segments of a shape that comes later', async () => {
    const { panel, items } = await mountPanel();
    // Without a pill this gives false for the segment, and leaves its first and last flags out of
    // the comparison.
    const getShapes = () => items.map(({ first, last, pill }) => pill && [first, last]);
    panel.pill = true;
    expect(getShapes()).toEqual([
      [true, false],
      [false, false],
      [false, true],
    ]);
    panel.pill = false;
    expect(getShapes()).toEqual([false, false, false]);
  });

  it('measures once a hidden page is shown, and marks its choice until then all the same', async () => {
    // In a hidden page boxes have no width, so the marker gets no place. Until it has one, the
    // chosen segment shows its own white background.
    document.body.style.display = 'none';
    const { panel, items } = await mountPanel();
    const getBackground = () => getComputedStyle(items[0]!).backgroundColor;
    expect(getBackground()).toBe('rgb(255, 255, 255)');
    document.body.style.display = '';
    await expect.poll(() => isMarked(panel, items[0]!)).toBe(true);
    await expect.poll(getBackground).toBe('rgba(0, 0, 0, 0)');
  });

  it('makes another row of what does not fit', async () => {
    const { panel, items } = await mountPanel('active-item="2" style="width: 160px"');
    // The third segment must begin under the first one, and the marker must follow it to that row.
    const isBelow = () => items[2]!.getBoundingClientRect().top >= items[0]!.getBoundingClientRect().bottom;
    await expect.poll(() => isBelow() && isMarked(panel, items[2]!)).toBe(true);
  });
});

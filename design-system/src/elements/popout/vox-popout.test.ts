/*
 * Checks the popout against a target at a fixed place: where it stands, what opens and closes it,
 * how it keeps to the available height, and which other placements it tries. Tests about delays
 * and fading replace the timeouts, so that they decide when time passes.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { inside, mount, settled } from '../../../test/mount';
import { getFallbackPlacements } from './placements';

// Runs after a failed test as well, so faked timeouts don't reach the next one.
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Fakes the timeouts alone; animation frames and promises go on as usual, which rendering and
 * `settled` may need.
 */
const fakeTime = () => vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });

const press = (element: Element) =>
  element.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true, composed: true }));

/**
 * The target spans 50 to 170px across and 100 to 140px down, and the expected positions and sizes
 * build on these numbers.
 */
const popout = async (attributes: string) => {
  const target = await mount(
    '<button id="anchor" style="position: absolute; border: 0; left: 50px; top: 100px; width: 120px; height: 40px">x</button>',
  );
  const element = await mount<HTMLVoxPopoutElement>(
    `<vox-popout target="#anchor" hover-delay="0" ${attributes}>Inhoud</vox-popout>`,
  );
  return { target, element };
};

describe('vox-popout', () => {
  it('stands below its target, as wide, and closes by a click elsewhere', async () => {
    const { target, element } = await popout('trigger="click"');
    press(target);
    await expect
      .poll(() => element.getBoundingClientRect().toJSON())
      .toMatchObject({ left: 50, top: 150, width: 120 });
    // The click that follows the press, and one inside the panel, must not count as a click
    // elsewhere.
    target.click();
    element.click();
    await settled();
    expect(element.open).toBe(true);
    document.body.click();
    await expect.poll(() => element.open).toBe(false);
  });

  it('opens for the mouse but not for a finger, and not when that has left already', async () => {
    const { target, element } = await popout('trigger="hover"');
    fakeTime();
    // Sends the events in one go and then runs the timers, so a pointer that enters and leaves is
    // gone before the delay ends.
    const point = (pointerType: string, ...types: string[]) => {
      for (const type of types) target.dispatchEvent(new PointerEvent(type, { pointerType }));
      vi.runAllTimers();
      return element.open;
    };
    expect(point('touch', 'pointerenter')).toBe(false);
    expect(point('mouse', 'pointerenter', 'pointerleave')).toBe(false);
    // Comes last because it leaves the popout open, which would spoil the two checks for false.
    expect(point('mouse', 'pointerenter')).toBe(true);
  });

  it('stays when its owner wants it again while it fades', async () => {
    const { element } = await popout('open');
    await expect.poll(() => inside(element, '.vox-popout--visible')).toBeTruthy();
    // Faked after the popout has become visible, so that opening runs in real time and fading is
    // under control.
    fakeTime();
    element.open = false;
    await settled();
    element.open = true;
    vi.advanceTimersByTime(0);
    await settled();
    // Runs whatever timeout the fade may have left, which must not hide the reopened panel.
    vi.runAllTimers();
    await settled();
    expect(inside(element, '.vox-popout').className).not.toContain('hiding');
    expect(getComputedStyle(element).display).toBe('block');
  });

  it('keeps to the room there is, and its place in a long list', async () => {
    const { element } = await popout('open max-height="300"');
    const list = element.appendChild(document.createElement('div'));
    list.style.height = '2000px';
    await settled();
    expect(element.offsetHeight).toBe(290);
    const wrapper = inside(element, '.vox-popout__wrapper');
    // Scrolled before the update, to show that measuring the height anew doesn't throw the reader
    // back to the top.
    wrapper.scrollTop = 500;
    await element.updatePosition();
    expect([element.offsetHeight, wrapper.scrollTop]).toEqual([290, 500]);
    list.remove();
    // No call to `updatePosition` here: the popout has to notice by itself that its content has
    // shrunk.
    await expect.poll(() => element.offsetHeight).toBeLessThan(100);
  });

  it('works after it was moved on the page', async () => {
    const { target, element } = await popout('trigger="click"');
    const box = document.createElement('div');
    document.body.append(box);
    // Appending an element that is already in the page disconnects and reconnects it, and the
    // press on the target must still work after that.
    box.append(element);
    await settled();
    press(target);
    await expect.poll(() => element.open).toBe(true);
  });

  it.each([
    ['bottom', 'center', '', ['bottom-start', 'bottom-end', 'top']],
    ['top', 'start', '', ['top-end', 'top', 'bottom-start']],
    ['left', 'end', '', ['left-start', 'left', 'right-end']],
    ['top', 'end', 'left,,right', ['left', 'right']],
  ])('tries other places than %s %s', (side, position, given, expected) => {
    expect(getFallbackPlacements(side, position, given)).toEqual(expected);
  });
});

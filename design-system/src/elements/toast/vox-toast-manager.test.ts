/*
 * Checks how long a toast stays and in which order a manager shows its toasts. The toasts have no
 * duration or interval, so a queue runs empty quickly, and the order is read from the events that
 * bubble up to the manager.
 */
import { describe, expect, it, vi } from 'vitest';
import { listen, mount, settled } from '../../../test/mount';
import { getDisplayTime } from './displayTime';

type Manager = HTMLVoxToastManagerElement;

const toast = (text: string, attributes = '') =>
  `<vox-toast duration="0" toast-interval="0" ${attributes}>${text}</vox-toast>`;

const isVisible = (element: Element) => element.hasAttribute('visible');

/** Names the toasts in the order in which they are done. */
const listenToToasts = (manager: Element) => {
  const shown: (string | null)[] = [];
  manager.addEventListener('voxToastShown', ({ target }) => shown.push((target as Element).textContent));
  return shown;
};

describe('getDisplayTime', () => {
  // At 50 milliseconds a character, 10 characters fall below the minimum and 200 go above the
  // maximum. A number given as text ignores the length.
  it.each([
    ['auto', 10, 2000],
    ['auto', 100, 5000],
    ['auto', 200, 7000],
    ['300', 100, 300],
  ])('gives a duration of %s for %i characters: %i ms', (duration, length, expected) => {
    expect(getDisplayTime(duration, 'a'.repeat(length))).toBe(expected);
  });

  it('says what it can not read', () => {
    // The spy also keeps the expected message out of the test output.
    const error = vi.spyOn(console, 'error').mockReturnValue();
    expect(getDisplayTime('long', 'a')).toBeUndefined();
    expect(error).toHaveBeenCalledWith('VOX-TOAST: Duration must be a valid number in milliseconds');
  });
});

describe('vox-toast-manager', () => {
  it('shows one toast after another, and those that come later', async () => {
    const empty = listen('voxQueueEmpty');
    const manager = await mount<Manager>(
      `<vox-toast-manager auto-start>${toast('a')}${toast('b')}</vox-toast-manager>`,
    );
    const shown = listenToToasts(manager);
    // The queue already runs, so this call must not bring up a second toast beside the first.
    await manager.showToasts();
    expect([...manager.children].map(isVisible)).toEqual([true, false]);
    await expect.poll(() => empty).toHaveLength(1);

    // With nothing left to show this does nothing and does not report an empty queue again; the
    // second report comes after "c", which the manager notices by itself.
    await manager.showToasts();
    manager.insertAdjacentHTML('beforeend', toast('c'));
    await expect.poll(() => empty).toHaveLength(2);
    expect(shown).toEqual(['a', 'b', 'c']);
  });

  it('waits for its own toast, not for one that the page showed', async () => {
    // The replacement changes only the first "0", the duration, so "a" stays on show for a minute.
    // The first toast was made visible by the markup, not by the manager.
    const manager = await mount<Manager>(
      `<vox-toast-manager>${toast('shown', 'visible')}${toast('a').replace('"0"', '"60000"')}${toast('b')}</vox-toast-manager>`,
    );
    const shown = listenToToasts(manager);
    await manager.showToasts();
    await expect.poll(() => shown).toEqual(['shown']);
    // "b" still waits: the end of the page's own toast must not move the queue on.
    expect([...manager.children].map(isVisible)).toEqual([true, true, false]);
  });

  it('goes on when the toast on show is taken away', async () => {
    const manager = await mount<Manager>(
      `<vox-toast-manager auto-start>${toast('a')}${toast('b')}</vox-toast-manager>`,
    );
    // A removed toast sends no event, so the manager has to see the change among its children and
    // go on with "b".
    manager.firstElementChild!.remove();
    await settled();
    expect(isVisible(manager.firstElementChild!)).toBe(true);
  });
});

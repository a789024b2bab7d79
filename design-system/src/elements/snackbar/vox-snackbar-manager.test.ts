/*
 * Tests the snackbar manager through the cards it renders and the names of the CSS animations they
 * run. mountStack gives a manager with one child for each id and adds them in order; states then
 * reads each card's id and animation. Where time matters, setTimeout is faked, so that the 200 ms
 * of leaving can be stepped through.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { finishAnimations, inside, listen, mount, settled } from '../../../test/mount';

type Manager = HTMLVoxSnackbarManagerElement;

const mountStack = async (...ids: string[]) => {
  const contents = ids.map((id) => `<div slot="${id}" data-vertical-bar="success">${id}</div>`).join('');
  const manager = await mount<Manager>(`<vox-snackbar-manager>${contents}</vox-snackbar-manager>`);
  // The children have to be in place by now, since addSnackbar refuses an id without one. Adding
  // one at a time keeps the stack in the order of the ids.
  for (const id of ids) await manager.addSnackbar(id);
  await settled();
  return manager;
};

/**
 * The card lies in the shadow root of each vox-snackbar, which in turn lies in that of the
 * manager.
 */
const cards = (manager: Manager) =>
  [...manager.shadowRoot!.querySelectorAll('vox-snackbar')].map((host) => inside(host, '.vox-snackbar'));

const states = (manager: Manager) =>
  cards(manager).map((card) => [card.id, getComputedStyle(card).animationName]);

// Runs after a failed test too, so that faked timers do not leak into the next one.
afterEach(() => vi.useRealTimers());

describe('vox-snackbar-manager', () => {
  it('stacks the newest below the others, in the colour of its content', async () => {
    const manager = await mountStack('a', 'b');
    expect(states(manager)).toEqual([
      ['a', 'fade-in'],
      ['b', 'fade-in'],
    ]);
    const bar = cards(manager)[0]!.querySelector<HTMLElement>('.vox-snackbar__vertical-bar')!;
    expect(bar.style.background).toBe('var(--vox-color-success)');
    const [older, newer] = [...manager.children].map((content) => content.getBoundingClientRect().top);
    expect(newer).toBeGreaterThan(older!);
  });

  it('stays on the screen with a word longer than that is wide', async () => {
    const manager = await mountStack('a');
    // One unbroken word of 90 letters, which has to wrap for the card to grow in height.
    manager.firstElementChild!.textContent = 'Woonruimte'.repeat(9);
    await expect.poll(() => cards(manager)[0]!.offsetHeight).toBeGreaterThan(60);
    finishAnimations();
    expect(cards(manager)[0]!.getBoundingClientRect().left).toBeGreaterThan(0);
  });

  it('drops the older ones by the height of the one that leaves', async () => {
    const removed = listen('voxSnackbarRemoved');
    const manager = await mountStack('a', 'b', 'c');
    // Read beforehand, as the card is gone from the list by the end.
    const { offsetHeight } = cards(manager)[1]!;
    vi.useFakeTimers({ toFake: ['setTimeout'] });
    await manager.removeSnackbar('b');
    await settled();
    // Only a, which is older than b, drops. The newer c keeps the animation it came in with, as
    // its entry is left alone.
    expect(states(manager)).toEqual([
      ['a', 'dropping'],
      ['b', 'fade-out'],
      ['c', 'fade-in'],
    ]);
    // The older card is told how far to drop: the height of the one that leaves and 10 px more.
    expect(getComputedStyle(cards(manager)[0]!).getPropertyValue('--snackbar-height')).toBe(
      `${offsetHeight + 10}px`,
    );
    // Now the timeout fires: b goes, its event is sent, and the flags of the others are cleared,
    // so their animations end.
    vi.advanceTimersByTime(200);
    await settled();
    expect([states(manager), removed]).toEqual([
      [
        ['a', 'none'],
        ['c', 'none'],
      ],
      ['b'],
    ]);
  });

  it('keeps one that is leaving on its way while another is done', async () => {
    const manager = await mountStack('a', 'b', 'c');
    vi.useFakeTimers({ toFake: ['setTimeout'] });
    await manager.removeSnackbar('a');
    // Halfway through the leaving of a, b is sent off as well. After the next 100 ms a is done,
    // but b has 100 ms to go and must keep its fade-out.
    vi.advanceTimersByTime(100);
    await manager.removeSnackbar('b');
    vi.advanceTimersByTime(100);
    await settled();
    expect(states(manager)).toEqual([
      ['b', 'fade-out'],
      ['c', 'none'],
    ]);
  });

  it('says which ids it can do nothing with', async () => {
    const error = vi.spyOn(console, 'error').mockReturnValue();
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    const manager = await mountStack('a');
    await manager.addSnackbar('a');
    await manager.addSnackbar('b');
    await manager.removeSnackbar('b');
    await settled();
    expect(cards(manager)).toHaveLength(1);
    expect(warn.mock.calls).toEqual([['Snackbar with id a already exists!']]);
    // The first error comes from adding b, which has no child, the second from removing it, as it
    // never got into the stack.
    expect(error.mock.calls).toEqual([['Snackbar with id b not found!'], ['Unable to find snackbar id: b!']]);
  });
});

/*
 * Drives the search field with real key presses in a browser and checks when voxSearch comes and
 * when the field folds. The first test moves the debounce clock by hand, the second waits for the
 * real one. Each test mounts its own element, and real timers are put back afterwards.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

afterEach(() => {
  vi.useRealTimers();
});

const controlOf = (search: Element) => inside(inside(search, 'vox-input-text'), 'input');

describe('vox-input-search', () => {
  it('reports after a pause, and only texts that are long enough or empty', async () => {
    const searches = listen('voxSearch');
    const search = await mount('<vox-input-search></vox-input-search>');
    controlOf(search).focus();
    // Faked only after mounting, and only the two functions of the debounce, so rendering keeps
    // its own clock. The steps leave li, linde, li and nothing; li stays under the minimum of 3.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const type = async (keys: string) => {
      await userEvent.keyboard(keys);
      vi.advanceTimersByTime(300);
    };
    await type('li');
    await type('nde');
    await type('{Backspace}{Backspace}{Backspace}');
    await type('{Backspace}{Backspace}');
    expect(searches).toEqual(['linde', '']);
  });

  it('still reports when it was moved on the page meanwhile', async () => {
    const searches = listen('voxSearch');
    const search = await mount('<vox-input-search></vox-input-search>');
    controlOf(search).focus();
    await userEvent.keyboard('linde');
    document.body.prepend(search);
    await expect.poll(() => searches).toEqual(['linde']);
  });

  it('folds up at a click elsewhere, unless there is a text', async () => {
    const search = await mount<HTMLVoxInputSearchElement>(
      '<vox-input-search collapsible></vox-input-search>',
    );
    const isFolded = () => inside(search, '.vox-input-search').className.includes('--collapsed');
    expect(controlOf(search).tabIndex).toBe(-1);
    // Opening also moves the focus to the control, which is why the keys below arrive there.
    inside(inside(search, 'vox-button'), '.vox-button').click();
    await settled();
    expect(isFolded()).toBe(false);
    await userEvent.keyboard('abc');
    document.body.click();
    await settled();
    expect(isFolded()).toBe(false);
    search.value = '';
    document.body.click();
    await settled();
    expect(isFolded()).toBe(true);
  });
});

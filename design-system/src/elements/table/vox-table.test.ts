/*
 * Checks in a real browser what depends on layout and styles: the fixed first column and the reach
 * of the stylesheet.
 */
import { describe, expect, it } from 'vitest';
import { mount, nextFrame } from '../../../test/mount';

/**
 * The cell of 1000 px makes the table wider than its wrapper, so there is something to scroll.
 */
const table = `<table>
  <thead><tr><th>Adres</th><th>Huur</th></tr></thead>
  <tbody><tr><th>Lindeveld</th><td><div style="width: 1000px">684</div></td></tr></tbody>
</table>`;

describe('vox-table', () => {
  it('scrolls sideways under its first column', async () => {
    const host = await mount(`<vox-table responsive>${table}</vox-table>`);
    const wrapper = host.querySelector('.vox-table')!;
    expect(wrapper.scrollWidth).toBeGreaterThan(wrapper.clientWidth);
    wrapper.scrollLeft = 200;
    await nextFrame();
    // In document order: both cells of the first column, then the wide one. After scrolling, the
    // first two stay at 0 and the third has moved out to the left.
    const lefts = [...host.querySelectorAll('th:first-child, td')].map(
      (cell) => cell.getBoundingClientRect().left - host.getBoundingClientRect().left,
    );
    expect(lefts.slice(0, 2)).toEqual([0, 0]);
    expect(lefts[2]).toBeLessThan(0);
  });

  // The element has no shadow root, so its styles also reach a table outside it.
  it('styles the other tables of the page too', async () => {
    await mount(`<vox-table>${table}</vox-table>`);
    const plain = await mount(table);
    expect(getComputedStyle(plain.querySelector('td')!).padding).toBe('12px');
  });
});

/*
 * Checks the progress bar and the progress arrows in a real browser, by measuring what is laid out
 * instead of reading styles. Widths, line positions and attributes are compared after mounting,
 * and polled where a changed prop has yet to be rendered.
 */
import { describe, expect, it } from 'vitest';
import { page } from 'vitest/browser';
import { inside, mount, settled } from '../../../test/mount';

/**
 * The measured box includes the scaleX transform, so this quotient is the part of the track that
 * looks filled.
 */
const getFill = (bar: Element) =>
  inside(bar, '.vox-progress-bar__bar').getBoundingClientRect().width /
  inside(bar, '.vox-progress-bar').getBoundingClientRect().width;

describe('vox-progress-bar', () => {
  // Values outside 0 to 1 are limited in the drawing alone: 3 fills the track once, while
  // aria-valuenow still says 3.
  it.each([
    [0.5, 0.5],
    [3, 1],
    [-1, 0],
  ])('fills its track for %s up to %s', async (progress, filled) => {
    const bar = await mount(`<vox-progress-bar progress="${progress}"></vox-progress-bar>`);
    expect(getFill(bar)).toBeCloseTo(filled);
    expect(bar.getAttribute('aria-valuenow')).toBe(String(progress));
  });

  it('follows progress, and names no amount while it has none', async () => {
    const bar = await mount<HTMLVoxProgressBarElement>(
      '<vox-progress-bar progress="0.2" indeterminate></vox-progress-bar>',
    );
    expect(bar.hasAttribute('aria-valuenow')).toBe(false);
    // The half comes from the stylesheet, as the bar sets no transform while indeterminate; the
    // given 0.2 must not show.
    expect(getFill(bar)).toBeCloseTo(0.5);
    bar.indeterminate = false;
    bar.progress = 1;
    await expect.poll(() => getFill(bar)).toBeCloseTo(1);
    expect(bar.getAttribute('aria-valuenow')).toBe('1');
  });
});

describe('vox-progress-arrow', () => {
  it('shares the width evenly and shows the short text on a phone only', async () => {
    // The second arrow wrongly claims to be first as well, so that the group has something to take
    // away.
    const group = await mount(`
      <vox-progress-arrow-group distribute-evenly>
        <vox-progress-arrow first>Een lange eerste stap van drie</vox-progress-arrow>
        <vox-progress-arrow first>Voluit<span slot="shorthand">Kort</span></vox-progress-arrow>
        <vox-progress-arrow></vox-progress-arrow>
      </vox-progress-arrow-group>`);
    const arrows = [...group.children] as HTMLElement[];
    expect(new Set(arrows.map(({ offsetWidth }) => Math.round(offsetWidth))).size).toBe(1);
    expect(arrows.map((arrow) => arrow.hasAttribute('first'))).toEqual([true, false, false]);

    const shorthand = arrows[1]!.querySelector('span')!;
    expect(shorthand.offsetWidth).toBeGreaterThan(0);
    // The short text is expected to show at 390 px and to be gone at 600 px. The narrow width is
    // put back afterwards for the tests that follow.
    await page.viewport(600, 844);
    await settled();
    expect(shorthand.offsetWidth).toBe(0);
    await page.viewport(390, 844);
  });

  it.each([
    [358, 1],
    [180, 3],
  ])('keeps words whole in %s px: on %s lines', async (width, lines) => {
    const group = await mount(`
      <vox-progress-arrow-group style="width: ${width}px">
        <vox-progress-arrow><span>Contact</span></vox-progress-arrow>
        <vox-progress-arrow><span>Aange&shy;boden</span></vox-progress-arrow>
        <vox-progress-arrow><span>Eindcon&shy;trole</span></vox-progress-arrow>
      </vox-progress-arrow-group>`);
    const words = [...group.querySelectorAll('span')];
    // A word broken at its soft hyphen would have two client rects. The number of different top
    // positions then tells how many lines the words take up.
    expect(words.map((word) => word.getClientRects().length)).toEqual([1, 1, 1]);
    expect(new Set(words.map((word) => word.getBoundingClientRect().top)).size).toBe(lines);
  });
});

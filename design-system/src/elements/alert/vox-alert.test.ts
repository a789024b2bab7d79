/*
 * Mounts the alert, spinner, skeletons and avatar as real elements and checks what their shadow
 * roots show. Where a test changes an element after mounting, it waits for settled() before
 * reading the result, because the new content or property only shows after another render.
 */
import { describe, expect, it } from 'vitest';
import { inside, listen, mount, settled } from '../../../test/mount';

describe('vox-alert', () => {
  it('shows the line and what is below it as soon as there is something', async () => {
    const alert = await mount('<vox-alert type="warning">Let op</vox-alert>');
    const details = inside(alert, '.vox-alert__details');
    expect(details.hidden).toBe(true);
    // The added span reaches the body slot without a property being set, so only the slotchange
    // event can tell the alert to count again.
    alert.insertAdjacentHTML('beforeend', '<span slot="body">Uitleg</span>');
    await settled();
    expect(details.hidden).toBe(false);
  });
});

describe('vox-spinner', () => {
  it('tells how far it is, and nothing while that is unknown', async () => {
    const spinner = await mount<HTMLVoxSpinnerElement>('<vox-spinner progress="0.25"></vox-spinner>');
    const circle = inside<SVGCircleElement & HTMLElement>(spinner, 'circle');
    expect([spinner.ariaValueNow, circle.style.strokeDashoffset]).toEqual(['0.25', '84.823']);
    // The progress attribute stays at 0.25, so this shows that indeterminate wins: the value must
    // become null instead of keeping the last known number.
    spinner.indeterminate = true;
    await settled();
    expect([spinner.ariaValueNow, circle.style.strokeDashoffset]).toEqual([null, '22.619']);
  });
});

describe('vox-skeleton', () => {
  // In a box 300 wide, three lines end with one of 180, while a given width of 200 holds for the
  // last line too. No attribute gives one full line, and zero gives none.
  it.each([
    ['lines="3"', [300, 300, 180]],
    ['lines="2" width="200"', [200, 200]],
    ['', [300]],
    ['lines="0"', []],
  ])('draws lines with %s', async (attributes, widths) => {
    const box = await mount(
      `<div style="width: 300px"><vox-skeleton-text ${attributes}></vox-skeleton-text></div>`,
    );
    const bars = box.firstElementChild!.shadowRoot!.querySelectorAll<HTMLElement>(
      '.vox-skeleton-text__background-wrapper',
    );
    expect([...bars].map((bar) => Math.round(bar.offsetWidth))).toEqual(widths);
  });

  it.each([
    ['8', '8px'],
    ['md', 'var(--vox-shape-radius-md)'],
  ])('rounds a block by %s', async (radius, expected) => {
    const block = await mount(`<vox-skeleton-rectangle border-radius="${radius}"></vox-skeleton-rectangle>`);
    expect(inside(block, '.vox-skeleton-rectangle').style.borderRadius).toBe(expected);
    expect(block.offsetHeight).toBe(100);
  });
});

describe('vox-avatar', () => {
  it('tells a click, and lets it travel on', async () => {
    // Both listeners stand before the avatar is clicked. The single null is the empty detail of
    // voxClick, and one click means the native event still leaves the shadow root.
    const heard = listen('voxClick');
    const clicks = listen('click');
    const avatar = await mount('<vox-avatar>AB</vox-avatar>');
    inside(avatar, '.vox-avatar').click();
    expect([heard, clicks.length]).toEqual([[null], 1]);
  });
});

/*
 * Measures real badges in the browser to check their shape, their place on other content and their
 * colours. Sizes are polled, because the badge adapts itself after its text has changed.
 */
import { expect, test } from 'vitest';
import { inside, mount, settled } from '../../../test/mount';

const badgeOf = (host: Element) => inside(host, '.vox-badge__badge');

test('one digit makes a circle, a longer number a pill', async () => {
  const badge = await mount('<vox-badge>3</vox-badge>');
  const size = () => badgeOf(badge).getBoundingClientRect();
  await expect.poll(() => size().width).toBe(size().height);

  badge.textContent = '1200';
  // The badge hears of new text through a MutationObserver, whose callback runs after this code.
  await expect.poll(() => size().width).toBeGreaterThan(size().height * 1.5);
});

test('is a circle too when its page comes to the front', async () => {
  // Under `display: none` everything measures zero, so the shape can only be worked out once the
  // page shows.
  const page = await mount('<div style="display: none"><vox-badge>3</vox-badge></div>');
  page.style.display = 'block';
  const size = () => badgeOf(page.firstElementChild!).getBoundingClientRect();
  await expect.poll(() => size().width).toBe(size().height);
});

test('stays a circle when its text gets larger and smaller again', async () => {
  const badge = await mount<HTMLElement>('<vox-badge>3</vox-badge>');
  const size = () => badgeOf(badge).getBoundingClientRect();
  await expect.poll(() => size().width).toBe(size().height);
  // Goes both ways, since a size fitted to text of 40px must not remain at 16px.
  for (const [text, fontSize] of [
    ['4', '40px'],
    ['5', '16px'],
  ] as const) {
    badge.style.fontSize = fontSize;
    badge.textContent = text;
    await settled();
    await expect.poll(() => size().width - size().height).toBe(0);
  }
});

test('becomes a dot when its content goes', async () => {
  const badge = await mount('<vox-badge>3</vox-badge>');
  badge.textContent = '';
  await expect.poll(() => badgeOf(badge).getBoundingClientRect().width).toBe(12);
});

test('sits on the corner of other content, moved by its offset', async () => {
  const badge = await mount(
    '<vox-badge offset-x="-8" offset-y="-2"><div slot="overlayed" style="width: 40px; height: 40px"></div></vox-badge>',
  );
  const overlayed = badge.querySelector('div')!.getBoundingClientRect();
  const dot = badgeOf(badge).getBoundingClientRect();
  // The dot is 12 pixels wide and centred on the corner, which accounts for the 6. With the right
  // edge of the content at 40, its left is 40 - 6 - 8 = 26. A negative `offset-y` moves it down,
  // so 2 is added below.
  expect(dot.left).toBe(overlayed.right - 6 - 8);
  expect(dot.bottom).toBe(overlayed.top + 6 + 2);
});

test.each([
  ['danger', '--vox-text-color-danger', '--vox-text-color-contrast'],
  ['contrast', '--vox-text-color-contrast', '--vox-text-color-base'],
  ['success-subtle', '--vox-color-success-subtle', '--vox-color-success-subtle-foreground'],
])('colour %s', async (color, background, text) => {
  const badge = await mount(`<vox-badge color="${color}">1</vox-badge>`);
  await settled();
  // A paragraph with the same variables yields the expected colours as the browser computes them,
  // so none has to be written out here.
  const probe = await mount(`<p style="background: var(${background}); color: var(${text})"></p>`);
  const style = getComputedStyle(badgeOf(badge));
  expect(style.backgroundColor).toBe(getComputedStyle(probe).backgroundColor);
  expect(style.color).toBe(getComputedStyle(probe).color);
});

/*
 * Mounts cards in a browser page and checks their computed layout, the parts they draw and the
 * events they send. `mount` takes the markup, `inside` looks up an element within the card, and
 * `listen` collects events in an array that the checks read afterwards.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

const media = '<div slot="media" style="height: 40px"></div>';
const body = '<p slot="body">Tekst</p>';
const widthOf = (card: Element, selector: string) => inside(card, selector).getBoundingClientRect().width;

// Gives `console.warn` back after the ratio tests silenced it.
afterEach(() => vi.restoreAllMocks());

describe('vox-card', () => {
  // Several rows sit on both sides of a boundary: "md-up" is a column at 839 and a row at 840,
  // "lg-down" a row at 1499 and a column at 1500. The last one shows that `mirror` alone changes
  // nothing.
  it.each([
    ['horizontal', 400, 'row'],
    ['horizontal="false"', 400, 'column'],
    ['horizontal="sm"', 400, 'column'],
    ['horizontal="md-up"', 839, 'column'],
    ['horizontal="md-up"', 840, 'row'],
    ['horizontal="md-up" mirror', 840, 'row-reverse'],
    ['horizontal="lg-down"', 1499, 'row'],
    ['horizontal="lg-down"', 1500, 'column'],
    ['horizontal="xl-down"', 1500, 'row'],
    ['mirror', 1500, 'column'],
  ])('%s at %d px is a %s', async (attributes, width, direction) => {
    await page.viewport(width, 800);
    const card = await mount(`<vox-card ${attributes}>${media}${body}</vox-card>`);
    expect(getComputedStyle(inside(card, '.vox-card')).flexDirection).toBe(direction);
  });

  it('divides its width by its ratio', async () => {
    const card = await mount(
      `<vox-card horizontal ratio="2/1" style="width: 300px; --vox-card-border-width: 0">${media}${body}</vox-card>`,
    );
    // Without a border, 2/1 divides the full 300 pixels into 200 and 100.
    expect(widthOf(card, '.vox-card__media-container')).toBeCloseTo(200);
    expect(widthOf(card, '.vox-card__container')).toBeCloseTo(100);
  });

  // A colon, a decimal and a leading space each miss the pattern of whole numbers around one
  // slash.
  it.each(['1:3', '1.5/3', ' 1/3'])('does without the ratio "%s"', async (ratio) => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
    const card = await mount(`<vox-card horizontal ratio="${ratio}">${media}${body}</vox-card>`);
    expect(warn).toHaveBeenCalledWith(
      `vox-card: could not utilize given ratio ${ratio}, expected format number/number`,
    );
    expect(inside(card, '.vox-card').className).not.toContain('has-ratio');
  });

  it('shows the parts that have content, also after it was moved', async () => {
    const card = await mount(
      '<vox-card><b slot="status">Nieuw</b><b slot="header-start">!</b><slot slot="footer"></slot></vox-card>',
    );
    const parts = '.vox-card__status, .vox-card__header, .vox-card__footer, .vox-card__body';
    const shown = () => [...card.shadowRoot!.querySelectorAll(parts)].map(({ className }) => className);
    // Nothing shows yet: the status lies within the media part, `header-start` needs a heading
    // beside it, and an empty slot in the footer is no content.
    expect(shown()).toEqual([]);
    document.body.append(document.createElement('hr'), card);
    // Added after the move, to prove that the card watches its children again once it is
    // reconnected.
    card.insertAdjacentHTML('beforeend', media + body);
    await settled();
    expect(shown()).toEqual(['vox-card__status', 'vox-card__body']);
  });

  it('tells a click anywhere, which alone is heard outside', async () => {
    const heard = listen<Event>('voxClick');
    const clicks = listen('click');
    const card = await mount(`<vox-card>${body}</vox-card>`);
    card.querySelector('p')!.click();
    // The card hands the original click on as the detail and stops the click itself, so the second
    // list stays empty.
    expect([heard.map(({ type }) => type), clicks]).toEqual([['click'], []]);
  });

  it('with only its media as a link, tells clicks on that', async () => {
    const heard = listen('voxClick');
    const card = await mount(
      `<vox-card link-area="media" link="javascript:alert(1)">${media}${body}</vox-card>`,
    );
    card.querySelector('p')!.click();
    expect(heard).toHaveLength(0);
    card.querySelector('div')!.click();
    expect(heard).toHaveLength(1);
    // The script address leaves no `href`, while the click was still told.
    expect(inside(card, 'a').hasAttribute('href')).toBe(false);
  });

  it('acts on Enter and Space, and leaves the keys of a field in it alone', async () => {
    const heard = listen('voxClick');
    const card = await mount(`<vox-card clickable><input slot="body"></vox-card>`);
    inside(card, 'a').focus();
    // Enter and Space count, the x does not, which makes two.
    await userEvent.keyboard('{Enter} x');
    expect(heard).toHaveLength(2);
    const input = card.querySelector('input')!;
    input.focus();
    await userEvent.keyboard('a b');
    expect([input.value, heard.length]).toEqual(['a b', 2]);
  });

  it('takes its colours from the palette', async () => {
    const card = await mount(`<vox-card color="success-subtle">${body}</vox-card>`);
    // A plain paragraph with the palette's variables gives the resolved colours to compare with.
    const probe = await mount(
      '<p style="background: var(--vox-color-success-subtle); color: var(--vox-color-success-subtle-foreground)"></p>',
    );
    const [{ backgroundColor, color }, expected] = [inside(card, '.vox-card'), probe].map((box) =>
      getComputedStyle(box),
    ) as [CSSStyleDeclaration, CSSStyleDeclaration];
    expect([backgroundColor, color]).toEqual([expected.backgroundColor, expected.color]);
  });
});

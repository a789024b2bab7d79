/*
 * Checks the dwelling card by what a browser makes of it: computed styles, line boxes, sizes,
 * roles and the address after a click. Most tests mount a card from a string of HTML, and some
 * change its children afterwards to see that it keeps up. The clicks go to elements inside shadow
 * roots, since it matters there which element sends voxClick and how often.
 */
import { describe, expect, it } from 'vitest';
import { page } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

/**
 * With "property", "2" and "Loting" this gives two spans next to each other, both in the slot
 * "property".
 */
const items = (slot: string, ...texts: string[]) =>
  texts.map((text) => `<span slot="${slot}">${text}</span>`).join('');
const media = '<div slot="media" style="height: 90px"></div>';

describe('vox-dwelling-card', () => {
  it('draws a dot between its descriptions, also when one of them goes', async () => {
    const card = await mount(
      `<vox-dwelling-card>${items('description', 'Woning', 'Begane grond', 'Tuin')}</vox-dwelling-card>`,
    );
    // A dot is a pseudo-element and not in the text, so it can only be read from the computed
    // style. That value comes with its quotes, which is why the expected dot has them too.
    const dots = () => [...card.children].map((item) => getComputedStyle(item, '::after').content);
    const dot = '"•\u200b"';
    expect(dots()).toEqual([dot, dot, 'none']);
    card.lastElementChild!.remove();
    // The card hears of the removal only afterwards, so the styles are polled until the new last
    // item has lost its dot.
    await expect.poll(dots).toEqual([dot, 'none']);
  });

  it('ends a line between two descriptions rather than in a word', async () => {
    const card = await mount(
      `<vox-dwelling-card allow-wrapping style="width: 130px">${items('description', 'Appartement', 'Begane grond')}</vox-dwelling-card>`,
    );
    const word = document.createRange();
    word.setStart(card.lastElementChild!.firstChild!, 0);
    word.setEnd(card.lastElementChild!.firstChild!, 'Begane'.length);
    // A range has a rectangle for each line its text stands on, so two would mean that "Begane"
    // itself was broken.
    expect(word.getClientRects()).toHaveLength(1);
  });

  it('follows what is put into it later', async () => {
    const card = await mount(`<vox-dwelling-card>${media}${items('property', '2')}</vox-dwelling-card>`);
    card.insertAdjacentHTML(
      'beforeend',
      items('property', 'Loting') + items('city', 'Lindeveld') + items('status', 'Nieuw'),
    );
    await settled();
    // The mark must have moved: "2" was the last property at first, and only "Loting" may carry it
    // now.
    const last = [...card.querySelectorAll('.vox-slotted--last')].map(({ textContent }) => textContent);
    expect(last).toEqual(['Loting']);
    for (const slot of ['city', 'status']) {
      // These slots were empty at the first render. An element without a slot to go to has no
      // height, so this shows that the card drew them later.
      expect(card.querySelector<HTMLElement>(`[slot="${slot}"]`)!.offsetHeight).toBeGreaterThan(0);
    }
  });

  it.each([
    ['the text', 'a', '', ['click'], '#huis'],
    ['the photo', 'vox-card', '', ['click'], '#huis'],
    ['the photo of a disabled one', 'vox-card', 'disabled', [], ''],
  ])('a click on %s is told once, and leads on', async (_, place, disabled, expected, hash) => {
    const heard = listen<Event>('voxClick');
    const card = await mount(`<vox-dwelling-card link="#huis" ${disabled}>${media}</vox-dwelling-card>`);
    const target = inside(card, place);
    // The photo's place is a vox-card with a shadow root of its own, so the click goes to the
    // element within it. The link has none and is clicked itself.
    (target.shadowRoot?.querySelector<HTMLElement>('.vox-card') ?? target).click();
    expect([heard.map(({ type }) => type), location.hash]).toEqual([expected, hash]);
    // A blank address resolves to the page without its hash. The row for the disabled card expects
    // no hash and would fail on one left by a row before it.
    history.replaceState(null, '', ' ');
  });

  it('is one link, named by its address, with the buttons of its photos beside it', async () => {
    const card = await mount(
      `<vox-dwelling-card link="#huis" street="Lindelaan" house-number="12"><vox-carousel slot="media"><p>1</p><p>2</p></vox-carousel></vox-dwelling-card>`,
    );
    await expect.element(page.getByRole('link', { name: 'Lindelaan 12' })).toBeInTheDocument();
    // An empty link can't hold the carousel's buttons, so no control is nested in another.
    expect(inside(card, 'a').childElementCount).toBe(0);
    expect(inside(inside(card, 'vox-card'), '.vox-card').localName).toBe('div');
  });

  it('lets a button in it speak for itself', async () => {
    const senders: EventTarget[] = [];
    const card = await mount(
      '<vox-dwelling-card><vox-button slot="footer">Reageer</vox-button></vox-dwelling-card>',
    );
    card.addEventListener('voxClick', ({ target }) => senders.push(target!));
    const button = card.querySelector('vox-button')!;
    inside(button, 'button').click();
    // Exactly one sender: the card may not add a voxClick of its own for a click on its button.
    expect(senders).toEqual([button]);
  });

  it.each([
    ['', '.vox-dwelling-card__header--overlay'],
    ['horizontal', '.vox-dwelling-card__body > .vox-dwelling-card__header'],
  ])('shows the address where its layout has it (%s)', async (horizontal, place) => {
    const card = await mount(
      `<vox-dwelling-card ${horizontal} street="Lindelaan" house-number="12">${media}</vox-dwelling-card>`,
    );
    const address = inside(card, place);
    // Street and number are joined by a no-break space, so they don't part at the end of a line.
    // The height tells that the address is visible and not merely present.
    expect([address.textContent, address.offsetHeight > 0]).toEqual(['Lindelaan\u00a012', true]);
  });
});

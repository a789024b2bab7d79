import { describe, expect, it } from 'vitest';
import { inside, listen, mount, settled } from '../../../test/mount';

const items = (slot: string, ...texts: string[]) =>
  texts.map((text) => `<span slot="${slot}">${text}</span>`).join('');
const media = '<div slot="media" style="height: 90px"></div>';

describe('vox-dwelling-card', () => {
  it('separates its descriptions, and a copy of it does so no second time', async () => {
    const card = await mount(
      `<vox-dwelling-card>${items('description', 'Woning', 'Begane grond', 'Tuin')}</vox-dwelling-card>`,
    );
    const copy = card.cloneNode(true) as HTMLElement;
    document.body.append(copy);
    await settled();
    expect([card.textContent, copy.textContent]).toEqual(Array(2).fill('Woning•Begane grond•Tuin'));
  });

  it('follows what is put into it later', async () => {
    const card = await mount(`<vox-dwelling-card>${media}${items('property', '2')}</vox-dwelling-card>`);
    card.insertAdjacentHTML(
      'beforeend',
      items('property', 'Loting') + items('city', 'Lindeveld') + items('status', 'Nieuw'),
    );
    await settled();
    const last = [...card.querySelectorAll('.vox-slotted--last')].map(({ textContent }) => textContent);
    expect(last).toEqual(['Loting']);
    for (const slot of ['city', 'status']) {
      expect(card.querySelector<HTMLElement>(`[slot="${slot}"]`)!.offsetHeight).toBeGreaterThan(0);
    }
  });

  it.each([
    ['', ['click'], '#huis'],
    ['disabled', [], null],
  ])('tells a click once and leads on, unless it is disabled (%s)', async (disabled, expected, address) => {
    const heard = listen<Event>('voxClick');
    const card = await mount(`<vox-dwelling-card link="#huis" ${disabled}>${media}</vox-dwelling-card>`);
    const root = inside(inside(card, 'vox-card'), '.vox-card');
    expect(root.getAttribute('href')).toBe(address);
    card.querySelector('div')!.click();
    expect(heard.map(({ type }) => type)).toEqual(expected);
    history.replaceState(null, '', ' ');
  });

  it('lets a button in it speak for itself', async () => {
    const senders: EventTarget[] = [];
    const card = await mount(
      '<vox-dwelling-card><vox-button slot="footer">Reageer</vox-button></vox-dwelling-card>',
    );
    card.addEventListener('voxClick', ({ target }) => senders.push(target!));
    const button = card.querySelector('vox-button')!;
    inside(button, 'button').click();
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
    expect([address.textContent, address.offsetHeight > 0]).toEqual(['Lindelaan\u00a012', true]);
  });
});

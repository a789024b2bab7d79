/*
 * Tests the card by itself and then the group that steers several cards, with clicks and keys in a
 * browser. Events are collected by listen and compared at the end, so a missing event fails as
 * well as one too many. After an action the tests wait for settled, because the group validates
 * asynchronously and updates its cards only after that.
 */
import { describe, expect, it, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

const click = async (element: Element) => {
  await userEvent.click(element);
  await settled();
};

/**
 * Each card shows its value as its text, so the letters in the expectations point to cards.
 */
const mountGroup = async (attributes: string, cards = ['a', 'b', 'c']) => {
  const group = await mount<HTMLVoxSelectableGroupElement>(
    `<vox-selectable-group ${attributes}>${cards.map((value) => `<vox-selectable value="${value}">${value}</vox-selectable>`).join('')}</vox-selectable-group>`,
  );
  return { group, cards: [...group.querySelectorAll('vox-selectable')] };
};

/**
 * Joined in the order of the cards, not of choosing: chosen c and then a, it still reads ac.
 */
const chosen = (cards: HTMLVoxSelectableElement[]) =>
  cards
    .filter(({ selected }) => selected)
    .map(({ value }) => value)
    .join('');

describe('vox-selectable', () => {
  it('is chosen by a click and by Space, unless disabled', async () => {
    const clicks = listen('voxClick');
    const card = await mount<HTMLVoxSelectableElement>(
      '<vox-selectable vox-id="k" value="a">A</vox-selectable>',
    );
    await click(card);
    // The click has put the focus on the card, so Space arrives there and deselects it. The next
    // Space finds it disabled and adds no third event.
    await userEvent.keyboard(' ');
    card.disabled = true;
    await userEvent.keyboard(' ');
    expect(clicks).toEqual([
      { id: 'k', selected: true, value: 'a' },
      { id: 'k', selected: false, value: 'a' },
    ]);
  });

  it('leaves the keys to a text field inside', async () => {
    const card = await mount<HTMLVoxSelectableElement>('<vox-selectable value="a"><input></vox-selectable>');
    const field = card.querySelector('input')!;
    field.focus();
    // The space in the middle is the point: a card that took it would be chosen, and would keep it
    // out of the field.
    await userEvent.keyboard('a b');
    expect([field.value, Boolean(card.selected)]).toEqual(['a b', false]);
  });

  // A click on the text makes the browser send a second click to the control. The card has to
  // count one of the two, or it would be on and off again at once.
  it.each([
    ['vox-checkbox', 'its text', (mark: Element) => inside(mark, '.choice-input__label-text')],
    ['vox-checkbox', 'its box', (mark: Element) => inside(mark, 'input')],
    ['vox-radio', 'its text', (mark: Element) => inside(mark, '.choice-input__label-text')],
    ['vox-radio', 'its circle', (mark: Element) => inside(mark, 'input')],
  ])('toggles once with a %s when %s is clicked', async (tag, _, getTarget) => {
    const clicks = listen('voxClick');
    const card = await mount<HTMLVoxSelectableElement>(
      `<vox-selectable preset="manual" value="a"><${tag}>Balkon</${tag}></vox-selectable>`,
    );
    const mark = card.querySelector<HTMLVoxRadioElement>(tag)!;
    // Card, mark and native input have to agree after each click, as the mark also answers clicks
    // by itself.
    for (const isOn of [true, false, true]) {
      await click(getTarget(mark));
      expect([card.selected, mark.checked, inside<HTMLInputElement>(mark, 'input').checked]).toEqual([
        isOn,
        isOn,
        isOn,
      ]);
    }
    // The focus is still in the mark, whose Space counts for the card, unlike that of other
    // controls. It is the fourth toggle, so all is off.
    await userEvent.keyboard(' ');
    await settled();
    expect([clicks.length, card.selected, mark.checked]).toEqual([4, false, false]);
  });

  it('stands by what its group found until that finds otherwise', async () => {
    const card = await mount<HTMLVoxSelectableElement>('<vox-selectable value="a">A</vox-selectable>');
    // The second call has no argument and repeats the outcome of the first.
    expect([await card.validate(false), await card.validate()]).toEqual([false, false]);
    await settled();
    // Without a checkbox or radio inside, the card itself wears the invalid look.
    expect(inside(card, '.vox-selectable').className).toContain('--invalid');
    expect([await card.validate(true), await card.validate()]).toEqual([true, true]);
  });

  it('tells the developer what is missing', async () => {
    const error = vi.spyOn(console, 'error').mockReturnValue();
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    // Without a value the card stops at the error; the next one has a value but no mark, which
    // gives the only warning.
    await mount('<vox-selectable>A</vox-selectable>');
    await mount('<vox-selectable value="a" preset="manual">A</vox-selectable>');
    expect(error.mock.calls).toEqual([['A value must be provided for the vox-selectable.']]);
    expect(warn).toHaveBeenCalledOnce();
  });
});

describe('vox-selectable-group', () => {
  it('holds on to its one choice when it needs one', async () => {
    const changes = listen('voxChange');
    const { group, cards } = await mountGroup('exclusive required');
    await group.validate(true);
    await settled();
    expect(inside(group, 'vox-form-error').textContent).toBeTruthy();
    // The second click on a is refused, because it is the one choice of a required group. So three
    // clicks give two changes.
    for (const index of [0, 0, 1]) await click(cards[index]!);
    expect(chosen(cards)).toBe('b');
    expect(changes).toEqual([['a'], ['b']]);
    expect(group.shadowRoot?.querySelector('vox-form-error')).toBeNull();
  });

  it('collects several in the order of choosing, and keeps the last', async () => {
    const updates = listen<{ value: string[] }>('voxInputDidUpdate');
    const { cards } = await mountGroup('required name="x"');
    // The list goes from c to c, a and then to a; the last click would empty it and is refused.
    for (const index of [2, 0, 2, 0]) await click(cards[index]!);
    expect(chosen(cards)).toBe('a');
    expect(updates.at(-1)).toMatchObject({ name: 'x', value: ['a'], includeInForm: true });
  });

  it('lets go of all choices when its form is reset', async () => {
    const form = await mount('<vox-form></vox-form>');
    const { group, cards } = await mountGroup('required name="x"');
    // The group was mounted elsewhere, so the form learns of it only now that it is moved inside.
    form.append(group);
    await click(cards[1]!);
    // Counts the fields that the form holds for the group: one for the single choice, none after
    // the reset.
    const getFields = () => form.shadowRoot!.querySelectorAll('input[name="x[]"]').length;
    expect(getFields()).toBe(1);
    group.dispatchEvent(new CustomEvent('voxFormDoReset', { bubbles: true }));
    await settled();
    expect([chosen(cards), getFields(), group.shadowRoot!.querySelector('vox-form-error')]).toEqual([
      '',
      0,
      null,
    ]);
    // The same card again: had it stayed selected or marked as the last choice, this click would
    // not choose it.
    await click(cards[1]!);
    expect(chosen(cards)).toBe('b');
  });

  it('disables its cards for a while, but never enables one that was disabled itself', async () => {
    const { group, cards } = await mountGroup('');
    // Disabled before the group is, so the group doesn't count this card among those it may enable
    // later.
    cards[0]!.setAttribute('disabled', '');
    group.disabled = true;
    await settled();
    expect(cards.map(({ disabled }) => disabled)).toEqual([true, true, true]);
    group.disabled = false;
    await settled();
    expect(cards.map(({ disabled }) => Boolean(disabled))).toEqual([true, false, false]);
  });

  it('takes no clicks from buttons in its cards', async () => {
    const { group, cards } = await mountGroup('');
    cards[0]!.insertAdjacentHTML('beforeend', '<vox-button>Uitleg</vox-button>');
    await settled();
    const changes = listen('voxChange');
    // The detail is null, so the group has to recognise that the sender is not one of its cards
    // before it reads the detail.
    cards[0]!.lastElementChild!.dispatchEvent(new CustomEvent('voxClick', { bubbles: true, detail: null }));
    await settled();
    expect([changes, await group.validate()]).toEqual([[], true]);
  });
});

/*
 * Drives the select in a real browser with keys, clicks and viewport sizes, and reads the outcome
 * from its value, its events and the items inside it. An item with `embedded` is a chip in the
 * input area, one without a slot is an option in the list. The viewport goes back to phone width
 * after each test, where the list is a modal; tests that need the popout ask for the wide one
 * first. Rendering and opening take time, hence the waits between an action and its check.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

type Select = HTMLVoxAdvancedSelectElement;

const names = ['Best', 'Eersel', 'Geldrop', 'Helmond'];
const option = (name: string, attributes = '') =>
  `<vox-advanced-select-item item-id="${name}" ${attributes}><b slot="primary-text">${name}</b></vox-advanced-select-item>`;
const options = names.map((name) => option(name)).join('');

const mountSelect = (attributes = '', children = options) =>
  mount<Select>(`<vox-advanced-select ${attributes}>${children}</vox-advanced-select>`);

const inputOf = (select: Select) => inside(select, '[role="combobox"]');
const isOpen = (select: Select) => inputOf(select).ariaExpanded === 'true';
/**
 * Chips and options are the same kind of element under the select; `filter` is the part of the
 * selector that tells them apart.
 */
const itemsOf = (select: Select, filter: string) =>
  [...select.querySelectorAll(`vox-advanced-select-item${filter}`)].map((item) =>
    item.getAttribute('item-id'),
  );
const chipsOf = (select: Select) => itemsOf(select, '[embedded]');
const listed = (select: Select) => itemsOf(select, ':not([slot], [hidden])');
/**
 * Gives no name unless an item has the focus: focus inside the select's shadow root shows up here
 * as the select itself, which has no `item-id`.
 */
const getFocused = () => document.activeElement?.getAttribute('item-id');
/**
 * A chip has the same `item-id` as its option; leaving out slotted items makes the click land in
 * the list.
 */
const click = (select: Select, name: string) =>
  userEvent.click(select.querySelector(`[item-id="${name}"]:not([slot])`)!);

/**
 * An option gets the focus some time after the list opens, so this waits for it. It does not suit
 * a searchable select, where the search field is focused first.
 */
const open = async (select: Select) => {
  inputOf(select).focus();
  await userEvent.keyboard('{ArrowDown}');
  await expect.poll(getFocused).toBeTruthy();
};

const useDesktop = () => page.viewport(1000, 800);
afterEach(() => page.viewport(390, 844));

describe('vox-advanced-select', () => {
  it.each([
    [
      'the last option marked',
      '',
      `${option('Best', 'selected')}${option('Eersel', 'selected')}`,
      ['Eersel'],
    ],
    ['every option marked', 'multiple', options.replaceAll('item-id', 'selected item-id'), names],
    ['nothing', '', option('Best', 'selected="false"'), []],
  ])('begins with %s', async (_, attributes, children, expected) => {
    const select = await mountSelect(attributes, children);
    expect([select.value, chipsOf(select)]).toEqual([expected, expected]);
    // `arrayContaining([])` matches any array, so the negated check would fail for the empty case;
    // `x` is a name that no option has.
    expect(listed(select)).not.toEqual(expect.arrayContaining(expected.length > 0 ? expected : ['x']));
  });

  it('is worked by keyboard alone', async () => {
    await useDesktop();
    const changes = listen<Element[]>('voxChange');
    const select = await mountSelect();
    await open(select);
    expect(getFocused()).toBe('Best');
    // The first three presses go from Best to Helmond; the fourth finds no next option and stays
    // there.
    await userEvent.keyboard('{ArrowDown}{ArrowDown}{ArrowDown}{ArrowDown}');
    await expect.poll(getFocused).toBe('Helmond');
    await userEvent.keyboard('{ArrowUp}');
    await expect.poll(getFocused).toBe('Geldrop');
    await userEvent.keyboard('{Enter}');
    await expect.poll(() => select.shadowRoot?.activeElement).toBe(inputOf(select));
    expect([isOpen(select), select.value, changes.length]).toEqual([false, ['Geldrop'], 1]);
    // The event hands over the chip, not the option that was pressed.
    expect(changes[0]).toEqual([select.querySelector('[embedded]')]);
  });

  it.each([
    ['desktop', 1000],
    ['phone', 390],
  ])('takes several choices, each told at once, and Escape takes them back (%s)', async (_, width) => {
    await page.viewport(width, 800);
    const select = await mountSelect('multiple');
    // Set before the list opens, so this is the choice that Escape has to bring back.
    await select.setValue(['Helmond']);
    const told: unknown[] = [];
    // Reads the value inside the listener, which shows that it is up to date when the event goes
    // out.
    select.addEventListener('voxChange', () => told.push(select.value));
    await open(select);
    await click(select, 'Eersel');
    await click(select, 'Best');
    await settled();
    expect([isOpen(select), chipsOf(select), listed(select)]).toEqual([
      true,
      ['Helmond', 'Eersel', 'Best'],
      ['Geldrop'],
    ]);
    await userEvent.keyboard('{Escape}');
    await settled();
    expect([isOpen(select), chipsOf(select), select.value]).toEqual([false, ['Helmond'], ['Helmond']]);
    expect(told).toEqual([['Helmond', 'Eersel'], ['Helmond', 'Eersel', 'Best'], ['Helmond']]);
  });

  it('keeps list and choices while the phone is turned', async () => {
    const select = await mountSelect('multiple');
    await open(select);
    await click(select, 'Best');
    // At 844 wide the list is a popout, at 390 a modal again, so it changes container twice while
    // open.
    for (const [width, height] of [
      [844, 390],
      [390, 844],
    ] as const) {
      await page.viewport(width, height);
      await settled();
      expect([isOpen(select), select.value]).toEqual([true, ['Best']]);
    }
  });

  it('keeps the choices when the user goes elsewhere, by a click or by Tab', async () => {
    await useDesktop();
    const select = await mountSelect('multiple');
    document.body.insertAdjacentHTML(
      'beforeend',
      '<button style="position: fixed; bottom: 0">Verder</button>',
    );
    await open(select);
    await click(select, 'Best');
    await userEvent.click(document.querySelector('button')!);
    await settled();
    expect([isOpen(select), select.value]).toEqual([false, ['Best']]);
    await open(select);
    await userEvent.tab();
    await settled();
    expect([isOpen(select), document.activeElement?.localName]).toEqual([false, 'button']);
  });

  it('can neither be opened nor changed while it is locked, yet is valid', async () => {
    const select = await mountSelect('multiple clearable required disabled');
    select.value = ['Best'];
    inputOf(select).click();
    await settled();
    expect(isOpen(select)).toBe(false);
    expect(inside(select.querySelector('[embedded]')!, 'div').querySelector('vox-button')).toBeNull();
    // The lock holds for the user and not for the page: this empties the select, and being
    // disabled is then what makes it valid in spite of `required`.
    await select.clearValue();
    expect(await select.validate()).toBe(true);
    select.disabled = false;
    expect(await select.validate(true)).toBe(false);
    await settled();
    expect(inside(select, 'vox-form-error').textContent).toBe('This field cannot be empty');
  });

  it('is part of its form again after it was away', async () => {
    const form = await mount<HTMLVoxFormElement>('<vox-form></vox-form>');
    const select = await mountSelect('required');
    // Empty and required, the select makes the form invalid while inside; taken out it must no
    // longer count, and put back it has to register anew.
    for (const isIn of [true, false, true]) {
      if (isIn) form.append(select);
      else select.remove();
      await settled();
      expect(await form.isValid()).toBe(!isIn);
    }
  });

  it('lets the page answer a search, and keeps what it found before', async () => {
    await useDesktop();
    const searches = listen('voxInputChange');
    const changes = listen('voxChange');
    const registered = listen<{ id: string }>('voxInputDidUpdate');
    const select = await mountSelect('multiple searchable');
    await select.setValue(['Best']);
    await userEvent.click(inputOf(select));
    await expect.poll(() => select.shadowRoot?.activeElement?.localName).toBe('vox-input-search');
    await userEvent.keyboard('eind');
    // Slow typing is searched for in parts.
    await expect.poll(() => searches.at(-1)).toBe('eind');
    for (const item of select.querySelectorAll('vox-advanced-select-item:not([slot])')) item.remove();
    // Added options are noticed without help, removed ones are not, so the page has to ask for
    // this.
    await select.refresh();
    await settled();
    expect(inside(select, '[role="status"]').textContent).toBe('No results');
    select.insertAdjacentHTML('afterbegin', option('Eindhoven'));
    await settled();
    // Enter in the search field goes to the first option, and the space after it chooses that
    // option.
    await userEvent.keyboard('{Enter}');
    await expect.poll(getFocused).toBe('Eindhoven');
    await userEvent.keyboard(' ');
    expect(select.value).toEqual(['Best', 'Eindhoven']);
    await select.refresh();
    expect(select.value).toEqual(['Best', 'Eindhoven']);
    // A choice ends the search with an empty text. Neither `setValue` nor `refresh` counts as a
    // change.
    expect([searches.at(-1), changes.length]).toEqual(['', 1]);
    // The search field is no input of the form's.
    expect(new Set(registered.map(({ id }) => id))).toEqual(new Set([select.id]));
  });

  it('as a filter shows a number, which one button clears', async () => {
    const changes = listen('voxChange');
    const select = await mountSelect(
      'filter-mode multiple clearable show-selected="check-start"',
      `<i slot="filter-name">Plaats</i>${options}`,
    );
    select.value = names.slice(1);
    await settled();
    expect([chipsOf(select), listed(select)]).toEqual([[], names]);
    expect(inside(select, 'vox-badge').textContent).toBe('3');
    expect((await select.getValue()).map(({ itemId }) => itemId)).toEqual(names.slice(1));
    // The button lies within the area that opens the list when clicked, so the check includes that
    // the list stays closed.
    await userEvent.click(inside(select, '[role="combobox"] vox-button'));
    expect([changes, select.value, isOpen(select)]).toEqual([[[]], [], false]);
  });

  it('lets a choice be taken away by its chip, in the look that the page gave it', async () => {
    const changes = listen('voxChange');
    const select = await mountSelect(
      'multiple clearable show-item-count="auto"',
      `${options}${option('Best', 'slot="input-item" id="kort"').replace('>Best<', '>B.<')}`,
    );
    select.value = ['Best', 'Eersel'];
    await settled();
    const chip = select.querySelector('[embedded]')!;
    // Four options less two chosen gives `+2`; the item in slot `input-item` is not counted. The
    // chip takes its text but not its id, as an id should stand once in a document.
    expect([chip.textContent, chip.id, inputOf(select).textContent]).toEqual(['B.', '', '+2']);
    await userEvent.click(inside(chip, 'vox-button'));
    expect([select.value, chipsOf(select), changes.length]).toEqual([['Eersel'], ['Eersel'], 1]);
  });

  it('shows a choice once, and survives a value that is no list', async () => {
    const select = await mountSelect('multiple');
    for (const [value, expected] of [
      [['Best', 'Best'], ['Best']],
      ['Eersel', []],
      [null, []],
      [['Helmond'], ['Helmond']],
    ]) {
      select.value = value as string[];
      await settled();
      expect(chipsOf(select)).toEqual(expected);
    }
  });

  it('says what it cannot do', async () => {
    const error = vi.spyOn(console, 'error').mockReturnValue();
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    const select = await mountSelect('multiple show-selected');
    await select.setValue('Best' as unknown as string[]);
    expect(error).toHaveBeenLastCalledWith('vox-advanced-select: setValues accepts only an array');
    // Oss has no option: it is kept among the ids, though no chip can be made for it.
    await select.setValue(['Oss', 'Best']);
    expect(error).toHaveBeenLastCalledWith("vox-advanced-select: cannot find item with item-id 'Oss'");
    expect([await select.getValueIds(), chipsOf(select)]).toEqual([['Oss', 'Best'], ['Best']]);
    expect(warn.mock.calls[0]![0]).toMatch(/^show-selected prop will not support boolean values/);
    // `show-selected` without a value is taken as true, which comes out as `check-end`.
    expect(select.querySelector('[selection-type]')?.getAttribute('selection-type')).toBe('check-end');
  });
});

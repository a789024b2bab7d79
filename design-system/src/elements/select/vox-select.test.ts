import { describe, expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

type Select = HTMLVoxSelectElement;

const controlOf = (select: Element) => inside<HTMLSelectElement>(select, 'select');
const errorOf = (select: Element) => select.shadowRoot?.querySelector('vox-form-error')?.textContent?.trim();
const choices = '<option value="a">A</option><option value="b">B</option>';
const prompt = '<option value="">Kies</option>';

describe('vox-select', () => {
  it('hands out the new choice before it tells', async () => {
    const select = await mount<Select>(`<vox-select>${prompt}${choices}</vox-select>`);
    const heard: string[] = [];
    for (const name of ['voxInput', 'voxChange']) {
      select.addEventListener(name, () => heard.push(`${name} ${select.value}`));
    }
    await userEvent.selectOptions(controlOf(select), 'b');
    expect(heard).toEqual(['voxInput b', 'voxChange b']);
  });

  it.each([
    ['the first option when nothing is chosen', choices, '', 'a'],
    ['the option marked as selected', '<option>A</option><option selected>B</option>', '', 'B'],
    ['no prompt', prompt + choices, '', ''],
    ['the given value', choices, 'value="b"', 'b'],
    ['a value without an option', choices, 'value="x"', 'x'],
  ])('starts with %s, silently', async (_, options, attributes, expected) => {
    const events = [listen('voxInput'), listen('voxChange')];
    const select = await mount<Select>(`<vox-select ${attributes}>${options}</vox-select>`);
    expect([select.value ?? '', controlOf(select).value]).toEqual([
      expected,
      expected === 'x' ? '' : expected,
    ]);
    expect(events).toEqual([[], []]);
  });

  it('takes options that come later, and keeps the choice when they change', async () => {
    const select = await mount<Select>('<vox-select></vox-select>');
    select.innerHTML = `<optgroup label="Groep">${choices}</optgroup>`;
    await settled();
    expect([select.value, controlOf(select).value]).toEqual(['a', 'a']);
    select.value = 'b';
    await settled();
    // In one go with a change of the element itself.
    select.title = 'x';
    select.insertAdjacentHTML('afterbegin', '<option value="c">C</option>');
    select.querySelector('[value=b]')!.textContent = 'Bé';
    await settled();
    const { options, value } = controlOf(select);
    expect([value, [...options].map(({ text }) => text)]).toEqual(['b', ['C', 'A', 'Bé']]);
  });

  it('follows its options after it was moved', async () => {
    const select = await mount<Select>(`<vox-select>${choices}</vox-select>`);
    select.remove();
    select.insertAdjacentHTML('beforeend', '<option>C</option>');
    document.body.append(select);
    await settled();
    expect(controlOf(select).options).toHaveLength(3);
    select.insertAdjacentHTML('beforeend', '<option>D</option>');
    await settled();
    expect(controlOf(select).options).toHaveLength(4);
  });

  it('says that a choice is missing once it was left, in the words of the page', async () => {
    const select = await mount<Select>(
      `<vox-select required>${prompt}${choices}<b slot="validation-message" data-reason="valueMissing">Kies iets</b></vox-select>`,
    );
    const control = controlOf(select);
    control.focus();
    await settled();
    expect(errorOf(select)).toBeUndefined();
    control.blur();
    await settled();
    expect([errorOf(select), control.getAttribute('aria-invalid')]).toEqual(['Kies iets', 'true']);
    await userEvent.selectOptions(control, 'a');
    await settled();
    expect(errorOf(select)).toBeUndefined();
    await select.reset();
    expect([select.value, control.value, errorOf(select)]).toEqual(['', '', undefined]);
    expect(await select.validate()).toBe(false);
    select.disabled = true;
    expect(await select.validate()).toBe(true);
  });

  it('submits its form by Enter', async () => {
    const submits = listen('voxSubmit');
    const form = await mount(`<vox-form><vox-select name="x">${choices}</vox-select></vox-form>`);
    controlOf(form.firstElementChild!).dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter' }));
    await expect.poll(() => submits.length).toBe(1);
    expect(inside<HTMLInputElement>(form, 'input[name=x]').value).toBe('a');
  });
});

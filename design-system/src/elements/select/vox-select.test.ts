/*
 * Runs the select in a browser, since the outcomes rest on native behaviour: which option a list
 * picks by itself, when a required field is invalid, how Tab moves. The tests mount markup, act as
 * the user or the page, and look at both the element and the native field in its shadow root. Some
 * ask for the validity without waiting for a render, because the answer may not depend on one.
 */
import { describe, expect, it } from 'vitest';
import { cdp, userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

const fieldOf = (select: Element) => inside<HTMLSelectElement>(select, 'select');
const reasons = '<option value="1">Te duur</option><option value="2">Te klein</option>';
const prompt = '<option value="">Kies een reden</option>';

describe('vox-select', () => {
  it('has the new choice when it tells', async () => {
    const heard: unknown[] = [];
    const select = await mount<HTMLVoxSelectElement>(`<vox-select>${prompt}${reasons}</vox-select>`);
    // The value is read inside the listener, so setting it only after the event would be noticed.
    for (const name of ['voxInput', 'voxChange']) {
      select.addEventListener(name, () => heard.push([name, select.value]));
    }
    await userEvent.selectOptions(fieldOf(select), '2');
    expect(heard).toEqual([
      ['voxInput', '2'],
      ['voxChange', '2'],
    ]);
  });

  it('silently takes the choice that the browser shows, also when options come later', async () => {
    const heard = [listen('voxInput'), listen('voxChange')];
    const select = await mount<HTMLVoxSelectElement>('<vox-select></vox-select>');
    expect(select.value).toBeFalsy();
    // The options come after loading and sit in an optgroup, so the observer has to find them at
    // that depth; the browser's pick of the first then becomes the value.
    select.innerHTML = `<optgroup>${reasons}</optgroup>`;
    await settled();
    expect([select.value, fieldOf(select).value]).toEqual(['1', '1']);
    expect(heard.flat()).toEqual([]);
  });

  it('keeps the choice of the page until its option is there', async () => {
    const select = await mount<HTMLVoxSelectElement>(
      `<vox-select value="3" required>${reasons}</vox-select>`,
    );
    // No option has the value 3, so the native field selects nothing (index -1) and, being
    // required, is invalid, while the element keeps its 3.
    expect([fieldOf(select).selectedIndex, await select.validate()]).toEqual([-1, false]);
    // As the page does it: new options together with a change of the element itself.
    select.setAttribute('size', 'lg');
    select.insertAdjacentHTML('beforeend', '<option value="3">Te ver</option>');
    await settled();
    expect([fieldOf(select).value, await select.validate()]).toEqual(['3', true]);
    select.value = '1';
    expect(await select.validate()).toBe(true);
    await settled();
    expect(fieldOf(select).value).toBe('1');
  });

  it('needs a choice with a value, and says so after the first visit', async () => {
    const select = await mount<HTMLVoxSelectElement>(
      `<vox-select required>${prompt}${reasons}<i slot="validation-message" data-reason="valueMissing">Kies iets</i></vox-select>`,
    );
    const getError = () => select.shadowRoot?.querySelector('vox-form-error')?.textContent;
    // The first Tab enters the field, which is no reason to complain yet; the second leaves it.
    await userEvent.tab();
    expect(getError()).toBeUndefined();
    await userEvent.tab();
    await settled();
    expect(getError()).toBe('Kies iets');
    await userEvent.selectOptions(fieldOf(select), '1');
    await settled();
    expect(getError()).toBeUndefined();
    // There is no value attribute, so reset goes back to the empty value and with it to the
    // prompt.
    await select.reset();
    await settled();
    expect([select.value, fieldOf(select).value, getError()]).toEqual(['', '', undefined]);
  });

  it('shows that it folds out, also in the colours of the system', async () => {
    const emulate = (value: string) =>
      cdp().send('Emulation.setEmulatedMedia', {
        features: [{ name: 'forced-colors', value }],
      });
    const select = await mount(`<vox-select>${reasons}</vox-select>`);
    await emulate('active');
    try {
      const chevron = getComputedStyle(inside(select, '.vox-select__wrapper'), '::after');
      expect(chevron.backgroundColor).toBe(getComputedStyle(fieldOf(select)).color);
    } finally {
      // The emulation outlives the test, so it is undone even when the expectation fails.
      await emulate('none');
    }
  });

  it('is judged by its field, however early it is asked', async () => {
    // Inserted by hand instead of with mount, so nothing is awaited before validate, which must
    // itself wait for the native field.
    document.body.insertAdjacentHTML('beforeend', `<vox-select required>${prompt}</vox-select>`);
    const select = document.querySelector('vox-select') as HTMLVoxSelectElement;
    expect(await select.validate()).toBe(false);
    // The validation gets the disabled property directly and needs no render to pass.
    select.disabled = true;
    expect(await select.validate()).toBe(true);
  });
});

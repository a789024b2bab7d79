/*
 * Browser tests for single radios, for radio groups and for the accessible name of three kinds of
 * group. Each test mounts markup, acts on it by click, key, event or property, and waits with
 * settled where a redraw has to be done first. Results are read from the element's properties,
 * from the native input in its shadow root or from recorded events. Where the events sent on load
 * matter, listen is called before the mount.
 */
import { describe, expect, it } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

const control = (radio: Element) => inside<HTMLInputElement>(radio, 'input');
/**
 * Goes through the label in the shadow root, so the native input changes and sends its events as
 * it does for a user.
 */
const pick = async (radio: Element) => {
  inside(radio, 'label').click();
  await settled();
};

/**
 * The radios are looked up once: those that a test adds later are not in the list.
 */
const mountGroup = async (attributes: string, radios: string) => {
  const group = await mount<HTMLVoxRadioGroupElement>(
    `<vox-radio-group ${attributes}>${radios}</vox-radio-group>`,
  );
  return { group, radios: [...group.querySelectorAll('vox-radio')] };
};

const answers = `
  <vox-radio name="komt" value="ja">Ja</vox-radio>
  <vox-radio name="komt" value="nee">Nee</vox-radio>`;

describe('vox-radio', () => {
  it('makes itself known with its value while it is on', async () => {
    const updates = listen<{ id: string; value?: string }>('voxInputDidUpdate');
    const changes = listen('voxChange');
    const radio = await mount('<vox-radio vox-id="a" value="x">X</vox-radio>');
    expect(updates.at(-1)).toEqual({ id: 'a', value: '' });
    await pick(radio);
    expect(updates.at(-1)).toEqual({ id: 'a', value: 'x' });
    expect(changes).toHaveLength(1);
  });

  it('stays off when the page turns the choice back at once', async () => {
    const radio = await mount<HTMLVoxRadioElement>('<vox-radio>X</vox-radio>');
    // The listener runs before anything is redrawn, so checked goes on and off again between two
    // renders. The native input was already switched on by the click and has to be switched off by
    // the watcher.
    radio.addEventListener('voxChange', () => {
      radio.checked = false;
    });
    await pick(radio);
    expect(control(radio).checked).toBe(false);
  });
});

describe('a group', () => {
  it.each([
    '<vox-radio-group aria-label="Sorteren"></vox-radio-group>',
    '<vox-radio-group label="Sorteren"></vox-radio-group>',
    '<vox-checkbox-group aria-label="Sorteren"></vox-checkbox-group>',
    '<vox-checkbox-group label="Sorteren"></vox-checkbox-group>',
    '<vox-selectable-group aria-label="Sorteren"></vox-selectable-group>',
  ])('has its name: %s', async (markup) => {
    await mount(markup);
    // Exactly one, because a host and an inner fieldset that were both groups of this name would
    // be found twice.
    expect(page.getByRole('group', { name: 'Sorteren' }).elements()).toHaveLength(1);
  });
});

describe('vox-radio-group', () => {
  it('keeps one radio on and gives the form its value', async () => {
    const updates = listen<{ value?: string }>('voxInputDidUpdate');
    const { radios } = await mountGroup('vox-id="g"', answers);
    await pick(radios[0]!);
    await pick(radios[1]!);
    expect(radios.map((radio) => control(radio).checked)).toEqual([false, true]);
    // The id is that of the group, while name and value come from the chosen radio.
    expect(updates.at(-1)).toEqual({ id: 'g', name: 'komt', value: 'nee' });
  });

  it('leaves radios without values to the page', async () => {
    const { group, radios } = await mountGroup(
      '',
      '<vox-radio checked>A</vox-radio><vox-radio>B</vox-radio>',
    );
    await pick(radios[1]!);
    // Both stay on, because the watcher of a radio without a value returns before it reaches its
    // siblings.
    expect(radios.map(({ checked }) => checked)).toEqual([true, true]);
    expect(await group.validate()).toBe(true);
  });

  // In the second case replace changes only the first match, so a single radio carries the
  // attribute.
  it.each([
    ['the group', 'required', answers],
    ['one of its radios', '', answers.replace('<vox-radio', '<vox-radio required')],
  ])('needs a choice when %s says so', async (_, attributes, radioMarkup) => {
    const own = '<span slot="validation-message" data-reason="valueMissing">Kies iets</span>';
    const { group, radios } = await mountGroup(attributes, radioMarkup + own);
    // The choice is missing from the start, but nothing has been touched yet, so no error may
    // show.
    expect(group.shadowRoot?.querySelector('vox-form-error')).toBeNull();
    expect(await group.validate(true)).toBe(false);
    await settled();
    expect(inside(group, 'vox-form-error').textContent).toBe('Kies iets');
    // This radio has nothing wrong by itself: its invalid look comes from the group's verdict.
    expect(inside(radios[1]!, '.choice-input').className).toContain('is-invalid');
    await pick(radios[1]!);
    expect(group.shadowRoot?.querySelector('vox-form-error')).toBeNull();
    expect(inside(radios[0]!, '.choice-input').className).not.toContain('is-invalid');
  });

  it('is part of its form again after it was away', async () => {
    const form = await mount<HTMLVoxFormElement>('<vox-form></vox-form>');
    const { group } = await mountGroup('required', '<vox-radio value="ja">Ja</vox-radio>');
    // A form without the group has nothing left to complain of. The third step needs the group to
    // report itself on connecting, since it does not load a second time.
    for (const [change, isValid] of [
      [() => form.append(group), false],
      [() => group.remove(), true],
      [() => form.append(group), false],
    ] as const) {
      change();
      await settled();
      expect(await form.isValid()).toBe(isValid);
    }
  });

  it('moves the focus by arrow past disabled radios, and not the choice', async () => {
    const { radios } = await mountGroup(
      '',
      '<vox-radio disabled>A</vox-radio><vox-radio>B</vox-radio><vox-radio checked>C</vox-radio><vox-radio disabled>D</vox-radio>',
    );
    // Focus inside a shadow root shows up in the document as focus on its host, so the radios can
    // be compared directly.
    const focused = () => radios.indexOf(document.activeElement as HTMLVoxRadioElement);
    await userEvent.tab();
    expect(focused()).toBe(2);
    // From C at 2 the walk passes D at 3, wraps round to A at 0, which is disabled as well, and
    // stops at B at 1.
    await userEvent.keyboard('{ArrowDown}');
    expect(focused()).toBe(1);
    await userEvent.keyboard('{ArrowUp}');
    expect(focused()).toBe(2);
    expect(radios.map(({ checked }) => Boolean(checked))).toEqual([false, false, true, false]);
  });

  it('can be entered by keyboard when its first radio is disabled', async () => {
    const { radios } = await mountGroup('', '<vox-radio disabled>A</vox-radio><vox-radio>B</vox-radio>');
    await userEvent.tab();
    expect(document.activeElement).toBe(radios[1]);
  });

  // Without the wait the script sets checked before the radios have loaded, which is the case that
  // settleChoice is there for.
  it.each([
    ['loaded', settled],
    ['not yet loaded', async () => {}],
  ])('has one choice, the one set last, in a group that is %s', async (_, wait) => {
    const form = await mount<HTMLVoxFormElement>('<vox-form></vox-form>');
    form.innerHTML = `<vox-radio-group>
      <vox-radio name="komt" value="later"></vox-radio>
      ${answers.replace('"nee"', '"nee" checked')}</vox-radio-group>`;
    const radios = [...form.querySelectorAll('vox-radio')];
    await wait();
    // Turns on the first radio and then the second, against a third that is checked in the markup.
    // The second was set last and has to remain.
    for (const radio of radios.slice(0, 2)) radio.checked = true;
    await settled();
    expect(radios.map((radio) => control(radio).checked)).toEqual([false, true, false]);
    expect(inside<HTMLInputElement>(form, '[name=komt]').value).toBe('ja');
  });

  it('takes over a choice that comes later, and disables later radios with the others', async () => {
    const { group } = await mountGroup('required disabled', '');
    const updates = listen<{ value?: string }>('voxInputDidUpdate');
    // The group was mounted empty, so it can learn of these radios only by watching its content.
    group.innerHTML = answers.replace('"nee"', '"nee" checked');
    await settled();
    const radios = [...group.querySelectorAll('vox-radio')];
    expect(radios.map(({ disabled }) => disabled)).toEqual([true, true]);
    // A disabled group is valid with or without a choice, so it has to be enabled before validate
    // proves anything.
    group.disabled = false;
    expect(await group.validate()).toBe(true);
    expect(updates.at(-1)).toMatchObject({ name: 'komt', value: 'nee' });
    // Changes by script send no voxChange, yet the group has to report the new value.
    radios[1]!.checked = false;
    radios[0]!.checked = true;
    await settled();
    expect(updates.at(-1)).toMatchObject({ value: 'ja' });
  });

  it('takes in radios that come later, and no other inputs', async () => {
    const { group, radios } = await mountGroup('', `${answers}<vox-input-text value="x"></vox-input-text>`);
    await pick(radios[0]!);
    // Events of other inputs bubble through the group too, and must leave the choice alone.
    group.querySelector('vox-input-text')?.dispatchEvent(new CustomEvent('voxChange', { bubbles: true }));
    expect(radios[0]!.checked).toBe(true);
    group.insertAdjacentHTML('beforeend', '<vox-radio name="komt" value="later">Later</vox-radio>');
    await settled();
    // The radio looks up its siblings when it is chosen, so a late one turns off those that were
    // there before.
    await pick(group.lastElementChild!);
    expect(radios[0]!.checked).toBe(false);
  });
});

/*
 * Runs the recipient field in a browser, in many tests with real keys, mouse and clipboard. The
 * tests mount a field, act on it and compare what a user or a page can notice: the chips, the text
 * left in the input, `value`, the error and the focus. Typing waits for the field to settle, but
 * leaving the field works through a timer, so those results are polled for. The helpers at the top
 * reach into the shadow root, where a chip has its address as its id.
 */
import { describe, expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

type Field = HTMLVoxInputRecipientElement;

const mountField = (attributes = '', children = '') =>
  mount<Field>(`<vox-input-recipient ${attributes}>${children}</vox-input-recipient>`);

const textOf = (field: Field) => inside<HTMLInputElement>(field, 'input');
const chipsOf = (field: Field) =>
  [...field.shadowRoot!.querySelectorAll<HTMLElement>('[draggable]')].map(({ id }) => id);
const chipOf = (field: Field, address: string) => field.shadowRoot!.getElementById(address)!;
const errorOf = (field: Field) => field.shadowRoot?.querySelector('vox-form-error')?.textContent;

const type = async (field: Field, keys: string) => {
  textOf(field).focus();
  await userEvent.keyboard(keys);
  await settled();
};
/**
 * Sets the text without an input event, so nothing but leaving can turn it into chips. It does not
 * wait for that; the caller polls.
 */
const typeAndLeave = async (field: Field, text: string) => {
  textOf(field).focus();
  textOf(field).value = text;
  textOf(field).blur();
};

describe('vox-input-recipient', () => {
  it.each([' ', '{Enter}', '{Tab}'])('makes a chip of an address at "%s" and stays', async (key) => {
    const changes = listen('voxInputRecipientChange');
    // The doubled and the trailing comma must give no empty chips.
    const field = await mountField('required value="a@b.nl,,c@d.nl,"');
    expect(chipsOf(field)).toEqual(['a@b.nl', 'c@d.nl']);
    await type(field, `e-f.g@h.com${key}`);
    expect([field.value, changes]).toEqual(['a@b.nl,c@d.nl,e-f.g@h.com', ['a@b.nl,c@d.nl,e-f.g@h.com']]);
    expect([textOf(field).value, field.shadowRoot?.activeElement]).toEqual(['', textOf(field)]);
    // A duplicate is cleared from the input without a second change event. The two Backspaces that
    // follow then meet an empty input and take off the last two of three chips.
    await type(field, `a@b.nl${key}`);
    expect([textOf(field).value, changes.length]).toEqual(['', 1]);
    await type(field, '{Backspace}{Backspace}');
    expect(chipsOf(field)).toEqual(['a@b.nl']);
  });

  // The last text has one good piece and one bad. Enter takes all or nothing, so the whole text
  // stays and is named in the message.
  it.each(['sam', 'sam@b', 'sam@b.nl,x'])('refuses "%s"', async (text) => {
    const field = await mountField();
    await type(field, `${text}{Enter}`);
    expect([errorOf(field), textOf(field).value, field.value]).toEqual([
      `"${text}" is not a valid email address`,
      text,
      '',
    ]);
    expect(await field.validate()).toBe(false);
    // An address added by the page clears the refused text, and with it the error that kept
    // `validate` at false.
    await field.appendRecipient('sam@b.nl');
    expect(await field.validate()).toBe(true);
  });

  it('is typed in on while its errors and results come and go', async () => {
    const field = await mountField('', '<b slot="results">Gevonden</b>');
    field.addEventListener('voxInputRecipientSearchChange', () => {
      field.popoutOpen = true;
    });
    await type(field, 'jan@huis{Enter}');
    expect(errorOf(field)).toBeTruthy();
    await type(field, '.nl{Enter}');
    // No new focus here: the keys land in the input only if it was kept through the renders for
    // the error and the results.
    await userEvent.keyboard('sam@b.nl{Enter}');
    expect(field.value).toBe('jan@huis.nl,sam@b.nl');
  });

  it.each(['a@b.nl, c@d.nl', 'a@b.nl;c@d.nl'])('makes chips of the pasted "%s"', async (text) => {
    const field = await mountField();
    textOf(field).focus();
    const source = await mount<HTMLInputElement>(`<input value="${text}">`);
    source.select();
    await userEvent.copy();
    textOf(field).focus();
    // No key follows the paste; a pasted list of nothing but addresses becomes chips by itself.
    await userEvent.paste();
    await settled();
    expect([chipsOf(field), textOf(field).value]).toEqual([['a@b.nl', 'c@d.nl'], '']);
  });

  it('lets whoever has no address to add leave by Tab', async () => {
    const field = await mountField();
    document.body.insertAdjacentHTML('beforeend', '<button>Verder</button>');
    await type(field, '{Tab}');
    expect(document.activeElement?.localName).toBe('button');
  });

  it.each([
    ['a@b.nl c@d.nl', 'a@b.nl,c@d.nl', '', undefined],
    ['a@b.nl, sam; c@d.nl', 'a@b.nl,c@d.nl', 'sam', '"sam" is not a valid email address'],
    ["jan+huis@huis.online o'neill@b.nl", "jan+huis@huis.online,o'neill@b.nl", '', undefined],
    ['sam  a@b.nl', 'a@b.nl', 'sam', '"sam" is not a valid email address'],
    ['a@b.nl sam', 'a@b.nl', 'sam', '"sam" is not a valid email address'],
    ['', '', '', 'This field cannot be empty'],
  ])('takes over "%s" when the user leaves, and loses nothing', async (text, value, rest, error) => {
    const field = await mountField('required');
    await typeAndLeave(field, text);
    await expect.poll(() => errorOf(field) ?? field.value).toBe(error ?? value);
    expect([field.value, textOf(field).value, await field.validate()]).toEqual([value, rest, !error]);
  });

  it.each([
    ['a@b.nl', true, 'a@b.nl'],
    ['sam', false, ''],
  ])('reckons with "%s", typed right before the form is sent', async (text, submitted, value) => {
    const form = await mount<HTMLVoxFormElement>(
      '<vox-form><vox-input-recipient></vox-input-recipient></vox-form>',
    );
    const field = form.firstElementChild as Field;
    await type(field, text);
    // No key or blur has finished the text, so it counts only because `validate(true)` takes it
    // over; 'sam' is refused there and stops the form.
    expect([await form.submit(), field.value]).toEqual([submitted, value]);
  });

  it('is part of its form again after it was away', async () => {
    const form = await mount<HTMLVoxFormElement>('<vox-form></vox-form>');
    const field = await mountField('required');
    // An empty required field makes the form invalid while it is in, and no longer once it is out.
    // The third round shows that being attached again registers it again.
    for (const isIn of [true, false, true]) {
      if (isIn) form.append(field);
      else field.remove();
      await settled();
      expect(await form.isValid()).toBe(!isIn);
    }
  });

  it('leaves the judgement to the page, and asks again after a change', async () => {
    const field = await mountField('value="a@b.nl,x@spam.nl"');
    field.addEventListener('voxValidate', ({ detail }) => {
      // Written while the event is being sent; `validate` returns what it finds there afterwards.
      const valid = !detail.value.includes('spam');
      detail.validationState = { valid, reason: 'spam', message: 'Geen spam' };
    });
    expect(await field.validate(true)).toBe(false);
    await settled();
    expect(errorOf(field)).toBe('Geen spam');
    chipOf(field, 'x@spam.nl').querySelector<HTMLElement>('[aria-label]')!.click();
    expect([await field.validate(), field.value]).toEqual([true, 'a@b.nl']);
  });

  it('leaves what is typed alone while the user picks a result, by mouse or keyboard', async () => {
    const field = await mountField(
      'popout-open',
      `<vox-input-recipient-results slot="results"><vox-input-recipient-result name="Sam" email="sam@b.nl"></vox-input-recipient-result></vox-input-recipient-results>`,
    );
    const result = field.querySelector('vox-input-recipient-result')!;
    result.addEventListener('voxClick', () => void field.appendRecipient(result.email));
    await type(field, 'sa');
    await userEvent.click(result);
    expect([field.value, field.shadowRoot?.activeElement]).toEqual(['sam@b.nl', textOf(field)]);
    // Emptied from outside, or the second pick would be a duplicate and change nothing.
    field.value = '';
    // 'sa' is no address, so Tab is left to the browser and goes to the result, which is inside
    // the host and so does not count as leaving.
    await type(field, 'sa{Tab}');
    expect(document.activeElement).toBe(result);
    await userEvent.keyboard('{Enter}');
    await settled();
    expect([field.value, errorOf(field), field.shadowRoot?.activeElement]).toEqual([
      'sam@b.nl',
      undefined,
      textOf(field),
    ]);
  });

  it('offers to use an address that nobody was found for', async () => {
    const field = await mountField(
      'popout-open',
      '<vox-input-recipient-results slot="results" is-valid email="sam@b.nl"></vox-input-recipient-results>',
    );
    await type(field, 'sam@b.nl');
    const button = inside(field.querySelector('vox-input-recipient-results')!, 'button');
    expect(button.textContent).toBe('Use address: sam@b.nl');
    button.click();
    expect(field.value).toBe('sam@b.nl');
  });

  it('shows the card of one recipient at a time', async () => {
    const field = await mountField('value="sam@b.nl,noor@b.nl"', '<i slot="noor@b.nl" name="Noor">Kaart</i>');
    const press = async (address: string) => {
      await userEvent.click(chipOf(field, address).querySelector('button')!);
      await settled();
    };
    const getCard = () => field.shadowRoot?.querySelector('vox-popout')?.firstElementChild;
    await press('sam@b.nl');
    expect(getCard()).toMatchObject({ avatarInitials: 'S', name: 'sam', email: 'sam@b.nl' });
    expect(chipOf(field, 'noor@b.nl').textContent).toBe('Noor');
    await press('noor@b.nl');
    expect((getCard() as HTMLSlotElement).assignedElements()[0]?.textContent).toBe('Kaart');
    // A second press on the same chip closes its card.
    await press('noor@b.nl');
    expect(getCard()).toBeUndefined();
    await press('sam@b.nl');
    document.body.click();
    await settled();
    expect(getCard()).toBeUndefined();
  });

  // The number picks from both fields and the page: 0 is the source itself, 1 the other field, 2
  // the paragraph.
  it.each([
    ['another field', 1, ['', 'x@b.nl,sam@b.nl']],
    ['its own field', 0, ['sam@b.nl', 'x@b.nl']],
    ['the page', 2, ['sam@b.nl', 'x@b.nl']],
  ])('moves a recipient that is dragged to %s', async (_, target, values) => {
    const fields = [await mountField('value="sam@b.nl"'), await mountField('value="x@b.nl"')];
    const page = await mount('<p>Elders</p>');
    await userEvent.dragAndDrop(chipOf(fields[0]!, 'sam@b.nl'), [...fields, page][target]!);
    await expect.poll(() => fields.map(({ value }) => value)).toEqual(values);
  });

  it('keeps a recipient that another one is dragged past', async () => {
    const [from, over] = [await mountField('value="sam@b.nl"'), await mountField('value="sam@b.nl"')];
    const drag = (name: string, on: Element) =>
      on.dispatchEvent(new DragEvent(name, { bubbles: true, cancelable: true }));
    const box = inside(over, '.vox-input-recipient');
    drag('dragstart', chipOf(from, 'sam@b.nl'));
    // The address is already in this field, so dragging over it adds nothing and leaving may take
    // nothing away.
    drag('dragover', box);
    drag('dragleave', box);
    drag('dragend', chipOf(from, 'sam@b.nl'));
    expect([from.value, over.value]).toEqual(['sam@b.nl', 'sam@b.nl']);
  });
});

/*
 * Drives the number field in a browser by typing, pasting, stepping and changing the page
 * language. Many tests compare two texts that may differ: what the native input shows and the
 * value of the element. The helpers reach that native input through the inner text input. Each
 * test starts in Dutch, where the comma is the decimal sign, and waits with settled where a render
 * or formatter has to finish first.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

type NumberInput = HTMLVoxInputNumberElement;

const fieldOf = (input: Element) => inside<HTMLInputElement>(inside(input, 'vox-input-text'), 'input');

const setLanguage = async (language: string) => {
  document.documentElement.lang = language;
  // The component looks up its decimal sign again on this event; a changed lang attribute alone
  // goes unnoticed.
  window.dispatchEvent(new CustomEvent('voxLocaleChange'));
  await settled();
};

const type = async (input: Element, keys: string) => {
  await userEvent.click(fieldOf(input));
  // The click may put the caret anywhere in the text, so End makes sure that the keys are
  // appended.
  await userEvent.keyboard(`{End}${keys}`);
  await settled();
};

const paste = (field: Element, text: string) => {
  const clipboardData = new DataTransfer();
  clipboardData.setData('text', text);
  // Composed, so that the event crosses the shadow roots on its way up to the component's handler.
  field.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, composed: true }));
};

describe('vox-input-number', () => {
  beforeEach(() => setLanguage('nl'));

  it('groups the digits until it gets the focus, in the language of the page', async () => {
    const input = await mount<NumberInput>(
      '<vox-input-number value="1234,50" separate-thousands></vox-input-number>',
    );
    const field = fieldOf(input);
    // The formatter drops the trailing zero from the value as well, while the groups exist only in
    // what is shown.
    expect([field.value, input.value]).toEqual(['1.234,5', '1234,5']);
    await userEvent.click(field);
    expect(field.value).toBe('1234,5');
    field.blur();
    // A new decimal sign swaps points and commas in the value, so "1234,5" has to become "1234.5".
    await setLanguage('en');
    expect([field.value, input.value]).toEqual(['1,234.5', '1234.5']);
    input.value = '1000';
    await setLanguage('nl');
    expect([field.value, input.value]).toEqual(['1.000', '1000']);
  });

  // Twenty digits must survive without the rounding of a floating-point number, while decimals are
  // rounded to the default of 12. A lone minus is no number and stays. Without groups a typed
  // point goes in as a comma, so "1.500" reads as 1,500 and is tidied to "1,5".
  it.each([
    ['12345678901234567890', '12345678901234567890'],
    ['0,12345678901299', '0,123456789013'],
    ['-', '-'],
    ['1.500', '1,5'],
    ['1.234,50', '1234,5'],
  ])('keeps "%s" as "%s" after a visit', async (text, expected) => {
    const input = await mount<NumberInput>('<vox-input-number></vox-input-number>');
    await type(input, text);
    fieldOf(input).blur();
    await settled();
    expect([fieldOf(input).value, input.value]).toEqual([expected, expected]);
  });

  // Arrows step from the whole part: 2,5 goes up to 3. An empty field counts as 0, so one step
  // down gives -1, which min raises to 1; from 2 one step up gives 3, which max lowers to 2,5.
  // With no decimal places both signs are refused, and a second minus is refused at either end.
  it.each([
    ['', '', '1a2 3', '123'],
    ['', '', '12.5', '12,5'],
    ['', '12', '{Shift>}{Home}{/Shift}.5', ',5'],
    ['max-decimal-places="0"', '', '1.2,5', '125'],
    ['', '12', '{Home}-', '-12'],
    ['', '-12', '{Home}-{End}-', '-12'],
    ['', '2,5', '{ArrowUp}', '3'],
    ['min="1"', '', '{ArrowDown}', '1'],
    ['max="2.5"', '2', '{ArrowUp}', '2,5'],
  ])('with %s turns "%s" and the keys %s into "%s"', async (attributes, value, keys, expected) => {
    const input = await mount<NumberInput>(
      `<vox-input-number ${attributes} value="${value}"></vox-input-number>`,
    );
    await type(input, keys);
    expect([input.value, fieldOf(input).value]).toEqual([expected, expected]);
  });

  // Where groups show, a typed point stays and is interpreted on reading. In "1.500" it marks
  // thousands, in "12.5" a fraction; "0.125" is a fraction as well and rounds to 0,13.
  it.each([
    ['1.234,50', '1234,50'],
    ['1,234.50', '1234,50'],
    ['1.500', '1500,00'],
    ['12.5', '12,50'],
    ['0.125', '0,13'],
  ])('takes "%s" as %s where it shows groups, and so it is sent', async (keys, expected) => {
    const form = await mount(
      '<vox-form><vox-input-number min-decimal-places="2" max-decimal-places="2" separate-thousands></vox-input-number></vox-form>',
    );
    const input = form.firstElementChild as NumberInput;
    const sent: string[] = [];
    form.addEventListener('voxSubmit', () => sent.push(input.value));
    await type(input, keys);
    // The text stays as typed while the field has the focus; Enter has to tidy the value before
    // voxSubmit is heard.
    expect(fieldOf(input).value).toBe(keys);
    await userEvent.keyboard('{Enter}');
    await expect.poll(() => sent).toEqual([expected]);
  });

  it('judges text of a keyboard that does not name its keys', async () => {
    const input = await mount<NumberInput>('<vox-input-number value="12"></vox-input-number>');
    const field = fieldOf(input);
    field.focus();
    field.setSelectionRange(2, 2);
    const insert = (data: string) =>
      field.dispatchEvent(
        new InputEvent('beforeinput', {
          inputType: 'insertText',
          data,
          bubbles: true,
          composed: true,
          cancelable: true,
        }),
      );
    // False means that the default was prevented: "x" is refused, and "." is replaced by a comma.
    // A scripted event inserts nothing by itself, so the accepted 3 is absent from the value.
    expect([insert('3'), insert('x'), insert('.')]).toEqual([true, false, false]);
    expect(input.value).toBe('12,');
    // A Persian and a Bengali seven. The component inserts their western forms itself, so these do
    // reach the value.
    for (const digit of '۷৭') insert(digit);
    expect(input.value).toBe('12,77');
  });

  it('tells of steps up to its bounds', async () => {
    const inputs = listen('voxInput');
    const input = await mount<NumberInput>('<vox-input-number value="7" max="8"></vox-input-number>');
    await type(input, '{ArrowUp}{ArrowUp}');
    // The second step is held at 8, equals the current value and therefore sends no event.
    expect(inputs).toEqual(['8']);
  });

  // Unlike typed text, a pasted "1.234" means thousands even though the field shows no groups.
  // Currency signs, units and words are left out, the first of two amounts counts, and the dash
  // inside "06-1234" is skipped.
  it.each([
    ['-12,50', '-12,5'],
    ['€ 1.234,50', '1234,5'],
    ['1.234', '1234'],
    ['12.50', '12,5'],
    ['1,234.50', '1234,5'],
    ['€ 850,-', '850'],
    ['12,5 m2', '12,5'],
    ['€ 1.234,50 per maand (2 personen)', '1234,5'],
    ['€ 500 - € 700', '500'],
    ['06-1234', '61234'],
    ['۱۲٬۵۰۰٫۵', '12500,5'],
  ])('takes the pasted "%s" as %s, and tells once', async (text, expected) => {
    const changes = listen('voxChange');
    const input = await mount<NumberInput>('<vox-input-number value="7"></vox-input-number>');
    paste(fieldOf(input), text);
    expect([input.value, changes.length]).toEqual([expected, 1]);
  });

  // Some of these languages have digits of their own, and the last two are not valid language
  // tags. All must still give a number that the field can read back.
  it.each(['fa', 'bn', 'ar-EG', 'fi', 'en_US', 'no language'])(
    'writes what it can read on a page in "%s"',
    async (language) => {
      await setLanguage(language);
      const input = await mount<NumberInput>('<vox-input-number separate-thousands></vox-input-number>');
      await type(input, '-12700');
      fieldOf(input).blur();
      await settled();
      // Any single non-digit may separate the groups, but the minus must be the plain one and the
      // digits western.
      expect([input.value, fieldOf(input).value]).toEqual(['-12700', expect.stringMatching(/^-12\D700$/)]);
      await type(input, '{ArrowUp}');
      expect(input.value).toBe('-12699');
    },
  );

  // An undefined reason means valid. An empty field passes min, as it has no number to compare,
  // and fails only when required.
  it.each([
    ['min="5"', '', undefined],
    ['min="5"', '4,5', 'rangeUnderflow'],
    ['min="5" max="6"', '5,5', undefined],
    ['max="6"', '6,5', 'rangeOverflow'],
    ['max="1000"', '1.234,50', 'rangeOverflow'],
    ['', '1,5,0', 'badInput'],
    ['required max="6"', '', 'valueMissing'],
  ])('with %s judges "%s" as %s, in the words of the page', async (attributes, value, reason) => {
    const input = await mount<NumberInput>(
      `<vox-input-number ${attributes} value="${value}"><i slot="validation-message" data-reason="${reason}">Fout</i></vox-input-number>`,
    );
    expect(await input.validate(true)).toBe(!reason);
    await settled();
    const error = inside(input, 'vox-input-text').shadowRoot?.querySelector('vox-form-error');
    // For a valid value both sides are undefined, since no error element is rendered.
    expect(error?.textContent).toBe(reason && 'Fout');
  });

  it('judges each key at once', async () => {
    const input = await mount<NumberInput>('<vox-input-number value="1" max="8"></vox-input-number>');
    // Validating as touched lets later keys show their verdict: 12 is above 8, and Backspace
    // brings back 1.
    await input.validate(true);
    await type(input, '2');
    expect(fieldOf(input).ariaInvalid).toBe('true');
    await type(input, '{Backspace}');
    expect(fieldOf(input).ariaInvalid).toBeNull();
  });

  it('shows its amount anew when the page changes how', async () => {
    const input = await mount<NumberInput>(
      '<vox-input-number value="1234,5" currency="EUR"></vox-input-number>',
    );
    // Three watched props change together without a focus, so the shown text must be formatted
    // anew from the same value.
    Object.assign(input, { currency: undefined, minDecimalPlaces: 2, separateThousands: true });
    await settled();
    expect(fieldOf(input).value).toBe('1.234,50');
  });

  it('goes into its form by its own name and back to its first value', async () => {
    const form = await mount('<vox-form><vox-input-number name="n" value="5"></vox-input-number></vox-form>');
    const input = form.firstElementChild as NumberInput;
    await type(input, '{End}0');
    expect(inside<HTMLInputElement>(form, 'input[name=n]').value).toBe('50');
    // Typing changes the property but not the value attribute, which still holds the 5 that reset
    // returns to.
    await input.reset();
    await settled();
    expect([input.value, fieldOf(input).value]).toEqual(['5', '5']);
  });
});

/*
 * Mounts the code field in a real browser and checks what its value, its boxes and its events do
 * together. The `code` helper waits for the first render, then records the value at each
 * `voxCodeComplete` and reaches through the shadow roots to the native inputs. The tests type,
 * paste, click or write the value from outside, and await `settled()` where the focus or the boxes
 * follow later.
 */
import { describe, expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, mount, settled } from '../../../test/mount';

const code = async (attributes = '') => {
  const element = await mount<HTMLVoxInputCodeElement>(`<vox-input-code ${attributes}></vox-input-code>`);
  await settled();
  // Listening starts after the mount, so a code that was already complete in the attribute is not
  // in this list.
  const heard: string[] = [];
  element.addEventListener('voxCodeComplete', () => heard.push(element.value));
  const boxes = [...element.shadowRoot!.querySelectorAll('vox-input-text')];
  const controls = boxes.map((box) => inside<HTMLInputElement>(box, 'input'));
  // The index of the box that holds the focus, or -1 when none does.
  const focused = () =>
    boxes.findIndex((box) => box.matches(':focus-within') || box.shadowRoot?.activeElement);
  const paste = (index: number, text: string) => {
    const clipboardData = new DataTransfer();
    clipboardData.setData('text', text);
    // The event starts at the native input and has to be `composed` to get out of the shadow root
    // of its box, where the field listens.
    controls[index]!.dispatchEvent(
      new ClipboardEvent('paste', { clipboardData, bubbles: true, composed: true, cancelable: true }),
    );
  };
  return {
    element,
    heard,
    controls,
    focused,
    paste,
    shown: () => controls.map(({ value }) => value).join('|'),
  };
};

describe('vox-input-code', () => {
  it('takes digits one by one and tells once that all are there', async () => {
    const { element, heard, controls, shown } = await code();
    controls[0]!.focus();
    // The x is refused on keydown, so seven keys leave six digits. Waiting after each key lets the
    // focus reach the next box before the following key.
    for (const key of '12x3456') {
      await userEvent.keyboard(key);
      await settled();
    }
    expect([element.value, heard, shown()]).toEqual(['123456', ['123456'], '1|2|3|4|5|6']);
  });

  // In the third row 789 goes over 123456 from box 4: that makes 1234789, which is cut to 123478,
  // and the selection stops at the last box. The second row ends with five digits, so nothing is
  // told.
  it.each([
    ['', 0, 'code 123-456', '123456', 5, 1, '6'],
    ['value="12"', 2, '345', '12345', 5, 0, ''],
    ['value="123456"', 4, '789', '123478', 5, 1, '8'],
    ['', 0, '۱۲۳۴۵۶', '123456', 5, 1, '6'],
  ])('with %s spreads what is pasted in box %d: %s', async (...row) => {
    const [start, index, text, value, focus, times, selected] = row;
    const { element, heard, focused, paste } = await code(start);
    paste(index, text);
    await settled();
    expect([element.value, focused(), heard.length]).toEqual([value, focus, times]);
    expect(String(getSelection())).toBe(selected);
  });

  it('shows its digits in the order of the code on a page that reads from the right', async () => {
    const { element, controls } = await code('value="123456"');
    element.dir = 'rtl';
    const lefts = controls.map((control) => control.getBoundingClientRect().left);
    expect(lefts).toEqual(lefts.toSorted((one, other) => one - other));
  });

  it('takes a whole received code from the first box', async () => {
    // With four boxes, four characters in one box count as a whole code instead of one typed
    // digit.
    const { element, heard, controls, shown } = await code('length="4"');
    controls[0]!.value = '1234';
    controls[0]!.dispatchEvent(new InputEvent('input', { bubbles: true, composed: true }));
    await settled();
    expect([element.value, heard, shown()]).toEqual(['1234', ['1234'], '1|2|3|4']);
  });

  it('takes back the digit before an empty box', async () => {
    const { element, controls, focused } = await code('value="123"');
    // Box 3 is the first empty one after 123, so Backspace there takes out the 3 and lands in box
    // 2.
    controls[3]!.focus();
    await userEvent.keyboard('{Backspace}');
    await settled();
    expect([element.value, focused()]).toEqual(['12', 2]);
  });

  it('selects the digit that is clicked, to replace it', async () => {
    const { element, controls } = await code('value="123456"');
    await userEvent.click(controls[1]!);
    await userEvent.click(controls[1]!);
    await userEvent.keyboard('9');
    expect(element.value).toBe('193456');
  });

  it('tells once of a code that the page writes in another way', async () => {
    const { element, heard } = await code();
    // Each spelling passes the watcher twice, as written and as 123456. The second one leaves the
    // same digits as before, so it is not told.
    element.value = '123 456';
    element.value = '123-456';
    expect(heard).toEqual(['123456']);
  });

  it('takes the focus as soon as it can when asked too early', async () => {
    const element = document.createElement('vox-input-code');
    document.body.append(element);
    // Nothing waits for the first render here: `focusComponent` itself has to hold on until there
    // are boxes.
    await element.focusComponent();
    expect(document.activeElement).toBe(element);

    const button = await mount('<button></button>');
    element.disabled = true;
    await settled();
    button.focus();
    element.disabled = false;
    // No render is awaited after enabling, so the boxes may still be disabled at this call.
    await element.focusComponent();
    expect(document.activeElement).toBe(element);
  });

  it('is empty again after a failed try, without telling', async () => {
    const { element, heard } = await code('required');
    element.value = '999999';
    await settled();
    // There is no value attribute, so the reset goes back to an empty code, which is never
    // announced but does fail `required`.
    await element.reset();
    await settled();
    expect([element.value, heard]).toEqual(['', ['999999']]);
    expect(await element.validate()).toBe(false);
  });
});

/*
 * Drives the time field in a real browser, with real key presses, and checks three things
 * together: what the boxes show, what the element's value is and which changes it told the page.
 * The tests cover typing, leaving, arrow keys, suggestions, instant save, validation and layout.
 * Expectations that depend on a render wait with settled or a poll, while those on boxes and value
 * often read at once, because the element updates them synchronously.
 */
import { describe, expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

/**
 * Mounts one field and records the detail of each change in order, so that an event too many fails
 * a test just as a missing one does.
 */
const time = async (attributes = '') => {
  const element = await mount<HTMLVoxInputTimeElement>(`<vox-input-time ${attributes}></vox-input-time>`);
  const changes: string[] = [];
  element.addEventListener('voxInputTimeChange', ({ detail }) => changes.push(detail));
  const [hour, minute] = element.shadowRoot!.querySelectorAll('input');
  const suggestions = () => [...element.shadowRoot!.querySelectorAll<HTMLButtonElement>('li button')];
  return {
    element,
    changes,
    hour: hour!,
    minute: minute!,
    suggestions,
    // This and the error are functions because both change during a test; the boxes stay the same
    // elements and are looked up once.
    focused: () => element.shadowRoot!.activeElement,
    error: () => element.shadowRoot!.querySelector('vox-form-error')?.textContent,
  };
};

describe('vox-input-time', () => {
  // No hour starts with 9, so one key completes it, tells "09" and moves the focus. The 7 then
  // completes the minutes in the same way.
  it('completes what is typed and goes on to the minutes', async () => {
    const { element, changes, hour, minute, focused } = await time();
    hour.focus();
    await userEvent.keyboard('9');
    expect([hour.value, focused(), changes]).toEqual(['09', minute, ['09']]);
    await userEvent.keyboard('7');
    expect([minute.value, focused(), changes, element.value]).toEqual([
      '07',
      minute,
      ['09', '09:07'],
      '09:07',
    ]);
  });

  // Both 1 and 3 could still get a second digit, so nothing is told until the field is left. Tab
  // triggers both the key handler and the focus handler, yet only one change may come out.
  it.each([
    ['Tab', () => userEvent.tab()],
    ['a click elsewhere', () => document.body.click()],
  ])('counts single digits once it is left by %s', async (_, leave) => {
    const { element, changes, hour, minute } = await time();
    await mount('<button>next</button>');
    hour.focus();
    await userEvent.keyboard('1{Tab}3');
    expect([changes, hour.value, minute.value]).toEqual([[], '1', '3']);
    await leave();
    expect([element.value, changes, hour.value, minute.value]).toEqual(['01:03', ['01:03'], '01', '03']);
  });

  // The value does become "25:00" and the page hears of it; only validation refuses it. Once a
  // message shows, the next value that is set validates again, which is why "15" clears the error
  // without a call to validate.
  it('takes no hour that no clock shows, and says so', async () => {
    const { element, hour, error } = await time();
    hour.focus();
    await userEvent.keyboard('2500');
    await settled();
    expect([element.value, await element.validate(), Boolean(error())]).toEqual(['25:00', false, true]);
    hour.focus();
    await userEvent.keyboard('15');
    await settled();
    expect([element.value, error()]).toEqual(['15:00', undefined]);
  });

  // Focus selects the whole box, so the first Backspace empties the minutes and the second, in an
  // empty box, goes back to the hour. The x is swallowed, and ArrowUp turns 10 into 11.
  it('moves between its boxes by the keys that edit', async () => {
    const { hour, minute, focused } = await time('value="10:3"');
    expect([hour.value, minute.value]).toEqual(['10', '03']);
    minute.focus();
    await userEvent.keyboard('{Backspace}{Backspace}');
    expect([hour.value, minute.value, focused()]).toEqual(['10', '', hour]);
    await userEvent.keyboard('{ArrowRight}');
    expect(focused()).toBe(minute);
    await userEvent.keyboard('{ArrowLeft}x{ArrowUp}');
    expect([focused(), hour.value]).toEqual([hour, '11']);
  });

  // The range gives 09:00, 09:30 and 10:00, of which the last is not allowed and so disabled.
  // Picking also leaves the field, which must not tell the same time a second time.
  it('suggests times, of which the allowed ones can be picked', async () => {
    const { element, changes, hour, suggestions } = await time(
      'interval="30" start-interval="09:00" end-interval="10:00" allowed-intervals="09:00,09:30"',
    );
    const popout = inside<HTMLVoxPopoutElement>(element, 'vox-popout');
    hour.focus();
    // The buttons exist before the popout is open, so their height shows whether they can be seen.
    await expect.poll(() => suggestions()[1]!.offsetHeight).toBeGreaterThan(0);
    expect(suggestions().map(({ disabled }) => disabled)).toEqual([false, false, true]);
    suggestions()[1]!.click();
    expect([element.value, changes]).toEqual(['09:30', ['09:30']]);
    await expect.poll(() => popout.open).toBe(false);
  });

  // Each way out takes another path: the click listener on the document, the focusout handler and
  // the key handler.
  it.each([
    ['a click elsewhere', () => document.body.click()],
    ['the focus going elsewhere', () => document.querySelector<HTMLElement>('#next')!.focus()],
    ['Escape', () => userEvent.keyboard('{Escape}')],
  ])('closes its suggestions by %s', async (_, leave) => {
    const { element, minute } = await time('interval="60"');
    await mount('<button id="next">next</button>');
    minute.focus();
    await settled();
    const popout = inside<HTMLVoxPopoutElement>(element, 'vox-popout');
    await expect.poll(() => popout.open).toBe(true);
    await leave();
    await expect.poll(() => popout.open).toBe(false);
  });

  // The hour is told as soon as it is full, with the minutes that were there: "11:00". The 45
  // waits for Enter. After that, rejecting 12 has to tell "11:45" again, because the page already
  // heard "12:45".
  it('with instant save waits with the minutes, and takes all back when rejected', async () => {
    const { element, changes, hour, minute } = await time('instant-save value="10:00"');
    hour.focus();
    await userEvent.keyboard('1145');
    expect(changes).toEqual(['11:00']);
    await userEvent.keyboard('{Enter}');
    expect(changes).toEqual(['11:00', '11:45']);
    hour.focus();
    await userEvent.keyboard('12');
    inside(
      inside(element, 'vox-input-content-container'),
      '.vox-input-content-container__reject',
    ).dispatchEvent(new MouseEvent('mousedown', { cancelable: true }));
    expect([element.value, hour.value, minute.value, changes.at(-1)]).toEqual(['11:45', '11', '45', '11:45']);
    // The minutes 50 were never told, so taking them back must not send any event.
    changes.length = 0;
    minute.focus();
    await userEvent.keyboard('50{Escape}');
    expect([element.value, minute.value, changes]).toEqual(['11:45', '45', []]);
  });

  // Leaving counts as accepting. Typing 09 first tells "09:45" with the old minutes; the 30
  // follows only when the field is left.
  it.each([
    ['Tab', () => userEvent.tab()],
    ['a click elsewhere', () => document.body.click()],
  ])('with instant save tells of the whole time it shows once it is left by %s', async (_, leave) => {
    const { element, changes, hour, minute } = await time('instant-save value="10:45"');
    await mount('<button>next</button>');
    hour.focus();
    await userEvent.keyboard('0930');
    await leave();
    await settled();
    expect([hour.value, minute.value, element.value, changes.at(-1)]).toEqual(['09', '30', '09:30', '09:30']);
  });

  // The slotted text replaces the message for its data-reason. A disabled field is valid even when
  // it is required and empty.
  it.each([
    ['required', false, 'Te laat'],
    ['required disabled', true, undefined],
    ['required value="09:00"', true, undefined],
  ])('%s is valid: %s', async (attributes, valid, message) => {
    const element = await mount<HTMLVoxInputTimeElement>(
      `<vox-input-time ${attributes}><i slot="validation-message" data-reason="valueMissing">Te laat</i></vox-input-time>`,
    );
    expect(await element.validate(true)).toBe(valid);
    await settled();
    expect(element.shadowRoot!.querySelector('vox-form-error')?.textContent).toBe(message);
  });

  // The label takes part of the 150 pixels, so the frame is only asked to be over 80 high and to
  // end where the box around it ends.
  it('fills the height it is given, below its label', async () => {
    const box = await mount(
      '<div style="height: 150px"><vox-input-time fit-height label="Begin"></vox-input-time></div>',
    );
    const frame = inside(box.firstElementChild!, 'vox-input-content-container');
    const { bottom, height } = inside(frame, 'div').getBoundingClientRect();
    expect(height).toBeGreaterThan(80);
    expect(bottom).toBeCloseTo(box.getBoundingClientRect().bottom, 0);
  });

  // A value set by the page reaches the boxes at once, padded, but is not told back to the page as
  // a change.
  it('follows the page, also when that empties it', async () => {
    const heard = listen('voxInputTimeChange');
    const { element, hour, minute } = await time('value="10:30"');
    element.value = '8:05';
    expect([hour.value, minute.value]).toEqual(['08', '05']);
    element.value = '';
    expect([hour.value, minute.value, heard]).toEqual(['', '', []]);
  });
});

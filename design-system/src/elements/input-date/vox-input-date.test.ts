/*
 * Drives the date field as a user would, with keys, clicks, pastes and screen sizes, and compares
 * its value, its boxes and the events it sends. The `date` helper mounts one field, logs four
 * events in order and digs through the nested shadow roots for inputs and calendar. Many tests
 * hinge on that order: focus, at most the changes that count, then blur. The focus and the events
 * can come a moment later, hence `settled()` and `expect.poll` before comparing.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

const date = async (attributes = '') => {
  const element = await mount<HTMLVoxInputDateElement>(`<vox-input-date ${attributes}></vox-input-date>`);
  const heard: unknown[] = [];
  for (const name of ['voxChange', 'voxFocus', 'voxBlur', 'voxFormDoSubmit']) {
    // An event with a detail is logged as a pair, one without as its bare name, so an emptied
    // field shows up as just `voxChange`.
    element.addEventListener(name, ({ detail }: CustomEventInit) =>
      heard.push(detail ? [name, detail] : name),
    );
  }
  // Looked up anew at each call, through the number box and the text box inside it, so a test does
  // not hold on to inputs of an earlier render.
  const fields = () =>
    [...element.shadowRoot!.querySelectorAll('vox-input-number')].map((box) =>
      inside<HTMLInputElement>(inside(box, 'vox-input-text'), 'input'),
    );
  const focused = () => {
    let active = document.activeElement;
    // `document.activeElement` stops at the outermost host, so this walks down until no shadow
    // root has a focused element left.
    while (active?.shadowRoot?.activeElement) active = active.shadowRoot.activeElement;
    return fields().indexOf(active as HTMLInputElement);
  };
  const calendar = () => inside<HTMLVoxCalendarElement>(element, 'vox-calendar');
  return {
    element,
    heard,
    fields,
    focused,
    calendar,
    texts: () => fields().map(({ value }) => value),
    shown: () => element.shadowRoot!.querySelector('.vox-input-date__text')?.textContent,
    error: () => element.shadowRoot!.querySelector('vox-form-error')?.textContent,
    // Counts from 1, like the days of a month: `day(14)` is the element at index 13.
    day: (number: number) =>
      calendar().shadowRoot!.querySelectorAll<HTMLElement>('.vox-calendar__day')[number - 1]!,
    type: async (keys: string) => {
      // The focus moves on by itself, a moment after the key.
      for (const key of keys) {
        await userEvent.keyboard(key);
        await settled();
      }
    },
    // Dispatched on the native input, and `composed` so that it can be heard outside the nested
    // shadow roots.
    paste: async (index: number, text: string) => {
      const clipboardData = new DataTransfer();
      clipboardData.setData('text', text);
      fields()[index]!.dispatchEvent(
        new ClipboardEvent('paste', { clipboardData, bubbles: true, composed: true, cancelable: true }),
      );
      await settled();
    },
  };
};

describe('vox-input-date', () => {
  beforeEach(async () => {
    document.documentElement.lang = 'nl';
    // Wide enough for the calendar to open in a popout; at 390 pixels it opens in a dialog.
    await page.viewport(800, 844);
  });

  afterEach(() => page.viewport(390, 844));

  it('goes from box to box and tells of the date when it is left', async () => {
    const { element, fields, heard, shown, texts, type } = await date('visual-format="MM-dd-yyyy"');
    expect(shown()).toBe('mm-dd-yyyy');
    fields()[0]!.focus();
    await type('12052024');
    // The visual format puts the month first, so 12 and 05 are December 5th, while the value keeps
    // to day, month, year.
    expect([texts(), element.value]).toEqual([['12', '05', '2024'], '05-12-2024']);
    fields()[2]!.blur();
    await expect.poll(() => heard).toEqual(['voxFocus', ['voxChange', '05-12-2024'], 'voxBlur']);
    await settled();
    expect(shown()).toBe('12-05-2024');
  });

  it('is left by Tab through its buttons too, of which nothing is heard', async () => {
    const { element, fields, heard, type } = await date('value="01-12-2024" clearable calendar="on-button"');
    const next = await mount('<button>next</button>');
    fields()[2]!.focus();
    // Selected first, so that the typed year replaces 2024.
    fields()[2]!.select();
    await type('2025');
    // The three steps are the clear button, the calendar button and the button after the field.
    // Leaving counts from the last of them, so there is one `voxBlur`.
    for (let tabs = 0; tabs < 3; tabs += 1) await userEvent.tab();
    expect(document.activeElement).toBe(next);
    await expect.poll(() => heard).toEqual(['voxFocus', ['voxChange', '01-12-2025'], 'voxBlur']);
    element.value = '05-05-2025';
    await settled();
    expect(fields()[0]!.value).toBe('05');
  });

  // Stepping from 09 to 10 fills the box with two digits, yet the focus stays, unlike after typing
  // two digits.
  it('steps its parts without going on', async () => {
    const { element, fields, focused, texts } = await date('value="09-12-2024"');
    fields()[0]!.focus();
    await userEvent.keyboard('{ArrowUp}');
    await settled();
    expect([element.value, focused()]).toEqual(['10-12-2024', 0]);
    await userEvent.keyboard('{ArrowDown}');
    // Stepping back gives 09 with its zero, not a bare 9.
    expect(texts()[0]).toBe('09');
  });

  it('says what is wrong once it is left', async () => {
    const { element, error, fields, heard, texts, type } = await date('value="28-02-2024"');
    fields()[0]!.focus();
    fields()[0]!.select();
    await type('31');
    // 31 February has no value at once, but the message waits until the field is left.
    expect([element.value, error()]).toEqual([undefined, undefined]);
    element.blur();
    await expect.poll(() => heard).toContain('voxBlur');
    await settled();
    expect([texts(), error()]).toEqual([['31', '02', '2024'], 'Dit is geen geldige datum (dd-mm-yyyy)']);
  });

  it('takes back digits across its boxes, and all of them by Escape', async () => {
    const { element, fields, focused, heard, texts } = await date('value="01-12-2024"');
    fields()[1]!.focus();
    fields()[1]!.select();
    // The first Backspace empties the selected month. The second finds nothing there, goes back to
    // the day and takes its 1, which leaves the 0.
    await userEvent.keyboard('{Backspace}{Backspace}');
    await settled();
    expect([texts(), focused()]).toEqual([['0', '', '2024'], 0]);
    await userEvent.keyboard('{Escape}');
    await settled();
    expect([element.value, texts(), focused()]).toEqual(['01-12-2024', ['01', '12', '2024'], -1]);
    // Escape brings the old date back and leaves the field; as no change was told before, none is
    // told now.
    expect(heard).toEqual(['voxFocus', 'voxBlur']);
  });

  it('stays in the box that it went on to when Tab follows at once', async () => {
    const { fields, focused, type } = await date();
    const start = performance.now();
    // The clock stands still, so the Tab below comes at the very moment the focus moved on by
    // itself.
    const clock = vi.spyOn(performance, 'now').mockReturnValue(start);
    fields()[0]!.focus();
    await type('24');
    await userEvent.tab();
    expect(focused()).toBe(1);
    // A second later the same key is a step of its own and goes to the year.
    clock.mockReturnValue(start + 1000);
    await userEvent.tab();
    expect(focused()).toBe(2);
  });

  // 24-12 has two groups and no year, so its digits fill day and month and the focus goes on to
  // the year. 2-4 is read as the day 24.
  it.each([
    ['24122024', ['24', '12', '2024'], 2],
    ['24-12', ['24', '12', ''], 2],
    ['2-4', ['24', '', ''], 1],
  ])('spreads the pasted %s over its boxes', async (text, expected, focus) => {
    const { fields, focused, paste, texts } = await date();
    fields()[0]!.focus();
    await paste(0, text);
    expect([texts(), focused()]).toEqual([expected, focus]);
  });

  it('is one field of its form, submitted once by Enter', async () => {
    const submits = listen('voxSubmit');
    const judged = listen<{ value: string }>('voxValidate');
    const form = await mount(
      '<vox-form><vox-input-date name="start" value="01-12-2024"></vox-input-date></vox-form>',
    );
    // The form keeps one hidden input for the whole date, none for the separate boxes.
    const hidden = [...form.shadowRoot!.querySelectorAll<HTMLInputElement>('input[type=hidden]')];
    expect(hidden.map(({ name, value }) => [name, value])).toEqual([['start', '01-12-2024']]);
    await (form.firstElementChild as HTMLVoxInputDateElement).focusComponent();
    await userEvent.keyboard('{Enter}');
    await expect.poll(() => submits).toHaveLength(1);
    // How often the field is judged does not matter here, but each time it must be with the whole
    // date, never with the text of one box.
    expect(new Set(judged.map(({ value }) => value))).toEqual(new Set(['01-12-2024']));
  });

  it('empties itself by its button and by a form, and complains of what is no date', async () => {
    // Keeps the expected warning out of the output and lets the test read it afterwards.
    const complain = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const { element, focused, heard, texts } = await date('value="01-12-2024" clearable');
    const frame = inside(element, 'vox-input-content-container');
    inside(inside(frame, 'vox-button'), 'button').click();
    await settled();
    // Clearing leaves no value instead of an empty string, and puts the focus in the first box.
    expect([element.value, texts(), focused()]).toEqual([undefined, ['', '', ''], 0]);
    expect(heard).toEqual(['voxFocus', 'voxChange']);
    await element.reset();
    expect(element.value).toBe('01-12-2024');
    // A reset reads the attribute as it is now, so without it the field ends up empty.
    element.removeAttribute('value');
    await element.reset();
    expect(element.value).toBeUndefined();
    await userEvent.keyboard('{Escape}');
    // Text that the format cannot read empties the boxes and is reported on the console.
    element.value = 'morgen';
    await settled();
    expect(texts()).toEqual(['', '', '']);
    expect(complain).toHaveBeenCalledWith(
      "vox-input-date could not parse value 'morgen' using format 'dd-MM-yyyy', resetting to empty",
    );
  });

  // Clearing and pasting are told at once. Escape then has to tell the old date as well, or the
  // page would keep the one that was taken back.
  it('tells that its date is back after it told of a change', async () => {
    const { element, fields, heard, paste } = await date('value="01-12-2024" clearable');
    const frame = inside(element, 'vox-input-content-container');
    for (const change of [
      () => inside(inside(frame, 'vox-button'), 'button').click(),
      () => paste(0, '24-12-2025'),
    ]) {
      // Emptied in place, because the listeners go on pushing to this same array.
      heard.length = 0;
      fields()[0]!.focus();
      await change();
      await settled();
      await userEvent.keyboard('{Escape}');
      expect(heard).toEqual(['voxFocus', 'voxChange', ['voxChange', '01-12-2024'], 'voxBlur']);
    }
    // Here the page writes each date it hears back into the field. The pasted date must still be
    // there after Enter.
    element.addEventListener('voxChange', ({ detail }) => {
      element.value = detail;
    });
    fields()[0]!.focus();
    await paste(0, '24-12-2025');
    await settled();
    await userEvent.keyboard('{Enter}');
    expect(element.value).toBe('24-12-2025');
  });

  it('takes a day from the calendar beside it', async () => {
    const { calendar, day, element, focused, heard, type } = await date('calendar="on-focus"');
    const popout = inside<HTMLVoxPopoutElement>(element, 'vox-popout');
    await userEvent.click(inside(element, '.vox-input-date__text'));
    await expect.poll(() => [popout.open, focused()]).toEqual([true, 0]);
    await type('01052024');
    // The calendar follows what is typed while it is open.
    expect(calendar().date).toBe('01-05-2024');
    await userEvent.click(day(14));
    await expect.poll(() => popout.open).toBe(false);
    expect(element.value).toBe('14-05-2024');
    // The typed 01-05-2024 is not told: the one change is the day that was picked, after which the
    // field is left.
    expect(heard).toEqual(['voxFocus', ['voxChange', '14-05-2024'], 'voxBlur']);
  });

  it('waits for a day and its time, and closes by a click elsewhere', async () => {
    const { calendar, day, element, fields, heard } = await date(
      'value="14-05-2024 10:30" format="dd-MM-yyyy HH:mm" visual-format="dd-MM-yyyy HH:mm" calendar="on-focus"',
    );
    const popout = inside<HTMLVoxPopoutElement>(element, 'vox-popout');
    await userEvent.click(fields()[0]!);
    await expect.poll(() => popout.open).toBe(true);
    await userEvent.click(day(15));
    // The time inside the calendar has inputs of its own; the first takes the hour, and 1145 runs
    // on into the minutes.
    const [hour] = inside(calendar(), 'vox-input-time').shadowRoot!.querySelectorAll('input');
    await userEvent.click(hour!);
    await userEvent.keyboard('1145');
    // With a time in the format a picked day is not final: value and events stay as they were
    // until Enter.
    expect([element.value, heard]).toEqual(['14-05-2024 10:30', ['voxFocus']]);
    await userEvent.keyboard('{Enter}');
    expect([element.value, heard]).toEqual([
      '15-05-2024 11:45',
      ['voxFocus', ['voxChange', '15-05-2024 11:45'], 'voxBlur'],
    ]);
    await userEvent.click(fields()[0]!);
    await expect.poll(() => popout.open).toBe(true);
    // A click on the page itself, outside field and popout.
    document.body.click();
    await expect.poll(() => popout.open).toBe(false);
  });

  it('on a phone opens a dialog, that does not come back once it is done', async () => {
    await page.viewport(390, 844);
    const { calendar, day, element, fields, heard } = await date('value="14-05-2024" calendar="on-focus"');
    const modal = inside<HTMLVoxModalElement>(element, 'vox-modal');
    await element.focusComponent();
    // The boxes are read-only beside the dialog, so the date is chosen in the calendar there.
    await expect.poll(() => [modal.open, fields()[0]!.readOnly]).toEqual([true, true]);
    await userEvent.click(day(15));
    expect(element.value).toBe('14-05-2024');
    // The second of the calendar's buttons applies the choice; the day alone has not changed the
    // value above.
    const [, apply] = calendar().shadowRoot!.querySelectorAll('.vox-calendar__buttons vox-button');
    await userEvent.click(apply!);
    await expect.poll(() => modal.open).toBe(false);
    await settled();
    // Checked again after settling: closing the dialog must not open it anew.
    expect([element.value, modal.open]).toEqual(['15-05-2024', false]);
    expect(heard).toEqual(['voxFocus', ['voxChange', '15-05-2024'], 'voxBlur']);
  });

  it('keeps its calendar open while the phone is turned', async () => {
    await page.viewport(390, 844);
    const { element, fields, heard } = await date('value="14-05-2024" calendar="on-focus"');
    const isOpen = (tag: string) => element.shadowRoot!.querySelector<HTMLVoxModalElement>(tag)?.open;
    await userEvent.click(fields()[0]!);
    // Nobody turns a phone before the dialog has the focus.
    await expect.poll(() => element.shadowRoot!.activeElement?.localName).toBe('vox-modal');
    // Turned to landscape and back, the calendar moves from dialog to popout and to dialog again.
    // It stays open both times, and the field does not count as left: no blur and no second focus.
    for (const [width, height, tag] of [
      [844, 390, 'vox-popout'],
      [390, 844, 'vox-modal'],
    ] as const) {
      await page.viewport(width, height);
      await expect.poll(() => isOpen(tag)).toBe(true);
      await settled();
      expect([isOpen(tag), heard]).toEqual([true, ['voxFocus']]);
    }
  });

  // Of the 150 pixels the label takes a part and the frame the rest, down to the bottom edge of
  // the box.
  it('fills the height it is given, below its label', async () => {
    const box = await mount(
      '<div style="height: 150px"><vox-input-date fit-height label="Begin"></vox-input-date></div>',
    );
    const frame = inside(box.firstElementChild!, 'vox-input-content-container');
    const { bottom, height } = inside(frame, 'div').getBoundingClientRect();
    expect(height).toBeGreaterThan(80);
    expect(bottom).toBeCloseTo(box.getBoundingClientRect().bottom, 0);
  });

  it('shows its month in another language', async () => {
    const { shown } = await date('value="14-05-2024" visual-format-blur="d MMMM yyyy"');
    expect(shown()).toBe('14 mei 2024');
    document.documentElement.lang = 'en';
    // The language is read again on this event, so the shown month goes from "mei" to "May" while
    // the value stays the same.
    window.dispatchEvent(new CustomEvent('voxLocaleChange'));
    await settled();
    expect(shown()).toBe('14 May 2024');
  });
});

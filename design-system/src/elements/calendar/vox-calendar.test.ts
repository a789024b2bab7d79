/*
 * Checks the calendar element in a real browser page, through its shadow root, its properties and
 * its events. The helper `calendar` mounts one, records what it sends and offers short ways to its
 * days, title and buttons. Tests read the page again after each step, because choosing a day or
 * turning to another month renders anew.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, mount, settled } from '../../../test/mount';

/**
 * Listeners are attached after mounting, so events sent during the first render are not in
 * `heard`.
 */
const calendar = async (attributes = '') => {
  const element = await mount<HTMLVoxCalendarElement>(`<vox-calendar ${attributes}></vox-calendar>`);
  const heard: [string, unknown][] = [];
  for (const name of ['voxCalendarSelect', 'voxChange', 'voxFocus', 'voxBlur']) {
    // An event without a detail has null there; it is noted as undefined, which lets the
    // expectations treat both alike.
    element.addEventListener(name, (event) => heard.push([name, (event as CustomEvent).detail ?? undefined]));
  }
  // Queried at each call, since another month brings other day buttons.
  const days = () => [...element.shadowRoot!.querySelectorAll<HTMLButtonElement>('.vox-calendar__day')];
  return {
    element,
    heard,
    // Counts from 1, like the days of the month.
    day: (number: number) => days()[number - 1]!,
    selected: () => days().find((day) => day.className.includes('--selected'))?.ariaLabel,
    // Gives the numbers of the days that can be chosen; an empty array makes `flatMap` leave a day
    // out.
    enabled: () => days().flatMap((day, index) => (day.disabled ? [] : [index + 1])),
    title: () => inside(element, 'h2').textContent,
    // Clicks the control within the nested `vox-button`, as that is where its click handler sits,
    // and then waits for the render.
    press: async (index: number) => {
      const button = element.shadowRoot!.querySelectorAll('vox-button')[index]!;
      inside(button, 'button').click();
      await settled();
    },
    time: () =>
      [...inside(element, 'vox-input-time').shadowRoot!.querySelectorAll('input')].map(({ value }) => value),
  };
};

/**
 * Positions of the buttons in the shadow root. The tests that use the last two set
 * `display-calendar-buttons`.
 */
const [previous, next, cancel, apply] = [0, 1, 2, 3] as const;

describe('vox-calendar', () => {
  // Titles and labels are compared in Dutch, whatever language an earlier test left behind.
  beforeEach(() => {
    document.documentElement.lang = 'nl';
  });

  // The 5th is chosen in May, so in June the same number must not look selected. Emptying the
  // array in place keeps the listeners writing to it and drops the focus event; the strict
  // comparison then shows that one Enter chooses once.
  it('chooses the same day of another month, once, also by the Enter key', async () => {
    const { element, heard, day, press, selected, title } = await calendar('date="05-05-2024"');
    expect([title(), selected()]).toEqual(['Mei 2024', '05 mei 2024']);
    await press(next);
    expect([title(), selected()]).toEqual(['Juni 2024', undefined]);
    day(5).focus();
    await expect.poll(() => heard).toContainEqual(['voxFocus', undefined]);
    heard.length = 0;
    await userEvent.keyboard('{Enter}');
    await settled();
    expect([element.date, element.value, selected()]).toEqual(['05-06-2024', '05-06-2024', '05 juni 2024']);
    expect(heard).toEqual([
      ['voxCalendarSelect', undefined],
      ['voxChange', '05-06-2024'],
    ]);
  });

  // Starts on the 31st, a day that many months lack, and crosses the turn of the year both ways.
  it('passes from one year to another', async () => {
    const { press, title } = await calendar('date="31-01-2024"');
    await press(previous);
    expect(title()).toBe('December 2023');
    await press(next);
    expect(title()).toBe('Januari 2024');
  });

  // The earliest enabled day decides the month, though it comes second in the text. A new list set
  // as a property moves the calendar along.
  it('opens on the days that can be chosen', async () => {
    const { element, enabled, title } = await calendar('enabled-dates="10-05-2024,01-05-2024"');
    expect([title(), enabled()]).toEqual(['Mei 2024', [1, 10]]);
    element.enabledDates = ['03-07-2024'];
    await settled();
    expect([title(), enabled()]).toEqual(['Juli 2024', [3]]);
  });

  // The mock keeps the expected complaint out of the test output.
  it('complains of two lists that contradict each other', async () => {
    const complain = vi.spyOn(console, 'error').mockImplementation(() => {});
    await calendar('enabled-dates="10-05-2024" disabled-dates="01-05-2024"');
    expect(complain).toHaveBeenCalledWith(
      'vox-calendar: setting enabled-dates and disabled-dates together is not possible',
    );
  });

  // Typing "1145" in the hour field fills the minutes too. The value already follows the typed
  // time and the chosen day, but `voxChange` is held back until apply. The select event carries
  // the new day with the time from the attribute, 10:00, while the change carries 11:45.
  it('waits with a day and a time until they are applied', async () => {
    const { element, heard, day, press, time } = await calendar(
      'date="05-05-2024 10:00" format="dd-MM-yyyy HH:mm" show-time display-calendar-buttons time-interval="none"',
    );
    expect([time(), inside(element, 'vox-input-time').shadowRoot!.querySelector('vox-popout')]).toEqual([
      ['10', '00'],
      null,
    ]);
    const [hour] = inside(element, 'vox-input-time').shadowRoot!.querySelectorAll('input');
    hour!.focus();
    await userEvent.keyboard('1145');
    day(6).click();
    expect(element.value).toBe('06-05-2024 11:45');
    expect(heard.filter(([name]) => name === 'voxChange')).toEqual([]);
    await press(apply);
    expect(heard.slice(-3)).toContainEqual(['voxCalendarSelect', { type: 0, date: '06-05-2024 10:00' }]);
    expect(heard).toContainEqual(['voxChange', '06-05-2024 11:45']);
  });

  // 25:00 does not exist, so applying keeps the old value and announces no change.
  it('applies no time that no clock shows', async () => {
    const { element, heard, press } = await calendar(
      'date="05-05-2024 10:00" format="dd-MM-yyyy HH:mm" show-time display-calendar-buttons',
    );
    const [hour] = inside(element, 'vox-input-time').shadowRoot!.querySelectorAll('input');
    hour!.focus();
    await userEvent.keyboard('2500');
    await press(apply);
    expect([element.value, heard.filter(([name]) => name === 'voxChange')]).toEqual(['05-05-2024 10:00', []]);
  });

  // Cancel is told with type 1 and without a date. The typed time goes, as there is no earlier one
  // to return to.
  it('leaves the time empty when cancelled without a day', async () => {
    const { element, heard, press, time } = await calendar('show-time display-calendar-buttons');
    const [hour] = inside(element, 'vox-input-time').shadowRoot!.querySelectorAll('input');
    hour!.focus();
    await userEvent.keyboard('1145');
    await press(cancel);
    expect([time(), heard]).toEqual([['', ''], expect.arrayContaining([['voxCalendarSelect', { type: 1 }]])]);
  });

  // Both the chosen day and the month on view have moved before the reset, and both must return.
  it('begins anew with the day of its attribute', async () => {
    const { element, day, selected, press, title } = await calendar('date="05-05-2024"');
    day(6).click();
    await press(next);
    await element.reset();
    await settled();
    expect([selected(), title()]).toEqual(['05 mei 2024', 'Mei 2024']);
  });

  // The month on view is June, while the date in the attribute is in May; a change of language
  // must translate the title without going back to May.
  it('keeps its month in another language', async () => {
    const { press, title } = await calendar('date="05-05-2024"');
    await press(next);
    document.documentElement.lang = 'en';
    window.dispatchEvent(new CustomEvent('voxLocaleChange'));
    await settled();
    expect(title()).toBe('June 2024');
  });

  // The press has to be `composed` to leave the shadow root. The release happens on the body,
  // outside the calendar, and must end the press all the same.
  it('knows that a press inside it lasts', async () => {
    const { element, day } = await calendar();
    day(1).dispatchEvent(new MouseEvent('mousedown', { bubbles: true, composed: true }));
    expect(await element.isMouseDown()).toBe(true);
    document.body.dispatchEvent(new MouseEvent('mouseup', { bubbles: true }));
    expect(await element.isMouseDown()).toBe(false);
  });
});

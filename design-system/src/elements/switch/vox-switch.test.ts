/*
 * Drives the switch by mouse, keyboard and property in a real browser, and checks both its state
 * and the events a page or form would hear. Events are collected in arrays, so silence can be
 * tested as an empty one.
 */
import { expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

it('turns by click and by Space, and is sent only while it is on', async () => {
  const changes = listen('voxChange');
  const updates = listen('voxInputDidUpdate');
  const element = await mount<HTMLVoxSwitchElement>('<vox-switch vox-id="s">Bergingen</vox-switch>');
  await userEvent.click(inside(element, 'label'));
  await settled();
  // No value was given, so the checkbox's own default, "on", is taken over. Registration repeats
  // after each render, so only the latest update counts.
  expect([element.checked, element.value, updates.at(-1)]).toEqual([
    true,
    'on',
    { id: 's', includeInForm: true },
  ]);
  // Works without focusing first, as the click on the label has put the focus on the input.
  await userEvent.keyboard(' ');
  await settled();
  expect([element.checked, updates.at(-1)]).toEqual([false, { id: 's', includeInForm: false }]);
  expect(changes).toEqual([{ shiftKey: false }, { shiftKey: false }]);
});

it('follows the page in silence, also back', async () => {
  const element = await mount<HTMLVoxSwitchElement>('<vox-switch>Bergingen</vox-switch>');
  const changes = listen('voxChange');
  element.checked = true;
  await settled();
  expect([inside<HTMLInputElement>(element, 'input').checked, changes]).toEqual([true, []]);
  // Undoes the user's choice within the event, before a render: the property ends where it began,
  // yet the native box must be turned back.
  element.addEventListener('voxChange', () => {
    element.checked = true;
  });
  await userEvent.click(inside(element, 'label'));
  await settled();
  expect(inside<HTMLInputElement>(element, 'input').checked).toBe(true);
});

it('shows why the page refuses it, and submits by Enter', async () => {
  const submits = listen('voxFormDoSubmit');
  const element = await mount<HTMLVoxSwitchElement>('<vox-switch>Bergingen</vox-switch>');
  element.addEventListener('voxValidate', (event) => {
    event.detail.validationState = { valid: false, reason: 'nu', message: 'Kan nu niet' };
  });
  await userEvent.click(inside(element, 'label'));
  // The focus is still on the input after the click, so Enter reaches its key handler.
  await userEvent.keyboard('{Enter}');
  await settled();
  expect(inside(element, 'vox-form-error').textContent).toBe('Kan nu niet');
  expect(submits).toHaveLength(1);
});

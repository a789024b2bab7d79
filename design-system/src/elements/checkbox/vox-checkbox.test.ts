/*
 * Checks the checkbox and its group in a real browser, through clicks, keys and properties set by
 * code. Tests that act as the user wait with settled before they look at rendered output. Where a
 * property is set and read back without that wait, the test relies on the watchers having run at
 * once.
 */
import { describe, expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

const control = (box: Element) => inside<HTMLInputElement>(box, 'input');

describe('vox-checkbox', () => {
  // Each row is a way to turn the box, run through the same test. Acting twice shows both
  // directions: on with indeterminate cleared, then off, with one event per act. A way that turned
  // the box twice would end where it began.
  it.each([
    ['a click on its text', (box: Element) => inside(box, 'label').click()],
    ['a click on the box itself', (box: Element) => userEvent.click(control(box))],
    [
      'the space bar',
      async (box: Element) => {
        control(box).focus();
        await userEvent.keyboard(' ');
      },
    ],
  ])('turns once with %s', async (_, act) => {
    const changes = listen('voxChange');
    const box = await mount<HTMLVoxCheckboxElement>('<vox-checkbox indeterminate>Tekst</vox-checkbox>');
    await act(box);
    await settled();
    expect([box.checked, box.indeterminate, control(box).checked, changes]).toEqual([
      true,
      false,
      true,
      [{ shiftKey: false }],
    ]);
    await act(box);
    await settled();
    expect([box.checked, control(box).checked, changes.length]).toEqual([false, false, 2]);
  });

  it('lets a link in its text lead on', async () => {
    const box = await mount<HTMLVoxCheckboxElement>(
      '<vox-checkbox>Akkoord met de <a href="#voorwaarden"><b>voorwaarden</b></a></vox-checkbox>',
    );
    // The click starts on an element within the link, so the link has to be found among the
    // ancestors of the target.
    box.querySelector('b')!.click();
    expect([location.hash, Boolean(box.checked)]).toEqual(['#voorwaarden', false]);
    // Takes the fragment off the address again, so that it does not linger for later tests.
    history.replaceState(null, '', ' ');
  });

  it('turns once while the space bar is held', async () => {
    const box = await mount<HTMLVoxCheckboxElement>('<vox-checkbox>Tekst</vox-checkbox>');
    control(box).focus();
    // Holds the space bar for three keydowns and then lets go. Three turns would also end ticked,
    // but two would not.
    await userEvent.keyboard('{ >3/}');
    expect(box.checked).toBe(true);
  });

  it('is judged by what the page has just set', async () => {
    const box = await mount<HTMLVoxCheckboxElement>('<vox-checkbox required>Tekst</vox-checkbox>');
    expect(await box.validate()).toBe(false);
    // No wait follows: validate has to see the new state before a render has taken place.
    box.checked = true;
    expect(await box.validate()).toBe(true);
  });

  it('does nothing while disabled, and says nothing when the page sets it', async () => {
    const changes = listen('voxChange');
    const box = await mount<HTMLVoxCheckboxElement>('<vox-checkbox disabled>Tekst</vox-checkbox>');
    // The click must leave the box off and silent; the tick seen below comes from the assignment,
    // which emits no voxChange.
    inside(box, 'label').click();
    box.checked = true;
    await settled();
    expect([control(box).checked, changes]).toEqual([true, []]);
  });
});

describe('vox-checkbox-group', () => {
  it('needs one of its boxes, and shows its message once', async () => {
    // Box A starts ticked, so unticking it leaves the group without an answer. The text input
    // stands there to send a voxChange that is not from a checkbox.
    const group = await mount<HTMLVoxCheckboxGroupElement>(
      '<vox-checkbox-group required><vox-checkbox value="a" checked>A</vox-checkbox><vox-checkbox>B</vox-checkbox><vox-input-text></vox-input-text></vox-checkbox-group>',
    );
    const [a, b, text] = group.children as unknown as [
      HTMLVoxCheckboxElement,
      HTMLVoxCheckboxElement,
      Element,
    ];
    // Tells for the group, A and B, in that order, whether an error message is shown.
    const errors = () =>
      [group, a, b].map((element) => Boolean(element.shadowRoot?.querySelector('vox-form-error')));
    inside(a, 'label').click();
    await settled();
    expect(errors()).toEqual([true, false, false]);
    // B was not clicked and shows no message, yet it is marked, as the group passes its verdict to
    // every box.
    expect(inside(b, '.choice-input').className).toContain('--is-invalid');
    inside(b, 'label').click();
    await settled();
    expect(errors()).toEqual([false, false, false]);
    expect(await group.validate()).toBe(true);
    // An event from something other than a checkbox must leave the group's answer as it was.
    text.dispatchEvent(new CustomEvent('voxChange', { bubbles: true }));
    expect(await group.validate()).toBe(true);
  });

  it('disables its boxes, and enables them again', async () => {
    const group = await mount<HTMLVoxCheckboxGroupElement>(
      '<vox-checkbox-group disabled><vox-checkbox>A</vox-checkbox></vox-checkbox-group>',
    );
    const [box] = group.children as unknown as [HTMLVoxCheckboxElement];
    const seen = [box.disabled];
    for (const disabled of [false, true]) {
      group.disabled = disabled;
      // Read straight after the assignment, so the group has to pass the state on without waiting
      // for a render.
      seen.push(box.disabled);
    }
    expect(seen).toEqual([true, false, true]);
  });
});

/*
 * Checks how the password field reveals its text, follows its rules in a checklist and strength
 * bar, and when it shows errors. The password helper mounts a field, adds the rules in turn and
 * returns functions that look up the state at each call, so a test can read it before and after a
 * render.
 */
import { describe, expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

const rule = (reason: string, pattern: RegExp) => (value: unknown) => ({
  reason,
  message: reason,
  valid: pattern.test(String(value)),
});
/**
 * Kept as constants, since removeValidation is handed the same function that was added.
 */
const long = rule('long', /.{8}/);
const digit = rule('digit', /\d/);

const password = async (attributes = '', rules = [long, digit]) => {
  const element = await mount<HTMLVoxInputPasswordElement>(
    `<vox-input-password ${attributes}></vox-input-password>`,
  );
  for (const each of rules) await element.addValidation(each);
  await settled();
  const input = inside(element, 'vox-input-text');
  return {
    element,
    field: inside<HTMLInputElement>(input, 'input'),
    error: () => input.shadowRoot!.querySelector('vox-form-error')?.textContent,
    toggle: () => inside(inside(element, 'vox-button'), 'button'),
    // Gives one text per rule, such as "digit: check". The icon tells its state: circle for still
    // open, check for met, xmark for failed.
    checklist: () =>
      [...element.shadowRoot!.querySelectorAll('li')].map(
        (line) => `${line.textContent}: ${line.querySelector('vox-icon')!.name}`,
      ),
    strength: () => {
      const bar = inside<HTMLVoxProgressBarElement>(element, 'vox-progress-bar');
      return [bar.progress, bar.style.getPropertyValue('--vox-progress-bar-color')];
    },
  };
};

describe('vox-input-password', () => {
  it('can be looked at', async () => {
    const { field, toggle } = await password('value="geheim"', []);
    expect([field.type, toggle().ariaLabel]).toEqual(['password', 'Show password']);
    toggle().click();
    await settled();
    expect([field.type, field.value, toggle().ariaLabel]).toEqual(['text', 'geheim', 'Hide Password']);
  });

  it('ticks off its rules, and blames only once it is left', async () => {
    const { checklist, element, error, field, strength } = await password();
    expect([checklist(), strength()]).toEqual([
      ['long: circle', 'digit: circle'],
      [0, 'var(--vox-color-danger-subtle)'],
    ]);
    const inputs = listen('voxInput');
    field.focus();
    await userEvent.keyboard('a1');
    await settled();
    expect([element.value, inputs.length, checklist()]).toEqual(['a1', 2, ['long: circle', 'digit: check']]);
    // One of the two rules is met, so the bar stands at half.
    expect(strength()).toEqual([0.5, 'var(--vox-color-warning-subtle)']);
    field.blur();
    await settled();
    // Leaving the field turns the open rule into a failed one, yet no error text appears beside
    // the checklist.
    expect([checklist(), error()]).toEqual([['long: xmark', 'digit: check'], undefined]);
    expect(await element.validate()).toBe(false);
    // With the length rule gone, "a1" meets all that is left.
    await element.removeValidation(long);
    expect(await element.validate()).toBe(true);
  });

  it('is right as soon as its last rule is met', async () => {
    const { element, field } = await password('', [digit]);
    // Judged as touched from the start, so the field is still invalid after "a" and must recover
    // on the very key that adds the digit.
    await element.validate(true);
    field.focus();
    await userEvent.keyboard('a');
    await settled();
    expect(field.ariaInvalid).toBe('true');
    await userEvent.keyboard('1');
    await settled();
    expect(field.ariaInvalid).toBeNull();
  });

  // Having rules makes an empty value invalid even without the required attribute, and the message
  // speaks of emptiness, not of the failed rule.
  it.each([
    ['with rules', [long], false],
    ['without rules', [], true],
  ])('%s and without a value is valid: %s', async (_, rules, valid) => {
    const { element, error } = await password('', rules);
    expect(await element.validate(true)).toBe(valid);
    await settled();
    expect(error()).toBe(valid ? undefined : 'This field cannot be empty');
  });

  it('is empty and without blame after a reset', async () => {
    const { checklist, element, error, field } = await password('value="abc"');
    await element.validate(true);
    // Reset leads to an empty field here, not back to the "abc" of the attribute, and failed rules
    // become open again.
    await element.reset();
    await settled();
    expect([element.value, field.value, error(), checklist()]).toEqual([
      '',
      '',
      undefined,
      ['long: circle', 'digit: circle'],
    ]);
  });
});

/*
 * Checks how a validation state comes about: from an input's own rules, from native validity, and
 * from the page's answer to an event. Further cases cover the page's own messages and the
 * thresholds of the character counter. The length rules and the silent rule are shared by the
 * tests, which works because they keep no state between calls.
 */
import { expect, test, vi } from 'vitest';
import { mount } from '../../test/mount';
import {
  askPageToValidate,
  getSlottedValidationMessages,
  getThresholdValue,
  maxlengthValidator,
  minlengthValidator,
  runValidation,
  type ValidateEventDetail,
  type Validator,
  validationStateFromValidity,
} from './validation';

const minlength = minlengthValidator({ minlength: 3 });
const maxlength = maxlengthValidator({ maxlength: 5 });
const silent: Validator = () => ({ message: 'x', reason: 'x', valid: false, hidden: true });

// Three spaces satisfy the minimum of 3 and fail only at the required rule, which trims. An array
// has length 0 for the length rules and is no string, so it counts as missing. With 'ab' the
// length rule answers first, as the required rule runs last.
test.each([
  ['   ', { required: true }, 'valueMissing'],
  [['a'], { required: true }, 'valueMissing'],
  ['', {}, ''],
  ['ab', { required: true }, 'tooShort'],
  ['abcdef', {}, 'tooLong'],
  ['', { required: true, disabled: true }, ''],
])('value %o with %o: "%s"', (value, options, reason) => {
  const state = runValidation({ validators: [minlength, maxlength], messages: {}, value, ...options });
  expect(state).toMatchObject({ reason, valid: reason === '' });
  expect(state.message === '').toBe(reason === '');
});

test('a rule that fails silently leaves the word to a later one', () => {
  const validation = { messages: {}, value: 'ab' };
  // The result stays invalid without a reason, and the hidden flag is not passed on.
  expect(runValidation({ ...validation, validators: [silent] })).toEqual({
    message: '',
    reason: '',
    valid: false,
  });
  expect(runValidation({ ...validation, validators: [silent, minlength] }).reason).toBe('tooShort');
});

test('the page has its own texts, and an empty one changes nothing', async () => {
  const host = await mount(
    '<div><p><b slot="validation-message" data-reason="tooShort">Te kort!</b></p><b slot="validation-message" data-reason="tooLong"></b></div>',
  );
  // Messages are found at any depth below the host. The empty one is stored too, but being falsy
  // it gives way to the translated text.
  const messages = getSlottedValidationMessages(host);
  const validate = (value: string) => runValidation({ validators: [minlength, maxlength], messages, value });
  expect(validate('ab').message).toBe('Te kort!');
  expect(validate('abcdef').message).toBe('This text is too long');
});

test('native findings by the order of the standard', () => {
  // The value 'a' breaks both the type and the pattern; the type is looked up first.
  const field = Object.assign(document.createElement('input'), { pattern: 'x', type: 'email', value: 'a' });
  expect(validationStateFromValidity(field.validity)).toMatchObject({ reason: 'typeMismatch', valid: false });
  field.setCustomValidity('own');
  // An empty value breaks neither type nor pattern, which leaves only the custom error. That is
  // shown with the text for a wrong type, not with 'own'.
  field.value = '';
  expect(validationStateFromValidity(field.validity).message).toBe('This value is not of the right type');
});

test('the page may refuse a value that passed, but is not asked about one that failed', () => {
  const refusal = { message: 'Geen rekening', reason: 'invalidIban', valid: false };
  const emit = vi.fn((detail: ValidateEventDetail<string>) => {
    // The answer travels in the detail object, which is read back from the event that emit
    // returns.
    detail.validationState = refusal;
    return new CustomEvent('voxValidate', { detail });
  });
  const ask = (valid: boolean, messages = {}) =>
    askPageToValidate({ message: '', reason: '', valid }, { emit }, { value: 'NL' }, messages);
  expect(ask(true)).toEqual(refusal);
  expect(ask(true, { invalidIban: 'Eigen tekst' }).message).toBe('Eigen tekst');
  expect(ask(false).reason).toBe('');
  // Three questions but two events: a failed state is returned before anything is emitted.
  expect(emit).toHaveBeenCalledTimes(2);
});

// 12.5% of 10 is 1.25, rounded to 1. A threshold above the limit is still returned, with a
// warning.
test.each([
  ['50%', 200, 100, 0],
  ['12.5%', 10, 1, 0],
  [150, 100, 150, 1],
  ['abc', 100, Number.NaN, 1],
  [undefined, 100, 100, 0],
  [true, 100, 100, 0],
])('threshold %o of %i is %d', (value, limit, threshold, warnings) => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect(getThresholdValue(value, limit)).toBe(threshold);
  expect(warn).toHaveBeenCalledTimes(warnings);
});

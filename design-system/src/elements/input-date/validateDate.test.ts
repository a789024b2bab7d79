/*
 * Runs `validateDate` over a table of values, box texts and rules, and compares the reason it
 * fails with. An empty reason stands for a valid date.
 */
import { expect, it } from 'vitest';
import { type DateRules, validateDate } from './validateDate';

/**
 * These texts need not match the value under test: the validator just looks at which of them are
 * empty.
 */
const complete = ['1', '1', '2024'];
const empty = ['', '', ''];

it.each<[string | undefined, string[], Partial<DateRules>, string]>([
  [undefined, empty, {}, ''],
  [undefined, empty, { enabledDates: '10-05-2024' }, ''],
  [undefined, empty, { required: true }, 'valueMissing'],
  [undefined, ['31', '02', '2024'], {}, 'badInputInvalid'],
  ['01-05-2024', complete, { mindate: '01-05-2024', maxdate: '01-05-2024' }, ''],
  ['30-04-2024', complete, { mindate: '01-05-2024' }, 'rangeUnderflow'],
  ['02-05-2024', complete, { maxdate: '01-05-2024' }, 'rangeOverflow'],
  ['02-05-2024', complete, { disabledDates: '01-05-2024, 02-05-2024' }, 'badInputDisabled'],
  ['02-05-2024', complete, { enabledDates: '01-05-2024' }, 'badInputDisabled'],
  ['1-5-2024', complete, { format: 'd-M-yyyy', disabledDates: '11-5-2024' }, ''],
  [
    '01-05-2024 10:30',
    complete,
    { format: 'dd-MM-yyyy HH:mm', disabledDates: '01-05-2024 00:00' },
    'badInputDisabled',
  ],
  ['27-04-2025', complete, { disableWeekends: true, disableHolidays: true }, 'badInputWeekend'],
  ['25-12-2024 10:00', complete, { format: 'dd-MM-yyyy HH:mm', disableHolidays: true }, 'badInputHoliday'],
])('%s in boxes %j under %o fails by "%s"', (value, texts, rules, reason) => {
  // Rules of a row come last, so a row can replace the default format. The Sunday 27-04-2025 has
  // both day rules on and must fail as weekend, although holidays are checked first.
  const state = validateDate(value, texts, { format: 'dd-MM-yyyy', ...rules });
  expect([state.reason, state.valid]).toEqual([reason, !reason]);
});

/*
 * Checks which codes may lock the app and how a key changes a code.
 */
import { expect, test } from 'vitest';
import { type EnvironmentConfig, setEnvironmentConfig } from '@/app/config/config';
import { applyKey, isValidPin } from './accessCode';

// '89012' passes because runs do not wrap from 9 to 0, and '11112' because one digit differs.
test.each([
  ['11111', false],
  ['01234', false],
  ['56789', false],
  ['98765', false],
  ['43210', false],
  ['11112', true],
  ['89012', true],
  ['13579', true],
])('in production the code %s may lock the app: %s', (code, isValid) => {
  // Needed because any code passes outside production.
  setEnvironmentConfig({ environment: 'production' } as EnvironmentConfig);
  expect(isValidPin(code)).toBe(isValid);
});

test.each([
  ['', '1', '1'],
  ['1357', '9', '13579'],
  ['13579', '1', '13579'],
  ['135', 'Delete', '13'],
  ['135', 'Backspace', '13'],
  ['', 'Delete', ''],
  ['13', 'finger', '13'],
])('the code "%s" after the key %s is "%s"', (code, key, after) => {
  expect(applyKey(code, key)).toBe(after);
});

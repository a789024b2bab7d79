/*
 * Checks that the full stop lands before closing tags, and that punctuated or empty text comes
 * back unchanged.
 */
import { expect, it } from 'vitest';
import { endSentence } from './endSentence';

it.each([
  ['In behandeling', 'In behandeling.'],
  ['<p>In <b>behandeling</b></p> ', '<p>In <b>behandeling.</b></p> '],
  ['<p>In behandeling.</p>', '<p>In behandeling.</p>'],
  ['Wat nu?', 'Wat nu?'],
  ['', ''],
])('ends a sentence once: %j', (text, expected) => {
  expect(endSentence(text)).toBe(expected);
});

/*
 * Runs real sentences in several languages through writeOnlyKnown, with one known and one unknown
 * value.
 */
import { expect, it } from 'vitest';
import { writeOnlyKnown } from './writeOnlyKnown';

it.each([
  ['Uw positie is {{0}}e. Wacht rustig af.', 'Wacht rustig af.'],
  ['<p>Even geduld! U staat {{0}}e in de wachtrij</p>', '<p>Even geduld!</p>'],
  ['Uw positie is {{3}}e.', 'Uw positie is 3e.'],
  ['U bent geëindigd op positie {{3}} van {{0}}', 'U bent geëindigd op positie 3'],
  ['Sie sind auf Position {{3}} von {{0}} gelandet', 'Sie sind auf Position 3 gelandet'],
  ['Lopullinen sijoituksesi oli {{3}}/{{0}}', 'Lopullinen sijoituksesi oli 3'],
  ['{{0}} - Geannuleerd', 'Geannuleerd'],
  ['Verhuurd op {{3}}, op basis van {{0}}', 'Verhuurd op 3'],
  ['Verhuurd op {{0}}, op basis van {{0}}', ''],
])('leaves out what is not known: %j', (text, expected) => {
  // Plays the translator: it fills each one-digit placeholder from the values and ignores the
  // markup options passed along.
  const write = (values: Record<string, unknown>) =>
    text.replace(/{{(\d)}}/g, (_, name: string) => String(values[name]));
  // Zero is falsy and so becomes the unknown marker, while 3 is written out.
  expect(writeOnlyKnown(write, { 0: 0, 3: 3 })).toBe(expected);
});

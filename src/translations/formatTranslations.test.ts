/*
 * Checks the rewriting of single texts by example, then what happens to unwritten texts and an
 * empty answer.
 */
import { expect, it } from 'vitest';
import { formatTranslations } from './formatTranslations';

// In the address, %C3% looks like a placeholder but is kept, as just two hex digits stand between
// the signs. A pipe outside braces, as in 'Wonen | Huren', is no filter.
it.each([
  ['Hallo %naam%', 'Hallo {{ naam }}'],
  ['Tot 30% korting voor %naam%', 'Tot 30% korting voor {{ naam }}'],
  ['<a href="https://nu.nl/een%20b%C3%A9">', '<a href="https://nu.nl/een%20b%C3%A9">'],
  ["{{prijs | currency:'€':0}}", '{{prijs, currency(0: €;1: 0)}}'],
  ['{{ naam | lowercase }}', '{{ naam, lowercase() }}'],
  ['{{naam|lowercase|Currency }}', '{{naam, lowercase(), currency() }}'],
  ["{{dag | customdate:'d MMMM \\'om\\' HH:mm'}}", "{{dag, customdate(0: d MMMM 'om' HH:mm)}}"],
  ['Wonen | Huren: {{ naam }}', 'Wonen | Huren: {{ naam }}'],
  ['%naam% betaalt {{prijs | currency}}', '{{ naam }} betaalt {{prijs, currency()}}'],
])('rewrites %s', (text, rewritten) => {
  expect(formatTranslations({ text })).toEqual({ text: rewritten });
});

// The marker has to span the whole text, so the brackets at the end of written don't remove it.
it('leaves out what nobody has written yet, so that the text of the app stands', () => {
  const written = 'Dit is [nog te vullen]';
  expect(formatTranslations({ Naam: '[Naam - nog te vullen]', written })).toEqual({ written });
});

it('takes an empty list for an empty table', () => {
  expect(formatTranslations([])).toEqual({});
});

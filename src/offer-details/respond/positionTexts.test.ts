/*
 * Checks which position texts getPositionTexts gives, and in which order. Each text is flattened
 * to its key followed by its values, so a row can expect a plain string such as
 * "ReactPositionInList 3 11": place 3 in a list of 10 that would grow to 11.
 */
import { expect, it } from 'vitest';
import { ReactionType } from '@/housing/records/reactie';
import { getPositionTexts } from './positionTexts';

/**
 * Position 0 means that there is no place to take, which differs from a refusal: that needs
 * kanReageren to be false.
 */
const verdict = (positie: number, kanReageren = true) => ({
  positie,
  kanReageren,
  kanNietReagerenRedenen: [],
  waarschuwingen: [],
});
const reactie = (positie: number, more = {}) => ({ positie, type: ReactionType.ACTIVE, ...more });
/**
 * Spread last by reactie, so its type replaces ACTIVE.
 */
const past = { type: ReactionType.HISTORICAL, positieIsDefinitief: true };

it.each([
  ['a place to take', { verdict: verdict(3), count: 10 }, ['ReactPositionInList 3 11']],
  [
    'a place taken',
    { verdict: verdict(0, false), reactie: reactie(4), count: 10 },
    ['ReactedPositionInList 4 10'],
  ],
  ['a place taken, before the verdict', { reactie: reactie(4), count: 10 }, ['ReactedPositionInList 4 10']],
  ['nothing yet but the count', { count: 5 }, ['ReactiesSoFar 5']],
  [
    'an uncounted list',
    { verdict: verdict(0, false), reactie: reactie(4), count: null },
    ['ImpossibleReactedPosition 4'],
  ],
  ['an uncounted list without a place', { verdict: verdict(0), count: null }, []],
  ['one reaction', { verdict: verdict(0), count: 1 }, ['ReactieSoFar']],
  [
    'refused',
    { verdict: verdict(0, false), count: 5 },
    ['ReactiesSoFar 5', 'NoPossiblePositionLoggedInCannotReact'],
  ],
  ['refused, in silence', { verdict: verdict(0, false), count: 5, hidePosition: true }, ['ReactiesSoFar 5']],
  [
    'closed since the verdict',
    { verdict: verdict(3), count: 10, isOver: true },
    ['ReactiesSoFar 10', 'NoPossiblePositionLoggedInCannotReact'],
  ],
  [
    'over',
    { verdict: verdict(0, false), reactie: reactie(2, past), count: 8 },
    ['myposition-definitief 2 8'],
  ],
])('tells of the place in the list: %s', (_, facts, expected) => {
  // The facts come last, so that a row can override either default.
  const texts = getPositionTexts({ hidePosition: false, isOver: false, ...facts });
  // Object.values follows the order of insertion, so the expected strings also fix that the place
  // is written before the count.
  expect(texts.map(({ key, values = {} }) => [key, ...Object.values(values)].join(' '))).toEqual(expected);
});

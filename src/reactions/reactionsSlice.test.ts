/*
 * Checks the order, the duplicates, the empty text and the limit of the remembered searches.
 */
import { expect, it } from 'vitest';
import { reactionsSlice, saveEarlierSearch } from './reactionsSlice';

/**
 * Feeds the texts to the reducer one after another, beginning with the initial state.
 */
const search = (...texts: string[]) =>
  texts.reduce(
    (state, text) => reactionsSlice.reducer(state, saveEarlierSearch(text)),
    reactionsSlice.getInitialState(),
  ).earlierSearches;

it.each([
  [
    ['a', 'b', 'a'],
    ['a', 'b'],
  ],
  [
    ['Dam', 'dam', ''],
    ['dam', 'Dam'],
  ],
])('remembers searches once, the last first: %j', (texts, expected) => {
  expect(search(...texts)).toEqual(expected);
});

it('forgets the oldest of more than ten searches', () => {
  // Eleven letters, one over the limit: a drops out, k to b remain.
  const texts = [...'abcdefghijk'];
  expect(search(...texts)).toEqual(texts.slice(1).reverse());
});

/*
 * Pins down how filters, sorting and paging treat mixed data: numbers written as text, lists,
 * dates and missing values. The filter cases share one record, and the sorting and paging cases
 * use small lists of their own.
 */
import { describe, expect, it } from 'vitest';
import { type Filter, matches, paginate, sortBy } from './query';

/**
 * The amount is text and the flag a number, so comparisons across types are exercised. The null
 * quarter stands for a value missing halfway along a path.
 */
const offer = {
  isWoningruil: 0,
  rent: '600.00',
  publicationDate: '2026-01-05T12:00:00+01:00',
  city: { id: 100 },
  doelgroepen: [{ id: 1 }, { id: 2 }],
  woningen: [],
  quarter: null,
};

describe('matches', () => {
  // Each row holds a title, a filter and whether the offer passes. On a list, $ne means that no
  // element equals the value: ids 1 and 2 fail "not 2", although 1 differs from it.
  it.each<[string, Filter | undefined, boolean]>([
    ['no filter', undefined, true],
    ['a path without an operator', { id: {} }, true],
    ['an empty conjunction', { $and: [] }, true],
    ['an empty disjunction', { $or: [] }, false],
    ['one part of a disjunction', { $or: [{ 'city.id': { $eq: 1 } }, { 'city.id': { $eq: 100 } }] }, true],
    ['one part of a conjunction', { $and: [{ 'city.id': { $eq: 1 } }, { 'city.id': { $eq: 100 } }] }, false],
    ['a number against its text', { isWoningruil: { $eq: '0' } }, true],
    ['amounts by value', { rent: { $eq: 600 } }, true],
    ['any element of a list', { 'doelgroepen.id': { $eq: 2 } }, true],
    ['no element of a list', { 'doelgroepen.id': { $ne: 2 } }, false],
    ['the length of a list', { 'woningen.length': { $eq: 0 } }, true],
    ['one of several', { 'city.id': { $in: ['99', '100'] } }, true],
    ['none of several', { 'city.id': { $in: [] } }, false],
    ['a missing value as equal', { 'quarter.id': { $eq: 1 } }, false],
    ['a missing value as different', { 'quarter.id': { $ne: 1 } }, true],
    ['a missing value as enough', { 'quarter.id': { $gte: 0 } }, false],
    ['a bound on itself', { rent: { $gte: 600 } }, true],
    ['a date as a moment', { publicationDate: { $gte: '2026-01-05T11:00:00.000Z' } }, true],
    ['a later date', { publicationDate: { $gte: '2026-01-05T12:00:00.000Z' } }, false],
  ])('%s', (_, filter, expected) => {
    expect(matches(offer, filter)).toBe(expected);
  });
});

it('sorts by value with missing ones last in both directions', () => {
  // Id 4 stands before 3 at the same price, so the tie shows that ids rise in both directions. The
  // text '90' has to count as a number to compare with 1000.
  const records = [
    { id: 1, at: { price: null } },
    { id: 2, at: { price: '90' } },
    { id: 4, at: { price: 1000 } },
    { id: 3, at: { price: 1000 } },
  ];
  const ids = (direction: 'asc' | 'desc') => sortBy(records, 'at.price', direction).map(({ id }) => id);
  expect(ids('asc')).toEqual([2, 3, 4, 1]);
  expect(ids('desc')).toEqual([3, 4, 2, 1]);
});

// Pages count from 0. Page 5 of two records starts at index 10, past the end, so it is empty while
// the page count stays 2. A limit of 0 gives 0 pages instead of a division by zero.
it.each([
  [0, 2, [1, 2], 2],
  [1, 2, [3], 2],
  [5, 2, [], 2],
  [0, 0, [], 0],
])('page %i of %i a page', (page, limit, data, pageCount) => {
  expect(paginate([1, 2, 3], page, limit)).toEqual({ data, pageCount });
});

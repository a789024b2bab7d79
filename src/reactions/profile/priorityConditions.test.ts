/*
 * Checks the choice of text by dates, the grouping of conditions and the list of places. The last
 * two use the same conditions, of which each must leave out the other's part.
 */
import { expect, it } from 'vitest';
import type { Voorwaarde } from '@/housing/records/voorrang';
import { getLocations, getMessageSuffix, groupConditions } from './priorityConditions';

/**
 * Just whether a date is there matters to the suffix, so one day serves as start and end.
 */
const day = new Date(2026, 4, 1);

it.each([
  [day, day, 'VoorrangMessage'],
  [null, day, 'VoorrangMessageGeenStartdatum'],
  [day, null, 'VoorrangMessageGeenEinddatum'],
  [null, null, 'VoorrangMessageGeenDatums'],
])('tells of the dates that are known: %s to %s', (startdatum, einddatum, suffix) => {
  expect(getMessageSuffix({ startdatum, einddatum })).toBe(suffix);
});

const condition = (type: string, waarde: string, voorwaarden: Voorwaarde[] = []): Voorwaarde => ({
  type,
  waarde,
  isLocatie: type === 'Plaats' || type === 'Wijk',
  voorwaarden,
});

/**
 * The two of type Woningtype are kept apart on purpose of order: grouping must join them at the
 * place of the first. The places are nested zero, one and two levels deep.
 */
const conditions = [
  condition('Woningtype', 'Appartement'),
  condition('Plaats', 'Utrecht', [condition('Plaats', 'Utrecht'), condition('Plaats', 'Zeist')]),
  condition('Leeftijd', '55+'),
  condition('Woningtype', 'Maisonnette'),
  condition('Plaats', 'Houten', [condition('Wijk', 'Noord', [condition('Wijk', 'Rietveld')])]),
  condition('Plaats', 'Bunnik'),
];

it('groups the conditions by type, without the places', () => {
  expect(groupConditions(conditions)).toEqual([
    ['Woningtype', ['Appartement', 'Maisonnette']],
    ['Leeftijd', ['55+']],
  ]);
});

// Utrecht within Utrecht does not repeat its name, and Zeist gets Utrecht behind it. Rietveld
// shows only the nearest level, Noord, and not Houten above it. Bunnik contains nothing and so
// stands for itself.
it('lists the smallest places, each with the one that it lies in', () => {
  expect(getLocations(conditions)).toEqual(['Utrecht', 'Zeist (Utrecht)', 'Rietveld (Noord)', 'Bunnik']);
});

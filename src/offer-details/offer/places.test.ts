/*
 * Runs both name functions on the same places, as they treat repeated names differently: one
 * compares a name with the one before it, the other drops every repeat.
 */
import { expect, it } from 'vitest';
import { getPlaceLine, getPlaceNames } from './places';

/**
 * The id is the same for each place, so that just the names can decide the outcome.
 */
const place = (name: string) => ({ id: 1, name });

// A row holds the names, the expected line and the expected list. In the fourth, Delft returns
// after Binnenstad: the line keeps it and the list does not.
it.each([
  [['Delft', 'Binnenstad', 'Centrum'], 'Delft: Binnenstad: Centrum', 'Delft | Binnenstad | Centrum'],
  [['Delft', 'Delft', 'Delft'], 'Delft', 'Delft'],
  [['Delft', 'Binnenstad', 'Binnenstad'], 'Delft: Binnenstad', 'Delft | Binnenstad'],
  [['Delft', 'Binnenstad', 'Delft'], 'Delft: Binnenstad: Delft', 'Delft | Binnenstad'],
  [['Delft', undefined, 'Centrum'], 'Delft: Centrum', 'Delft | Centrum'],
])('names where a dwelling is: %j', (names, line, list) => {
  const [city, quarter, neighborhood] = names.map((name) => (name ? place(name) : null));
  expect(getPlaceLine({ city, quarter, neighborhood })).toBe(line);
  expect(getPlaceNames({ city, quarter, neighborhood })).toBe(list);
});

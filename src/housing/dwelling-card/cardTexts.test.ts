/*
 * Checks the texts on a card: the time left, the publication label and the address. The present
 * moment is handed to the functions, so the results don't hang on the real clock.
 */
import { expect, it } from 'vitest';
import { getPublicationLabel } from './ActionLabelSlot';
import { getAdresTitle, getOfferTitle } from './houseNumber';
import { getRemainingTime } from './remainingTime';

/**
 * Months count from 0, so 6 is July. Noon in local time leaves room for other moments on the same
 * day.
 */
const now = new Date(2026, 6, 15, 12).getTime();
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

// The rows sit around the borders: 74 hours are 3 days and 2 hours, and only the days are told.
// One millisecond under 24 hours gives 23 hours and 59 minutes. Minutes are text of two digits,
// hours a number.
it.each([
  [74 * HOUR, 'remainingTime.days', { days: 3 }],
  [24 * HOUR, 'remainingTime.days', { days: 1 }],
  [24 * HOUR - 1, 'remainingTime.hoursMinutes', { hours: 23, minutes: '59' }],
  [65 * MINUTE, 'remainingTime.hoursMinutes', { hours: 1, minutes: '05' }],
  [59 * MINUTE, 'remainingTime.lessThanHour', {}],
  [0, 'remainingTime.inPast', {}],
  [-26 * HOUR, 'remainingTime.inPast', {}],
])('tells the time left: %s ms', (left, key, options) => {
  expect(getRemainingTime(new Date(now + left), now)).toMatchObject({ key, options });
});

// The present moment itself is already 'Nieuw', as is midnight before it; a minute before that
// midnight is the day before.
it.each([
  [new Date(2026, 6, 15, 12, 1), 'Binnenkort'],
  [new Date(2026, 6, 15, 12), 'Nieuw'],
  [new Date(2026, 6, 15), 'Nieuw'],
  [new Date(2026, 6, 14, 23, 59), undefined],
  [null, undefined],
])('tells whether an advert is new: %s', (date, label) => {
  expect(getPublicationLabel(date, now)).toBe(label);
});

it.each([
  [12, 'A', 'Lindelaan 12-A, Delft'],
  [12, null, 'Lindelaan 12, Delft'],
  [null, null, 'Lindelaan, Delft'],
])('writes an address with the house number %s and %s', (number, addition, address) => {
  const city = { id: 1, name: 'Delft' };
  expect(
    getOfferTitle({ street: 'Lindelaan', houseNumber: number, houseNumberAddition: addition, city }),
  ).toBe(address);
  // The same address in the other record's member names has to give the same text.
  const adres = { straatnaam: 'Lindelaan', huisnummer: number, huisnummertoevoeging: addition };
  expect(getAdresTitle({ ...adres, plaatsnaam: 'Delft' })).toBe(address);
});

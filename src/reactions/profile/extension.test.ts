/*
 * Checks in two tables which action getExtension offers for a status and a mandate, and how
 * getDaysLeft rounds and colours the days around its limits.
 */
import { expect, it } from 'vitest';
import { Verlengstatus, type Zoekende } from '@/housing/records/zoekende';
import { getDaysLeft, getExtension } from './extension';

const { GESTART, HERINNERD, HERINNERD_NIET_GEREAGEERD, HERINNERD_NIET_BETAALD, BEVESTIGD } = Verlengstatus;

const MANDATE = 'inschrijvingVerlengen.knop.machtigingBekijken';
const EXTEND = 'inschrijvingVerlengen.knop.inschrijvingVerlengen';
const PAYMENT = 'inschrijvingVerlengen.knop.betaalStatusBekijken';

// BEVESTIGD leads to the payment with a valid mandate as well as without one, whereas GESTART
// changes from extending to the mandate. The last two rows fall through to the plain variant,
// which has no action.
it.each([
  [GESTART, true, MANDATE],
  [null, true, MANDATE],
  [BEVESTIGD, true, PAYMENT],
  [GESTART, false, EXTEND],
  [HERINNERD_NIET_GEREAGEERD, false, EXTEND],
  [HERINNERD_NIET_BETAALD, false, PAYMENT],
  [BEVESTIGD, false, PAYMENT],
  [HERINNERD, false, undefined],
  [null, undefined, undefined],
])('offers with status %s and a mandate that is valid (%s): %s', (verlengstatus, gevalideerd, action) => {
  // Holds just the two parts that getExtension reads, hence the cast. An undefined mandate stands
  // for a record without any payment data.
  const zoekende = {
    inschrijfgegevens: { verlengstatus },
    betaalgegevens: gevalideerd === undefined ? null : { doorlopendeMachtiging: { gevalideerd } },
  } as unknown as Zoekende;
  expect(getExtension(zoekende).action?.text).toBe(action);
});

it.each([
  [7, { days: 7, color: 'danger' }],
  [7.01, { days: 8, color: 'warning' }],
  [14, { days: 14, color: 'warning' }],
  [14.5, { days: 15, color: 'info' }],
  [30, { days: 30, color: 'info' }],
  [30.2, null],
  [-0.4, { days: 0, color: 'danger' }],
  [-1.2, null],
])('warns of a registration that holds for %f days', (days, expected) => {
  // A fixed moment keeps the outcome independent of the clock. The 7.01 days round up to 8 and so
  // leave the danger zone.
  const now = Date.UTC(2026, 2, 20, 9);
  // toEqual tells 0 from minus 0, so the row with -0.4 also checks the sign.
  expect(getDaysLeft(new Date(now + days * 24 * 60 * 60 * 1000), now)).toEqual(expected);
});

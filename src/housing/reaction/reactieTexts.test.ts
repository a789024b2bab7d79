/*
 * Pins down which translation keys getReactieStatusKeys gives for a reaction, and in what order. A
 * table of cases pairs a reaction built by the reactie helper with the keys expected, and one test
 * body runs them against a fixed moment, so the outcome does not depend on the day of the run.
 */
import { expect, it } from 'vitest';
import { type Reactie, ReactionType } from '../records/reactie';
import { ToewijzingStatusCode as Status } from '../records/toewijzingStatus';
import { getReactieStatusKeys } from './reactieTexts';

/**
 * Months count from 0, so this is noon on 20 March 2026. The two dates below are midnight on the
 * 19th and on the 21st, clearly before and after it.
 */
const now = new Date(2026, 2, 20, 12);
const past = new Date(2026, 2, 19);
const future = new Date(2026, 2, 21);
const { ACTIVE, IN_TREATMENT, HISTORICAL } = ReactionType;

/**
 * What a case can vary besides type and status. A fact left out becomes false, null or undefined
 * in the record, as for a reaction without that detail.
 */
interface Facts {
  isOwn?: boolean;
  inPoll?: boolean;
  pollEnds?: Date;
  viewing?: Date;
  refusal?: string;
}

/**
 * Fills in just the fields that the keys are made from, hence the cast by way of unknown. The
 * fixed code 'loting' shows up in the expected keys as 'vervolgLoting', and the category 'woning'
 * as the end of 'reactiestatus-Aangeboden-woning'.
 */
const reactie = (type: ReactionType, status: Status, facts: Facts = {}) =>
  ({
    type,
    toewijzing: {
      status,
      model: { code: 'loting' },
      woning: { type: { categorie: 'woning' } },
      huidigeAanbieding: { zoekende: { zoekendeVanReactie: facts.isOwn ?? false } },
    },
    persoonlijkeAanbiedinggegevens: {
      neemtDeelAanHuidigeInteressepeiling: facts.inPoll,
      peilingUitersteReactieDatum: facts.pollEnds ?? null,
      peilingBezichtigingsdatum: facts.viewing ?? null,
      weigeringsReden: facts.refusal,
    },
  }) as unknown as Reactie;

/**
 * The poll cases differ in which of these two they expect: the second alone while the poll runs,
 * both once it closed without a viewing, the first alone after the viewing.
 */
const POLL = 'VoortgangPositie-details-vervolg-peiling-niet-gestopt-Interessepeiling';
const MODEL = 'VoortgangPositie-details-vervolgLoting-Interessepeiling';

it.each([
  [
    'open',
    reactie(ACTIVE, Status.GEPUBLICEERD),
    ['reactiestatus-details-Gepubliceerd', 'VoortgangPositie-details-vervolgLoting-Gepubliceerd'],
  ],
  [
    'offered to another',
    reactie(IN_TREATMENT, Status.AANGEBODEN),
    [
      'reactiestatus-Aangeboden-woning',
      'reactiestatus-details-Aangeboden',
      'VoortgangPositie-details-vervolgLoting-Aangeboden',
    ],
  ],
  [
    'offered to the home seeker',
    reactie(IN_TREATMENT, Status.AANGEBODEN, { isOwn: true }),
    ['Voortgang-details-vervolg-Aangeboden'],
  ],
  [
    'asked in a poll that runs',
    reactie(IN_TREATMENT, Status.INTERESSEPEILING, { inPoll: true, pollEnds: future }),
    ['reactiestatus-details-Interessepeiling', MODEL],
  ],
  [
    'asked in a poll that closed, without a viewing',
    reactie(IN_TREATMENT, Status.INTERESSEPEILING, { inPoll: true, pollEnds: past }),
    ['reactiestatus-details-Interessepeiling', POLL, MODEL],
  ],
  [
    'asked in a poll that closed, after the viewing',
    reactie(IN_TREATMENT, Status.INTERESSEPEILING, { inPoll: true, pollEnds: past, viewing: past }),
    ['reactiestatus-details-Interessepeiling', POLL],
  ],
  [
    'passed over',
    reactie(HISTORICAL, Status.IN_TOEWIJZING),
    ['reactiestatus-historisch-In toewijzing', 'AangebodenAanU-historisch-reject'],
  ],
  [
    'ended with a status that is new to the app',
    reactie(HISTORICAL, 'Nieuw' as Status),
    ['reactiestatus-details-Nieuw', 'reactiestatus-historisch-Nieuw'],
  ],
  [
    'let to another, after a refusal',
    reactie(HISTORICAL, Status.HUURCONTRACT_GETEKEND, { refusal: 'Te klein' }),
    [
      'reactiestatus-details-Huurcontract getekend',
      'reactiestatus-historisch-Huurcontract getekend',
      'VoortgangPositie-details-vervolgLoting-Huurcontract getekend',
      'VoortgangPositie-details-vervolg-zelf-geweigerd',
    ],
  ],
])('tells where a reaction stands: %s', (_, given, expected) => {
  // Comparing whole arrays makes an extra key, a missing one or a changed order fail. The flag
  // dependsOnPosition is not looked at.
  expect(getReactieStatusKeys(given, now).map(({ key }) => key)).toEqual(expected);
});

/*
 * Checks the readers that turn the service's answers into the app's records, from single values up
 * to whole responses. Some tests log in through the test client and map a real answer of it;
 * others hand a mapper a small object with just the members that matter, cast to `never` where the
 * types would refuse it. Both kinds keep returning to the same rules: dates become moments or a
 * known absence, flags become booleans, and members without a reader stay as sent. The client and
 * its login are shared by the whole file.
 */
import { describe, expect, it } from 'vitest';
import { date, list, mapBoolean, number, record, whenPresent } from '@/app/request/conversion';
import { createTestClient } from '../../../services/testClient';
import { mapAanbieding, mapAanbiedingenResponse } from './aanbieding';
import {
  isGewoneAdvertentie,
  isProjectAanbod,
  isVerzamelAdvertentie,
  ModelAantalReactiesTonen,
  mapActueelAanbodResponse,
  mapLocatiesResponse,
  mapOffer,
  mapProjectOffersResponse,
} from './advertentie';
import { mapReactie, mapReactiesResponse, mapToevoegenReactieValidatie } from './reactie';
import { mapVoorrangenResponse } from './voorrang';
import {
  getFullName,
  isBlockedByAllCorporations,
  isVerlengActionNeeded,
  mapZoekendeResponse,
  Verlengstatus,
} from './zoekende';
import { mapZoekprofiel } from './zoekprofiel';

const client = createTestClient();
/**
 * Awaited while the file loads, so a failed login stops every test here, also those that ask the
 * service nothing.
 */
const zoeker = await client.login('zoeker');
const read = async (path: string) => (await zoeker.housing(path)).body;

// Only true, 1 and "1" are a yes. The text "true" is a no, as is whatever is missing.
it.each([
  [true, true],
  ['1', true],
  [1, true],
  [false, false],
  ['0', false],
  [0, false],
  ['true', false],
  [null, false],
  [undefined, false],
])('reads the flag %j as %j', (flag, expected) => {
  expect(mapBoolean(flag)).toBe(expected);
});

/**
 * The offset is part of the text, so the moment is 11:00 UTC in whatever time zone the tests run.
 */
const moment = '2026-01-01T12:00:00+01:00';

// Absence differs by reader: `date` makes null of undefined, while `whenPresent(date)` and
// `number` keep it undefined. Text that can't be read is null for both kinds. A list may also come
// as an object with numbers for keys, whose values are then taken in order; an object with other
// keys gives an empty list.
it.each([
  ['a date', date, moment, new Date(moment)],
  ['a date', date, '0000-00-00', null],
  ['a date', date, '-0001-11-30 00:00:00', null],
  ['a date', date, '0', null],
  ['a date', date, undefined, null],
  ['a date when present', whenPresent(date), '0000-00-00', null],
  ['a date when present', whenPresent(date), undefined, undefined],
  ['a number', number, '104', 104],
  ['a number', number, '0', 0],
  ['a number', number, ' ', null],
  ['a number', number, 'veel', null],
  ['a number', number, null, null],
  ['a number', number, undefined, undefined],
  ['a list', list(), null, []],
  ['a list', list(), { 1: 'a', 3: 'b' }, ['a', 'b']],
  ['a list', list(), { message: 'a' }, []],
  ['a list', list(), 'a', []],
  ['a list', list(number), [null, '1', 'veel', 2], [1, 2]],
  [
    'a record',
    record<{ id: number; naam: string }>({ id: number }),
    { id: '1', naam: 'a' },
    { id: 1, naam: 'a' },
  ],
  ['a record', record<{ namen: string[] }>({ namen: list() }), null, { namen: [] }],
])('reads %s in whatever form it comes: %o', (_, read: (sent: unknown) => unknown, sent, expected) => {
  expect(read(sent)).toEqual(expected);
});

describe('a home seeker', () => {
  it('has moments for dates, and every other member as sent', async () => {
    const sent = await read('/zoekende/7');
    const zoekende = mapZoekendeResponse(sent);
    expect(zoekende.inschrijfgegevens.inschrijfdatum).toEqual(
      new Date(sent.inschrijfgegevens.inschrijfdatum),
    );
    expect(zoekende.aanvrager1.persoonsgegevens.geboortedatum).toBeInstanceOf(Date);
    expect(zoekende.profiel.extraInschrijfduur?.einddatum).toBeInstanceOf(Date);
    // The null members must stay null rather than become records with empty members.
    expect(zoekende).toMatchObject({ aanvrager2: null, blokkade: null, voorrangen: sent.voorrangen });
  });

  // Here absence has to come through unchanged, unlike with the plain `date` reader, which makes
  // null of it.
  it('keeps what stands for a missing date', async () => {
    const sent = await read('/zoekende/7');
    // One date for each form of absence: null, the empty text and undefined.
    Object.assign(sent.inschrijfgegevens, {
      uitschrijfdatum: null,
      maximaleInschrijftijdEinddatum: '',
      inschrijvingGeldigTotEnMet: undefined,
    });
    // The whole record is missing this time, and no object with an empty date may take its place.
    sent.profiel.extraInschrijfduur = undefined;
    const { inschrijfgegevens, profiel } = mapZoekendeResponse(sent);
    expect(inschrijfgegevens).toMatchObject({ uitschrijfdatum: null, maximaleInschrijftijdEinddatum: '' });
    expect(inschrijfgegevens.inschrijvingGeldigTotEnMet).toBeUndefined();
    expect(profiel.extraInschrijfduur).toBeUndefined();
  });

  // Initials are used only when the first names are empty, and an empty or null infix leaves no
  // double space.
  it.each([
    [{ voornamen: 'Jan', voorletters: 'J.', tussenvoegsel: 'van', achternaam: 'Dijk' }, 'Jan van Dijk'],
    [{ voornamen: 'Jan', tussenvoegsel: '', achternaam: 'Dijk' }, 'Jan Dijk'],
    [{ voornamen: '', voorletters: 'J.P.', tussenvoegsel: null, achternaam: 'Dijk' }, 'J.P. Dijk'],
  ])('is called by the full name: %o', (person, name) => {
    expect(getFullName(person)).toBe(name);
  });

  // A block that names no corporations counts as one at all of them, whether the list is absent or
  // empty. One that names some holds only there.
  it.each([
    ['no block', null, false],
    ['a block without corporations', {}, true],
    ['a block with an empty list', { corporaties: [] }, true],
    ['a block at one corporation', { corporaties: [{ id: 3, naam: 'De Linde' }] }, false],
  ])('is blocked everywhere or not: %s', (_, blokkade, expected) => {
    // The block goes through the mapper first, so this also shows that null stays null: turned
    // into an empty record, it would count as a block everywhere.
    expect(isBlockedByAllCorporations(mapZoekendeResponse({ blokkade }))).toBe(expected);
  });

  // The columns are the status, then whether to act with a validated mandate and without one. A
  // mandate takes away the need for GESTART and HERINNERD_NIET_GEREAGEERD, makes no difference for
  // BEVESTIGD and HERINNERD_NIET_BETAALD, and HERINNERD or no status never asks for action.
  it.each<[Verlengstatus | null, boolean, boolean]>([
    [Verlengstatus.GESTART, false, true],
    [Verlengstatus.HERINNERD_NIET_GEREAGEERD, false, true],
    [Verlengstatus.BEVESTIGD, true, true],
    [Verlengstatus.HERINNERD_NIET_BETAALD, true, true],
    [Verlengstatus.HERINNERD, false, false],
    [null, false, false],
  ])(
    'must act on a renewal that is "%s": with a mandate %s, without one %s',
    (verlengstatus, with_, without) => {
      const needed = (gevalideerd: boolean) =>
        isVerlengActionNeeded({
          inschrijfgegevens: { verlengstatus },
          betaalgegevens: { doorlopendeMachtiging: { gevalideerd } },
        });
      expect([needed(true), needed(false)]).toEqual([with_, without]);
      // Missing payment details count the same as a mandate that isn't validated.
      expect(isVerlengActionNeeded({ inschrijfgegevens: { verlengstatus }, betaalgegevens: null })).toBe(
        without,
      );
    },
  );
});

describe('the current offer', () => {
  it('holds dwellings and collective adverts, and no projects', async () => {
    const { body } = await zoeker.search('/actueel-aanbod?locale=nl_NL', {});
    // Makes sure that the answer holds a project at all; otherwise the check below would pass
    // without anything being left out.
    expect(body.data.some(({ objectType }: { objectType: string }) => objectType === 'project')).toBe(true);
    const { data, _metadata } = mapActueelAanbodResponse(body);
    // The metadata stays as sent and isn't adjusted for the projects left out of `data`.
    expect(_metadata).toEqual(body._metadata);
    // Also keeps the next check from passing on an empty list, for which `every` is true.
    expect(data.filter(isVerzamelAdvertentie).length).toBeGreaterThan(0);
    expect(data.every((item) => isGewoneAdvertentie(item) || isVerzamelAdvertentie(item))).toBe(true);

    const offer = data.find(({ id }) => id === 101);
    expect(offer).toMatchObject({
      publicationDate: expect.any(Date),
      tuin: expect.any(Boolean),
      corporation: { name: expect.any(String), huurtoeslagTonen: true },
      model: { aantalReactiesTonen: ModelAantalReactiesTonen.JA, modelCategorie: { toonOpWebsite: true } },
      reactionData: { isPassend: false },
    });
  });

  it('has no adverts of a kind that is new to the app: they would open the dwelling of their number', () => {
    // The index serves as the id, so the expected [0, 2, 3] says that only "hofje", at 1, is
    // dropped. An advert without any kind, at 2, is kept.
    const data = ['object', 'hofje', undefined, 'verzameladvertentie'].map((objectType, id) => ({
      id,
      objectType,
    }));
    const ids = (offer: { data: { id: number }[] }) => offer.data.map(({ id }) => id);
    expect(ids(mapActueelAanbodResponse({ data }))).toEqual([0, 2, 3]);
    // The locations have to leave out the same kinds as the offer list.
    expect(ids(mapLocatiesResponse({ data }))).toEqual([0, 2, 3]);
  });

  it('reads what a dwelling leaves out as no', () => {
    const offer = mapOffer({ id: 1, closingDate: null, tuin: '0', balcony: 1 } as never);
    // No model was sent, so its number is NaN, which equals no value of the enum in a comparison.
    // The matcher does take NaN for equal to NaN.
    expect(offer).toMatchObject({
      closingDate: null,
      tuin: false,
      balcony: true,
      showEnergyCosts: false,
      corporation: { huurtoeslagTonen: false },
      model: { aantalReactiesTonen: Number.NaN, slaagkansTonen: false, einddatumTonen: false },
    });
    // A missing category stays missing; it isn't filled in with flags that are false.
    expect(offer.model.modelCategorie).toBeUndefined();
  });

  // Three outcomes here, unlike the flags above: what is neither yes nor no, such as 2 or nothing
  // at all, is null and not false.
  it.each([
    ['0', false],
    [1, true],
    [null, null],
    [2, null],
    [undefined, null],
  ])('tells of the rent allowance only what the service does: %j is %j', (huurtoeslagMogelijk, expected) => {
    expect(mapOffer({ huurtoeslagMogelijk } as never).huurtoeslagMogelijk).toBe(expected);
  });

  it('marks projects as such, whatever the service calls them', async () => {
    const { data } = mapProjectOffersResponse(
      (await zoeker.search('/project-aanbod', undefined, 'GET')).body,
    );
    // Without this, the check on every project would also pass for an empty answer.
    expect(data.length).toBeGreaterThan(0);
    expect(data.every(isProjectAanbod)).toBe(true);
    expect(data[0]).toMatchObject({
      newlyBuild: true,
      einddatumAanmelden: null,
      opleverdatum: expect.any(Date),
    });
  });
});

describe('a reaction', () => {
  it('has moments for dates, with and without an offer made', async () => {
    const { data } = mapReactiesResponse(await read('/reactie?zoekendeId=7&limit=100&page=0'));
    // If the answer held no reaction with an offer, this would be undefined and the match below
    // would fail, so the test can't pass unnoticed.
    const offered = data.find(({ toewijzing }) => toewijzing.huidigeAanbieding);
    expect(offered?.toewijzing.huidigeAanbieding).toMatchObject({
      reactie: { datum: expect.any(Date), meetdatum: expect.any(Date) },
      zoekende: { inschrijfdatum: expect.any(Date) },
      huurcontractGetekendDatum: null,
    });
    // Its offer has to be null itself, not a record with null dates.
    const other = data.find(({ toewijzing }) => !toewijzing.huidigeAanbieding);
    expect(other).toMatchObject({ datum: expect.any(Date), toewijzing: { huidigeAanbieding: null } });
  });

  // The status may come as plain text or in a record under `code`; both give the same text.
  it.each([['Aangeboden'], [{ code: 'Aangeboden' }]])('has a status, sent as %o', (status) => {
    expect(mapReactie({ toewijzing: { status } }).toewijzing.status).toBe('Aangeboden');
  });

  it('tells null for moments that are not known', () => {
    // The matches below tell null from undefined, so each date that wasn't sent must really be
    // present as null.
    const { toewijzing, persoonlijkeAanbiedinggegevens } = mapReactie({
      datum: '2026-01-01T12:00:00+01:00',
      toewijzing: { woning: {} },
      persoonlijkeAanbiedinggegevens: {},
    } as never);
    expect(toewijzing).toMatchObject({
      volgordeBepaaldOp: null,
      annuleerDatum: null,
      woning: { beschikbaarPerDatum: null },
    });
    expect(persoonlijkeAanbiedinggegevens).toMatchObject({
      peilingUitersteReactieDatum: null,
      peilingBezichtigingsdatum: null,
    });
  });
});

it('tells of a dwelling without a type as of a home', () => {
  // Runs the same dwelling through both mappers, since reactions and offers made each hold one and
  // must agree.
  const typeIn = (type: unknown) =>
    [mapReactie, mapAanbieding].map(
      (read) => read({ toewijzing: { woning: { type } } }).toewijzing.woning.type,
    );
  expect(typeIn(null)).toEqual([{ categorie: 'woning' }, { categorie: 'woning' }]);
  // Only a missing type is replaced. One that was sent keeps its category, even when that is null.
  expect(typeIn({ categorie: null })).toEqual([{ categorie: null }, { categorie: null }]);
});

describe('an offer made', () => {
  // Null has to survive, as it says that the presence isn't known, which is something else than a
  // no.
  it.each([
    [null, null],
    ['0', false],
    ['1', true],
  ])('reads the presence at its viewing: %j is %j', (aanwezigheid, expected) => {
    const sent = { bezichtiging: { datum: null, aanwezigheid }, toewijzing: { woning: {} } } as never;
    expect(mapAanbieding(sent).bezichtiging).toMatchObject({ datum: null, aanwezigheid: expected });
  });

  it('has moments for dates', async () => {
    const { data } = mapAanbiedingenResponse(await read('/aanbiedingen?zoekendeId=7&language=nl'));
    expect(data.find(({ id }) => id === 804)).toMatchObject({
      uitersteReactiedatum: expect.any(Date),
      toewijzing: { woning: { huidigeHuurder: { vertrekdatum: expect.any(Date) } } },
    });
  });
});

// In JavaScript "0" is a text that isn't empty and so counts as true; each flag must therefore
// pass through a reader before it is tested.
it('never takes the text "0" for a yes', () => {
  // One object with all three flags serves every mapper below, each of which is checked only on
  // the flag it reads.
  const no = { isZelfstandig: '0', kanReageren: '0', kanVerwijderdWorden: '0' };
  expect(mapOffer({ woningsoort: no, reactionData: no } as never)).toMatchObject({
    woningsoort: { isZelfstandig: false },
    reactionData: { kanReageren: false },
  });
  expect(mapToevoegenReactieValidatie({ mogelijkeReactie: no } as never).mogelijkeReactie.kanReageren).toBe(
    false,
  );
  expect(
    mapReactie({ ...no, toewijzing: { woning: {} }, persoonlijkeAanbiedinggegevens: {} } as never)
      .kanVerwijderdWorden,
  ).toBe(false);
});

// A null id becomes undefined, so a profile without an id looks the same whether null was sent or
// nothing.
it.each([
  ['12', 12],
  [null, undefined],
])('takes a search profile with the id %j for one with %j', (id, expected) => {
  expect(mapZoekprofiel({ id }).id).toBe(expected);
});

it('takes the first priority scheme, and null for none', () => {
  // The second, empty scheme is there to be ignored. The first has no conditions, which must give
  // an empty list.
  const sent = [{ type: 'urgentie', startdatum: '2026-01-01T00:00:00+01:00', einddatum: null }, {}];
  // Midnight at +01:00 is 23:00 UTC on the day before, hence the date in 2025.
  expect(mapVoorrangenResponse(sent as never)).toEqual({
    type: 'urgentie',
    startdatum: new Date('2025-12-31T23:00:00Z'),
    einddatum: null,
    voorwaarden: [],
  });
  expect(mapVoorrangenResponse([])).toBeNull();
});

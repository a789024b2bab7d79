/*
 * Checks the request that offerSearch builds, the facts about a home seeker sent along with it,
 * and the joining of result pages. Home seekers are made from minimal replies that pass through
 * the real mapper, so the tests also depend on how that treats absent members. Each test runs on a
 * fake clock, and those whose outcome depends on the date set it first. Search conditions are
 * mostly compared as pieces of JSON text, which leaves their order open.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { AanbodResponse, Advertentie } from '../records/advertentie';
import { mapZoekendeResponse } from '../records/zoekende';
import { joinPages } from './joinPages';
import { formatAanbodApiParameters } from './offerSearch';
import { mapZoekendeToWoningzoekende } from './woningzoekende';

const aanvrager = (geboortedatum: string) => ({
  persoonsgegevens: { geboortedatum },
  adres: { postcode: '1234AB', huisnummer: 1, land: { id: 1 } },
});
/**
 * The members of more come last, so they can add to the reply or replace its profile and
 * applicant. The birthday starts at Dutch midnight, which is still 29 February in UTC; the age
 * test needs that.
 */
const zoekende = (profiel = {}, more = {}) =>
  mapZoekendeResponse({ profiel, aanvrager1: aanvrager('2000-03-01T00:00:00+01:00'), ...more });

// void makes the hook return nothing, since Vitest treats a function returned from beforeEach as a
// cleanup step.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

describe('a search', () => {
  // Turning the conditions into text drops undefined values: without woningIds, the condition on
  // id becomes an empty object.
  const conditionsOf = (parameters: Parameters<typeof formatAanbodApiParameters>[0]) =>
    JSON.stringify(formatAanbodApiParameters(parameters).body['hidden-filters']);
  const unsuitable = '"woningen.length":{"$eq":0}';

  // Each row gives a name, the parameters, the pieces that must occur and those that must not.
  it.each([
    ['suitable offers only', { passend: true }, ['"reactionData.isPassend":{"$eq":"1"}'], [unsuitable]],
    [
      'unsuitable ones, with adverts that have no dwelling left',
      { passend: false },
      ['"$eq":"0"', unsuitable],
      [],
    ],
    ['both', {}, ['"isExtraAanbod":{"$eq":"0"}', '"isWoningruil":{"$eq":"0"}'], ['isPassend']],
    [
      'extra offers for those who may see them',
      { zoekende: zoekende({ heeftToegangTotExtraAanbod: true }) },
      [],
      ['isExtraAanbod'],
    ],
    [
      'home exchange',
      { woningruil: true, woningIds: [4] },
      ['"id":{"$in":[4]}', '"isWoningruil":{"$eq":"1"}'],
      [],
    ],
  ])('asks for %s', (_, parameters, present, absent) => {
    const conditions = conditionsOf(parameters);
    for (const part of present) expect(conditions).toContain(part);
    for (const part of absent) expect(conditions).not.toContain(part);
  });

  it('sends no facts about the home seeker for a home exchange', () => {
    expect(
      formatAanbodApiParameters({ zoekende: zoekende(), woningruil: true }).body.woningzoekende,
    ).toBeNull();
    // The same home seeker without woningruil does yield facts, so the null above comes from the
    // home exchange alone.
    expect(formatAanbodApiParameters({ zoekende: zoekende() }).body.woningzoekende).toMatchObject({
      heeftA2: false,
    });
  });

  it('sends what is left as parameters', () => {
    expect(
      formatAanbodApiParameters({ locale: 'en', limit: 0, page: 0, sort: '+city.name' }).searchParams,
    ).toEqual({
      locale: 'en_GB',
      limit: 0,
      page: 0,
      sort: '+city.name',
    });
    // The default replaces only an undefined limit, which is why the 0 above survives as a request
    // for counts.
    expect(formatAanbodApiParameters({}).searchParams.limit).toBe(1000);
  });

  it("asks for today's adverts, those that come later today as well", () => {
    // From 22:30 to midnight is 90 minutes. Months count from 0, so 4 is May.
    vi.setSystemTime(new Date(2026, 4, 5, 22, 30));
    const gepubliceerdOp = new Date(2026, 4, 5, 9);
    expect(formatAanbodApiParameters({ gepubliceerdOp }).searchParams).toMatchObject({
      publicatieInToekomst: 90,
    });
    // The offset depends on the time zone of the machine that runs the test, so the pattern
    // accepts Z as well as a numeric one.
    expect(conditionsOf({ gepubliceerdOp })).toMatch(
      /"publicationDate":\{"\$gte":"2026-05-05T00:00:00\.000(Z|[+-]\d\d:\d\d)"/,
    );
  });

  it('asks for the adverts of an earlier day only', () => {
    const { body, searchParams } = formatAanbodApiParameters({ gepubliceerdOp: new Date(2026, 4, 4, 9) });
    // Groups without $and count as empty, and of the others only the publication bounds are kept,
    // in their order.
    const published = body['hidden-filters'].$and.flatMap(({ $and = [] }: { $and?: object[] }) =>
      $and.flatMap((condition) => ('publicationDate' in condition ? [condition.publicationDate] : [])),
    );
    // The upper bound is one millisecond before the next day starts.
    expect(published).toEqual([
      { $gte: expect.stringContaining('2026-05-04T00:00:00.000') },
      { $lte: expect.stringContaining('2026-05-04T23:59:59.999') },
    ]);
    expect(searchParams).not.toHaveProperty('publicatieInToekomst');
  });
});

describe('the facts about a home seeker', () => {
  // One minute apart in UTC, yet on two Dutch days: 22:59 is 23:59 on 28 February, and 23:00 is
  // midnight on the birthday itself.
  it.each([
    ['2025-02-28T22:59:00Z', 24],
    ['2025-02-28T23:00:00Z', 25],
  ])('count the age in whole years by the Dutch calendar: %s', (now, age) => {
    vi.setSystemTime(now);
    expect(mapZoekendeToWoningzoekende(zoekende()).leeftijdA1).toBe(age);
  });

  // Only the latest year counts, and it must be the current year minus 2. In 2025 that is 2023, so
  // 2021 and 2023 match; in 2026 it would have to be 2024; and an income of 2024 hides the one of
  // 2023.
  it.each([
    ['2025-06-01', [2021, 2023], true],
    ['2026-06-01', [2021, 2023], false],
    ['2025-06-01', [2023, 2024], false],
  ])('look at the latest income of each person: %s, %j', (now, years, expected) => {
    vi.setSystemTime(now);
    const inkomens = years.map((jaar) => ({ persoonId: 1, jaar }));
    expect(mapZoekendeToWoningzoekende(zoekende(), inkomens).heeftEenTMin2Inkomen).toBe(expected);
  });

  it('name the corporations that block', () => {
    const facts = (blokkade: object | null) => mapZoekendeToWoningzoekende(zoekende({}, { blokkade }));
    expect(facts({ corporaties: [{ id: 3 }, { id: 4 }] })).toMatchObject({
      heeftBlokkade: true,
      blokkadeVoorCorporatieIds: '3,4',
    });
    // An empty list is still a block, one that holds everywhere, so there are no numbers to name.
    expect(facts({ corporaties: [] })).toMatchObject({
      heeftBlokkade: true,
      blokkadeVoorCorporatieIds: null,
    });
    expect(facts(null)).toMatchObject({ heeftBlokkade: false });
  });
});

it('makes one list of its pages: what a later one repeats keeps its place, as it is by now', () => {
  // The number ends up in _metadata, so comparing with page(1, ...) also shows that the joined
  // list takes its metadata from the last page.
  const page = (number: number, ...items: [id: number, titel: string][]) =>
    ({
      data: items.map(([id, titel]) => ({ id, titel })),
      _metadata: { page: number },
    }) as unknown as AanbodResponse<Advertentie>;
  const pages = [page(0, [1, 'a'], [2, 'b']), page(1, [2, 'nieuw'], [3, 'c'])];
  expect(joinPages(pages)).toEqual(page(1, [1, 'a'], [2, 'nieuw'], [3, 'c']));
  // Shares id 1 with the first advert but differs in objectType, so it has to stay a separate
  // item: three adverts and this one make 4.
  const collective = page(2, [1, 'verzameladvertentie']);
  collective.data[0]!.objectType = 'verzameladvertentie';
  expect(joinPages([...pages, collective]).data).toHaveLength(4);
});

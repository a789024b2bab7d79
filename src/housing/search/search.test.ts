/*
 * Checks the facts about a home seeker, the search request made by aanbodApiParameters, and the
 * adding of a further page to a list. Two home seekers are fetched once through the test client
 * and mapped, and all tests share them; a test that needs another situation spreads them into a
 * changed copy. Facts and requests go through JSON before they are compared, so the expectations
 * describe what is really sent, without undefined members. The clock is faked for each test, after
 * the fetching is done.
 */
import { endOfDay, formatISO, startOfDay } from 'date-fns';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { createTestClient } from '../../../services/testClient';
import type { Inkomen } from '../client/zoekendeEndpoints';
import { type Advertentie, DwellingTypeCategorie } from '../records/advertentie';
import { InschrijvingTypeCode, mapZoekendeResponse } from '../records/zoekende';
import { type AanbodApiParameters, formatAanbodApiParameters } from './aanbodApiParameters';
import { appendPage } from './mergePages';
import { mapZoekendeToWoningzoekende } from './woningzoekende';

const client = createTestClient();
/**
 * Logs in anew for each call, then maps the reply as the app does, so the tests work with real
 * Date values.
 */
const read = async (username: string, id: number) =>
  mapZoekendeResponse((await (await client.login(username)).housing(`/zoekende/${id}`)).body);
/**
 * The tests count on this one having no second applicant and a household of 2, and on samen having
 * a second applicant and access to the extra offer.
 */
const zoeker = await read('zoeker', 7);
const samen = await read('samen', 12);

beforeEach(() => {
  // Only Date is replaced; timers such as setTimeout keep running for real.
  vi.useFakeTimers({ toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
});

/** The facts as they leave the app. */
const factsOf = (...args: Parameters<typeof mapZoekendeToWoningzoekende>) =>
  JSON.parse(JSON.stringify(mapZoekendeToWoningzoekende(...args)));

describe('the facts of a home seeker', () => {
  // The first two moments lie one second apart, on either side of Dutch midnight before the 25th
  // birthday. The third is a leap day, on which someone born on 1 March 2000 is still 23.
  it.each([
    ['2025-02-28T22:59:59Z', 24],
    ['2025-02-28T23:00:00Z', 25],
    ['2024-02-29T12:00:00Z', 23],
  ])('hold the age by the Dutch calendar: at %s', (now, age) => {
    vi.setSystemTime(now);
    const persoonsgegevens = {
      ...zoeker.aanvrager1.persoonsgegevens,
      geboortedatum: new Date('2000-03-01T00:00:00+01:00'),
    };
    const aanvrager = { ...zoeker.aanvrager1, persoonsgegevens };
    // The same person fills both places, so one case checks both ages.
    const facts = factsOf({ ...zoeker, aanvrager1: aanvrager, aanvrager2: aanvrager });
    expect(facts).toMatchObject({ leeftijdA1: age, leeftijdA2: age, heeftA2: true });
  });

  // One income for each year given; undefined stands for an income whose year is not known.
  const persoon = (persoonId: number, ...jaren: (number | undefined)[]): Inkomen[] =>
    jaren.map((jaar) => ({ persoonId, jaar }));

  // The clock below stands at 00:30 on 1 January 2025 in the Netherlands, so two years ago is
  // 2023. Taking the year from UTC would give 2022 and fail the rows that expect true. The years
  // are compared for each person separately: the 2024 of person 1 does not hide the 2023 of person
  // 2.
  it.each([
    ['the latest year counts', persoon(1, 2021, 2023), true],
    ['a later income replaces it', persoon(1, 2024, 2023), false],
    ['one without a year replaces nothing', persoon(1, 2023, undefined), true],
    ['one person is enough', [...persoon(1, 2024), ...persoon(2, 2023)], true],
    ['nothing known', undefined, false],
  ])('know an income of two years ago: %s', (_, inkomens, expected) => {
    // In the Netherlands the year has already turned.
    vi.setSystemTime('2024-12-31T23:30:00Z');
    expect(factsOf(zoeker, inkomens).heeftEenTMin2Inkomen).toBe(expected);
  });

  const { STUDENT, RECHTSPERSOON, ACCOMODATE } = InschrijvingTypeCode;
  // A row names only the flags that become true. ACCOMODATE together with STUDENT does not set
  // isAlleenAccomodate, and neither does an empty list.
  it.each([
    [[], {}],
    [[ACCOMODATE], { isAlleenAccomodate: true }],
    [[ACCOMODATE, STUDENT], { isStudent: true }],
    [[RECHTSPERSOON], { isRechtspersoon: true }],
  ])('tell the kind of registration: %j', (codes, expected) => {
    const inschrijvingTypes = codes.map((code) => ({ code }));
    const inschrijfgegevens = { ...zoeker.inschrijfgegevens, inschrijvingTypes };
    // expected is spread after the three false values, so it overrides them, and each flag a row
    // leaves out is checked to be false.
    expect(factsOf({ ...zoeker, inschrijfgegevens })).toMatchObject({
      isAlleenAccomodate: false,
      isStudent: false,
      isRechtspersoon: false,
      ...expected,
      inschrijvingTypes: codes.map((inCode) => ({ inCode })),
    });
  });

  // A block without corporaties and one with an empty list give the same facts: blocked, with no
  // numbers to name.
  it.each([
    [null, false, null],
    [{ reden: {} }, true, null],
    [{ reden: {}, corporaties: [] }, true, null],
    [{ reden: {}, corporaties: [3, 5].map((id) => ({ id, naam: '' })) }, true, '3,5'],
  ])('tell a block: %j', (blokkade, heeftBlokkade, blokkadeVoorCorporatieIds) => {
    expect(factsOf({ ...zoeker, blokkade })).toMatchObject({ heeftBlokkade, blokkadeVoorCorporatieIds });
  });

  // Facts such as the age stay as null for a missing second applicant, while address members
  // vanish from the JSON altogether.
  it('leave out the address of a second applicant who is not there', () => {
    expect(factsOf(samen)).toMatchObject({ heeftA2: true, postcodeA2: expect.any(String) });
    const facts = factsOf(zoeker);
    expect(facts).toMatchObject({ heeftA2: false, leeftijdA2: null, genderIdA2: null });
    expect(facts).not.toHaveProperty('postcodeA2');
    expect(facts).not.toHaveProperty('landIdA2');
  });
});

describe('a search', () => {
  // The round trip through JSON removes undefined members, so the results can be compared with
  // toEqual as plain data.
  const format = (parameters: AanbodApiParameters) => {
    const { body, searchParams } = JSON.parse(JSON.stringify(formatAanbodApiParameters(parameters)));
    return { conditions: body['hidden-filters'].$and, body, searchParams };
  };
  // Without woningIds the $in is undefined and gets lost in the JSON, which leaves an empty
  // condition on id.
  const regular = {
    $and: [{ id: {} }, { isWoningruil: { $eq: '0' } }, { rentBuy: { $eq: 'Huur' } }],
  };
  const notExtra = { $and: [{ isExtraAanbod: { $eq: '0' } }] };
  const suitable = { 'reactionData.isPassend': { $eq: '1' } };
  const unsuitable = { 'reactionData.isPassend': { $eq: '0' } };
  const withoutDwellings = {
    $and: [{ objectType: { $eq: 'verzameladvertentie' } }, { 'woningen.length': { $eq: 0 } }],
  };

  // The lists are complete and in order: the regular condition comes first and notExtra last,
  // unless the home seeker has access to the extra offer.
  it.each([
    ['for anybody', {}, [regular, notExtra]],
    ['for what suits', { passend: true }, [regular, { $or: [suitable] }, notExtra]],
    ['for what does not', { passend: false }, [regular, { $or: [unsuitable, withoutDwellings] }, notExtra]],
    ['with access to the extra offer', { zoekende: samen }, [regular]],
    [
      'for a category and a collective advert',
      { woningTypeCategorie: DwellingTypeCategorie.WONING, verzamelAdvertentieId: 3 },
      [
        regular,
        { $and: [{ 'dwellingType.categorie': { $eq: 'woning' } }] },
        { $and: [{ verzameladvertentieID: { $eq: 3 } }] },
        notExtra,
      ],
    ],
    [
      'for home exchange',
      { woningruil: true, woningIds: [901] },
      [
        { $and: [{ id: { $in: [901] } }, { isWoningruil: { $eq: '1' } }, { rentBuy: { $eq: 'Huur' } }] },
        notExtra,
      ],
    ],
  ])('always applies its own conditions: %s', (_, parameters, conditions) => {
    expect(format(parameters).conditions).toEqual(conditions);
  });

  it('tells who asks, except for home exchange', () => {
    expect(format({ zoekende: zoeker }).body.woningzoekende).toMatchObject({ huishoudgrootte: 2 });
    expect(format({ zoekende: zoeker, woningruil: true }).body.woningzoekende).toBeNull();
    expect(format({}).body.woningzoekende).toBeNull();
  });

  // Whatever formatAanbodApiParameters does not take out by name passes on into the address. A new
  // personal parameter therefore has to be named there too, and this exact comparison shows what
  // is let through.
  it('keeps everything personal out of the address', () => {
    const filters = { 'city.id': { $eq: 100 } };
    const { body, searchParams } = format({
      locale: 'en',
      limit: 0,
      page: 0,
      sort: '+city.name',
      zoekende: zoeker,
      inkomens: [],
      passend: true,
      filters,
    });
    expect(searchParams).toEqual({ locale: 'en_GB', limit: 0, page: 0, sort: '+city.name' });
    expect(body.filters).toEqual(filters);
    // A language without an entry in the mapping yields no locale at all, and a missing limit
    // becomes 1000.
    expect(format({ locale: 'pl' }).searchParams).toEqual({ limit: 1000 });
  });

  it('for the news of a day also finds what goes online later today', () => {
    const now = new Date(2026, 0, 5, 22, 30);
    vi.setSystemTime(now);
    const news = (gepubliceerdOp: Date) => {
      const { conditions, searchParams } = format({ gepubliceerdOp });
      // Cuts off the regular condition at the start and notExtra at the end. What remains is the
      // publication condition, or nothing.
      const [condition] = conditions.slice(1, -1);
      const bounds = condition?.$and.map(({ publicationDate }: { publicationDate: object }) =>
        Object.entries(publicationDate).flat(),
      );
      return { bounds, minutes: searchParams.publicatieInToekomst };
    };
    // The day ends at 23:59:59.999, just short of 90 minutes away, and rounding up makes it 90.
    // formatISO writes no milliseconds, so they are put in before the offset.
    expect(news(now)).toEqual({
      bounds: [['$gte', formatISO(startOfDay(now)).replace(/(Z|[+-]\d\d:\d\d)$/, '.000$1')]],
      minutes: 90,
    });
    const earlier = new Date(2026, 0, 3, 8);
    const { bounds, minutes } = news(earlier);
    expect(minutes).toBeUndefined();
    // Compares moments instead of text, so the way the offset is written does not matter.
    expect(bounds.map(([operator, moment]: string[]) => [operator, Date.parse(moment!)])).toEqual([
      ['$gte', startOfDay(earlier).getTime()],
      ['$lte', endOfDay(earlier).getTime()],
    ]);
    // An invalid day is dropped before formatting, which would throw on it. Both members are then
    // undefined, and toEqual treats that as an empty object.
    expect(news(new Date('no date'))).toEqual({});
  });
});

// Advert 2 takes its new data in its old place. The collective advert with number 3 is a different
// one from object 3, so it is added at the end, after advert 4, and the list grows from three to
// five.
it('adds a page to the list without doubling what moved', () => {
  const advert = (id: number, street: string, objectType = 'object') =>
    ({ id, street, objectType }) as Advertentie;
  const list = [advert(1, 'old'), advert(2, 'old'), advert(3, 'old')];
  const page = [advert(4, 'new'), advert(2, 'new'), advert(3, 'new', 'verzameladvertentie')];
  expect(appendPage(list, page)).toEqual([list[0], page[1], list[2], page[0], page[2]]);
});

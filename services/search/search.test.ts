/*
 * Sends searches through a test client and compares the answers with known adverts. The helpers
 * build the request body: hidden filters, visible filters and the facts of a home seeker.
 * Suitability follows those facts and not the login, so one session can search on behalf of
 * several home seekers. The tests only read, which is why they can share a client and a fixed
 * clock.
 */
import { beforeAll, describe, expect, it, vi } from 'vitest';
import type { Filter } from '../query';
import { factsOf } from '../suitability';
import { createTestClient } from '../testClient';

// Some adverts are published at the end of the day: this one has hours to go.
vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-01-05T10:00:00+01:00') });

const { login, world } = createTestClient();
let session: Awaited<ReturnType<typeof login>>;
// Logging in once is enough, since the token serves the whole file while the clock stands still.
beforeAll(async () => {
  session = await login('zoeker');
});

/**
 * The path with no operator lets everything through. The flags are compared with '0' as text,
 * which also equals the number 0.
 */
const regular: Filter[] = [
  { id: {} },
  { isWoningruil: { $eq: '0' } },
  { rentBuy: { $eq: 'Huur' } },
  { isExtraAanbod: { $eq: '0' } },
];
const suitable: Filter = { $or: [{ 'reactionData.isPassend': { $eq: '1' } }] };
/**
 * Both bounds are included, so a rent of exactly 1500 still falls within 0 to 1500.
 */
const between = (path: string, low: number, high: number): Filter => ({
  $and: [{ [path]: { $gte: low } }, { [path]: { $lte: high } }],
});
/**
 * One amount within the bounds is enough. An amount that a record lacks fails its own branch
 * without spoiling the others.
 */
const rent = (low: number, high: number): Filter => ({
  $or: [
    between('reactionData.aangepasteNettoHuurprijs', low, high),
    { $or: [between('totaleHuurVan', low, high), between('totaleHuurTot', low, high)] },
  ],
});
/**
 * Also keeps out the projects listed among the current offer, whose category is "projectaanbod".
 */
const homes: Filter = { 'dwellingType.categorie': { $eq: 'woning' } };

/**
 * A null userId passes null as the facts, which is a search without a home seeker. Filters left
 * undefined let everything through.
 */
const body = (userId: number | null, hidden: Filter[], filters?: Filter) => ({
  'hidden-filters': { $and: hidden },
  filters,
  woningzoekende: userId && factsOf(world.records.zoekenden.get(userId)!),
});

const idsOf = ({ body }: { body: { data: { id: number }[] } }) => body.data.map(({ id }) => id);

describe('the current offer', () => {
  const start = body(7, [...regular, suitable], { $and: [homes, rent(0, 1500)] });

  it('comes in pages that hold every suitable advert once', async () => {
    // The "%2B" is an encoded "+", for ascending order. Many adverts can share a city, so the
    // pages fit together only because ties are settled by id.
    const pages = await Promise.all(
      [0, 1, 2, 3].map((page) =>
        session.search(`/actueel-aanbod?limit=20&page=${page}&sort=%2Bcity.name`, start),
      ),
    );
    // The 46 adverts fill two pages of 20 and leave 6. Page 3 would start at index 60, so it is
    // empty but still reports the totals.
    expect(pages.map((page) => idsOf(page).length)).toEqual([20, 20, 6, 0]);
    expect(pages[3]!.body._metadata).toMatchObject({ total_search_count: 46, page: 3, page_count: 3 });
    // A set drops duplicates, so a size of 46 shows that no advert appears on two pages.
    expect(new Set(pages.flatMap(idsOf)).size).toBe(46);
  });

  it('counts what the filters leave out', async () => {
    // A limit of 0 asks for the counts alone. No city has id 999, so the search count drops to 0,
    // while the total still covers what the hidden filters admit.
    const { body: found } = await session.search(
      '/actueel-aanbod?limit=0&page=0',
      body(7, [...regular, suitable], { 'city.id': { $eq: 999 } }),
    );
    expect(found.data).toEqual([]);
    expect(found._metadata).toMatchObject({ total_search_count: 0, page_count: 0 });
    expect(found._metadata.total_count).toBeGreaterThan(46);
  });

  // Each row gives a title, home seeker, hidden filters, visible filters, extra query and the
  // expected ids. Without a sort key the answer is ordered by id, so the ids must be listed in
  // rising order. The last row looks 1440 minutes ahead, which is one day, and its hidden filter
  // drops what was published before the fixed time.
  it.each<[string, number | null, Filter[], Filter | undefined, string, number[]]>([
    [
      'unsuitable: too high an income, too young, nothing left',
      7,
      [
        ...regular,
        {
          $or: [
            { 'reactionData.isPassend': { $eq: '0' } },
            { $and: [{ objectType: { $eq: 'verzameladvertentie' } }, { 'woningen.length': { $eq: 0 } }] },
          ],
        },
      ],
      undefined,
      '',
      [147, 148, 302],
    ],
    ['rents above the bounds', 7, [...regular, suitable], { $and: [homes, rent(1501, 9999)] }, '', [146]],
    [
      'business premises',
      7,
      [...regular, suitable, { 'dwellingType.categorie': { $eq: 'bedrijfsruimte' } }],
      undefined,
      '',
      [211, 212, 213],
    ],
    [
      'home exchange',
      null,
      [
        { isWoningruil: { $eq: '1' } },
        { 'reactionData.isPassend': { $eq: '0' } },
        { id: { $in: [901, 902] } },
      ],
      undefined,
      '',
      [901, 902],
    ],
    ['extra offer', 12, [{ isExtraAanbod: { $eq: 1 } }, suitable], undefined, '', [150]],
    ['blocked everywhere', 9, [...regular, suitable, homes], undefined, '', []],
    [
      'published later today',
      7,
      [...regular, { publicationDate: { $gte: new Date().toISOString() } }],
      undefined,
      '&publicatieInToekomst=1440',
      [149],
    ],
  ])('%s', async (_, userId, hidden, filters, query, expected) => {
    const found = await session.search(`/actueel-aanbod?locale=nl_NL${query}`, body(userId, hidden, filters));
    expect(idsOf(found)).toEqual(expected);
  });

  it('shows what suits a home seeker blocked at two landlords', async () => {
    const { body: found } = await session.search('/woning', body(10, [...regular, suitable]));
    // The set folds many offers into their distinct landlords, so the result says that only
    // landlord 4 remains.
    const landlords = found.data.map((offer: { corporation: { id: number } }) => offer.corporation.id);
    expect(new Set(landlords)).toEqual(new Set([4]));
  });
});

it('finds the dwellings of a collective advert', async () => {
  // The wanted id is text, yet it matches the numeric one. With no suitability filter, the
  // unsuitable dwellings stay in the answer.
  const found = await session.search('/woning', body(7, [{ verzameladvertentieID: { $eq: '301' } }]));
  expect(
    found.body.data.map((offer: { reactionData: { isPassend: string } }) => offer.reactionData.isPassend),
  ).toEqual(['1', '1', '1', '1', '0', '0']);
});

it('gives places of adverts without projects', async () => {
  const { body: found } = await session.search(
    '/locaties?limit=1000',
    body(7, [...regular, suitable, homes]),
  );
  // An advert without coordinates is still listed, with null. The exact comparison below also
  // shows that a place carries four fields and nothing else of the advert.
  expect(found.data.find(({ id }: { id: number }) => id === 110)).toMatchObject({ latitude: null });
  expect(found.data.find(({ id }: { id: number }) => id === 301)).toEqual({
    id: 301,
    latitude: 52.155,
    longitude: 5.334,
    objectType: 'verzameladvertentie',
  });
});

// Looking up by id skips the publication and closing checks of a search, so these adverts are
// found. Without facts of a home seeker they count as unsuitable.
it.each([
  ['closed', 601],
  ['unpublished', 151],
  ['for sale', 501],
])('gives an advert that is %s by its id', async (_, id) => {
  const { status, body: offer } = await session.search(`/woning/${id}?locale=en_GB`, {
    woningzoekende: null,
  });
  expect(status).toBe(200);
  expect(offer).toMatchObject({ id, reactionData: { isPassend: '0', kanReageren: false } });
});

it('names things in the asked language', async () => {
  // Asks for one dwelling three times, so the differences come from the locale alone.
  const types = await Promise.all(
    ['nl_NL', 'en_GB', 'de_DE'].map(async (locale) => {
      const { body: offer } = await session.search(`/woning/211?locale=${locale}`, { woningzoekende: null });
      return offer.dwellingType.localizedName;
    }),
  );
  expect(types).toEqual(['Winkelruimte', 'Shop', 'Ladenlokal']);
});

// The German names must be filled in before sorting; otherwise the order would follow another
// language.
it('sorts by the names in the asked language', async () => {
  const search = body(7, [...regular, homes]);
  const { body: found } = await session.search(
    '/actueel-aanbod?locale=de_DE&sort=%2BdwellingType.localizedName',
    search,
  );
  const names = found.data.map((offer: { dwellingType: { localizedName: string } }) => {
    return offer.dwellingType.localizedName;
  });
  expect([names[0], names.at(-1)]).toEqual(['Einfamilienhaus', 'Wohnung']);
});

// With 25 projects, page 2 at ten a page starts at index 20 and holds the last five. Descending
// order puts the names nearest the start of the alphabet there.
it('lists projects in the asked order', async () => {
  const { body: found } = await session.search(
    '/project-aanbod?limit=10&page=2&sort=-naam',
    undefined,
    'GET',
  );
  expect(found._metadata).toEqual({ total_count: 25, total_search_count: 25, page: 2, page_count: 3 });
  expect(found.data.map(({ naam }: { naam: string }) => naam)).toEqual([
    'De Kweektuin',
    'De Graanschuur',
    'De Brink',
    'De Boomgaard',
    'Avondrood',
  ]);
});

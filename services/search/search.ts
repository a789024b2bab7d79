/*
 * Runs each search as a pipeline: build a pool of adverts assessed for the given facts, drop what
 * is not on offer, apply the filters, then localize, sort and cut out a page. The search routes
 * differ in their pool, and the routes by id skip the filtering. Facts arrive in the request body,
 * so assessments are made anew per request and nothing is stored here. A token check runs before
 * the routes.
 */
import { Hono } from 'hono';
import { localize } from '../data/language';
import type { Project } from '../data/types';
import { type Filter, matches, paginate, sortBy } from '../query';
import { assess, assessCollective, type Facts, isClosed } from '../suitability';
import { atEitherAddress, type World } from '../world';

interface SearchBody {
  'hidden-filters'?: Filter;
  filters?: Filter;
  woningzoekende?: Facts | null;
}

type Query = Record<string, string>;

/**
 * The fields that search itself reads; filters may follow paths to others.
 */
interface Listed {
  id: number;
  publicationDate: string;
  closingDate: string | null;
}

/** The current offer also lists a few projects, which carry what searches ask of a dwelling. */
const asListedProject = (project: Project) => ({
  ...project,
  rentBuy: 'Huur',
  isWoningruil: 0,
  isExtraAanbod: 0,
  dwellingType: { id: 40, categorie: 'projectaanbod', localizedName: 'Project' },
  reactionData: { isPassend: '1', aangepasteTotaleHuurprijs: project.minimumTotalRent },
});

/** Sorts by a key such as "+city.name"; an address turns the "+" into a blank. */
const sorted = <T extends { id: number }>(records: T[], sort = '+id') =>
  sortBy(records, sort.replace(/^[+\- ]/, ''), sort.startsWith('-') ? 'desc' : 'asc');

/** Whatever the client asks for. */
const MOST_PER_PAGE = 100;

const answer = (
  found: { id: number }[],
  total: number,
  { sort, page = '0', limit = '1000', locale }: Query,
) => {
  // Localizing comes before sorting, so that a key such as dwellingType.localizedName orders by
  // the names shown. Paging comes last. The default limit of 1000 is cut to 100, and the page
  // count uses the cut value: 250 records make 3 pages.
  const { data, pageCount } = paginate(
    sorted(localize(found, locale), sort),
    Number(page),
    Math.min(Number(limit), MOST_PER_PAGE),
  );
  return {
    data,
    _metadata: {
      total_count: total,
      total_search_count: found.length,
      page: Number(page),
      page_count: pageCount,
    },
  };
};

/**
 * Returns two counts: the total after dates and hidden filters, and the found number after the
 * visible filters as well. A client can thus tell how many adverts its own filters removed.
 */
const search = (pool: Listed[], body: SearchBody, query: Query) => {
  const now = Date.now();
  // The query gives minutes and the clock milliseconds: 1440 looks 86,400,000 ms ahead, one day.
  // When absent it adds 0, so later adverts stay out.
  const publishedBefore = now + Number(query.publicatieInToekomst ?? 0) * 60_000;
  const offered = pool.filter(
    (advert) =>
      Date.parse(advert.publicationDate) <= publishedBefore &&
      !isClosed(advert, now) &&
      matches(advert, body['hidden-filters']),
  );
  const found = offered.filter((advert) => matches(advert, body.filters));
  return answer(found, offered.length, query);
};

/** The offer search service: adverts as they suit the home seeker whose facts come with the search. */
export const createSearch = (world: World) => {
  // Unpublished dwellings are dropped here, before any filter, and so count in no total.
  const dwellings = (facts: Facts | null) =>
    [...world.records.woningen.values()]
      .filter(({ isGepubliceerd }) => isGepubliceerd)
      .map((offer) => assess(offer, facts, Date.now()));

  // A dwelling that belongs to a collective advert is left out, because the collective advert
  // represents it. Listing both would offer the same home twice.
  const adverts = (facts: Facts | null) => [
    ...dwellings(facts).filter(({ verzameladvertentieID }) => verzameladvertentieID === null),
    ...[...world.records.verzameladvertenties.values()].map((advert) =>
      assessCollective(advert, world.records.woningen, facts),
    ),
  ];

  // A Map keeps insertion order, so these are the first two projects added.
  const listedProjects = () => [...world.records.projecten.values()].slice(0, 2).map(asListedProject);

  const app = new Hono();

  // Has to be registered before the routes: Hono runs handlers in order, and a route placed above
  // it would answer without a token.
  app.use(async (c, next) =>
    world.tokens.verify(c.req.header('authorization')) ? next() : c.json({ message: 'Token expired.' }, 401),
  );

  app.post('/actueel-aanbod', async (c) => {
    const body = await c.req.json<SearchBody>();
    const pool = [...adverts(body.woningzoekende ?? null), ...listedProjects()];
    return c.json(search(pool, body, c.req.query()));
  });

  // Searches single dwellings, including those of collective advert, so a filter on
  // verzameladvertentieID can list its homes.
  app.post('/woning', async (c) => {
    const body = await c.req.json<SearchBody>();
    return c.json(search(dwellings(body.woningzoekende ?? null), body, c.req.query()));
  });

  app.post('/locaties', async (c) => {
    const body = await c.req.json<SearchBody>();
    const { data, _metadata } = search(adverts(body.woningzoekende ?? null), body, c.req.query());
    // The cast restores the advert type, since answer declares its records as having just an id.
    // It holds because this pool has no projects.
    const places = (data as ReturnType<typeof adverts>).map(({ id, latitude, longitude, objectType }) => ({
      id,
      latitude,
      longitude,
      objectType,
    }));
    return c.json({ data: places, _metadata });
  });

  app.post('/woning/:id', async (c) => {
    // An id that is not a number becomes NaN, which matches no key and so gives a 404.
    const offer = world.records.woningen.get(Number(c.req.param('id')));
    if (!offer) return c.json({ message: 'Not found.' }, 404);
    const { woningzoekende } = await c.req.json<SearchBody>();
    return c.json(localize(assess(offer, woningzoekende ?? null, Date.now()), c.req.query('locale')));
  });

  app.post('/verzameladvertentie/:id', (c) => {
    const advert = world.records.verzameladvertenties.get(Number(c.req.param('id')));
    if (!advert) return c.json({ message: 'Not found.' }, 404);
    // Assesses without a home seeker, and the request body is not read.
    const answered = assessCollective(advert, world.records.woningen, null);
    return c.json(localize(answered, c.req.query('locale')));
  });

  app.get('/project-aanbod', (c) => {
    const projects = [...world.records.projecten.values()];
    // Nothing is filtered, so both counts are the number of projects.
    return c.json(answer(projects, projects.length, c.req.query()));
  });

  app.post('/project/:id', (c) => {
    const project = world.records.projecten.get(Number(c.req.param('id')));
    if (!project) return c.json({ message: 'Not found.' }, 404);
    // Takes the language from a header, unlike the routes above, which read the locale from the
    // query.
    return c.json(localize(project, c.req.header('accept-language')));
  });

  return atEitherAddress(app);
};

/*
 * Runs the housing endpoints through a real store and session against a back end within the
 * process, and checks both the requests that go out and the answers that the cache holds
 * afterwards. Each test starts with a new back end, new storage and a new store, logged in as
 * 'zoeker', all kept in the variables of this module. Faults are planted before the request that
 * should meet them. Timeouts are faked, so a test that waits for retries first dispatches, then
 * runs the timers and only then awaits the answer.
 */
import type { WithSlice } from '@reduxjs/toolkit';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { type EnvironmentConfig, setEnvironmentConfig } from '@/app/config/config';
import { historyRef } from '@/app/navigation/historyRef';
import { simulateShell } from '@/app/platform/shell';
import { simulatedSecureStore } from '@/app/platform/simulatedSecureStore';
import { observeFailures } from '@/app/request/fetchInterceptor';
import { Translatable } from '@/app/request/translatable';
import { SessionService } from '@/app/session/sessionService';
import { userSetTokens } from '@/app/session/userSlice';
import { setValidSession } from '@/app/store/sections/session';
import { type AppStore, configureAppStore, type RootState } from '@/app/store/store';
import { DEMO_PASSWORD } from '../../../services/data/people';
import { createTestClient } from '../../../services/testClient';
import { AanbiedingTypeNaam } from '../records/aanbieding';
import { DwellingTypeCategorie, isVerzamelAdvertentie } from '../records/advertentie';
import { type Reactie, ReactionType } from '../records/reactie';
import { switchToZoekende } from '../switchToZoekende';
import { aanbiedingEndpoints } from './aanbiedingEndpoints';
import { apiSlice } from './apiSlice';
import { authApiSlice } from './authApiSlice';
import { documentEndpoints, getFileName } from './documentEndpoints';
import { offerEndpoints } from './offerEndpoints';
import { reactieEndpoints } from './reactieEndpoints';
import { woningEndpoints } from './woningEndpoints';
import { writeAnswer, writePlaced, writeWithdrawn } from './writeOutcome';
import { zoekendeEndpoints } from './zoekendeEndpoints';
import { zoekprofielEndpoints } from './zoekprofielEndpoints';

/**
 * Query values are lists because a name can occur more than once: two types arrive as 'types[]':
 * ['actief', 'inbehandeling'].
 */
interface LoggedRequest {
  method: string;
  path: string;
  query: Record<string, string[]>;
  headers: Record<string, string>;
  body: unknown;
}

let store: AppStore;
let services: ReturnType<typeof createTestClient>;
let visited: string[];
let location: { pathname: string };

const { getZoekende, getAccount } = zoekendeEndpoints.endpoints;
const zoekende = (zoekendeId = 7, language = 'nl') => getZoekende.initiate({ zoekendeId, language });

/**
 * The selectors of the endpoints need the api's part of the state, which the cast adds to the
 * type.
 */
const state = () => store.getState() as RootState & WithSlice<typeof apiSlice>;

/**
 * Goes to the back end directly instead of through fetch. Reading the log adds nothing to it,
 * which the tests that compare its length before and after rely on.
 */
const requests = async (): Promise<LoggedRequest[]> => {
  const response = await services.app.request('http://127.0.0.1:4100/__standin/requests');
  return (await response.json()) as LoggedRequest[];
};
const lastRequest = async () => (await requests()).at(-1)!;
/**
 * The fault strikes as many requests as times says, after which the path answers normally again. A
 * test of retries therefore has to plant enough of them to outlast the attempts.
 */
const fail = (path: string, status: number, body: unknown, times = 1) =>
  services.control('fault', { path, status, body, times });

/**
 * Gets the tokens straight from the back end, not through the login endpoint. They must be in the
 * store before the session is activated, as that call is given none.
 */
const logIn = async (username: string) => {
  const { body } = await services.grant({ grant_type: 'password', username, password: DEMO_PASSWORD });
  store.dispatch(userSetTokens(body.access_token, body.refresh_token));
  await SessionService.activateSession();
};

beforeEach(async () => {
  // Only these two are faked. Dates and promises go on as usual, so requests without a retry need
  // no help from the test.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  services = createTestClient();
  // A new map for each storage and each test keeps saved values from leaking into the next one.
  for (const name of ['localStorage', 'sessionStorage']) {
    const saved = new Map<string, string>();
    vi.stubGlobal(name, {
      getItem: (key: string) => saved.get(key) ?? null,
      setItem: (key: string, text: string) => saved.set(key, text),
    });
  }
  // Reads services at the time of the call, so a test that puts another client in that variable is
  // served by the new one without a new stub.
  vi.stubGlobal('fetch', async (request: Request) => services.app.fetch(request));
  location = { pathname: '/offers' };
  visited = [];
  vi.spyOn(historyRef, 'current', 'get').mockReturnValue({
    location,
    // Moves the location along as real navigation would, so code that looks where the user is sees
    // the page just pushed.
    push: (path: string) => {
      visited.push(path);
      location.pathname = path;
    },
  } as never);
  // The configured addresses come from the back end itself, so that the paths the endpoints build
  // are ones it answers.
  const { portal, housing, search } = services.world.addresses;
  setEnvironmentConfig({
    endpoint: portal,
    qabEndpoint: `${housing}/api`,
    apiEndpoint: `${search}/api`,
  } as EnvironmentConfig);
  simulateShell({ platform: 'web', plugins: { SecureStoragePlugin: simulatedSecureStore().plugin } });
  for (const method of ['error', 'log'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  store = configureAppStore();
  // The session service must know the store before the login, which activates the session without
  // naming a store.
  SessionService.init(store);
  await logIn('zoeker');
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  simulateShell();
});

describe('the headers', () => {
  it('carry the language of a query that asks for one, and of every mutation', async () => {
    await store.dispatch(zoekende(7, 'en'));
    expect((await lastRequest()).headers).toMatchObject({
      'accept-language': 'en_GB',
      authorization: `Bearer ${store.getState().user.token}`,
      'content-type': 'application/json; charset=utf-8',
    });
    // No header goes out for 'pl', nor for a query that takes no language. The mutation below
    // takes none either, yet it carries one.
    await store.dispatch(zoekende(7, 'pl'));
    expect((await lastRequest()).headers).not.toHaveProperty('accept-language');
    await store.dispatch(getAccount.initiate({ zoekendeId: 7 }));
    expect((await lastRequest()).headers).not.toHaveProperty('accept-language');
    await store.dispatch(zoekprofielEndpoints.endpoints.updateZoekprofiel.initiate({ zoekendeId: 7 }));
    expect((await lastRequest()).headers['accept-language']).toBe('nl_NL');
  });

  // The header takes a plain number on the web only. An id with a line break cannot be a header
  // value, so the request goes out without the header instead of failing.
  it.each([
    ['web', '42', 'zoekende:42'],
    ['web', '42\nX-Other: 1', undefined],
    ['android', '42', undefined],
  ] as const)('name the home seeker that staff look along with: on %s, %j', async (platform, id, header) => {
    simulateShell({ platform, plugins: { SecureStoragePlugin: simulatedSecureStore().plugin } });
    // The function gives a pair: the id in use comes first, the way to set it second.
    switchToZoekende()[1](id);
    await store.dispatch(getAccount.initiate({ zoekendeId: 7 }));
    expect((await lastRequest()).headers['x-switch-user']).toBe(header);
  });
});

describe('a failing request', () => {
  // The first error code wins over the message and is put in lower case behind 'error_'; later
  // codes do not count. Without a code the message is the key, in lower case too. With neither,
  // the body is passed on as it came.
  it.each([
    [
      { errors: [{ code: 'WINKEL-REACTIE-TEVEEL' }, { code: 'X' }], message: 'No' },
      'error_winkel-reactie-teveel',
    ],
    [{ errors: [], message: 'Not Allowed' }, 'not allowed'],
    [{ errors: [{}] }, undefined],
    [{}, undefined],
  ])('tells the user why: %j', async (body, key) => {
    // Planted once, so a second attempt would succeed and the error expected below would be
    // missing. A 422 is thus also shown not to be retried.
    await fail('/v1/reactie', 422, body);
    const reactie = { zoekendeId: 7, toewijzingId: 7101, motivatie: null, offerId: 101 };
    const { error } = await store.dispatch(reactieEndpoints.endpoints.reactieToevoegen.initiate(reactie));
    expect(error).toEqual({
      status: 422,
      data: key ? { ...body, translatable: new Translatable(key) } : body,
    });
  });

  // Six attempts are the first one and five retries. A refusal would be the same the next time, so
  // it is asked once.
  it.each([
    ['a failing server', 500, 6],
    ['a refusal', 403, 1],
  ])('is tried again where that may help: %s', async (_, status, attempts) => {
    // Ten faults are more than the six attempts use up, so the request cannot succeed by running
    // out of them.
    await fail('/v1/zoekende/7', status, { message: 'No' }, 10);
    const answer = store.dispatch(zoekende());
    await vi.runAllTimersAsync();
    expect(await answer).toMatchObject({ error: { status } });
    expect((await requests()).filter(({ path }) => path === '/api/v1/zoekende/7')).toHaveLength(attempts);
  });

  it('gets one new token for all that lack one', async () => {
    const { refreshToken } = store.getState().user;
    // Both requests below start with this token and find it of no use at the same moment. If each
    // refreshed for itself, the log would hold two refreshes instead of one.
    store.dispatch(userSetTokens('expired', refreshToken));
    await SessionService.activateSession();
    const answers = await Promise.all([
      store.dispatch(zoekende()),
      store.dispatch(getAccount.initiate({ zoekendeId: 7 })),
    ]);
    expect(answers).toMatchObject([{ data: { id: 7 } }, { data: { username: 'zoeker' } }]);
    // Requests without a body are logged with null, hence the optional access.
    const refreshes = (await requests()).filter(
      ({ body }) => (body as { grant_type?: string } | null)?.grant_type === 'refresh_token',
    );
    expect(refreshes).toMatchObject([{ body: { client_id: 'tqe', refresh_token: refreshToken } }]);
    expect(visited).toEqual([]);
  });

  // Two requests fail for the same reason, but the page is pushed once. The user is not being
  // logged out either: the session stays, only the registration is over.
  it('leads to the page about it when the registration has ended', async () => {
    await logIn('beeindigd');
    expect(await store.dispatch(zoekende(15))).toMatchObject({ error: { status: 401 } });
    await store.dispatch(getAccount.initiate({ zoekendeId: 15 }));
    expect(visited).toEqual(['/inschrijving-verlopen']);
    expect(store.getState().user.isLoggingOut).toBe(false);
  });

  it('is reported once given up, and only while there is nothing to show', async () => {
    const reported: number[] = [];
    const stop = observeFailures(({ status }) => reported.push(status));
    const ask = async (language: string) => {
      // Without forceRefetch the second question in 'nl' would be answered from the cache and
      // never meet its faults.
      const request = getZoekende.initiate({ zoekendeId: 7, language }, { forceRefetch: true });
      const answer = store.dispatch(request);
      await vi.runAllTimersAsync();
      return answer;
    };
    // Two faults leave the third attempt to succeed, so nothing is given up and nothing reported.
    await fail('/v1/zoekende/7', 503, {}, 2);
    expect(await ask('nl')).toMatchObject({ data: { id: 7 } });
    // Six faults use up all attempts, but the answer in 'nl' from before is still held and can be
    // shown, so this failure stays unreported.
    await fail('/v1/zoekende/7', 503, {}, 6);
    expect(await ask('nl')).toMatchObject({ error: { status: 503 }, data: { id: 7 } });
    expect(reported).toEqual([]);
    await fail('/v1/zoekende/7', 503, {}, 6);
    // The language is part of the cache key, so 'en' has no earlier answer to fall back on. This
    // is the one failure that is reported.
    expect(await ask('en')).toMatchObject({ error: { status: 503 } });
    expect(reported).toEqual([503]);
    stop();
  });

  it('is also an answer that lacks what its readers need', async () => {
    // The status is 200 in both cases; it is the content that makes the error. A home seeker needs
    // an id, and a list has to be there, even if empty.
    await fail('/v1/zoekende/7', 200, { id: null });
    expect(await store.dispatch(zoekende())).toMatchObject({ error: { status: 'CUSTOM_ERROR' } });
    const { getInkomens } = zoekendeEndpoints.endpoints;
    await fail('/v1/zoekende/7/inkomen', 200, null);
    const inkomens = getInkomens.initiate({ zoekendeId: 7, language: 'nl' });
    expect(await store.dispatch(inkomens)).toMatchObject({ error: { status: 'CUSTOM_ERROR' } });
  });

  // The request ends in an error of the client's own, and the log is no longer than before:
  // nothing reached the back end.
  it('is not sent without a session', async () => {
    store.dispatch(setValidSession(false));
    const before = (await requests()).length;
    expect(await store.dispatch(zoekende())).toMatchObject({ error: { status: 'CUSTOM_ERROR' } });
    expect(await requests()).toHaveLength(before);
  });
});

describe('reactions', () => {
  const { getReacties, reactieToevoegen, reactieVerwijderen, valideerReactieToevoegen } =
    reactieEndpoints.endpoints;

  it('are asked for by list, page, order and address', async () => {
    const params = {
      types: [ReactionType.ACTIVE, ReactionType.IN_TREATMENT],
      search: 'Oude Laan & co',
    };
    await store.dispatch(getReacties.initiate({ zoekendeId: 7, language: 'nl', params }));
    // Page and limit are filled in when not given, with pages counted from 0. A sort that was not
    // asked for is left out altogether, and the & in the search text arrives as part of the
    // address.
    expect((await lastRequest()).query).toEqual({
      zoekendeId: ['7'],
      limit: ['10'],
      page: ['0'],
      'types[]': ['actief', 'inbehandeling'],
      adres: ['Oude Laan & co'],
    });
    const sorted = { sort: 'datum', direction: 'desc', page: 2, limit: 50 } as const;
    const { data } = await store.dispatch(
      getReacties.initiate({ zoekendeId: 7, language: 'nl', params: sorted }),
    );
    expect((await lastRequest()).query).toMatchObject({ sort: ['datum'], direction: ['desc'] });
    expect(data?._metadata.page.page).toBe(2);
  });

  it('change the verdict on the next one', async () => {
    const toewijzing = { zoekendeId: 7, toewijzingId: 7101 };
    const verdict = valideerReactieToevoegen.initiate({ ...toewijzing, language: 'nl' });
    const kanReageren = () =>
      valideerReactieToevoegen.select({ ...toewijzing, language: 'nl' })(state()).data?.mogelijkeReactie
        .kanReageren;
    // The query stays subscribed after this. That is what makes a change fetch it again: an answer
    // without subscribers would be dropped from the cache, and the polls below would see
    // undefined.
    await store.dispatch(verdict);
    expect(kanReageren()).toBe(true);
    const placed = await store
      .dispatch(reactieToevoegen.initiate({ ...toewijzing, motivatie: null, offerId: 101 }))
      .unwrap();
    // The mutation is done before the new verdict is in, so the test has to poll. The verdict goes
    // from true to false when the reaction is placed, and back to true when it is withdrawn.
    await expect.poll(() => kanReageren()).toBe(false);
    await store.dispatch(reactieVerwijderen.initiate({ reactieId: placed.id, offerId: 101 })).unwrap();
    await expect.poll(() => kanReageren()).toBe(true);
  });
});

describe('after a change', () => {
  const { getReactie, getReacties, reactieToevoegen, valideerReactieToevoegen } = reactieEndpoints.endpoints;
  const { getAanbieding, getAanbiedingen } = aanbiedingEndpoints.endpoints;
  const list = { zoekendeId: 7, language: 'nl' };
  const toewijzing = { zoekendeId: 7, toewijzingId: 7101 };
  const react = () =>
    store.dispatch(reactieToevoegen.initiate({ ...toewijzing, motivatie: null, offerId: 101 })).unwrap();
  const listed = () =>
    getReacties
      .select(list)(state())
      .data?.data.map(({ id }) => id);

  it('an answer from before it is asked for again', async () => {
    let release: (() => void) | undefined;
    vi.stubGlobal('fetch', async (request: Request) => {
      const response = await services.app.fetch(request);
      // Holds back the first GET only, after the back end has made its answer, which therefore
      // cannot contain the reaction. The POST passes, and so do later GETs, since release is set
      // by then.
      if (request.method === 'GET' && !release) await new Promise<void>((resolve) => (release = resolve));
      return response;
    });
    const answer = store.dispatch(getReacties.initiate(list)).unwrap();
    // The old answer must exist before the reaction is placed. Otherwise the list might hold the
    // reaction anyway and the test would prove nothing.
    await expect.poll(() => release).toBeDefined();
    const { id } = await react();
    release?.();
    expect((await answer).data.map((reactie) => reactie.id)).toContain(id);
  });

  it('a verdict from before it counts no more, also when no new one comes', async () => {
    const query = { ...toewijzing, language: 'nl' };
    const verdict = () => valideerReactieToevoegen.select(query)(state());
    await store.dispatch(valideerReactieToevoegen.initiate(query));
    // Placing is refused here, so nothing has changed at the back end and the verdict held is
    // still true.
    await fail('/v1/reactie', 422, {});
    await react().catch(() => {});
    expect(verdict().data?.mogelijkeReactie.kanReageren).toBe(true);
    // Now the reaction is placed, but the verdict that should follow fails to come. The old one
    // must not stand in for it, so data becomes undefined rather than staying at true.
    await fail('/v1/reactie/validate', 422, {});
    await react();
    await expect.poll(() => verdict()).toMatchObject({ status: 'rejected', data: undefined });
  });

  it('a reaction stands in its lists, and has left them once withdrawn', async () => {
    const searched = { ...list, params: { search: 'x' } };
    await store.dispatch(getReacties.initiate(list));
    await store.dispatch(getReacties.initiate(searched));
    const before = listed()!;
    const reactie = { id: 9999, type: ReactionType.ACTIVE } as Reactie;
    // Written twice to show that a reaction already in the list is not added again: 9999 stands
    // once, at the head.
    store.dispatch(writePlaced(reactie));
    store.dispatch(writePlaced(reactie));
    expect(listed()).toEqual([9999, ...before]);
    // A list narrowed by a search is left alone by the write, while the full list got the
    // reaction.
    expect(getReacties.select(searched)(state()).data?.data).toEqual([]);
    // This answer was never asked for: writing the reaction also fills the query for that single
    // reaction.
    const known = () => getReactie.select({ reactieId: 9999, language: 'nl' })(state()).data;
    expect(known()).toEqual(reactie);
    store.dispatch(writeWithdrawn(9999));
    expect(listed()).toEqual(before);
    // Withdrawn, the reaction leaves the list, but its own page still has data to show, now
    // marked.
    expect(known()?.isWithdrawn).toBe(true);
  });

  it('an answer to an offer made lets the home seeker react again', async () => {
    // Takes away the actions of the other two offers, so that 801 is what still holds the home
    // seeker back. Without this the restriction would remain after 801 is accepted.
    for (const id of [802, 803]) {
      await services.control('patch', { record: 'aanbiedingen', id, fields: { acties: [] } });
    }
    const { getZoekendeKanReagenRestricties } = zoekendeEndpoints.endpoints;
    const isHeldBack = () =>
      getZoekendeKanReagenRestricties.select(list)(state()).data?.voorWoning.heeftAndereAanbieding;
    await store.dispatch(getZoekendeKanReagenRestricties.initiate(list));
    expect(isHeldBack()).toBe(true);
    const { accepteerAanbieding } = aanbiedingEndpoints.endpoints;
    await store.dispatch(accepteerAanbieding.initiate({ aanbiedingId: 801 })).unwrap();
    await expect.poll(isHeldBack).toBe(false);
  });

  // The expected value is what both the list and the page of the offer should show. Undefined
  // stands for a refusal, after which the offer is no longer in the list and its page has no
  // actions left.
  it.each([
    [803, 'interested', { reactie: 1, acties: ['desinteresseTonen'] }],
    [801, 'accepted', { acties: [], toewijzing: { status: { code: 'Geaccepteerd' } } }],
    [801, 'refused', undefined],
    [802, 'absent', { bezichtiging: { aanwezigheid: false } }],
  ] as const)('an offer made shows the answer: %i %s', async (aanbiedingId, answer, expected) => {
    await store.dispatch(getReacties.initiate(list));
    await store.dispatch(getAanbiedingen.initiate(list));
    const query = { aanbiedingId, language: 'nl' };
    const aanbieding = await store.dispatch(getAanbieding.initiate(query)).unwrap();
    store.dispatch(writeAnswer(aanbieding, answer));
    const reacties = getReacties.select(list)(state()).data!.data;
    // A reaction and an offer made have ids of their own; the id of their toewijzing is what ties
    // them together.
    const behind = reacties.find(({ toewijzing }) => toewijzing.id === aanbieding.toewijzing.id);
    const held = getAanbiedingen
      .select(list)(state())
      .data?.data.find(({ id }) => id === aanbiedingId);
    // Both sides must tell the same status. After a refusal held is undefined, so no reaction may
    // be found with a status either.
    expect(behind?.toewijzing.status).toBe(held?.toewijzing.status.code);
    const page = () => getAanbieding.select(query)(state()).data;
    expect(page()).toMatchObject(expected ?? { acties: [] });
    if (expected) expect(held).toMatchObject(expected);
    else {
      expect(held).toBeUndefined();
      // As when it was asked before the refusal.
      await store.dispatch(getAanbieding.initiate(query, { forceRefetch: true }));
      // The page has just been read again, and the refusal is still marked on it: a late answer
      // does not make the offer look open again.
      expect(page()).toMatchObject({ isRefused: true });
    }
  });
});

describe('the offer', () => {
  const { getAdvertenties, getLocaties, getOffer, getOffers, getVerzamelAdvertentie } =
    offerEndpoints.endpoints;
  const { getProjectOffer, getProjectOffers } = offerEndpoints.endpoints;

  it('grows page by page to its end; asked again, all its pages are', async () => {
    const search = {
      locale: 'nl',
      sort: '-publicationDate',
      woningTypeCategorie: DwellingTypeCategorie.WONING,
      limit: 20,
    };
    const load = (options = {}) => store.dispatch(getAdvertenties.initiate(search, options));
    const searches = async () =>
      (await requests()).filter(({ path }) => path.endsWith('/v1/actueel-aanbod')).map(({ query }) => query);
    // Counts from here, so that searches made earlier, if any, do not disturb the numbers below.
    const before = (await searches()).length;
    await load();
    let list = await load({ direction: 'forward' });
    while (list.hasNextPage) list = await load({ direction: 'forward' });
    const pages = list.data!.pages.map(({ data }) => data.map(({ id }) => id));
    // As many different ids as the total says means that no advert is missing and none was counted
    // twice over the pages.
    expect(new Set(pages.flat()).size).toBe(list.data!.pages[0]!._metadata.total_search_count);
    // Index before is the first page, so this is the second, which is page 1 as counting starts at
    // 0. The kind of dwelling is not among the query parameters.
    expect((await searches())[before + 1]).toEqual({
      locale: ['nl_NL'],
      sort: ['-publicationDate'],
      limit: ['20'],
      page: ['1'],
    });
    expect(await searches()).toHaveLength(before + pages.length);
    await load({ forceRefetch: true });
    // Loading took one request per page, and asking again takes as many once more: three pages
    // would give three requests, then six.
    expect(await searches()).toHaveLength(before + 2 * pages.length);
  });

  it('is read one by one, by kind and on the map', async () => {
    const zoeker = await store.dispatch(zoekende()).unwrap();
    const locale = 'nl';
    const ask = { zoekende: zoeker, inkomens: [], locale };
    const offer = await store.dispatch(getOffer.initiate({ woningId: 101, ...ask })).unwrap();
    // JSON has no dates, so a Date here means that the text was converted on its way into the
    // cache.
    expect(offer).toMatchObject({ id: 101, publicationDate: expect.any(Date) });
    // The details of the home seeker travel in the body of the request, not in its address.
    expect((await lastRequest()).body).toMatchObject({ woningzoekende: { huishoudgrootte: 2 } });

    const { pages } = await store.dispatch(getAdvertenties.initiate(ask)).unwrap();
    const adverts = pages[0]!.data;
    const { id: verzamelAdvertentieId } = adverts.find(isVerzamelAdvertentie)!;
    const collective = await store
      .dispatch(getVerzamelAdvertentie.initiate({ verzamelAdvertentieId, locale }))
      .unwrap();
    const { data: offers } = await store
      .dispatch(getOffers.initiate({ verzamelAdvertentieId, ...ask }))
      .unwrap();
    // Order does not matter here. Both sides are sorted in the same way, so just the sets of ids
    // are compared.
    expect(offers.map(({ id }) => id).sort()).toEqual(collective.woningen.map(({ id }) => id).sort());

    const { data: places } = await store.dispatch(getLocaties.initiate(ask)).unwrap();
    // The first page can be compared with the whole map because no limit was given, so it holds
    // all adverts. With a limit in ask this would fail.
    expect(places.map(({ id }) => id).sort()).toEqual(adverts.map(({ id }) => id).sort());
  });

  it('is whole on the map and in a collective advert, however little comes at a time', async () => {
    // The new client replaces the one from beforeEach and is logged in to anew. The 120 offers
    // below are more than the 20 it was made with, so a single answer would not be enough.
    services = createTestClient(20);
    await logIn('zoeker');
    const places = await store.dispatch(getLocaties.initiate({ limit: 9999 })).unwrap();
    expect(places.data).toHaveLength(places._metadata.total_search_count);
    const [verzamelAdvertentieId] = services.world.records.verzameladvertenties.keys();
    const offers = await store.dispatch(getOffers.initiate({ verzamelAdvertentieId })).unwrap();
    expect(offers.data).toHaveLength(120);
  });

  it('has its projects, page by page too', async () => {
    const all = await store.dispatch(getProjectOffers.initiate({ locale: 'nl' })).unwrap();
    const data = all.pages[0]!.data;
    // The limit makes these arguments different from those above, so the pages are fetched and
    // kept apart from the full list.
    const load = (options = {}) =>
      store.dispatch(getProjectOffers.initiate({ locale: 'nl', limit: 20 }, options)).unwrap();
    await load();
    const { pages } = await load({ direction: 'forward' });
    expect(pages[0]!.data).toHaveLength(20);
    // Two pages of 20 have to add up to the full list, which holds only up to 40 projects. With
    // more in the test data, further pages must be loaded here.
    expect(pages.flatMap((page) => page.data)).toEqual(data);

    const projectOfferId = data[0]!.id;
    const project = await store
      .dispatch(getProjectOffer.initiate({ projectOfferId, language: 'nl' }))
      .unwrap();
    expect(project).toEqual(data[0]);
  });
});

describe('an offer made', () => {
  const { getAanbieding, getAanbiedingen, accepteerAanbieding, toonInteresseInAanbieding } =
    aanbiedingEndpoints.endpoints;

  it('is listed anew after an answer', async () => {
    const list = { zoekendeId: 7, language: 'nl' };
    await store.dispatch(getAanbiedingen.initiate(list));
    // Looks at the list, not at the offer itself: the first offer of this type has reactie 0 until
    // the answer is sent, and 1 when the list has come in again.
    const reactie = () =>
      getAanbiedingen
        .select(list)(state())
        .data?.data.find(({ type }) => type.naam === AanbiedingTypeNaam.INTERESSEPEILING)?.reactie;
    expect(reactie()).toBe(0);
    await store.dispatch(toonInteresseInAanbieding.initiate({ aanbiedingId: 803 })).unwrap();
    await expect.poll(() => reactie()).toBe(1);
  });

  it('moves the reaction on when it was answered, and changes nothing when that was refused', async () => {
    const { getReacties } = reactieEndpoints.endpoints;
    await store.dispatch(getReacties.initiate({ zoekendeId: 7, language: 'nl' }));
    // Counts requests to the path of the reactions. The list asked for above is subscribed, so
    // each refetch of it raises the count by one.
    const count = async () => (await requests()).filter(({ path }) => path.endsWith('/v1/reactie')).length;
    const before = await count();

    const answer = accepteerAanbieding.initiate({ aanbiedingId: 801 });
    // Limited to POST, so that reading offers would still work. It strikes once, which lets the
    // same action succeed when it is dispatched again below.
    const fault = { method: 'POST', path: '/v1/aanbieding/*', status: 409 };
    await services.app.request('http://127.0.0.1:4100/__standin/fault', {
      method: 'POST',
      body: JSON.stringify(fault),
    });
    expect(await store.dispatch(answer)).toHaveProperty('error');
    // Gives a refetch the time to show up, since an unchanged count right after the refusal would
    // say little.
    await vi.advanceTimersByTimeAsync(1000);
    expect(await count()).toBe(before);
    await store.dispatch(answer).unwrap();
    await expect.poll(count).toBe(before + 1);
  });

  it('is asked for anew when nobody knows whether the answer arrived', async () => {
    const query = getAanbieding.initiate({ aanbiedingId: 803, language: 'nl' });
    expect((await store.dispatch(query)).data?.reactie).toBe(0);
    vi.stubGlobal('fetch', async (request: Request) => {
      const response = await services.app.fetch(request);
      // The back end has already handled the request when this throws, so the answer counts there
      // while the client sees a network failure. The poll below gets 1 only if the client asks
      // again despite the error.
      if (request.method === 'POST') throw new TypeError('Failed to fetch');
      return response;
    });
    const { error } = await store.dispatch(toonInteresseInAanbieding.initiate({ aanbiedingId: 803 }));
    expect(error).toMatchObject({ status: 'FETCH_ERROR' });
    const { select } = getAanbieding;
    await expect.poll(() => select({ aanbiedingId: 803, language: 'nl' })(state()).data?.reactie).toBe(1);
  });

  it('is accepted with both bank details or none', async () => {
    const account = { rekeningnummer: 'NL91ABNA0417164300', rekeninghouder: 'J. van Dijk' };
    // The outcome is ignored on purpose, as the second call answers the same offer again; what
    // matters is the body sent. This test holds no query, so no refetch comes after the POST and
    // it is the last request in the log.
    const accept = async (details: Partial<typeof account>) => {
      await store.dispatch(accepteerAanbieding.initiate({ aanbiedingId: 801, ...details }));
      return (await lastRequest()).body;
    };
    // A number without a holder is not sent in part: the offer is accepted with no body at all.
    expect(await accept({ rekeningnummer: account.rekeningnummer })).toBeNull();
    expect(await accept(account)).toEqual(account);
  });
});

it('saves a search profile under the names that the back end takes, new or known', async () => {
  const { getZoekprofiel, updateZoekprofiel } = zoekprofielEndpoints.endpoints;
  const read = () =>
    store
      .dispatch(getZoekprofiel.initiate({ zoekendeId: 7, language: 'nl' }, { forceRefetch: true }))
      .unwrap();
  const choices = {
    zoekendeId: 7,
    zoektNaarKopen: false,
    kaleHuurVan: 450,
    kaleHuurTot: 800,
    modelCategorieIds: [1],
    wijkIds: [11],
  };
  await store.dispatch(updateZoekprofiel.initiate(choices)).unwrap();
  const saved = await read();
  // The names read back are those that were sent, so a saved profile can be changed and saved
  // again. The id is new, and zoektNaarHuren is true although choices does not mention it.
  expect(saved).toMatchObject({ ...choices, id: expect.any(Number), zoektNaarHuren: true });
  // Sent with its id, the profile is changed in place: the id stays the same and the fields that
  // were not altered keep their values.
  await store.dispatch(updateZoekprofiel.initiate({ ...saved, kaleHuurTot: 900 })).unwrap();
  expect(await read()).toMatchObject({ id: saved.id, kaleHuurVan: 450, kaleHuurTot: 900 });
});

it('holds a search profile as it was saved, also when no newer answer comes', async () => {
  const { getZoekprofiel, updateZoekprofiel, deleteZoekprofiel } = zoekprofielEndpoints.endpoints;
  const query = { zoekendeId: 7, language: 'nl' };
  const held = () => getZoekprofiel.select(query)(state());
  // Fails the reading only, so the save or removal itself goes through. It has to be planted
  // before the change, because the refetch starts as soon as that is done.
  const failToRead = () =>
    services.control('fault', { method: 'GET', path: '/v1/zoekprofiel', status: 422, body: {} });
  const read = () => store.dispatch(getZoekprofiel.initiate(query, { forceRefetch: true })).unwrap();
  // A home seeker without a profile still gets an answer, but one without an id.
  expect((await read()).id).toBeUndefined();

  await failToRead();
  await store.dispatch(updateZoekprofiel.initiate({ zoekendeId: 7, kaleHuurTot: 800 }));
  // It has an id now, which only the back end knows.
  await expect.poll(held).toMatchObject({ status: 'rejected', data: undefined });

  const saved = await read();
  await failToRead();
  await store.dispatch(updateZoekprofiel.initiate({ ...saved, kaleHuurTot: 900 }));
  // With the id known, what was saved is the whole truth, so it is held even though the refetch
  // failed: 900 instead of the 800 read before.
  await expect.poll(held).toMatchObject({ status: 'rejected', data: { id: saved.id, kaleHuurTot: 900 } });

  await failToRead();
  await store.dispatch(deleteZoekprofiel.initiate({ zoekendeId: 7, id: saved.id! }));
  // After the removal the answer is again what a home seeker without a profile has: the zoekendeId
  // and no id.
  await expect.poll(held).toMatchObject({ status: 'rejected', data: { zoekendeId: 7 } });
  expect(held().data?.id).toBeUndefined();
});

it('registers for a project and takes it back', async () => {
  const { getProjectOfferRegistrations, createProjectOfferRegistration, deleteProjectOfferRegistration } =
    woningEndpoints.endpoints;
  // Forces a request each time, so the comparisons are with what the back end has and not with an
  // earlier answer.
  const read = () =>
    store
      .dispatch(
        getProjectOfferRegistrations.initiate({ zoekendeId: 7, language: 'nl' }, { forceRefetch: true }),
      )
      .unwrap();
  const before = await read();
  await store
    .dispatch(createProjectOfferRegistration.initiate({ projectOfferId: 403, zoekendeId: 7 }))
    .unwrap();
  // Taking back needs the id of the registration, which is not that of the project, so it is
  // looked up in the list first.
  const added = (await read()).find(({ projectId }) => projectId === 403);
  await store.dispatch(deleteProjectOfferRegistration.initiate({ aanmeldingId: added!.id! })).unwrap();
  expect(await read()).toEqual(before);
  // No data counts as an empty list here, unlike the list of incomes, where a missing answer is an
  // error.
  await fail('/v1/project/aanmeldingen', 200, { data: null });
  expect(await read()).toEqual([]);
});

describe('a document', () => {
  // The second name has accented letters, which must come through the header unharmed.
  it.each([
    [11, 'Inschrijfbewijs 11.pdf'],
    [12, 'Inkomensverklaring één 12.pdf'],
  ])('comes with its name: %i', async (documentId, fileName) => {
    const { downloadZoekendeDocument } = documentEndpoints.endpoints;
    const document = await store
      .dispatch(downloadZoekendeDocument.initiate({ zoekendeId: 7, documentId }, { track: false }))
      .unwrap();
    expect(document.fileName).toBe(fileName);
    // A PDF begins with these five characters, so the content is shown to arrive as the file
    // itself and not as text or JSON.
    expect(await document.data.slice(0, 5).text()).toBe('%PDF-');
  });

  // Without a usable name the default is taken. An unquoted name ends at the semicolon, and a
  // quoted one loses its backslashes. The encoded filename* goes before filename: %E2%82%AC is the
  // three bytes of €. With the last byte missing it cannot be decoded, and the plain name is used,
  // whichever of the two comes first.
  it.each([
    ['', 'document.pdf'],
    ['attachment', 'document.pdf'],
    ['attachment; filename=brief.pdf; size=12', 'brief.pdf'],
    ['attachment; filename="een \\"brief\\".pdf"', 'een "brief".pdf'],
    [`attachment; filename="a.pdf"; filename*=UTF-8''%E2%82%AC.pdf`, '€.pdf'],
    [`attachment; filename*=UTF-8''%E2%82.pdf; filename="a.pdf"`, 'a.pdf'],
  ])('takes its name from %j', (disposition, fileName) => {
    expect(getFileName(disposition)).toBe(fileName);
  });
});

describe('a login link', () => {
  const link = () =>
    store.dispatch(
      authApiSlice.endpoints.loginLink.initiate({ redirectUrl: 'https://portal/a?b=1&c' }, { track: false }),
    );

  it('opens the portal for the account of the token', async () => {
    // Staff look along with 42 here. That number belongs in loginWithUsername, while the username
    // stays that of the account in the token.
    switchToZoekende()[1]('42');
    const address = new URL(await link().unwrap());
    expect(address.origin + address.pathname).toBe(
      `${services.world.addresses.portal}/portal/account/frontend/exchangeotp/format/json`,
    );
    // Spreading the parameters decodes them, so this also shows that the page asked for comes
    // through whole, with its own ? and &.
    expect([...address.searchParams]).toEqual([
      ['service', 'qab'],
      ['realm', 'zoekende'],
      ['username', 'zoeker'],
      ['loginWithUsername', '42'],
      ['otp', expect.any(String)],
      ['redirectUri', 'https://portal/a?b=1&c'],
    ]);
    // The last two requests are the one for the account and the one for the code. Both concern the
    // owner of the token, so neither may name the home seeker looked along with.
    for (const { headers } of (await requests()).slice(-2))
      expect(headers).not.toHaveProperty('x-switch-user');
    // The code gives access once, so it must not be left behind in the state of the api.
    expect(JSON.stringify(store.getState().api)).not.toContain(address.searchParams.get('otp'));
  });

  it('is asked for again when the back end fails for a moment', async () => {
    // One fault on the second of the two requests: the link still comes, once the timers have run
    // the wait before the next attempt.
    await fail('/v1/zoekende/account/token/passwordless/start', 503, {});
    const answer = link();
    await vi.runAllTimersAsync();
    expect(await answer).toHaveProperty('data');
  });

  // In turn: no token, one that cannot be decoded, a subject without an id, and a subject with a
  // part too many. Each fails before anything is sent, as the unchanged length of the log shows.
  it.each([null, 'unreadable', `a.${btoa('{"sub":"zoekende"}')}.c`, `a.${btoa('{"sub":"a:b:c"}')}.c`])(
    'needs a token that names an account: %s',
    async (token) => {
      store.dispatch(userSetTokens(token, null));
      const before = (await requests()).length;
      expect(await link()).toMatchObject({ error: { status: 'CUSTOM_ERROR' } });
      expect(await requests()).toHaveLength(before);
    },
  );
});

it('logs an account in before there is a session', async () => {
  // Other requests end in an error in this state. The login must not, or nobody could ever start a
  // session.
  store.dispatch(setValidSession(false));
  const device = { UUID: '1', os: '', model: '', platform: 'web', version: '', manufacturer: '' };
  // Goes through the endpoint, unlike the helper of the same name above, which takes its tokens
  // from the back end directly.
  const logIn = (password: string) =>
    store.dispatch(authApiSlice.endpoints.login.initiate({ username: 'zoeker', password, device }));
  expect(await logIn(DEMO_PASSWORD)).toMatchObject({
    data: { authToken: expect.any(String), refreshToken: expect.any(String) },
  });
  // The error is the Translatable itself, with no status around it, because the message from the
  // back end replaces the whole error.
  expect(await logIn('wrong')).toEqual({
    error: new Translatable('Invalid credentials.', 'Invalid credentials.'),
  });
});

it('forgets everything it knew on a reset', async () => {
  await store.dispatch(zoekende());
  store.dispatch(apiSlice.util.resetApiState());
  // First a query is answered, so that there is something to forget; after the reset no entry is
  // left, not even an empty one.
  expect(JSON.stringify(state().api.queries)).toBe('{}');
});

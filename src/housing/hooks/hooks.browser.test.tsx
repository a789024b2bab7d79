/*
 * Runs the housing hooks in a browser with a real store and session, while fetch, the platform
 * shell and a few services are replaced. Before each test the storages are emptied, a new store is
 * made and home seeker 7 is logged in. The fake fetch finds its answer by path in `answers` and
 * notes the path in `asked`: tests change the first to steer a hook and read the second to see
 * what it requested. An answer has to be in place before the request that needs it.
 */
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { SunshineConversationsService } from '@/app/chat/sunshineConversationsService';
import { type EnvironmentConfig, setEnvironmentConfig } from '@/app/config/config';
import { SlugRouteProvider } from '@/app/content/slugRoutes';
import { FileStorageServer } from '@/app/downloads/fileStorageServer';
import { historyRef } from '@/app/navigation/historyRef';
import { simulateShell } from '@/app/platform/shell';
import { simulatedSecureStore } from '@/app/platform/simulatedSecureStore';
import { FatalEndpointRegistrationService } from '@/app/request/fatalEndpoints';
import type { Translatable } from '@/app/request/translatable';
import { SessionService } from '@/app/session/sessionService';
import { userSetTokens } from '@/app/session/userSlice';
import { resetRequestCaches } from '@/app/store/listeners';
import { clearStorages } from '@/app/store/resetApp';
import { changeLanguage } from '@/app/store/sections/language';
import { type AppStore, configureAppStore } from '@/app/store/store';
import { aanbiedingEndpoints } from '../client/aanbiedingEndpoints';
import { useRemoveReaction } from '../reaction/useRemoveReaction';
import { type Aanbieding, AanbiedingTypeNaam, MogelijkeActieAanbieding } from '../records/aanbieding';
import { isStoredZoekende, switchToZoekende } from '../switchToZoekende';
import { useAanbiedingen } from './useAanbiedingen';
import { useAanbiedingenActies } from './useAanbiedingenActies';
import { useDownloadListener } from './useDownloadListener';
import { useFetchErrorHandler } from './useFetchErrorHandler';
import { useNavItems } from './useNavItems';
import { usePersonNames } from './usePersonNames';
import { useReactieForOffer } from './useReacties';
import { useZoekende, ZoekendeProvider } from './useZoekende';
import { useZoekendeForChat } from './useZoekendeForChat';
import { useZoekendeIdFromToken } from './useZoekendeIdFromToken';

/**
 * Has the shape of a JWT, three parts with dots between them, of which just the middle one holds
 * data. For home seeker 7 that is the base64 of {"sub":"zoekende:7"}.
 */
const tokenOf = (subject: string) => `a.${btoa(JSON.stringify({ sub: subject }))}.c`;

/**
 * The id doubles as the surname, so number 7 appears as "Jan 7" and a name on screen tells whose
 * answer it came from. Fields in `more` replace the top-level ones whole; they are not merged
 * deeper.
 */
const zoekende = (id: number, more = {}) => ({
  id,
  inschrijfgegevens: {},
  profiel: {},
  blokkade: null,
  aanvrager1: { persoonsgegevens: { voornamen: 'Jan', achternaam: String(id) } },
  ...more,
});

/** By path. A promise is an answer that is still to come. */
let answers: Record<string, unknown>;
/**
 * Paths in the order of asking, without host or query: requests that differ just in their query,
 * such as the language, look the same here.
 */
let asked: string[];
let store: AppStore;

/**
 * Reads `store` when it renders, so a hook gets the store that beforeEach made for the current
 * test.
 */
const Surroundings = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <SlugRouteProvider list={{}}>
      <ZoekendeProvider>{children}</ZoekendeProvider>
    </SlugRouteProvider>
  </Provider>
);
const render = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: Surroundings });

/**
 * The refusals are getters because the body of a Response can be read only once: each lookup makes
 * a new one. The token path hands out tokens for the same home seeker, so renewing the session
 * would succeed while the registration stays refused. Afterwards these two paths can't be assigned
 * to, as they have no setter.
 */
const refuseAsEnded = () => {
  answers['/v1/oauth/token'] = { access_token: tokenOf('zoekende:7'), refresh_token: 'refresh' };
  const ended = () => Response.json({ message: 'An authentication exception occurred.' }, { status: 401 });
  Object.defineProperty(answers, '/v1/zoekende/7', { get: ended });
  Object.defineProperty(answers, '/v1/aanbiedingen', { get: ended });
};

/**
 * The tokens go into the store first, so that the session becomes active with its user already
 * known.
 */
const logIn = async (id: number) => {
  store.dispatch(userSetTokens(tokenOf(`zoekende:${id}`), 'refresh'));
  await SessionService.activateSession();
};

/**
 * Since beforeEach calls this with 'web', a test that wants a phone has to call it again before it
 * renders its hook.
 */
const onPhone = (platform: 'android' | 'web') =>
  simulateShell({ platform, plugins: { SecureStoragePlugin: simulatedSecureStore().plugin } });

beforeEach(async () => {
  localStorage.clear();
  sessionStorage.clear();
  onPhone('web');
  setEnvironmentConfig({ qabEndpoint: 'https://housing.example.org' } as EnvironmentConfig);
  asked = [];
  answers = {
    '/v1/zoekende/7': zoekende(7),
    '/v1/zoekende/8': zoekende(8),
    '/v1/aanbiedingen': { data: [] },
  };
  // An entry that is a Response goes out as it is, undefined becomes a 403, and other values
  // become JSON with status 200. A stored Response serves a single request, because its body can't
  // be read twice.
  vi.stubGlobal('fetch', async (request: Request) => {
    const path = new URL(request.url).pathname;
    // Noted before the answer is awaited, so a request that is still waiting counts as asked.
    asked.push(path);
    const answer = await answers[path];
    if (answer instanceof Response) return answer;
    return answer === undefined ? Response.json({ message: 'No' }, { status: 403 }) : Response.json(answer);
  });
  store = configureAppStore();
  SessionService.init(store);
  await logIn(7);
});

// Fake timers and the replaced fetch would otherwise carry over into the next test.
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  simulateShell();
});

describe('the home seeker', () => {
  it.each([
    ['web', '42', '/v1/zoekende/42'],
    ['web', 'x', '/v1/zoekende/7'],
    ['android', '42', '/v1/zoekende/7'],
  ] as const)('is the one looked along with, in a browser only: %s, %s', async (platform, id, path) => {
    onPhone(platform);
    // The pair holds the stored id and the function that sets it. In the browser, 42 takes the
    // place of the 7 from the token; 'x' and an id set on a phone are passed over.
    switchToZoekende()[1](id);
    await render(useZoekende);
    await expect.poll(() => asked).toEqual([path]);
  });

  it('is the one looked along with until a logout', async () => {
    switchToZoekende()[1]('42');
    // Emptying the request caches happens without a logout too, so the choice has to survive it.
    // Clearing the storages is what ends it.
    resetRequestCaches(store.dispatch);
    expect(switchToZoekende()[0]).toBe('42');
    await clearStorages();
    expect(switchToZoekende()[0]).toBeNull();
    expect(isStoredZoekende()).toBe(true);
  });

  it.each<[string, () => Promise<unknown>]>([
    [
      'in another language',
      () =>
        store.dispatch(
          changeLanguage({ newLanguage: 'en', i18nService: { language: 'nl', changeLanguage: vi.fn() } }),
        ),
    ],
    [
      'by who unlocks the app',
      async () => {
        // The app is locked and unlocked by the same user, which is why the earlier answer may
        // stay. A later test covers the change to another user.
        await SessionService.clearSession();
        resetRequestCaches(store.dispatch);
        await SessionService.activateSession();
      },
    ],
  ])('stays on screen with the offers made while asked again %s', async (_, askAgain) => {
    const { result } = await render(() => ({
      zoekende: useZoekende(),
      aanbiedingen: useAanbiedingen(),
    }));
    await expect.poll(() => result.current.aanbiedingen.data).toBeDefined();
    // Promises that never resolve keep the second round open, so the state during the asking can
    // be checked without racing an answer.
    answers['/v1/zoekende/7'] = new Promise(() => {});
    answers['/v1/aanbiedingen'] = new Promise(() => {});
    await askAgain();
    // Two requests from the first round and two from the second.
    await expect.poll(() => asked.length).toBe(4);
    expect(result.current).toMatchObject({
      zoekende: { isFetching: true, isLoading: false, data: { id: 7 } },
      aanbiedingen: { isFetching: true, isLoading: false, data: { data: [] } },
    });
  });

  it('is never shown to the next user', async () => {
    const { result, act } = await render(usePersonNames);
    await expect.poll(() => result.current).toEqual(['Jan 7']);

    // A logout as the hooks see it: no tokens and empty caches. The names have to be gone right
    // after it, so the check below doesn't poll.
    await act(async () => {
      store.dispatch(userSetTokens(null, null));
      resetRequestCaches(store.dispatch);
    });
    expect(result.current).toEqual([]);

    // Keeps the resolve function of the promise, so the test decides when home seeker 8 arrives.
    // Until then the list must be empty and not fall back to "Jan 7".
    let arrive = (_: unknown) => {};
    answers['/v1/zoekende/8'] = new Promise((resolve) => {
      arrive = resolve;
    });
    await act(() => logIn(8));
    expect(asked.at(-1)).toBe('/v1/zoekende/8');
    expect(result.current).toEqual([]);
    await act(async () => arrive(zoekende(8)));
    await expect.poll(() => result.current).toEqual(['Jan 8']);
  });

  it('is none any more once the back end says that the registration has ended', async () => {
    const location = { pathname: '/offers' };
    const push = (path: string) => Object.assign(location, { pathname: path });
    // This history never tells its listeners of a navigation, so a change of page can't be what
    // causes a new request here. `push` changes the same location object that is read afterwards.
    vi.spyOn(historyRef, 'current', 'get').mockReturnValue({
      location,
      push,
      listen: () => () => {},
    } as never);
    const { result, act } = await render(useZoekende);
    await expect.poll(() => result.current.data?.id).toBe(7);
    // Other refusals say nothing about the home seeker.
    answers['/v1/zoekende/7'] = undefined;
    await act(() => result.current.refetch());
    // An ordinary 403 leaves the earlier home seeker beside the error; the refusal below takes the
    // data away.
    await expect.poll(() => result.current).toMatchObject({ isError: true, data: { id: 7 } });
    refuseAsEnded();
    const { getAanbiedingen } = aanbiedingEndpoints.endpoints;
    // The offers are requested here, not the home seeker: the message that the registration has
    // ended must reach useZoekende through another query as well.
    await act(() => store.dispatch(getAanbiedingen.initiate({ zoekendeId: 7, language: 'nl' })));
    await expect.poll(() => result.current).toMatchObject({ isError: true, data: undefined });
    // A locked app asks nothing, and forgets the refusal.
    await act(() => SessionService.clearSession());
    await expect.poll(() => result.current).toMatchObject({ isUninitialized: true, data: undefined });
  });

  it('is asked for again by the next page after a failure, and by no page after an answer', async () => {
    answers['/v1/zoekende/7'] = undefined;
    const { result, act } = await render(useZoekende);
    await expect.poll(() => result.current.isError).toBe(true);
    answers['/v1/zoekende/7'] = zoekende(7);
    await act(async () => historyRef.current.push('/profile'));
    await expect.poll(() => result.current.data?.id).toBe(7);
    await act(async () => historyRef.current.push('/offers'));
    // One failed request and its repeat after the first push. The push to /offers adds none,
    // because by then there is an answer.
    expect(asked).toEqual(['/v1/zoekende/7', '/v1/zoekende/7']);
  });

  it('is not asked for by the next page once the registration has ended: Back would never lead past it', async () => {
    refuseAsEnded();
    const { result, act } = await render(useZoekende);
    await expect.poll(() => result.current.isError).toBe(true);
    // Drops the requests that led to the refusal, so that what is counted below can come only from
    // the navigation.
    asked = [];
    await act(async () => historyRef.current.push('/offers'));
    expect(asked).toEqual([]);
  });

  it('stays known by an id when the next token cannot be read', async () => {
    const log = vi.spyOn(console, 'error').mockImplementation(() => {});
    const { result, act } = await render(useZoekendeIdFromToken);
    expect(result.current).toBe('7');
    // Without dots there is no middle part to decode. The error is logged and the last known id
    // stays, whereas having no token at all does clear it.
    await act(async () => store.dispatch(userSetTokens('unreadable', null)));
    expect(result.current).toBe('7');
    expect(log).toHaveBeenCalled();
    await act(async () => store.dispatch(userSetTokens(null, null)));
    expect(result.current).toBeUndefined();
  });
});

describe('a reaction withdrawn elsewhere', () => {
  // A function, so that a caller gets a Response whose body is still unread.
  const gone = () => Response.json({}, { status: 404 });
  const listOf = (...data: unknown[]) => ({ data, _metadata: { page: {} } });

  it('is gone once the list no longer holds it', async () => {
    const toewijzing = { woning: { id: 104 } };
    // The 104 ties this reaction to the offer that the hook is asked about; 5 is the id of the
    // reaction itself.
    answers['/v1/reactie'] = listOf({ id: 5, toewijzing, persoonlijkeAanbiedinggegevens: {} });
    const { result, act } = await render(() => useReactieForOffer(104));
    await expect.poll(() => result.current.data?.id).toBe(5);
    answers['/v1/reactie'] = listOf();
    await act(() => result.current.refetch());
    await expect.poll(() => result.current.data).toBeUndefined();
  });

  it('can be withdrawn here too', async () => {
    // A 404 means that the reaction is already gone, which is what the user wanted, so the outcome
    // is 'done' and not a failure.
    answers['/v1/reactie/5'] = gone();
    const { result, act } = await render(() => useRemoveReaction(() => {}));
    await act(() => result.current.change({ reactieId: 5, offerId: 104 }));
    expect(result.current.outcome?.state).toBe('done');
  });
});

const { WEIGEREN, ACCEPTEREN, DESINTERESSE_TONEN, INTERESSE_TONEN } = MogelijkeActieAanbieding;
/**
 * The order matters: `presence.slice(1)` drops the right to announce presence and leaves the right
 * to announce absence.
 */
const presence = [
  MogelijkeActieAanbieding.AANWEZIGHEID_BIJ_BEZICHTIGING_AANGEVEN,
  MogelijkeActieAanbieding.AFWEZIGHEID_BIJ_BEZICHTIGING_AANGEVEN,
];

// The last column names the rules that hold, in the order of `rules` below. INTERESSE_TONEN with
// WEIGEREN and ACCEPTEREN leaves out isInteresseActieVereist, because interest can't be denied
// there and accepting is allowed. With DESINTERESSE_TONEN in place of WEIGEREN it does hold. The
// group offer may be accepted without a single action, since its type is not AANBIEDING.
it.each([
  [
    'refuse or accept',
    { acties: [WEIGEREN, ACCEPTEREN] },
    'isActieVereist kanPositiefReageren magAccepteren',
  ],
  ['accept only', { acties: [ACCEPTEREN] }, 'isActieVereist kanPositiefReageren magAccepteren'],
  [
    'show interest or not',
    { acties: [DESINTERESSE_TONEN, INTERESSE_TONEN, ACCEPTEREN] },
    'isActieVereist isInteresseActieVereist kanPositiefReageren magAccepteren',
  ],
  [
    'show interest only',
    { acties: [INTERESSE_TONEN] },
    'isActieVereist isInteresseActieVereist kanPositiefReageren magAccepteren',
  ],
  [
    'accept, with or without interest',
    { acties: [INTERESSE_TONEN, WEIGEREN, ACCEPTEREN] },
    'isActieVereist kanPositiefReageren magAccepteren',
  ],
  ['think again', { acties: [DESINTERESSE_TONEN] }, ''],
  ['come to a viewing or not', { acties: presence, bezichtiging: { aanwezigheid: null } }, 'isActieVereist'],
  ['only stay away from a viewing', { acties: presence.slice(1), bezichtiging: { aanwezigheid: null } }, ''],
  ['stay away after all', { acties: presence, bezichtiging: { aanwezigheid: true } }, ''],
  ['come to no viewing', { acties: presence, bezichtiging: null }, ''],
  [
    'do nothing in a group',
    { acties: [], type: { naam: AanbiedingTypeNaam.GROEPSAANBIEDING } },
    'magAccepteren',
  ],
])('knows what an offer made asks: %s', async (_, fields, expected) => {
  // The fields come last, so a row can replace the type. A row without `bezichtiging` yields
  // undefined for the presence, and the rule compares with null: only a viewing that is still
  // unanswered asks for action.
  const aanbieding = { type: { naam: AanbiedingTypeNaam.AANBIEDING }, ...fields } as Aanbieding;
  const { result } = await render(useAanbiedingenActies);
  const rules = [
    'isActieVereist',
    'isInteresseActieVereist',
    'kanPositiefReageren',
    'magAccepteren',
  ] as const;
  expect(rules.filter((rule) => result.current[rule](aanbieding)).join(' ')).toBe(expected);
});

describe('the footer', () => {
  // The request is noted when it is sent, not when it is answered, so a test that depends on the
  // offers themselves still has to poll.
  const badges = async () => {
    const { result } = await render(useNavItems);
    await expect.poll(() => asked).toContain('/v1/aanbiedingen');
    return result;
  };

  it.each([
    ['nothing', {}, {}],
    ['a renewal', { inschrijfgegevens: { verlengstatus: 'Bevestigd' } }, { '/profile': 'warning' }],
    [
      'a block and a renewal',
      { inschrijfgegevens: { verlengstatus: 'Bevestigd' }, blokkade: { reden: {} } },
      { '/profile': 'danger' },
    ],
  ])('points to %s', async (_, more, expected) => {
    answers['/v1/zoekende/7'] = zoekende(7, more);
    const result = await badges();
    expect(result.current.map(({ path }) => path)).toEqual([
      '/offers',
      '/track-reactions',
      '/app/contact',
      '/profile',
      '/more-menu',
    ]);
    // Comparing a map of the items that show a badge also catches a badge on an item that should
    // have none. With a block and a renewal together, the block decides the colour.
    const shown = result.current.filter(({ showBadge }) => showBadge);
    expect(Object.fromEntries(shown.map(({ path, badgeColor }) => [path, badgeColor]))).toEqual(expected);
  });

  it('points to an offer made that waits for an answer', async () => {
    answers['/v1/aanbiedingen'] = {
      data: [{ id: 801, acties: [WEIGEREN, ACCEPTEREN], toewijzing: { woning: {} } }],
    };
    const result = await badges();
    // Index 1 is /track-reactions in the order checked above.
    await expect.poll(() => result.current[1]).toMatchObject({ showBadge: true });
  });
});

describe('a download asked for by a portal page', () => {
  const hide = vi.fn();
  const show = vi.fn();
  const toast = () => (store.getState().toast.message as Translatable | undefined)?.code;

  // Waits for the home seeker, because the handler takes the id from a ref that is filled after a
  // render. Emptying `asked` then leaves just the requests of the download.
  const listen = async () => {
    const { result } = await render(() => ({ handle: useDownloadListener(), zoekende: useZoekende() }));
    await expect.poll(() => result.current.zoekende.isFetching).toBe(false);
    asked = [];
    return result.current.handle;
  };

  // Both mocks are shared by this group, so their calls would add up from test to test.
  beforeEach(() => {
    hide.mockClear();
    show.mockClear();
  });

  // A `persoonId` selects the path of that person instead of the home seeker's. The slash in
  // '../8' is encoded, so the id remains one segment of the path.
  it.each([
    [{ action: 'download', documentId: 5 }, '/v1/zoekenden/7/documenten/5'],
    [{ action: 'download', documentId: 5, persoonId: 70 }, '/v1/persoon/70/document/5'],
    [{ action: 'download', documentId: '../8' }, '/v1/zoekenden/7/documenten/..%2F8'],
  ])('saves the document: %j', async (message, path) => {
    const save = vi.spyOn(FileStorageServer, 'downloadBlob').mockResolvedValue();
    answers[path] = new Response('text', {
      headers: { 'Content-Disposition': 'attachment; filename="a.pdf"' },
    });
    const handle = await listen();
    // Like two quick taps. The handler adds the name to `underway` before its first await, so the
    // second call returns at once and there is one request and one saved file.
    await Promise.all([handle(message, hide, show), handle(message, hide, show)]);
    expect(asked).toEqual([path]);
    expect(save).toHaveBeenCalledExactlyOnceWith(expect.any(Blob), 'a.pdf');
    expect(toast()).toBe('downloadListener.inProgress');
    expect(hide).toHaveBeenCalledBefore(show);
  });

  it('opens a document again when the phone never told that it was closed', async () => {
    const open = vi.spyOn(FileStorageServer, 'downloadBlob').mockReturnValue(new Promise(() => {}));
    const path = '/v1/zoekenden/7/documenten/5';
    const headers = { 'Content-Disposition': 'attachment; filename="a.pdf"' };
    const handle = await listen();
    for (const times of [1, 2]) {
      // A new Response for each round, as the first one has been read.
      answers[path] = new Response('text', { headers });
      // Not awaited, because opening never finishes here. The name leaves `underway` once the
      // document has been fetched, not once it is closed, so the second round isn't taken for a
      // double tap.
      handle({ action: 'download', documentId: 5 }, hide, show);
      await expect.poll(() => open).toHaveBeenCalledTimes(times);
    }
  });

  it('waits with the document until the app is unlocked', async () => {
    const order: string[] = [];
    vi.spyOn(FileStorageServer, 'downloadBlob').mockImplementation(async () => void order.push('opened'));
    const handle = await listen();
    let answer = (_: Response) => {};
    answers['/v1/zoekenden/7/documenten/5'] = new Promise<Response>((resolve) => (answer = resolve));
    const done = handle({ action: 'download', documentId: 5 }, hide, show);
    await expect.poll(() => asked).toHaveLength(1);
    await SessionService.clearSession();
    // Spied on after the lock: the handler calls isValid when it has the document, just before it
    // waits for the unlocking. Noting 'unlocked' after that call means that a document opened too
    // early would come first in `order`.
    const isLookedAt = vi.spyOn(SessionService, 'isValid');
    answer(new Response('text', { headers: { 'Content-Disposition': 'attachment; filename="a.pdf"' } }));
    await expect.poll(() => isLookedAt).toHaveBeenCalled();
    order.push('unlocked');
    await SessionService.activateSession();
    await done;
    expect(order).toEqual(['unlocked', 'opened']);
  });

  it('tells that it failed before the page comes back', async () => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    const handle = await listen();
    // Switched on after `listen`, which still needs real time to get its home seeker.
    vi.useFakeTimers();
    const done = handle({ action: 'download', documentId: 5 }, hide, show);
    await expect.poll(() => toast()).toBe('downloadListener.failed');
    // After the failure message the handler waits 2000 ms before it calls `show`. At 1900 the page
    // must still be away; the next 2000 go well past that moment.
    await vi.advanceTimersByTimeAsync(1900);
    expect(show).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(2000);
    await done;
    expect(show).toHaveBeenCalledOnce();
  });

  it('brings the page back when nobody is known, and ignores other messages', async () => {
    answers['/v1/zoekende/7'] = undefined;
    const handle = await listen();
    // A string, null and another action all fail the check on the message, so the handler returns
    // before it hides the page.
    for (const message of ['download', null, { action: 'close' }]) await handle(message, hide, show);
    expect(hide).not.toHaveBeenCalled();
    await handle({ action: 'download', documentId: 5 }, hide, show);
    // Without an id nothing is requested and there is no file, yet `show` must follow `hide`, or
    // the page would stay hidden.
    expect(asked).toEqual([]);
    expect(show).toHaveBeenCalledOnce();
  });
});

// The columns are path, status, allowed origin and whether the error page appears. A 200 that
// names another origin than the app's is fatal, but one without the header is not, since nothing
// can be concluded from it.
it.each([
  ['a failing server', '/v1/zoekende/7', 503, '*', true],
  ['a page of something in between', '/v1/zoekende/7', 200, 'https://proxy.example.org', true],
  ['an answer whose origins are hidden', '/v1/zoekende/7', 200, undefined, false],
  ['a refusal', '/v1/zoekende/7', 403, window.location.origin, false],
  ['a request that the app can do without', '/v1/woning/1/woonlasten', 500, '*', false],
])('shows the error page for a fatal failure only: %s', async (_, path, status, origin, isFatal) => {
  // Makes the home seeker's path one that the app can't do without. The path of the woonlasten is
  // not registered, so even its 500 is not fatal.
  FatalEndpointRegistrationService.register({ name: 'getAccount', url: '/zoekende/7' });
  const { result } = await render(useFetchErrorHandler);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const headers = origin && { 'Access-Control-Allow-Origin': origin };
  const response = new Response(null, { status, headers: headers || {} });
  // A Response made by hand has an empty, read-only `url`, so the property is defined on the
  // object itself.
  Object.defineProperty(response, 'url', { value: `https://housing.example.org${path}` });
  result.current(response);
  expect(store.getState().fetchInterceptorError.error).toBe(isFatal);
});

it('logs the home seeker into the chat, again after each login', async () => {
  onPhone('android');
  vi.spyOn(SunshineConversationsService, 'isInitialized', 'get').mockReturnValue(true);
  const enter = vi.spyOn(SunshineConversationsService, 'loginUser').mockResolvedValue();
  answers['/v1/zoekenden/7/norvo-conversational-token'] = { token: 'chat' };
  const { act } = await render(useZoekendeForChat);
  await expect.poll(() => enter).toHaveBeenCalledExactlyOnceWith('chat');
  // The same home seeker returns below, so it is the logout in between that has to make the hook
  // enter the chat a second time.
  await act(async () => {
    store.dispatch(userSetTokens(null, null));
    resetRequestCaches(store.dispatch);
  });
  await act(() => logIn(7));
  await expect.poll(() => enter).toHaveBeenCalledTimes(2);
});

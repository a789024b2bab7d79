/*
 * Tests the searches, filters, sorting and screens of the offer in a browser, with a fetch that
 * answers from a table by path. Before each test the table, the log of requests, the store and the
 * session are made anew. A test then changes answers, renders a hook or a component around that
 * store, and checks both what comes out and what was sent. An answer can be held back as a
 * promise, which lets a test look at the state in between.
 */
import type { WithSlice } from '@reduxjs/toolkit';
import i18next from 'i18next';
import type { ReactNode } from 'react';
import { initReactI18next } from 'react-i18next';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render as renderElement, renderHook } from 'vitest-browser-react';
import { ZoekendeProvider } from '@/housing/hooks/useZoekende';
import 'vox-design-system/global.css';
import { defineCustomElements } from 'vox-design-system/react';
import { type EnvironmentConfig, setEnvironmentConfig } from '@/app/config/config';
import { historyRef } from '@/app/navigation/historyRef';
import { simulateShell } from '@/app/platform/shell';
import { simulatedSecureStore } from '@/app/platform/simulatedSecureStore';
import { RefetchProvider, useRefetch } from '@/app/refetch/refetchRegistry';
import { SessionService } from '@/app/session/sessionService';
import { userSetTokens } from '@/app/session/userSlice';
import { loadState } from '@/app/storage/savedState';
import { clearStore } from '@/app/store/rootReducer';
import { setValidSession } from '@/app/store/sections/session';
import { ToastType, toastHideMessage } from '@/app/store/sections/toast';
import { type AppStore, configureAppStore, type RootState } from '@/app/store/store';
import { createAppTheme } from '@/app/theme/createAppTheme';
import { AppThemeProvider } from '@/app/theme/themeContext';
import { apiSlice } from '@/housing/client/apiSlice';
import { zoekprofielEndpoints } from '@/housing/client/zoekprofielEndpoints';
import { useOffer } from '@/housing/hooks/useOffer';
import {
  type AanbodResponse,
  DwellingTypeCategorie,
  type Locatie,
  mapVerzamelAdvertentie,
  type VerzamelAdvertentie,
} from '@/housing/records/advertentie';
import { ModalPage } from '@/shell/pages/ModalPage';
import buildTheme from '@/themes/halvern/customerTheme';
import { useWordFor } from '@/translations/useWordFor';
import { zoekprofielOptions } from '../../services/data/choices';
import { locaties } from '../../services/data/places';
import { filterAndSortConfiguration } from '../../services/portal/configuration';
import { useHaastrijNotifications } from './alerts/useHaastrijNotifications';
import { addFilterStateListOption, resetAllFilterStateLists, selectFilters } from './filters/filtersSlice';
import { LocationFilter } from './filters/location/LocationFilter';
import { useFilters, useSavedZoekprofiel, useSavedZoekprofielAsFilters } from './filters/useSavedZoekprofiel';
import { useSaveFiltersToZoekprofiel, useSaveProfileForTipMessages } from './filters/useSaveZoekprofiel';
import { ResetFilterButton } from './filters/widgets/ResetFilterButton';
import { OfferList } from './list/OfferList';
import { OfferListButton } from './list/OfferListButton';
import { PagedOfferList } from './list/PagedOfferList';
import { BottomDwellingCards } from './map/BottomDwellingCards';
import {
  type ListSearch,
  useAdvertenties,
  useFilteredOutOffers,
  useHomeExchangeAdvertenties,
  useLocaties,
  useUnsuitableOffersMetaData,
  useVerzamelAdvertentie,
} from './offerQueries';
import {
  changeOffersSorting,
  OffersSortingUpdatedBy,
  profileIsLate,
  selectActiveSorting,
} from './offersSlice';
import { OffersTabsComponent } from './pages/OffersTabsComponent';
import { OfferTabs } from './pages/offersTabs';
import { TipberichtOffersPage } from './pages/TipberichtOffersPage';
import { useOffersSorting } from './useOffersSorting';

// No translations are loaded, so a text comes out as its key. That is why buttons are looked up
// below by names such as general.back.
await i18next.use(initReactI18next).init({ lng: 'nl' });
const theme = createAppTheme(await buildTheme());

/**
 * Its id is the one in the token and in the paths of the answers, so 7 has to stay the same in all
 * of them.
 */
const zoekende = {
  id: 7,
  inschrijfgegevens: {},
  profiel: { huishoudgrootte: 2 },
  blokkade: null,
  aanvrager1: { persoonsgegevens: {}, adres: { land: { id: 1 } } },
};
const offers = { data: [{ id: 101 }], _metadata: { total_search_count: 1, page: 0 } };
/**
 * The one saved choice is bedroom 2, which shows up in a search as the condition on
 * sleepingRoom.id.
 */
const profiel = { id: 3, zoekendeId: 7, slaapkamerIds: [2] };
const slaapkamer = { id: 2, naam: '2' };

/**
 * One request as the fetch below has logged it. Query values are text, also for numbers, so a
 * limit of 20 is found as '20'.
 */
interface Sent {
  method: string;
  path: string;
  query: Record<string, string>;
  body: Record<string, unknown> | undefined;
}

/** By path. A promise is an answer that is still to come; nothing is a refusal. */
let answers: Record<string, unknown>;
let sent: Sent[];
let store: AppStore;

/**
 * Runs a hook inside the store and the provider of the home seeker, without theme or custom
 * elements. Components are rendered with show instead.
 */
const render = <Result,>(hook: () => Result) =>
  renderHook(hook, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <ZoekendeProvider>{children}</ZoekendeProvider>
      </Provider>
    ),
  });
const portalRequests = () => sent.filter(({ path }) => path.startsWith('/portal/'));
/**
 * Only the searches for adverts. Those for locations have a path of their own and do not count
 * here.
 */
const searches = () => sent.filter(({ path }) => path === '/v1/actueel-aanbod');

beforeEach(async () => {
  localStorage.clear();
  simulateShell({ platform: 'web', plugins: { SecureStoragePlugin: simulatedSecureStore().plugin } });
  setEnvironmentConfig({
    endpoint: 'https://portal.example.org',
    qabEndpoint: 'https://housing.example.org',
    apiEndpoint: 'https://search.example.org',
  } as EnvironmentConfig);
  sent = [];
  answers = {
    '/v1/zoekende/7': zoekende,
    '/v1/zoekende/7/inkomen': [],
    '/v1/zoekprofiel/options': { ...zoekprofielOptions, locaties },
    '/v1/zoekprofiel': profiel,
    '/v1/actueel-aanbod': offers,
    '/v1/aanbod/woningruil-wederzijds-passend': { woningIds: ['901'] },
  };
  // Has to be in place before the session is activated at the end of this setup, as requests may
  // start from then on.
  vi.stubGlobal('fetch', async (request: Request) => {
    const { pathname: path, searchParams } = new URL(request.url);
    const text = await request.text();
    // Logged before the answer is awaited, so a request that is still waiting already counts as
    // sent.
    sent.push({
      method: request.method,
      path,
      query: Object.fromEntries(searchParams),
      body: text ? JSON.parse(text) : undefined,
    });
    // The table is read when a request comes in, so a test can change an answer between two
    // requests, or define a getter that works it out.
    const answer = await answers[path];
    // The body of a response can be read only once, and the same answer may serve several
    // requests.
    if (answer instanceof Response) return answer.clone();
    // A path missing from the table is refused with a 403, so deleting an entry is enough to make
    // a request fail.
    return answer === undefined ? Response.json({ message: 'No' }, { status: 403 }) : Response.json(answer);
  });
  store = configureAppStore();
  SessionService.init(store);
  // Only the middle part of the token carries something: the encoded JSON that names home seeker
  // 7.
  store.dispatch(userSetTokens(`a.${btoa(JSON.stringify({ sub: 'zoekende:7' }))}.c`, 'refresh'));
  await SessionService.activateSession();
});

// Takes away the false fetch and the simulated shell, so that they do not reach the next test.
afterEach(() => {
  vi.unstubAllGlobals();
  simulateShell();
});

describe('a search of the offer', () => {
  // Each case holds back one of the answers that the search depends on. The hook is used twice
  // with equal arguments, and both uses have to share a single request.
  it.each([
    ['the incomes', '/v1/zoekende/7/inkomen'],
    ['the saved profile', '/v1/zoekprofiel'],
  ])('waits for %s, and is sent once', async (_, path) => {
    // Gets its real work inside the promise below. Calling it lets the held answer through.
    let arrive = () => {};
    const answer = answers[path];
    answers[path] = new Promise((resolve) => {
      arrive = () => resolve(answer);
    });
    // Two properties are given, but the query expected below has only the first, +city.name.
    const option = { property: ['+city.name', '+street'] };
    store.dispatch(changeOffersSorting({ option: option as never }));
    const { result } = await render(() => [useAdvertenties({ limit: 20 }), useAdvertenties({ limit: 20 })]);
    // By now the other requests are under way, so the empty list of searches two lines on means
    // waiting and not merely a slow start.
    await expect.poll(() => sent.map((request) => request.path)).toContain('/v1/zoekprofiel/options');
    expect(result.current[0]?.data).toBeUndefined();
    expect(searches()).toEqual([]);
    arrive();
    await expect.poll(() => result.current[0]?.data?.data).toHaveLength(1);
    // The array has to match in length too, which proves that there was one search. Its filters
    // hold the category of the tab and bedroom 2 from the profile, so neither was sent too early.
    expect(searches()).toMatchObject([
      {
        query: { locale: 'nl_NL', limit: '20', page: '0', sort: '+city.name' },
        body: {
          filters: {
            $and: [
              { $and: [{ 'dwellingType.categorie': { $eq: 'woning' } }, { $or: expect.any(Array) }] },
              { $or: [{ 'sleepingRoom.id': { $eq: 2 } }, expect.anything()] },
            ],
          },
          woningzoekende: { huishoudgrootte: 2 },
        },
      },
    ]);
  });

  // The last number is the time in milliseconds to let pass. Only a profile that stays silent
  // needs it; a refusal or a failure has to let the search go on at once.
  it.each([
    ['is refused', undefined, 0],
    ['fails, without waiting for the next try', new Response(null, { status: 503 }), 0],
    ['keeps silent for two seconds', new Promise(() => {}), 2000],
  ])('does without a saved profile that %s', async (_, answer, patience) => {
    // Only setTimeout is faked, so the two seconds of the last case pass in one step. Nothing else
    // moves it on, so a retry that waits for a timer does not come by itself.
    vi.useFakeTimers({ toFake: ['setTimeout'] });
    onTestFinished(() => void vi.useRealTimers());
    answers['/v1/zoekprofiel'] = answer;
    const { result, act } = await render(() => useAdvertenties());
    await expect.poll(() => sent.some(({ path }) => path === '/v1/zoekprofiel')).toBe(true);
    vi.advanceTimersByTime(patience);
    await expect.poll(() => result.current.data?.data).toHaveLength(1);
    // Without the profile its bedrooms must be missing from the filters, though the search itself
    // has been made.
    expect(JSON.stringify(searches()[0]?.body?.filters)).not.toContain('sleepingRoom');
    // Six tries would take eight seconds.
    const paths = sent.map(({ path }) => path);
    // Counts only what came before the first search, as later requests for the profile say nothing
    // about how long the search waited.
    const before = paths.slice(0, paths.indexOf('/v1/actueel-aanbod'));
    expect(before.filter((path) => path === '/v1/zoekprofiel').length).toBeLessThan(6);
    // Asked for again, it doesn't take the adverts away.
    answers['/v1/zoekprofiel'] = new Promise(() => {});
    // Makes the profile be asked for again, this time with an answer that does not come. The
    // adverts already found have to stay.
    await act(async () => void store.dispatch(apiSlice.util.invalidateTags(['Zoekprofiel'])));
    expect(result.current.data?.data).toHaveLength(1);
  });

  // The answer is empty on purpose, as only the limit that was sent matters here.
  it('finds the places of all adverts, more than the service gives by itself', async () => {
    answers['/v1/locaties'] = { data: [], _metadata: {} };
    const { result } = await render(() => useLocaties());
    await expect.poll(() => result.current.data?.data).toEqual([]);
    const { query } = sent.find(({ path }) => path === '/v1/locaties')!;
    expect(Number(query.limit)).toBeGreaterThan(5000);
  });

  // With a limit of 0 only the total comes back, so the order is left out of the request. A change
  // of order then leaves the arguments equal.
  it('counts in no order', async () => {
    const sortBy = (property: string) =>
      store.dispatch(changeOffersSorting({ option: { property: [property] } as never }));
    sortBy('+city.name');
    const { result, act } = await render(() => useAdvertenties({ limit: 0 }));
    await expect.poll(() => result.current.data?._metadata.total_search_count).toBe(1);
    await act(async () => void sortBy('-city.name'));
    // Neither a new request under way nor a second one in the log: the answer in the cache still
    // fits.
    expect(result.current).toMatchObject({ isFetching: false, data: offers });
    expect(searches()).toMatchObject([{ query: { limit: '0' } }]);
  });

  // Four kinds of query are used together, so that each has to stop by itself when the session
  // becomes invalid.
  it('is not asked again while the app is locked', async () => {
    answers['/v1/woning/101'] = { id: 101, dwellingType: {}, reactionData: {} };
    answers['/v1/verzameladvertentie/3'] = { id: 3, dwellingType: {} };
    const { result, act } = await render(() => [
      useHomeExchangeAdvertenties({}),
      useUnsuitableOffersMetaData(),
      useVerzamelAdvertentie(3),
      useOffer(101),
    ]);
    // All four need an answer first; a query still under way would be taken below for one asked
    // again.
    await expect.poll(() => result.current.every(({ currentData }) => currentData)).toBe(true);
    // Acts as if the window got the focus back and returns the names of the queries that are then
    // pending. A request is marked as pending during the dispatch, so the state can be read right
    // after it.
    const askedOnFocus = () => {
      store.dispatch(apiSlice.internalActions.onFocus());
      const { queries } = (store.getState() as RootState & WithSlice<typeof apiSlice>).api;
      return Object.values(queries).flatMap((query) =>
        query?.status === 'pending' ? query.endpointName : [],
      );
    };
    await act(async () => store.dispatch(setValidSession(false)));
    await act(async () => expect(askedOnFocus()).toEqual([]));
    await act(async () => store.dispatch(setValidSession(true)));
    // Shows that the empty list above came from the lock: with a valid session the same signal
    // does start requests.
    await act(async () => expect(askedOnFocus()).toContain('getOffer'));
  });

  // The offer itself has no answer in the table either, but the incomes are what the hook needs
  // first. Their refusal has to surface as its own error instead of leaving it waiting.
  it('fails when what it needs is refused: one offer can not be asked without the incomes', async () => {
    delete answers['/v1/zoekende/7/inkomen'];
    const { result } = await render(() => useOffer(101));
    await expect.poll(() => result.current.isError).toBe(true);
  });

  it('never shows one kind of offer for another', async () => {
    let woningTypeCategorie = DwellingTypeCategorie.WONING;
    const { result, rerender } = await render(() => useAdvertenties({ woningTypeCategorie }));
    await expect.poll(() => result.current.data?.data).toHaveLength(1);
    // The second category gets no answer, which freezes the moment in which the adverts of the
    // first could still be shown.
    answers['/v1/actueel-aanbod'] = new Promise(() => {});
    woningTypeCategorie = DwellingTypeCategorie.BEDRIJFSRUIMTE;
    await rerender();
    expect(result.current).toMatchObject({ isFetching: true, data: undefined });
  });

  it('keeps what it has when a further page or a refresh fails', async () => {
    // Page 0 of 2 with a total of 2, so there is a further page to ask for.
    answers['/v1/actueel-aanbod'] = {
      ...offers,
      _metadata: { total_search_count: 2, page: 0, page_count: 2 },
    };
    const { result, act } = await render(() => useAdvertenties({ limit: 1 }));
    await expect.poll(() => result.current.hasNextPage).toBe(true);
    // From here each search is refused, first the further page and then the refresh.
    delete answers['/v1/actueel-aanbod'];
    await act(async () => void (await result.current.fetchNextPage()));
    // The advert of the first page has to outlive both failures.
    const held = { data: { data: [{ id: 101 }] } };
    await expect.poll(() => result.current).toMatchObject({ isFetchNextPageError: true, ...held });
    // The refresh replaces the kind of error: it is no longer the next page that failed but the
    // list as a whole. A screen can tell from this where to offer another try.
    await act(async () => void (await result.current.refetch()));
    await expect
      .poll(() => result.current)
      .toMatchObject({ isFetchNextPageError: false, isError: true, ...held });
  });

  // Each case gives the requests during which an advert closes, and the number of requests
  // expected. With 3, the third page reports a total of 8 after two of 9, so all three are loaded
  // anew and the fourth page makes 7. With 3 and 5, another closes during that reload, which
  // leaves totals of 8, 7 and 7. The fourth page brings this to light, and reloading all four
  // gives 11.
  it.each<[string, number[], number]>([
    ['once each', [], 4],
    ['all anew when an advert further up has closed', [3], 3 + 3 + 1],
    ['again when another closes meanwhile', [3, 5], 3 + 3 + 1 + 4],
  ])('asks for its pages %s', async (_, closings, requests) => {
    let offered = [1, 2, 3, 4, 5, 6, 7, 8, 9];
    // A getter, because each answer depends on how many searches have been made. The request being
    // answered is already in the log and is thus the last one there.
    Object.defineProperty(answers, '/v1/actueel-aanbod', {
      get: () => {
        // Takes away the first advert, so the others move up one place. Page 2 would then begin
        // with advert 6 instead of 5, and 5 would be missed without a reload.
        if (closings.includes(searches().length)) offered = offered.slice(1);
        const page = Number(searches().at(-1)?.query.page);
        return {
          data: offered.slice(2 * page, 2 * page + 2).map((id) => ({ id })),
          _metadata: { total_search_count: offered.length, page, page_count: 4 },
        };
      },
    });
    const { result, act } = await render(() => useAdvertenties({ limit: 2 }));
    const seeMore = () => act(async () => void (await result.current.fetchNextPage()));
    await expect.poll(() => result.current.hasNextPage).toBe(true);
    // The first page comes by itself, so three more make the four that page_count promises.
    for (let page = 1; page < 4; page++) await seeMore();
    // Compared with what is on offer at the end: 1 to 8 without closings, 2 to 9 after one and 3
    // to 9 after two. No advert is missing or double.
    await expect.poll(() => result.current.data?.data.map(({ id }) => id)).toEqual(offered.slice(0, 8));
    expect(searches()).toHaveLength(requests);
  });

  // An empty list would tell the user that there are no homes to exchange, while in truth nobody
  // knows.
  it('does not take a failure to find homes for exchange for none', async () => {
    const path = '/v1/aanbod/woningruil-wederzijds-passend';
    const answer = answers[path];
    answers[path] = undefined;
    const { result } = await render(useHomeExchangeAdvertenties);
    await expect.poll(() => result.current).toMatchObject({ isError: true, data: undefined });
    // Without the ids there is nothing to search for, so no search may go out.
    expect(searches()).toEqual([]);
    answers[path] = answer;
    // One call has to be enough to ask for the ids again and then for the adverts that hang on
    // them.
    result.current.refetch();
    await expect.poll(() => result.current).toMatchObject({ isError: false, data: offers });
    // The ids come in as text, '901', and go out as numbers.
    expect(JSON.stringify(searches()[0]?.body)).toContain('{"id":{"$in":[901]}}');
  });

  // The refusal of the options stands for the lost network. The signal below is the one the query
  // library gives when the connection returns, so the test needs no real loss of it.
  it('that failed without a network comes when that is back', async () => {
    const path = '/v1/zoekprofiel/options';
    const answer = answers[path];
    delete answers[path];
    const { result } = await render(() => useAdvertenties());
    await expect.poll(() => result.current.isError).toBe(true);
    answers[path] = answer;
    store.dispatch(apiSlice.internalActions.onOnline());
    await expect.poll(() => result.current.data?.data).toHaveLength(1);
  });

  // Complete filters have both parts. One case below leaves out the categories, and then the
  // filters in force are used as if none had been given.
  const twoRooms = { lists: { slaapkamers: [slaapkamer] }, additionalCategories: [] };
  const isTwoRooms = { 'sleepingRoom.id': { $eq: 2 } };
  it.each([
    ['the filters given', () => useAdvertenties({ queryFilters: twoRooms }), isTwoRooms],
    [
      'those in force, while the others are not complete',
      () => useAdvertenties({ queryFilters: { lists: twoRooms.lists } }),
      { 'dwellingType.categorie': { $eq: 'woning' } },
    ],
    ['the reverse', useFilteredOutOffers, { 'dwellingType.categorie': { $ne: 'woning' } }],
    ['none for what does not suit', useUnsuitableOffersMetaData, undefined],
    ['none for home exchange', useHomeExchangeAdvertenties, undefined],
  ])('takes its filters: %s', async (_, hook, expected) => {
    await render(hook);
    await expect.poll(() => searches()).toHaveLength(1);
    const { filters } = searches()[0]?.body ?? {};
    // Looks for the condition as text, so it may sit at any depth in the nested filters.
    if (expected) expect(JSON.stringify(filters)).toContain(JSON.stringify(expected));
    else expect(filters).toBeUndefined();
  });
});

/**
 * A button that asks again for what the components around it have registered.
 */
const Pull = () => {
  const { refetchAll } = useRefetch();
  return (
    <button type="button" onClick={refetchAll}>
      Pull
    </button>
  );
};

describe('on the screen', () => {
  // Renders a component as the app would, with store, theme and home seeker. The custom elements
  // have to be defined as well, or their tags would stay empty and have no roles to find.
  const show = (content: ReactNode) => {
    defineCustomElements();
    return renderElement(content, {
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>
          <AppThemeProvider value={theme}>
            <ZoekendeProvider>{children}</ZoekendeProvider>
          </AppThemeProvider>
        </Provider>
      ),
    });
  };

  it('a further page that fails can be tried again, below the adverts that are there', async () => {
    const collective = mapVerzamelAdvertentie({
      id: 3,
      objectType: 'verzameladvertentie',
      titel: 'De Linde',
    });
    // A mock, so the test counts the presses that reach the search without a page being loaded.
    const fetchNextPage = vi.fn();
    const { getByRole, getByText } = await show(
      <OfferList
        offers={{ ...offers, data: [collective] } as unknown as AanbodResponse<VerzamelAdvertentie>}
        search={{
          hasNextPage: true,
          isFetching: false,
          isFetchNextPageError: true,
          fetchNextPage,
        }}
      >
        What follows
      </OfferList>,
    );
    await expect.element(getByText('De Linde')).toBeVisible();
    // What comes below the list has to show as well, since a failed page is no reason to hold it
    // back.
    await expect.element(getByText('What follows')).toBeVisible();
    await getByRole('button', { name: 'error.generic.tryAgainButton' }).click();
    await expect.poll(() => fetchNextPage).toHaveBeenCalledOnce();
  });

  it('further adverts come where the user waits for them, below those that were there', async () => {
    const search = { isFetchNextPageError: false, fetchNextPage: vi.fn() };
    // Draws the list in one of two states: with 8 adverts a further page is on its way, with any
    // other number the list is complete.
    const list = (count: number) => {
      const data = Array.from({ length: count }, (_, id) =>
        mapVerzamelAdvertentie({ id, objectType: 'verzameladvertentie' }),
      );
      const isFetching = count === 8;
      return (
        <div data-testid="page" style={{ height: 400, overflow: 'auto' }}>
          <PagedOfferList
            type="my-offers"
            search={
              {
                ...search,
                data: { data, _metadata: {} },
                hasNextPage: isFetching,
                isFetching,
              } as unknown as ListSearch
            }
            isPhotoView={false}
          >
            <div style={{ height: 1000 }}>Tip</div>
          </PagedOfferList>
        </div>
      );
    };
    const { rerender, unmount, getByTestId, getByRole } = await show(list(8));
    const page = getByTestId('page').element();
    // Among the empty cards. What comes after the last advert would be pushed away from here.
    const end = 11 * 161;
    // While more adverts are to come, what follows the list is held back.
    expect(page.textContent).not.toContain('Tip');
    page.scrollTop = end;
    // Proves that the list is already long enough to scroll to 11 times 161, or 1771, before the
    // further adverts are there.
    await expect.poll(() => page.scrollTop).toBe(end);
    await rerender(list(14));
    await expect.poll(() => getByRole('listitem').elements()).toHaveLength(14);
    // The adverts took the place of the empty cards, so the view has not moved. The tip is now in
    // the page, below them.
    expect(page.scrollTop).toBe(end);
    expect(page.textContent).toContain('Tip');

    // Another order took its place for a while.
    await unmount();
    const again = await show(list(14));
    // Checked without polling: a list that is mounted again has to have all fourteen at once, not
    // just a first part.
    expect(again.getByRole('listitem').elements()).toHaveLength(14);
  });

  it('places are drawn as they come into view, down to the last one', async () => {
    // Far more than fit in a box 400 pixels high, so some of them must still be undrawn at the
    // start.
    const places = Array.from({ length: 60 }, (_, id) => ({
      id,
      type: 'plaats',
      naam: `Dorp ${id}`,
      children: [],
    }));
    answers['/v1/zoekprofiel/options'] = { ...zoekprofielOptions, locaties: places };
    const { getByRole, getByTestId } = await show(
      <div data-testid="page" style={{ height: 400, overflow: 'auto' }}>
        <LocationFilter />
      </div>,
    );
    await expect.element(getByRole('checkbox', { name: 'Dorp 9', exact: false }).first()).toBeVisible();
    const drawn = () => getByRole('checkbox').elements().length;
    expect(drawn()).toBeLessThan(60);
    const page = getByTestId('page').element();
    // Scrolls to the end as it is now. Drawing more places makes the page longer, so the poll
    // repeats this until all 60 are there.
    const scrollOn = () => {
      page.scrollTop = page.scrollHeight;
      return drawn();
    };
    await expect.poll(scrollOn).toBe(60);
    await getByRole('searchbox').fill('dorp 1');
    // Dorp 1 and Dorp 10 to 19 make eleven. The search is in lower case, so case must not matter.
    await expect.poll(drawn).toBe(11);
  });

  it('what is typed on while places are looked up stays', async () => {
    const { getByRole } = await show(<LocationFilter />);
    const field = getByRole('searchbox');
    await expect.element(field).toBeVisible();
    // Plays a user who types on at the very moment the search starts. The event is composed, so
    // that it also leaves a shadow root as real typing does.
    const typeOn = () => {
      const input = field.element() as HTMLInputElement;
      input.value += 'veld';
      input.dispatchEvent(new InputEvent('input', { bubbles: true, composed: true }));
    };
    // Once is enough: the added text may set off a search of its own, which would otherwise add to
    // it again.
    document.addEventListener('voxSearch', typeOn, { once: true });
    await field.fill('linde');
    await expect.element(getByRole('checkbox', { name: 'Regio Lindeveld' })).toBeVisible();
    // The field must not be set back to linde, the text with which the search began.
    await expect.element(field).toHaveValue('lindeveld');
  });

  it('the list of a tip message stays past midnight, and is left for good', async () => {
    // Makes the title consist of the date alone, so it can be compared with a formatted day.
    i18next.addResource('nl', 'translation', 'offerList.button.tipberichtOffers.title', '{{date}}');
    // Starts in the last second of today, so that one second later it is another day. Timeouts
    // stay real.
    vi.useFakeTimers({ toFake: ['Date', 'setInterval'], now: new Date().setHours(23, 59, 59) });
    onTestFinished(() => void vi.useRealTimers());
    const today = () => new Date().toLocaleDateString('nl');
    const first = today();
    historyRef.current.push('/offers');
    // The place of /offers in the history, to which leaving the list has to return.
    const { idx } = window.history.state;
    const open = () => historyRef.current.push('/offers/tipbericht-offers');
    open();
    const { getByRole } = await show(<TipberichtOffersPage />);
    const title = getByRole('heading', { level: 1 });
    await expect.element(title).toHaveTextContent(first);
    await vi.advanceTimersByTimeAsync(1000);
    expect(today()).not.toBe(first);
    // The list was opened for the day before, and its title must not change under the reader.
    expect(title.element().textContent).toBe(first);
    // Opened anew, the same page takes the new day.
    open();
    await expect.element(title).toHaveTextContent(today());

    await getByRole('button', { name: 'general.back' }).click();
    await getByRole('button', { name: 'confirmGoBackDrawer.confirm' }).click();
    // The list was opened twice, so it is two entries above /offers. Leaving has to go back past
    // both, or the user would land in the same list again.
    await expect.poll(() => window.history.state.idx).toBe(idx);
  });

  it('a count that was refused comes when all is asked for again', async () => {
    delete answers['/v1/actueel-aanbod'];
    const { container, getByRole, getByText } = await show(
      <RefetchProvider>
        <OfferListButton type="unsuitable-offers" />
        <Pull />
      </RefetchProvider>,
    );
    await expect.poll(() => searches().length).toBe(2);
    // The placeholder has to be gone first: then the refusal has been dealt with, and a count that
    // appears later can only come from asking again.
    await expect.poll(() => container.querySelector('vox-skeleton-text')).toBeNull();
    answers['/v1/actueel-aanbod'] = offers;
    // No real click: that gives the page the focus, and with it all is asked for again anyway.
    (getByRole('button', { name: 'Pull' }).element() as HTMLElement).click();
    await expect.element(getByText('offerList.button.unsuitableOffers.subtitle')).toBeVisible();
  });

  it('beside the list lead to adverts of its kind, also while the address names a tab to come', async () => {
    // The address names the tab for vehicles, while the button below belongs to the list of homes.
    historyRef.current.push('/offers?offersTab=voorVoertuig&offersView=list');
    const { getByRole } = await show(
      <OfferListButton type="unsuitable-offers" selectedWoningTypeCategorie={DwellingTypeCategorie.WONING} />,
    );
    await getByRole('button').click();
    const { pathname, search } = historyRef.current.location;
    // The kind comes from the button and not from the address, but the chosen view is kept.
    expect(pathname + search).toBe('/offers/unsuitable-offers?offersTab=woning&offersView=list');
  });

  it('a place is chosen by keyboard, and cleared', async () => {
    const { getByRole } = await show(
      <ModalPage title="Woonplaats" headerEndContent={<ResetFilterButton filterName="locaties" />}>
        <LocationFilter />
      </ModalPage>,
    );
    const region = getByRole('checkbox', { name: 'Regio Lindeveld' });
    await expect.element(region).toBeVisible();
    // Reads the choice from the store, so it does not depend on what has been drawn.
    const chosen = () => selectFilters(store.getState()).lists.locaties?.map(({ naam }) => naam);
    (region.element() as HTMLElement).focus();
    await userEvent.keyboard(' ');
    await expect.poll(chosen).toEqual(['Regio Lindeveld']);
    await userEvent.keyboard(' ');
    await expect.poll(chosen).toEqual([]);
    // Twice before anything could be drawn.
    const box = region.element() as HTMLElement;
    // Both clicks come before a new render, so the second has to start from the store as the first
    // left it. Had it used the last drawn state, the place would be chosen twice.
    box.click();
    box.click();
    expect(chosen()).toEqual([]);

    // Gives the button the focus and presses Enter, after which the choice has to be empty at
    // once. Where the focus goes next differs for each button and is checked by the caller.
    const press = async (button: Element) => {
      (button as HTMLElement).focus();
      await userEvent.keyboard('{Enter}');
      expect(chosen()).toEqual([]);
    };
    box.click();
    const drop = getByRole('button', { name: 'offerList.filter.delete Regio Lindeveld' });
    await expect.element(drop).toBeVisible();
    await press(drop.element());
    await expect.element(drop).not.toBeInTheDocument();
    // The button that was pressed disappears with the place it stood for, so the focus has to move
    // on to an item in the list.
    expect(document.activeElement).toHaveClass('location-item');

    box.click();
    const clear = getByRole('button', { name: 'offerList.filter.delete', exact: true });
    await expect.element(clear).toBeEnabled();
    await press(clear.element());
    // After clearing, the focus goes to the heading of the page instead.
    await expect.element(getByRole('heading', { name: 'Woonplaats' })).toHaveFocus();
  });

  it('the cards of a marker take the focus, and give it back when they close', async () => {
    const onClose = vi.fn();
    // No advert with id 1 is in the table, so its card stays empty. The section around it is drawn
    // all the same, and that is what takes the focus.
    const location = { id: 1, objectType: 'object' } as Locatie;
    const map = (isChosen: boolean) => (
      <>
        <button type="button">Lindelaan 105</button>
        {isChosen && <BottomDwellingCards selectedLocations={[location]} onClose={onClose} />}
      </>
    );
    const { getByRole, rerender } = await show(map(false));
    const marker = getByRole('button', { name: 'Lindelaan 105' });
    // The focus has to be on the marker before the cards come, as they remember what had it then.
    (marker.element() as HTMLElement).focus();
    await rerender(map(true));
    await expect.element(getByRole('region')).toHaveFocus();
    await userEvent.keyboard('{Escape}');
    // The callback is a mock and closes nothing, so the cards go only with the render that
    // follows.
    expect(onClose).toHaveBeenCalledOnce();
    await rerender(map(false));
    await expect.element(marker).toHaveFocus();
  });
});

// In French 0 takes the singular and in Dutch the plural, so a plain test for 1 would not do.
it.each([
  ['nl', 0, 'more'],
  ['nl', 1, 'one'],
  ['fr', 0, 'one'],
])('counts as the language does: in %s, %i takes the word for %s', async (language, count, expected) => {
  await i18next.changeLanguage(language);
  // The language is shared by all tests in this module, so it has to be set back even if this one
  // fails.
  onTestFinished(async () => void (await i18next.changeLanguage('nl')));
  const { result } = await render(useWordFor);
  expect(result.current(count, 'one', 'more')).toBe(expected);
});

it('tells the standing in the fast track anew when the user comes back', async () => {
  // Sets how many reactions were placed in the last period, of the 3 that are the minimum. Three
  // give a success and none gives a warning.
  const placeReactions = (count: number) => {
    answers['/v1/zoekende/7/haastrij-gegevens'] = {
      eindPeriodeDatumTijd: '2027-01-31T23:00:00Z',
      minimaalAantalReactiesLaatsteReactiePeriode: 3,
      aantalReactiesLaatsteReactiePeriode: count,
    };
  };
  answers['/v1/zoekende/7'] = { ...zoekende, profiel: { neemtDeelAanHaastrij: true } };
  placeReactions(3);
  const { result } = await render(useHaastrijNotifications);
  await expect.poll(() => result.current[0]?.type).toBe('success');
  placeReactions(0);
  // The new number is in the table but has not been asked for yet. The return of the focus is what
  // should fetch it.
  store.dispatch(apiSlice.internalActions.onFocus());
  await expect.poll(() => result.current[0]?.type).toBe('warning');
});

describe('the order of the offer', () => {
  it('is the default of the customer until somebody chooses', async () => {
    const { result, act } = await render(() => useOffersSorting());
    // The portal has no answers in this test and refuses, so this is the order built into the app.
    await expect.poll(() => result.current.activeSorting?.name).toBe('prijs+');
    expect(result.current.options.map(({ order }) => order)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 20]);
    const option = result.current.options[2]!;
    await act(async () => {
      // Also records what caused the change, to see further on that this part is not kept.
      store.dispatch(changeOffersSorting({ option, updatedBy: OffersSortingUpdatedBy.FILTERED_OUT }));
    });
    expect(result.current.activeSorting).toEqual(option);
    expect(store.getState().offers?.activeSortingUpdatedBy).toBe('filteredOut');
    // Saving lags behind the store, hence the poll. The next store can be made only once the
    // choice has been written.
    await expect.poll(() => loadState()?.offers?.activeSorting).toEqual({ object: option });

    // A second store starts from what was saved, as after a restart. The choice is there again,
    // but what caused it is not.
    const next = configureAppStore();
    expect(selectActiveSorting()(next.getState())).toEqual(option);
    expect(next.getState().offers?.activeSortingUpdatedBy).toBeNull();
  });

  it('is chosen for projects by themselves, and waits for what the portal says', async () => {
    let arrive = (_: unknown) => {};
    // One of the two answers from the portal is there at once, while the other is held back.
    answers['/portal/core/frontend/getportalconfiguration/format/json'] = { result: { hidePosition: true } };
    answers['/portal/project/frontend/getfilterandsortconfiguration/format/json'] = new Promise((resolve) => {
      arrive = resolve;
    });
    const { result } = await render(() => useOffersSorting('project'));
    await expect.poll(portalRequests).toHaveLength(2);
    // Nothing is active yet. The built-in order would show for a moment and then change under the
    // user.
    expect(result.current.activeSorting).toBeNull();
    arrive(filterAndSortConfiguration('project', 'nl'));
    await expect.poll(() => result.current.activeSorting?.property).toEqual(['+naam']);
    // The order for projects is kept apart, so that of the adverts is still unset.
    expect(selectActiveSorting()(store.getState())).toBeNull();
  });

  it('becomes one of the portal when that answers at last and lacks the built-in one', async () => {
    const { result } = await render(() => useOffersSorting('project'));
    // Both portal requests have been refused by now, so the built-in order is in use.
    await expect.poll(() => result.current.activeSorting?.name).toBe('prijs+');
    answers['/portal/core/frontend/getportalconfiguration/format/json'] = { result: { hidePosition: true } };
    answers['/portal/project/frontend/getfilterandsortconfiguration/format/json'] =
      filterAndSortConfiguration('project', 'nl');
    store.dispatch(apiSlice.internalActions.onOnline());
    // The list from the portal has no prijs+, so the active order has to become one that it does
    // have.
    await expect.poll(() => result.current.activeSorting?.name).toBe('naam+');
  });
});

describe('the saved search profile', () => {
  const filters = () => selectFilters(store.getState());

  it('becomes the filters once', async () => {
    const { result, act } = await render(() => {
      useSavedZoekprofielAsFilters();
      return useSavedZoekprofiel();
    });
    await expect.poll(() => filters().lists.slaapkamers).toEqual([slaapkamer]);
    // The profile changes on the server to bedroom 3, as if it had been saved elsewhere.
    answers['/v1/zoekprofiel'] = { ...profiel, slaapkamerIds: [3] };
    await act(async () => {
      await result.current.refetch();
    });
    await expect.poll(() => result.current.data?.slaapkamers).toMatchObject([{ id: 3 }]);
    // The profile itself is up to date, but the filters keep the bedroom they were first given.
    // Otherwise each refresh would undo what the user had changed.
    expect(filters().lists.slaapkamers).toEqual([slaapkamer]);
    // After the store is cleared, the filters must not keep anything of this user.
    store.dispatch(clearStore());
    expect(filters().lists.slaapkamers).toEqual([]);
  });

  it('becomes the filters also when it was there first, unless the user has emptied them', async () => {
    // Loads the profile without turning it into filters, so that it is already there when the
    // other hook comes.
    const { result } = await render(useSavedZoekprofiel);
    await expect.poll(() => result.current.data?.id).toBe(3);
    const late = await render(useSavedZoekprofielAsFilters);
    // Checked without polling, as the profile is known and the filters have to be filled with the
    // first render.
    expect(filters().lists.slaapkamers).toEqual([slaapkamer]);
    await late.unmount();
    // Empty filters can also be a choice. Rendering the hook again must not fill them a second
    // time.
    store.dispatch(resetAllFilterStateLists());
    await render(useSavedZoekprofielAsFilters);
    expect(filters().lists.slaapkamers).toEqual([]);
  });

  it('stays known when a change of it finds no network', async () => {
    const { result, act } = await render(useSavedZoekprofiel);
    await expect.poll(() => result.current.data?.id).toBe(3);
    // Both the browser's own sign of the network and the requests have to fail, since code can
    // look at either.
    vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
    vi.stubGlobal('fetch', () => Promise.reject(new Error('offline')));
    const { deleteZoekprofiel } = zoekprofielEndpoints.endpoints;
    await act(async () => {
      await store.dispatch(deleteZoekprofiel.initiate({ id: 3, zoekendeId: 7 }));
    });
    // The deletion did not reach the server, so the profile still exists and has to stay in view.
    expect(result.current.data?.id).toBe(3);
  });

  it('takes over the filters once, and tells how that ended', async () => {
    const { result, act } = await render(() => ({
      ...useSavedZoekprofiel(),
      ...useSaveFiltersToZoekprofiel({ doneText: 'saved' }),
      saveForMessages: useSaveProfileForTipMessages(),
      ...useFilters(),
    }));
    const told = () => store.getState().toast;
    const writes = () => sent.filter(({ method }) => method === 'PUT');
    // Before the profile has loaded there is nothing to save into, so this ends in an error at
    // once.
    expect(await result.current.saveForMessages()).toBe(false);
    expect(told()).toMatchObject({ type: ToastType.ERROR });
    await expect.poll(() => result.current.data?.id).toBe(3);
    store.dispatch(addFilterStateListOption({ filterName: 'woningsoorten', option: { id: 1, naam: '' } }));
    await expect.poll(() => result.current.areDifferentFromSaved).toBe(true);

    // Calls save twice in a row, as a double press does, and waits until both the write and the
    // reading after it are done. The old message is hidden first, so the one found afterwards is
    // new.
    const save = async () => {
      store.dispatch(toastHideMessage());
      await act(async () => {
        result.current.saveFilters();
        result.current.saveFilters();
      });
      await expect.poll(() => result.current).toMatchObject({ isBusy: false, isFetching: false });
    };
    await save();
    // The two calls gave one write. It was refused, as the table has no answer for this path.
    expect(writes()).toHaveLength(1);
    expect(writes()[0]?.body).toMatchObject({ woningsoortIds: [1], slaapkamerIds: [] });
    expect(told()).toMatchObject({ type: ToastType.ERROR, message: 'error_sender' });

    // The write breaks off without an answer, so it is unknown whether it arrived. The profile
    // still holds the old choice, and thus it counts as failed.
    answers['/v1/zoekprofiel/3'] = Promise.reject(new TypeError('Failed to fetch'));
    await save();
    expect(told()).toMatchObject({ type: ToastType.ERROR });
    answers['/v1/zoekprofiel/3'] = Promise.reject(new TypeError('Failed to fetch'));
    // The write breaks off again, but now the profile holds type 1 and no bedrooms, just as the
    // filters do. The change has evidently arrived, so the user is told that it was saved.
    answers['/v1/zoekprofiel'] = {
      ...profiel,
      slaapkamerIds: [],
      woningsoortIds: [1],
      wilTipberichtOntvangen: true,
    };
    await save();
    expect(told()).toMatchObject({ type: ToastType.INFO, message: 'saved' });

    answers['/v1/zoekprofiel/3'] = {};
    expect(await result.current.saveForMessages()).toBe(true);
    expect(writes().at(-1)?.body).toMatchObject({ woningsoortIds: [1], slaapkamerIds: [] });
  });

  // Each case gives the tab that the user moves to while waiting, if any, and the tab expected
  // once the profile is there.
  it.each([
    ['that the user was on', undefined, OfferTabs.VOOR_VOERTUIG],
    ['no more once the user has gone to another', OfferTabs.PROJECT_AANBOD, OfferTabs.PROJECT_AANBOD],
  ])('brings the tab %s, also when it is late', async (_, chosen, expected) => {
    let arrive = (_: unknown) => {};
    answers['/v1/zoekprofiel'] = new Promise((resolve) => {
      arrive = resolve;
    });
    // The tab that was open earlier. It can be shown only when the profile brings the category
    // that belongs to it.
    sessionStorage.setItem('OffersPage.tab', OfferTabs.VOOR_VOERTUIG);
    historyRef.current.push('/offers');
    const onChange = vi.fn();
    await renderElement(
      <Provider store={store}>
        <AppThemeProvider value={theme}>
          <ZoekendeProvider>
            <OffersTabsComponent onChange={onChange} />
          </ZoekendeProvider>
        </AppThemeProvider>
      </Provider>,
    );
    // Ends the wait for the profile, so the page falls back on the tab for homes.
    store.dispatch(profileIsLate());
    await expect.poll(() => onChange.mock.lastCall).toEqual([OfferTabs.WONING]);
    if (chosen) historyRef.current.replace(`/offers?offersTab=${chosen}`);
    // Type 20 becomes the category parkingStorage, with which the remembered tab can be shown.
    arrive({ ...profiel, woningTypeIds: [20] });
    await expect.poll(() => filters().additionalCategories).toEqual(['parkingStorage']);
    // The late profile brings the user back to that tab, but not if the address has named another
    // one meanwhile.
    await expect.poll(() => onChange.mock.lastCall).toEqual([expected]);
  });

  it('does not replace what the user chose before it came', async () => {
    let arrive = (_: unknown) => {};
    answers['/v1/zoekprofiel'] = new Promise((resolve) => {
      arrive = resolve;
    });
    const { result } = await render(() => {
      useSavedZoekprofielAsFilters();
      return useSavedZoekprofiel();
    });
    const option = { id: 1, naam: '' };
    store.dispatch(addFilterStateListOption({ filterName: 'woningsoorten', option }));
    arrive(profiel);
    // The profile has arrived and is known, which makes the next check meaningful.
    await expect.poll(() => result.current.data?.id).toBe(3);
    // Bedroom 2 from the profile is left out altogether; it is not merged with what the user
    // chose.
    expect(filters().lists).toMatchObject({ woningsoorten: [option], slaapkamers: [] });
  });
});

/*
 * Drives the configuration hooks through a real store and provider, with `fetch` replaced.
 * `answers` maps a path to what the portal sends and `requests` collects what was asked; both are
 * renewed before each test, as is the store. A test changes an answer, renders a hook and polls
 * until the state follows. Several checks compare by identity with the built-in record, because
 * the hooks return that very object while either answer is lacking.
 */
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { type EnvironmentConfig, setEnvironmentConfig } from '@/app/config/config';
import { userSetTokens } from '@/app/session/userSlice';
import { changeLanguage } from '@/app/store/sections/language';
import { type AppStore, configureAppStore } from '@/app/store/store';
import {
  configurationApiSlice,
  useGetFilterAndSortConfigurationQuery,
  useGetPortalConfigurationQuery,
} from '../client/configurationApiSlice';
import { builtInPortalConfiguration, type FilterType } from '../portal/portalConfiguration';
import { ReactionType } from '../records/reactie';
import {
  PortalConfigurationProvider,
  usePortalConfiguration,
  usePortalIsAwaited,
  useShowTrackAndTraceForReaction,
  useSortingOptions,
} from './usePortalConfiguration';

const settings = '/portal/core/frontend/getportalconfiguration/format/json';
const filterAndSort = (type: FilterType) =>
  `/portal/${type}/frontend/getfilterandsortconfiguration/format/json`;

const nieuwste = { name: 'nieuwste', label: 'Nieuwste', property: ['-publicationDate'], isDefault: false };

let answers: Record<string, unknown>;
let requests: Request[];
let store: AppStore;

const render = <Result,>(hook: () => Result) =>
  renderHook(hook, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <PortalConfigurationProvider>{children}</PortalConfigurationProvider>
      </Provider>
    ),
  });

beforeEach(() => {
  setEnvironmentConfig({ endpoint: 'https://portal.example.org' } as EnvironmentConfig);
  requests = [];
  answers = {
    [settings]: { result: { toonTrackTrace: true, maxAantalReacties: '5' } },
    [filterAndSort('object')]: {
      sortingConfiguration: {
        b: { ...nieuwste, order: '20' },
        a: { ...nieuwste, name: 'plaats', order: '9' },
      },
      filterConfiguration: {
        '0': { zoekprofielName: 'huurprijs', minValue: 100, maxValue: 900, sortOrder: 3 },
        '1': { zoekprofielName: null, minValue: 5 },
        '2': { zoekprofielName: 'later' },
      },
    },
  };
  // Looks up the answer anew for each request, so a test can change what the portal says halfway.
  vi.stubGlobal('fetch', async (request: Request) => {
    requests.push(request);
    // An answer may be a plain value or a promise: a pending one holds the request open, and a
    // rejected one makes `fetch` itself fail, as without a connection.
    const answer = await answers[new URL(request.url).pathname];
    // Undefined stands for a refusal by the server, unlike a rejected promise, where no response
    // comes at all.
    return answer === undefined ? new Response(null, { status: 404 }) : Response.json(answer);
  });
  // A new store has an empty query cache, so no test sees the answers of the one before.
  store = configureAppStore();
  store.dispatch(userSetTokens('secret', 'refresh'));
});

afterEach(() => vi.unstubAllGlobals());

it('holds exactly what the portal says, once both answers are there', async () => {
  // The promise below replaces this at once, as its executor runs synchronously; the initial
  // function only satisfies the type.
  let arrive = (_: unknown) => {};
  const answer = answers[filterAndSort('object')];
  answers[filterAndSort('object')] = new Promise((resolve) => {
    arrive = resolve;
  });
  const { result } = await render(usePortalConfiguration);
  // The second answer is still held back, so even settings that have arrived may not show: the
  // record changes as a whole or not at all.
  expect(result.current).toBe(builtInPortalConfiguration);
  arrive(answer);
  // The sortings keep the order in which they were sent, 20 before 9, while their `order` turns
  // from text into a number. The filter without a name is dropped, and so is `sortOrder`. The
  // number of reactions stays the text '5'.
  await expect
    .poll(() => result.current)
    .toEqual({
      hideReactionData: false,
      hidePosition: false,
      toonBekijkOmgeving: false,
      extraInschrijfduurUitschakelenMogelijk: false,
      maxAantalReacties: '5',
      gebruikKomtNaarBezichtiging: false,
      toonTrackTrace: true,
      trackTraceUitgeslotenModellen: [],
      inkomenOphalenViaMijnOverheidActief: false,
      sortingOptions: [
        { ...nieuwste, order: 20 },
        { ...nieuwste, name: 'plaats', order: 9 },
      ],
      filterConfigurationRent: [
        { zoekprofielName: 'huurprijs', minValue: 100, maxValue: 900 },
        { zoekprofielName: 'later' },
      ],
    });
  // One request for each document: the provider asks, and the hook under test merely reads its
  // context.
  expect(requests).toHaveLength(2);
  for (const { headers } of requests) {
    expect(headers.get('X-Portal-Language')).toBe('nl_NL');
    // The store does hold a token, so an absent header means that the client left it out.
    expect(headers.get('Authorization')).toBeNull();
  }
});

it.each([
  ['fails', undefined],
  ['is empty', {}],
])('keeps to the built-in record when one answer %s', async (_, answer) => {
  answers[filterAndSort('object')] = answer;
  // The same arguments as the provider's, so these queries share its cache entries and show their
  // status.
  const query = { portalLocale: 'nl_NL' };
  const { result } = await render(() => ({
    record: usePortalConfiguration(),
    settings: useGetPortalConfigurationQuery(query).status,
    filterAndSort: useGetFilterAndSortConfigurationQuery({ ...query, filterType: 'object' }).status,
  }));
  await expect
    .poll(() => result.current)
    .toMatchObject({
      settings: 'fulfilled',
      filterAndSort: answer ? 'fulfilled' : 'rejected',
    });
  // An empty object counts as fulfilled, yet it has no keys and is therefore treated like a
  // missing answer.
  expect(result.current.record).toBe(builtInPortalConfiguration);
});

it('comes once the connection does, also while it is in use', async () => {
  const answer = answers[settings];
  answers[settings] = Promise.reject(new TypeError('Failed to fetch'));
  const { result } = await render(usePortalConfiguration);
  // Both first requests must be out before the answer changes, or the failing one would never be
  // used. The test sends no focus event here, so asking again is up to the client.
  await expect.poll(() => requests).toHaveLength(2);
  answers[settings] = answer;
  await expect.poll(() => result.current.maxAantalReacties).toBe('5');
  answers[settings] = { result: { maxAantalReacties: '6' } };
  // Has the same effect as the window getting focus: queries in use that refetch on focus ask
  // again.
  store.dispatch(configurationApiSlice.internalActions.onFocus());
  await expect.poll(() => result.current.maxAantalReacties).toBe('6');
});

it('is awaited until it has failed, not while it is asked for once more', async () => {
  answers[settings] = undefined;
  const { result } = await render(() => ({
    isAwaited: usePortalIsAwaited(),
    isFetching: useGetPortalConfigurationQuery({ portalLocale: 'nl_NL' }).isFetching,
  }));
  await expect.poll(() => result.current).toEqual({ isAwaited: false, isFetching: false });
  // Never settles, which keeps the second attempt in flight while the two flags are compared.
  answers[settings] = new Promise(() => {});
  store.dispatch(configurationApiSlice.internalActions.onFocus());
  await expect.poll(() => result.current).toEqual({ isAwaited: false, isFetching: true });
});

it('asks for the sortings of projects by their own key', async () => {
  await render(() => useSortingOptions('project'));
  // Two requests come from the provider and one from the hook, whose settings query has the same
  // arguments as the provider's. The sortings of projects get a 404 here, as only the address
  // matters.
  await expect.poll(() => requests).toHaveLength(3);
  expect(requests.map(({ url }) => url)).toContain(
    `https://portal.example.org${filterAndSort('project')}?configurationKey=project`,
  );
});

it('follows the language of the app', async () => {
  const { result, act } = await render(usePortalConfiguration);
  await expect.poll(() => result.current.maxAantalReacties).toBe('5');
  // Holds back the settings in the new language, so the moment between the two languages can be
  // observed.
  answers[settings] = new Promise(() => {});
  await act(async () => {
    await store.dispatch(
      changeLanguage({ newLanguage: 'en', i18nService: { language: 'nl', changeLanguage: vi.fn() } }),
    );
  });
  // The Dutch settings are not kept meanwhile: the hooks read `currentData`, which is empty for
  // arguments that have no answer yet.
  expect(result.current).toBe(builtInPortalConfiguration);
  expect(requests.at(-1)?.headers.get('X-Portal-Language')).toBe('en_GB');
});

it('shows the progress of a reaction in treatment only', async () => {
  const { result } = await render(() => ({
    active: useShowTrackAndTraceForReaction({ type: ReactionType.ACTIVE }),
    inTreatment: useShowTrackAndTraceForReaction({ type: ReactionType.IN_TREATMENT }),
  }));
  // The settings switch the progress on for both, so the difference comes from the type of the
  // reaction alone.
  await expect.poll(() => result.current).toEqual({ active: false, inTreatment: true });
});

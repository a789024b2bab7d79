/*
 * Runs the project page in a browser with a stubbed fetch in place of the server. The variables
 * below are that server's state: respond reads them at each request, so a change made by a test
 * shows in the next answer. Before each test they are reset and a home seeker is signed in, which
 * has to be done before the page is rendered.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { type EnvironmentConfig, getConfig, setEnvironmentConfig } from '@/app/config/config';
import { simulateShell } from '@/app/platform/shell';
import { simulatedSecureStore } from '@/app/platform/simulatedSecureStore';
import { SessionService } from '@/app/session/sessionService';
import { userSetTokens } from '@/app/session/userSlice';
import { woningEndpoints } from '@/housing/client/woningEndpoints';
import { ZoekendeProvider } from '@/housing/hooks/useZoekende';
import { createTestStore, portal, TestApp } from '@/shell/testing/TestApp';
import { ProjectOfferPage } from './ProjectOfferPage';

/**
 * The start lies in the past and there is no end, so the time to register has begun and does not
 * run out unless a test sets an end.
 */
const open = { id: 401, naam: 'Molenhof', startdatumAanmelden: '2020-01-01T00:00:00Z' };
let project: typeof open & { einddatumAanmelden?: string };

/** What the server holds, and how it answers to a registration and to the question after it. */
let registrations: { id: number; projectId: number }[];
/**
 * Set by a test before it clicks the button. It may also throw: the stubbed fetch is async, so the
 * throw becomes a rejected promise, as with a lost connection.
 */
let register: () => Response;
/**
 * Makes the list of registrations answer 403, whatever registrations holds.
 */
let isListRefused: boolean;
let store: ReturnType<typeof createTestStore>;

/**
 * Paths are compared by their ending, so "/aanmelding" does not match "/aanmeldingen". A path
 * without an answer of its own gets a 403.
 */
const respond = (path: string, method: string) => {
  if (path.endsWith('/aanmelding') && method === 'POST') return register();
  if (path.endsWith('/aanmeldingen')) {
    return isListRefused
      ? Response.json({ message: 'No' }, { status: 403 })
      : Response.json({ data: registrations });
  }
  // This promise never settles, so a request for it stays loading for the rest of the test.
  if (path.endsWith('/woonlasten')) return new Promise<Response>(() => {});
  if (path === '/v1/project/401') return Response.json(project);
  if (path === '/v1/zoekende/7') {
    return Response.json({ id: 7, inschrijfgegevens: {}, profiel: {}, aanvrager1: { persoonsgegevens: {} } });
  }
  return Response.json({ message: 'No' }, { status: 403 });
};

beforeEach(async () => {
  localStorage.clear();
  simulateShell({ platform: 'web', plugins: { SecureStoragePlugin: simulatedSecureStore().plugin } });
  setEnvironmentConfig({
    ...getConfig(),
    endpoint: portal,
    qabEndpoint: 'https://housing.example.org',
    apiEndpoint: 'https://search.example.org',
  } as EnvironmentConfig);
  // A copy, so that an end date set by one test does not leak into the next.
  project = { ...open };
  registrations = [];
  isListRefused = false;
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(true);
  // The stub reads url and method from its argument, so it relies on fetch being called with a
  // Request object.
  vi.stubGlobal('fetch', async (request: Request) => respond(new URL(request.url).pathname, request.method));
  store = createTestStore();
  // The middle part of the token is the encoded payload. Its subject ends in 7, the id for which
  // respond knows a home seeker.
  store.dispatch(userSetTokens(`a.${btoa(JSON.stringify({ sub: 'zoekende:7' }))}.c`, 'refresh'));
  await SessionService.activateSession();
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
  simulateShell();
});

/**
 * Acts as the server accepting a registration. The projectId has to equal the id of the project
 * above for the page to find it as its own.
 */
const store401 = () => registrations.push({ id: 9, projectId: 401 });

it.each([
  [
    'though its answer was lost',
    () => {
      // Stored before the throw: the server has the registration, though the client just sees a
      // failed request.
      store401();
      throw new TypeError('Failed to fetch');
    },
    'Afmelden',
  ],
  [
    'though the list of registrations fails after it',
    () => {
      // The registration succeeds, but the list is refused from here on, so the page ends with a
      // retry button and not with "Afmelden".
      store401();
      isListRefused = true;
      return new Response(null, { status: 204 });
    },
    'Probeer opnieuw',
  ],
])('tells that a registration has arrived, %s', async (_, answer, next) => {
  register = answer;
  await render(
    <TestApp store={store}>
      <ZoekendeProvider>
        <ProjectOfferPage id={401} />
      </ZoekendeProvider>
    </TestApp>,
  );
  await page.getByRole('button', { name: 'Aanmelden' }).click();
  await expect.element(page.getByText('Je bent aangemeld voor dit project.')).toBeVisible();
  // No name is given, so this relies on the drawer having a single button.
  await page.getByRole('dialog').getByRole('button').click();
  await expect.element(page.getByRole('button', { name: next })).toBeVisible();
  // query() looks once and does not wait, so it has to follow the awaited check on the next
  // button.
  expect(page.getByRole('button', { name: 'Aanmelden' }).query()).toBeNull();
});

it('takes no registrations any more once the time for them is over, also on a page that lies open', async () => {
  // Just the date and the intervals are faked. Timeouts stay real, so that code waiting on them
  // still moves on.
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'] });
  // The end is one minute ahead on the faked clock; moving on by 61 seconds below passes it by one
  // second.
  project.einddatumAanmelden = new Date(Date.now() + 60_000).toISOString();
  await render(
    <TestApp store={store}>
      <ZoekendeProvider>
        <ProjectOfferPage id={401} />
      </ZoekendeProvider>
    </TestApp>,
  );
  await expect.element(page.getByRole('button', { name: 'Aanmelden' })).toBeVisible();
  await vi.advanceTimersByTimeAsync(61_000);
  await expect.element(page.getByRole('button', { name: 'Aanmelden' })).not.toBeInTheDocument();
});

it('offers no second registration while something else is still loading', async () => {
  // Stores the registration before answering, so a list fetched afterwards contains it.
  register = () => {
    store401();
    return new Response(null, { status: 204 });
  };
  const { getWoonlasten } = woningEndpoints.endpoints;
  // Started before the page is rendered and never answered, so it is pending during the whole
  // test. The list of registrations has to be fetched again regardless, or "Afmelden" would not
  // appear.
  store.dispatch(getWoonlasten.initiate({ woningId: 104, zoekendeId: 7, language: 'nl' }));
  await render(
    <TestApp store={store}>
      <ZoekendeProvider>
        <ProjectOfferPage id={401} />
      </ZoekendeProvider>
    </TestApp>,
  );
  await page.getByRole('button', { name: 'Aanmelden' }).click();
  await page.getByRole('dialog').getByRole('button').click();
  await expect.element(page.getByRole('button', { name: 'Afmelden' })).toBeVisible();
});

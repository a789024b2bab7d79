/*
 * Runs the message dialog and the preferences together in a browser, against a simulated phone and
 * a push service that runs within the test. A stubbed fetch stands between them: it answers for
 * the housing back end from a table, passes push requests on to the service, and can make them
 * fail in four ways. Each test gets a new phone, store and service, and starts on /start with a
 * session for home seeker 7. Tests steer through the phone and the accident, and read the result
 * from the page, the store and the recorded requests.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { getConfig, setEnvironmentConfig } from '@/app/config/config';
import { SlugRouteProvider } from '@/app/content/slugRoutes';
import { historyRef } from '@/app/navigation/historyRef';
import { simulateShell } from '@/app/platform/shell';
import { notificationApiSlice } from '@/app/push/notificationApiSlice';
import { simulatePhone } from '@/app/push/simulatedPhone';
import { takeTurn } from '@/app/push/subscriptionQueue';
import { SessionService } from '@/app/session/sessionService';
import { userSetTokens } from '@/app/session/userSlice';
import { toastHideMessage } from '@/app/store/sections/toast';
import { aanbiedingEndpoints } from '@/housing/client/aanbiedingEndpoints';
import { ZoekendeProvider } from '@/housing/hooks/useZoekende';
import { OffersFilterNotificationPage } from '@/offers/filters/pages/OffersFilterNotificationPage';
import { createTestStore, TestApp } from '@/shell/testing/TestApp';
import { zoekprofielOptions } from '../../../services/data/choices';
import { createPush } from '../../../services/push/push';
import { PushNotificationPreferences } from './PushNotificationPreferences';
import { PushNotifications } from './PushNotifications';

/** Of the housing back end, by path; what is not here is refused. */
const answers: Record<string, unknown> = {
  '/v1/zoekende/7': { id: 7, inschrijfgegevens: {}, profiel: {}, aanvrager1: { persoonsgegevens: {} } },
  '/v1/aanbiedingen': { data: [] },
  '/v1/zoekprofiel/options': zoekprofielOptions,
  '/v1/zoekprofiel': { id: 3, zoekendeId: 7 },
};

let phone: ReturnType<typeof simulatePhone>;
let store: ReturnType<typeof createTestStore>;
/**
 * The paths asked of the housing back end; requests to the push service are not among them.
 */
let asked: string[];
/** The groups that the push service has for the phone. */
let registered: string[];
/** What becomes of a registration in place of its answer, of the question which groups there are, or of all. */
let accident: 'refused' | 'answer lost' | 'no groups' | 'service down' | undefined;

beforeEach(async () => {
  asked = [];
  accident = undefined;
  registered = [];
  const service = createPush();
  // The order of the checks matters: a service that is down answers nothing at all, housing
  // included, and a refused registration returns before its groups are noted.
  vi.stubGlobal('fetch', async (request: Request) => {
    const { hostname, pathname } = new URL(request.url);
    if (accident === 'service down') return Response.json({}, { status: 503 });
    if (pathname.endsWith('/register')) {
      if (accident === 'refused') return Response.json({}, { status: 500 });
      // A body can be read once, so a clone is read here and the request itself stays whole for
      // the service.
      registered = (await request.clone().json()).device.subscribedNotificationGroups;
      // The service does store the groups, but the app sees the error that fetch gives for a
      // broken connection.
      if (accident === 'answer lost') {
        await service.fetch(request);
        throw new TypeError('Failed to fetch');
      }
    }
    if (accident === 'no groups' && pathname.endsWith('/groups')) return Response.json({}, { status: 500 });
    if (hostname === 'push.example.org') return service.fetch(request);
    asked.push(pathname);
    // Awaited, so that an entry of the table may also be a promise: a test can then decide when
    // the answer comes.
    const answer = await answers[pathname];
    return answer ? Response.json(answer) : Response.json({ message: 'No' }, { status: 403 });
  });
  setEnvironmentConfig({
    ...getConfig(),
    appType: 'qy-app',
    qabEndpoint: 'https://housing.example.org',
    notificationEndpoint: 'https://push.example.org',
  });
  phone = simulatePhone();
  store = createTestStore();
  // Built like a JWT, three parts with dots between them. Only the middle one has content: its sub
  // names home seeker 7, the same as in the table of answers.
  store.dispatch(userSetTokens(`a.${btoa(JSON.stringify({ sub: 'zoekende:7' }))}.c`, 'refresh'));
  await SessionService.activateSession();
  // A known starting point, so that a test can tell by the path that a button has led somewhere.
  historyRef.current.replace('/start');
  await render(
    <TestApp store={store}>
      <SlugRouteProvider list={{ contact: { path: '/app/contact' } }}>
        <ZoekendeProvider>
          <PushNotifications />
          <PushNotificationPreferences />
        </ZoekendeProvider>
      </SlugRouteProvider>
    </TestApp>,
  );
  // The registration starts after rendering. A message sent before the phone was asked for its
  // token might find nobody listening.
  await expect.poll(() => phone.push.getToken).toHaveBeenCalled();
});

afterEach(async () => {
  // What is still on its way would be the next test's.
  await takeTurn(async () => {});
  // After the queue has run empty, as a request still waiting there would otherwise go to the real
  // fetch.
  vi.unstubAllGlobals();
  simulateShell();
});

/**
 * The notification has texts of its own, Nieuws and Van de melding, which show up wherever the
 * data brings none.
 */
const receive = (data: object, id?: string) =>
  phone.send('notificationReceived', {
    notification: { id, title: 'Nieuws', body: 'Van de melding', data },
  });

// The first row has a path that must lose to that of its group. The last has neither group nor
// path, and its button leads to the contact page.
it.each([
  [{ notificationGroup: 'aanbieding-zoekende', path: '/elsewhere' }, 'Bekijken', '/track-reactions'],
  [{ notificationGroup: 'inschrijving-zoekende' }, 'Bekijken', '/profile'],
  [{ notificationGroup: 'tipbericht', buttonText: 'Kijk' }, 'Kijk', '/offers/tipbericht-offers'],
  [{ path: '/offers/101' }, 'Bekijken', '/offers/101'],
  [{ buttonText: 'Bel ons' }, 'Bel ons', '/app/contact'],
])('a message with %j has a button "%s" to %s', async (data, button, path) => {
  // The empty title must give way to that of the notification, while the body from the data must
  // win from it.
  receive({ ...data, title: '', body: 'Van de dienst' });
  await expect.element(page.getByText('Nieuws')).toBeVisible();
  await expect.element(page.getByText('Van de dienst')).toBeVisible();
  await page.getByRole('button', { name: button }).click();
  await expect.poll(() => historyRef.current.location.pathname).toBe(path);
});

it('a message shows each time it comes, and one about an offer made has these fetched anew', async () => {
  const { getAanbiedingen } = aanbiedingEndpoints.endpoints;
  // The subscription that this leaves open is what makes RTK Query fetch again once the tag is
  // invalidated; without a subscriber the entry would just be dropped.
  await store.dispatch(getAanbiedingen.initiate({ zoekendeId: 7, language: 'nl' }));
  const count = () => asked.filter((path) => path === '/v1/aanbiedingen').length;
  for (const notificationGroup of ['tipbericht', 'aanbieding-zoekende']) {
    // In the second round this also proves that the tip message of the first did not cause a
    // request.
    expect(count()).toBe(1);
    receive({ notificationGroup });
    await page.getByRole('button', { name: 'Sluiten' }).click();
    await expect.element(page.getByText('Nieuws')).not.toBeVisible();
  }
  await expect.poll(count).toBe(2);
});

it('leaves in the tray of the phone what the user has not read here', async () => {
  const id = crypto.randomUUID();
  phone.state.tray = [{ id: 'unheard' }, { id }];
  receive({}, id);
  const close = page.getByRole('button', { name: 'Sluiten' });
  await expect.element(close).toBeVisible();
  // Showing the message is not enough to clear it from the tray; closing it is, and the other
  // message stays.
  expect(phone.state.tray).toHaveLength(2);
  await close.click();
  await expect.poll(() => phone.state.tray).toEqual([{ id: 'unheard' }]);
});

it('shows messages that come together one after the other', async () => {
  const titles = ['Aanbieding', 'Inschrijving', 'Inschrijving', 'Nieuw aanbod'];
  // Sent without waiting in between, with the same title twice, so that equal messages are seen
  // not to merge.
  for (const title of titles) receive({ title });
  // One is open and three wait behind it.
  await expect.poll(() => store.getState().dialog.waiting).toHaveLength(3);
  for (const [index, title] of titles.entries()) {
    await expect.element(page.getByRole('dialog', { name: title, exact: true })).toBeVisible();
    await page.getByRole('button', { name: 'Sluiten' }).click();
    // After the first is closed 2 are left, then 1, then 0. The last time nothing was waiting, so
    // the maximum keeps the number from becoming -1. The list may be absent when it is empty.
    await expect.poll(() => store.getState().dialog.waiting ?? []).toHaveLength(Math.max(2 - index, 0));
  }
  await expect.poll(() => store.getState().dialog.isOpen).toBe(false);
});

it('a tap on a message whose texts the phone keeps to itself leads to its page', async () => {
  const data = { notificationGroup: 'aanbieding-zoekende' };
  // A tap with data but without title or body, the case in which no dialog should come up.
  phone.send('notificationActionPerformed', {
    actionId: 'tap',
    notification: { id: crypto.randomUUID(), data },
  });
  await expect.poll(() => historyRef.current.location.pathname).toBe('/track-reactions');
});

it('leads to the settings of a phone that shows no messages, and notices when it does', async () => {
  const settings = page.getByRole('button', { name: 'Open de instellingen' });
  // Changes the permission as if in the phone's settings, then reports that the app is active
  // again, which is when it has to look anew.
  const comeBack = (receive: string) => {
    phone.state.receive = receive;
    phone.send('appStateChange', { isActive: true });
  };
  // Waits for the switches first, so that the missing button below does not merely mean that
  // nothing has been drawn yet.
  await expect.poll(() => page.getByRole('switch').all()).toHaveLength(3);
  expect(settings.query()).toBeNull();
  comeBack('denied');
  await expect.element(settings).toBeVisible();
  comeBack('granted');
  await expect.element(settings).not.toBeInTheDocument();
});

it('tells when the groups could not be loaded, and tries again', async () => {
  await expect.poll(() => page.getByRole('switch').all()).toHaveLength(3);
  accident = 'no groups';
  // Empties the cache, so that the groups are asked for again while that request fails.
  store.dispatch(notificationApiSlice.util.resetApiState());
  const retry = page.getByRole('button', { name: 'Probeer opnieuw' });
  await expect.element(retry).toBeVisible();
  accident = undefined;
  await retry.click();
  await expect.poll(() => page.getByRole('switch').all()).toHaveLength(3);
});

it('tells of a choice that the service did not store, and builds on what it has', async () => {
  const [first, second] = [page.getByRole('switch').nth(0), page.getByRole('switch').nth(1)];
  const hasToldFailure = () => store.getState().toast.type === 'error';
  await expect.element(second).toBeVisible();
  accident = 'refused';
  await first.click();
  await expect.poll(hasToldFailure).toBe(true);
  // The switch follows what is stored and falls back after the refusal.
  await expect.element(first).not.toBeChecked();

  // Clears the first failure, since the check at the end would otherwise find the old message.
  store.dispatch(toastHideMessage());
  // Now the service has the group although the app was told of an error. The next change must
  // include it.
  accident = 'answer lost';
  await first.click();
  await expect.poll(() => registered).toHaveLength(1);
  accident = undefined;
  await second.click();
  // Two groups can only be registered here if the second choice was added to the first instead of
  // replacing it.
  await expect.poll(() => registered).toHaveLength(2);
  await expect.element(first).toBeChecked();
  expect(hasToldFailure()).toBe(false);
});

it('tells that the last group stays switched on while the service is down', async () => {
  const last = page.getByRole('switch').first();
  await last.click();
  await expect.poll(() => registered).toHaveLength(1);
  await expect.element(last).toBeChecked();
  accident = 'service down';
  // Tries to switch the only group off. That fails, so the switch must keep showing what the
  // service still has.
  await last.click();
  await expect.poll(() => store.getState().toast.type).toBe('error');
  await expect.element(last).toBeChecked();
});

it('keeps every choice of groups that are switched quickly', async () => {
  const switches = page.getByRole('switch');
  await expect.poll(() => switches.all().length).toBe(3);
  // Clicks the elements directly and in one go, without the waiting that a click through the page
  // brings, so that the changes overlap.
  const switchAll = () => {
    for (const element of switches.elements()) (element as HTMLElement).click();
  };
  switchAll();
  await expect.poll(() => registered).toHaveLength(3);
  for (const one of switches.all()) await expect.element(one).toBeChecked();
  // All go off and the second goes on again right after, while the earlier changes may still be on
  // their way. Only that one may be left.
  switchAll();
  await switches.nth(1).click();
  // Looks at the attribute for both outcomes: true for index 1 and false for the others.
  for (const [index, one] of switches.all().entries()) {
    await expect.element(one).toHaveAttribute('aria-checked', String(index === 1));
  }
  await expect.poll(() => registered).toHaveLength(1);
});

it('switches tip messages on for who leaves while the search profile is being saved', async () => {
  // A placeholder until the promise below is made. Its executor runs at once, so from then on save
  // is the function that lets the answer through.
  let save = (_: object) => {};
  answers['/v1/zoekprofiel/3'] = new Promise((resolve) => {
    save = resolve;
  });
  // A second tree on the same store, so that it can be removed while the preferences of the first
  // stay.
  const { getByRole, unmount } = await render(
    <TestApp store={store}>
      <ZoekendeProvider>
        <OffersFilterNotificationPage />
      </ZoekendeProvider>
    </TestApp>,
  );
  const yes = getByRole('radio', { name: 'Ja, stuur mij een melding' });
  await expect.element(yes).toBeVisible();
  // The click has to wait until the profile has been asked for, as the save goes to the id from
  // that answer.
  await expect.poll(() => asked).toContain('/v1/zoekprofiel');
  await yes.click();
  await expect.poll(() => asked).toContain('/v1/zoekprofiel/3');
  // Leaves while the save is still pending; the answer is released after that. The empty object is
  // truthy, so fetch returns it as a success.
  await unmount();
  save({});
  // The subscription follows the save, and must happen although the page that began it is gone.
  await expect.poll(() => registered).toEqual(['tipbericht']);
});

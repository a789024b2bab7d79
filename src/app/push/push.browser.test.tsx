/*
 * Runs the two push hooks in one component against a simulated phone and a push service that is
 * created for each test. The stubbed fetch logs what the app asks in `requests` and passes it on
 * to that service, so a test can check either the requests or, through groupsOf, what the service
 * has kept. Tests steer the phone by its events, the service by isServiceUp and answersCome, and
 * the user by the session. The queue of group changes belongs to a module and outlives a test,
 * which is why afterEach waits for it.
 */
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { browserRef } from '@/app/browser/inAppBrowserService';
import { type EnvironmentConfig, setEnvironmentConfig } from '@/app/config/config';
import { historyRef } from '@/app/navigation/historyRef';
import { simulateShell } from '@/app/platform/shell';
import { SessionService } from '@/app/session/sessionService';
import { userSetTokens } from '@/app/session/userSlice';
import { resetAppFC } from '@/app/store/resetApp';
import { type AppStore, configureAppStore } from '@/app/store/store';
import { createPush } from '../../../services/push/push';
import { simulatePhone } from './simulatedPhone';
import { takeTurn } from './subscriptionQueue';
import { usePushNotificationRegistration } from './usePushNotificationRegistration';
import { usePushNotificationSubscriptionQueue } from './usePushNotificationSubscriptionQueue';

let phone: ReturnType<typeof simulatePhone>;
let store: AppStore;
let service: ReturnType<typeof createPush>;
/**
 * `at` is the simulated time in milliseconds, from which a test works out pauses. `groups` stays
 * undefined for anything but a POST.
 */
let requests: { at: number; method: string; path: string; headers: Headers; groups?: string[] }[];
let isServiceUp: boolean;
/** Holds the service's answers back. */
let answersCome: Promise<void> | undefined;

/** A message counts once for as long as the app runs. */
let runs = 0;
/**
 * Two calls with one name in the same test give equal objects, so a call serves both for sending a
 * message and for expecting it.
 */
const named = (name: string) => ({ id: `${name} ${runs}` });

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
/**
 * The groups that each registration sent, in order. Requests are logged before they are answered,
 * so one that fails counts as well.
 */
const registrations = () => requests.filter(({ method }) => method === 'POST').map(({ groups }) => groups);
/**
 * The two steps are separate because tests need them apart: the tokens say who is logged in, the
 * activation opens the app. clearSession only locks it again, while userSetTokens(null, null) is
 * the logout.
 */
const logIn = async (token = 'token') => {
  await store.dispatch(userSetTokens(token, 'refresh'));
  await SessionService.activateSession();
};
/** Lets requests and renders go on for a while. */
const pass = (duration = 0) => vi.advanceTimersByTimeAsync(duration);

beforeEach(() => {
  runs += 1;
  // Only timeouts and the date are simulated, so a test can step through pauses of seconds while
  // other clocks of the browser go on.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  setEnvironmentConfig({
    appType: 'qy-app',
    notificationEndpoint: 'https://push.example.org',
  } as EnvironmentConfig);
  phone = simulatePhone();
  store = configureAppStore();
  SessionService.init(store);
  service = createPush();
  requests = [];
  isServiceUp = true;
  answersCome = undefined;
  vi.stubGlobal('fetch', async (request: Request) => {
    const { method, url, headers } = request;
    // Read from a clone, since a body can be read only once and the service still has to read it.
    const body = method === 'POST' ? await request.clone().json() : undefined;
    const groups = body?.device.subscribedNotificationGroups;
    requests.push({ at: Date.now(), method, path: new URL(url).pathname, headers, groups });
    const answer = isServiceUp ? await service.fetch(request) : new Response('{}', { status: 503 });
    // The service has handled the request by now. Holding back here gives a test the moment at
    // which a change is stored but the app doesn't know it yet.
    await answersCome;
    return answer;
  });
});

// An empty turn ends only after the turns queued before it. These may still send requests, so
// fetch has to stay stubbed until then.
afterEach(async () => {
  // What is still on its way would be the next test's.
  await takeTurn(async () => {});
  vi.useRealTimers();
  vi.unstubAllGlobals();
  simulateShell();
});

/**
 * A test that needs nobody logged in calls rerender(undefined) afterwards: passing undefined here
 * would bring back the default user.
 */
const renderPush = async (externalId = 'zoekende:12') => {
  const onMessage = vi.fn();
  const hooks = await renderHook(
    (user?: string) => {
      usePushNotificationRegistration(onMessage, user);
      return usePushNotificationSubscriptionQueue(user);
    },
    { wrapper, initialProps: externalId },
  );
  return { ...hooks, onMessage };
};

it('registers an unknown phone, and changes its groups one after the other', async () => {
  await logIn();
  const { result, unmount } = await renderPush();
  await expect.poll(() => result.current.result).toEqual({ isLoading: false, isPossible: true });
  // One registration without groups: readGroups registers a device that the service doesn't know,
  // and nothing was remembered for this user.
  expect(registrations()).toEqual([[]]);
  expect(requests[0]!.headers.get('X-QAB-TOKEN')).toBe('token');
  expect(requests[0]!.headers.has('Authorization')).toBe(false);

  result.current.subscribe('tipbericht');
  result.current.subscribe('aanbieding-zoekende');
  result.current.unsubscribe('tipbericht');
  // One registration from the start and one for each of the three choices. Every one sends the
  // whole list, so a change that didn't wait for the one before it would undo that.
  await expect.poll(() => registrations()).toHaveLength(4);
  expect(registrations().slice(1)).toEqual([
    ['tipbericht'],
    ['tipbericht', 'aanbieding-zoekende'],
    ['aanbieding-zoekende'],
  ]);
  await unmount();
});

it('goes on with the changes when their page is left', async () => {
  await logIn();
  const { result, unmount } = await renderPush();
  await expect.poll(() => result.current.result.isPossible).toBe(true);
  const { subscribe } = result.current;
  // The three calls come before the page is gone, but their requests don't. The last registration
  // has all three groups only if the queue runs on and each change builds on the former.
  for (const group of ['tipbericht', 'aanbieding-zoekende', 'inschrijving-zoekende']) subscribe(group);
  await unmount();
  await expect.poll(() => registrations().at(-1)).toHaveLength(3);
});

it('drops the changes of who logs out', async () => {
  // Shaped like a JWT of which only the middle part means something: base64 of JSON whose `sub` is
  // the user, such as zoekende:12. It makes the two logins differ by user.
  const tokenOf = (id: number) => `a.${btoa(JSON.stringify({ sub: `zoekende:${id}` }))}.c`;
  await logIn(tokenOf(12));
  const { result, rerender, unmount } = await renderPush();
  await expect.poll(() => result.current.result.isPossible).toBe(true);
  // Locks the app, so that the next choice is still waiting in the queue when its user logs out.
  await SessionService.clearSession();
  result.current.subscribe('tipbericht');
  await store.dispatch(userSetTokens(null, null));
  await rerender('zoekende:13');
  await logIn(tokenOf(13));
  await expect.poll(() => result.current.result).toEqual({ isLoading: false, isPossible: true });
  result.current.subscribe('aanbieding-zoekende');
  await expect.poll(() => registrations().at(-1)).toEqual(['aanbieding-zoekende']);
  // Looks through the registrations of both users, as the dropped choice must turn up under
  // neither.
  expect(registrations().flat()).not.toContain('tipbericht');
  await unmount();
});

const aanbieding = 'aanbieding-zoekende';
/**
 * Changes both the answer to a question and the event, so the app gets the same token whichever
 * way it learns of it.
 */
const getToken = (token: string) => {
  phone.push.getToken.mockResolvedValue({ token });
  phone.send('tokenReceived', { token });
};
/** What the service sends to the phone under a token. */
const groupsOf = async (token: string) => {
  const answer = await service.request(`/api/v1/user/zoekende:12/device/${token}`);
  return (await answer.json()).subscribedNotificationGroups;
};

// Each row changes the token from T1 to T2 at an awkward moment. The third element is what T2 must
// end up with, by default the one group chosen under T1.
it.each<[string, (user: Awaited<ReturnType<typeof renderPush>>) => unknown, string[]?]>([
  ['while the app is open', () => getToken('T2')],
  [
    'while the app is locked',
    async () => {
      await SessionService.clearSession();
      getToken('T2');
      await SessionService.activateSession();
    },
  ],
  [
    'while the service is away',
    async () => {
      isServiceUp = false;
      getToken('T2');
      // Once this request is logged it is bound to get the 503, so the service can come back
      // without rescuing that attempt. The network event then starts a new one without waiting for
      // the pause.
      await expect.poll(() => requests.at(-1)!.path).toContain('T2');
      isServiceUp = true;
      phone.send('networkStatusChange', { connected: true });
    },
  ],
  [
    'while it cannot read what it keeps',
    async () => {
      const { get } = phone.secureStore;
      // Only the remembered groups can't be read; other keys still work. readGroups must then give
      // up and not register an empty list, which would lose the choice.
      const read = vi.spyOn(phone.secureStore, 'get').mockImplementation(async ({ key }) => {
        if (key.startsWith('pushGroups')) throw new Error('Asleep');
        return get({ key });
      });
      getToken('T2');
      await expect.poll(() => read.mock.calls.some(([{ key }]) => key.startsWith('pushGroups'))).toBe(true);
      // Restored in a turn of its own, so not before the attempt that met the error has ended.
      await takeTurn(async () => read.mockRestore());
      phone.send('networkStatusChange', { connected: true });
    },
  ],
  [
    'right after another choice',
    ({ result }) => {
      // The choice may be made under either token. Under T1 it is remembered and carried along,
      // under T2 it is added to what was carried along, so the result is the same.
      result.current.subscribe('tipbericht');
      getToken('T2');
    },
    [aanbieding, 'tipbericht'],
  ],
  [
    'while the app is closed',
    async ({ unmount }) => {
      await unmount();
      getToken('T2');
      // The new store has to be in place before renderPush, because the wrapper takes it from this
      // variable. The choice can then only come from what the phone's secure store has kept.
      store = configureAppStore();
      SessionService.init(store);
      await logIn();
      await renderPush();
    },
  ],
])('goes on with the chosen groups under a token that the phone gets %s', async (_, change, groups) => {
  await logIn();
  const user = await renderPush();
  await expect.poll(() => user.result.current.result.isPossible).toBe(true);
  user.result.current.subscribe(aanbieding);
  await expect.poll(() => groupsOf('T1')).toEqual([aanbieding]);
  await change(user);
  await expect.poll(() => groupsOf('T2')).toEqual(groups ?? [aanbieding]);
});

it('leaves the chosen groups behind with a logout', async () => {
  await logIn();
  const { result, rerender } = await renderPush();
  await expect.poll(() => result.current.result.isPossible).toBe(true);
  let answer = () => {};
  // From here the service stores the first choice while the app still waits for the answer, and
  // the second choice waits behind it.
  answersCome = new Promise((resolve) => {
    answer = resolve;
  });
  result.current.subscribe(aanbieding);
  result.current.subscribe('tipbericht');
  await expect.poll(() => groupsOf('T1')).toEqual([aanbieding]);
  await store.dispatch(userSetTokens(null, null));
  await rerender(undefined);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await store.dispatch(resetAppFC());
  getToken('T2');
  // The same user as before, so the remembered groups would have the same key. Only the mark of
  // the login tells the late answer apart.
  await rerender('zoekende:12');
  await logIn();
  answer();
  await expect.poll(() => groupsOf('T2')).toEqual([]);
  // Checked again after the queue has emptied, as a leftover change could still have arrived after
  // the first look.
  await takeTurn(async () => {});
  expect(await groupsOf('T2')).toEqual([]);
});

it('takes the groups over that a former version registered for an iPhone under its other token, however late that comes', async () => {
  phone = simulatePhone('ios');
  const device = { token: 'APPLE', subscribedNotificationGroups: [aanbieding] };
  const body = JSON.stringify({ externalId: 'zoekende:12', device });
  // Goes straight to the service before the app starts, so the app has no knowledge of this
  // registration.
  await service.request('/api/v1/user/register', { method: 'POST', body });
  await logIn();
  const { result } = await renderPush();
  await expect.poll(() => result.current.result.isPossible).toBe(true);
  phone.send('apnsTokenReceived', { token: 'APPLE' });
  await expect.poll(() => groupsOf('T1')).toEqual([aanbieding]);
  // takeOverGroups empties the other token only after the groups are stored under T1, so a failure
  // in between doesn't lose them.
  await expect.poll(() => groupsOf('APPLE')).toEqual([]);
});

it('registers the token that replaces one that was still being deleted', async () => {
  await logIn();
  const { result } = await renderPush();
  await expect.poll(() => result.current.result.isPossible).toBe(true);
  phone.push.getToken.mockResolvedValue({ token: 'T2' });
  // Coming to the front is what has the app ask for its token again; no tokenReceived event is
  // sent here.
  phone.send('appStateChange', { isActive: true });
  await expect.poll(() => groupsOf('T2')).toEqual([]);
});

it('keeps the groups of a phone while the service is down, and asks again ever more slowly', async () => {
  isServiceUp = false;
  await logIn();
  const { unmount } = await renderPush();
  // Small steps let the answers come in between. A pause is then measured a little too long, such
  // as 1050 for 1000, which rounding down to seconds takes away.
  while (requests.length < 5) await pass(50);
  const pauses = requests.slice(1).map(({ at }, index) => at - requests[index]!.at);
  expect(pauses.map((pause) => Math.floor(pause / 1000))).toEqual([1, 2, 4, 8]);
  // A 503 doesn't mean that the device is unknown. Registering it on that ground would replace its
  // groups by none.
  expect(registrations()).toEqual([]);
  await unmount();
});

it('registers the phone as soon as the user allows messages in its settings', async () => {
  phone.state.receive = 'denied';
  await logIn();
  const { unmount } = await renderPush();
  await pass(1000);
  expect(phone.push.getToken).not.toHaveBeenCalled();
  phone.state.receive = 'granted';
  phone.send('appStateChange', { isActive: true });
  await expect.poll(() => phone.push.getToken).toHaveBeenCalledOnce();
  await unmount();
});

it('asks for a token again when the phone could not give one without a network', async () => {
  phone.push.getToken.mockRejectedValueOnce(new Error('No network'));
  await logIn();
  const { result, unmount } = await renderPush();
  // The failure has to come first: only then does the returning network have something to repeat.
  await expect.poll(() => phone.push.getToken).toHaveBeenCalledOnce();
  phone.send('networkStatusChange', { connected: true });
  await expect.poll(() => result.current.result.isPossible).toBe(true);
  await unmount();
});

it('forgets the token of who logged out without a network when that returns, and never that of the next user', async () => {
  await logIn();
  const { result, rerender, unmount } = await renderPush();
  await expect.poll(() => result.current.result.isPossible).toBe(true);
  phone.push.deleteToken.mockRejectedValueOnce(new Error('No network'));
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await store.dispatch(userSetTokens(null, null));
  await rerender(undefined);
  await expect.poll(() => phone.push.deleteToken).toHaveBeenCalledOnce();
  phone.send('networkStatusChange', { connected: true });
  await expect.poll(() => phone.push.deleteToken).toHaveBeenCalledTimes(2);
  await rerender('zoekende:13');
  await logIn();
  await expect.poll(() => phone.push.getToken).toHaveBeenCalledTimes(2);
  phone.send('networkStatusChange', { connected: true });
  // Gives a mistaken third deletion time to show. It would take the token away from the user who
  // has just logged in.
  await pass(1000);
  expect(phone.push.deleteToken).toHaveBeenCalledTimes(2);
  await unmount();
});

it('hears a message once, also after the content was away', async () => {
  await logIn();
  const former = await renderPush();
  await expect.poll(() => phone.push.getToken).toHaveBeenCalledOnce();
  phone.state.isActive = false;
  phone.send('notificationReceived', { notification: named('held') });
  // Lets the hook find out that the app is in the background, and so hold the message, before it
  // is unmounted.
  await pass();
  await former.unmount();
  const { onMessage, unmount } = await renderPush();
  await expect.poll(() => phone.push.getToken).toHaveBeenCalledTimes(2);
  phone.state.isActive = true;
  phone.send('notificationReceived', { notification: named('now') });
  await expect.poll(() => onMessage).toHaveBeenCalledOnce();
  await SessionService.activateSession();
  await pass(1000);
  // `now` came while the app was active and was told at once. `held` had to wait for the
  // activation and the second after it, so it comes last although it was sent first.
  expect(onMessage.mock.calls.map(([message]) => message)).toEqual([named('now'), named('held')]);
  expect(former.onMessage).not.toHaveBeenCalled();
  await unmount();
});

it('brings a tapped message to the front, also one that was told behind a page of the portal', async () => {
  await logIn();
  const { onMessage, unmount } = await renderPush();
  await expect.poll(() => phone.push.getToken).toHaveBeenCalled();
  const close = vi.fn();
  browserRef.current = { close, show: () => {}, hide: () => {}, addEventListener: () => {} };
  const notification = named('told');
  phone.send('notificationReceived', { notification });
  await expect.poll(() => onMessage).toHaveBeenCalledOnce();
  expect(close).not.toHaveBeenCalled();
  phone.send('notificationActionPerformed', { actionId: 'tap', notification });
  // Checked without polling: the page has to close within the event itself.
  expect(close).toHaveBeenCalledOnce();
  await unmount();
});

it('holds messages back until their user has unlocked the app', async () => {
  await logIn();
  const { onMessage, rerender, unmount } = await renderPush();
  await expect.poll(() => phone.push.getToken).toHaveBeenCalled();

  phone.send('notificationReceived', { notification: named('at once') });
  await expect.poll(() => onMessage).toHaveBeenCalledExactlyOnceWith(named('at once'), undefined);
  onMessage.mockClear();

  await SessionService.activateSession();
  phone.state.isActive = false;
  phone.send('notificationReceived', { notification: named('first') });
  await pass(1000);
  expect(onMessage).not.toHaveBeenCalled();
  // Some are tapped in the tray as well.
  phone.send('notificationReceived', { notification: named('second') });
  await pass();
  // The same message arrives a second time, now as a tap. It must still be told once, and with the
  // tap.
  phone.send('notificationActionPerformed', { actionId: 'tap', notification: named('second') });
  await pass();
  await SessionService.activateSession();
  // The messages come exactly 1000 ms after the activation: nothing at 999, both at the next
  // millisecond, in the order in which they arrived.
  await pass(999);
  expect(onMessage).not.toHaveBeenCalled();
  await pass(1);
  expect(onMessage.mock.calls).toEqual([
    [named('first'), undefined],
    [named('second'), { actionId: 'tap' }],
  ]);
  onMessage.mockClear();

  await store.dispatch(userSetTokens(null, null));
  await rerender(undefined);
  // Shows that the logout has been dealt with, so the next message comes when nobody is logged in.
  await expect.poll(() => phone.push.deleteToken).toHaveBeenCalledOnce();
  phone.send('notificationReceived', { notification: named('for the former user') });
  await pass();
  await rerender('zoekende:13');
  await logIn();
  await pass(1000);
  expect(onMessage).not.toHaveBeenCalled();
  await unmount();
});

it('holds messages back until their user has come through the login', async () => {
  historyRef.current.replace('/login');
  await logIn();
  const { onMessage, unmount } = await renderPush();
  await expect.poll(() => phone.push.getToken).toHaveBeenCalled();
  phone.send('notificationActionPerformed', { actionId: 'tap', notification: named('early') });
  await pass();
  // An activation on the login page must release nothing. The same steps are repeated below on
  // another page, so the page alone makes the difference.
  await SessionService.activateSession();
  await pass(1000);
  expect(onMessage).not.toHaveBeenCalled();
  historyRef.current.replace('/');
  await SessionService.activateSession();
  await pass(1000);
  expect(onMessage).toHaveBeenCalledExactlyOnceWith(named('early'), { actionId: 'tap' });
  await unmount();
});

/*
 * Runs the two-factor steps on the real kit store against a test client that stands in for the
 * network. A stubbed `fetch` records each request and passes it to the client, so the tests can
 * check the step state, the cached list and the traffic together. The store is shared by all
 * tests, which is why each one ends with a logout and a reset.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { DEMO_CODE, DEMO_PASSWORD } from '../../../services/data/people';
import { createTestClient } from '../../../services/testClient';
import { forgetUser, kitStore } from '../core/kitStore';
import { logout, selectAccessToken } from '../matching/matchingAuth';
import { configure } from '../matching/matchingConfiguration';
import { qabApi } from '../matching/qabApi';
import { mfaApi } from './mfaApi';
import { getRemainingTries } from './mfaHooks';
import { associate, cancelStep, startAssociation, startDeletion } from './mfaSection';
import type { MfaMethod } from './model';

const { dispatch, getState } = kitStore;
const { login } = qabApi.endpoints;
const { getAuthenticators, challengeMfa, associateMfa, deleteAuthenticator } = mfaApi.endpoints;

let requests: Request[];
let client: ReturnType<typeof createTestClient>;

/**
 * Cuts the seven characters of `/api/v1` from the path: `/api/v1/mfa/authenticators` becomes `GET
 * /mfa/authenticators`.
 */
const asked = () => requests.map(({ method, url }) => `${method} ${new URL(url).pathname.slice(7)}`);
const mfa = () => getState().mfa;
/**
 * Reads the cache without asking for anything; undefined means that there is no list in it.
 */
const cachedMethods = () => getAuthenticators.select(undefined)(getState() as never).data;

/**
 * Just a grant with audience `mfa` moves the steps; without it this is an ordinary login of the
 * app.
 */
const passwordGrant = (username: string, audience?: string, password = DEMO_PASSWORD) =>
  dispatch(login.initiate({ grantType: 'password', clientId: 'tqe', username, password, audience }));

const logIn = async (username: string) => {
  const { data } = await passwordGrant(username);
  return data;
};

/**
 * Lets go of the list at once. An invalidated entry without subscribers is removed from the cache,
 * so the next call after a change asks again.
 */
const listMethods = async (token?: string) => {
  const request = dispatch(getAuthenticators.initiate(token));
  const { data = [] } = await request;
  request.unsubscribe();
  return data;
};

beforeEach(() => {
  client = createTestClient();
  requests = [];
  vi.stubGlobal('fetch', async (request: Request) => {
    // A request body can be read once, so a clone is kept and the original goes to the client.
    requests.push(request.clone());
    return client.app.request(request);
  });
  dispatch(configure({ qabUrl: `${client.world.addresses.housing}/api` }));
});

// Logging out and forgetting the user bring the shared store back to its start; otherwise a step
// or a list would leak into the next test.
afterEach(() => {
  dispatch(logout());
  dispatch(forgetUser());
  vi.unstubAllGlobals();
});

describe('going through the steps', () => {
  const choose = (associatingAuthenticator: MfaMethod) => associate({ associatingAuthenticator });

  // Each row gives a name, the actions, and the step, history and method they should lead to. In
  // the second row the history grows to `configure`, `associate`; cancelling pops `associate` and
  // keeps `sms`, as the choice is shown again. One more cancel, in the third row, pops `configure`
  // and clears the method.
  it.each([
    ['nowhere to go back to', [cancelStep()], 'configure', [], null],
    [
      'from the password to the choice',
      [startAssociation(), choose('sms'), cancelStep()],
      'associate',
      ['configure'],
      'sms',
    ],
    [
      'from the choice',
      [startAssociation(), choose('sms'), cancelStep(), cancelStep()],
      'configure',
      [],
      null,
    ],
    ['the only method needs no choice', [choose('totp')], 'confirmAccess', ['configure'], 'totp'],
    [
      'a start counts only at the start',
      [startDeletion(), startAssociation()],
      'confirmAccess',
      ['configure'],
      null,
    ],
  ])('%s', (_, actions, currentStep, history, associatingAuthenticator) => {
    for (const action of actions) dispatch(action);
    expect(mfa()).toMatchObject({ currentStep, history, associatingAuthenticator });
  });
});

it('switches a method on, and off again', async () => {
  await logIn('zoeker');
  // Kept to compare at the end: the tokens for the steps must not replace the session's.
  const session = selectAccessToken(getState());
  expect((await listMethods()).some(({ active }) => active)).toBe(false);

  dispatch(startAssociation());
  dispatch(associate({ associatingAuthenticator: 'totp' }));
  // A wrong password is not a request for a second factor, so the step stays where it is.
  await passwordGrant('zoeker', 'mfa', 'wrong');
  expect(mfa().currentStep).toBe('confirmAccess');
  // No method is on yet, so the password alone suffices. Its access token becomes the `mfaToken`,
  // and the chosen method leads to `confirmEnroll`.
  await passwordGrant('zoeker', 'mfa');
  expect(mfa().currentStep).toBe('confirmEnroll');

  const { data } = await dispatch(
    associateMfa.initiate({ mfaToken: mfa().mfaToken!, authenticatorTypes: ['otp'] }),
  );
  if (data?.authenticatorType !== 'otp') throw new Error('No set-up of an app');
  const code = { grantType: 'mfa_otp', mfaToken: mfa().mfaToken!, reference: data.reference } as const;
  await dispatch(login.initiate({ ...code, audience: 'mfa', otp: DEMO_CODE }));
  expect(mfa()).toMatchObject({ currentStep: 'configure', history: [], associatingAuthenticator: null });
  // The list is fetched anew here, because leaving `confirmEnroll` invalidated the cached one.
  expect((await listMethods()).filter(({ active }) => active)).toMatchObject([{ authenticatorId: 'totp' }]);

  dispatch(startDeletion());
  // Now that a method is on, the same password is refused with an `mfa_token`, which the state
  // takes over for the challenge.
  await passwordGrant('zoeker', 'mfa');
  expect(mfa().currentStep).toBe('challenge');
  const challenge = { clientId: 'tqe', challengeType: 'otp', authenticatorId: 'totp' } as const;
  const sent = await dispatch(challengeMfa.initiate({ ...challenge, mfaToken: mfa().mfaToken! }));
  // The challenge identifies itself by the token in its body; the session's header must not go
  // along, although the user is logged in.
  expect(requests.at(-1)!.headers.has('Authorization')).toBe(false);
  if (sent.data?.challengeType !== 'otp') throw new Error('No question for a code');
  const { reference } = sent.data;
  // The set-up cleared the chosen method, so this code leads to `delete` and not to
  // `confirmEnroll`.
  await dispatch(
    login.initiate({ ...code, mfaToken: mfa().mfaToken!, reference, audience: 'mfa', otp: DEMO_CODE }),
  );
  expect(mfa().currentStep).toBe('delete');
  await dispatch(deleteAuthenticator.initiate({ mfaToken: mfa().mfaToken!, authenticatorId: 'totp' }));
  expect(mfa()).toMatchObject({ currentStep: 'configure', history: [] });
  expect((await listMethods()).some(({ active }) => active)).toBe(false);
  // None of this has touched the session itself.
  expect(selectAccessToken(getState())).toBe(session);
});

it('believes the list, not a lost answer', async () => {
  await logIn('zoeker');
  // This subscription stays open, so an invalidated list is fetched again without a further call.
  const list = dispatch(getAuthenticators.initiate(undefined));
  await list;
  const isOn = () => cachedMethods()?.some(({ active }) => active);
  /** The next request of this kind arrives, but its answer doesn't. */
  const loseAnswer = (path: string) => {
    // The stub in place is put back as soon as one answer has been dropped. The server has then
    // handled the request, while the caller sees a network error.
    const send = fetch;
    vi.stubGlobal('fetch', async (request: Request) => {
      const answer = await send(request);
      if (!request.url.includes(path)) return answer;
      vi.stubGlobal('fetch', send);
      throw new TypeError('Failed to fetch');
    });
  };

  dispatch(associate({ associatingAuthenticator: 'totp' }));
  await passwordGrant('zoeker', 'mfa');
  const mfaToken = mfa().mfaToken!;
  const { data } = await dispatch(associateMfa.initiate({ mfaToken, authenticatorTypes: ['otp'] }));
  if (data?.authenticatorType !== 'otp') throw new Error('No set-up of an app');
  const code = { grantType: 'mfa_otp', mfaToken, audience: 'mfa', otp: DEMO_CODE } as const;
  loseAnswer('/oauth/token');
  await dispatch(login.initiate({ ...code, reference: data.reference }));
  // The list arrives in the background, hence the polling. It now has `totp` on where nothing was
  // on before, which is what the lost set-up wanted, so the steps finish.
  await expect.poll(() => mfa().currentStep).toBe('configure');
  expect(isOn()).toBe(true);

  // With a method on, access takes the password, a challenge and a code, each with the `mfaToken`
  // the state holds at that moment.
  const confirmAccess = async () => {
    await passwordGrant('zoeker', 'mfa');
    const sent = await dispatch(
      challengeMfa.initiate({
        clientId: 'tqe',
        challengeType: 'otp',
        authenticatorId: 'totp',
        mfaToken: mfa().mfaToken!,
      }),
    );
    if (sent.data?.challengeType !== 'otp') throw new Error('No question for a code');
    await dispatch(login.initiate({ ...code, mfaToken: mfa().mfaToken!, reference: sent.data.reference }));
  };

  // Of another app in place of the first one the list says nothing.
  dispatch(associate({ associatingAuthenticator: 'totp' }));
  await confirmAccess();
  loseAnswer('/oauth/token');
  await dispatch(login.initiate({ ...code, mfaToken: mfa().mfaToken!, reference: 'other' }));
  // The list said `totp` before and says so again. Without a change it proves nothing, so the step
  // has to stay.
  await list.refetch();
  expect(mfa().currentStep).toBe('confirmEnroll');
  // Back to `configure`, the one step from which `startDeletion` does anything.
  dispatch(cancelStep());

  dispatch(startDeletion());
  await confirmAccess();
  // The closing slash matches the deletion but not the request for the list, which must get
  // through to show the result.
  loseAnswer('/mfa/authenticators/');
  await dispatch(deleteAuthenticator.initiate({ mfaToken: mfa().mfaToken!, authenticatorId: 'totp' }));
  await expect.poll(() => mfa().currentStep).toBe('configure');
  expect(isOn()).toBe(false);
  list.unsubscribe();
});

it('leaves the steps alone when the app itself logs in', async () => {
  dispatch(startDeletion());
  await logIn('zoeker');
  expect(mfa().currentStep).toBe('confirmAccess');
  // This login is refused with an `mfa_token`, but without the audience `mfa` the steps don't take
  // it over.
  await logIn('tweefactor');
  expect(mfa()).toMatchObject({ currentStep: 'confirmAccess', mfaToken: null });
});

it('counts down the tries after wrong codes', async () => {
  const { error } = await passwordGrant('tweefactor');
  const { mfa_token: mfaToken } = (error as unknown as { data: { mfa_token: string } }).data;
  const { data } = await dispatch(
    challengeMfa.initiate({ clientId: 'tqe', mfaToken, challengeType: 'oob', authenticatorId: 'sms' }),
  );
  if (data?.challengeType !== 'oob') throw new Error('No code was sent');
  const tries = [];
  for (const bindingCode of ['000000', '000000', '000000']) {
    const answer = await dispatch(
      login.initiate({ grantType: 'mfa_oob', mfaToken, oobCode: data.oobCode, bindingCode }),
    );
    tries.push(getRemainingTries(answer.error));
  }
  expect(tries).toEqual([2, 1, 0]);
  // A refused code without a count parses to NaN and counts as no tries left; another kind of
  // error gives undefined.
  expect(getRemainingTries({ data: { error: 'invalid_mfa' } })).toBe(0);
  expect(getRemainingTries({ data: { error: 'invalid_grant' } })).toBeUndefined();
});

it('asks once for a list that several screens show', async () => {
  await logIn('zoeker');
  // Drops the login's own request from the record.
  requests = [];
  const subscriptions = [undefined, 'other-token'].map((token) =>
    dispatch(getAuthenticators.initiate(token)),
  );
  const [first, second] = await Promise.all(subscriptions);
  expect(asked()).toEqual(['GET /mfa/authenticators']);
  // The same object, not merely an equal one: both tokens share one cache entry, and the second
  // call joins the request under way.
  expect(second!.data).toBe(first!.data);
  for (const subscription of subscriptions) subscription.unsubscribe();
});

it('shows nothing of the former user to the next one', async () => {
  await logIn('zoeker');
  await listMethods();
  dispatch(associate({ associatingAuthenticator: 'sms' }));
  await logIn('zoeker');
  // A fresh token of the same user changes nothing.
  expect(mfa().currentStep).toBe('confirmAccess');
  expect(cachedMethods()).toBeDefined();

  // Another user, by contrast, resets the steps and empties the cached list.
  await logIn('nieuw');
  expect(mfa()).toMatchObject({ currentStep: 'configure', history: [], associatingAuthenticator: null });
  expect(cachedMethods()).toBeUndefined();

  await listMethods();
  dispatch(logout());
  expect(cachedMethods()).toBeUndefined();
});

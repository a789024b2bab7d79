/*
 * Runs the login challenge and the two-factor settings in a real browser against a scripted back
 * end. Each test fills answers with the replies it wants per request, acts as a user through
 * typeCode and press, and then checks the visible Dutch text or the recorded requests. The fetch
 * mock links the two: it records a request, then hands out the next reply. Since the last reply
 * stays in force, a test that expects a new situation must replace the entry before the action
 * that triggers the request.
 */
import i18next from 'i18next';
import { SnackbarProvider } from 'notistack';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { cleanup, render } from 'vitest-browser-react';
import { defineCustomElements } from 'vox-design-system/react';
import { forgetUser, kitStore } from '../core/kitStore';
import { MatchingRootProvider } from '../matching/MatchingRootProvider';
import { LoginChallenge } from './LoginChallenge';
import { Mfa } from './Mfa';
import { OAuthClientProvider } from './OAuthClientProvider';
import 'vox-design-system/global.css';

const housing = 'https://housing.example';
/**
 * Taken before the mock replaces window.fetch, so that other addresses can still be loaded. It is
 * bound because the browser's fetch fails when called on an object other than the window.
 */
const realFetch = window.fetch.bind(window);

// The portal has no text of its own for a wrong password here: the app's serves.
await i18next.init({
  lng: 'nl',
  nsSeparator: false,
  resources: { nl: { translation: { 'Invalid credentials.': 'Deze combinatie is niet bekend.' } } },
});

/**
 * Without a status the reply is a 200, and without a body it is empty.
 */
interface Answer {
  status?: number;
  headers?: Record<string, string>;
  body?: unknown;
}

const sms = {
  authenticator_type: 'oob',
  authenticator_id: 'sms',
  oob_channel: 'sms',
  name: '06 12 34 56 78',
};
const email = { authenticator_type: 'oob', authenticator_id: 'email', oob_channel: 'email', name: 'a@b.nl' };
const totp = { authenticator_type: 'otp', authenticator_id: 'totp' };
const session = { access_token: 'access', refresh_token: 'refresh' };
/**
 * The header decides which message appears: "2" gives the text with 2 tries left, "0" the one
 * about too many wrong codes.
 */
const wrongCode = (tries: string) => ({
  status: 403,
  body: { error: 'invalid_mfa' },
  headers: { 'x-ratelimit-remaining': tries },
});

/** What the back end answers next, by request. The last answer stays. */
let answers: Record<string, Answer[]>;
/**
 * The token is the whole Authorization header, including "Bearer ".
 */
let requests: { name: string; token: string | null; body: Record<string, string> }[];

const asked = (name: string) => requests.filter((request) => request.name === name);

const App = ({ children, language = 'nl' }: { children: ReactNode; language?: string }) => (
  <SnackbarProvider>
    <MatchingRootProvider
      auth={{ tokens: { accessToken: 'mine', refreshToken: 'refresh' } }}
      config={{ language, qabUrl: housing, portalUrl: '', zoekendeId: 7, enableSwitchUser: false }}
    >
      <OAuthClientProvider clientId="tqe">{children}</OAuthClientProvider>
    </MatchingRootProvider>
  </SnackbarProvider>
);

const typeCode = async (code: string) => {
  // Empty again after the last code, and ready for this one.
  await expect.poll(() => document.activeElement).toMatchObject({ tagName: 'VOX-INPUT-CODE', value: '' });
  // Keys go to whichever element has the focus, hence the wait above.
  await userEvent.keyboard(code);
};
/**
 * An exact match is needed because "Authenticator-app" also occurs inside longer sentences on the
 * same screen.
 */
const press = (name: string) => page.getByText(name, { exact: true }).click();
const see = (text: string | RegExp) => expect.element(page.getByText(text)).toBeVisible();

beforeEach(() => {
  defineCustomElements();
  requests = [];
  answers = {
    'GET authenticators': [{ body: [{ ...sms, active: true }] }],
    'POST challenge': [{ body: { challenge_type: 'oob', oob_code: 'challenge-1' } }],
    'POST token': [{ body: session }],
  };
  vi.spyOn(window, 'fetch').mockImplementation(async (input, settings) => {
    const request = new Request(input, settings);
    if (!request.url.startsWith(housing)) return realFetch(input, settings);
    // The name is the method plus the last part of the path, so a DELETE on a path ending in /sms
    // becomes "DELETE sms".
    const name = `${request.method} ${request.url.split('/').at(-1)}`;
    const text = await request.text();
    requests.push({ name, token: request.headers.get('Authorization'), body: text ? JSON.parse(text) : {} });
    // Takes the first reply and keeps the others for later. Given replies A, B and C, the requests
    // get A, B, C, C and so on; a request without an entry gets a 404.
    const [answer = { status: 404 }, ...later] = answers[name] ?? [];
    if (later.length > 0) answers[name] = later;
    const { status = 200, headers, body } = answer;
    return new Response(body === undefined ? null : JSON.stringify(body), { status, headers });
  });
});

afterEach(async () => {
  // Unmounts first, so that no component reacts when the store changes. The store outlives a
  // single test, so without the dispatch a login would carry over into the next one.
  await cleanup();
  kitStore.dispatch(forgetUser());
});

it('logs in with a sent code, after wrong ones', async () => {
  const onSuccess = vi.fn();
  answers['POST token'] = [wrongCode('2'), wrongCode('0'), { body: session }];
  await render(
    <App>
      <LoginChallenge mfaToken="pending" onSuccess={onSuccess} />
    </App>,
  );
  await see(/06 12 34 56 78/);
  await see(/een nieuwe code aanvragen in \d+s/);
  // The challenge uses the pending token of this login and not the access token that App passes
  // in.
  expect(asked('GET authenticators')[0]!.token).toBe('Bearer pending');

  await typeCode('111111');
  await see('De beveiligingscode is niet juist. Je hebt nog 2 poging(en).');
  await typeCode('222222');
  await see('Je hebt te vaak een verkeerde beveiligingscode ingevoerd.');
  // A different code for the second challenge shows below that the last attempt uses the new one
  // and not challenge-1.
  answers['POST challenge'] = [{ body: { challenge_type: 'oob', oob_code: 'challenge-2' } }];
  await press('Stuur een nieuwe beveiligingscode');
  await typeCode('333333');
  await expect.poll(() => onSuccess).toHaveBeenCalledOnce();
  expect(asked('POST token').map(({ body }) => body)).toEqual([
    expect.objectContaining({ oob_code: 'challenge-1', binding_code: '111111' }),
    expect.objectContaining({ oob_code: 'challenge-1', binding_code: '222222' }),
    {
      client_id: 'tqe',
      grant_type: 'mfa_oob',
      mfa_token: 'pending',
      oob_code: 'challenge-2',
      binding_code: '333333',
    },
  ]);
  expect(kitStore.getState().matchingAuth.accessToken).toBe('access');
});

it('does not say that a code was sent when none was', async () => {
  answers['POST challenge'] = [{ status: 500 }, { body: { challenge_type: 'oob', oob_code: 'challenge' } }];
  await render(
    <App>
      <LoginChallenge mfaToken="pending" />
    </App>,
  );
  // Waiting for the error comes first, because the next check looks only once and would pass on a
  // screen that is still loading.
  await see('Er ging iets mis. Probeer het opnieuw.');
  expect(page.getByText(/06 12 34 56 78/).elements()).toEqual([]);
  await press('Stuur een nieuwe beveiligingscode');
  await see(/06 12 34 56 78/);
});

it('asks anew for each login whose method it is', async () => {
  const { rerender } = await render(
    <App>
      <LoginChallenge mfaToken="first" />
    </App>,
  );
  // The first login must have its method on screen before the replies change, or it could receive
  // those meant for the second.
  await see(/06 12 34 56 78/);
  answers['GET authenticators'] = [{ body: [{ ...totp, active: true }] }];
  answers['POST challenge'] = [{ body: { challenge_type: 'otp', reference: 'reference' } }];
  answers['POST token'] = [wrongCode('0')];
  // The component stays mounted and only its token changes, so a method remembered from the first
  // login would show up here.
  await rerender(
    <App>
      <LoginChallenge mfaToken="second" />
    </App>,
  );
  await see(/beveiligingscode in je authenticator-app/);
  await expect
    .poll(() => asked('POST challenge').map(({ body }) => [body.mfa_token, body.authenticator_id]))
    .toEqual([
      ['first', 'sms'],
      ['second', 'totp'],
    ]);
  // Who has run out of tries can still go on.
  await typeCode('111111');
  await press('Probeer opnieuw');
  // One challenge for each of the two logins and one for the new try.
  await expect.poll(() => asked('POST challenge')).toHaveLength(3);
});

it('sets up an authenticator app', async () => {
  answers['GET authenticators'] = [
    {
      body: [
        { ...email, active: false },
        { ...totp, active: false },
      ],
    },
  ];
  // Used in this order: the wrong password, the right password, and the code that completes the
  // set-up.
  answers['POST token'] = [
    { status: 400, body: { error: 'invalid_grant' } },
    { body: { access_token: 'may-change' } },
    { body: { access_token: 'done' } },
  ];
  answers['POST associate'] = [
    { body: { authenticator_type: 'otp', barcode_uri: 'data:,', secret: 'ABCD', reference: 'reference' } },
  ];
  await render(
    <App>
      <Mfa username="<i>zoeker</i>" />
    </App>,
  );
  await press('Activeer 2FA');
  await press('Authenticator-app');
  await press('Stel mijn gekozen methode in');
  // The tags in the name must appear as plain characters.
  await see('<i>zoeker</i>');
  await page.getByRole('textbox').fill('wrong');
  await press('Bevestigen');
  await see('Deze combinatie is niet bekend.');
  await page.getByRole('textbox').fill('welkom');
  // A form takes a second press within a second for the same one.
  const pressAgain = async () => {
    await press('Bevestigen');
    return asked('POST token').length;
  };
  // The wrong password made the first token request. Pressing goes on until there is a second, and
  // stops there so that the third reply is left for the code.
  await expect.poll(pressAgain, { interval: 200 }).toBe(2);
  await see('ABCD');
  expect(document.querySelector('img')).toBeNull();
  // Set before the code is typed, since the status shown afterwards comes from a new request.
  answers['GET authenticators'] = [
    {
      body: [
        { ...email, active: false },
        { ...totp, active: true },
      ],
    },
  ];
  await typeCode('123456');
  await see('Beveiligd met 2FA');
  // Linking the app takes the token obtained with the password, not the one the user came in with.
  expect(asked('POST associate')).toMatchObject([
    { token: 'Bearer may-change', body: { authenticator_types: ['otp'] } },
  ]);
});

it('keeps what comes next in view, at the foot of a page that scrolls', async () => {
  answers['GET authenticators'] = [{ body: [{ ...sms, active: false }] }];
  answers['POST token'] = [{ body: { access_token: 'may-change' } }, wrongCode('0')];
  answers['POST associate'] = [{ body: { authenticator_type: 'oob', oob_code: 'association' } }];
  await render(
    <App>
      <div style={{ height: '100vh', overflow: 'auto' }}>
        <div style={{ height: '150vh' }} />
        <Mfa username="zoeker" />
      </div>
    </App>,
  );
  // Nearly the whole button has to be in view; the ratio leaves room for a fraction of a pixel.
  const seeWhole = (name: string) =>
    expect.element(page.getByRole('button', { name })).toBeInViewport({ ratio: 0.99 });
  await press('Activeer 2FA');
  await seeWhole('Annuleren');
  await page.getByRole('textbox').fill('welkom');
  await press('Bevestigen');
  await see(/06 12 34 56 78/);
  await seeWhole('Annuleren');
  // This reply leaves no tries, which brings up the button for a new code.
  await typeCode('111111');
  await press('Stuur een nieuwe beveiligingscode');
  await see(/06 12 34 56 78/);
  await seeWhole('Annuleren');
});

it('finds out which method was switched on elsewhere in the meantime', async () => {
  // The string "0" has to count as not active, or the button to turn 2FA on would not appear.
  answers['GET authenticators'] = [{ body: [{ ...totp, active: '0' }] }, { status: 500 }];
  // The password alone is refused because a method is active by now, so the user has to pass a
  // check with the pending token.
  answers['POST token'] = [{ status: 403, body: { error: 'mfa_required', mfa_token: 'pending' } }];
  await render(
    <App>
      <Mfa username="zoeker" />
    </App>,
  );
  await press('Activeer 2FA');
  await page.getByRole('textbox').fill('welkom');
  await press('Bevestigen');
  await see('Er ging iets mis. Probeer het opnieuw.');
  await press('Probeer opnieuw');
  // The mock records a request and picks its reply in one go. Once two are listed, the second has
  // already had its 500, and the reply set next serves later requests.
  await expect.poll(() => asked('GET authenticators')).toHaveLength(2);
  answers['GET authenticators'] = [{ body: [{ ...sms, active: true }] }];
  await press('Probeer opnieuw');
  await see(/06 12 34 56 78/);
});

it('offers a way back when switching off fails, and does not try again by itself', async () => {
  answers['POST token'] = [{ body: { access_token: 'may-change' } }];
  answers['DELETE sms'] = [{ status: 500 }];
  const screen = (
    <App>
      <Mfa username="zoeker" />
    </App>
  );
  const { unmount } = await render(screen);
  await press('Schakel 2FA uit');
  await page.getByRole('textbox').fill('welkom');
  await press('Bevestigen');
  await see('Er ging iets mis. Probeer het opnieuw.');
  // The failure has to survive leaving the screen: after mounting again the error is still there,
  // and the single DELETE proves that mounting did not repeat the request.
  await unmount();
  await render(screen);
  await see('Er ging iets mis. Probeer het opnieuw.');
  expect(asked('DELETE sms')).toHaveLength(1);
  await press('Annuleren');
  await see('Beveiligd met 2FA');
});

it('asks for the method again when the network is back, also where it was known before', async () => {
  const known = { body: [{ ...sms, active: true }] };
  const lost = { status: 500 };
  const screen = (
    <App>
      <Mfa username="zoeker" />
    </App>
  );
  // Sets the replies before the online event, because the event itself triggers the request.
  const reconnect = (...later: Answer[]) => {
    answers['GET authenticators'] = later;
    window.dispatchEvent(new Event('online'));
  };
  answers['GET authenticators'] = [lost];
  const { unmount } = await render(screen);
  await see(/voorkeuren is mislukt/);
  // The first reply serves the reconnect, the second the mount that follows. That mount must show
  // the failure even though the method was known a moment ago.
  reconnect(known, lost);
  await see('Beveiligd met 2FA');
  await unmount();
  await render(screen);
  await see(/voorkeuren is mislukt/);
  reconnect(known);
  await see('Beveiligd met 2FA');
});

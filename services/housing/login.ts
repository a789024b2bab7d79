/*
 * Issues the tokens that the rest of the back end relies on, and manages the second factor. A
 * password gives a session at once when no method is active; otherwise it gives a challenge token,
 * with which a code is requested and then exchanged, together with that code, for the session.
 * Switching a method on follows a similar path with a token for the use 'mfa'. Outstanding codes
 * live in sentCodes, in memory and separate for each call of createLogin, while the active methods
 * are kept in the world's records.
 */
import { randomUUID } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { type Authenticator, DEMO_CODE, DEMO_PASSWORD, EMPLOYEE, type Method } from '../data/people';
import { subjectOf, type TokenUse } from '../tokens';
import type { World } from '../world';
import { unauthorized } from './context';

const CODE_TRIES = 3;

/** A code that was sent out, or is asked of the authenticator app. */
interface SentCode {
  /**
   * Must equal the holder of the token that comes with the code, so a code does not work for
   * another person.
   */
  zoekendeId: number;
  /**
   * Starts at 3 and drops with each wrong code. At 0 the right code is refused too.
   */
  triesLeft: number;
  /** Set when the right code switches this method on. */
  enrolling?: Method;
}

/**
 * One shape for all grant types, so everything but the type is optional; each handler picks the
 * fields it needs.
 */
interface Grant {
  grant_type: 'password' | 'refresh_token' | 'mfa_oob' | 'mfa_otp';
  audience?: string;
  username?: string;
  password?: string;
  refresh_token?: string;
  mfa_token?: string;
  oob_code?: string;
  binding_code?: string;
  reference?: string;
  otp?: string;
}

/** Stands in for the code to scan. It only looks like one: the code that is accepted is always the same. */
const barcode = (reference: string) => {
  // A reference is a UUID of 36 characters, so 14 repeats give 504 numbers, enough for the 21 by
  // 21 = 441 squares.
  const bits = Array.from(reference.repeat(14), (character) => character.charCodeAt(0));
  const squares = bits.slice(0, 441).flatMap((bit, index) => {
    const [x, y] = [index % 21, Math.floor(index / 21)];
    // Keeps three areas of 8 by 8 free, for the corner marks of 7 by 7 drawn below and a margin of
    // one.
    const isCorner = (x < 8 && (y < 8 || y > 12)) || (x > 12 && y < 8);
    // A square is drawn when the sum is divisible by 3. Number 50 at x 10 and y 1 gives 50 * 13 +
    // 1 = 651, so that one is drawn.
    return isCorner || (bit * (x + 3) + y * y) % 3 ? [] : [`M${x} ${y}h1v1h-1z`];
  });
  const corners = [
    [0, 0],
    [14, 0],
    [0, 14],
  ].map(([x, y]) => `M${x} ${y}h7v7h-7zM${x! + 1} ${y! + 1}v5h5v-5zM${x! + 2} ${y! + 2}h3v3h-3z`);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-2 -2 25 25"><path fill="#fff" d="M-2-2h25v25h-25z"/><path d="${[...squares, ...corners].join('')}"/></svg>`;
  return `data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}`;
};

/** Everything that ends in a token: logins, refreshes and the second factor. None of it needs a session. */
export const createLogin = (world: World) => {
  const { tokens } = world;
  const sentCodes = new Map<string, SentCode>();

  const accountNamed = (username: unknown) =>
    [...world.records.accounts.values()].find((account) => account.username === username);

  const activeMethod = (id: number) =>
    world.records.authenticators.get(id)?.find(({ active }) => active) as Authenticator | undefined;

  const session = (id: number) => ({
    access_token: tokens.issue(id),
    refresh_token: tokens.issue(id, { use: 'refresh' }),
  });

  /** A grant for changing the second factor must not replace the app's own session: it has no refresh token. */
  const grantFor = (id: number, audience: string | undefined) =>
    audience === 'mfa' ? { access_token: tokens.issue(id, { use: 'mfa', lifetime: 900 }) } : session(id);

  /** The home seeker of a token that may be used in one of the given ways. */
  const holderOf = (token: string | undefined, ...uses: TokenUse[]) => {
    // Tries the uses in the order given and takes the first that fits; a token for any other use
    // ends in 401.
    const claims = uses.map((use) => tokens.verify(token, use)).find(Boolean);
    if (!claims) throw unauthorized();
    return subjectOf(claims).id;
  };

  // Returns the handle of the code, not the code itself. With `enrolling` set, confirming it also
  // switches that method on.
  const sendCode = (zoekendeId: number, enrolling?: Method) => {
    const id = randomUUID();
    sentCodes.set(id, { zoekendeId, triesLeft: CODE_TRIES, enrolling });
    return id;
  };

  const withPassword = (c: Context, { username, password, audience }: Grant) => {
    const account = accountNamed(username);
    if (!account || password !== DEMO_PASSWORD) return c.json({ error: 'invalid_grant' }, 400);
    // Comes before the audience is looked at, so an account with an active method must give a code
    // even to get a token for changing that method.
    if (activeMethod(account.id)) {
      const mfa_token = tokens.issue(account.id, { use: 'challenge', lifetime: 900 });
      return c.json({ error: 'mfa_required', mfa_token }, 403);
    }
    return c.json(grantFor(account.id, audience));
  };

  // Gives a new pair without withdrawing the refresh token that was used.
  const withRefreshToken = (c: Context, { refresh_token }: Grant) => {
    const claims = tokens.verify(refresh_token, 'refresh');
    return claims ? c.json(session(subjectOf(claims).id)) : c.json({ error: 'invalid_grant' }, 400);
  };

  const withCode = (c: Context, { mfa_token, oob_code, binding_code, reference, otp, audience }: Grant) => {
    const zoekendeId = holderOf(mfa_token, 'challenge', 'mfa');
    // A code that was sent out is named by oob_code, one from the authenticator app by reference;
    // both are keys in the same map.
    const id = oob_code ?? reference ?? '';
    const sent = sentCodes.get(id);
    const isExpected = sent?.zoekendeId === zoekendeId && sent.triesLeft > 0;
    // An unknown handle, someone else's code and a spent one get the same error as a wrong code,
    // with 0 tries left. Only a wrong code for a usable handle costs a try, so the header counts
    // 2, 1, 0.
    if (!sent || !isExpected || (binding_code ?? otp) !== DEMO_CODE) {
      if (sent && isExpected) sent.triesLeft -= 1;
      const triesLeft = sent && isExpected ? sent.triesLeft : 0;
      return c.json({ error: 'invalid_mfa' }, 403, { 'X-RateLimit-Remaining': String(triesLeft) });
    }
    // A code works once; from here on its handle is unknown.
    sentCodes.delete(id);
    if (sent.enrolling) {
      for (const authenticator of world.records.authenticators.get(zoekendeId) ?? []) {
        // Switching one method on switches the others off, so a single method is active at a time.
        authenticator.active = authenticator.authenticator_id === sent.enrolling;
      }
    }
    return c.json(grantFor(zoekendeId, audience));
  };

  const app = new Hono();

  app.post('/oauth/token', async (c) => {
    const grant = await c.req.json<Grant>();
    switch (grant.grant_type) {
      case 'password':
        return withPassword(c, grant);
      case 'refresh_token':
        return withRefreshToken(c, grant);
      case 'mfa_oob':
      case 'mfa_otp':
        return withCode(c, grant);
      default:
        return c.json({ error: 'unsupported_grant_type' }, 400);
    }
  });

  app.post('/zoekende/account/token/refresh', async (c) => {
    const claims = tokens.verify((await c.req.json<{ refreshToken?: string }>()).refreshToken, 'refresh');
    if (!claims) return c.json({ message: 'Invalid refresh token.' }, 400);
    // The same session as from the other address, under the field names that this one uses.
    const { access_token: accessToken, refresh_token: refreshToken } = session(subjectOf(claims).id);
    return c.json({ accessToken, refreshToken });
  });

  app.post('/zoekende/account/token', async (c) => {
    const { username, password } = await c.req.json<{ username?: string; password?: string }>();
    const account = accountNamed(username);
    // This address cannot ask for a code, so an account with an active method is refused as if the
    // password were wrong.
    if (!account || password !== DEMO_PASSWORD || activeMethod(account.id)) {
      return c.json({ message: 'Invalid credentials.' }, 400);
    }
    const { access_token: token, refresh_token } = session(account.id);
    return c.json({ token, refresh_token });
  });

  // Sent without a content type, so the body arrives as plain text.
  app.post('/qab/account/token/passwordless', async (c) => {
    const { username, otp } = JSON.parse(await c.req.text()) as { username?: string; otp?: string };
    if (username !== EMPLOYEE.username || otp !== DEMO_CODE) {
      return c.json({ message: 'Invalid one-time password', code: 'OTP-INVALID' }, 400);
    }
    return c.json({ token: tokens.issue(EMPLOYEE.id, { realm: 'qab' }) });
  });

  app.post('/mfa/challenge', async (c) => {
    const { mfa_token } = await c.req.json<{ mfa_token?: string }>();
    const id = holderOf(mfa_token, 'challenge', 'mfa');
    const method = activeMethod(id);
    if (!method) return c.json({ message: 'No second factor is active.' }, 400);
    // Both kinds get a handle from sendCode; only the field name differs, and the client must send
    // it back under that name.
    return method.authenticator_type === 'oob'
      ? c.json({ challenge_type: 'oob', oob_code: sendCode(id) })
      : c.json({ challenge_type: 'otp', reference: sendCode(id) });
  });

  app.post('/mfa/associate', async (c) => {
    // A challenge token is not enough here: with a method already active, the holder must first
    // have completed a code.
    const id = holderOf(c.req.header('authorization'), 'mfa');
    const { authenticator_types, oob_channels } = await c.req.json<{
      authenticator_types: Authenticator['authenticator_type'][];
      oob_channels?: ('sms' | 'email')[];
    }>();
    const authenticator_type = authenticator_types[0];
    if (authenticator_type === 'otp') {
      // The reference names the pending code and also feeds the picture and the secret. The method
      // stays off until withCode confirms it.
      const reference = sendCode(id, 'totp');
      const secret = Buffer.from(reference).toString('hex').toUpperCase().slice(0, 16);
      return c.json({ authenticator_type, barcode_uri: barcode(reference), secret, reference });
    }
    const oob_channel = oob_channels?.[0] ?? 'sms';
    return c.json({ authenticator_type, oob_code: sendCode(id, oob_channel), oob_channel });
  });

  app.get('/mfa/authenticators', (c) => {
    // Reading is open to more tokens than changing, so the list is also available halfway through
    // a login.
    const id = holderOf(c.req.header('authorization'), 'access', 'challenge', 'mfa');
    return c.json(world.records.authenticators.get(id) ?? []);
  });

  app.delete('/mfa/authenticators/:method', (c) => {
    const id = holderOf(c.req.header('authorization'), 'mfa');
    // Removing a method only clears its active flag. The entry stays in the list and can be
    // switched on again later, and an unknown method changes nothing.
    for (const authenticator of world.records.authenticators.get(id) ?? []) {
      if (authenticator.authenticator_id === c.req.param('method')) authenticator.active = false;
    }
    return c.body(null, 204);
  });

  return app;
};

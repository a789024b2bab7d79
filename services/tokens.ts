import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

/**
 * What a token may be used for. Only `access` opens the back ends. `challenge` stands for a login that waits
 * for its second factor, `mfa` for a person who has just proved who they are and may change that factor.
 */
export type TokenUse = 'access' | 'refresh' | 'challenge' | 'mfa' | 'otp' | 'conversational';

export type Realm = 'zoekende' | 'qab';

export interface Claims {
  sub: string;
  iss: string;
  iat: number;
  exp: number;
  use?: TokenUse;
  external_id?: string;
}

export interface TokenOptions {
  use?: TokenUse;
  /** Seconds until the token expires. */
  lifetime?: number;
  /** `qab` for employees, who look along with a home seeker. */
  realm?: Realm;
}

export interface Tokens {
  issue(id: number, options?: TokenOptions): string;
  /** The claims of a valid token, given as `Authorization` header or bare; undefined when expired or forged. */
  verify(header: string | undefined, use?: TokenUse): Claims | undefined;
}

const LONG = 365 * 24 * 3600;

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

export const subjectOf = (claims: Claims) => {
  const [realm, id] = claims.sub.split(':');
  return { realm: realm as Realm, id: Number(id) };
};

export const createTokens = (issuer: string, accessLifetime: () => number): Tokens => {
  const key = randomBytes(32);
  const sign = (content: string) => createHmac('sha256', key).update(content).digest();

  return {
    issue(id, { use = 'access', lifetime, realm = 'zoekende' } = {}) {
      const iat = Math.floor(Date.now() / 1000);
      const claims: Claims = {
        sub: `${realm}:${id}`,
        iss: issuer,
        iat,
        exp: iat + (lifetime ?? (use === 'access' ? accessLifetime() : LONG)),
        ...(use !== 'access' && { use }),
        ...(use === 'conversational' && { external_id: `${realm}:${id}` }),
      };
      const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
      return `${content}.${sign(content).toString('base64url')}`;
    },

    verify(header, use = 'access') {
      const [head, payload, signature] = (header ?? '').replace(/^Bearer /i, '').split('.');
      if (!head || !payload || !signature) return undefined;
      const given = Buffer.from(signature, 'base64url');
      const expected = sign(`${head}.${payload}`);
      if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
      const claims = JSON.parse(Buffer.from(payload, 'base64url').toString()) as Claims;
      return (claims.use ?? 'access') === use && claims.exp * 1000 > Date.now() ? claims : undefined;
    },
  };
};

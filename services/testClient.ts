/*
 * Runs the services in memory and hands out helpers that send them requests, so no port is opened.
 * Each helper ends in `ask`, which picks the service by the host name in the address; `login`
 * wraps two of them so that they carry the token of one person.
 */
import { DEMO_PASSWORD } from './data/people';
import { createServices } from './server';
import { createWorld } from './world';

/** The services in one process, asked as the app asks them. */
export const createTestClient = (regionSize?: number) => {
  const world = createWorld(4100, regionSize);
  const app = createServices(world);

  const ask = async (
    address: string,
    method = 'GET',
    body?: unknown,
    headers: Record<string, string> = {},
  ) => {
    // Hono handles the full address directly; 4100 only has to fill the port in the addresses.
    const response = await app.request(address, {
      method,
      headers: { 'Content-Type': 'application/json; charset=utf-8', ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await response.text();
    // An empty answer gives null. Any other text has to be JSON, or the parse throws before the
    // status can be read.
    return { status: response.status, headers: response.headers, body: text ? JSON.parse(text) : null };
  };

  const housing = (path: string, method?: string, body?: unknown, headers?: Record<string, string>) =>
    ask(`${world.addresses.housing}/api/v1${path}`, method, body, headers);

  const grant = (members: object) => housing('/oauth/token', 'POST', { client_id: 'tqe', ...members });

  /** A session of one of the people, for either back end. */
  const login = async (username: string) => {
    const { body } = await grant({ grant_type: 'password', username, password: DEMO_PASSWORD });
    const headers = { Authorization: `Bearer ${body.access_token}` };
    return {
      refreshToken: body.refresh_token as string,
      // `more` is spread last, so a call can replace the session's Authorization header.
      housing: (path: string, method?: string, body?: unknown, more?: Record<string, string>) =>
        housing(path, method, body, { ...headers, ...more }),
      search: (path: string, body?: unknown, method = 'POST') =>
        ask(`${world.addresses.search}/api/v1${path}`, method, body, headers),
    };
  };

  // The control routes are matched by path before the host name is looked at, so this host needs
  // no service of its own.
  const control = (path: string, body: unknown = {}) =>
    ask(`http://127.0.0.1:4100/__standin/${path}`, 'POST', body);

  return { app, ask, control, grant, housing, login, world };
};

export type Session = Awaited<ReturnType<ReturnType<typeof createTestClient>['login']>>;

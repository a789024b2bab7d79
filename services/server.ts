import { readFile } from 'node:fs/promises';
import type { AddressInfo } from 'node:net';
import { extname, join, resolve, sep } from 'node:path';
import { createAdaptorServer } from '@hono/node-server';
import type { MiddlewareHandler } from 'hono';
import { Hono } from 'hono';
import { createAssets } from './assets/assets';
import { createControl } from './control';
import { createElsewhere } from './elsewhere/elsewhere';
import { createHousing } from './housing/housing';
import { createPortal } from './portal/portal';
import { createPush } from './push/push';
import { createSearch } from './search/search';
import { type Addresses, createWorld, type World } from './world';

type Host = keyof Addresses;

interface Service {
  fetch(request: Request): Response | Promise<Response>;
}

const factories: Record<Exclude<Host, 'app'>, (world: World) => Service> = {
  portal: createPortal,
  housing: createHousing,
  search: createSearch,
  push: createPush,
  assets: createAssets,
  elsewhere: createElsewhere,
};

const CORS = {
  'Access-Control-Allow-Credentials': 'true',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, DELETE',
  'Access-Control-Allow-Headers':
    'authorization, content-type, accept-language, x-switch-user, x-norvo-correlation-id, x-portal-language, x-qab-token, x-ryn-token',
  'Access-Control-Expose-Headers': 'content-disposition, x-ratelimit-remaining, access-control-allow-origin',
};

/** Names the asking origin instead of "*", which browsers refuse for requests with credentials. */
const cors: MiddlewareHandler = async (c, next) => {
  const origin = c.req.header('origin');
  if (c.req.method === 'OPTIONS') c.res = c.body(null, 204);
  else await next();
  c.header('Vary', 'Origin', { append: true });
  if (!origin) return;
  c.header('Access-Control-Allow-Origin', origin);
  for (const [name, value] of Object.entries(CORS)) c.header(name, value);
};

/** What Debian's web servers know of the files that the build holds. They send all others as they send programs. */
const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.js': 'application/javascript',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain',
  '.woff2': 'font/woff2',
};

/** The built app on a plain web server: its files, and the host page for every path that the app itself routes. */
const createAppHost = (folder: string, policy = '') => {
  const root = resolve(folder);
  return new Hono().get('*', async (c) => {
    const file = resolve(join(root, decodeURIComponent(c.req.path)));
    const extension = extname(file);
    if (extension && file.startsWith(root + sep)) {
      const content = await readFile(file).catch(() => undefined);
      if (!content) return c.notFound();
      return c.body(content, 200, { 'Content-Type': TYPES[extension] ?? 'application/octet-stream' });
    }
    const page = await readFile(join(root, 'index.html'), 'utf8');
    // It asks these services.
    const settings = 'data-settings="{&quot;APP_ENVIRONMENT&quot;:&quot;test&quot;,';
    return c.html(page.replace('data-settings="{', settings), 200, { 'Content-Security-Policy': policy });
  });
};

/** All services behind one address, told apart by host name. */
export const createServices = (world: World, appFolder?: string, policy?: string) => {
  const start = () => {
    const services = new Map<string, Service>();
    for (const [name, create] of Object.entries(factories)) {
      services.set(new URL(world.addresses[name as Host]).hostname, create(world));
    }
    if (appFolder) services.set('localhost', createAppHost(appFolder, policy));
    return services;
  };

  let services = start();
  const control = createControl(world, () => {
    services = start();
  });

  return new Hono()
    .use(cors)
    .route('/', control.routes)
    .get('/__standin/ready', (c) => c.text('ready'))
    .use(control.middleware)
    .all('*', async (c) => {
      const service = services.get(new URL(c.req.url).hostname);
      return service ? service.fetch(c.req.raw) : c.notFound();
    });
};

export interface StandIn {
  port: number;
  addresses: Addresses;
  world: World;
  close(): Promise<void>;
}

interface StandInSettings {
  /** Without one it takes a port that is free. */
  port?: number;
  appFolder?: string;
  /** The Content-Security-Policy of the app's pages. */
  policy?: string;
  /** So many times as many adverts, dwellings and places. */
  regionSize?: number;
}

/** Starts everything on a port of this machine only. */
export const createStandIn = async ({
  port = 0,
  appFolder,
  policy,
  regionSize = Number(process.env.REGION_SIZE) || 1,
}: StandInSettings = {}) => {
  // The addresses hold the port, so the services are made once it is known.
  let services: Hono | undefined;
  const server = createAdaptorServer({
    fetch: (request: Request) => services?.fetch(request) ?? new Response(null, { status: 503 }),
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  const world = createWorld((server.address() as AddressInfo).port, regionSize);
  services = createServices(world, appFolder, policy);

  const standIn: StandIn = {
    port: (server.address() as AddressInfo).port,
    addresses: world.addresses,
    world,
    close: () =>
      new Promise((resolve, reject) => {
        server.close((error) => (error ? reject(error) : resolve()));
        if ('closeAllConnections' in server) server.closeAllConnections();
      }),
  };
  return standIn;
};

/*
 * Lets checks steer the services over HTTP while they run. The routes add faults, change records,
 * reset the world and list what was asked; the middleware logs each request it sees and lets the
 * first fault that matches delay or replace the answer. Both share the faults and the log, which
 * are kept in memory. The middleware has to stand before the routes it is to influence.
 */
import type { Context, MiddlewareHandler } from 'hono';
import { Hono } from 'hono';
import type { World } from './world';

interface Fault {
  method?: string;
  /** A path, in which "*" stands for any text. A leading "/api" may be left out. */
  path: string;
  /** Without a status the request is answered as usual, after the delay. */
  status?: number;
  /**
   * Left out, the answer has no body at all; null is sent as JSON.
   */
  body?: unknown;
  headers?: Record<string, string>;
  /**
   * How many requests the fault is for; one when left out.
   */
  times?: number;
  /** Milliseconds. */
  delay?: number;
}

interface LoggedRequest {
  method: string;
  host: string;
  path: string;
  query: Record<string, string[]>;
  headers: Record<string, string>;
  body: unknown;
}

type Fields = Record<string, unknown>;

const isObject = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Changes the target itself. Objects on both sides are merged field by field, while a list or null
 * replaces what was there: {a: {b: 1}} put into {a: {c: 2}} leaves both b and c.
 */
const merge = (target: Fields, fields: Fields) => {
  for (const [name, value] of Object.entries(fields)) {
    const current = target[name];
    if (isObject(value) && isObject(current)) merge(current, value);
    else target[name] = value;
  }
};

const matches = (fault: Fault, method: string, path: string) => {
  if (fault.method && fault.method.toUpperCase() !== method) return false;
  const pattern = fault.path.split('*').map((text) => text.replace(/[\\^$.|?+()[\]{}]/g, '\\$&'));
  return new RegExp(`^(/api)?${pattern.join('.*')}$`).test(path);
};

const readBody = async (c: Context) => {
  // Reads a copy, because a body can be read only once and the route that answers may need it.
  // Text that isn't JSON is kept as it is, and an empty body becomes null.
  const text = await c.req.raw.clone().text();
  try {
    return JSON.parse(text) as unknown;
  } catch {
    return text || null;
  }
};

/** Enough for any check, and no burden on a server that runs for days. */
const LOG_SIZE = 5000;

/** What checks use to make a service fail, wait or change, and to see what was asked of it. */
export const createControl = (world: World, restart: () => void) => {
  let faults: Fault[] = [];
  let requests: LoggedRequest[] = [];

  const routes = new Hono()
    .post('/__standin/fault', async (c) => {
      faults.push(await c.req.json<Fault>());
      return c.body(null, 204);
    })
    .post('/__standin/patch', async (c) => {
      const { record, id, fields } = await c.req.json<{
        record: string;
        id: string | number;
        fields: Fields;
      }>();
      const table = (world.records as unknown as Record<string, Map<unknown, object>>)[record];
      // Tables may be keyed by text or by number: "12" is tried as it came and then as 12.
      const found = table?.get(id) ?? table?.get(Number(id));
      if (!found) return c.json({ message: `No ${record} ${id}` }, 404);
      merge(found as Fields, fields);
      return c.body(null, 204);
    })
    .post('/__standin/reset', (c) => {
      faults = [];
      requests = [];
      world.reset();
      restart();
      return c.body(null, 204);
    })
    .get('/__standin/requests', (c) => c.json(requests));

  const middleware: MiddlewareHandler = async (c, next) => {
    const { method, path } = c.req;
    requests.push({
      method,
      host: new URL(c.req.url).hostname,
      path,
      query: c.req.queries(),
      headers: c.req.header(),
      body: await readBody(c),
    });
    // Keeps the newest 2500 once there are more than 5000, so that the list isn't copied at each
    // request.
    if (requests.length > LOG_SIZE) requests = requests.slice(-LOG_SIZE / 2);
    const fault = faults.find((candidate) => matches(candidate, method, path));
    if (!fault) return next();

    // Counted down before the wait, so a request that comes in meanwhile doesn't get a fault that
    // is used up. With times 2, the second match removes it.
    fault.times = (fault.times ?? 1) - 1;
    if (fault.times <= 0) faults = faults.filter((other) => other !== fault);
    if (fault.delay) await new Promise((resolve) => setTimeout(resolve, fault.delay));
    if (!fault.status) return next();
    return fault.body === undefined
      ? c.body(null, fault.status as 500)
      : c.json(fault.body as object, fault.status as 500, fault.headers);
  };

  return { routes, middleware };
};

/*
 * Exercises the services as a whole: cross-origin headers, the control requests that inject faults
 * or change records, the request log, the generated world, the built app's files and real servers.
 * Most cases go through a test client made anew for each test. The built app is called directly,
 * and the last case opens ports and uses fetch.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { createServices, createStandIn, type StandIn } from './server';
import { createTestClient } from './testClient';
import { createWorld } from './world';

let client: ReturnType<typeof createTestClient>;
// Faults, patches and logged requests would otherwise carry over; the log test expects exactly one
// entry.
beforeEach(() => {
  client = createTestClient();
});

const configuration = () => client.housing('/configuration');

it('lets the asking page read its answers, refusals included', async () => {
  const origin = 'http://localhost:3000';
  // The first is a browser's preflight, the second a request without a session. A browser hides
  // even a refusal from the page if these headers are missing. With credentials allowed the origin
  // must be named and not "*", and Vary keeps caches from mixing answers for different origins.
  for (const [method, status] of [
    ['OPTIONS', 204],
    ['GET', 401],
  ] as const) {
    const { headers, ...answer } = await client.housing('/zoekende/7', method, undefined, { Origin: origin });
    expect(answer.status).toBe(status);
    expect(headers.get('access-control-allow-origin')).toBe(origin);
    expect(headers.get('access-control-allow-credentials')).toBe('true');
    expect(headers.get('vary')).toContain('Origin');
  }
});

describe('faults', () => {
  it('answer as told, so many times', async () => {
    // The star stands for the rest of the path, so "/v1/conf*" covers "/v1/configuration". After
    // two uses the fault is spent and the third request gets its normal answer.
    await client.control('fault', {
      method: 'GET',
      path: '/v1/conf*',
      status: 503,
      body: { message: 'Busy' },
      times: 2,
    });
    const answers = [await configuration(), await configuration(), await configuration()];
    expect(answers.map(({ status }) => status)).toEqual([503, 503, 200]);
    expect(answers[0]!.body).toEqual({ message: 'Busy' });
  });

  it('leave other requests alone', async () => {
    // This fault differs in its method, the next one in its path: without a star, "/v1/config"
    // must not match a longer path.
    await client.control('fault', { method: 'POST', path: '/v1/configuration', status: 500 });
    await client.control('fault', { path: '/v1/config', status: 500 });
    expect((await configuration()).status).toBe(200);
  });
});

it('changes a part of a record, and forgets everything at a reset', async () => {
  const session = await client.login('zoeker');
  const dwelling = async () => (await session.search('/woning/101', { woningzoekende: null })).body;
  const before = await dwelling();
  const fields = { closingDate: '2020-01-01T00:00:00Z', city: { name: 'Elders' } };
  await client.control('patch', { record: 'woningen', id: 101, fields });
  // Nested fields are merged, not replaced: the city gets a new name but keeps its id.
  expect(await dwelling()).toMatchObject({ ...fields, city: { id: before.city.id, name: 'Elders' } });
  expect((await client.control('patch', { record: 'woningen', id: 1, fields })).status).toBe(404);

  // Both a field that was left alone and the patched city are compared with the state before.
  await client.control('reset');
  expect((await dwelling()).street).toBe(before.street);
  expect((await dwelling()).city).toEqual(before.city);
});

it('tells what was asked', async () => {
  // The parameter is given twice on purpose, as the log must keep both values as a list.
  await client.housing(
    '/oauth/token?a=1&a=2',
    'POST',
    { grant_type: 'none' },
    { 'Accept-Language': 'de_DE' },
  );
  // Reading the log does not add to it, since the answer holds the earlier request alone. Headers
  // are matched in part, because the client may send others.
  const { body } = await client.ask('http://127.0.0.1:4100/__standin/requests');
  expect(body).toEqual([
    {
      method: 'POST',
      host: 'housing.localhost',
      path: '/api/v1/oauth/token',
      query: { a: ['1', '2'] },
      headers: expect.objectContaining({ 'accept-language': 'de_DE' }),
      body: { grant_type: 'none' },
    },
  ]);
});

it('gives the same adverts at every start', () => {
  // Builds a new world per call, so equal results mean that streets and rents do not vary between
  // starts.
  const streets = () =>
    [...createWorld(4100).records.woningen.values()].map(({ street, netRent }) => [street, netRent]);
  expect(streets()).toEqual(streets());
});

it('offers a larger region beside the known one', () => {
  // The second argument multiplies the dwellings by three, while a known one such as 104 keeps its
  // street.
  const { records, locaties } = createWorld(4100, 3);
  const usual = createWorld(4100);
  expect(records.woningen.size).toBe(usual.records.woningen.size * 3);
  expect(records.woningen.get(104)?.street).toBe(usual.records.woningen.get(104)?.street);
  const { woningen } = records.verzameladvertenties.get(301)!;
  // Follows the link both ways: the advert lists the dwelling, and the dwelling names the advert.
  // Eighteen is three times the six that the search tests find for 301.
  expect(woningen.filter(({ id }) => records.woningen.get(id)?.verzameladvertentieID === 301)).toHaveLength(
    18,
  );
  const municipalities = locaties[0]!.children.map(({ id }) => id);
  const used = new Set([...records.woningen.values()].map(({ municipality }) => municipality.id));
  // Both lists are sorted the same way, so this compares their members: no municipality of the
  // first region goes without a dwelling.
  expect([...used].sort()).toEqual(municipalities.sort());
});

describe('the built app', () => {
  const appFolder = mkdtempSync(join(tmpdir(), 'app-'));
  writeFileSync(join(appFolder, 'index.html'), 'host page');
  writeFileSync(join(appFolder, 'app.js'), 'code');
  // Lies beside the app folder, where a path with ".." would lead.
  writeFileSync(join(appFolder, '..', 'outside.js'), 'not served');
  const app = createServices(createWorld(4100), appFolder);

  // The dot in "?tab=a.b" must not make an app route look like a file, whereas a missing file gets
  // a 404 and not the host page. The encoded "../" yields the host page, not the text of the
  // outside file.
  it.each([
    ['/', 200, 'host page'],
    ['/offers/101?tab=a.b', 200, 'host page'],
    ['/app.js', 200, 'code'],
    ['/missing.js', 404, undefined],
    ['/..%2foutside.js', 200, 'host page'],
  ])('%s', async (path, status, text) => {
    const response = await app.request(`http://localhost:4100${path}`);
    expect(response.status).toBe(status);
    if (text) expect(await response.text()).toBe(text);
  });
});

describe('a server of its own', () => {
  const running: StandIn[] = [];
  // The splice empties the list as it hands over the servers, so none is closed twice.
  afterEach(() => Promise.all(running.splice(0).map((standIn) => standIn.close())));

  it('takes a free port beside another', async () => {
    running.push(await createStandIn(), await createStandIn());
    const [first, second] = running as [StandIn, StandIn];
    expect(first.port).not.toBe(second.port);
    // The address must carry the port the server actually got, as it is not known before the
    // start.
    expect(second.addresses.housing).toBe(`http://housing.localhost:${second.port}`);
    const response = await fetch(`http://127.0.0.1:${second.port}/__standin/ready`);
    expect(await response.text()).toBe('ready');
  });
});

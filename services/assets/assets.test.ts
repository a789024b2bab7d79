/*
 * Sends requests straight to the app that createAssets makes, without a running server, and checks
 * the icons, the fonts and the map tiles.
 */
import { existsSync } from 'node:fs';
import { describe, expect, it } from 'vitest';
import { createAssets } from './assets';
import { fontFiles } from './fonts';

const assets = createAssets();
const root = '/@norvo-design-system-assets/15.25.17';

describe('icons', () => {
  it.each([
    'global-icons/mui/more_vert',
    'global-icons/mui/plus',
    'global-icons/fa-solid/arrow-up-right-from-square',
    'global-icons/fa-regular/timer',
    'global-icons/fa-light/magnifying-glass',
    'global-icons/fa-solid/shield-keyhole',
    'global-icons/norvo/track_trace_aangeboden',
    'theme-icons/halvern/home',
  ])('%s takes the colour and size of the text', async (path) => {
    const response = await assets.request(`${root}/${path}.svg`);
    expect(response.headers.get('Content-Type')).toBe('image/svg+xml');
    // Only the opening tag is looked at, since shapes further on may well have a width or height.
    const tag = /^<svg [^>]*>/.exec(await response.text())?.[0];
    expect(tag).toContain('fill="currentColor"');
    expect(tag).toContain('viewBox=');
    expect(tag).not.toMatch(/ (width|height)=/);
  });

  // Each name fails in its own way: no such file, no such library, slashes hidden as %2F, and
  // "constructor", which ordinary objects inherit, so that a plain lookup by key would find
  // something.
  it.each([
    'global-icons/mui/no_such_icon',
    'global-icons/other/home',
    'global-icons/mui/..%2Ffilled%2Fhome',
    'global-icons/mui/constructor',
  ])('%s is not found', async (path) => {
    expect((await assets.request(`${root}/${path}.svg`)).status).toBe(404);
  });
});

it('has a file for every font of the themes', () => {
  // Comparing with an empty list makes a failure show which fonts lack a source file, and where it
  // was expected.
  expect([...fontFiles].filter(([, source]) => !existsSync(source))).toEqual([]);
});

it.each(['/tiles/a/12/2104/1350.png', '/tiles/12/2104/1350.png'])(
  '%s is the same piece of map',
  async (path) => {
    // The picture depends on the last two parts of the path, so the server's letter, or having
    // none, must make no difference.
    const tile = await (await assets.request(path)).text();
    expect(tile).toBe(await (await assets.request('/tiles/b/12/2104/1350.png')).text());
  },
);

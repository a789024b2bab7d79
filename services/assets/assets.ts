/*
 * Serves what the design system and the maps would otherwise fetch elsewhere, from installed
 * packages and drawings made on the spot. Both icon routes go through one helper, which asks
 * findIcon for markup and answers 404 when there is none. Fonts are found by their name in
 * fontFiles, and tiles are drawn from their coordinates.
 */
import { readFileSync } from 'node:fs';
import { Hono } from 'hono';
import { fontFiles } from './fonts';
import { findIcon } from './icons';
import { drawMapTile } from './mapTile';

const root = '/@norvo-design-system-assets/15.25.17';
const svg = { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=86400' };

/** Icons and fonts of the design system, map tiles and the page translator. */
export const createAssets = () => {
  const app = new Hono();

  const icon = (library: string, name: string) => {
    const markup = findIcon(library, name);
    return markup ? new Response(markup, { headers: svg }) : new Response('Not found', { status: 404 });
  };
  // The parameter includes the extension, which slice takes off: "plus.svg" is looked up as
  // "plus".
  app.get(`${root}/global-icons/:library/:name{.+\\.svg}`, (context) =>
    icon(context.req.param('library'), context.req.param('name').slice(0, -4)),
  );
  app.get(`${root}/theme-icons/:theme/:name{.+\\.svg}`, (context) =>
    icon(`theme-${context.req.param('theme')}`, context.req.param('name').slice(0, -4)),
  );

  app.get(`${root}/fonts/:family/:file`, (context) => {
    const { family, file } = context.req.param();
    // The path asked for is only a key in the map: a file that fontFiles does not list is not
    // found, even if it exists.
    const source = fontFiles.get(`${family}/${file}`);
    if (!source) return context.notFound();
    return context.body(new Uint8Array(readFileSync(source)), 200, {
      'Content-Type': 'font/woff2',
      'Cache-Control': 'max-age=86400',
    });
  });

  // With or without the name of the tile server.
  app.get('/tiles/*', (context) => {
    // Counts from the end, so /tiles/a/12/2104/1350.png gives x 2104 and y 1350, and whatever
    // comes before is ignored.
    const [x = '', y = ''] = context.req.path.replace('.png', '').split('/').slice(-2);
    return context.body(drawMapTile(x, y), 200, svg);
  });

  app.get('/translate/element.js', (context) =>
    context.body(readFileSync(new URL('pageTranslation.js', import.meta.url), 'utf8'), 200, {
      'Content-Type': 'text/javascript',
    }),
  );

  return app;
};

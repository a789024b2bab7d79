/*
 * Serves a bare page and the built design system from disk under a made-up host, and aborts the
 * first request for each entry file, so that the field shows only if loading is tried again.
 */
import { expect, test } from '@playwright/test';

const PAGE = `<!doctype html>
<script type="module" src="/vox-design-system.esm.js"></script>
<vox-form><vox-input-text name="place" label="Plaats" value="Utrecht"></vox-input-text></vox-form>`;

test('a page that only loads the built design system gets each element, though every file of theirs is lost once', async ({
  page,
}) => {
  await page.route('http://plain.test/**', (route, request) => {
    const { pathname } = new URL(request.url());
    if (pathname === '/') return route.fulfill({ contentType: 'text/html', body: PAGE });
    return route.fulfill({ path: `design-system/dist/vox-design-system${pathname}` });
  });
  const lost = new Set<string>();
  // Playwright tries the route added last first; a second request for the same address falls back
  // to the route above.
  await page.route(/\.entry\.js$/, (route, request) => {
    if (lost.has(request.url())) return route.fallback();
    lost.add(request.url());
    return route.abort();
  });
  await page.goto('http://plain.test/');
  await expect(page.getByLabel('Plaats')).toHaveValue('Utrecht');
  expect(lost.size).toBeGreaterThan(1);
});

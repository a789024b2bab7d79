/*
 * Plays the start of the app in a browser: where a visitor lands with and without a login, and
 * what the app does when the portal, a script, a stylesheet or the host page itself fails to come.
 * The usual path is to set up a fault with page.route or control, open an address, and wait for
 * the text or field that shows the outcome. A fault has to be in place before the request that it
 * should hit. countStarts gives the number of document loads where that matters, and missCode
 * reports a lost module to a page that already runs.
 */
import type { Page, Route } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { control, expect, test } from './app';
import { openTab } from './pages';
import { fillCredentials, giveCredentials, signIn } from './signIn';

test('starts, logs in and shows the page of each footer item', async ({ page }) => {
  await page.goto('/');
  await expect(page).toHaveTitle('Woningaanbod Halvern');
  await expect(page).toHaveURL('/onboarding');
  await page.locator('.onboarding-slider').waitFor();
  await expectAccessible(page);

  await signIn(page);
  await expect(page).toHaveURL(/\/track-reactions/);
  // The third entry is needed only where the heading differs from the name of the tab: Reacties
  // opens a page headed Volg reacties. For the other four the default in the destructuring takes
  // the title, so Contact is looked for as Contact.
  for (const [title, path, heading = title] of [
    ['Reacties', '/track-reactions', 'Volg reacties'],
    ['Contact', '/app/contact'],
    ['Profiel', '/profile'],
    ['Meer', '/more-menu'],
    ['Aanbod', '/offers'],
  ] as const) {
    await openTab(page, title);
    // Compares the path alone, so a query string that a page adds to its address does no harm.
    await expect(page).toHaveURL(({ pathname }) => pathname === path);
    await expect(page.getByRole('heading', { level: 1, name: heading })).toBeVisible();
    await expectAccessible(page);
  }
});

test('keeps the session and the page over a restart', async ({ page }) => {
  await signIn(page);
  // As the portal writes its addresses.
  await page.goto('/profile/');
  await expect(page.getByRole('heading', { level: 1, name: 'Profiel' })).toBeVisible();
  // A string has to match the whole address, so this passes only once the trailing slash is gone.
  await expect(page).toHaveURL('/profile');
});

test('asks for a login before it shows a private page', async ({ page }) => {
  await page.goto('/profile');
  await expect(page).toHaveURL('/login');
});

test('an address without a page says so and leads home', async ({ page, consoleErrors }) => {
  await signIn(page);
  await page.goto('/nergens');
  await expect(page.getByText('Het lijkt erop dat deze pagina niet meer bestaat')).toBeVisible();
  await page.getByRole('button', { name: 'Terug naar home' }).click();
  await expect(page).toHaveURL('/offers');
  // Empties the array in place. Giving the name a new array would leave the errors in the one that
  // the fixture handed out.
  consoleErrors.length = 0;
});

test('sends a home seeker without a registration to the page about it', async ({ page }) => {
  await giveCredentials(page, 'uitgeschreven');
  await expect(page).toHaveURL('/inschrijving-verlopen');
  // The way back is a logout, which leaves the login to whoever comes next.
  const leave = async () => {
    await page.getByRole('button', { name: 'Terug', exact: true }).click();
    await expect(page).toHaveURL(/\/login/);
    const username = page.getByLabel('Gebruikersnaam', { exact: true });
    await expect(username).toBeVisible();
    // An empty field shows that the name typed before the logout was not kept for the next person.
    await expect(username).toHaveValue('');
  };
  await leave();
  // The logout ended on the login page, so the introduction that giveCredentials goes through is
  // not passed again.
  await fillCredentials(page, 'uitgeschreven');
  await expect(page).toHaveURL('/inschrijving-verlopen');
  await leave();
});

test('no page opens any more once the registration has ended', async ({ page, services, consoleErrors }) => {
  await signIn(page);
  // The last that the profile asks for: a page that still loads would find out before the tap.
  const isLoaded = page.waitForResponse('**/mfa/authenticators');
  // The wait for the response was set up before this tap, because a response that comes while
  // nobody waits for it is missed.
  await openTab(page, 'Profiel');
  await isLoaded;
  // The registration ends at the services while the page stays open, so the app can only learn of
  // it from a later answer. The next tab brings that about.
  await control(services, 'patch', { record: 'accounts', id: 7, fields: { isEnded: true } });
  await openTab(page, 'Aanbod');
  await expect(page).toHaveURL('/inschrijving-verlopen');
  // The history still holds the pages from before the end, and going back must not show one of
  // them.
  await page.goBack();
  await expect(page).toHaveURL('/inschrijving-verlopen');
  await expect(page.getByText('De inschrijving is verlopen')).toBeVisible();
  consoleErrors.length = 0;
});

test('says that the portal is unreachable, and goes on when it answers again', async ({
  page,
  services,
  consoleErrors,
}) => {
  // No reset comes before the retry below, so the test counts on this fault being used up by then.
  // The next test asks for 20 times and does need a reset.
  await control(services, 'fault', { path: '/portal/core/frontend/getcontent/*', status: 503 });
  await page.goto('/');
  await expect(page.getByText('Deze omgeving is momenteel niet bereikbaar')).toBeVisible();
  await page.getByRole('button', { name: 'Sluiten' }).click();
  await page.getByRole('button', { name: 'Probeer opnieuw' }).click();
  await page.locator('.onboarding-slider').waitFor();
  consoleErrors.length = 0;
});

test('a fatal failure of the back end takes the place of the app until it is started again', async ({
  page,
  services,
  consoleErrors,
}) => {
  await signIn(page);
  await control(services, 'fault', { path: '/v1/zoekende/7', status: 503, times: 20 });
  await page.goto('/profile');
  await expect(page.getByText('We ondervinden momenteel problemen met onze server')).toBeVisible();
  // Has to come before the tap: with some of the 20 failures left, the new attempt could meet the
  // same fault.
  await control(services, 'reset');
  await page.getByRole('button', { name: 'Probeer opnieuw' }).click();
  await expect(page.getByRole('heading', { level: 1, name: 'Profiel' })).toBeVisible();
  consoleErrors.length = 0;
});

test('files that get lost on the way leave no damage', async ({ page, consoleErrors }) => {
  const seen = new Set<string>();
  // The first request for an address is aborted and each later one goes through, so a file arrives
  // only if something asks for it a second time. The pattern wants the extension at the very end:
  // an address with a query string is left alone.
  await page.route(/\.(js|css|svg)$/, (route, request) => {
    const isLost = !seen.has(request.url());
    seen.add(request.url());
    return isLost ? route.abort() : route.fallback();
  });
  // The start has no answer of its own until its files have come.
  await page.goto('/', { waitUntil: 'commit' });
  await page.getByRole('button', { name: 'Aan de slag' }).click();
  await page.getByLabel('Gebruikersnaam', { exact: true }).fill('zoeker');
  await page.close();
  consoleErrors.length = 0;
});

const countStarts = (page: Page) => {
  // The caller gets the live array, which goes on growing after the return, so it can be read at
  // any later moment. The listener hears nothing from before it was set, hence the call ahead of
  // the first goto.
  const starts: string[] = [];
  page.on('request', (request) => request.isNavigationRequest() && starts.push(request.url()));
  return starts;
};

test('the page starts again once, when the script that the host page stood in for is there', async ({
  page,
  consoleErrors,
}) => {
  const starts = countStarts(page);
  // The first three requests get an empty HTML answer, which a browser refuses to run as a module;
  // the fourth reaches the server.
  await page.route(/\/index-[^/]+\.js$/, (route) => route.fulfill({ contentType: 'text/html' }), {
    times: 3,
  });
  // By default goto waits for the load event, and a page that starts again halfway may not reach
  // it. With commit it returns as soon as the answer begins to come in.
  await page.goto('/', { waitUntil: 'commit' });
  await page.getByRole('button', { name: 'Aan de slag' }).waitFor();
  // One start is the goto, the other is the app's own. A third would mean that it keeps
  // restarting.
  expect(starts).toHaveLength(2);
  consoleErrors.length = 0;
});

test('a lost stylesheet comes without a new start: somebody may be typing already', async ({
  page,
  consoleErrors,
}) => {
  const starts = countStarts(page);
  await page.route(/\/libraries-[^/]+\.css$/, (route) => route.abort(), { times: 2 });
  // An aborted request ends in requestfailed, so this event comes only for an attempt that got
  // through, here the third at the earliest. It is awaited from before the goto so as not to miss
  // it.
  const styles = page.waitForEvent(
    'requestfinished',
    (request) => request.resourceType() === 'stylesheet' && request.url().includes('/libraries-'),
  );
  await page.goto('/');
  await styles;
  expect(starts).toHaveLength(1);
  consoleErrors.length = 0;
});

/** A host page of a version whose files the server has no longer. */
const makeOld = async (route: Route) => {
  // Fetches the real page and changes only its text, so status and headers stay as the server gave
  // them. Without a g flag, replace touches the first match alone.
  const response = await route.fetch();
  const body = (await response.text()).replace(/index-[^/]+\.js/, 'index-old.js');
  await route.fulfill({ response, body });
};

test('a host page that is older than the files of the server is asked for anew', async ({
  page,
  consoleErrors,
}) => {
  // Only the first answer is old. The pattern stands for the root address itself and leaves the
  // assets alone.
  await page.route('/', makeOld, { times: 1 });
  await page.goto('/', { waitUntil: 'commit' });
  await page.getByRole('button', { name: 'Aan de slag' }).waitFor();
  consoleErrors.length = 0;
});

/**
 * The key ends the title of a test and the function sets up its fault. None of the routes has a
 * limit of times, so the fault is still there after the restart, unlike in the tests above.
 */
const lastingFaults: Record<string, (page: Page) => Promise<unknown>> = {
  'the host page comes from an old cache': (page) => page.route('/login', makeOld),
  'a content blocker keeps a script away': (page) =>
    page.route(/\/libraries-[^/]+\.js$/, (route, request) =>
      request.resourceType() === 'script' ? route.abort('blockedbyclient') : route.fallback(),
    ),
  'a new version has taken the page away, and the old one comes back': async (page) => {
    // The root address now answers differently, while /login still gives the host page that names
    // the missing script. A new start therefore ends up with the same trouble.
    await page.route('/', (route) => route.fulfill({ body: 'new version' }));
    await page.route(/\/LoginPage-[^/]+\.js$/, (route) => route.fulfill({ status: 404 }));
  },
};
for (const [fault, cause] of Object.entries(lastingFaults)) {
  test(`the app starts again once, then says that something is wrong: ${fault}`, async ({
    page,
    consoleErrors,
  }) => {
    const starts = countStarts(page);
    await cause(page);
    await page.goto('/login', { waitUntil: 'commit' });
    // The text may be in the document more than once, and an assertion on several matches fails.
    // The filter leaves the one that can be seen.
    await expect(page.getByText('Probeer opnieuw').filter({ visible: true })).toBeVisible();
    expect(starts).toHaveLength(2);
    consoleErrors.length = 0;
  });
}

for (const file of ['nl-*.js', 'elements-*.js', 'index-*.css']) {
  test(`a page that stays blank without ${file} says so, until the file comes`, async ({
    page,
    consoleErrors,
  }) => {
    const trouble = page.getByRole('alert').filter({ hasText: 'De app kan nog niet starten' });
    // The star stands for the part of the name that changes with the build. The same string is
    // needed in unroute below to take the fault away.
    await page.route(`/assets/${file}`, (route) => route.abort());
    await page.goto('/login', { waitUntil: 'commit' });
    await expect(trouble).toBeVisible();
    await page.unroute(`/assets/${file}`);
    // Nothing here reloads the page or taps a button: it has to fetch the file again by itself.
    await expect(page.getByLabel('Gebruikersnaam', { exact: true })).toBeVisible();
    await expect(trouble).toBeHidden();
    consoleErrors.length = 0;
  });
}

for (const file of ['index-*.js', 'LoginPage-*.js', 'index-*.css']) {
  test(`the app starts, though the browser keeps the host page as ${file}`, async ({
    page,
    services,
    consoleErrors,
  }) => {
    // The browser may keep this wrong answer for 86400 seconds, a whole day, so merely asking
    // again could bring it back from the cache.
    const headers = { 'Content-Type': 'text/html', 'Cache-Control': 'max-age=86400' };
    // The fault sits at the services and not in page.route, because Playwright switches the
    // browser's cache off as soon as a page has routes.
    await control(services, 'fault', { path: `/assets/${file}`, status: 200, body: 'host page', headers });
    await page.goto('/login', { waitUntil: 'commit' });
    await expect(page.getByLabel('Gebruikersnaam', { exact: true })).toBeVisible();
    consoleErrors.length = 0;
  });
}

/** Resolves when the page knows which version the server has; a new start may end it before. */
const missCode = (page: Page, message = 'lost') =>
  page
    .evaluate(async (text) => {
      // Vite sends this event on the window when a dynamic import fails, with the error as its
      // payload. Sending it by hand gives the same signal without a file really being lost.
      window.dispatchEvent(Object.assign(new Event('vite:preloadError'), { payload: new Error(text) }));
      await fetch('/', { cache: 'no-store' }).then((answer) => answer.text());
    }, message)
    .catch(() => {});

test('a tab that started again before does so for each further file, and for a new version', async ({
  page,
  consoleErrors,
}) => {
  // Uses up a first restart, so that what follows happens in a tab that has already started again.
  await page.route(/\/index-[^/]+\.js$/, (route) => route.abort(), { times: 1 });
  await page.goto('/login', { waitUntil: 'commit' });
  await page.getByLabel('Gebruikersnaam', { exact: true }).waitFor();
  for (const file of ['react', 'libraries']) {
    // The address is read from the host page, since the file's full name differs from build to
    // build.
    const address = await page.locator(`link[rel="modulepreload"][href*="${file}"]`).getAttribute('href');
    // Set up before the reports, as the restart may come while missCode is still running.
    const restart = page.waitForEvent('domcontentloaded');
    // As Firefox says it.
    await missCode(page, `error loading dynamically imported module: ${address}`);
    await missCode(page, `error loading dynamically imported module: ${address}`);
    await restart;
  }
  await page.route('/', (route) => route.fulfill({ body: 'new version' }));
  const restart = page.waitForEvent('domcontentloaded');
  // The default message names no file, so the changed answer of the root address is what is left
  // to cause this restart.
  await missCode(page);
  await restart;
  consoleErrors.length = 0;
});

test('elements that a new version has taken away start the app anew', async ({ page, consoleErrors }) => {
  const starts = countStarts(page);
  await page.route('/', (route) => route.fulfill({ body: 'new version' }));
  // The count is read at each request: during the first start the file is gone, from the second on
  // it can be had.
  await page.route(/\/vox-[^/]+\.js$/, (route) =>
    starts.length === 1 ? route.fulfill({ status: 404 }) : route.fallback(),
  );
  await page.goto('/login', { waitUntil: 'commit' });
  await page.locator('vox-link[hydrated]').first().waitFor();
  expect(starts).toHaveLength(2);
  consoleErrors.length = 0;
});

test('code that a new version has taken away starts the app anew, but not while somebody types', async ({
  page,
}) => {
  await page.goto('/login');
  const username = page.getByLabel('Gebruikersnaam', { exact: true });
  await username.fill('zoeker');
  await page.route('/', (route) => route.fulfill({ body: 'new version' }));
  // The cursor is still in the field after fill, so the report must not lead to a restart that
  // would wipe the name.
  await missCode(page);
  await expect(username).toHaveValue('zoeker');
  await username.blur();
  const restart = page.waitForEvent('domcontentloaded');
  await missCode(page);
  await restart;
  // The same report after the blur did restart the page: an empty field belongs to a new document.
  await expect(username).toHaveValue('');
});

test('a floor plan opens once its viewer can be had', async ({ page, consoleErrors }) => {
  await signIn(page);
  let isLost = true;
  await page.route(/pdf\.worker/, (route) => (isLost ? route.abort() : route.fallback()));
  await page.goto('/offers/104');
  await page.getByText('Bestanden (1)').click();
  await page.getByRole('button', { name: 'Probeer opnieuw' }).waitFor();
  // Turned only after the offer to try again has appeared, so the failure has certainly been seen.
  // The button is not tapped: the plan has to come by itself.
  isLost = false;
  const plan = page.locator('canvas.documents__page');
  // What nothing was drawn on is 300 wide.
  await expect.poll(() => plan.evaluate((canvas: HTMLCanvasElement) => canvas.width)).toBeGreaterThan(300);
  consoleErrors.length = 0;
});

test('the first message is that the network is lost', async ({ page, context, consoleErrors }) => {
  // The icon of the message has to be in before the network goes, or it could no longer be fetched
  // when the message needs it.
  const mark = page.waitForResponse(/triangle-exclamation/);
  await page.goto('/');
  await mark;
  await context.setOffline(true);
  await expect(page.getByRole('alert')).toContainText('U heeft geen actieve internetverbinding');
  await expect(page.getByRole('alert').locator('vox-icon svg')).toBeVisible();
  await page.close();
  consoleErrors.length = 0;
});

test('the host page tells no more than the address of the portal', async ({ request }) => {
  // Asks for the page without a browser, so the text is what the server sends, before a script
  // could add to it.
  const page = await (await request.get('/')).text();
  expect(page).toContain('portal-test');
  expect(page).not.toMatch(/13579|apiKey|housing|example\.org\/api/);
});

/*
 * Tries what goes wrong in long or unlucky use: tokens that expire, a server with a newer version,
 * refused storage and lost or refused requests. Routes and init scripts stand between the app and
 * its services and produce the failure; the test then checks that the app recovers, or at least
 * doesn't mistake the failure for an empty or vanished result. Routes are removed before a retry,
 * so that the same page can succeed. Tests that cause console errors empty the list last, as the
 * fixture looks at it afterwards.
 */
import { expect, test } from './app';
import { openTab } from './pages';
import { signIn } from './signIn';

test('two windows stay logged in when their tokens expire together', async ({
  page,
  context,
  consoleErrors,
}) => {
  await signIn(page);
  const other = await context.newPage();
  await other.goto('/app/contact');
  await other.getByRole('heading', { name: 'Klantenservice' }).waitFor();

  // The services are on another origin than the app. Without this header the browser would hide
  // the status, and the app would see a lost connection where it should see a refusal.
  const refuse = (status: number) => ({
    status,
    json: { message: 'refused' },
    headers: { 'Access-Control-Allow-Origin': '*' },
  });
  const refreshTokens: string[] = [];
  const expired = new Set<string | undefined>();
  let answerFirst = () => {};
  // Holds the first refresh until the test calls `answerFirst`, which gives the second window time
  // to run into the expired token too.
  const isAnswered = new Promise<void>((resolve) => {
    answerFirst = resolve;
  });
  await context.route('**/v1/**', async (route) => {
    const request = route.request();
    const { authorization } = request.headers();
    // Preflight requests carry no token. Let past this point, one could be the first request and
    // put undefined in `expired` in place of the real token.
    if (request.method() === 'OPTIONS') return route.continue();
    if (!request.url().endsWith('/oauth/token')) {
      // The token of the first request counts as expired from then on; requests with a newer one
      // go through.
      if (expired.size === 0) expired.add(authorization);
      return expired.has(authorization) ? route.fulfill(refuse(401)) : route.continue();
    }
    const { refresh_token: refreshToken } = request.postDataJSON();
    // A refresh token works once. If both windows sent the same one, the second would get a 400.
    const isSpent = refreshTokens.includes(refreshToken);
    refreshTokens.push(refreshToken);
    if (isSpent) return route.fulfill(refuse(400));
    await isAnswered;
    return route.continue();
  });

  await openTab(page, 'Aanbod');
  await expect.poll(() => refreshTokens, { timeout: 20_000 }).toHaveLength(1);
  await openTab(other, 'Reacties');
  // Reaches 2 either way: one refresh under way and one window waiting for the lock, or, without a
  // shared lock, two refreshes and nobody waiting. So the test goes on in both cases, and the
  // outcome below tells them apart.
  const countWaiting = async () => {
    const { pending = [] } = await other.evaluate(() => navigator.locks.query());
    return pending.length + refreshTokens.length;
  };
  await expect.poll(countWaiting, { timeout: 20_000 }).toBe(2);
  answerFirst();
  await expect(page.getByText('46 advertenties')).toBeVisible({ timeout: 20_000 });
  await expect(other.getByText('Schoolstraat 14')).toBeVisible({ timeout: 20_000 });
  // The requests with the old tokens.
  consoleErrors.length = 0;
});

test('goes on with the new version when the old one is gone from the server', async ({
  page,
  consoleErrors,
}) => {
  await signIn(page);
  await page.goto('/app/contact');
  await page.getByRole('heading', { name: 'Klantenservice' }).waitFor();
  // With all that this page is made of.
  await page.waitForLoadState('networkidle');

  // While this is true, files under `/assets/` are gone and the root names another script. The
  // first navigation ends that, so the app that loads itself anew gets the real files.
  let isOpen = true;
  await page.route(/localhost:\d+\/(assets\/.*)?$/, (route) => {
    if (!isOpen) return route.continue();
    return route.request().url().includes('/assets/')
      ? route.fulfill({ status: 404 })
      : route.fulfill({ body: '<script type="module" src="/assets/index-new.js"></script>' });
  });
  page.on('request', (request) => {
    if (request.isNavigationRequest()) isOpen = false;
  });
  await openTab(page, 'Profiel');
  await expect(page.getByText('Noor van Dalen')).toBeVisible({ timeout: 20_000 });
  await expect(page).toHaveURL('/profile');
  // The files that are gone.
  consoleErrors.length = 0;
});

test('serves a user whose browser refuses to store anything', async ({ page }) => {
  await page.addInitScript(() => {
    // Throws as soon as the property is read, before there is an object to call `getItem` on, so
    // guarding the calls alone would not be enough.
    const refused = {
      get() {
        throw new DOMException('Access is denied', 'SecurityError');
      },
    };
    for (const name of ['localStorage', 'sessionStorage', 'indexedDB']) {
      Object.defineProperty(window, name, refused);
    }
  });
  await signIn(page);
  await openTab(page, 'Aanbod');
  await page.getByText('46 advertenties').waitFor();
  await openTab(page, 'Profiel');
  await page.getByRole('heading', { name: 'Noor van Dalen' }).waitFor();
});

test('a lost connection does not pass for a home that is gone', async ({ page, consoleErrors }) => {
  await signIn(page);
  await page.route('**/reactie/validate', (route) => route.abort());
  await page.goto('/offers/108');
  const retry = page.getByRole('button', { name: 'Probeer opnieuw' });
  // First waits for the outcome: a text that hasn't come yet is hidden too, so the next check
  // would prove nothing on a page that is still loading.
  await retry.waitFor();
  await expect(page.getByText('niet meer bestaat')).toBeHidden();

  await page.unroute('**/reactie/validate');
  await retry.click();
  await page.getByRole('button', { name: 'Reageer' }).waitFor();
  // The request that was lost.
  consoleErrors.length = 0;
});

test('reactions that could not be asked for do not pass for none', async ({ page, consoleErrors }) => {
  await signIn(page, 'haastrij');
  const refuse = { status: 403, headers: { 'Access-Control-Allow-Origin': '*' } };
  // The question mark limits this to requests for the list with a query; other addresses below
  // `/reactie` still get their answer.
  await page.route(/\/v1\/reactie\?/, (route) => route.fulfill(refuse));
  await page.goto('/track-reactions');
  const retry = page.getByRole('button', { name: 'Probeer opnieuw' });
  await retry.waitFor();
  await expect(page.getByText('Deze lijst is leeg')).toBeHidden();

  await page.unroute(/\/v1\/reactie\?/);
  await retry.click();
  await page.getByText('Parklaan 176').waitFor();
  // The refused requests.
  consoleErrors.length = 0;
});

test('finds a reaction that was placed although the answer was lost', async ({ page }) => {
  await page.addInitScript(() => {
    const send = window.fetch;
    window.fetch = async (...request) => {
      const { method, url } = request[0] as Request;
      // The request is sent and answered first, so the service has the reaction by the time the
      // page is told that the connection failed. The path must end in `/v1/reactie`, which leaves
      // the validation before it alone.
      const answer = await send(...request);
      if (method === 'POST' && url.endsWith('/v1/reactie')) throw new TypeError('Failed to fetch');
      return answer;
    };
  });
  await signIn(page, 'nieuw');
  await page.goto('/offers/108');
  await page.getByRole('button', { name: 'Reageer' }).click();
  await page.getByRole('button', { name: 'Reactie plaatsen' }).click();
  await page.getByText('Uw reactie is geplaatst').waitFor();
});

/*
 * Checks how windows of one browser share a login: what a lock, a logout, a new login or a look
 * along in one does to the others. openWindow makes the second window in the same browser context,
 * so both work with the same storage and cookies. The tests act in one window and then wait for
 * the address or the name shown in the other. A class put on the body serves as a mark that a page
 * was not loaded anew.
 */
import type { Page } from '@playwright/test';
import { DEMO_CODE, EMPLOYEE } from '../services/data/people';
import { control, expect, test } from './app';
import { front, openTab } from './pages';
import { chooseCode, fillCredentials, giveCredentials, next, signIn, typeCode } from './signIn';

const openWindow = async (page: Page, path: string) => {
  const other = await page.context().newPage();
  // Holds for one page only, so a new window does not take it over from the first.
  await other.emulateMedia({ reducedMotion: 'reduce' });
  await other.goto(path);
  return other;
};

const lookAlong = (zoekendeId: number) =>
  `/meekijken?zoekendeId=${zoekendeId}&username=${EMPLOYEE.username}&otp=${DEMO_CODE}`;

const nameIn = (page: Page, name: string) => front(page).getByRole('heading', { name });

test('a second window goes on through a lock, ends with the login, and begins with the next one', async ({
  page,
}) => {
  // Two logins.
  test.slow();
  await signIn(page);
  const other = await openWindow(page, '/offers');
  await openTab(other, 'Profiel');
  await expect(nameIn(other, 'Noor van Dalen')).toBeVisible();
  // The class lives in this document alone. Finding it again after the lock proves that the window
  // went on without a reload.
  await other.evaluate(() => document.body.classList.add('untouched'));

  await openTab(page, 'Meer');
  await page.getByRole('button', { name: 'App vergrendelen' }).click();
  await expect(page).toHaveURL(/activate/);
  await typeCode(page);
  await expect(page).toHaveURL(/track-reactions/);
  await expect(other.locator('.untouched')).toBeVisible();
  await expect(nameIn(other, 'Noor van Dalen')).toBeVisible();

  await openTab(page, 'Meer');
  await page.getByRole('button', { name: 'Uitloggen' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Uitloggen' }).click();
  await expect(page).toHaveURL('/login');
  // The window in which the logout was tapped goes to the login, the other one to the
  // introduction.
  await expect(other).toHaveURL('/onboarding');
  // Nor may the history of the other window lead back to a private page.
  await other.goBack();
  await expect(other).toHaveURL('/onboarding');

  await fillCredentials(page, 'samen');
  await expect(page.getByText('Gelukt!')).toBeVisible();
  // These steps are done by hand because finishLogin would go on to the end. The other window has
  // to begin once the code is chosen, while this one is still at Berichten.
  await next(page);
  await chooseCode(page);
  await expect(page.getByRole('heading', { name: 'Berichten' })).toBeVisible();
  await expect(other).toHaveURL(/\/offers/);
  await other.getByRole('button', { name: 'Niet nu' }).click();
  await openTab(other, 'Profiel');
  await expect(nameIn(other, 'Lotte Hendriks')).toBeVisible();
});

test('a login given up halfway has no part in one that another window has stored', async ({ page }) => {
  // Two logins.
  test.slow();
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await giveCredentials(page, 'profiel');
  await expect(page.getByText('Gelukt!')).toBeVisible();
  // The first login stops at Gelukt!, before an access code is chosen, while this one in the
  // second window is completed.
  await signIn(await openWindow(page, '/'), 'samen');

  // A move within the app, without a reload: the window must take up the stored login and not the
  // one it had begun itself.
  await page.evaluate(() => window.appHistory?.push('/profile'));
  await expect(page).toHaveURL(/\/offers/);
  await openTab(page, 'Profiel');
  await expect(nameIn(page, 'Lotte Hendriks')).toBeVisible();
});

test('a wrong password ends no login of another window, a right one does', async ({ page }) => {
  // Two logins.
  test.slow();
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.goto('/');
  const other = await openWindow(page, '/');
  // This window has to be at the login form before the first one logs in, so that it can still
  // send credentials afterwards.
  await other.getByRole('button', { name: 'Aan de slag' }).click();
  await signIn(page);
  await fillCredentials(other, 'samen', 'anders');
  await other.getByRole('button', { name: 'Probeer opnieuw' }).click();
  // A full load, so the name that follows comes from the stored login and not from what the page
  // still had in memory.
  await page.goto('/profile');
  await expect(nameIn(page, 'Noor van Dalen')).toBeVisible();

  // Only the password is filled in again: the name from the failed attempt still counts.
  await other.getByLabel('Wachtwoord', { exact: true }).fill('welkom');
  await other.keyboard.press('Enter');
  await expect(other.getByText('Gelukt!')).toBeVisible();
  await expect(page).toHaveURL('/onboarding');
});

test('a login page that gets no records ends no login', async ({ page, services, consoleErrors }) => {
  await signIn(page);
  // With 99 times the fault outlasts the whole visit of the second window and ends only with the
  // reset.
  await control(services, 'fault', { path: '/v1/zoekende/7', status: 404, times: 99 });
  const other = await openWindow(page, '/login');
  await expect(other).toHaveURL(/\/offers/);
  await control(services, 'reset');
  // The login is tried out again after the reset, to show that the failed records did not end it.
  await page.goto('/profile');
  await expect(nameIn(page, 'Noor van Dalen')).toBeVisible();
  consoleErrors.length = 0;
});

test('who looks along with one home seeker reacts for nobody else', async ({ page }) => {
  // The app starts eight times.
  test.slow();
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.goto(lookAlong(7));
  await expect(page).toHaveURL(/track-reactions/);
  await page.evaluate(() => window.appHistory?.push('/more-menu'));
  // Looking along with number 12 replaces the login for number 7 in the shared storage.
  const other = await openWindow(page, lookAlong(12));
  await expect(other.getByText('47 advertenties')).toBeVisible();
  // It does not go over to the next one by itself.
  await expect(page).toHaveURL('/login');
  await page.goBack();
  await expect(page).toHaveURL('/onboarding');
  await page.goto('/profile');
  await expect(page).toHaveURL('/login');
  // The newer window must survive a reload, also after the first one has tried to get back in.
  await other.reload();
  await expect(other.getByText('47 advertenties')).toBeVisible();

  // The wait begins before the click, since the tab may open at once. ControlOrMeta is the key
  // that opens a link in a new tab: Meta on macOS, Control elsewhere.
  const opening = page.context().waitForEvent('page');
  await other.getByRole('button', { name: 'Niet nu' }).click();
  await other.getByRole('link', { name: 'Profiel' }).click({ modifiers: ['ControlOrMeta'] });
  await expect(nameIn(await opening, 'Lotte Hendriks')).toBeVisible();
});

test('a tab that a link has opened ends with its login', async ({ page }) => {
  // The app starts six times.
  test.slow();
  await signIn(page);
  const opening = page.context().waitForEvent('page');
  await page.getByRole('link', { name: 'Profiel' }).click({ modifiers: ['ControlOrMeta'] });
  const tab = await opening;
  await expect(nameIn(tab, 'Noor van Dalen')).toBeVisible();
  const other = await openWindow(page, lookAlong(12));
  await expect(other.getByText('47 advertenties')).toBeVisible();
  // The tab was opened by a link and not by openWindow, yet it has to end in the same way when
  // another login takes over.
  await expect(tab).toHaveURL('/onboarding');
});

test('who looks along with the same home seeker in two windows goes on in both', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.goto(lookAlong(12));
  await page.getByRole('button', { name: 'Niet nu' }).click();
  // Marks the document, so that the last check can tell whether the first window went on without a
  // reload.
  await page.evaluate(() => document.body.classList.add('untouched'));
  const other = await openWindow(page, lookAlong(12));
  await expect(other.getByText('47 advertenties')).toBeVisible();

  // The token of the first window ends before the new one.
  const openReactions = async (window: Page) => {
    // Waits for the first request that carries a token. It is set up before the tap that causes
    // the request, and Playwright gives header names in lower case.
    const asking = window.waitForRequest((request) => 'authorization' in request.headers());
    await openTab(window, 'Reacties');
    return (await asking).headers().authorization;
  };
  // The newer window goes first, to learn which token is valid now. The older one must then send
  // that same token and not its own earlier one.
  const token = await openReactions(other);
  expect(await openReactions(page)).toBe(token);
  await expect(page.locator('.untouched')).toBeVisible();
});

/*
 * Walks through the pages that the portal's editors write: those behind the menu, their
 * translation, the knowledge base, and a structure with other keys. The tests log in, go on by
 * tabs, buttons or addresses, and check what is visible. `control` sets up odd answers of the
 * services before the page load that should meet them. Errors that such answers leave in the
 * console must be emptied from `consoleErrors`, or that fixture fails the test at its end.
 */
import type { Page } from '@playwright/test';
import { createContent } from '../services/portal/content';
import { expectAccessible } from './accessibility';
import { control, expect, test } from './app';
import { openTab } from './pages';
import { fillCredentials, finishLogin, giveCredentials, signIn } from './signIn';

const expectPage = (page: Page, name: string) =>
  expect(page.getByRole('heading', { level: 1, name })).toBeVisible();

test("everyone can use the portal's pages that the menu leads to", async ({ page }) => {
  await signIn(page);
  for (const [item, shown] of [
    ['Snel regelen', 'Hulp nodig?'],
    ['Woonwijzer', 'Handige links'],
    ['Taal', 'Google Translate kan invloed hebben'],
    ['Toegangscode wijzigen', 'Voer uw huidige toegangscode in'],
    ['Gegevensverzameling', 'Analytische gegevens delen'],
  ] as const) {
    await openTab(page, 'Meer');
    await page.getByRole('button', { name: item }).click();
    await expectPage(page, item);
    await expect(page.getByText(shown)).toBeVisible();
    await expectAccessible(page);
    await page.getByRole('button', { name: 'Terug', exact: true }).click();
    await expectPage(page, 'Meer');
  }
});

test('a page loaded anew is translated again, until the user chooses Dutch', async ({
  page,
  services,
  consoleErrors,
}) => {
  await signIn(page);
  await page.goto('/content/73');
  await page.getByRole('combobox', { name: 'Selecteer taal' }).selectOption('tr');
  // Found by a part of its name, so the same locator holds with the `[tr]` mark in front and
  // without it.
  const heading = page.getByRole('heading', { name: 'met Google Translate' });
  await expect(heading).toHaveText(/^\[tr\]/);
  // The first round names no real address and is the plain case. In the other two, the settings
  // and then the translator's script fail once with a 500, and the title must still come out
  // translated.
  for (const lostOnce of ['none', '/v1/norvo-sitepackage/settings.json', '/translate/element.js']) {
    await control(services, 'fault', { path: lostOnce, status: 500, times: 1 });
    await page.goto('/offers');
    await expect(page.getByRole('heading', { level: 1, name: /^\[tr\]/ })).toBeVisible();
  }
  consoleErrors.length = 0;

  await page.goto('/content/73');
  await expect(heading).toHaveText(/^\[tr\]/);
  await page.getByRole('radio', { name: 'Nederlands' }).click();
  await expect(page).toHaveURL('/content/73');
  // What the address and the translator's cookie still say of a former choice doesn't count.
  await page
    .context()
    .addCookies([{ name: 'googtrans', value: '/nl/tr', url: new URL('/', page.url()).href }]);
  await page.goto('/content/73#googtrans(nl|tr)');
  // Going to the same address with another hash doesn't load the page again, so it takes a reload
  // to start the app with both the hash and the cookie in place.
  await page.reload();
  await expect(page).toHaveURL('/content/73');
  await expect(heading).not.toHaveText(/^\[/);
});

test('a question deep in the knowledge base opens over the page', async ({ page }) => {
  await signIn(page);
  await openTab(page, 'Contact');
  await page.getByRole('tab', { name: 'Vragen' }).click();
  // From the outside in: a name also matches as a part and in any case, so 'Inschrijven' would
  // find 'Wat kost inschrijven?' as well if that were already showing.
  for (const question of ['Inschrijven', 'Wat kost inschrijven?', 'Hoe betaal ik?']) {
    await page.getByRole('button', { name: question }).click();
  }
  await expect(page.getByText('Betaal met iDEAL of geef ons een machtiging.')).toBeVisible();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await expect(page.getByText('Betaal met iDEAL of geef ons een machtiging.')).toBeHidden();
});

test('nobody is stuck where editors have renamed a page and filled the footer themselves', async ({
  page,
  services,
}) => {
  // Takes the page out under the key it normally has; below it returns as 'uitgeschreven', and the
  // footer gets three pages that are also elsewhere in the structure.
  const { 'inschrijving-verlopen': ended, ...structure } = createContent('', '').structure;
  const { contact, profiel, meer } = structure;
  const body = {
    structure: {
      ...structure,
      uitgeschreven: ended,
      'footer-menu': { id: 20, subs: [contact, profiel, meer] },
    },
  };
  await control(services, 'fault', {
    path: '/portal/core/frontend/getstructure/*',
    status: 200,
    body,
    times: 9,
  });
  await giveCredentials(page, 'uitgeschreven');
  await expect(page.getByRole('button', { name: 'Verder via de website' })).toBeVisible();
  await page.getByRole('button', { name: 'Terug', exact: true }).click();

  // Fills in the form without loading a page first, so it works only if the Back button above has
  // led to the login again.
  await fillCredentials(page, 'zoeker');
  await finishLogin(page);
  await expect(page).toHaveURL(/\/track-reactions/);
  await openTab(page, 'Profiel');
  await expectPage(page, 'Profiel');
});

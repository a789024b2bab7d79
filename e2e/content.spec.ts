import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { expect, test } from './app';
import { openTab } from './pages';
import { signIn } from './signIn';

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

test('a question deep in the knowledge base opens over the page', async ({ page }) => {
  await signIn(page);
  await openTab(page, 'Contact');
  await page.getByRole('tab', { name: 'Vragen' }).click();
  for (const question of ['Inschrijven', 'Wat kost inschrijven?', 'Hoe betaal ik?']) {
    await page.getByRole('button', { name: question }).click();
  }
  await expect(page.getByText('Betaal met iDEAL of geef ons een machtiging.')).toBeVisible();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await expect(page.getByText('Betaal met iDEAL of geef ons een machtiging.')).toBeHidden();
});

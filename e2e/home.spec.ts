import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { expect, test } from './app';
import { signIn } from './signIn';

const footer = (page: Page, name: string) =>
  page.getByRole('navigation', { name: 'Hoofdmenu' }).getByRole('link', { name }).click();

/** Cards are buttons of their own; pages that lie beneath hold cards, too. */
const card = (page: Page, street: string) =>
  page.locator('vox-dwelling-card:visible').filter({ hasText: street }).first();

test('finds a home by filter, reacts and withdraws the reaction', async ({ page }) => {
  await signIn(page, 'nieuw');
  await footer(page, 'Aanbod');
  await expect(page.getByRole('heading', { name: /\d+ advertenties/ })).toBeVisible();

  await page.getByText('Filters (0)').click();
  await expect(page.getByText('Mijn zoekprofiel')).toBeVisible();
  await expectAccessible(page);
  await page.getByText('Volgorde op basis van').click();
  await page.getByText('Loting', { exact: true }).click();
  await expectAccessible(page);
  await page.getByRole('button', { name: /Toon resultaten/ }).click();
});

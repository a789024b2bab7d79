import type { Page } from '@playwright/test';

interface SignInOptions {
  username?: string;
  password?: string;
  /** Whether the login leads to a page with the footer menu. */
  hasMenu?: boolean;
}

/** Logs in as one of the demo people and waits for the first page. */
export const signIn = async (
  page: Page,
  { username = 'zoeker', password = 'welkom', hasMenu = true }: SignInOptions = {},
) => {
  await page.goto('/');
  await page.getByLabel('Gebruikersnaam').fill(username);
  await page.getByLabel('Wachtwoord').fill(password);
  await page.getByRole('button', { name: 'Inloggen' }).click();
  if (!hasMenu) return;
  await page.getByRole('button', { name: 'Niet nu' }).click();
  await page.getByRole('navigation').waitFor();
};

import type { Page } from '@playwright/test';

interface SignInOptions {
  username?: string;
  password?: string;
}

/** Logs in as one of the demo people and waits for the first page with the footer menu. */
export const signIn = async (
  page: Page,
  { username = 'zoeker', password = 'welkom' }: SignInOptions = {},
) => {
  await page.goto('/');
  await page.getByLabel('Gebruikersnaam').fill(username);
  await page.getByLabel('Wachtwoord').fill(password);
  await page.getByRole('button', { name: 'Inloggen' }).click();
  await page.getByRole('button', { name: 'Niet nu' }).click();
  await page.getByRole('navigation').waitFor();
};

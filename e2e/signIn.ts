import { expect, type Page } from '@playwright/test';

export const ACCESS_CODE = '13579';

/** On the login page. */
export const fillCredentials = async (page: Page, username: string, password = 'welkom') => {
  await page.getByLabel('Gebruikersnaam', { exact: true }).fill(username);
  await page.keyboard.press('Enter');
  await page.getByLabel('Wachtwoord', { exact: true }).fill(password);
  await page.keyboard.press('Enter');
};

/** Goes through the introduction and gives the credentials of one of the demo people. */
export const giveCredentials = async (page: Page, username = 'zoeker', password?: string) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Aan de slag' }).click();
  await fillCredentials(page, username, password);
};

export const next = (page: Page) => page.getByRole('button', { name: 'Ga verder' }).click();

/** Types on the keypad of the page that is shown. */
export const typeCode = async (page: Page, code = ACCESS_CODE) => {
  for (const digit of code) await page.getByRole('button', { name: digit, exact: true }).click();
};

export const chooseCode = async (page: Page, code = ACCESS_CODE) => {
  await expect(page.getByText('Kies uw persoonlijke toegangscode')).toBeVisible();
  await typeCode(page, code);
  await expect(page.getByText('Bevestig uw persoonlijke toegangscode')).toBeVisible();
  await typeCode(page, code);
};

/** What follows a login, up to the first page of the app. */
export const finishLogin = async (page: Page) => {
  await expect(page.getByText('Gelukt!')).toBeVisible();
  await next(page);
  await chooseCode(page);
  await expect(page.getByRole('heading', { name: 'Berichten' })).toBeVisible();
  await next(page);
  await expect(page.getByRole('heading', { name: 'Gegevensverzameling' })).toBeVisible();
  await next(page);
  await page.getByRole('button', { name: 'Aan de slag' }).click();
  await expect(page).not.toHaveURL('/login');
};

/** Logs in for the first time and waits for the first page. */
export const signIn = async (page: Page, username?: string) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await giveCredentials(page, username);
  await finishLogin(page);
};

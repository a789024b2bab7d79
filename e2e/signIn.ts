import type { Page } from '@playwright/test';

export const ACCESS_CODE = '13579';

interface Target {
  click(): Promise<unknown>;
  fill(text: string): Promise<unknown>;
  /** Until it is seen. */
  waitFor(): Promise<unknown>;
}

/** What a login needs of a page: one in another browser than Playwright's has no more. */
export interface Screen {
  goto(path: string): Promise<unknown>;
  waitForURL(isRight: (url: URL) => boolean): Promise<unknown>;
  getByRole(role: 'button' | 'heading', options: { name: string; exact?: boolean }): Target;
  getByLabel(name: string, options?: { exact?: boolean }): Target;
  getByText(text: string): Target;
  keyboard: { press(key: 'Enter' | 'Escape'): Promise<unknown> };
}

/** On the login page. */
export const fillCredentials = async (page: Screen, username: string, password = 'welkom') => {
  await page.getByLabel('Gebruikersnaam', { exact: true }).fill(username);
  await page.keyboard.press('Enter');
  await page.getByLabel('Wachtwoord', { exact: true }).fill(password);
  await page.keyboard.press('Enter');
};

/** Goes through the introduction and gives the credentials of one of the demo people. */
export const giveCredentials = async (page: Screen, username = 'zoeker', password?: string) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Aan de slag' }).click();
  await fillCredentials(page, username, password);
};

export const next = (page: Screen) => page.getByRole('button', { name: 'Ga verder' }).click();

/** Types on the keypad of the page that is shown. */
export const typeCode = async (page: Screen, code = ACCESS_CODE) => {
  for (const digit of code) await page.getByRole('button', { name: digit, exact: true }).click();
};

export const chooseCode = async (page: Screen, code = ACCESS_CODE) => {
  await page.getByText('Kies uw persoonlijke toegangscode').waitFor();
  await typeCode(page, code);
  await page.getByText('Bevestig uw persoonlijke toegangscode').waitFor();
  await typeCode(page, code);
};

/** What follows a login, up to the first page of the app. */
export const finishLogin = async (page: Screen) => {
  await page.getByText('Gelukt!').waitFor();
  await next(page);
  await chooseCode(page);
  await page.getByRole('heading', { name: 'Berichten' }).waitFor();
  await next(page);
  await page.getByRole('heading', { name: 'Gegevensverzameling' }).waitFor();
  await next(page);
  await page.getByRole('button', { name: 'Aan de slag' }).click();
  await page.waitForURL(({ pathname }) => pathname !== '/login');
};

/** Logs in for the first time and waits for the first page. */
export const signIn = async (page: Page, username?: string) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await giveCredentials(page, username);
  await finishLogin(page);
};

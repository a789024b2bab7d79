/*
 * Takes two-factor authentication through its whole life in the profile, and checks that a set-up
 * left halfway does not reach the next user. The helpers follow the order of the screens:
 * chooseMethod, then givePassword, then giveCode. Each of them checks the accessibility of its
 * screen before it acts.
 */
import type { Page } from '@playwright/test';
import { DEMO_CODE, DEMO_PASSWORD } from '../services/data/people';
import { expectAccessible } from './accessibility';
import { expect, test } from './app';
import { openTab } from './pages';
import { fillCredentials, finishLogin, signIn } from './signIn';

const press = (page: Page, name: string) => page.getByRole('button', { name }).click();

const chooseMethod = async (page: Page, name: string) => {
  await expectAccessible(page);
  await page.getByText(name, { exact: true }).click();
  await press(page, 'Stel mijn gekozen methode in');
};

const givePassword = async (page: Page) => {
  const password = page.getByLabel('Wachtwoord', { exact: true });
  await expect(password).toBeVisible();
  await expectAccessible(page);
  await password.fill(DEMO_PASSWORD);
  await press(page, 'Bevestigen');
};

const giveCode = async (page: Page) => {
  // The keys go to whatever has the focus, so typing before the first box has it would lose
  // digits.
  await expect(page.getByRole('textbox', { name: 'Code 1/6' })).toBeFocused();
  await expectAccessible(page);
  await page.keyboard.type(DEMO_CODE);
};

test('two-factor authentication can be switched on, changed and switched off', async ({
  page,
  consoleErrors,
}) => {
  await signIn(page);
  await page.goto('/profile');
  await press(page, 'Activeer 2FA');
  await chooseMethod(page, 'SMS');
  await givePassword(page);
  await expect(page.getByText('Bevestig wie u bent.')).toBeVisible();
  await giveCode(page);
  await expect(page.getByText('(2FA) via sms.')).toBeVisible();

  await press(page, 'Wijzig 2FA-methode');
  await chooseMethod(page, 'Authenticator-app');
  await givePassword(page);
  await expect(page.getByText('de methode die u nu al gebruikt: SMS')).toBeVisible();
  // Changing takes two codes: this one comes from the method still in use, the one after Stap 3
  // proves the new method.
  await giveCode(page);
  await expect(page.getByRole('heading', { name: 'Stap 3' })).toBeVisible();
  await giveCode(page);
  await expect(page.getByText('(2FA) via een authenticator-app.')).toBeVisible();
  await expectAccessible(page);

  await press(page, 'Schakel 2FA uit');
  await givePassword(page);
  await giveCode(page);
  await expect(page.getByText('Niet beveiligd met 2FA')).toBeVisible();
  // The password alone was refused each time that a method was in use.
  consoleErrors.length = 0;
});

test('the next user finds their own settings, also after a set-up that was left halfway', async ({
  page,
  consoleErrors,
}) => {
  await signIn(page);
  await openTab(page, 'Profiel');
  await press(page, 'Activeer 2FA');
  await expect(page.getByText('Kies uw methode')).toBeVisible();
  await openTab(page, 'Meer');
  await press(page, 'Uitloggen');
  // The menu has a button of the same name, so the one that confirms is looked for inside the
  // dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Uitloggen' }).click();

  await fillCredentials(page, 'tweefactor');
  // This user already has a method in use, so a code is asked between the password and the rest of
  // the login.
  await giveCode(page);
  await finishLogin(page);
  await openTab(page, 'Profiel');
  await expect(page.getByText('(2FA) via sms.')).toBeVisible();
  // The password alone was refused.
  expect(consoleErrors.filter((text) => !text.includes('403'))).toEqual([]);
  // Reached only when nothing but refusals with a 403 was logged, as the line before lets no other
  // error pass.
  consoleErrors.length = 0;
});

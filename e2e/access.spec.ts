/*
 * Walks through logging in, locking, unlocking and logging out in a real browser, and checks on
 * the way that steps are accessible and that mistakes can be mended. The tests steer the app by
 * its visible Dutch texts and judge it by what appears and by the address it ends at. Where a
 * service has to fail or lag, the fault is set before the action that calls it. Tests that provoke
 * errors empty the list of console errors once they have seen what they came for.
 */
import { DEMO_CODE, EMPLOYEE } from '../services/data/people';
import { expectAccessible } from './accessibility';
import { control, expect, test } from './app';
import { openTab } from './pages';
import {
  ACCESS_CODE,
  chooseCode,
  fillCredentials,
  finishLogin,
  giveCredentials,
  next,
  signIn,
  typeCode,
} from './signIn';

// Takes two wrong turns on purpose, a refused password and a confirmation that differs, and goes
// on from each without starting over.
test('the first login: each step can be used by everyone, and mistakes can be mended', async ({
  page,
  consoleErrors,
}) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await giveCredentials(page, 'zoeker', 'vergeten');
  await page.getByRole('button', { name: 'Probeer opnieuw' }).click();
  // Without exact, a label matches on any part and in either case, so 'Toon wachtwoord' would do
  // as well. The locator searches anew at each use, so it also holds after the page has been
  // redrawn.
  const password = page.getByLabel('Wachtwoord', { exact: true });
  await expect(password).toBeVisible();
  await expectAccessible(page);
  // Only the password is filled in again; the user name from the first attempt still counts.
  await password.fill('welkom');
  await next(page);

  await expect(page.getByRole('heading', { name: 'Noor van Dalen' })).toBeVisible();
  await expectAccessible(page);
  await next(page);
  await expect(page.getByText('Kies uw persoonlijke toegangscode')).toBeVisible();
  await expectAccessible(page);
  await typeCode(page);
  await expect(page.getByText('Bevestig uw persoonlijke toegangscode')).toBeVisible();
  // Differs from the code typed just before, which brings up the message that the two do not
  // match.
  await typeCode(page, '24680');
  await expect(page.getByText('De ingevoerde toegangscodes komen niet overeen')).toBeVisible();
  await chooseCode(page);

  await expect(page.getByRole('heading', { name: 'Berichten' })).toBeVisible();
  await expectAccessible(page);
  await next(page);
  await expect(page.getByRole('heading', { name: 'Gegevensverzameling' })).toBeVisible();
  await expectAccessible(page);
  await next(page);
  await expect(page.getByText('Alles is ingesteld')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Aan de slag' }).click();
  await expect(page).toHaveURL(/\/track-reactions/);
  // Empties the very array that the fixture handed out; giving the name a new array would leave
  // the old one filled.
  consoleErrors.length = 0;
});

// The form is left half filled while the language changes, and must come back in English with its
// contents.
test('choosing a language does not start the login anew', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  // Runs before the page's own scripts at each load, so it has to be registered before the first
  // visit.
  await page.addInitScript(() => {
    window.APP_LANGUAGES = 'nl,en';
  });
  await page.goto('/');
  await page.getByRole('button', { name: 'Aan de slag' }).click();
  await page.getByLabel('Gebruikersnaam', { exact: true }).fill('zoeker');
  await next(page);
  await page.getByLabel('Wachtwoord', { exact: true }).fill('welk');
  await page.getByRole('button', { name: 'Nederlands' }).click();
  await page.getByRole('radio', { name: 'English' }).click();
  await page.keyboard.press('Escape');
  // Found by its English label, which shows that the language has changed; the unfinished 'welk'
  // shows that the form was kept.
  const password = page.getByLabel('Password', { exact: true });
  await expect(password).toHaveValue('welk');
  await expect(password).toBeVisible();
});

test('a login that asks for a second step', async ({ page, consoleErrors }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await giveCredentials(page, 'tweefactor');
  const firstDigit = page.getByRole('textbox', { name: 'Code 1/6' });
  // The keyboard types into whatever has the focus, so the digits must wait until the first box
  // has it.
  await expect(firstDigit).toBeFocused();
  await page.keyboard.type('000000');
  await expect(page.getByText('U heeft nog 2 poging(en)')).toBeVisible();
  // After a wrong code the focus is back at the start, so the next six digits can be typed without
  // a click.
  await expect(firstDigit).toBeFocused();
  // The boxes were emptied by the app, not by the user, and must not be reported as left blank.
  await expect(page.getByText('Dit veld is verplicht')).toBeHidden();
  await expectAccessible(page);
  await page.keyboard.type(DEMO_CODE);
  await finishLogin(page);
  consoleErrors.length = 0;
});

// Counts down twice: first broken off by the right code after two mistakes, then down to the end.
test('a locked app opens with the access code, and asks for a login after five wrong ones', async ({
  page,
}) => {
  // Many keys to press.
  test.slow();
  await signIn(page);
  await page.goto('/more-menu');
  await page.getByRole('button', { name: 'App vergrendelen' }).click();
  await expect(page).toHaveURL(/activate/);
  await expectAccessible(page);

  await typeCode(page, '24680');
  await expect(page.getByText('U heeft nog 4 pogingen')).toBeVisible();
  // The count outlives a restart.
  await page.reload();
  // Leaves 3 and not 4, as the mistake from before the reload still counts.
  await typeCode(page, '24680');
  await expect(page.getByText('U heeft nog 3 pogingen')).toBeVisible();
  await typeCode(page);
  await expect(page).toHaveURL(/\/track-reactions/);

  await page.goto('/activate');
  // Starts at 4 again, because the right code has wiped out the two earlier mistakes. Four wrong
  // codes leave 4, 3, 2 and 1; the fifth, below, ends at the login.
  for (const left of [4, 3, 2, 1]) {
    await typeCode(page, '24680');
    // Stops at 'poging', so that it fits both the plural and the singular of the last attempt.
    await expect(page.getByText(new RegExp(`U heeft nog ${left} poging`))).toBeVisible();
  }
  await typeCode(page, '24680');
  await expect(page).toHaveURL('/login');
  // Asking for a page directly leads to the login too, and no longer to the access code.
  await page.goto('/offers');
  await expect(page).toHaveURL('/login');
});

// A failed login as someone else must leave the lock as it was.
test('the login page is no way around the access code', async ({ page, services, consoleErrors }) => {
  await signIn(page);
  await page.goto('/more-menu');
  await page.getByRole('button', { name: 'App vergrendelen' }).click();
  await expect(page).toHaveURL(/activate/);

  await page.goto('/login');
  await page.getByLabel('Gebruikersnaam', { exact: true }).fill('iemand');
  await page.keyboard.press('Enter');
  // Set before the password is sent, or the request for the token would already be on its way.
  await control(services, 'fault', { path: '/v1/oauth/token', delay: 1000 });
  await page.getByLabel('Wachtwoord', { exact: true }).fill('geraden');
  await page.keyboard.press('Enter');
  // Waits until the attempt has failed; leaving the page earlier would break it off halfway.
  await expect(page.getByRole('button', { name: 'Probeer opnieuw' })).toBeVisible();
  await page.goto('/offers');
  await expect(page).toHaveURL(/activate/);
  consoleErrors.length = 0;
});

test('a login whose records failed to load can be repeated', async ({ page, services, consoleErrors }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  // Must be in place before the login, which loads the records as it goes. Nothing here lifts it
  // before the second attempt.
  await control(services, 'fault', { path: '/v1/zoekende*', status: 403 });
  await giveCredentials(page);
  await page.getByRole('button', { name: 'Probeer opnieuw' }).click();
  await page.getByLabel('Wachtwoord', { exact: true }).fill('welkom');
  await next(page);
  await expect(page.getByText('Gelukt!')).toBeVisible();
  consoleErrors.length = 0;
});

// Waits for a text of each step before examining it, since the check judges the page as it is at
// that moment.
test('every step can be read in high contrast', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce', contrast: 'more' });
  await giveCredentials(page);
  await expect(page.getByText('Gelukt!')).toBeVisible();
  await expectAccessible(page);
  await next(page);
  await chooseCode(page);
  await expect(page.getByRole('heading', { name: 'Berichten' })).toBeVisible();
  await expectAccessible(page);
  await next(page);
  await expect(page.getByRole('heading', { name: 'Gegevensverzameling' })).toBeVisible();
  await next(page);
  await expect(page.getByText('Alles is ingesteld')).toBeVisible();
  await expectAccessible(page);
  // Changing the code has a screen of its own outside the login, which is examined as well.
  await page.goto('/more-menu');
  await page.getByRole('button', { name: 'Toegangscode wijzigen' }).click();
  await expect(page.getByText('Voer uw huidige toegangscode in')).toBeVisible();
  await expectAccessible(page);
});

test('changes the access code', async ({ page }) => {
  await signIn(page);
  await page.goto('/more-menu');
  const entry = page.getByRole('button', { name: 'Toegangscode wijzigen' });
  await entry.click();
  // A wrong current code first: it gives an alert and the question stays, so that the right one
  // can follow.
  await typeCode(page, '24680');
  await expect(page.getByRole('alert')).toBeVisible();
  await typeCode(page);
  await expect(page.getByText('Kies een nieuwe toegangscode')).toBeVisible();
  await typeCode(page, '86420');
  await expect(page.getByText('Bevestig uw nieuwe toegangscode')).toBeVisible();
  await typeCode(page, '86420');
  // The menu entry is back in sight, which tells that the change is complete before the page is
  // left.
  await expect(entry).toBeVisible();
  await page.goto('/activate');
  // The old code now counts as a mistake and leaves 4 attempts; the new one opens the app.
  await typeCode(page, ACCESS_CODE);
  await expect(page.getByText('U heeft nog 4 pogingen')).toBeVisible();
  await typeCode(page, '86420');
  await expect(page).toHaveURL(/\/track-reactions/);
});

// Looks in three places for traces of the first user: the storage, the browser's cache and the
// pages still open in the app.
test('nothing of a user is left after the logout', async ({ page, consoleErrors }) => {
  // Two logins.
  test.slow();
  const asked: string[] = [];
  // Listens from before the login, so that the first requests with a user's authorization are
  // collected too.
  page.on('request', (request) => {
    if (request.method() === 'GET' && request.headers().authorization) asked.push(request.url());
  });
  await signIn(page);
  // Sorted, as the order of the keys in storage is not fixed.
  const stored = () => page.evaluate(() => Object.keys(localStorage).sort());
  await expect.poll(stored).toEqual(['login', 'state']);
  // Visits several tabs, so that there is personal data and a chosen view that could stay behind.
  await openTab(page, 'Reacties');
  await page.getByRole('tab', { name: 'Historie' }).click();
  await expect(page).toHaveURL(/view=past/);
  await openTab(page, 'Profiel');
  await expect(page.getByRole('button', { name: 'Activeer 2FA' })).toBeVisible();
  await openTab(page, 'Meer');
  await page.getByRole('button', { name: 'Uitloggen' }).click();
  // The button that opened the question has the same name, so this one is sought inside the
  // dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Uitloggen' }).click();
  await expect(page).toHaveURL('/login');
  await expect.poll(stored).toEqual([]);
  // Proves that requests were collected at all; with an empty list the check of the cache would
  // pass without testing anything.
  expect(asked).toContainEqual(expect.stringContaining('/mfa/authenticators'));
  // Asks for each address again without authorization, and takes a cached answer however old it
  // is. An answer that is ok would thus be data left behind. The function runs inside the page and
  // cannot see the test's variables, so the addresses are handed over.
  const kept = await page.evaluate(async (addresses) => {
    const answers = await Promise.all(addresses.map((address) => fetch(address, { cache: 'force-cache' })));
    return answers.filter(({ ok }) => ok).map(({ url }) => url);
  }, asked);
  expect(kept).toEqual([]);
  // Each was refused.
  await expect.poll(() => consoleErrors.length).toBe(asked.length);
  consoleErrors.length = 0;
  await fillCredentials(page, 'nieuw');
  await expect(page.getByText('Gelukt!')).toBeVisible();
  // Something absent counts as hidden at once, so this says something only after the line above
  // has seen the new login succeed.
  await expect(page.getByRole('heading', { name: 'Noor van Dalen' })).toBeHidden();
  // Halfway through the login nothing has been stored yet, not even for the new user.
  expect(await stored()).toEqual([]);

  await finishLogin(page);
  await page.goBack();
  await expect(page).toHaveURL(/\/offers/);
  // Going back shows a single page; none of the first user's lies beneath it.
  await expect(page.locator('ion-router-outlet > .ion-page')).toHaveCount(1);
  await openTab(page, 'Reacties');
  // The first user left this tab at the history; the next one starts at the current reactions.
  await expect(page).toHaveURL(/view=current/);
});

// Follows three links in a row without logging out: two that work, for different home seekers, and
// one with a wrong code.
test('a member of staff looks along by links that work once', async ({ page, consoleErrors }) => {
  const follow = (zoekendeId: number, otp = DEMO_CODE) =>
    page.goto(`/meekijken?zoekendeId=${zoekendeId}&username=${EMPLOYEE.username}&otp=${otp}`);
  await follow(7);
  await expect(page).toHaveURL(/\/track-reactions/);
  await page.getByRole('button', { name: 'Niet nu' }).click();
  await openTab(page, 'Profiel');
  await expect(page.getByRole('heading', { name: 'Noor van Dalen' })).toBeVisible();

  // Takes the place of the home seeker from the first link, though that session was still open.
  await follow(12);
  await expect(page.getByText('47 advertenties')).toBeVisible();
  // No question lies over the page again.
  await openTab(page, 'Profiel');
  await expect(page.getByRole('heading', { name: 'Lotte Hendriks' })).toBeVisible();

  await follow(7, '000000');
  await expect(page.getByText('Er is iets fout gegaan')).toBeVisible();
  // Compares the whole address, so the user name and the code from the link must be gone from it.
  await expect(page).toHaveURL('/meekijken');
  // Nor is it the home seeker from before.
  await page.getByRole('button', { name: 'Terug naar home' }).click();
  await expect(page).toHaveURL('/login');
  // Nor for who logs in there next.
  await fillCredentials(page, 'samen');
  await expect(page.getByRole('heading', { name: 'Lotte Hendriks' })).toBeVisible();
  consoleErrors.length = 0;
});

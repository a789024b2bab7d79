import { expect, test } from './app';
import { front, openTab } from './pages';
import { signIn } from './signIn';

// Off by default in tests: browsers keep the last pages of a window in memory, and show them again by Back.
test.use({
  launchOptions: async ({ launchOptions }, use) =>
    use({ ...launchOptions, ignoreDefaultArgs: ['--disable-back-forward-cache'] }),
});

test('a page that the browser has kept is loaded anew, and does not come back after a logout', async ({
  page,
}) => {
  await signIn(page);
  await openTab(page, 'Profiel');
  const name = front(page).getByRole('heading', { name: 'Noor van Dalen' });
  await expect(name).toBeVisible();

  await page.evaluate(() => {
    document.documentElement.classList.add('old');
    window.addEventListener('pageshow', ({ persisted }) => sessionStorage.setItem('kept', String(persisted)));
  });

  await page.goto('/more-menu');
  await page.goBack({ waitUntil: 'commit' });
  await page.waitForFunction(
    () => sessionStorage.getItem('kept') === 'true' && !document.documentElement.classList.contains('old'),
  );
  await expect(name).toBeVisible();
  // Who comes back goes on from there.
  await openTab(page, 'Meer');
  await page.getByRole('button', { name: 'Uitloggen' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Uitloggen' }).click();
  await expect(page).toHaveURL('/login');
  await page.goBack({ waitUntil: 'commit' });
  await expect(page).toHaveURL('/onboarding');
  await expect(name).toBeHidden();
});

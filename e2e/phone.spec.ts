/*
 * Runs the app as it is on a phone, where the `phone` fixture plays the device: it keeps what is
 * stored, records calls to plugins, sends events and presses Back. Tests either log in from
 * nothing or call `keepLogin` before the first page load, so that the app finds a login when it
 * starts. With 'none' it then stops at `/activate` for the code; with 'finger' it goes straight
 * on. Plugin calls are mostly polled for, as they may come after the page has changed.
 */
import { expect } from './app';
import { openTab } from './pages';
import { test } from './phone';
import { chooseCode, giveCredentials, next, typeCode } from './signIn';

test('a first login sets the finger up, and a logout leaves nothing on the phone', async ({
  page,
  phone,
}) => {
  // Every step of the wizard, on a machine that may be busy.
  test.slow();
  await giveCredentials(page);
  // Waiting for each heading keeps `next` from being pressed twice on the same step.
  for (const step of ['Gelukt!', 'Veilig & simpel']) {
    await expect(page.getByRole('heading', { name: step })).toBeVisible();
    await next(page);
  }
  await chooseCode(page);
  await page.getByRole('button', { name: 'Inlog-voorkeur selecteren' }).click();
  for (const step of ['Berichten', 'Gegevensverzameling']) {
    await expect(page.getByRole('heading', { name: step })).toBeVisible();
    await next(page);
  }
  await page.getByRole('button', { name: 'Aan de slag' }).click();
  await expect(page).toHaveURL(/\/track-reactions/);
  // Stored as JSON and then percent-encoded: the quotes around the word become %22.
  expect(phone.stored.get('biometricType')).toBe('%22biometric%22');

  await openTab(page, 'Meer');
  await page.getByRole('button', { name: 'Uitloggen' }).click();
  const confirm = page.getByRole('dialog').getByRole('button', { name: 'Uitloggen' });
  await confirm.click();
  await expect(page).toHaveURL('/login');
  // The question closes when the phone has forgotten the user.
  await expect(confirm).toBeHidden();
  // Read once, without a retry, so it has to come after the wait for the dialog to close.
  expect([...phone.stored.keys()]).toEqual([]);
  expect(phone.calls).toContain('FirebaseMessaging.removeAllDeliveredNotifications');
  await expect(page.getByLabel('Gebruikersnaam', { exact: true })).toBeFocused();
  // Back from the login leads to the onboarding and then out of the app, not to a page of the user
  // who has left.
  await phone.pressBack();
  await expect(page).toHaveURL('/onboarding');
  await phone.pressBack();
  await expect.poll(() => phone.calls).toContain('App.exitApp');
  // A new start must also end at the onboarding, which shows that no login was kept.
  await page.goto('/');
  await expect(page).toHaveURL('/onboarding');
});

test('the clock and battery of the phone stand on the colour of the customer, also above a window', async ({
  page,
  phone,
  services,
}) => {
  const shell = await page.context().newCDPSession(page);
  await shell.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 47, topMax: 47 } });
  // Takes the topmost element at 9 pixels from the left and its own background, so a layer lying
  // over the bar would be measured in its place.
  const groundAt = (y: number) =>
    page.evaluate((top) => getComputedStyle(document.elementFromPoint(9, top)!).backgroundColor, y);
  phone.keepLogin(services.world, 'none');
  await page.goto('/');
  await expect(page).toHaveURL('/activate');
  const colour = 'rgb(92, 178, 210)';
  // An inset of 47 covers the rows 0 to 46. Both ends must have the colour, and row 47, the first
  // below, must not.
  expect([await groundAt(0), await groundAt(46)]).toEqual([colour, colour]);
  expect(await groundAt(47)).not.toBe(colour);

  await page.getByRole('button', { name: 'Meer' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await expect.poll(() => groundAt(46)).toBe(colour);
});

test('messages that came while the app was locked are shown after unlocking', async ({
  page,
  phone,
  services,
}) => {
  phone.keepLogin(services.world, 'none');
  await page.goto('/');
  await expect(page).toHaveURL('/activate');
  for (const [title, data] of [
    ['Nieuwe aanbieding', { notificationGroup: 'aanbieding-zoekende' }],
    ['Uw inschrijving', { path: '/profile' }],
  ] as const) {
    // Both arrive before the code is typed: one with a group, the other with a path to open. They
    // have to wait, and then show one after the other in this order.
    await phone.send('FirebaseMessaging', 'notificationReceived', { notification: { title, data } });
  }
  await typeCode(page);
  await expect(page.getByRole('dialog', { name: 'Nieuwe aanbieding' })).toBeVisible();
  // Back closes the first message and not the app; the second one then takes its place.
  await phone.pressBack();
  await expect(page.getByRole('dialog', { name: 'Uw inschrijving' })).toBeVisible();
  await page.getByRole('button', { name: 'Bekijken' }).click();
  await expect(page).toHaveURL('/profile');

  // The app went from the lock to the profile, yet Back leads to the reactions before it leaves
  // the app.
  await phone.pressBack();
  await expect(page).toHaveURL(/\/track-reactions/);
  await phone.pressBack();
  await expect.poll(() => phone.calls).toContain('App.exitApp');
});

test('opens upright and by finger, and shows a page of the portal to who is logged in', async ({
  page,
  phone,
  services,
}) => {
  phone.keepLogin(services.world, 'finger');
  await page.goto('/');
  await expect(page).toHaveURL(/\/track-reactions/);
  await expect.poll(() => phone.calls).toContain('ScreenOrientation.lock');
  await openTab(page, 'Meer');
  const item = page.getByRole('button', { name: 'Mijn documenten' });
  await item.click();
  // `toMatchObject` compares the named fields alone. The window exists here but nothing has been
  // done with it; it is shown after `forwardWindow`.
  await expect.poll(phone.windows).toMatchObject({ count: 1, done: [] });
  await phone.forwardWindow();
  await expect.poll(phone.windows).toMatchObject({ done: ['show'] });
  await phone.sendFromWindow('exit');

  await item.click();
  await expect.poll(phone.windows).toMatchObject({ count: 2, done: [] });
  // This time Back comes before the window is forwarded, so it is closed without having been
  // shown, and the app beneath must still respond to its tabs.
  await phone.pressBack();
  expect(await phone.windows()).toMatchObject({ done: ['close'] });
  await openTab(page, 'Profiel');
  await expect(page).toHaveURL('/profile');
});

test('a page of the portal opens while a document of another one is on its way', async ({
  page,
  phone,
  services,
}) => {
  phone.keepLogin(services.world, 'finger');
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  await page.route('**/documenten/5*', async (route) => {
    await arrival;
    // `fallback` hands the request to handlers that were registered earlier, where `continue`
    // would send it straight to the network.
    await route.fallback();
  });
  await page.goto('/');
  await openTab(page, 'Meer');
  const item = page.getByRole('button', { name: 'Mijn documenten' });
  for (const count of [1, 2]) {
    await item.click();
    await expect.poll(phone.windows).toMatchObject({ count, frame: 'hidden' });
    await phone.forwardWindow();
    await expect.poll(phone.windows).toMatchObject({ frame: 'shown' });
    // Asked for in the first window alone. The answer is held until the second window is shown, so
    // the document arrives when its own window is no longer the current one.
    if (count === 1) await phone.sendFromWindow('message', { data: { action: 'download', documentId: 5 } });
  }
  arrive();
  await expect.poll(() => phone.calls).toContain('FileOpener.open');
  // Opening the late document must neither hide the second window nor open a third.
  expect(await phone.windows()).toMatchObject({ count: 2, frame: 'shown' });
});

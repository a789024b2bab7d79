/*
 * Drives the app through reacting to dwellings, answering offers made and withdrawing, against a
 * back end whose records and failures are set through control. Where the order of answers matters,
 * a test holds a request back, acts in the meantime and then lets it through. Patches and faults
 * therefore have to come at the right moment: before the request that should meet them, and after
 * those that should not. Tests that provoke failed requests empty consoleErrors once those have
 * been dealt with.
 */
import type { Locator, Page } from '@playwright/test';
import { control, expect, test } from './app';
import { front, openTab } from './pages';
import { chooseCode, fillCredentials, giveCredentials, next, signIn } from './signIn';

/** Keeps requests waiting until the returned function lets them through. */
const hold = async (page: Page, url: string, method: string) => {
  // The promise runs its function at once, so the real resolver is in place before hold returns.
  // Once called, it also lets later requests pass without waiting; if it is never called, matching
  // requests stay pending.
  let letThrough = () => {};
  const opened = new Promise<void>((resolve) => {
    letThrough = resolve;
  });
  await page.route(url, async (route) => {
    // Other methods on the same address go on at once, so a held POST doesn't stop a GET.
    if (route.request().method() === method) await opened;
    await route.continue();
  });
  return letThrough;
};

test('asks for a motivation and whether a warning was read, and sends what was typed', async ({
  page,
  services,
}) => {
  const model = { motiverenBijReagerenActief: '1', motiverenBijReagerenVerplicht: true };
  // Patched before the advert is opened, because the page has to find these settings when it loads
  // the dwelling.
  await control(services, 'patch', { record: 'woningen', id: 108, fields: { model } });
  await signIn(page, 'nieuw');
  await page.goto('/offers/108');
  const respond = page.getByRole('button', { name: 'Reageer' });
  await respond.click();

  const motivation = page.getByRole('textbox', { name: 'Voeg hier uw motivatie toe' });
  const send = page.locator('vox-modal[open]').getByRole('button', { name: 'Reageer' });
  await expect(send).toBeDisabled();
  // The limit lies between these two: 500 characters can be sent, 501 can not. The error mark is
  // looked for only after the field has lost focus.
  await motivation.fill('a'.repeat(500));
  await expect(send).toBeEnabled();
  await motivation.fill('a'.repeat(501));
  await expect(send).toBeDisabled();
  await motivation.blur();
  await expect(motivation).toHaveAttribute('aria-invalid', 'true');
  await page.getByRole('button', { name: 'Wis' }).click();
  await expect(motivation).not.toHaveAttribute('aria-invalid');
  await motivation.fill('Dicht bij mijn werk');
  await send.click();
  // Cancelling the confirmation has to lead back to the motivation with its text intact, so the
  // second attempt needs no typing.
  await page.getByRole('button', { name: 'Annuleren' }).click();
  await expect(motivation).toHaveValue('Dicht bij mijn werk');
  await send.click();
  await page.getByRole('button', { name: 'Reactie plaatsen' }).click();
  await expect(page.getByText('Uw reactie is geplaatst')).toBeVisible();
  // Looks into the records of the back end and not at the page, so that a motivation that was
  // shown but not sent is noticed. The new reaction is taken to be the last record.
  expect([...services.world.records.reacties.values()].at(-1)?.motivatie).toBe('Dicht bij mijn werk');
});

test('keeps the bank details behind another tab, and after an acceptance that failed', async ({
  page,
  services,
  consoleErrors,
}) => {
  await signIn(page);
  await page.goto('/aanbiedingen/801?tab=contact');
  await expect(front(page).getByText('verhuur@example.org')).toBeVisible();
  await front(page).getByRole('tab', { name: 'Overzicht' }).click();
  const iban = front(page).getByLabel('Rekeningnummer');
  await iban.fill('nl91 abna');
  const skip = front(page).getByRole('checkbox', { name: 'Verder gaan zonder' });
  // Ticking the box empties the account number; unticking it doesn't bring the old text back, so
  // the field is empty and required again.
  await skip.click();
  await expect(iban).toHaveValue('');
  await skip.click();
  // Or nothing would tell why one can't accept.
  await expect(iban).toHaveAttribute('aria-invalid', 'true');
  await iban.fill('nl91 abna 0417 1643 00');
  await front(page).getByLabel('Naam rekeninghouder').fill('N. van Dalen');
  await front(page).getByRole('tab', { name: 'Uitleg' }).click();
  await expect(iban).toBeHidden();
  await front(page).getByRole('tab', { name: 'Overzicht' }).click();
  // The number has to come back just as it was typed, in small letters and with its spaces.
  await expect(iban).toHaveValue('nl91 abna 0417 1643 00');
  await front(page).getByRole('button', { name: 'Ja, ik accepteer' }).click();

  // Without a number of times the fault is spent on one request: the first Ja fails, and the
  // second, in the dialog that is still open, succeeds.
  await control(services, 'fault', { method: 'POST', path: '/v1/aanbieding/*', status: 500 });
  const yes = page.getByRole('dialog').getByRole('button', { name: 'Ja' });
  await yes.click();
  await expect(page.getByRole('alert')).toContainText('Reactie niet verwerkt');
  // Emptied here and not at the end, so that an error logged during the second attempt is kept.
  consoleErrors.length = 0;
  await yes.click();
  await expect(page.getByRole('alert')).toContainText('Reactie is verwerkt');
  await expect(front(page).getByText('U heeft de woning geaccepteerd')).toBeVisible();
});

test('asks for the next answer as soon as the last one has shown', async ({ page, services }) => {
  const change = (acties: string[], code: string) =>
    control(services, 'patch', {
      record: 'aanbiedingen',
      id: 801,
      fields: { acties, toewijzing: { status: { code } } },
    });
  // Who can't refuse is asked as well.
  await change(['interesseTonen'], 'Aangeboden');
  await signIn(page);
  await page.goto('/aanbiedingen/801');
  // The record changes before the request is answered, so whatever the app reads after the 204
  // already offers the next answer. The request itself doesn't reach the back end.
  await page.route('**/interesse', async (route) => {
    await change(['accepteren'], 'Interesse');
    await route.fulfill({ status: 204 });
  });
  // Matches a part of the name, so the same locator finds both the button for interest and the one
  // for accepting that takes its place.
  const answer = front(page).getByRole('button', { name: 'Ja, ik' });
  // What hold returns is dropped, so these requests stay pending until the end of the test.
  await expect(answer).toBeVisible();
  // Whatever else is loading holds up neither.
  await hold(page, '**/v1/zoekende/*', 'GET');
  await page.evaluate(() => window.dispatchEvent(new Event('online')));
  await answer.click();
  // Without this wait the second click could land on the button for interest again, as the locator
  // fits both.
  await expect(answer).toHaveAccessibleName('Ja, ik accepteer de woning');
  await answer.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Ja' }).click();
  await expect(front(page).getByText('U heeft de woning geaccepteerd')).toBeVisible();
});

test('an offer made can be answered while the portal does not answer', async ({ page }) => {
  await signIn(page);
  // A handler that neither answers nor continues leaves the request hanging, which is different
  // from a failure: the app gets no error to act on.
  await page.route('**/getportalconfiguration/**', () => {});
  await page.goto('/aanbiedingen/803');
  await expect(front(page).getByRole('button', { name: 'Ja, ik heb interesse' })).toBeVisible();
});

test('what can be chosen stays in its place while an answer comes in', async ({ page }) => {
  await signIn(page);
  await page.goto('/aanbiedingen/802');
  const interested = front(page).getByRole('button', { name: 'Ja, ik heb interesse' });
  // Within the page: a click may scroll it, as long as what it is meant for takes no taps yet.
  const scroller = front(page).locator('.page-content');
  // The box is measured from the top of the window, so the scroll offset is added. A button at 300
  // with 200 scrolled and the same one at 100 with 400 scrolled both give 500.
  const placeOf = async (choice: Locator) =>
    (await choice.boundingBox())!.y + (await scroller.evaluate(({ scrollTop }) => scrollTop));
  const isComing = front(page).getByRole('radio', { name: 'Ja, ik kom' });
  const isAway = front(page).getByRole('radio', { name: 'Nee, ik kan niet' });
  await interested.scrollIntoViewIfNeeded();
  const places = [await placeOf(isAway), await placeOf(interested)];
  for (const [answer, text] of [
    [isComing, 'Mijn antwoord: Ja'],
    [isAway, 'Als u verhinderd bent'],
  ] as const) {
    await answer.click();
    await expect(front(page).getByText(text)).toBeVisible();
    // Checked after each answer, since the two answers bring up different texts and either could
    // push the choices down.
    expect([await placeOf(isAway), await placeOf(interested)]).toEqual(places);
  }
  await interested.click();
  await expect(interested).toBeHidden();
  // The button for interest is gone by now and has no box to measure, so only the other choice is
  // compared.
  expect(await placeOf(isAway)).toBe(places[0]);
});

test('an offer made that is opened again is told as it is by then', async ({ page, services }) => {
  await signIn(page);
  await page.goto('/track-reactions');
  const card = front(page).locator('a[href$="/aanbiedingen/803"]').first();
  await card.click();
  await expect(front(page).getByRole('button', { name: 'Ja, ik heb interesse' })).toBeVisible();
  await front(page).getByRole('button', { name: 'Terug' }).click();
  const fields = {
    type: { naam: 'aanbieding' },
    acties: ['accepteren'],
    toewijzing: { status: { code: 'Aangeboden' } },
  };
  // Patched after the offer was opened and left again, so the second opening passes only if the
  // app doesn't hold on to what it read the first time.
  await control(services, 'patch', { record: 'aanbiedingen', id: 803, fields });
  await card.click();
  await expect(front(page).getByRole('button', { name: 'Ja, ik accepteer' })).toBeVisible();
});

test('tells that an answer arrived, though word of it was lost', async ({
  page,
  services,
  consoleErrors,
}) => {
  await signIn(page);
  await page.goto('/aanbiedingen/803');
  // The back end takes in the answer and then the connection breaks: the app sees a failed
  // request, while the offer, when read again, shows that the answer arrived.
  await page.route('**/interesse', async (route) => {
    const fields = { reactie: 1, acties: ['desinteresseTonen'] };
    await control(services, 'patch', { record: 'aanbiedingen', id: 803, fields });
    await route.abort();
  });
  const interested = front(page).getByRole('button', { name: 'Ja, ik heb interesse' });
  await interested.click();
  await expect(page.getByRole('alert')).toContainText('Reactie is verwerkt');
  await expect(interested).toBeHidden();
  consoleErrors.length = 0;
});

test('tells of a reaction on whatever page the user has opened meanwhile', async ({ page }) => {
  await signIn(page);
  await page.goto('/offers/104');
  // Held until the user has closed the dialog and left the offer, so the message has to appear on
  // a page that didn't send the reaction.
  const letThrough = await hold(page, '**/v1/reactie', 'POST');
  await front(page).getByRole('button', { name: 'Reageer' }).click();
  await page.getByRole('dialog', { name: 'Reageer' }).press('Escape');
  await front(page).getByRole('button', { name: 'Terug' }).click();
  await expect(page).not.toHaveURL(/104/);
  letThrough();
  await expect(page.getByRole('alert')).toContainText('Reactie geplaatst');
});

test('a verdict from before a reaction no longer counts after it', async ({
  page,
  services,
  consoleErrors,
}) => {
  await signIn(page);
  await page.goto('/offers/104');
  const respond = front(page).getByRole('button', { name: 'Reageer' });
  await expect(respond).toBeVisible();
  // Held only after the button has shown, so the first verdict is in and the one asked for around
  // the reaction is the one that waits.
  const letThrough = await hold(page, '**/reactie/validate', 'POST');
  await respond.click();
  await page.locator('vox-drawer[open]').getByRole('button', { name: 'OK' }).click();
  // All of this has to show while the verdict is still held: the reaction alone decides which
  // button is there.
  const withdraw = front(page).getByRole('button', { name: 'Verwijder reactie' });
  await expect(withdraw).toBeVisible();
  await expect(respond).toBeHidden();
  await expect(front(page).getByRole('heading', { level: 1 })).toBeFocused();
  await expect(front(page).getByText('U staat (voorlopig) op positie')).toBeVisible();

  letThrough();
  // Waits before setting the fault, which is meant for the question after the withdrawal; any
  // earlier it could hit the request that was just let through.
  await expect(front(page).getByText('SLAAGKANS')).toBeVisible();
  await control(services, 'fault', { method: 'POST', path: '/v1/reactie/validate', status: 500 });
  await withdraw.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Reactie verwijderen' }).click();
  // Asked again after the failure.
  await expect(respond).toBeVisible();
  consoleErrors.length = 0;
});

test('a dwelling of a collective advert can be left again before the list of reactions has come', async ({
  page,
}) => {
  await signIn(page);
  await page.goto('/verzameladvertentie/301');
  const respond = front(page).getByRole('button', { name: 'Reageer' });
  await expect(respond).toHaveCount(4);
  // Held after the four buttons have come, so the button to withdraw can't owe its appearance to a
  // fresh list. One of the four then gives way to it, which leaves three.
  await hold(page, '**/v1/reactie?*', 'GET');
  await respond.first().click();
  await page.locator('vox-drawer[open]').getByRole('button', { name: 'OK' }).click();
  await expect(front(page).getByRole('button', { name: 'Verwijder reactie' })).toBeVisible();
  await expect(respond).toHaveCount(3);
});

test('a reaction shows on its offer, however one came there, also when it is read late', async ({ page }) => {
  await signIn(page);
  const letThrough = await hold(page, '**/v1/reactie?*', 'GET');
  // Waiting begins before the page is opened, or a quick response could be missed. The list is let
  // through only after the verdict, which puts the two in the order that this test is about.
  const verdict = page.waitForResponse('**/reactie/validate');
  await page.goto('/offers/120');
  await verdict;
  letThrough();
  await expect(front(page).getByRole('button', { name: 'Verwijder reactie' })).toBeVisible();
});

test('an advert for sale has no footer while the app asks anew whether one can react', async ({
  page,
  services,
}) => {
  await control(services, 'patch', { record: 'woningen', id: 104, fields: { rentBuy: 'Koop' } });
  const mogelijkeReactie = { kanReageren: false, kanNietReagerenRedenen: [], waarschuwingen: [] };
  // With status 200 and a body, the fault doesn't fail but gives a fixed answer: one can't react,
  // and no reasons are given. It holds for nine requests, as the app may ask more than once.
  const refusal = { path: '/v1/reactie/validate', status: 200, body: { mogelijkeReactie }, times: 9 };
  await control(services, 'fault', refusal);
  await signIn(page);
  await page.goto('/offers/104');
  const footer = front(page).locator('.page-footer');
  await expect(footer).toHaveClass(/offer-footer--empty/);
  await hold(page, '**/reactie/validate', 'POST');
  const asked = page.waitForRequest('**/reactie/validate');
  // The event makes the app ask again. As that request is held, the footer is looked at while the
  // new verdict is still open.
  await page.evaluate(() => window.dispatchEvent(new Event('online')));
  await asked;
  await expect(footer).toHaveClass(/offer-footer--empty/);
});

test('the buttons of a collective advert have their room before it is known who reacted', async ({
  page,
}) => {
  await signIn(page);
  const letThrough = await hold(page, '**/v1/reactie?*', 'GET');
  await page.goto('/verzameladvertentie/301');
  const respond = front(page).getByRole('button', { name: 'Reageer' });
  const room = page.locator('.decisive-button--awaited');
  // Comes before the check that there are no buttons, which would also pass on a page that has not
  // loaded yet.
  await expect(room).toHaveCount(4);
  await expect(respond).toHaveCount(0);
  letThrough();
  await expect(respond).toHaveCount(4);
  await expect(room).toHaveCount(0);
});

test('a reaction that was withdrawn is gone from the lists at once, and its page does not open again', async ({
  page,
  consoleErrors,
}) => {
  await signIn(page);
  await openTab(page, 'Reacties');
  const card = front(page).locator('vox-dwelling-card', { hasText: 'Lindeveld: Centrum' });
  const other = front(page).getByText('Ankerplein 29-A');
  await card.getByRole('link').press('Enter');
  await front(page).getByRole('button', { name: 'Verwijder reactie' }).click();
  // With the list held, the card can disappear only because the app itself takes it out.
  await hold(page, '**/v1/reactie?*', 'GET');
  await page.getByRole('dialog').getByRole('button', { name: 'Reactie verwijderen' }).click();
  // The other reaction shows that the list is there; without it, a blank page would also count as
  // one where the card is hidden.
  await expect(other).toBeVisible();
  await expect(card).toBeHidden();

  // Forward in the history lies the page of the withdrawn reaction; the user has to end up on the
  // list all the same.
  await page.goForward();
  await expect(page).toHaveURL(/track-reactions/);
  await expect(other).toBeVisible();
  // The back end was asked for it once more.
  consoleErrors.length = 0;
});

test('withdrawing a reaction that a link has opened stays in the app', async ({ page }) => {
  await signIn(page);
  const withdraw = async () => {
    await front(page).getByRole('button', { name: 'Verwijder reactie' }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Reactie verwijderen' }).click();
  };
  await page.goto('/reactions/5001');
  await withdraw();
  await expect(page).toHaveURL(/offers/);

  // Here the advert lies on top of the reaction. Withdrawing from there is expected to end at the
  // list of reactions, not at the offers as above.
  await page.goto('/reactions/5002');
  await front(page).getByText('Bekijk advertentie').click();
  await withdraw();
  await expect(page).toHaveURL(/track-reactions/);
});

test('shows the reactions that load, and brings back the others', async ({
  page,
  services,
  consoleErrors,
}) => {
  const retry = front(page).getByRole('button', { name: 'Probeer opnieuw' });
  const offered = front(page)
    .getByRole('list', { name: /eindkandidaten/ })
    .getByRole('listitem');
  const reaction = front(page).getByText('Lindelaan 105');
  await signIn(page);
  await control(services, 'fault', { path: '/v1/aanbiedingen', status: 403, times: 9 });
  await page.goto('/track-reactions');
  await expect(reaction).toBeVisible();
  await expect(retry).toBeVisible();

  // Takes away the first fault, so that the single retry button further on tells of the home
  // seeker alone.
  await control(services, 'reset');
  await control(services, 'fault', { path: '/v1/zoekende/7', status: 403, times: 99 });
  await page.reload();
  // Who the home seeker is decides about all of it: one error tells that.
  await expect(retry).toHaveCount(1);
  await expect(reaction).toBeHidden();
  await control(services, 'reset');
  await retry.click();
  await expect(offered).toHaveCount(4);
  await expect(reaction).toBeVisible();
  consoleErrors.length = 0;
});

test('past reactions begin at their top, wherever the current ones were left', async ({ page }) => {
  await signIn(page);
  await page.goto('/track-reactions');
  const content = front(page).locator('.page-content');
  await front(page).getByRole('button', { name: 'In behandeling' }).scrollIntoViewIfNeeded();
  const place = () => content.evaluate((element) => element.scrollTop);
  // Makes sure that the list was really scrolled; otherwise the 0 at the end would prove nothing.
  await expect.poll(place).toBeGreaterThan(0);
  await page.getByRole('tab', { name: 'Historie' }).click();
  await expect(front(page).getByRole('heading', { name: 'Historische reacties' })).toBeInViewport();
  expect(await place()).toBe(0);
});

test('what belongs to somebody else is told like a page that does not exist', async ({
  page,
  consoleErrors,
}) => {
  await signIn(page, 'samen');
  // Both exist: other tests here open them with the default login. Only the user differs.
  for (const path of ['/reactions/5001', '/aanbiedingen/801']) {
    await page.goto(path);
    await expect(page.getByRole('heading', { level: 1, name: 'Er is iets fout gegaan' })).toBeVisible();
    await expect(page.getByText('niet meer bestaat')).toBeVisible();
  }
  // The refused requests.
  consoleErrors.length = 0;
});

test('loads an offer made, and the reasons to refuse it, again after a failure', async ({
  page,
  services,
  consoleErrors,
}) => {
  const retry = page.getByRole('button', { name: 'Probeer opnieuw' });
  await signIn(page);
  // Strikes one request for the dwelling, not for the offer made itself, so one press of the
  // button has to be enough to load the page.
  await control(services, 'fault', { path: '/v1/woning/603', status: 422 });
  await page.goto('/aanbiedingen/801');
  await retry.click();

  await control(services, 'fault', { path: '/v1/weigerreden', status: 422 });
  await front(page).getByRole('button', { name: 'Nee, ik weiger' }).click();
  await retry.click();
  await expect(page.getByLabel('Reden dat u weigert')).toBeVisible();
  await expect(retry).toBeHidden();
  consoleErrors.length = 0;
});

test('remembers what was searched for, also when Enter follows at once', async ({ page }) => {
  await signIn(page);
  await page.goto('/reactions/search');
  const field = page.getByRole('searchbox');
  await field.fill('kade');
  // Pressed without a pause after typing, so the search may not depend on the user waiting first.
  await field.press('Enter');
  await expect(page.getByRole('heading', { name: 'Historische reacties (' })).toBeVisible();
  await field.fill('');
  // The exact match keeps the click on the remembered term, and off any longer text that contains
  // it.
  await page.getByText('kade', { exact: true }).click();
  await expect(field).toHaveValue('kade');
});

test('the progress of a letting is asked for anew when its tab opens or is pulled', async ({
  page,
  services,
}) => {
  const change = (status: string) =>
    control(services, 'patch', { record: 'reacties', id: 5012, fields: { toewijzing: { status } } });
  await signIn(page);
  await page.goto('/reactions/5012?tab=trackAndTrace');
  const last = front(page).locator('vox-timeline-item').last();
  await expect(last).toContainText('De woning is aangeboden');
  // Changed while the page is open, so the new status can show only if opening the tab asks for it
  // again.
  await change('In toewijzing');
  await front(page).getByRole('tab', { name: 'Overzicht' }).click();
  await expect(last).toBeHidden();
  await front(page).getByRole('tab', { name: 'Voortgang' }).click();
  await expect(last).toContainText('In behandeling genomen');

  await change('Aangeboden');
  // Plays one finger that pulls down from 300 to 600, in a first move of 100 pixels and a second
  // of 200. The tab stays open, so here the pull alone has to bring the new status.
  const touch = (type: string, clientY: number) =>
    last.dispatchEvent(type, { touches: [{ identifier: 0, clientX: 100, clientY }] });
  await touch('touchstart', 300);
  await touch('touchmove', 400);
  await touch('touchmove', 600);
  await touch('touchend', 600);
  await expect(last).toContainText('De woning is aangeboden');
});

test('a refusal that takes long leaves the user on the page opened meanwhile', async ({ page }) => {
  await signIn(page);
  await page.getByRole('link', { name: 'Reacties' }).click();
  // By key: the cards move while the list around them loads.
  const offered = front(page).locator('vox-dwelling-card', { hasText: 'Zuiderpark' }).first();
  await offered.getByRole('link').press('Enter');
  await front(page).getByRole('button', { name: 'Nee, ik weiger' }).click();
  await page.getByLabel('Reden dat u weigert').selectOption({ index: 1 });

  // The refusal stays under way while the user closes the dialog and goes on to the advert.
  const letThrough = await hold(page, '**/weigeren', 'POST');
  await page.getByRole('button', { name: 'Weigeren', exact: true }).click();
  await page.keyboard.press('Escape');
  await front(page).getByText('Bekijk advertentie').click();
  await expect(page).toHaveURL(/\/offers\/605/);
  letThrough();
  const message = page.getByText('Uw weigering is opgeslagen');
  await expect(message).toBeVisible();
  // The address is checked again after the message has gone, so that a late step back is noticed
  // as well.
  await expect(message).toBeHidden();
  await expect(page).toHaveURL(/\/offers\/605/);
  // There is nothing left to answer on the page behind it.
  await page.goBack();
  await expect(page).toHaveURL(/track-reactions/);
});

test('a refusal leads one step back, also when the offer made is gone at once', async ({
  page,
  services,
  consoleErrors,
}) => {
  await signIn(page);
  await openTab(page, 'Reacties');
  const offered = front(page).locator('vox-dwelling-card', { hasText: 'Schoolstraat 14' }).first();
  await offered.getByRole('link').press('Enter');
  await front(page).getByRole('button', { name: 'Nee, ik weiger' }).click();
  await page.getByLabel('Reden dat u weigert').selectOption({ index: 1 });
  // The router's own count of the place in the history, which tells one step back from two where
  // an address might not.
  const position = () => page.evaluate(() => history.state.idx as number);
  const before = await position();
  // A phone takes its time to go back.
  await page.evaluate(() => {
    // Bound to history, as the browser's function doesn't work without it. The delay leaves the
    // refused offer on screen for another half second.
    const go = history.go.bind(history);
    history.go = (steps) => setTimeout(go, 500, steps);
  });
  // Set after the page has loaded, so that the offer made is missing just while the app is still
  // on its way back.
  await control(services, 'fault', { method: 'GET', path: '/v1/aanbieding/801', status: 404, times: 9 });
  await page.getByRole('button', { name: 'Weigeren', exact: true }).click();
  const message = page.getByText('Uw weigering is opgeslagen');
  await expect(message).toBeVisible();
  await expect(message).toBeHidden();
  // A second step back, because of the missing offer, would give two less than before.
  expect(await position()).toBe(before - 1);
  consoleErrors.length = 0;
});

test('tells what is new in the back end with the texts that there are', async ({ page, services }) => {
  const toewijzing = { status: 'In buffer', huidigeAanbieding: null };
  await control(services, 'patch', { record: 'reacties', id: 5025, fields: { toewijzing } });
  const datum = '2026-01-05T10:00:00Z';
  // Three codes, but two lines are expected below: Nieuw is left out, and herstel_Geweigerd gets
  // the text of a refusal. The list of patterns also fixes the number and order of the items.
  const body = ['Reactie geplaatst', 'Nieuw', 'herstel_Geweigerd'].map((code) => ({ code, datum }));
  await control(services, 'fault', { path: '/v1/reactie/5012/timeline', status: 200, body, times: 9 });
  const voorrangen = [{ type: 'terugkeer', reden: { naam: 'Sloop van uw woning' } }];
  await control(services, 'patch', { record: 'zoekenden', id: 7, fields: { voorrangen } });
  const waarschuwingen = ['WINKEL-REACTIE-BEVESTIGING-NIEUW'];
  await control(services, 'patch', { record: 'dossiers', id: 104, fields: { waarschuwingen } });
  await signIn(page);
  await page.goto('/reactions/5025');
  const status = front(page).locator('.reaction-head');
  await expect(status).toContainText('Mijn positie');
  await expect(status).not.toContainText('In buffer');
  await page.goto('/reactions/5012?tab=trackAndTrace');
  await expect(front(page).locator('vox-timeline-item')).toHaveText([/Reactie geplaatst/, /heeft geweigerd/]);
  await page.goto('/profile');
  // A plain string has to match the whole text, so nothing may stand beside the reason, such as a
  // label for its type.
  await expect(front(page).locator('.field', { hasText: 'Sloop van uw woning' })).toHaveText(
    'Sloop van uw woning',
  );
  await page.goto('/offers/104');
  await front(page).getByRole('button', { name: 'Reageer' }).click();
  // The warning has a code without a text of its own, so the dialog has to fall back on its
  // general question and not show the code.
  await expect(page.getByRole('dialog')).toContainText(
    'Weet u zeker dat u op deze advertentie wilt reageren?',
  );
});

test('a registration that has ended gives way to a new one', async ({ page, consoleErrors }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  // On a slow phone the page of the old registration is still leaving when the new login succeeds.
  await page.addInitScript(() => {
    // Registered before the app's scripts and in the capture phase, this stops the event before
    // other listeners hear it, so to the app the old page never finishes leaving.
    window.addEventListener('ionViewDidLeave', (event) => event.stopImmediatePropagation(), true);
  });
  await giveCredentials(page, 'beeindigd');
  await expect(page).toHaveURL('/inschrijving-verlopen');
  // Going back may not bring the user past the notice into the app.
  await page.goBack();
  await expect(page).toHaveURL('/inschrijving-verlopen');
  // Waiting starts before the click, or the new window could open unnoticed.
  const website = page.waitForEvent('popup');
  await page.getByText('Schrijf u opnieuw in via de website').click();
  await expect(await website).toHaveURL(/\/inschrijven\/$/);
  await page.getByText('Activeer deze app met mijn nieuwe inschrijving').click();
  await expect(page).toHaveURL(/\/login/);
  await fillCredentials(page, 'zoeker');
  await expect(page.getByRole('heading', { name: 'Noor van Dalen' })).toBeVisible();
  await next(page);
  await chooseCode(page);
  await expect(page.getByRole('heading', { name: 'Berichten' })).toBeVisible();
  // The back end refused the first login.
  consoleErrors.length = 0;
});

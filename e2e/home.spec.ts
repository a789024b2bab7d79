/*
 * Follows home seekers through the offers: filtering, reacting and withdrawing, answering an
 * offer, and reading an advert on screen and in print. Most steps look inside `front`, because
 * pages that were left stay in the document and would match the same texts. Drawers, dialogs and
 * the fullscreen carousel are sought in the whole page instead. Where a test needs other data, it
 * sets them through `control` before it signs in, so that the app's first reading has them.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { control, expect, test } from './app';
import { front, openTab } from './pages';
import { signIn } from './signIn';

/**
 * Can match several cards; a caller that expects more than one has to pick, as a click on several
 * elements fails.
 */
const card = (page: Page, text: string) => front(page).locator('vox-dwelling-card', { hasText: text });

test('finds a home by filter, reacts and withdraws the reaction', async ({ page }) => {
  await signIn(page, 'nieuw');
  await openTab(page, 'Aanbod');
  await expect(front(page).getByText('25 advertenties')).toBeVisible();
  await expectAccessible(page);

  await front(page).getByText('Filters (0)').click();
  await front(page).getByText('Volgorde op basis van').click();
  await front(page)
    .getByText('Loting', { exact: true })
    .click({ position: { x: 40, y: 20 } });
  await expect(front(page).getByRole('checkbox', { name: 'Loting' })).toBeChecked();
  await expectAccessible(page);
  await front(page)
    .getByRole('button', { name: /^Toon resultaten/ })
    .click();
  await expect(front(page).getByText('Filters (1)')).toBeVisible();
  await card(page, 'Havenkwartier').first().click();

  // A locator looks anew at each use, so this one also serves at the end, where the button's
  // return shows that the reaction is gone.
  const respond = front(page).getByRole('button', { name: 'Reageer' });
  await expect(respond).toBeVisible();
  await expectAccessible(page);
  await respond.click();
  const outcome = page.locator('vox-drawer[open]');
  await expect(outcome.getByText('Uw reactie is geplaatst')).toBeVisible();
  await expectAccessible(page);
  await outcome.getByText('Volg reacties').click();

  const dialog = page.getByRole('dialog');
  await front(page).getByText('Verwijder reactie').click();
  await expect(dialog.getByText('Weet u zeker')).toBeVisible();
  await expectAccessible(page);
  await dialog.getByRole('button', { name: 'Reactie verwijderen' }).click();
  await expect(respond).toBeVisible();
});

test('filters lead to the kind of offers that is left, and Back past them, even loaded anew', async ({
  page,
}) => {
  await signIn(page, 'nieuw');
  // One step back at the end must lead here, so neither the filters, nor the change of tab, nor
  // the reload may leave an entry of its own in the history.
  const before = page.url();
  const showResults = () =>
    front(page)
      .getByRole('button', { name: /^Toon resultaten/ })
      .click();
  await openTab(page, 'Aanbod');
  await front(page).getByText('Filters (0)').click();
  await front(page).getByRole('switch').first().click();
  await front(page).getByText('Huurprijs', { exact: true }).click();
  await front(page).getByRole('textbox').last().click();
  // Selects what the field holds, so that 150 replaces it and isn't typed next to it. Tab then
  // leaves the field, after which the button tells the new number of results.
  await page.keyboard.press('Control+a');
  await page.keyboard.type('150');
  await page.keyboard.press('Tab');
  await expect(front(page).getByText('Toon resultaten (8)')).toBeVisible();
  await showResults();
  // Nobody clicked this tab: it is chosen because the offers that the filters leave are of this
  // kind.
  await expect(front(page).getByRole('tab', { name: 'Parkeren', selected: true })).toBeVisible();

  await front(page).getByText('Filters (2)').click();
  await front(page).getByText('Huurprijs', { exact: true }).click();
  // The reload starts from the address, so the test waits until the opened filter is written
  // there. Reloading earlier could bring back a page without it.
  await expect(page).toHaveURL(/huurprijs/);
  await page.reload();
  await showResults();
  // Two filters were set before the reload and none is left after it.
  await expect(front(page).getByText('Filters (0)')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(before);
});

test('the kind of offers that the saved filters bring is still there when loaded anew', async ({ page }) => {
  await signIn(page, 'profiel');
  // Starts the app anew, so the selected tab can't come from what an earlier page held in memory.
  await page.goto('/offers?offersTab=voorVoertuig');
  await expect(front(page).getByRole('tab', { name: 'Parkeren', selected: true })).toBeVisible();
});

test('answers an offer made: an account is asked for first, then it is accepted', async ({ page }) => {
  await signIn(page);
  await card(page, 'Schoolstraat').click();
  const accept = front(page).getByRole('button', { name: 'Ja, ik accepteer' });
  await expect(accept).toBeDisabled();
  await expectAccessible(page);

  // The two account numbers differ in their last digit. An IBAN carries check digits computed
  // modulo 97, which a change of one digit breaks, so the one ending in 301 is refused and the one
  // ending in 300 passes.
  await front(page).getByLabel('Rekeningnummer').fill('NL91ABNA0417164301');
  await front(page).getByLabel('Naam rekeninghouder').fill('N. van Dalen');
  // Looked for after the name is filled in, when the number's field has lost the focus.
  await expect(front(page).getByRole('alert')).toHaveText('Rekeningnummer (IBAN) is niet geldig');
  await expect(accept).toBeDisabled();
  await front(page).getByLabel('Rekeningnummer').fill('NL91ABNA0417164300');
  // The click itself waits until the button is enabled, which takes a valid number as well as a
  // name.
  await accept.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Ja' }).click();
  await expect(page.getByRole('alert')).toContainText('Reactie is verwerkt');
});

test('looks at a home in full, and finds it free again after withdrawing elsewhere', async ({ page }) => {
  await signIn(page);
  await page.goto('/offers/104');

  const photos = page.locator('vox-carousel');
  await photos.getByRole('button', { name: 'Schuif naar rechts' }).click();
  await expect(photos).toHaveAttribute('active-slide', '1');
  // The photo that is tapped opens, also one that is still on its way out.
  const second = photos.locator('[slot="mirror-slides-normal"] img').nth(1);
  // The attribute can say 1 while the photos are still sliding. Both count from 0, so 1 is the
  // second photo; the click waits until that one is practically whole in view.
  await expect(second).toBeInViewport({ ratio: 0.99 });
  await photos.click();
  await page.getByRole('button', { name: 'Sluit de fullscreen-modus' }).click();
  await expect(photos).toHaveAttribute('active-slide', '1');

  await front(page).getByText('Ligging').first().click();
  await expect(front(page).locator('.leaflet-container')).toBeInViewport();

  await front(page).getByText('Bestanden (1)').click();
  await expect(page.getByText('1 / 3')).toBeVisible();
  await expectAccessible(page);
  await page.keyboard.press('Escape');

  // Used twice: visible after the reaction, hidden after it is withdrawn on another page.
  const position = front(page).getByText('U staat (voorlopig) op positie');
  await front(page).getByRole('button', { name: 'Reageer' }).click();
  await expect(position).toBeVisible();
  await page.locator('vox-drawer[open]').getByText('Volg reacties').click();
  await front(page).getByText('Verwijder reactie').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Reactie verwijderen' }).click();
  // Withdrawing leads back to the advert that was open before. It must show the text for who
  // hasn't reacted yet, and not what it showed when it was left.
  await expect(page).toHaveURL('/offers/104');
  await expect(front(page).getByText('Als u nu reageert')).toBeVisible();
  await expect(position).toBeHidden();
});

test('tells of a rent allowance of nothing', async ({ page, services }) => {
  // Zero is an outcome here and not a lack of one: the page has to show an amount of 0, where a
  // check for truthiness would take the figures for absent.
  const body = { energielast: 0, huurtoeslag: 0, betaalbaarheidscore: 0 };
  await control(services, 'fault', { path: '/v1/woning/102/woonlasten', status: 200, body });
  await signIn(page);
  await page.goto('/offers/102');
  // The link at the top, the section's header, and what asks for the figures inside it.
  const buttons = front(page).getByRole('button', { name: 'Bereken mijn huurtoeslag' });
  await buttons.first().click();
  // Waits for the section to open. Until the third button is there, `last` would click another
  // one.
  await expect(buttons).toHaveCount(3);
  await buttons.last().click();
  await expect(front(page).getByText('Verwachting van uw huurtoeslag: €\u00a00')).toBeVisible();
});

test('browses every kind of offer, also without a finger or a mouse', async ({ page }) => {
  await signIn(page, 'samen');
  await openTab(page, 'Aanbod');
  const cards = front(page).locator('vox-dwelling-card');
  await cards.first().getByRole('link').press('Enter');
  await expect(front(page).getByRole('button', { name: 'Reageer' })).toBeVisible();
  await page.goBack();

  await front(page)
    .getByRole('tab', { name: /^Nieuwbouw/ })
    .click();
  await expect(front(page).getByText('25 advertenties')).toBeVisible();
  // Those far from the screen have no card.
  const rows = front(page).locator('.offer-list > li');
  // Scrolling to the last row can bring more rows, so the block is repeated until there are 25.
  // The short limit inside ends a round that falls short after a second and lets the next one
  // scroll further.
  await expect(async () => {
    await rows.last().scrollIntoViewIfNeeded();
    await expect(rows).toHaveCount(25, { timeout: 1000 });
  }).toPass();

  await front(page)
    .getByRole('tab', { name: /^Woningruil/ })
    .click();
  await expect(cards).toHaveCount(2);
  // Arrow keys move from the list to the photos and from there to the next view, where a home is a
  // button with its address; choosing it leaves one card.
  await front(page).getByRole('tab', { name: 'Lijst' }).press('ArrowRight');
  await front(page).getByRole('tab', { name: 'Foto' }).press('ArrowRight');
  await front(page).getByRole('button', { name: 'Merelstraat 21, Bruggen' }).press('Enter');
  await expect(cards).toHaveCount(1);
  await expectAccessible(page);
});

test("what a landlord writes stays in its place, and so does the page of a landlord's film", async ({
  page,
  services,
  consoleErrors,
}) => {
  const film = 'http://film.localhost/1';
  // A click allows a framed page to send the whole window elsewhere, unless its frame forbids
  // that. Pressing this button therefore tries out the frame's limits.
  const leave = `<button onclick="top.location = 'http://film.localhost/2'">Speel af</button>`;
  await page.route('http://film.localhost/*', (route) =>
    route.fulfill({ contentType: 'text/html', body: leave }),
  );
  // Uses the app's own kinds of elements, open from the start. A modal that really opened would
  // lie over the page and stop the later click on 'Videos'.
  const infoveld =
    '<p id="androidBridge">Licht en ruim.</p><a class="drawer" href="/">a</a>' +
    '<vox-accordion open><b slot="header">Huisdieren</b><p slot="body">Welkom.</p></vox-accordion>' +
    '<vox-modal open fullscreen="true"><p slot="body">Log opnieuw in</p></vox-modal>';
  const fields = { infoveld, videos: [{ url: film, omschrijving: 'Rondleiding' }] };
  await control(services, 'patch', { record: 'woningen', id: 104, fields });
  await signIn(page);
  await page.goto('/offers/104');
  const section = front(page).getByRole('button', { name: 'Beschrijving', exact: true });
  await section.click();
  // The accordion starts open, so Enter closes it. The section around it has to stay open, though
  // the key press comes from within it.
  await front(page).getByRole('button', { name: 'Huisdieren' }).press('Enter');
  await expect(front(page).getByText('Welkom.')).toBeHidden();
  await expect(section).toHaveAttribute('aria-expanded', 'true');
  await expect(front(page).getByText('Licht en ruim.')).toBeVisible();

  await front(page).getByText('Videos').click();
  const player = page.locator('[slot="mirror-slides-fullscreen"] iframe').first();
  await player.contentFrame().getByText('Speel af').click();
  // `splice(0)` takes the messages out as it reads them, so the expected complaint about
  // navigation is gone from the list before the fixture checks it.
  await expect.poll(() => consoleErrors.splice(0).join()).toContain('navigat');
  await page.getByRole('button', { name: 'Sluit de fullscreen-modus' }).click();
  await front(page).getByRole('button', { name: 'Terug' }).click();
  await expect(page).toHaveURL(/\/offers(\?|$)/);
});

test('an advert is printed whole, with what is closed on the screen', async ({ page }) => {
  await signIn(page);
  await page.goto('/offers/119');
  const detail = front(page).getByText('Stadsverwarming');
  const footer = front(page).locator('.page-footer');
  await expect(footer).toBeVisible();
  await expect(detail).toBeHidden();
  await page.emulateMedia({ media: 'print' });
  await expect(detail).toBeVisible();
  await expect(footer).toBeHidden();
  // The height of the content in screens: 2400 pixels in a window of 800 give 3, which is not
  // enough. A page still cut off at the window's height would give 1.
  const sheets = () => page.evaluate(() => document.documentElement.scrollHeight / window.innerHeight);
  expect(await sheets()).toBeGreaterThan(3);
});

/*
 * Tests going back with a finger from the left edge of the screen. Pages are pushed through
 * window.appHistory, swipe sends the touches, and shownPages tells which page is left in view.
 * Each step polls for the expected page before the next touch, so that a swipe does not begin
 * during a transition.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { signIn } from './signIn';

/** Moves a finger from the left edge of the screen to the right, and for one that gives up back again. */
const swipe = async (page: Page, distance: number, givesUp = false) => {
  // Raw touches go through the DevTools protocol, which ties this test to Chromium.
  const client = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    client.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: 400 }] });
  await touch('touchStart', 5);
  // Steps of 10 from the edge: a distance of 60 moves to 5, 15 and on to 55. One that gives up
  // then returns over 60, 50 and so on to 10 before it lets go.
  for (let x = 5; x < distance; x += 10) await touch('touchMove', x);
  for (let x = distance; givesUp && x > 5; x -= 10) await touch('touchMove', x);
  await touch('touchEnd');
  await client.detach();
};

/**
 * Pages that were left can stay in the document as hidden ones, so those are filtered out.
 */
const shownPages = (page: Page) =>
  page
    .locator('ion-router-outlet > .ion-page:not(.ion-page-hidden)')
    .evaluateAll((frames) => frames.map((frame) => (frame as HTMLElement).dataset.path));

test('a swipe from the edge goes back, one given up halfway does not', async ({ page }) => {
  await signIn(page);
  await page.evaluate(() => window.appHistory?.push('/offers'));
  await expect.poll(() => shownPages(page)).toEqual(['/offers']);
  await page.evaluate(() => window.appHistory?.push('/offers/unsuitable-offers'));
  await expect.poll(() => shownPages(page)).toEqual(['/offers/unsuitable-offers']);

  await swipe(page, 60, true);
  await expect.poll(() => shownPages(page)).toEqual(['/offers/unsuitable-offers']);
  await expect(page).toHaveURL('/offers/unsuitable-offers');

  await swipe(page, 330);
  await expect(page).toHaveURL(/\/offers(\?.*)?$/);
  await expect.poll(() => shownPages(page)).toEqual(['/offers']);

  // Pages of the footer menu have nothing to swipe back to.
  await page.evaluate(() => window.appHistory?.push('/profile'));
  await expect.poll(() => shownPages(page)).toEqual(['/profile']);
  await swipe(page, 330);
  await expect(page).toHaveURL('/profile');
});

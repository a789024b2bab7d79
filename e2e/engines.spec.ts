/*
 * Takes one journey, from login by way of a floor plan and a reaction to locking and unlocking,
 * through two browsers. One is WebKit, by a fixture of its own; the other is the default browser
 * after `forget` has deleted the functions in `laterFunctions`. `findHome` asks no more of a page
 * than `Phone` has, so that both fit. The deletion has to come before the app's own code, in the
 * page as well as in its workers.
 */
import { expect, test } from './app';
import { finishLogin, giveCredentials, type Screen, typeCode } from './signIn';
import { test as webkitTest } from './webkit';

interface Phone extends Screen {
  evaluate(run: () => boolean): Promise<boolean>;
}

/** Runs in the page: there is ink on the floor plan, also when it is made as small as a stamp. */
const isPlanDrawn = () => {
  const plan = document.querySelector<HTMLCanvasElement>('canvas.documents__page');
  const stamp = document.createElement('canvas').getContext('2d')!;
  // Without a plan the stamp stays transparent and the answer is false, so the poll in `findHome`
  // simply asks again.
  if (plan) stamp.drawImage(plan, 0, 0, 100, 100);
  const { data } = stamp.getImageData(0, 0, 100, 100);
  // Four bytes make a pixel, red first and alpha last. An empty canvas has red 0 but alpha 0, and
  // white paper has alpha 255 but red 255, so neither counts; a black line, with red 0 and alpha
  // 255, does.
  return data.some((value, index) => index % 4 === 0 && value < 200 && data[index + 3]! > 200);
};

/** What everybody does with the app. */
const findHome = async (page: Phone) => {
  // Many steps.
  test.slow();
  await giveCredentials(page);
  await finishLogin(page);
  await page.goto('/offers/104');
  await page.getByText('Bestanden (1)').click();
  // With 0 the poll has no limit of its own, and the time of the whole test, made longer above, is
  // what ends it.
  await expect.poll(() => page.evaluate(isPlanDrawn), { timeout: 0 }).toBe(true);
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Reageer' }).click();
  await page.getByText('Uw reactie is geplaatst').waitFor();

  await page.goto('/more-menu');
  await page.getByRole('button', { name: 'App vergrendelen' }).click();
  await page.getByText('Toets uw toegangscode in').waitFor();
  await typeCode(page);
  await page.waitForURL(({ pathname }) => pathname !== '/activate');
};

webkitTest('finds a home on an iPhone', ({ webkit }) => findHome(webkit));

/** Of 2023 and later. Neither iOS 16.4 nor Chrome 111 has them. */
const laterFunctions = {
  Object: 'groupBy',
  Map: 'groupBy',
  'Map.prototype': 'getOrInsert getOrInsertComputed',
  'WeakMap.prototype': 'getOrInsert getOrInsertComputed',
  'Set.prototype': 'union intersection difference symmetricDifference isSubsetOf isSupersetOf isDisjointFrom',
  'Iterator.prototype': 'map filter take drop flatMap reduce toArray forEach some every find',
  Array: 'fromAsync',
  'ArrayBuffer.prototype': 'transfer transferToFixedLength',
  Uint8Array: 'fromBase64 fromHex',
  'Uint8Array.prototype': 'toBase64 toHex setFromBase64 setFromHex',
  Promise: 'withResolvers try',
  URL: 'parse canParse',
  RegExp: 'escape',
  Math: 'sumPrecise f16round',
  Error: 'isError',
  AbortSignal: 'any',
  Intl: 'DurationFormat',
  globalThis: 'Iterator Float16Array requestIdleCallback cancelIdleCallback scheduler navigation',
  'Document.prototype': 'startViewTransition',
  'Element.prototype': 'checkVisibility setHTML moveBefore',
  'HTMLElement.prototype': 'popover showPopover hidePopover togglePopover',
};

/** Runs in pages and workers. */
const forget = (functions: Record<string, string>) => {
  // The order of the entries counts: `Iterator.prototype` has to be stripped before the entry
  // `globalThis` deletes `Iterator` itself, or its methods could no longer be reached by that
  // path.
  for (const [path, names] of Object.entries(functions)) {
    // 'Map.prototype' leads from the global object to `Map` and on to its prototype. A worker has
    // no `Document`; the empty object then stands in at each step, where `Reflect.get` on
    // undefined would throw.
    const owner = path
      .split('.')
      .reduce((parent: object, name) => Reflect.get(parent, name) ?? {}, globalThis);
    for (const name of names.split(' ')) Reflect.deleteProperty(owner, name);
  }
};

test('finds a home on a phone of 2023', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.addInitScript(forget, laterFunctions);
  await page.route(/worker/, async (route) => {
    const answer = await route.fetch();
    // Init scripts don't reach workers, so the function is put in front of the worker's code as
    // text. It therefore can't use anything from outside its own body.
    const body = `(${forget})(${JSON.stringify(laterFunctions)});${await answer.text()}`;
    await route.fulfill({ response: answer, body });
  });
  await findHome(page);
});

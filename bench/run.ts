import { readFileSync, writeFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium, type Page, type Route } from '@playwright/test';
import { build } from 'vite';
import { ACCESS_CODE, signIn, typeCode } from '../e2e/signIn';
import { chromiumPath } from '../scripts/chromium';
import { createStandIn } from '../services/server';

/** Weight and speed of the start on a slow phone, and what a large region costs; printed beside the last committed figures. */
interface Figures {
  /** Script, style and text that the first page loads, gzipped. */
  kilobytes: number;
  /** Until the first page can be used. */
  milliseconds: number;
  /** That time against a page that only loads the same libraries. */
  ratio: number;
  /** Sent until the first page can be used. */
  requests: number;
  /** From the start of an app that is logged in to its keypad, in ms. */
  keypad: number;
  /** From the last digit to the first advert, in ms. */
  firstAdvert: number;
  /** Pictures in a second while the list of the offers scrolls. */
  scrollRate: number;
  /** The longest time that the page stands still meanwhile, in ms. */
  longestTask: number;
  /** From here on: how many times as long it takes in a large region. A tap while the dwellings of a collective advert come. */
  collectiveAdvert: number;
  /** A tap while one types in the location filter. */
  locationSearch: number;
  /** A tap after a place was chosen there. */
  locationChoice: number;
  /** The next adverts of the list, far down. */
  newCard: number;
  /** A tap on another view there. */
  otherView: number;
}

const PHONE = { viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true, locale: 'nl-NL' };
const RUNS = 7;
const BASELINE = new URL('./baseline.json', import.meta.url);

const slowDown = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
};

/** The longest time that the page stands still while something is done: for so long a tap has no answer. */
const findStandstill = async (page: Page, act: () => Promise<unknown>) => {
  const watch = await page.evaluateHandle(() => {
    // The browser tells of no shorter ones.
    const found = { longest: 50 };
    new PerformanceObserver((tasks) => {
      found.longest = Math.max(found.longest, ...tasks.getEntries().map(({ duration }) => duration));
    }).observe({ type: 'longtask' });
    return found;
  });
  await act();
  await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
  return (await watch.jsonValue()).longest;
};

/** Notes inside the page when something can be seen: asking from outside takes longer than what is measured. */
const watchFor = (selector: string) => {
  const timer = setInterval(() => {
    const content = document.querySelector(selector);
    if (!content?.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return;
    clearInterval(timer);
    performance.mark(selector);
  }, 16);
};

const seenAt = async (page: Page, selector: string) => {
  const mark = await page.waitForFunction(
    (name) => performance.getEntriesByName(name)[0]?.startTime,
    selector,
  );
  return (await mark.jsonValue()) as number;
};

const openContext = (browser: Browser, baseURL: string) => browser.newContext({ ...PHONE, baseURL });

const measure = async (browser: Browser, url: string, ready: string) => {
  const context = await openContext(browser, url);
  await context.addInitScript(watchFor, ready);
  const page = await context.newPage();
  const sizes: Promise<number>[] = [];
  page.on('response', (response) => {
    const type = response.request().resourceType();
    if (!['document', 'script', 'stylesheet', 'fetch', 'xhr'].includes(type)) return;
    sizes.push(
      response.body().then(
        (body) => gzipSync(body).length,
        () => 0,
      ),
    );
  });
  await slowDown(page);
  await page.goto(url, { waitUntil: 'commit' });
  const milliseconds = await seenAt(page, ready);
  const requests = await page.evaluate(
    (end) => performance.getEntriesByType('resource').filter(({ startTime }) => startTime < end).length,
    milliseconds,
  );
  const bytes = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  await context.close();
  return { milliseconds, bytes, requests };
};

const KEY = '.keypad__key';
const ADVERT = '.ion-page:not(.ion-page-hidden) vox-dwelling-card';

/** Each advert found so far; those far from the screen have no card at the moment. */
const ROW = '.ion-page:not(.ion-page-hidden) .offer-list > li';

/** What a user meets every day: the keypad of a locked app, and the offers behind it. */
const measureUnlocking = async (browser: Browser, baseURL: string) => {
  const context = await openContext(browser, baseURL);
  const first = await context.newPage();
  await signIn(first);
  await first.goto('/offers');
  await first.locator(ADVERT).first().waitFor();
  await first.goto('/more-menu');
  await first.getByRole('button', { name: 'App vergrendelen' }).click();
  await first.waitForURL(/activate/);
  await first.close();

  const page = await context.newPage();
  await page.addInitScript(watchFor, KEY);
  await slowDown(page);
  await page.goto('/offers', { waitUntil: 'commit' });
  const keypad = await seenAt(page, KEY);
  await typeCode(page, ACCESS_CODE.slice(0, -1));
  await page.evaluate(watchFor, ADVERT);
  const last = page.getByRole('button', { name: ACCESS_CODE.slice(-1), exact: true });
  await last.evaluate((key) => key.addEventListener('click', () => performance.mark('last digit')));
  await last.click();
  const firstAdvert = (await seenAt(page, ADVERT)) - (await seenAt(page, 'last digit'));
  await context.close();
  return { keypad, firstAdvert };
};

/** Scrolls through the adverts as a thumb does, on a slow phone, until the next ones have come. */
const measureScrolling = async (browser: Browser, baseURL: string) => {
  const context = await openContext(browser, baseURL);
  const page = await context.newPage();
  await signIn(page);
  await page.goto('/offers');
  await page.locator(ADVERT).nth(5).waitFor();
  await slowDown(page);
  let scrollRate = 0;
  const longestTask = await findStandstill(page, async () => {
    scrollRate = await page.evaluate(async (cards) => {
      const list = document.querySelector('.ion-page:not(.ion-page-hidden) .page-content')!;
      const start = await new Promise<number>(requestAnimationFrame);
      let pictures = 0;
      let now = start;
      while (now - start < 4000 || (document.querySelectorAll(cards).length < 40 && now - start < 20_000)) {
        list.scrollTop += 25;
        now = await new Promise<number>(requestAnimationFrame);
        pictures += 1;
      }
      return (pictures * 1000) / (now - start);
    }, ROW);
  });
  await context.close();
  return { scrollRate, longestTask };
};

/** Scrolls on, card by card, until so many adverts were seen; tells how long that took, in ms. */
const seeAdverts = (page: Page, count: number) =>
  page.evaluate(
    async ([rows, wanted]) => {
      const list = document.querySelector('.ion-page:not(.ion-page-hidden) .page-content')!;
      const start = performance.now();
      for (;;) {
        const row = document.querySelectorAll(rows)[wanted - 1];
        const isReached = row && row.getBoundingClientRect().top < window.innerHeight;
        if (isReached && row.firstElementChild) break;
        if (!isReached) list.scrollTop += 160;
        await new Promise(requestAnimationFrame);
      }
      return performance.now() - start;
    },
    [ROW, count] as const,
  );

/** Opens a collective advert whose dwellings come when all else is there. */
const measureCollectiveAdvert = async (page: Page) => {
  // Once the list has been seen, it is known in what order to ask for them.
  await page.goto('/offers');
  await page.locator(ADVERT).first().waitFor();
  const asked = new Promise<Route>((resolve) => page.route(/\/v1\/woning\?/, resolve));
  await page.goto('/verzameladvertentie/301');
  const dwellings = await asked;
  await page.getByRole('heading', { name: 'Beschikbare woningen' }).scrollIntoViewIfNeeded();
  await slowDown(page);
  const collectiveAdvert = await findStandstill(page, async () => {
    await dwellings.continue();
    await page.locator(ADVERT).first().waitFor();
  });
  return { collectiveAdvert };
};

/** Looks for a place to live in, and chooses one. */
const measureLocationFilter = async (page: Page) => {
  await page.goto('/offers/filters/locaties');
  const search = page.getByRole('searchbox');
  await search.waitFor();
  await slowDown(page);
  const place = { name: /^Lindeveld/ };
  const locationSearch = await findStandstill(page, async () => {
    await search.pressSequentially('lin');
    await page.getByRole('checkbox', place).first().waitFor();
  });
  const locationChoice = await findStandstill(page, async () => {
    await page.getByRole('checkbox', place).first().click();
    await page
      .getByRole('checkbox', { ...place, checked: true })
      .first()
      .waitFor();
  });
  return { locationSearch, locationChoice };
};

/** Scrolls on where the list is as long as the region allows, and looks at it as photos. */
const measureLongList = async (page: Page, regionSize: number) => {
  await page.goto('/offers');
  await page.locator(ADVERT).first().waitFor();
  await seeAdverts(page, 20 * regionSize);
  await slowDown(page);
  const newCard = await seeAdverts(page, 20 * regionSize + 10);
  const otherView = await findStandstill(page, async () => {
    await page.getByRole('tab', { name: 'Foto' }).click();
    await page.locator('.offer-list--photo vox-dwelling-card').first().waitFor();
  });
  return { newCard, otherView };
};

/** To two decimals. */
const round = (ratio: number) => Math.round(ratio * 100) / 100;

/** How many times as long something takes in a region so many times as large. */
const compareRegions = async <Name extends string>(
  browser: Browser,
  regionSize: number,
  measureIn: (page: Page, regionSize: number) => Promise<Record<Name, number>>,
) => {
  const measureRegion = async (size: number) => {
    const region = await createStandIn({ appFolder: 'build', regionSize: size });
    const context = await openContext(browser, region.addresses.app);
    const page = await context.newPage();
    await signIn(page);
    const figures = await measureIn(page, size);
    await context.close();
    await region.close();
    return figures;
  };
  const small = await measureRegion(1);
  const large = await measureRegion(regionSize);
  const names = Object.keys(small) as Name[];
  return Object.fromEntries(names.map((name) => [name, round(large[name] / small[name])])) as typeof small;
};

type Measurement = Awaited<ReturnType<typeof measure>>;
/** The fastest run: what the slower ones take longer is other work of the machine. */
const fastest = (runs: Measurement[]) =>
  runs.reduce((best, run) => (run.milliseconds < best.milliseconds ? run : best));

await build({ configFile: 'bench/vite.config.ts', logLevel: 'warn' });
const app = await createStandIn({ appFolder: 'build' });
const libraries = await createStandIn({ appFolder: 'bench/build' });
const browser = await chromium.launch({
  executablePath: chromiumPath(),
  // Else a browser that is watched reads whole files again, for the lines of the errors they prepare.
  args: ['--js-flags=--no-enable-lazy-source-positions'],
});
try {
  const bare: Measurement[] = [];
  const first: Measurement[] = [];
  // In turn: whatever else the machine does then slows both.
  for (let run = 0; run < RUNS; run += 1) {
    bare.push(await measure(browser, `http://localhost:${libraries.port}/`, '#ready'));
    first.push(await measure(browser, `http://localhost:${app.port}/`, '.onboarding-slider'));
  }
  const { milliseconds, bytes, requests } = fastest(first);
  const unlocking = await measureUnlocking(browser, app.addresses.app);
  const scrolling = await measureScrolling(browser, app.addresses.app);
  const figures: Figures = {
    kilobytes: Math.round(bytes / 1000),
    milliseconds: Math.round(milliseconds),
    ratio: round(milliseconds / fastest(bare).milliseconds),
    requests,
    keypad: Math.round(unlocking.keypad),
    firstAdvert: Math.round(unlocking.firstAdvert),
    scrollRate: Math.round(scrolling.scrollRate),
    longestTask: Math.round(scrolling.longestTask),
    ...(await compareRegions(browser, 10, measureCollectiveAdvert)),
    ...(await compareRegions(browser, 100, measureLocationFilter)),
    ...(await compareRegions(browser, 10, measureLongList)),
  };
  let before: Partial<Figures> = {};
  try {
    before = JSON.parse(readFileSync(BASELINE, 'utf8')) as Figures;
  } catch {
    console.log('No earlier figures.');
  }
  console.table({ before, now: figures });
  if (process.argv.includes('--save')) writeFileSync(BASELINE, `${JSON.stringify(figures, null, 2)}\n`);
} finally {
  await browser.close();
  await Promise.all([app.close(), libraries.close()]);
}

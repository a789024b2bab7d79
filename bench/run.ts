import { readFileSync, writeFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium } from '@playwright/test';
import { build } from 'vite';
import { signIn } from '../e2e/signIn';
import { chromiumPath } from '../scripts/chromium';
import { createStandIn } from '../services/server';

/** Weight and speed of the start on a slow phone; printed beside the last committed figures. */
interface Figures {
  /** Script, style and text that the first page loads, gzipped. */
  kilobytes: number;
  /** Until the first page can be used. */
  milliseconds: number;
  /** That time against a page that only loads the same libraries. */
  ratio: number;
  /** Pictures in a second while the list of the offers scrolls. */
  scrollRate: number;
}

const PHONE = { viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true, locale: 'nl-NL' };
const RUNS = 7;
const BASELINE = new URL('./baseline.json', import.meta.url);

const measure = async (browser: Browser, url: string, ready: string) => {
  const context = await browser.newContext(PHONE);
  await context.addInitScript((selector) => {
    window.APP_ENVIRONMENT = 'test';
    // Timed inside the page: asking from outside takes longer than what is measured.
    const timer = setInterval(() => {
      const content = document.querySelector(selector);
      if (!content?.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return;
      clearInterval(timer);
      performance.mark('usable');
    }, 16);
  }, ready);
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
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.goto(url, { waitUntil: 'commit' });
  const mark = await page.waitForFunction(() => performance.getEntriesByName('usable')[0]?.startTime);
  const milliseconds = (await mark.jsonValue()) as number;
  const bytes = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  await context.close();
  return { milliseconds, bytes };
};

/** Scrolls through the adverts as a thumb does, on a slow phone. */
const measureScrolling = async (browser: Browser, baseURL: string) => {
  const context = await browser.newContext({ ...PHONE, baseURL });
  await context.addInitScript(() => {
    window.APP_ENVIRONMENT = 'test';
  });
  const page = await context.newPage();
  await signIn(page);
  await page.goto('/offers');
  await page.locator('vox-dwelling-card').nth(5).waitFor();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const rate = await page.evaluate(async () => {
    const list = document.querySelector('.ion-page:not(.ion-page-hidden) .page-content')!;
    const start = await new Promise<number>(requestAnimationFrame);
    let pictures = 0;
    let now = start;
    while (now - start < 3000) {
      list.scrollTop += 25;
      now = await new Promise<number>(requestAnimationFrame);
      pictures += 1;
    }
    return (pictures * 1000) / (now - start);
  });
  await context.close();
  return rate;
};

type Measurement = Awaited<ReturnType<typeof measure>>;
/** The fastest run: what the slower ones take longer is other work of the machine. */
const fastest = (runs: Measurement[]) =>
  runs.reduce((best, run) => (run.milliseconds < best.milliseconds ? run : best));

await build({ configFile: 'bench/vite.config.ts', logLevel: 'warn' });
const app = await createStandIn({ appFolder: 'build' });
const libraries = await createStandIn({ appFolder: 'bench/build' });
const browser = await chromium.launch({ executablePath: chromiumPath() });
try {
  const bare: Measurement[] = [];
  const first: Measurement[] = [];
  // In turn: whatever else the machine does then slows both.
  for (let run = 0; run < RUNS; run += 1) {
    bare.push(await measure(browser, `http://localhost:${libraries.port}/`, '#ready'));
    first.push(await measure(browser, `http://localhost:${app.port}/`, '.onboarding-slider'));
  }
  const { milliseconds, bytes } = fastest(first);
  const figures: Figures = {
    kilobytes: Math.round(bytes / 1000),
    milliseconds: Math.round(milliseconds),
    ratio: Math.round((milliseconds / fastest(bare).milliseconds) * 100) / 100,
    scrollRate: Math.round(await measureScrolling(browser, app.addresses.app)),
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

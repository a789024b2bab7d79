/*
 * Starts a Vite server for the catalogue and photographs it in Chromium, one fresh page for each
 * combination of element, theme and width.
 */
import { mkdirSync } from 'node:fs';
import { chromium } from 'playwright';
import { createServer } from 'vite';
import { chromiumPath } from '../../scripts/chromium';

/**
 * Pictures of the catalogue, to look at: `npx tsx design-system/catalogue/shoot.ts vox-badge vox-icon`.
 * Without a name: of every element. Reports what the console says.
 */
const folder = 'test-results/catalogue';
const widths = { phone: 390, desktop: 1280 };
/**
 * Without names there is one round with an empty string: the catalogue then filters nothing, and
 * the picture's name starts with `all`.
 */
const elements = process.argv.length > 2 ? process.argv.slice(2) : [''];

mkdirSync(folder, { recursive: true });
/**
 * Port 0 lets the system pick a free one, so the address is known only after `listen` and is read
 * from `resolvedUrls`.
 */
const server = await createServer({
  configFile: new URL('vite.config.ts', import.meta.url).pathname,
  server: { port: 0 },
});
await server.listen();
const browser = await chromium.launch({ executablePath: chromiumPath() });
try {
  for (const element of elements) {
    for (const theme of ['default', 'highcontrast']) {
      for (const [device, width] of Object.entries(widths)) {
        const page = await browser.newPage({ viewport: { width, height: 844 } });
        page.on('console', (message) => {
          if (message.type() !== 'debug' && message.type() !== 'info') console.log(`  ${message.text()}`);
        });
        page.on('pageerror', (error) => console.log(`  ${error}`));
        const address = new URL(`?element=${element}&theme=${theme}`, server.resolvedUrls!.local[0]);
        // The theme loads after the first render, so the picture waits until the network is quiet.
        await page.goto(address.href, { waitUntil: 'networkidle' });
        const path = `${folder}/${element || 'all'}-${device}-${theme}.png`;
        await page.screenshot({ path, fullPage: true });
        console.log(path);
        await page.close();
      }
    }
  }
} finally {
  // Also reached when a page fails; a browser or server left open could keep the process running.
  await browser.close();
  await server.close();
}

import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { chromiumPath } from '../scripts/chromium.ts';

/** Elements are tested as built, in Chromium: a simulated page has no layout and no shadow trees worth the name. */
export default defineConfig({
  root: import.meta.dirname,
  // Served whole, so that the elements' files load one by one as they do in the app.
  optimizeDeps: {
    exclude: ['vox-design-system'],
    include: ['axe-core', 'react', 'react-dom', 'react-dom/client', 'react/jsx-dev-runtime'],
  },
  test: {
    name: 'elements',
    include: ['{src,react,catalogue}/**/*.test.{ts,tsx}'],
    restoreMocks: true,
    // A loaded machine is slow, not wrong.
    testTimeout: 60_000,
    expect: { poll: { timeout: 20_000 } },
    browser: {
      enabled: true,
      headless: true,
      screenshotFailures: false,
      provider: playwright({ launchOptions: { executablePath: chromiumPath() } }),
      instances: [{ browser: 'chromium', viewport: { width: 390, height: 844 } }],
    },
  },
});

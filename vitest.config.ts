import { playwright } from '@vitest/browser-playwright';
import { defineConfig, mergeConfig } from 'vitest/config';
import { chromiumPath } from './scripts/chromium.ts';
import viteConfig from './vite.config.ts';

export default mergeConfig(
  viteConfig,
  defineConfig({
    test: {
      restoreMocks: true,
      // A loaded machine is slow, not wrong.
      testTimeout: 60_000,
      expect: { poll: { timeout: 20_000 } },
      // Read from here alone, also for the elements.
      browser: { connectTimeout: 300_000 },
      projects: [
        'design-system/vitest.config.ts',
        {
          extends: true,
          test: {
            name: 'unit',
            include: ['{src,services,scripts}/**/*.test.ts'],
            environment: 'node',
          },
        },
        {
          extends: true,
          // Found before the first test: a library that turns up later reloads the page under it.
          optimizeDeps: { entries: ['src/**/*.browser.test.tsx'], include: ['react-dom/client'] },
          test: {
            name: 'browser',
            include: ['src/**/*.browser.test.tsx'],
            browser: {
              enabled: true,
              headless: true,
              screenshotFailures: false,
              provider: playwright({ launchOptions: { executablePath: chromiumPath() } }),
              instances: [{ browser: 'chromium', viewport: { width: 390, height: 844 } }],
            },
          },
        },
      ],
    },
  }),
);

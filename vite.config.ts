import { readFileSync } from 'node:fs';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import { customer, settingsFolder, underOwnName } from './scripts/customer.ts';
import { themeStylesheets } from './src/themes/form/stylesheetPlugin.ts';

const { version } = JSON.parse(readFileSync('package.json', 'utf8')) as { version: string };
const { APP_ENVIRONMENT, APP_LANGUAGES } = process.env;

/** Settings that the host page hands to the app. */
const pageSettings = Object.entries({ APP_ENVIRONMENT, APP_LANGUAGES })
  .filter(([, value]) => value)
  .map(([name, value]) => `window.${name} = ${JSON.stringify(value)};`)
  .join(' ');

const path = (folder: string) => new URL(folder, import.meta.url).pathname;

export default defineConfig({
  plugins: [
    react(),
    themeStylesheets(),
    {
      name: 'customer-settings',
      enforce: 'pre',
      transform: {
        filter: { id: /\/customers\/halvern\// },
        handler: (code) => ({ code: underOwnName(code), map: null }),
      },
    },
    {
      name: 'page-settings',
      transformIndexHtml: () => (pageSettings ? [{ tag: 'script', children: pageSettings }] : []),
    },
  ],
  resolve: {
    alias: {
      '@': path('src'),
      // One build serves one customer: what others have stays out of it.
      '@customer': path(settingsFolder),
      '@theme': path(`src/themes/${customer}`),
    },
  },
  define: {
    __APP_VERSION__: JSON.stringify(version),
    __APP_CUSTOMER__: JSON.stringify(customer),
  },
  optimizeDeps: { exclude: ['vox-design-system'] },
  build: {
    outDir: 'build',
    target: 'es2022',
    // The theme reads colours from custom properties as they were written.
    cssMinify: false,
    rolldownOptions: {
      treeshake: {
        moduleSideEffects: (id) => !/node_modules\/@ionic\/(core|react)\/.*\.js$/.test(id),
      },
    },
  },
  server: { port: Number(process.env.APP_PORT) || 5173 },
});

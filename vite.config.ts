import { readFileSync } from 'node:fs';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';

const { version } = JSON.parse(readFileSync('package.json', 'utf8')) as { version: string };
const { APP_CUSTOMER = 'halvern', APP_ENVIRONMENT, APP_LANGUAGES } = process.env;

/** Settings that the host page hands to the app. */
const pageSettings = Object.entries({ APP_ENVIRONMENT, APP_LANGUAGES })
  .filter(([, value]) => value)
  .map(([name, value]) => `window.${name} = ${JSON.stringify(value)};`)
  .join(' ');

export default defineConfig({
  plugins: [
    react(),
    {
      name: 'page-settings',
      transformIndexHtml: () => (pageSettings ? [{ tag: 'script', children: pageSettings }] : []),
    },
  ],
  resolve: { alias: { '@': new URL('./src', import.meta.url).pathname } },
  define: {
    __APP_VERSION__: JSON.stringify(version),
    __APP_CUSTOMER__: JSON.stringify(APP_CUSTOMER),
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

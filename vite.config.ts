import { copyFileSync, existsSync, readFileSync } from 'node:fs';
import react from '@vitejs/plugin-react';
import { defineConfig, type HtmlTagDescriptor, type Plugin } from 'vite';
import { unusedParts } from './scripts/unusedParts.ts';

const { version } = JSON.parse(readFileSync('package.json', 'utf8')) as { version: string };
const { APP_ENVIRONMENT, APP_LANGUAGES, APP_FORMAL, APP_ICON_FONTS } = process.env;

const customer = process.env.APP_CUSTOMER || 'halvern';
const shellSettings = `customers/${customer}/capacitor.config.json`;
if (!existsSync(shellSettings)) throw new Error(`There is no customer "${customer}": ${shellSettings}`);

/** Settings that the host page hands to the app. */
const pageSettings = Object.entries({
  APP_ENVIRONMENT,
  APP_LANGUAGES,
  APP_FORMAL: APP_FORMAL && APP_FORMAL !== 'false',
})
  .filter(([, value]) => value !== undefined && value !== '')
  .map(([name, value]) => `window.${name} = ${JSON.stringify(value)};`)
  .join(' ');

/** Fonts behind the icon classes in the portal's own markup. The app does not wait for them. */
const iconFonts = (APP_ICON_FONTS ?? '').split(/\s+/).filter(Boolean);

const hostPage: Plugin = {
  name: 'host-page',
  transformIndexHtml: () => [
    ...(pageSettings ? [{ tag: 'script', children: pageSettings }] : []),
    ...iconFonts.map(
      (href): HtmlTagDescriptor => ({
        tag: 'link',
        attrs: { rel: 'stylesheet', href, media: 'print', onload: "this.media='all'" },
      }),
    ),
  ],
};

/** The native shell's tools read its settings where they run: beside the folder with the web app. */
const nativeShell: Plugin = {
  name: 'native-shell',
  writeBundle: () => copyFileSync(shellSettings, 'capacitor.config.json'),
};

/** Small files that are needed together travel together: each request costs a phone more than its bytes. */
const chunks = [
  { name: 'app', tags: ['$initial' as const] },
  {
    debugName: 'settings of a customer',
    name: (id: string) => /\/customers\/([\w-]+)\//.exec(id)?.[1],
  },
  {
    debugName: 'texts of a language',
    name: (id: string) => /\/translations\/resources\/(\w+)\/(?!portalLocal)/.exec(id)?.[1],
  },
  { name: 'elements', test: /\/design-system\/dist\/esm\//, minShareCount: 8 },
  {
    name: 'kit',
    test: /\/shell\/(kit\/(?!TextField|RadioGroup|PinCode)|content\/(DynamicContent|elements|refresh))|\/markup\/|\/dompurify\//,
  },
];

export default defineConfig({
  plugins: [react(), hostPage, unusedParts, nativeShell],
  resolve: { alias: { '@': new URL('./src', import.meta.url).pathname } },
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
      output: { codeSplitting: { groups: chunks } },
      treeshake: {
        moduleSideEffects: (id) => !/node_modules\/@ionic\/(core|react)\/.*\.js$/.test(id),
      },
    },
  },
  server: { port: Number(process.env.APP_PORT) || 5173 },
});

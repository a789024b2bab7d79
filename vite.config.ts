import { readFileSync } from 'node:fs';
import react from '@vitejs/plugin-react';
import { build as bundle } from 'esbuild';
import { defineConfig, type HtmlTagDescriptor, type Plugin, type ResolvedConfig } from 'vite';
import { appFiles } from './scripts/appFiles.ts';
import { customer, look, settings } from './scripts/customer.ts';
import { missingHosts } from './scripts/missingHosts.ts';
import { oldestBrowsers } from './scripts/oldestBrowsers.ts';
import { unusedParts } from './scripts/unusedParts.ts';
import { ownTokensOnly, themeStylesheets } from './src/themes/base/stylesheetPlugin.ts';

const { version } = JSON.parse(readFileSync('package.json', 'utf8')) as { version: string };
const { APP_ENVIRONMENT, APP_LANGUAGES, APP_FORMAL } = process.env;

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
const iconFonts = ({ env }: ResolvedConfig): string[] =>
  (env.VITE_ICON_FONTS ?? '').split(/\s+/).filter(Boolean);

/** The script that works before the app's own files are there. It shows everybody the settings that it reads. */
const hostScript = async ({ command, define, env }: ResolvedConfig) => {
  if (command !== 'build') return '';
  const { outputFiles } = await bundle({
    entryPoints: ['src/root/hostPage.ts'],
    bundle: true,
    minify: true,
    write: false,
    target: oldestBrowsers,
    define: {
      ...define,
      'import.meta.env': '{}',
      ...Object.fromEntries(
        Object.entries(env).map(([name, value]) => [`import.meta.env.${name}`, JSON.stringify(value)]),
      ),
    },
  });
  return outputFiles[0]!.text;
};

let resolved: ResolvedConfig;
const hostPage: Plugin = {
  name: 'host-page',
  configResolved: (config) => {
    resolved = config;
  },
  transformIndexHtml: {
    // Before the stylesheets, which scripts behind them would wait for.
    order: 'pre',
    handler: async () => [
      { tag: 'script', children: pageSettings + (await hostScript(resolved)), injectTo: 'head' },
      ...iconFonts(resolved).map(
        (href): HtmlTagDescriptor => ({
          tag: 'link',
          attrs: { rel: 'stylesheet', href, media: 'print', onload: "this.media='all'" },
          injectTo: 'head',
        }),
      ),
    ],
  },
};

/** Small files that are needed together travel together: each request costs a phone more than its bytes. */
const chunks = [
  // Apart, the browser reads them side by side; and they stay in its cache when only the app changes.
  { name: 'react', test: /node_modules\/(react|react-dom|scheduler)\// },
  // Libraries ask once for parts of their own: these come with the rest, so that they can't get lost.
  { name: 'frames', test: /\/@ionic\/.*\.js$/ },
  { name: 'plugins', test: /\/@capacitor\// },
  { name: 'libraries', test: /node_modules|design-system/, tags: ['$initial' as const] },
  { name: 'app', tags: ['$initial' as const] },
  { name: 'customer', test: new RegExp(`/customers/|/src/themes/(${customer}|base)/`) },
  {
    debugName: 'texts of a language',
    name: (id: string) => /\/translations\/resources\/(\w+)\/(?!portalLocal)/.exec(id)?.[1],
  },
  // The first page's own, what tells of a lost network, and what most of the others share.
  { name: 'elements', test: /\/design-system\/dist\/esm\/vox-(alert|backdrop|button|config)\.entry/ },
  { name: 'elements', test: /\/design-system\/dist\/esm\//, minShareCount: 8 },
];

const path = (folder: string) => new URL(folder, import.meta.url).pathname;

export default defineConfig({
  // Hosts and keys belong to a customer: no other one's app may ask them.
  envDir: path(`customers/${customer}`),
  plugins: [react(), themeStylesheets(), ownTokensOnly(), hostPage, appFiles, missingHosts, unusedParts()],
  resolve: {
    alias: {
      '@': path('src'),
      // One build serves one customer: what others have stays out of it.
      '@customer': path(`customers/${customer}`),
      '@theme': path(`src/themes/${customer}`),
    },
  },
  define: {
    __APP_VERSION__: JSON.stringify(version),
    __APP_CUSTOMER__: JSON.stringify(customer),
    __APP_FONTS__: JSON.stringify(look.fonts.families),
    __APP_SETTINGS__: JSON.stringify(settings),
  },
  optimizeDeps: { exclude: ['vox-design-system'] },
  build: {
    outDir: 'build',
    target: oldestBrowsers,
    // The host page names what the start needs. On a phone the rest is at hand: longer lists would only weigh on it.
    modulePreload: {
      resolveDependencies: (_file, files, { hostType }) =>
        hostType === 'html' ? files : files.filter((file) => file.endsWith('.css')),
    },
    // Leaves colours in custom properties as they were written: the theme reads them.
    cssMinify: 'esbuild',
    rolldownOptions: {
      output: { codeSplitting: { groups: chunks } },
      treeshake: {
        moduleSideEffects: (id) => !/node_modules\/@ionic\/(core|react)\/.*\.js$/.test(id),
      },
    },
  },
  server: { port: Number(process.env.APP_PORT) || 5173 },
});

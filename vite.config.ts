import { existsSync, readFileSync } from 'node:fs';
import react from '@vitejs/plugin-react';
import { build as bundle } from 'esbuild';
import { defineConfig, type Plugin, type ResolvedConfig } from 'vite';
import { appFiles } from './scripts/appFiles.ts';
import { customer, look, settings } from './scripts/customer.ts';
import { missingHosts } from './scripts/missingHosts.ts';
import { oldestBrowsers } from './scripts/oldestBrowsers.ts';
import { unusedParts } from './scripts/unusedParts.ts';
import { ownTokensOnly, themeStylesheets } from './src/themes/base/stylesheetPlugin.ts';

const { version } = JSON.parse(readFileSync('package.json', 'utf8')) as { version: string };
const { APP_ENVIRONMENT, APP_LANGUAGES, APP_FORMAL } = process.env;

/** What the host page hands to the app, and to the script of its own that works before the app's files are there. */
const pageSettings = ({ env }: ResolvedConfig) => ({
  APP_ENVIRONMENT: APP_ENVIRONMENT || undefined,
  APP_LANGUAGES: APP_LANGUAGES || undefined,
  APP_FORMAL: APP_FORMAL ? APP_FORMAL !== 'false' : undefined,
  __APP_VERSION__: version,
  __APP_CUSTOMER__: customer,
  // Everybody can see them: of the hosts, the portal's only.
  ...Object.fromEntries(
    Object.entries(env).filter(([name]) =>
      /^VITE_(ACCEPTANCE_PORTAL|PRODUCTION_PORTAL|STAND_IN_PORT)$/.test(name),
    ),
  ),
});

/**
 * Stands in the page itself: it is there when files are not. Its settings stand beside it, so that the text stays the
 * same for each customer and version: servers name its hash in their policy.
 */
const hostScript = async (command: ResolvedConfig['command']) => {
  const takeSettings = 'Object.assign(window, JSON.parse(document.currentScript.dataset.settings));';
  if (command !== 'build') return takeSettings;
  const { outputFiles } = await bundle({
    entryPoints: ['src/root/hostPage.ts'],
    bundle: true,
    // Shorter names would change with code that the script leaves out.
    minifyWhitespace: true,
    minifySyntax: true,
    write: false,
    target: oldestBrowsers,
    define: { 'import.meta.env': 'window' },
    banner: { js: takeSettings },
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
      {
        tag: 'script',
        attrs: { 'data-settings': JSON.stringify(pageSettings(resolved)) },
        children: await hostScript(resolved.command),
        injectTo: 'head',
      },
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
      // A look is enough for a theme.
      ...(!existsSync(`src/themes/${customer}/customerTheme.ts`) && {
        '@theme/customerTheme': path('src/themes/base/lookOnly'),
      }),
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
      output: {
        codeSplitting: { groups: chunks },
        // Many servers have no type for ".mjs", and browsers run no script without one.
        assetFileNames: ({ names: [name] }) =>
          `assets/[name]-[hash]${name?.endsWith('.mjs') ? '.js' : '[extname]'}`,
      },
      treeshake: {
        moduleSideEffects: (id) => !/node_modules\/@ionic\/(core|react)\/.*\.js$/.test(id),
      },
    },
  },
  server: { port: Number(process.env.APP_PORT) || 5173 },
});

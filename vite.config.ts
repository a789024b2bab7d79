import { copyFileSync, existsSync, readFileSync } from 'node:fs';
import react from '@vitejs/plugin-react';
import { defineConfig, type HtmlTagDescriptor, type Plugin } from 'vite';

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

/**
 * The page framework makes a component of each of its elements. The bundler takes that for an effect and keeps them
 * all, with their icons, unless it is told otherwise.
 */
const unusedElements: Plugin = {
  name: 'unused-elements',
  apply: 'build',
  transform: {
    filter: { id: /@ionic\/react\/dist\/index\.js$/ },
    handler: (code) => {
      const marked = code
        .replace(/^(const \w+ = )(create\w+|React\.memo)\(/gm, '$1/*@__PURE__*/ $2(')
        .replace(/ extends React\./g, ' extends Base');
      return {
        code: `const BaseComponent = React.Component, BasePureComponent = React.PureComponent; ${marked}`,
        map: null,
      };
    },
  },
};

/** The native shell's tools read its settings where they run: beside the folder with the web app. */
const nativeShell: Plugin = {
  name: 'native-shell',
  writeBundle: () => copyFileSync(shellSettings, 'capacitor.config.json'),
};

export default defineConfig({
  plugins: [react(), hostPage, unusedElements, nativeShell],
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
      treeshake: {
        moduleSideEffects: (id) => !/node_modules\/@ionic\/(core|react)\/.*\.js$/.test(id),
      },
    },
  },
  server: { port: Number(process.env.APP_PORT) || 5173 },
});

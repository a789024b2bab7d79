import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { Config } from '@stencil/core';
import { sass } from '@stencil/sass';
import { transform } from 'esbuild';
import { oldestBrowsers } from '../scripts/oldestBrowsers';

/** Elements that are needed together travel in one file; every other element has a file of its own. */
const sharedBundles = [
  ['vox-input-search', 'vox-badge'],
  ['vox-context-menu', 'vox-drawer'],
  ['vox-form-error', 'vox-form-label'],
  ['vox-input-text', 'vox-input-counter', 'vox-input-content-container'],
  ['vox-tooltip', 'vox-spinner'],
];

const elements = readdirSync(join(__dirname, 'src/elements'), { recursive: true, encoding: 'utf8' })
  .filter((file) => /vox-[a-z-]+\.tsx$/.test(file))
  .map((file) => basename(file, '.tsx'));

const registryBundles = [
  ...sharedBundles.map((tags) => tags.filter((tag) => elements.includes(tag))),
  ...elements.filter((tag) => !sharedBundles.flat().includes(tag)).map((tag) => [tag]),
]
  .filter((tags) => tags.length > 0)
  .map((components) => ({ components }));

/** Adds the prefixes that they need, as the app's own build does. */
const stylesForOldestBrowsers = {
  name: 'styles-for-oldest-browsers',
  pluginType: 'css',
  transform: async (code: string) => (await transform(code, { loader: 'css', target: oldestBrowsers })).code,
};

const loadOnce = 'var loadModule = (cmpMeta, hostRef, hmrVersionId) => {';
const loadInsistingly = `
const awaitedBundles = {};
var loadModule = (cmpMeta, hostRef) => {
  const bundleId = cmpMeta.$lazyBundleId$;
  const load = () => loadOnce(cmpMeta, hostRef);
  return cmpModules.has(bundleId) ? load() : (awaitedBundles[bundleId] ??= untilLoaded(load)).then(load);
};
var loadOnce = (cmpMeta, hostRef, hmrVersionId) => {
  const consoleError = (error) => { throw error; };`;

let isInsisting = false;
/** Stencil's runtime only notes that a file got lost, and gives up: a form would go out without its fields. */
const insistOnElements = {
  name: 'insist-on-elements',
  transform(code: string) {
    if (!code.includes(loadOnce)) return;
    isInsisting = true;
    const helper = JSON.stringify(join(__dirname, 'src/helpers/untilLoaded'));
    return {
      code: `import { untilLoaded } from ${helper};\n${code.replace(loadOnce, loadInsistingly)}`,
      map: null,
    };
  },
  buildEnd(this: { error: (message: string) => never }) {
    if (!isInsisting) this.error(`The runtime has no "${loadOnce}" any more`);
  },
};

export const config: Config = {
  namespace: 'vox-design-system',
  globalStyle: 'src/styles/global.scss',
  outputTargets: [{ type: 'dist', esmLoaderPath: '../loader' }],
  bundles: registryBundles,
  plugins: [sass(), stylesForOldestBrowsers, insistOnElements],
  // Libraries as modules, of which only the used parts are built in.
  nodeResolve: { exportConditions: ['default', 'module', 'import'] },
  // A class on the host would be wiped by the class that a page gives the element.
  hydratedFlag: { selector: 'attribute' },
  // One element wraps the whole app: the page must not stay blank when a file fails to load.
  invisiblePrehydration: false,
  extras: {
    enableImportInjection: true,
    addGlobalStyleToComponents: false,
    experimentalSlotFixes: true,
  },
};

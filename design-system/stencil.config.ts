import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { Config } from '@stencil/core';
import { sass } from '@stencil/sass';

/** Elements that are always needed together travel in one file; every other element has a file of its own. */
const sharedBundles: string[][] = [];

const elements = new Set(
  readdirSync(join(__dirname, 'src/elements'), { recursive: true, encoding: 'utf8' })
    .filter((file) => /vox-[a-z-]+\.tsx$/.test(file))
    .map((file) => basename(file, '.tsx')),
);

export const config: Config = {
  namespace: 'vox-design-system',
  globalStyle: 'src/styles/global.scss',
  outputTargets: [{ type: 'dist', esmLoaderPath: '../loader' }],
  bundles: sharedBundles
    .map((tags) => ({ components: tags.filter((tag) => elements.has(tag)) }))
    .filter(({ components }) => components.length > 0),
  plugins: [sass()],
  hydratedFlag: { selector: 'attribute' },
  invisiblePrehydration: false,
  extras: {
    enableImportInjection: true,
    addGlobalStyleToComponents: false,
    experimentalSlotFixes: true,
  },
};

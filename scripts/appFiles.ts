import { existsSync } from 'node:fs';
import type { ReactNode } from 'react';
import type { Plugin } from 'vite';
import type { BaseConfig } from '../src/app/config/config';
import { customer, load, settings } from './customer.ts';

/** Tells a phone how the app stands on its home screen when it was put there from the browser. */
export const manifest = ({ appName, customerName, statusbar }: BaseConfig) => ({
  name: appName,
  short_name: customerName,
  lang: 'nl',
  start_url: '/',
  display: 'standalone',
  background_color: statusbar.backgroundColor,
  theme_color: statusbar.backgroundColor,
  icons: [{ src: '/favicon.svg', sizes: 'any', type: 'image/svg+xml' }],
});

/** The customer's mark, else the first letter of its name. */
const icon = async ({ customerName, statusbar }: BaseConfig) => {
  const { iconFile, letterIcon } = await load<typeof import('../src/themes/base/iconFile')>(
    'src/themes/base/iconFile.tsx',
  );
  const pictures = `src/themes/${customer}/sprites.tsx`;
  const { icon } = existsSync(pictures) ? await load<{ icon?: ReactNode }>(pictures) : {};
  const text = statusbar.style === 'DARK' ? '#ffffff' : '#000000';
  return iconFile(icon ?? letterIcon(customerName, statusbar.backgroundColor, text));
};

const files: Record<string, () => string | Promise<string>> = {
  'manifest.json': () => JSON.stringify(manifest(settings)),
  'favicon.svg': () => icon(settings),
};

/** Makes the files beside the host page that bear the customer's name and colours. */
export const appFiles: Plugin = {
  name: 'app-files',
  configureServer({ middlewares }) {
    for (const [name, write] of Object.entries(files)) {
      middlewares.use(`/${name}`, async (_, response) => {
        response.setHeader('Content-Type', name.endsWith('.svg') ? 'image/svg+xml' : 'application/json');
        response.end(await write());
      });
    }
  },
  async generateBundle() {
    for (const [fileName, write] of Object.entries(files)) {
      this.emitFile({ type: 'asset', fileName, source: await write() });
    }
  },
};

import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { runnerImport } from 'vite';
import type { BaseConfig } from '../src/app/config/config';
import type { Look } from '../src/themes/base/lookForm';

/** Whom the app is built for. */
export const customer = process.env.APP_CUSTOMER || 'halvern';
if (!existsSync(`src/themes/${customer}`))
  throw new Error(`There is no customer "${customer}" in src/themes`);

/** Runs a module of the app while it is built. */
export const load = async <Module>(file: string) => (await runnerImport<Module>(resolve(file))).module;

const { defaultSettings } = await load<typeof import('../customers/defaultSettings')>(
  'customers/defaultSettings.ts',
);
export const { look } = await load<{ look: Look }>(`src/themes/${customer}/look.ts`);
const ownFile = `customers/${customer}/baseConfig.ts`;
const own = existsSync(ownFile) && (await load<{ baseConfig: Partial<BaseConfig> }>(ownFile)).baseConfig;

export const settings: BaseConfig = { ...defaultSettings(customer, look), ...own };

import { existsSync } from 'node:fs';

/** Whom the app is built for. */
export const customer = process.env.APP_CUSTOMER || 'halvern';
if (!existsSync(`src/themes/${customer}`))
  throw new Error(`There is no customer "${customer}" in src/themes`);

const hasSettings = existsSync(`customers/${customer}`);

/** A customer without settings yet is lent halvern's, with its own name in them. */
export const settingsFolder = `customers/${hasSettings ? customer : 'halvern'}`;

export const underOwnName = (settings: string) =>
  hasSettings
    ? settings
    : settings
        .replaceAll('halvern', customer)
        .replaceAll('Halvern', customer.charAt(0).toUpperCase() + customer.slice(1));

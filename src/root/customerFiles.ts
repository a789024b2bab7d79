/*
 * Looks up a customer's bundled files by path. The globs are eager, so the modules are loaded
 * before the first lookup, and the exported functions share one search that throws when customer
 * or file doesn't fit.
 */
import type { CustomerEnvironment } from '@/app/config/config';

const environments = import.meta.glob<{ config: CustomerEnvironment }>('@customer/environments/*/config.ts', {
  eager: true,
});
const shells = import.meta.glob<{ appId: string; appName: string }>('@customer/capacitor.config.json', {
  eager: true,
});
const firebaseFiles = import.meta.glob<{ default: unknown }>(
  '@customer/environments/*/google/google-services.json',
  { eager: true },
);

/** Only files that the build holds are reachable: the names come from the page. */
const find = <File>(files: Record<string, File>, customer: string, file: string): File => {
  // The path is matched by its end and says nothing of the customer; the comparison with
  // __APP_CUSTOMER__ covers that.
  const path = Object.keys(files).find((name) => name.endsWith(`/${file}`));
  if (customer !== __APP_CUSTOMER__ || !path) {
    throw new Error(`The build holds no /customers/${customer}/${file}`);
  }
  // The path is one of this object's own keys, so the entry exists.
  return files[path]!;
};

export const findEnvironment = (customer: string, environment: string) =>
  find(environments, customer, `environments/${environment}/config.ts`).config;

export const findShellSettings = (customer: string) => find(shells, customer, 'capacitor.config.json');

export const findFirebaseFile = (customer: string, environment: string) =>
  find(firebaseFiles, customer, `environments/${environment}/google/google-services.json`).default;

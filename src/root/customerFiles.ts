import type { CustomerEnvironment } from '@/app/config/config';

const environments = import.meta.glob<{ config: CustomerEnvironment }>('@customer/environments/*/config.ts');
const shells = import.meta.glob<{ appId: string; appName: string }>('@customer/capacitor.config.json');
const firebaseFiles = import.meta.glob<{ default: unknown }>(
  '@customer/environments/*/google/google-services.json',
);

/** Only files that the build holds are reachable: the names come from the page. */
const load = <File>(
  files: Record<string, () => Promise<File>>,
  customer: string,
  file: string,
): Promise<File> => {
  const path = Object.keys(files).find((name) => name.endsWith(`/${file}`));
  if (customer !== __APP_CUSTOMER__ || !path) {
    throw new Error(`The build holds no /customers/${customer}/${file}`);
  }
  return files[path]!();
};

export const loadEnvironment = async (customer: string, environment: string) =>
  (await load(environments, customer, `environments/${environment}/config.ts`)).config;

export const loadShellSettings = (customer: string) => load(shells, customer, 'capacitor.config.json');

export const loadFirebaseFile = async (customer: string, environment: string) =>
  (await load(firebaseFiles, customer, `environments/${environment}/google/google-services.json`)).default;

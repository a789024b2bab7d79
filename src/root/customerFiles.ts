import type { CustomerEnvironment } from '@/app/config/config';

const environments = import.meta.glob<{ config: CustomerEnvironment }>(
  '/customers/*/environments/*/config.ts',
);
const shells = import.meta.glob<{ appId: string; appName: string }>('/customers/*/capacitor.config.json');
const firebaseFiles = import.meta.glob<{ default: unknown }>(
  '/customers/*/environments/*/google/google-services.json',
);

/** Only files that the build holds are reachable: the names come from the page. */
const load = <File>(files: Record<string, () => Promise<File>>, path: string): Promise<File> => {
  const file = Object.hasOwn(files, path) ? files[path] : undefined;
  if (!file) throw new Error(`The build holds no ${path}`);
  return file();
};

export const loadEnvironment = async (customer: string, environment: string) =>
  (await load(environments, `/customers/${customer}/environments/${environment}/config.ts`)).config;

export const loadShellSettings = (customer: string) =>
  load(shells, `/customers/${customer}/capacitor.config.json`);

export const loadFirebaseFile = async (customer: string, environment: string) =>
  (
    await load(
      firebaseFiles,
      `/customers/${customer}/environments/${environment}/google/google-services.json`,
    )
  ).default;

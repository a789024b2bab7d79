/*
 * Builds the configuration of one customer and environment from what was bundled: the
 * environment's function is called with the app settings, and names, version and Firebase settings
 * are laid over its result.
 */
import type { EnvironmentConfig } from '@/app/config/config';
import { environments } from '../../customers/environments';
import { placeholderProject } from '../../customers/placeholderProject';

const firebaseFiles = import.meta.glob<unknown>('@customer/environments/*/google/google-services.json', {
  eager: true,
  import: 'default',
});

/** The names come from the page: only what the build holds is reachable. */
export const customerConfig = (customer: string, environment: string): EnvironmentConfig => {
  // Object.hasOwn keeps inherited names out: 'constructor' would otherwise find a function on the
  // prototype.
  const complete = Object.hasOwn(environments, environment) && environments[environment];
  if (customer !== __APP_CUSTOMER__ || !complete) {
    throw new Error(`The build holds no environment "${environment}" of customer "${customer}"`);
  }
  // The slashes make the name match whole: 'test' does not find '/acctest/google/'.
  const firebaseFile = Object.keys(firebaseFiles).find((file) => file.includes(`/${environment}/google/`));
  return {
    ...complete(__APP_SETTINGS__),
    appType: 'qy-app',
    customer,
    environment,
    version: __APP_VERSION__,
    googleConfig: firebaseFile
      ? firebaseFiles[firebaseFile]
      : placeholderProject(customer, environment, __APP_SETTINGS__.appId),
  };
};

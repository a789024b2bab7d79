/*
 * Warns during a build about hosts that have no address in the environment. Only production and
 * acceptance are looked at, each with variables of its own, such as VITE_ACCEPTANCE_SEARCH; an
 * empty value counts as missing.
 */
import type { Plugin } from 'vite';
import { customer } from './customer.ts';

/** A build without its hosts runs, but asks those of example.org. */
export const missingHosts: Plugin = {
  name: 'missing-hosts',
  apply: 'build',
  configResolved({ env, logger }) {
    const environment = (process.env.APP_ENVIRONMENT || 'production').toUpperCase();
    if (environment !== 'PRODUCTION' && environment !== 'ACCEPTANCE') return;
    const missing = ['PORTAL', 'HOUSING', 'SEARCH', 'PUSH']
      .map((host) => `VITE_${environment}_${host}`)
      .filter((name) => !env[name]);
    if (missing.length)
      logger.warn(
        `Not set in customers/${customer}/.env, so the app will ask example.org: ${missing.join(', ')}`,
      );
  },
};

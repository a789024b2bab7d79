import { type Env, Hono } from 'hono';
import { type Locatie, locaties } from './data/places';
import { createRecords, type Records } from './data/records';
import { enlargeLocaties } from './data/region';
import { createTokens, type Tokens } from './tokens';

/** Full origins, without a trailing slash. */
export interface Addresses {
  app: string;
  portal: string;
  housing: string;
  search: string;
  push: string;
  assets: string;
  elsewhere: string;
}

/** All that the services share. `records` is replaced by a reset: read it anew on each request. */
export interface World {
  readonly addresses: Addresses;
  readonly tokens: Tokens;
  readonly records: Records;
  readonly locaties: Locatie[];
  reset(): void;
}

export const addressesAt = (port: number): Addresses => {
  const at = (host: string) => `http://${host}localhost:${port}`;
  return {
    app: at(''),
    portal: at('portal-test.'),
    housing: at('housing.'),
    search: at('search.'),
    push: at('push.'),
    assets: at('assets.'),
    elsewhere: at('elsewhere.'),
  };
};

export const createWorld = (port: number, regionSize = 1): World => {
  const addresses = addressesAt(port);
  let records = createRecords(addresses, regionSize);
  return {
    addresses,
    tokens: createTokens(addresses.portal, () => records.settings.get('tokens')!.accessLifetime),
    locaties: enlargeLocaties(locaties, regionSize),
    get records() {
      return records;
    },
    reset() {
      records = createRecords(addresses, regionSize);
    },
  };
};

/** The app's configuration ends the addresses of the back ends in "/api"; by hand one may leave that out. */
export const atEitherAddress = <E extends Env>(service: Hono<E>) =>
  new Hono().route('/api/v1', service).route('/v1', service);

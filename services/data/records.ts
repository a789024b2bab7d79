import type { Addresses } from '../world';

export interface Settings {
  /** Life of an access token in seconds. */
  accessLifetime: number;
}

/** Everything the back ends remember, by name and id. */
export interface Records {
  settings: Map<string, Settings>;
}

export const createRecords = (_addresses: Addresses): Records => ({
  settings: new Map([['tokens', { accessLifetime: 3600 }]]),
});

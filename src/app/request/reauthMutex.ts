import { Mutex } from 'async-mutex';

/** Held while tokens are refreshed: one refresh at a time in the whole app, the account kits' included. */
export const REAUTH_MUTEX = new Mutex();

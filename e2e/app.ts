import { readFileSync } from 'node:fs';
import { test as base, expect } from '@playwright/test';
import { createStandIn, type StandIn } from '../services/server';

interface Fixtures {
  /** The services that the app runs against, for this worker only; fresh for each test. */
  services: StandIn;
  /** Errors that the app wrote to the console. A test that expects some empties the list. */
  consoleErrors: string[];
}

interface WorkerFixtures {
  standIn: StandIn;
}

/** Makes a service fail, wait or change; see `services/control.ts`. */
export const control = ({ port }: StandIn, action: 'fault' | 'patch' | 'reset', settings: object = {}) =>
  fetch(`http://127.0.0.1:${port}/__standin/${action}`, { method: 'POST', body: JSON.stringify(settings) });

/** The policy that customers' servers send, with the hosts of the stand-ins. */
const policy = /^default-src.*/m
  .exec(readFileSync('README.md', 'utf8'))![0]
  .replace(/https:(\/\/[^\s;]+)?/g, (_, host) => (host ? 'http://*.localhost:*' : 'http:'));

/** Tests of the built app, each with services of its own. */
export const test = base.extend<Fixtures, WorkerFixtures>({
  standIn: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures it needs from the pattern
    async ({}, use) => {
      const standIn = await createStandIn({ appFolder: 'build', policy });
      await use(standIn);
      await standIn.close();
    },
    { scope: 'worker' },
  ],
  services: async ({ standIn }, use) => {
    await control(standIn, 'reset');
    await use(standIn);
  },
  baseURL: async ({ services }, use) => use(services.addresses.app),
  consoleErrors: [
    async ({ page }, use) => {
      const errors: string[] = [];
      page.on('console', (message) => {
        if (message.type() === 'error') errors.push(message.text());
      });
      page.on('pageerror', (error) => errors.push(String(error)));
      await use(errors);
      expect(errors, 'errors in the console').toEqual([]);
    },
    { auto: true },
  ],
});

export { expect };

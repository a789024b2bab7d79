/*
 * Runs chooseTransition over a small route table, with '/offers' and '/profile' as the footer menu
 * routes, and checks which transition a direction and a pair of paths give.
 */
import { expect, test } from 'vitest';
import type { RouteTable } from './routeTable';
import { chooseTransition } from './transitions';

const routes: RouteTable = {
  '/offers': { exact: true },
  '/profile': { exact: true },
  '/offers/filters': { exact: true, routeTransition: 'overlay' },
  '/offers/:id(\\d+)': { exact: true, routeTransition: 'horizontal' },
  '/content/:id': { exact: true },
};

// Back from '/profile' gives undefined though the way there fades: the fade comes from the footer
// menu rule, which holds only forward.
test.each([
  ['forward', '/offers', '/offers/filters', 'overlay'],
  ['back', '/offers/filters', '/offers', 'overlay'],
  ['forward', '/offers', '/offers/1', 'horizontal'],
  ['forward', '/offers', '/profile', 'fade'],
  ['back', '/profile', '/offers', undefined],
  ['forward', '/offers', '/content/3', 'horizontal'],
  ['forward', '/offers', '/nowhere', undefined],
  [undefined, '/offers', '/offers/filters', undefined],
] as const)('%s from %s to %s: %s', (direction, from, to, transition) => {
  expect(chooseTransition({ direction, from, to }, routes, ['/offers', '/profile'])).toBe(transition);
});

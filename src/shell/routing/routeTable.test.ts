/*
 * Checks how a path pattern matches an address and which entry of a route table wins when several
 * would match.
 */
import { expect, test } from 'vitest';
import { findRoute, matchPath, type RouteTable } from './routeTable';

// Without `exact` a match must still end at a slash or the path's end, so `/offers` takes
// `/offers/12` but not `/offersearch`. A broken escape such as `%E0%A4%A` comes back undecoded.
test.each([
  ['/offers/12', '/offers/:id(\\d+)', { exact: true }, { id: '12' }],
  ['/offers/abc', '/offers/:id(\\d+)', { exact: true }, undefined],
  ['/offers/sorting', '/offers/sorting/:sortingType?', { exact: true }, { sortingType: undefined }],
  ['/offers/sorting/object', '/offers/sorting/:sortingType?', { exact: true }, { sortingType: 'object' }],
  ['/offers/sorting/object/x', '/offers/sorting/:sortingType?', { exact: true }, undefined],
  ['/project/7/map', '/:type/:id/map', { exact: true }, { type: 'project', id: '7' }],
  ['/offers/', '/offers', { exact: true }, {}],
  ['/offers/', '/offers', { exact: true, strict: true }, undefined],
  ['/offers/12', '/offers', {}, {}],
  ['/offersearch', '/offers', {}, undefined],
  ['/content/a%20b', '/content/:id', { exact: true }, { id: 'a b' }],
  ['/content/%E0%A4%A', '/content/:id', { exact: true }, { id: '%E0%A4%A' }],
])('%s against %s %o', (pathname, pattern, options, params) => {
  // No match gives `undefined`, which differs from the `{}` of a match without parameters.
  expect(matchPath(pathname, pattern, options)?.params).toEqual(params);
});

test('the first pattern that matches counts', () => {
  // `/offers/:id` would take `filters` as an id too, so it has to come later.
  const routes: RouteTable = {
    '/': { exact: true },
    '/offers/filters': { exact: true, routeTransition: 'overlay' },
    '/offers/:id': { exact: true },
  };
  expect(findRoute(routes, '/offers/filters')?.match.path).toBe('/offers/filters');
  expect(findRoute(routes, '/offers/1')?.match.path).toBe('/offers/:id');
  // Only `exact` keeps `/` from matching this path.
  expect(findRoute(routes, '/elsewhere')).toBeUndefined();
});

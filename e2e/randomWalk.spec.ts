/*
 * Spreads seeded walks over tests that sign in once each, then do their walks one after another in
 * the same page.
 */
import { test } from './app';
import { walk } from './randomWalk';
import { signIn } from './signIn';

const paths = [
  '/offers',
  '/track-reactions',
  '/app/contact',
  '/profile',
  '/more-menu',
  '/offers/filters',
  '/offers/sorting/object',
  '/offers/filtered-out-offers',
  '/reactions/search',
];

/** Milliseconds between two steps. */
const paces = { calm: [400, 700], quick: [0, 16, 60, 150] };

for (const [pace, gaps] of Object.entries(paces)) {
  const walks = pace === 'quick' ? 150 : 75;
  const share = pace === 'quick' ? 25 : 15;
  // Quick makes six tests of 25 seeds (1 to 25, 26 to 50, up to 150), calm five of 15.
  for (let first = 1; first <= walks; first += share) {
    test(`${pace} walks ${first} to ${first + share - 1} end on their page`, async ({ page }) => {
      test.setTimeout(240_000);
      await signIn(page);
      for (let seed = first; seed < first + share; seed += 1) await walk(page, seed, paths, gaps);
    });
  }
}

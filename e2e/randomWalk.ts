/*
 * Plans a random walk through the history from a seed, carries it out inside the page, and then
 * checks where it ended. The seed fixes both the steps and the pauses, so a failing walk can be
 * planned again from the number in its message.
 */
import { expect, type Page } from '@playwright/test';

type Step = { kind: 'push' | 'replace'; path: string } | { kind: 'go'; delta: number };

/**
 * Gives whole numbers from 0 up to but not including the given bound: the mask keeps the state
 * below 2^31, so the quotient stays under 1.
 */
const createRandom = (seed: number) => {
  let state = (seed * 7919 + 17) & 0x7fffffff;
  return (below: number) => {
    state = (state * 1103515245 + 12345) & 0x7fffffff;
    return Math.floor((state / 0x80000000) * below);
  };
};

/** Steps that never leave the app: the walk keeps count of its place in the history. */
const planWalk = (random: (below: number) => number, paths: readonly string[], length = 8): Step[] => {
  const anyPath = () => paths[random(paths.length)]!;
  const steps: Step[] = [];
  let index = 0;
  // The furthest entry that a step forward can reach. A push drops what lay ahead, so it sets this
  // back to the current index.
  let last = 0;
  while (steps.length < length) {
    const chance = random(100);
    if (chance < 50) {
      steps.push({ kind: 'push', path: anyPath() });
      index += 1;
      last = index;
    } else if (chance < 75 && index > 0) {
      steps.push({ kind: 'go', delta: -1 });
      index -= 1;
    } else if (chance < 82 && index < last) {
      steps.push({ kind: 'go', delta: 1 });
      index += 1;
    } else if (chance < 88 && index > 1) {
      steps.push({ kind: 'go', delta: -2 });
      index -= 2;
    } else {
      // Also catches moves that have no room: a chance of 60 at index 0, with nothing ahead, ends
      // here and not in a step back.
      steps.push({ kind: 'replace', path: anyPath() });
    }
  }
  return steps;
};

/** Walks inside the page, faster than any hand, and counts the moments at which no page was to be seen. */
const take = (page: Page, steps: Step[], pauses: number[]) =>
  page.evaluate(
    async ([walk, gaps]) => {
      const history = window.appHistory!;
      const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
      let blankFrames = 0;
      let isWalking = true;
      const watch = () => {
        // With no page in the outlet at all, every is true as well, so an empty outlet counts as
        // blank.
        const isBlank = [...document.querySelectorAll('ion-router-outlet > .ion-page')].every((frame) => {
          const { display, visibility, opacity } = getComputedStyle(frame);
          return display === 'none' || visibility === 'hidden' || opacity === '0';
        });
        if (isBlank) blankFrames += 1;
        if (isWalking) requestAnimationFrame(watch);
      };
      watch();
      for (const [index, step] of walk.entries()) {
        if (step.kind === 'go') {
          // Listens before going, since the browser goes through the history later; without the
          // wait the next step could overtake this one.
          const arrived = new Promise((resolve) => addEventListener('popstate', resolve, { once: true }));
          history.go(step.delta);
          await arrived;
        } else history[step.kind](step.path);
        const gap = gaps[index]!;
        if (gap) await pause(gap);
      }
      // Frames are still watched during this time, so a page that vanishes after the last step
      // counts too.
      await pause(600);
      isWalking = false;
      return blankFrames;
    },
    [steps, pauses] as const,
  );

/** The pages that the user sees, the one under a finger in the middle, and the one that should be there. */
const look = (page: Page) =>
  page.evaluate(() => {
    const frames = [...document.querySelectorAll<HTMLElement>('ion-router-outlet > .ion-page')];
    const shown = frames.filter((frame) => {
      const { display, visibility, opacity } = getComputedStyle(frame);
      const { x, y, width } = frame.getBoundingClientRect();
      return (
        display !== 'none' && visibility !== 'hidden' && Number(opacity) > 0.99 && !x && y < 100 && width > 0
      );
    });
    const touched = document.elementFromPoint(195, 400)?.closest<HTMLElement>('.ion-page');
    return {
      expected: location.pathname,
      shown: shown.map((frame) => frame.dataset.path),
      touched: touched?.dataset.path,
      isMoving: document.getAnimations().some(({ playState, effect }) => {
        // Only an animation of a page itself counts as moving, not one of something inside it.
        const target = (effect as KeyframeEffect | null)?.target;
        return playState === 'running' && !!target?.matches('.ion-page');
      }),
    };
  });

/** One walk of eight steps; afterwards the right page stands there, alone. */
export const walk = async (page: Page, seed: number, paths: readonly string[], gaps: readonly number[]) => {
  const random = createRandom(seed);
  const steps = planWalk(random, paths);
  const pauses = steps.map(() => gaps[random(gaps.length)]!);
  const story = steps
    .map((step, index) => `${step.kind} ${step.kind === 'go' ? step.delta : step.path} (${pauses[index]})`)
    .join(', ');
  const blankFrames = await take(page, steps, pauses);
  await expect
    .poll(
      async () => {
        const { expected, shown, touched, isMoving } = await look(page);
        return isMoving
          ? 'moving'
          : shown.join() === expected && touched === expected
            ? 'right'
            : { expected, shown, touched };
      },
      { message: `walk ${seed}: ${story}`, timeout: 5000 },
    )
    .toBe('right');
  expect(blankFrames, `frames without a page in walk ${seed}: ${story}`).toBe(0);
};

type Steps = Generator<void, void>;

let waiting: Steps[] = [];
let scheduled: Promise<void> | undefined;

const run = () => {
  let measurements = waiting;
  waiting = [];
  scheduled = undefined;
  while (measurements.length > 0) measurements = measurements.filter((steps) => !steps.next().done);
};

/**
 * Takes measurements that change the page in between side by side: all write, then all read. One after the other,
 * each would have the browser lay out the whole page anew.
 */
export const measureTogether = (steps: Steps) => {
  waiting.push(steps);
  scheduled ??= Promise.resolve().then(run);
  return scheduled;
};

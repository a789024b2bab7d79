/** Reads sizes, and answers what to change for them. */
type Measurement = () => () => void;

const measurements = new WeakMap<Element, Measurement>();

const observer = new ResizeObserver((entries) => {
  const shown = entries.filter(({ contentRect }) => contentRect.height > 0);
  // All read before the first one writes: else each would have the browser lay out the page anew.
  const changes = shown.map(({ target }) => {
    observer.unobserve(target);
    return measurements.get(target)!();
  });
  for (const change of changes) change();
});

/**
 * Measures an element once, after the browser has laid out the page itself and before anything is seen of it; one that
 * is hidden, as soon as it is shown.
 */
export const measureAfterLayout = (element: Element, measurement: Measurement) => {
  measurements.set(element, measurement);
  observer.unobserve(element);
  observer.observe(element);
};

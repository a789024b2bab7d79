const controls = 'a[href], button, input, select, textarea, [contenteditable]:not([contenteditable="false"])';

/** Whether an event comes from a control inside the host, which has a use of its own for clicks and keys. */
export const isFromControl = (event: Event, host: Element) => {
  const path = event.composedPath();
  return path
    .slice(0, path.indexOf(host))
    .some((target) => target instanceof Element && target.matches(controls));
};

/** A name that the page gives to a group itself is heard only where the element has a role. */
export const getGroupRole = (host: Element) =>
  host.hasAttribute('aria-label') || host.hasAttribute('aria-labelledby') ? 'group' : undefined;

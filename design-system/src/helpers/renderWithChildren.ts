import { forceUpdate } from '@stencil/core';

/** Draws an element again when it gets or loses children, as it leaves its empty slots out. Ends with the element. */
export const renderWithChildren = (host: Element) =>
  new MutationObserver(() => forceUpdate(host)).observe(host, { childList: true });

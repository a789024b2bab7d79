import { isInFront } from './windows';

const taken = new WeakSet<Event>();

/** All open overlays hear Escape. It is for the one in front, which may have closed just now. */
export const takeEscape = (event: Event, overlay: HTMLElement) => {
  if (!isInFront(overlay) || taken.has(event)) return false;
  taken.add(event);
  return true;
};

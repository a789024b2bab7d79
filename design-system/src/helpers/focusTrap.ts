import { tabbable } from 'tabbable';
import { bringToFront } from './windows';

const getActiveElement = () => {
  let active = document.activeElement;
  while (active?.shadowRoot?.activeElement) active = active.shadowRoot.activeElement;
  return active;
};

/** Keeps the Tab key among the things that can be focused in an overlay. */
export const keepFocusInside = (event: KeyboardEvent) => {
  // An overlay inside this one has dealt with the key already.
  if (event.key !== 'Tab' || event.defaultPrevented) return;
  const container = event.currentTarget as HTMLElement;
  const stops = tabbable(container, { getShadowRoot: true });
  const first = stops[0];
  const last = stops.at(-1);
  const active = getActiveElement();
  const leaves = event.shiftKey ? active === first || active === container : active === last;
  if (first && last && !leaves) return;
  event.preventDefault();
  (event.shiftKey ? last : first)?.focus();
};

/** Takes the focus into an overlay that opened, away from all else; the answer gives it back. */
export const moveFocusInto = (container: HTMLElement, overlay: Element = container) => {
  const before = getActiveElement();
  const uncover = bringToFront(overlay);
  // What a property opens may be drawn as late as in the first frame, and takes no focus before.
  let frame = requestAnimationFrame(() => {
    frame = requestAnimationFrame(() => {
      if (!container.matches(':focus-within')) container.focus({ preventScroll: true });
    });
  });
  return () => {
    cancelAnimationFrame(frame);
    uncover();
    const active = getActiveElement();
    if (active && active !== document.body && !container.matches(':focus-within')) return;
    if (before instanceof HTMLElement && before.isConnected) before.focus({ preventScroll: true });
  };
};

import { useLayoutEffect } from 'react';
import './heldTaps.css';

let shield: HTMLElement | undefined;

/**
 * What comes up under a finger can be read before it takes a tap, and what closes lets no second tap through:
 * for a moment, all taps land on a shield.
 */
export const holdTaps = () => {
  shield?.remove();
  shield = document.createElement('div');
  shield.className = 'held-taps';
  document.body.append(shield);
};

const areTapsHeld = () => !!shield?.isConnected && getComputedStyle(shield).visibility === 'visible';

/** Holds taps whenever something comes up, changes into something else, or goes. */
export const useHeldTaps = (shown: boolean | number) => {
  useLayoutEffect(() => {
    if (!shown) return;
    holdTaps();
    return holdTaps;
  }, [shown]);
};

/** A second Enter that follows the first without anything between them, or one held down, presses nothing either. */
const guardEnter = () => {
  let isRepeated = false;
  const forget = () => {
    isRepeated = false;
  };
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'Enter') return forget();
    const isBlind = event.repeat || (isRepeated && areTapsHeld());
    isRepeated = true;
    const [target] = event.composedPath();
    if (!isBlind || (target as HTMLElement).matches('textarea, [contenteditable]')) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  };
  window.addEventListener('keydown', onKeyDown, { capture: true });
  for (const use of ['input', 'pointerdown']) window.addEventListener(use, forget, { capture: true });
};

/** For what the whole app has: the keyboard, and the windows of the design system. */
export const guardTaps = () => {
  guardEnter();
  const windows = new MutationObserver((changes) => {
    if (changes.some(({ target }) => (target as Element).matches('vox-modal, vox-drawer'))) holdTaps();
  });
  windows.observe(document.documentElement, { subtree: true, attributeFilter: ['open'] });
};

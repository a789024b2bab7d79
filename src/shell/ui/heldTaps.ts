import './heldTaps.css';

/** In ms: who tapped longer ago isn't tapping any more. */
const TAPPING = 3000;

const shield = document.createElement('div');
shield.className = 'held-taps';

let lastTap = { clientX: 0, clientY: 0, timeStamp: Number.NEGATIVE_INFINITY };

/**
 * A second tap is no answer to what the first one brought or took away: for a moment its place takes none.
 * All around it taps count: the digits of a code, a way back.
 */
export const holdTaps = () => {
  const { clientX, clientY, timeStamp } = lastTap;
  const isTapping = performance.now() - timeStamp < TAPPING;
  shield.style.translate = isTapping ? `${clientX}px ${clientY}px` : '-100vw';
  shield.hidden = false;
  // Put there anew, its time begins again.
  document.body.append(shield);
};

const areTapsHeld = () => shield.isConnected && getComputedStyle(shield).visibility === 'visible';

/** Holds the place for as long as somebody taps on there; who scrolls moves what lies beneath. */
const guardPlace = () => {
  let isHeld = false;
  const letThrough = ({ target }: Event) => {
    isHeld = target === shield;
    if (isHeld) shield.hidden = true;
  };
  const onPointerDown = (event: PointerEvent) => {
    lastTap = event;
    letThrough(event);
  };
  const onPointerUp = () => {
    if (isHeld) holdTaps();
  };
  window.addEventListener('pointerdown', onPointerDown, { capture: true });
  window.addEventListener('pointerup', onPointerUp, { capture: true });
  window.addEventListener('wheel', letThrough, { capture: true, passive: true });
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

/** For what the whole app has: the finger, the keyboard, and the windows of the design system. */
export const guardTaps = () => {
  guardPlace();
  guardEnter();
  const windows = new MutationObserver((changes) => {
    if (changes.some(({ target }) => (target as Element).matches('vox-modal, vox-drawer'))) holdTaps();
  });
  windows.observe(document.documentElement, { subtree: true, attributeFilter: ['open'] });
};

/** How far a body or a panel is on its way. */
export type NavigationTransitionState = 'closed' | 'open' | 'opened' | 'close';

export interface NavigationBodyStateDetail {
  identifier: string;
  /** Told by a body that closes. */
  shouldAnimate?: boolean;
}

export interface NavigationActivationDetail {
  /** What is to open; nothing closes what is open. */
  identifier: string | null;
  isKeyboardActivated?: boolean;
}

export const TRANSITION_TIME = 400;

export const isClosing = (state: NavigationTransitionState) => state === 'closed' || state === 'close';

/** Shows a part before its new looks are drawn: what was not displayed has nothing to move from. */
export const displayAtOnce = (part?: HTMLElement) => {
  if (!part) return;
  part.style.display = 'block';
  part.getBoundingClientRect();
};

/** Open ones; the last lies in front. */
let windows: Element[] = [];

const covered = new Set<Element>();

/** One that holds another is not covered by it, and yet lies behind. */
export const isInFront = (window: Element) =>
  !window.closest('[inert]') && !windows.some((other) => other !== window && window.contains(other));

/** Messages lie in front of all windows, and stay in reach. */
const isMessage = (element: Element) =>
  element.matches('vox-toast-manager, vox-snackbar-manager') ||
  Number(getComputedStyle(element).zIndex) > 3000;

/** Keeps what lies behind the front window from fingers, keyboards and screen readers. Again when it has moved. */
export const coverPage = () => {
  for (const element of covered) element.removeAttribute('inert');
  covered.clear();
  windows = windows.filter(({ isConnected }) => isConnected);
  let part = windows.at(-1);
  while (part && part !== document.body) {
    const parent: ParentNode | null = part.parentNode;
    for (const beside of parent?.children ?? []) {
      if (beside === part || beside.hasAttribute('inert') || isMessage(beside)) continue;
      beside.setAttribute('inert', '');
      covered.add(beside);
    }
    part = parent instanceof ShadowRoot ? parent.host : (parent as Element | undefined);
  }
};

/** Only the window can be reached, until the returned function is called or another one opens in front. */
export const bringToFront = (window: Element) => {
  windows.push(window);
  coverPage();
  return () => {
    windows = windows.filter((other) => other !== window);
    coverPage();
  };
};

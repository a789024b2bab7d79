const isScrollable = ({ overflow, overflowX, overflowY }: CSSStyleDeclaration) =>
  [overflow, overflowX, overflowY].some((value) => value === 'auto' || value === 'scroll');

/** The element that scrolls this one, or the element itself when it does. */
export const firstScrollableParent = (element: HTMLElement): HTMLElement => {
  const { position } = getComputedStyle(element);
  if (position === 'fixed') return document.body;
  for (let parent: HTMLElement | null = element; parent; parent = parent.parentElement) {
    const style = getComputedStyle(parent);
    const isLeftOut = position === 'absolute' && style.position === 'static';
    // Pulling to refresh hides what it moves out of sight, and scrolls nothing.
    const isPulled = parent.classList.contains('pull-to-refresh__content');
    if (!isLeftOut && !isPulled && isScrollable(style)) return parent;
  }
  return document.body;
};

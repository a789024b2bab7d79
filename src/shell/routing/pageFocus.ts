import { getFocusedElement, giveFocus } from '../ui/focusedElement';

/** Marks the field that a page begins with, in place of its title. */
export const FIRST_FOCUS = 'data-first-focus';

/** What had the focus when its page was left. */
const left = new WeakMap<Element, Element>();

export const rememberFocus = (page: Element) => {
  const focused = getFocusedElement();
  if (focused && page.contains(document.activeElement)) left.set(page, focused);
};

export const focusPart = (part: Element | null) => {
  part?.setAttribute('tabindex', '-1');
  return giveFocus(part);
};

/** A page can hold steps that aren't shown, with titles of their own. */
export const focusTitle = (page: Element) => [...page.querySelectorAll('h1')].some(focusPart);

/** A page that waits for its content gets its title later, and its header may be replaced with it. */
const focusLateTitle = (page: Element) => {
  const standIn = page.querySelector('h2') ?? page.querySelector('header, main');
  focusPart(standIn);
  const observer = new MutationObserver(() => {
    const title = page.querySelector('h1');
    if (!title) return;
    observer.disconnect();
    const isFree = [document.body, standIn].includes(document.activeElement as HTMLElement);
    if (isFree && !page.matches('.ion-page-hidden')) focusPart(title);
  });
  observer.observe(page, { childList: true, subtree: true });
};

/** Screen readers go on from the title of a new page; on the way back, from what was pressed. */
export const focusPage = (page: Element) => {
  const focused = document.activeElement;
  // Someone may type already, or have a dialog in front.
  if (focused && focused !== document.body && (page.contains(focused) || !focused.closest('ion-app'))) return;
  const before = left.get(page);
  left.delete(page);
  if (giveFocus(before) || [...page.querySelectorAll(`[${FIRST_FOCUS}]`)].some(giveFocus)) return;
  if (!focusTitle(page)) focusLateTitle(page);
};

/** For a drawer that closes when what opened it has made way for something else. */
export const focusFrontPage = (drawer: Element) => {
  // It may go a moment later.
  if (drawer.contains(document.activeElement)) getFocusedElement()?.blur();
  const page = document.querySelector('ion-router-outlet > .ion-page:not(.ion-page-hidden)');
  if (page) focusPage(page);
};

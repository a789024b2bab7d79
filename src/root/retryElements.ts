/** In ms: a weak connection loses single files, without ever being lost itself. */
const PAUSE = 2000;

/** The outermost elements of the design system that still have no code. */
const findUnready = (root: ParentNode): Element[] =>
  [...root.children].flatMap((element) => {
    // The one around the whole app only holds texts, and moving it would move every page.
    const isUnready = element.localName.startsWith('vox-') && !element.matches('[hydrated], vox-config');
    return isUnready
      ? [element]
      : [...findUnready(element), ...(element.shadowRoot ? findUnready(element.shadowRoot) : [])];
  });

/** An element whose code failed to load asks for it again when it is put into the page anew. */
const retry = () => {
  for (const element of findUnready(document.body)) {
    element.parentNode?.insertBefore(element, element.nextSibling);
  }
};

export const retryElements = () => {
  let timer: ReturnType<typeof setTimeout>;
  const retrySoon = () => {
    clearTimeout(timer);
    if (navigator.onLine) timer = setTimeout(retry, PAUSE);
  };
  window.addEventListener('vite:preloadError', retrySoon);
  window.addEventListener('online', retrySoon);
};

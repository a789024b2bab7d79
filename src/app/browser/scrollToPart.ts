/** Goes to the part of its own page that a "#…" link names; pages in the background may use the same name. */
export const scrollToPart = (link: string, origin?: unknown) => {
  const page = (origin instanceof Element && origin.closest('.ion-page')) || document;
  const name = CSS.escape(link.slice(1));
  page.querySelector(`#${name}, a[name="${name}"]`)?.scrollIntoView();
};

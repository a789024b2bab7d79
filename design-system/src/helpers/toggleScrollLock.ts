import { isInComponentCatalogue } from './componentCatalogue';

/** A switch, not a count: the first overlay that releases the page frees it. */
export const toggleScrollLock = (locked: boolean) => {
  if (isInComponentCatalogue()) return;
  for (const element of [document.documentElement, document.body]) {
    element.classList.toggle('vox-overflow-hidden', locked);
  }
};

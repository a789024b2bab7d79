import { toNameInText } from '@/app/markup/nameInText';
import { decodeEscapes } from './decodeEscapes';

/** Goes to the part of its own page that a "#…" link names; pages in the background may use the same name. */
export const scrollToPart = (link: string, origin?: unknown) => {
  const page = (origin instanceof Element && origin.closest('.ion-page')) || document;
  const name = link.slice(1);
  const selectors = [name, decodeEscapes(name)]
    .flatMap((id) => [id, toNameInText(id)])
    .map((id) => CSS.escape(id))
    .map((id) => `#${id}, a[name="${id}"]`);
  page.querySelector(selectors.join())?.scrollIntoView();
};

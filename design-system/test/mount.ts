import { afterEach } from 'vitest';
import '../dist/vox-design-system/vox-design-system.css';
import { defineCustomElements } from '../loader';

type Loadable = Element & { componentOnReady?: () => Promise<unknown> };

await defineCustomElements();

afterEach(() => {
  document.body.replaceChildren();
});

const elementsBelow = (root: ParentNode): Element[] =>
  [...root.querySelectorAll('*')].flatMap((element) => [
    element,
    ...(element.shadowRoot ? elementsBelow(element.shadowRoot) : []),
  ]);

export const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

/** Resolves once every element on the page has loaded and pending renders are done. */
export const settled = async () => {
  let count = -1;
  for (
    let elements = elementsBelow(document);
    elements.length !== count;
    elements = elementsBelow(document)
  ) {
    count = elements.length;
    await Promise.all(elements.map((element) => (element as Loadable).componentOnReady?.()));
    await nextFrame();
    await nextFrame();
  }
};

/** What slides or fades in is there at once; what goes round for ever goes on. */
export const finishAnimations = () => {
  for (const animation of elementsBelow(document).flatMap((element) => element.getAnimations())) {
    if (Number.isFinite(animation.effect?.getComputedTiming().endTime)) animation.finish();
  }
};

/** Puts markup on the page and answers its first element, loaded. The page is emptied after each test. */
export const mount = async <T extends Element = HTMLElement>(markup: string): Promise<T> => {
  document.body.insertAdjacentHTML('beforeend', markup);
  const element = document.body.lastElementChild as T;
  await settled();
  return element;
};

/** The first element inside the host's shadow tree that matches. */
export const inside = <T extends Element = HTMLElement>(host: Element, selector: string): T => {
  const found = host.shadowRoot?.querySelector<T>(selector);
  if (!found) throw new Error(`${host.localName} shows no ${selector}`);
  return found;
};

/** Collects the details of the events of one name that reach the document. */
export const listen = <T = unknown>(name: string): T[] => {
  const details: T[] = [];
  const hear = (event: Event) => details.push((event as CustomEvent<T>).detail);
  document.addEventListener(name, hear);
  afterEach(() => document.removeEventListener(name, hear));
  return details;
};

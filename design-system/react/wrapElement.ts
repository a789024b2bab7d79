import {
  createElement,
  type HTMLAttributes,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';
import { createPortal } from 'react-dom';
import type { JSX } from '../dist/types/components';
import { applyProperties, type Properties } from './applyProperties';

type Elements = JSX.IntrinsicElements;

type ElementTag = keyof Elements & keyof HTMLElementTagNameMap;
type ElementOf<Tag extends ElementTag> = HTMLElementTagNameMap[Tag];

/** Any element may be asked for the clicks of what lies in it. */
interface SharedProps<Tag extends ElementTag> extends HTMLAttributes<ElementOf<Tag>> {
  onVoxClick?: (event: CustomEvent<MouseEvent | undefined>) => void;
}

export type WrapperProps<Tag extends ElementTag> = Elements[Tag] &
  Omit<SharedProps<Tag>, keyof Elements[Tag]> & { ref?: Ref<ElementOf<Tag>>; class?: string };

type Handlers = Record<string, ((event: Event) => void) | undefined>;

const leftToReact = new Set([
  'children',
  'className',
  'dangerouslySetInnerHTML',
  'id',
  'slot',
  'style',
  'suppressHydrationWarning',
  'tabIndex',
]);

const isElementEvent = (name: string) => /^onVox[A-Z]/.test(name);
const isReactsOwn = (name: string) => leftToReact.has(name) || /^(aria-|data-|on[A-Z])/.test(name);

/** A property may also be given by the name of its attribute: "open-text" is `openText`. */
const toPropertyName = (name: string) =>
  name.replace(/-([a-z])/g, (_, letter: string) => letter.toUpperCase());

/** Elements' own events go to listeners, their properties onto the element; React takes care of the rest. */
const sortProps = ({ class: className, ...props }: Record<string, unknown>) => {
  const handlers: Handlers = {};
  const properties: Properties = {};
  const passed: Record<string, unknown> = className ? { className } : {};
  for (const [name, value] of Object.entries(props)) {
    if (isElementEvent(name)) handlers[`v${name.slice(3)}`] = value as Handlers[string];
    else if (isReactsOwn(name)) passed[name] = value;
    else properties[toPropertyName(name)] = value;
  }
  return { handlers, properties, passed };
};

interface Options {
  /** Shows the element on top of all pages: inside a page it would lie under what the page lies under. */
  portal?: boolean;
}

/** A React component for one element of the design system, typed by the element itself. */
export const wrapElement = <Tag extends ElementTag>(tag: Tag, { portal = false }: Options = {}) => {
  const Wrapper = ({ ref, ...props }: WrapperProps<Tag>) => {
    const { handlers, properties, passed } = sortProps(props);
    const element = useRef<HTMLElement>(null);
    const applied = useRef<Properties>(undefined);
    const latestHandlers = useRef<Handlers>({});
    const heard = useRef(new Set<string>());

    // Before paint, and before the element itself starts: it then finds its properties in place.
    useLayoutEffect(() => {
      if (!element.current) return;
      applyProperties(element.current, properties, applied.current);
      applied.current = properties;
    });

    useLayoutEffect(() => {
      latestHandlers.current = handlers;
      for (const name of Object.keys(handlers)) {
        if (heard.current.has(name)) continue;
        heard.current.add(name);
        element.current?.addEventListener(name, (event) => latestHandlers.current[name]?.(event));
      }
      return () => {
        latestHandlers.current = {};
      };
    });

    useImperativeHandle(ref, () => element.current as ElementOf<Tag>, []);

    const node = createElement(tag, { ...passed, ref: element });
    return portal ? createPortal(node, document.body) : node;
  };
  Wrapper.displayName = tag;
  return Wrapper;
};

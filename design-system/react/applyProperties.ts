export type Properties = Record<string, unknown>;

const toAttribute = (value: unknown) => {
  if (value === true) return '';
  return typeof value === 'string' || typeof value === 'number' ? String(value) : null;
};

const attributeName = (property: string) =>
  property.replace(/[A-Z]/g, (capital) => `-${capital.toLowerCase()}`);

/**
 * Sets on an element what changed since the last time, also as attributes: style rules and copies of the element
 * need those. What stayed the same is left alone, as the element may have changed it itself since.
 */
export const applyProperties = (element: HTMLElement, properties: Properties, previous?: Properties) => {
  for (const name of new Set([...Object.keys(previous ?? {}), ...Object.keys(properties)])) {
    const value = properties[name];
    // As React does for its own inputs: what the page says holds, whatever the user clicked.
    const isHeld = name === 'checked' && value !== undefined;
    if (!isHeld && Object.is(value, previous?.[name])) continue;

    // The attribute `value` is what a reset goes back to.
    if (name !== 'value' || !previous) {
      const attribute = toAttribute(value);
      if (attribute === null) element.removeAttribute(attributeName(name));
      else element.setAttribute(attributeName(name), attribute);
    }
    // After the attribute, which would leave its text in properties of any type.
    (element as unknown as Properties)[name] = value;
  }
};

/*
 * Builds ARIA attributes from an object or from text, logging text that does not parse and
 * answering with no attributes.
 */
import { camelToKebab } from './generateCssClasses';

export type AriaObject = string | Record<string, unknown>;
export type AriaAttributes = Record<string, string>;

/** Turns `{ label: 'Close' }`, or its JSON text, into `{ 'aria-label': 'Close' }`. */
export const parseAriaObject = (
  value: AriaObject | undefined,
  tag: string,
  propertyName = 'input-aria',
): AriaAttributes => {
  if (!value) return {};
  let record = value;
  if (typeof record === 'string') {
    try {
      // Single quotes are swapped only when the text has no double quote, so an apostrophe in
      // {"label":"Don't"} survives.
      record = JSON.parse(record.includes('"') ? record : record.replaceAll("'", '"')) as AriaObject;
    } catch (error) {
      console.error(`${tag}: could not parse '${propertyName}' property value '${value}'`, error);
      return {};
    }
  }
  return Object.fromEntries(
    Object.entries(record).map(([key, entry]) => [`aria-${camelToKebab(key)}`, entry as string]),
  );
};

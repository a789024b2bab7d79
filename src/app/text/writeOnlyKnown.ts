import { asMarkup } from './asMarkup';

/** Stands in a text for what isn't known. */
const UNKNOWN = '\u0000';

/** Parts without which a sentence still stands: the total in "3 van 12", a date before "-", the end after a comma. */
const asides = new RegExp(
  `(\\d)(?:\\s+\\p{L}+\\s+|\\s*/\\s*)${UNKNOWN}|^${UNKNOWN}\\s*-\\s*|,[^,.!?<>]*${UNKNOWN}(?=[.!?<]|$)`,
  'gu',
);
const sentences = new RegExp(`[^.!?<>]*${UNKNOWN}[^.!?<>]*[.!?]*`, 'g');

/**
 * Writes markup with values of which some may be unknown. "Uw positie is 0e" tells nothing:
 * what names something unknown is left out, the rest of the text stays.
 */
export const writeOnlyKnown = (
  write: (values: Record<string, unknown>) => string,
  values: Record<string, unknown>,
) => {
  const marked = Object.entries(values).map(([name, value]) => [name, value || UNKNOWN]);
  return write({ ...Object.fromEntries(marked), ...asMarkup })
    .replace(asides, '$1')
    .replace(sentences, '')
    .trim();
};

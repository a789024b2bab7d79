import { LinkService } from '@/app/browser/linkService';
import type { KeyTable } from './staticResources';

const pipedExpression = /\{\{((?:(?!\}\}).)*\|(?:(?!\}\}).)*)\}\}/g;
/** "30% korting" and "%20b%" in an address are no placeholders. */
const percentPlaceholder = /%(?![\da-f]{2}%)([a-z][\w.]*)%/gi;

/** What the portal has for a text that nobody has written yet. */
const marker = /^\[.* - nog te vullen\]$/;

const readArgument = (text: string) => {
  const argument = text.trim();
  return (/^['"].*['"]$/.test(argument) ? argument.slice(1, -1) : argument).replaceAll("\\'", "'");
};

/** "currency:'€':0" becomes "currency(0: €;1: 0)". */
const formatFilter = (filter: string) => {
  const [, name = '', argumentText] = /^([^:]*)(?::(.*))?$/.exec(filter)!;
  // The colon of a time pattern is followed by a letter and stays inside its argument.
  const args = argumentText ? argumentText.split(/\s*:\s*(?=[\d'"\\])/) : [];
  const written = args.map((argument, index) => `${index}: ${readArgument(argument)}`);
  return `${name.trim().toLowerCase()}(${written.join(';')})`;
};

const formatText = (text: string) =>
  LinkService.forceExternalInHtml(text)
    .replace(pipedExpression, (_, content: string) => {
      const expression = content.trimEnd();
      const [value, ...filters] = expression.split(/\s*\|\s*/);
      const blank = content.slice(expression.length);
      return `{{${[value, ...filters.map(formatFilter)].join(', ')}${blank}}}`;
    })
    .replace(percentPlaceholder, '{{ $1 }}');

const isTable = (result: unknown): result is KeyTable =>
  typeof result === 'object' && result !== null && !Array.isArray(result);

/** Rewrites the portal's placeholders and links into the form of the built-in tables, whose text stands where it has none. */
export const formatTranslations = (result: unknown): KeyTable => {
  if (Array.isArray(result) && result.length === 0) return {};
  if (!isTable(result)) throw new TypeError('The portal answered no table of texts');
  for (const [key, text] of Object.entries(result)) {
    if (typeof text !== 'string') continue;
    if (marker.test(text)) delete result[key];
    else result[key] = formatText(text);
  }
  return result;
};

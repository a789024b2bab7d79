import { elementTokens } from './elementTokens';
import { group, withPrefix } from './entries';
import { globalTokens, phoneFontSizes } from './globalTokens';
import type { Look, Tokens } from './lookForm';

const insets = (value: string) => ({ 'pane-inset-x': value, 'pane-inset-y': value });
const gutters = (value: string) => ({ 'grid-gutter-x': value, 'grid-gutter-y': value });

/** What changes with the width of the window; elsewhere the values above hold. */
const bands: [query: string, values: Record<string, string>][] = [
  [
    '(min-width: 0) and (max-width: 599.98px)',
    {
      ...insets('16px'),
      'progress-arrow-padding': '12px 8px',
      ...Object.fromEntries(group('font-size', phoneFontSizes)),
    },
  ],
  [
    '(min-width: 600px) and (max-width: 839.98px)',
    { ...insets('16px'), 'progress-arrow-padding': '12px 8px' },
  ],
  [
    '(min-width: 840px) and (max-width: 1279.98px)',
    { 'card-body-inset': '16px', ...gutters('32px'), 'modal-inset': '24px' },
  ],
  [
    '(min-width: 1280px) and (max-width: 1499.98px)',
    { 'card-body-inset': '24px', ...gutters('32px'), 'modal-inset': '32px' },
  ],
  ['(min-width: 1500px)', { 'card-body-inset': '32px', ...gutters('48px'), 'modal-inset': '32px' }],
];

/** All design tokens of a look, as they stand at the document's root. */
export const tokensOf = (look: Look): Tokens => ({
  ...withPrefix([...globalTokens(look), ...elementTokens(look)]),
  ...look.tokens,
});

const rootRule = (tokens: Tokens, indent = '') =>
  [
    `${indent}:root {`,
    ...Object.entries(tokens).map(([name, value]) => `${indent}  ${name}: ${value};`),
    `${indent}}\n`,
  ].join('\n');

/** The stylesheet of a customer's theme: tokens and what changes with the width. */
export const stylesheetOf = (look: Look) =>
  [
    rootRule(tokensOf(look)),
    ...bands.map(([query, values], index) => {
      const own = index === 0 ? look.phoneTokens : undefined;
      const tokens = { ...withPrefix(Object.entries(values)), ...own };
      return `@media ${query} {\n${rootRule(tokens, '  ')}}\n`;
    }),
  ].join('\n');

/*
 * Renders a string of HTML after passing it through the sanitizer, and styles its headings and
 * quotes from the theme. The rules are generated as CSS text, because elements inside the string
 * cannot get React styles.
 */
import type { ElementType, Ref } from 'react';
import { sanitizeHtml } from '@/app/markup/sanitizeHtml';
import type { AppTheme } from '@/app/theme/createAppTheme';
import { useAppTheme } from '@/app/theme/themeContext';
import '@/app/markup/outsideText.css';
import './SafeHtml.css';

/**
 * Turns a style object into CSS text: `{ fontSize: '1rem', color: '' }` becomes "font-size:1rem".
 * Nested objects, such as media queries, are left out. Numbers are written as they are, without a
 * unit.
 */
const toCss = (style: object) =>
  Object.entries(style)
    .filter(([, value]) => value !== undefined && value !== '' && typeof value !== 'object')
    .map(([name, value]) => `${name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)}:${value}`)
    .join(';');

const headings = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'] as const;

/**
 * `:where` adds no specificity, so each rule weighs as much as the single class `.portal-markup`.
 */
const headingRules = ({ typography }: AppTheme) =>
  [
    ...headings.map((level) => `.portal-markup :where(${level}){${toCss(typography[level])}}`),
    `.portal-markup :where(blockquote p){${toCss({ ...typography.h6, color: 'var(--vox-color-primary)' })}}`,
  ].join('');

interface SafeHtmlProps {
  html: string | null | undefined;
  className?: string;
  as?: ElementType;
  ref?: Ref<HTMLElement>;
}

/** Markup from outside the app, cleaned, in the typography of the portal's texts. */
export const SafeHtml = ({ html, className = '', as: Block = 'div', ref }: SafeHtmlProps) => {
  const theme = useAppTheme();
  // React puts a style with `href` and `precedence` in the head and keeps one per `href`, however
  // many texts a page shows. Missing HTML becomes an empty block, so `ref` still has an element.
  return (
    <>
      <style href="portal-markup" precedence="default">
        {headingRules(theme)}
      </style>
      <Block
        ref={ref}
        className={`outside-text portal-markup ${className}`.trimEnd()}
        // biome-ignore lint/security/noDangerouslySetInnerHtml: cleaned here, once for the whole app
        dangerouslySetInnerHTML={{ __html: sanitizeHtml(html ?? '') }}
      />
    </>
  );
};

import type { FormatterModule } from 'i18next';
import { dateLocale } from '@/app/text/dateLocale';
import { formatDate } from './datePattern';

type Argument = string | number | undefined;
type ValueFormatter = (value: unknown, language: string, ...args: Argument[]) => unknown;

export const currencyFormatter: ValueFormatter = (value, language, symbol, decimals = 2) => {
  if (value === undefined || value === null) return value;
  const amount = Number.parseFloat(String(value));
  if (Number.isNaN(amount)) return value;
  // The euro gives the language's own place and spacing of a symbol.
  const text = new Intl.NumberFormat(language, {
    style: 'currency',
    currency: 'EUR',
    minimumFractionDigits: Number(decimals),
    maximumFractionDigits: Number(decimals),
  })
    .formatToParts(amount)
    .map(({ type, value: part }) => (type === 'currency' ? '¤' : part))
    .join('');
  return symbol ? text.replaceAll('¤', String(symbol)) : text.replace(/\s*¤\s*/g, '');
};

/** A date without a time means that day on the phone's own clock. */
const readDate = (value: unknown) =>
  value instanceof Date
    ? value
    : new Date(/^\d{4}-\d\d-\d\d$/.test(String(value)) ? `${value}T00:00` : (value as string | number));

export const dateFormatter: ValueFormatter = (value, language, pattern) => {
  if (value === undefined || value === null || value === '') return '';
  const date = readDate(value);
  return pattern === undefined
    ? new Intl.DateTimeFormat(dateLocale(language), { dateStyle: 'long' }).format(date)
    : formatDate(date, String(pattern), language);
};

const formatters: Record<string, ValueFormatter> = {
  lowercase: (value) => (typeof value === 'string' ? value.toLowerCase() : (value ?? '')),
  currency: currencyFormatter,
  date: dateFormatter,
  customdate: dateFormatter,
  humanizedlist: (value, language) =>
    Array.isArray(value)
      ? new Intl.ListFormat(language, { type: 'conjunction' }).format(value)
      : (value ?? ''),
};

const readArgument = (text: string): Argument => {
  const value = text.trim().replace(/^'([^']*)'$/, '$1');
  if (value === '') return undefined;
  return Number.isNaN(Number(value)) ? value : Math.trunc(Number(value));
};

/** Reads "0: €;1: 0". */
const readArguments = (text = '') => {
  const args: Argument[] = [];
  for (const [, position, value] of text.matchAll(/(\d+):([^;]*)/g))
    args[Number(position)] = readArgument(value!);
  return args;
};

/**
 * Passes a value through "lowercase(), currency(0: €;1: 0)". The library's own reading of such calls
 * loses quoted words at the ends of a date pattern, and shows the placeholder of a missing date.
 */
export const valueFormatter: FormatterModule = {
  type: 'formatter',
  init: () => {},
  add: (name, format) => {
    formatters[name] = format as ValueFormatter;
  },
  addCached: () => {},
  format: (value: unknown, calls = '', language = 'nl') => {
    let result = value;
    for (const [, name, args] of calls.matchAll(/(\w+)\s*(?:\(((?:'[^']*'|[^')])*)\))?/g)) {
      try {
        result = formatters[name!.toLowerCase()]?.(result, language, ...readArguments(args)) ?? result;
      } catch {
        // A value that a formatter can't handle shows as it was.
      }
    }
    // The text that a date has by itself is for developers.
    return (
      result instanceof Date && !Number.isNaN(result.getTime()) ? dateFormatter(result, language) : result
    ) as string;
  },
};

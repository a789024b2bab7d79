/*
 * Small builders for lists of token names and values, which stay without "--vox-" until withPrefix
 * turns them into a map.
 */
import type { Tokens } from './lookForm';

/** Token names without "--vox-", with their values. */
export type Entries = [name: string, value: string][];

export const ref = (name: string) => `var(--vox-${name})`;

export const group = (prefix: string, values: Record<string, string>): Entries =>
  Object.entries(values).map(([name, value]) => [`${prefix}-${name}`, value]);

/** Several tokens with one value. */
export const same = (value: string, names: string[]): Entries => names.map((name) => [name, value]);

export const mix = (colour: string, percentage: number, other = 'transparent') =>
  `color-mix(in srgb, ${colour} ${percentage}%, ${other})`;

/**
 * When a name occurs twice the last entry wins, so overrides must come later in the list.
 */
export const withPrefix = (entries: Entries): Tokens =>
  Object.fromEntries(entries.map(([name, value]) => [`--vox-${name}`, value]));

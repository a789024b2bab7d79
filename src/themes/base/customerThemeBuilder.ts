import { getBaseTheme } from './_base';
import { designTokens } from './designTokens';
import { merge, type PartOf } from './merge';
import type { AppThemeOptions, CustomerThemeBuilder, SpriteMap } from './themeRecord';

type Overrides = PartOf<Omit<AppThemeOptions, 'sprites'>>;

/** A customer's theme: the base theme with the customer's own values and pictures over it. */
export const customerThemeBuilder =
  (
    sprites: SpriteMap,
    overrides: (token: ReturnType<typeof designTokens>) => Overrides,
  ): CustomerThemeBuilder =>
  async () => {
    const base = await getBaseTheme();
    return merge(base, { ...overrides(designTokens()), sprites });
  };

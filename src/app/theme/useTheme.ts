/*
 * Loads the theme of the configured customer and gives it to React once ready. The hook starts
 * loadTheme, which looks up a builder by key, runs it and completes the record through
 * createAppTheme. When the phone asks for contrast, the high-contrast theme takes over, but with
 * the customer's pictures.
 */
import customerTheme from '@theme/customerTheme';
import { useEffect, useRef, useState } from 'react';
import { untilLoaded } from 'vox-design-system';
import { getConfig } from '@/app/config/config';
import type { CustomerThemeBuilder } from '@/themes/base/themeRecord';
import { type AppTheme, createAppTheme } from './createAppTheme';

/** A build holds two: its customer's and the high-contrast one, which arrives together with its stylesheet. */
const themes: Record<string, () => Promise<CustomerThemeBuilder>> = {
  highcontrast: async () => (await untilLoaded(() => import('@/themes/highcontrast/customerTheme'))).default,
  [__APP_CUSTOMER__]: async () => customerTheme,
};

const buildTheme = async (key: string) => {
  // Own keys only, so an inherited name such as "constructor" isn't taken for a loader.
  const load = Object.hasOwn(themes, key) ? themes[key] : undefined;
  if (!load) throw new Error(`There is no theme "${key}"`);
  const builder = await load();
  return createAppTheme(await builder());
};

const wantsHighContrast = () =>
  ['(forced-colors: active)', '(prefers-contrast: more)'].some((query) => matchMedia(query).matches);

const loadTheme = async (customer: string): Promise<AppTheme | null> => {
  console.log('Loading theme for customer:', customer);
  const highContrast = wantsHighContrast();
  try {
    // Built even for high contrast, since its sprites are needed there; a failure in either build
    // gives null.
    const customerTheme = await buildTheme(customer);
    if (!highContrast) {
      console.log('Loaded customer theme:', customerTheme);
      return customerTheme;
    }
    const theme = { ...(await buildTheme('highcontrast')), sprites: customerTheme.sprites };
    console.log('Loaded HighContrast theme:', theme);
    return theme;
  } catch (error) {
    console.error(`Failed to load theme for customer ${customer}:`, error);
    return null;
  }
};

/** The configured customer's theme; null until it has loaded, and after a failure. */
export const useTheme = () => {
  const [theme, setTheme] = useState<AppTheme | null>(null);
  const loading = useRef(false);

  // Runs after every render for want of a dependency list; the ref prevents a second load
  // meanwhile. A failure sets no state, so the next attempt waits for another render.
  useEffect(() => {
    if (theme || loading.current) return;
    loading.current = true;
    loadTheme(getConfig().customer).then((loaded) => {
      loading.current = false;
      if (loaded) setTheme(loaded);
    });
  });

  return theme;
};

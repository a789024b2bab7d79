/*
 * Tests theme loading from the configured customer to the finished theme, in a browser because
 * stylesheets and media queries take part. Some tests go through the hook and poll until its
 * asynchronous load is done; others call the builder and createAppTheme directly to check how
 * records are merged.
 */
import { memo } from 'react';
import { beforeEach, expect, it, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { type EnvironmentConfig, setEnvironmentConfig } from '@/app/config/config';
import { getBaseTheme } from '@/themes/base/_base';
import { customerThemeBuilder } from '@/themes/base/customerThemeBuilder';
import { textColourOn } from './colours';
import { createAppTheme } from './createAppTheme';
import { findImage } from './images';
import { useTheme } from './useTheme';

/**
 * Returns the live result object, not its current value, which is still null until the load
 * finishes.
 */
const themeOf = async (customer: string) => {
  setEnvironmentConfig({ customer } as EnvironmentConfig);
  const { result } = await renderHook(() => useTheme());
  return result;
};

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

// The stylesheets stay attached, so the order of these tests is that of a run: customer, then high contrast.
it("gives the customer's theme, completed by the widget kit", async () => {
  const result = await themeOf('halvern');
  await expect.poll(() => result.current).not.toBeNull();

  const theme = result.current!;
  expect(theme.palette.primary).toMatchObject({ main: '#17647f', contrastText: '#ffffff' });
  expect(theme.palette.appBackground).toBe('#e9f4f8');
  expect(theme.palette.gradient.toLeft).toBe('linear-gradient(to left, #17647f 0%, #0f4a60 100%)');
  expect(theme.typography.label.fontWeight).toBe(400);
  expect(theme.components).toMatchObject({
    paper: { borderRadius: 16 },
    topTaskMenu: { background: '#e9f4f8', iconColor: '#17647f' },
    MuiInputBase: { styleOverrides: { input: { height: 'auto' } } },
  });
  // The widget kit indexes shadows by elevation, 0 to 24, hence 25 entries.
  expect(theme.shadows).toHaveLength(25);
  expect(theme.shadows[1]).toBe(
    '0px 2px 1px -1px rgba(0,0,0,0.05), 0px 1px 1px 0px rgba(0,0,0,0.05), 0px 1px 3px 0px rgba(0,0,0,0.04)',
  );
  // Shows that the kit's own functions survive the final merge: 2 steps of 8 pixels.
  expect(theme.spacing(2)).toBe('16px');
  expect(findImage('logo-header', theme.sprites)).toBe(theme.sprites.logoheader);
  expect(findImage('errorPageImage', theme.sprites)).toBeDefined();
  // Every object inherits this name, so it guards the own-key check in findImage.
  expect(findImage('constructor', theme.sprites)).toBeUndefined();
});

it('lays plain values, empty ones too, over the base and keeps pictures usable', async () => {
  // A memo component is an object, not a function, so a merge that copied objects field by field
  // would give back a different component. The identity check at the end of the test covers this.
  const logo = memo(() => null);
  // The token doesn't exist and reads as an empty string, which has to replace the base value and
  // not be skipped.
  const build = customerThemeBuilder({ logo }, (token) => ({
    components: { topTaskMenu: { background: token('--vox-no-such-token') } },
  }));
  const [base, theme] = [await getBaseTheme(), await build()];
  expect(theme).toEqual({
    ...base,
    components: { ...base.components, topTaskMenu: { ...base.components.topTaskMenu, background: '' } },
    sprites: { logo },
  });
  expect(createAppTheme(theme).sprites.logo).toBe(logo);
});

it('makes a theme of a record whose colours are partly missing', async () => {
  const base = await getBaseTheme();
  const missing = { light: '', main: '', dark: '', contrastText: '' };
  // The group with empty colours is withheld from the kit, which would fail on it, and laid back
  // over the result afterwards. Radius 3 gives a curve of 3 - 8 = -5, so no extra field styles are
  // added.
  const theme = createAppTheme(base, { palette: { info: missing } }, { shape: { borderRadius: 3 } });
  expect(theme.palette.info).toEqual(missing);
  expect(theme.shape.borderRadius).toBe(3);
});

it('finds a text colour for every background', async () => {
  const theme = createAppTheme(await getBaseTheme());
  expect(textColourOn('#ffffff', theme)).toBe('rgba(0, 0, 0, 0.87)');
  expect(textColourOn('#17647f', theme)).toBe('#fff');
  // The kit throws on each of these, and textColourOn answers with the token instead.
  for (const unreadable of ['', 'var(--vox-color-primary)', theme.palette.gradient.toTop]) {
    expect(textColourOn(unreadable, theme)).toBe('var(--vox-color-primary-foreground)');
  }
});

// None of these is an own key of the theme table, so buildTheme throws and loadTheme turns that
// into a logged error and null.
it.each(['nobody', '../halvern', 'constructor'])('has no theme for the key "%s" and says so', async (key) => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const result = await themeOf(key);
  await expect
    .poll(() => error)
    .toHaveBeenCalledWith(`Failed to load theme for customer ${key}:`, expect.any(Error));
  expect(result.current).toBeNull();
});

it("shows high-contrast colours with the customer's pictures when the phone asks for contrast", async () => {
  // Answers yes to the contrast query alone; the cast suffices because the theme code reads
  // nothing but matches.
  vi.spyOn(window, 'matchMedia').mockImplementation(
    (query) => ({ matches: query === '(prefers-contrast: more)' }) as MediaQueryList,
  );
  const result = await themeOf('halvern');
  await expect.poll(() => result.current).not.toBeNull();
  const theme = result.current!;
  expect(theme.palette.appBackground).toBe('#00295c');
  expect(theme.components.footerMenu).toBeUndefined();
  expect(theme.sprites.logoheader).toBeDefined();
});

import { createTheme, type Theme, type ThemeOptions } from '@mui/material/styles';
import { merge } from '@/themes/base/merge';
import type { AppThemeOptions } from '@/themes/base/themeRecord';

export type AppTheme = Theme & AppThemeOptions;

type Palette = AppThemeOptions['palette'];

/** The kit fails on a colour group with gaps; without the group it takes its own. */
const completeGroups = (palette: Palette) =>
  Object.fromEntries(
    Object.entries(palette).filter(
      ([, value]) => typeof value !== 'object' || Object.values(value).every((colour) => colour !== ''),
    ),
  );

/** The kit reads style rules below its components' names only. */
const componentStyles = (overrides: AppThemeOptions['overrides']) =>
  Object.fromEntries(
    Object.entries(overrides).map(([component, styleOverrides]) => [component, { styleOverrides }]),
  );

/** Completes a theme record with the widget kit's defaults; the record's own fields stay as they are. */
export const createAppTheme = (options: AppThemeOptions, ...further: object[]): AppTheme => {
  const record = further.reduce<AppThemeOptions>(merge, options);
  const kitTheme = createTheme({
    ...record,
    palette: completeGroups(record.palette),
    components: componentStyles(record.overrides),
    shadows: record.shadows as ThemeOptions['shadows'],
  } as ThemeOptions);
  return merge(kitTheme, record) as AppTheme;
};

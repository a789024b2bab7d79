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

/** Half the height of a field: its corners are never rounder. */
const ROUNDEST = 28;

/** In fields with round ends, label and text begin past the curve: the outline leaves room for the label. */
const fieldStyles = ({ borderRadius }: AppThemeOptions['shape']): AppThemeOptions['overrides'] => {
  const curve = Math.min(Number(borderRadius), ROUNDEST) - 8;
  if (!(curve > 0)) return {};
  return {
    MuiInputLabel: { outlined: { marginInlineStart: curve } },
    MuiOutlinedInput: {
      input: { paddingInline: 14 + curve },
      notchedOutline: { paddingInline: 8 + curve },
    },
    MuiFormHelperText: { contained: { marginInline: 14 + curve } },
  };
};

/** Completes a theme record with the widget kit's defaults; the record's own fields stay as they are. */
export const createAppTheme = (options: AppThemeOptions, ...further: object[]): AppTheme => {
  const record = further.reduce<AppThemeOptions>(merge, options);
  const kitTheme = createTheme({
    ...record,
    palette: completeGroups(record.palette),
    components: componentStyles({ ...fieldStyles(record.shape), ...record.overrides }),
    shadows: record.shadows as ThemeOptions['shadows'],
  } as ThemeOptions);
  return merge(kitTheme, record) as AppTheme;
};

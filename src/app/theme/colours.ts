import type { AppTheme } from './createAppTheme';

/** The text colour for a background. The kit can't read gradients and references to tokens. */
export const textColourOn = (background: string, theme: AppTheme) => {
  try {
    return theme.palette.getContrastText(background);
  } catch {
    return 'var(--vox-color-primary-foreground)';
  }
};

/** The colour at a part of its opacity; any CSS colour will do. */
export const translucent = (colour: string, percentage: number) =>
  `color-mix(in srgb, ${colour} ${percentage}%, transparent)`;

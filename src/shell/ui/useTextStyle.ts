import type { CSSProperties } from 'react';
import { useAppTheme } from '@/app/theme/themeContext';
import type { AppThemeOptions } from '@/themes/base/themeRecord';

type TextStyles = AppThemeOptions['typography'];

/** One of the theme's text styles, as an element takes it. */
export const useTextStyle = (name: Exclude<keyof TextStyles, 'fontFamily' | 'appBar'>) =>
  useAppTheme().typography[name] as CSSProperties;

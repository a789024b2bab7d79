/*
 * Hands the theme down the React tree; the null default lets the hook throw where no provider
 * supplies a theme.
 */
import { createContext, useContext } from 'react';
import type { AppTheme } from './createAppTheme';

const ThemeContext = createContext<AppTheme | null>(null);

export const AppThemeProvider = ThemeContext.Provider;

/** The theme below the app root's provider. */
export const useAppTheme = () => {
  const theme = useContext(ThemeContext);
  if (!theme) throw new Error('The theme is read outside its provider');
  return theme;
};

/*
 * Builds the theme from the tokens and pictures: one gradient behind the app and its top menu,
 * pink for subtitles and tile icons, and square papers.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  // Starts at the primary token and so follows look.ts; the red end is a literal that look.ts
  // repeats as the end of gradient-01.
  const gradient = `linear-gradient(to right, ${token('--vox-color-primary')} 0%, #e83e40 100%)`;
  const pink = token('--vox-color-secondary');
  const white = token('--vox-color-white');
  return {
    palette: { appBackground: gradient, appBackgroundContrast: white },
    typography: { subtitle1: { color: pink } },
    shape: { borderRadius: 0 },
    components: {
      paper: { borderRadius: 0 },
      topTaskMenu: {
        background: gradient,
        textTransform: 'none',
        buttonLabelColor: white,
        titleColor: white,
      },
      tileButtonsPanel: { iconColor: pink },
    },
  };
});

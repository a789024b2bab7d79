/*
 * Builds the theme on the palest tint of the primary colour, with the matching foreground for
 * contrast and section headers. Primary itself is kept for titles, labels and the active footer
 * item.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const primary = token('--vox-color-primary');
  // Used for both the app and the top task menu, so the menu has the same colour as the page
  // behind it.
  const background = token('--vox-color-primary-subtle');
  const text = token('--vox-color-primary-subtle-foreground');
  return {
    palette: { appBackground: background, appBackgroundContrast: text },
    typography: { appBar: { default: { color: primary } }, paperSectionHeader: { color: text } },
    components: {
      paper: { borderRadius: 0 },
      topTaskMenu: { background, titleColor: primary, buttonLabelColor: primary },
      footerMenu: { activeItemColor: primary },
    },
  };
});

/*
 * Builds a theme on the subtle tint of primary, used for the page and the task menu alike.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const background = token('--vox-color-primary-subtle');
  // The foreground that belongs to the tint above; change the two as a pair to keep text readable.
  const text = token('--vox-color-primary-subtle-foreground');
  return {
    palette: { appBackground: background, appBackgroundContrast: text },
    typography: { paperSectionHeader: { color: token('--vox-text-color-base') } },
    components: {
      footerMenu: { activeItemColor: token('--vox-color-primary') },
      topTaskMenu: { background, titleColor: text, buttonLabelColor: text },
    },
  };
});

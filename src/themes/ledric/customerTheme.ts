/*
 * Builds the theme on the support-01 background with its paired foreground, and uses the primary
 * colour for the top task menu and the active footer item. The main app bar size is a CSS var()
 * string, which the browser resolves itself.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const primary = token('--vox-color-primary');
  return {
    palette: {
      appBackground: token('--vox-color-support-01'),
      appBackgroundContrast: token('--vox-color-support-01-foreground'),
    },
    typography: {
      appBar: { main: { fontSize: 'var(--vox-typography-headline-md-font-size)' } },
      paperSectionHeader: { color: token('--vox-text-color-base') },
    },
    components: {
      topTaskMenu: { background: primary, titleColor: token('--vox-color-primary-foreground') },
      footerMenu: { activeItemColor: primary },
    },
  };
});

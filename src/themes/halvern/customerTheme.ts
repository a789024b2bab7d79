/*
 * Gives the app and its top menu one pale ground, and the app bar the typeface of the medium
 * headline.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  // The ground and its foreground belong together: the stylesheet test measures this pair, so
  // replace both or neither.
  const background = token('--vox-color-support-05');
  const text = token('--vox-color-support-05-foreground');
  return {
    palette: { appBackground: background, appBackgroundContrast: text },
    typography: {
      appBar: {
        default: {
          fontFamily: 'var(--vox-typography-headline-md-font-family)',
          fontWeight: 'var(--vox-typography-headline-md-font-weight)',
        },
      },
      paperSectionHeader: { color: token('--vox-text-color-base') },
    },
    components: {
      topTaskMenu: { background, titleColor: text, buttonLabelColor: text },
      footerMenu: { activeItemColor: token('--vox-color-primary') },
    },
  };
});

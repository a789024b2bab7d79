import './customerTheme.css';
import { customerThemeBuilder } from '../form/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const secondary = token('--vox-color-secondary');
  return {
    palette: {
      appBackground: token('--vox-color-primary'),
      appBackgroundContrast: token('--vox-color-white'),
    },
    typography: {
      appBar: {
        default: {
          fontFamily: 'var(--vox-typography-headline-md-font-family)',
          fontWeight: 'var(--vox-typography-headline-md-font-weight)',
          fontSize: 'var(--vox-typography-headline-md-font-size)',
        },
      },
    },
    components: {
      footerMenu: { activeItemColor: secondary },
      tileButtonsPanel: { iconColor: secondary },
    },
  };
});

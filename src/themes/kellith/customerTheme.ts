import './customerTheme.css';
import { customerThemeBuilder } from '../form/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const primary = token('--vox-color-primary');
  const secondary = token('--vox-color-secondary');
  const onAccent = token('--vox-color-accent-01-foreground');
  return {
    palette: {
      appBackground: primary,
      appBackgroundContrast: token('--vox-color-primary-foreground'),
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
      topTaskMenu: {
        background: token('--vox-color-accent-01'),
        iconColor: primary,
        titleColor: onAccent,
        buttonLabelColor: onAccent,
      },
      tileButtonsPanel: { iconColor: secondary },
    },
  };
});

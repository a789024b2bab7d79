/*
 * Builds a theme whose page and task menu share one gradient from primary to secondary, with the
 * primary foreground as text colour on both.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const primary = token('--vox-color-primary');
  const secondary = token('--vox-color-secondary');
  const text = token('--vox-color-primary-foreground');
  // Kept in one string so that both surfaces get the same stops: primary at the left edge,
  // secondary at the right.
  const background = `linear-gradient(to right, ${primary} 0%, ${secondary} 100%)`;
  return {
    palette: { appBackground: background, appBackgroundContrast: text },
    typography: { appBar: { main: { fontSize: 'var(--vox-typography-headline-md-font-size)' } } },
    components: {
      topTaskMenu: { background, titleColor: text, iconColor: secondary },
      tileButtonsPanel: { iconColor: token('--vox-color-accent-02') },
      footerMenu: { activeItemColor: primary },
    },
  };
});

/*
 * Sets the app on the secondary colour and the task menu on the primary one, each with its
 * matching foreground for text. The task menu's icons take the secondary colour, so they look like
 * the app background showing through.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const primary = token('--vox-color-primary');
  const secondary = token('--vox-color-secondary');
  return {
    palette: {
      appBackground: secondary,
      appBackgroundContrast: token('--vox-color-secondary-foreground'),
    },
    typography: { appBar: { main: { fontSize: 'var(--vox-typography-headline-md-font-size)' } } },
    components: {
      paper: { borderRadius: 0 },
      topTaskMenu: {
        background: primary,
        titleColor: token('--vox-color-primary-foreground'),
        iconColor: secondary,
      },
      tileButtonsPanel: { iconColor: token('--vox-color-accent-01') },
      footerMenu: { activeItemColor: primary },
    },
  };
});

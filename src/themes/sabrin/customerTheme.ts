/*
 * Builds the theme from the sprites and a callback that turns design tokens into overrides.
 * Primary fills the page and marks the active footer item, while the task menu stands on
 * secondary.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const primary = token('--vox-color-primary');
  const onSecondary = token('--vox-color-secondary-foreground');
  // The task menu and the tile buttons share this, so their icons stay alike.
  const icons = token('--vox-color-accent-01');
  return {
    palette: { appBackground: primary },
    typography: { paperSectionHeader: { color: token('--vox-text-color-base') } },
    components: {
      topTaskMenu: {
        titleColor: onSecondary,
        buttonLabelColor: onSecondary,
        background: token('--vox-color-secondary'),
        iconColor: icons,
      },
      tileButtonsPanel: { iconColor: icons },
      footerMenu: { activeItemColor: primary },
    },
  };
});

/*
 * Builds the theme from the sprites and a callback that looks up colours by CSS variable name. The
 * app background takes the primary colour, while the secondary marks the active footer item and
 * the tile icons.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { mediumHeadline } from '../base/mediumHeadline';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const primary = token('--vox-color-primary');
  const secondary = token('--vox-color-secondary');
  // The title and button label of the top task menu stand on accent-01, so they take the
  // foreground paired with it and should change together with that background.
  const onAccent = token('--vox-color-accent-01-foreground');
  return {
    palette: {
      appBackground: primary,
      appBackgroundContrast: token('--vox-color-primary-foreground'),
    },
    typography: { appBar: { default: mediumHeadline } },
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

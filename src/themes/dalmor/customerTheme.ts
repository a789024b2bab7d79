/*
 * Puts the app bar on the primary colour with white as contrast, sets its text in the shared
 * medium headline, and uses the secondary colour for the active footer item and tile icons.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { mediumHeadline } from '../base/mediumHeadline';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const secondary = token('--vox-color-secondary');
  return {
    palette: {
      appBackground: token('--vox-color-primary'),
      appBackgroundContrast: token('--vox-color-white'),
    },
    typography: { appBar: { default: mediumHeadline } },
    components: {
      footerMenu: { activeItemColor: secondary },
      tileButtonsPanel: { iconColor: secondary },
    },
  };
});

/*
 * Builds a square-cornered theme on a support colour, with secondary for icons and the active
 * footer item. The page and the task menu share their background.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { mediumHeadline } from '../base/mediumHeadline';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const background = token('--vox-color-support-02');
  // Also the app bar's colour, where it is set after the mediumHeadline spread so that it wins
  // over a colour from there.
  const text = token('--vox-color-support-02-foreground');
  const secondary = token('--vox-color-secondary');
  return {
    palette: { appBackground: background, appBackgroundContrast: text },
    shape: { borderRadius: 0 },
    typography: {
      appBar: { default: { ...mediumHeadline, color: text } },
      paperSectionHeader: { color: token('--vox-text-color-base') },
    },
    components: {
      paper: { borderRadius: 0 },
      footerMenu: { activeItemColor: secondary },
      topTaskMenu: { background, textTransform: 'none' },
      tileButtonsPanel: { iconColor: secondary },
    },
  };
});

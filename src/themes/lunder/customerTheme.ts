/*
 * Builds the theme with black section headers and accordions, square paper corners and the
 * secondary colour for subtitles and tile icons. Titles in the top task menu keep their own
 * capitals, since textTransform is none.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const secondary = token('--vox-color-secondary');
  return {
    palette: { accordionColor: '#000' },
    typography: { subtitle1: { color: secondary }, paperSectionHeader: { color: '#000' } },
    components: {
      paper: { borderRadius: 0 },
      footerMenu: { activeItemColor: token('--vox-color-grey-800') },
      topTaskMenu: { background: token('--vox-color-primary'), textTransform: 'none', titleColor: '#fff' },
      tileButtonsPanel: { iconColor: secondary },
    },
  };
});

/*
 * Gives this customer square paper corners and black accents on top of the shared builder, with
 * the remaining colours read from tokens.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const black = '#000';
  // Shared by the task menu and the tile buttons, so their icons stay alike.
  const iconColor = token('--vox-color-secondary');
  return {
    palette: { accordionColor: black },
    typography: { paperSectionHeader: { color: token('--vox-text-color-base') } },
    components: {
      paper: { borderRadius: 0 },
      footerMenu: { activeItemColor: black },
      topTaskMenu: { background: token('--vox-color-primary'), iconColor, titleColor: black },
      tileButtonsPanel: { iconColor },
    },
  };
});

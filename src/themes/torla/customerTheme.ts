/*
 * Hands the builder this theme's sprites and settings. Only the subtitle colour is read from a
 * token, so the blacks written out here stay when look.ts changes.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => ({
  palette: { accordionColor: '#000' },
  typography: { subtitle1: { color: token('--vox-color-secondary') } },
  overrides: { MuiButton: { root: { textTransform: 'uppercase' } } },
  components: {
    footerMenu: { activeItemColor: '#000000' },
    topTaskMenu: { titleColor: '#000000', iconColor: '#000000', textTransform: 'none' },
    tileButtonsPanel: { iconColor: '#000000' },
  },
}));

/*
 * Passes the sprites and a callback to customerThemeBuilder; the callback reads tokens to colour
 * the task menu and the footer's active item.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => ({
  components: {
    topTaskMenu: {
      background: token('--vox-color-support-03'),
      iconColor: token('--vox-color-secondary'),
    },
    footerMenu: { activeItemColor: token('--vox-color-primary') },
  },
}));

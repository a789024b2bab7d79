/*
 * Colours the footer and task menus from tokens, apart from the task menu's icons, which are plain
 * black and so stay black when the look changes.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => ({
  components: {
    footerMenu: { activeItemColor: token('--vox-color-primary') },
    topTaskMenu: {
      background: token('--vox-color-accent-01'),
      textTransform: 'none',
      buttonLabelColor: token('--vox-color-accent-01-foreground'),
      iconColor: '#000000',
    },
  },
}));

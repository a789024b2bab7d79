/*
 * Builds a theme that only restyles the two menus: light text on primary at the top, pink for
 * icons and the active item.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const text = token('--vox-color-primary-foreground');
  const pink = token('--vox-color-accent-01');
  return {
    components: {
      topTaskMenu: {
        background: token('--vox-color-primary'),
        titleColor: text,
        buttonLabelColor: text,
        iconColor: pink,
      },
      footerMenu: { activeItemColor: pink },
    },
  };
});

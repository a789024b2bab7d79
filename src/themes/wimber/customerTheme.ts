/*
 * Takes its colours from tokens, with none written out, so that menus and tiles follow look.ts.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { mediumHeadline } from '../base/mediumHeadline';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  // Serves as the ground of topTaskMenu and for the active item in footerMenu; text is the
  // foreground that goes with it.
  const primary = token('--vox-color-primary');
  const text = token('--vox-color-primary-foreground');
  return {
    typography: { appBar: { default: mediumHeadline } },
    components: {
      footerMenu: { activeItemColor: primary },
      topTaskMenu: {
        background: primary,
        titleColor: text,
        buttonLabelColor: text,
        iconColor: token('--vox-text-color-base'),
      },
      tileButtonsPanel: { iconColor: token('--vox-color-secondary') },
    },
  };
});

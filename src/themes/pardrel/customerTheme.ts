/*
 * Builds the customer's theme from the sprites and three colour tokens, so that the app
 * background, its contrast colour and the task menu agree; importing it also loads the stylesheet.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const background = token('--vox-color-accent-01');
  const text = token('--vox-color-accent-01-foreground');
  const primary = token('--vox-color-primary');
  return {
    palette: { appBackground: background, appBackgroundContrast: text },
    components: {
      topTaskMenu: { background, iconColor: primary, titleColor: text, buttonLabelColor: text },
      footerMenu: { activeItemColor: primary },
    },
  };
});

/*
 * Uses the subtle accent ground with its own foreground for both the app bar and the task menu, so
 * bar, titles and labels match, and keeps the stronger primary and accent colours for footer and
 * icons.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const background = token('--vox-color-accent-01-subtle');
  const text = token('--vox-color-accent-01-subtle-foreground');
  return {
    palette: { appBackground: background, appBackgroundContrast: text },
    typography: { appBar: { default: { color: text } } },
    components: {
      topTaskMenu: { background, titleColor: text, buttonLabelColor: text },
      footerMenu: { activeItemColor: token('--vox-color-primary') },
      tileButtonsPanel: { iconColor: token('--vox-color-accent-01') },
    },
  };
});

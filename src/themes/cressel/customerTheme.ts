/*
 * Lets the app bar and the task menu share one pale ground and its matching text colour, while
 * headlines in the app bar use the shared medium style.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { mediumHeadline } from '../base/mediumHeadline';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const background = token('--vox-color-support-01');
  // Belongs with the background above: change the two as a pair to keep text readable.
  const text = token('--vox-color-support-01-foreground');
  return {
    palette: { appBackground: background, appBackgroundContrast: text },
    typography: { appBar: { default: mediumHeadline } },
    components: {
      topTaskMenu: { background, textTransform: 'none', titleColor: text, buttonLabelColor: text },
      footerMenu: { activeItemColor: token('--vox-color-primary') },
    },
  };
});

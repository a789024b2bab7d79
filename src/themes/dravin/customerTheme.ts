/*
 * Sets near-square styling over the shared theme: papers lose their rounded corners, the primary
 * colour fills the app background, and the task menu gets a subtle accent ground.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const primary = token('--vox-color-primary');
  const text = token('--vox-text-color-base');
  // The foreground made for that subtle ground; titles and button labels use it, while icons keep
  // the base text colour.
  const onSky = token('--vox-color-accent-02-subtle-foreground');
  return {
    palette: { appBackground: primary },
    typography: { paperSectionHeader: { color: text } },
    components: {
      paper: { borderRadius: 0 },
      topTaskMenu: {
        background: token('--vox-color-accent-02-subtle'),
        iconColor: text,
        titleColor: onSky,
        buttonLabelColor: onSky,
      },
      footerMenu: { activeItemColor: primary },
    },
  };
});

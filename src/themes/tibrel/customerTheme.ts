/*
 * Builds a theme with a pale accent page and a task menu on a vertical gradient. The ends of that
 * gradient are var() references, which look.ts points at primary and secondary.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  // White-on-dark choices belong with the gradient, so only the task menu uses this.
  const text = token('--vox-color-primary-foreground');
  return {
    palette: {
      appBackground: token('--vox-color-accent-01'),
      appBackgroundContrast: token('--vox-color-accent-01-foreground'),
    },
    components: {
      footerMenu: { activeItemColor: token('--vox-color-primary') },
      topTaskMenu: {
        background:
          'linear-gradient(to bottom, var(--vox-gradient-02-from) 0%, var(--vox-gradient-02-to) 100%)',
        titleColor: text,
        buttonLabelColor: text,
      },
      tileButtonsPanel: { iconColor: token('--vox-color-accent-02') },
    },
  };
});

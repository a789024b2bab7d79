/*
 * Builds the theme on the lightest grey used here, grey-50, with its paired foreground for
 * contrast. The top task menu carries the primary colour, and the active footer item stands apart
 * in accent-01.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const primary = token('--vox-color-primary');
  // Shared by the menu's title and button label, so both stay in step with the primary background
  // they stand on.
  const onPrimary = token('--vox-color-primary-foreground');
  return {
    palette: {
      appBackground: token('--vox-color-grey-50'),
      appBackgroundContrast: token('--vox-color-grey-50-foreground'),
    },
    typography: { paperSectionHeader: { color: token('--vox-text-color-base') } },
    components: {
      topTaskMenu: {
        background: primary,
        iconColor: primary,
        titleColor: onPrimary,
        buttonLabelColor: onPrimary,
      },
      footerMenu: { activeItemColor: token('--vox-color-accent-01') },
    },
  };
});

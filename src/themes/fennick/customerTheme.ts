/*
 * Colours the task menu with the primary colour and its foreground, keeps the blue accent for
 * icons there and on the tile buttons, and sizes the main app bar text by the large headline token
 * instead of a fixed value.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const red = token('--vox-color-primary');
  const text = token('--vox-color-primary-foreground');
  const blue = token('--vox-color-accent-01');
  return {
    typography: { appBar: { main: { fontSize: 'var(--vox-typography-headline-lg-font-size)' } } },
    components: {
      footerMenu: { activeItemColor: red },
      topTaskMenu: {
        background: red,
        textTransform: 'none',
        titleColor: text,
        buttonLabelColor: text,
        iconColor: blue,
      },
      tileButtonsPanel: { iconColor: blue },
    },
  };
});

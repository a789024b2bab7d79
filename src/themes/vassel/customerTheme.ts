/*
 * Sets a gradient behind the app, whose end look.ts points at the secondary colour. Values written
 * as var() are left to the browser, the others are read through token.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => ({
  palette: {
    appBackground:
      'linear-gradient(to bottom right, var(--vox-gradient-01-from) 0%, var(--vox-gradient-01-to) 100%)',
    appBackgroundContrast: token('--vox-color-white'),
  },
  typography: {
    appBar: {
      default: { fontSize: 'var(--vox-typography-headline-sm-font-size)' },
      main: { fontSize: 'var(--vox-typography-headline-lg-font-size)' },
    },
  },
  components: { footerMenu: { activeItemColor: token('--vox-color-primary') } },
}));

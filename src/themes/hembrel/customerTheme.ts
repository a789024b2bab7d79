/*
 * Sizes the main app bar text like a medium headline and marks the active footer item in the
 * primary colour.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => ({
  typography: { appBar: { main: { fontSize: 'var(--vox-typography-headline-md-font-size)' } } },
  components: { footerMenu: { activeItemColor: token('--vox-color-primary') } },
}));

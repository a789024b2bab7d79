/*
 * Builds the customer's theme from its sprites, with the primary colour for the active footer
 * item.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => ({
  components: { footerMenu: { activeItemColor: token('--vox-color-primary') } },
}));

/*
 * Builds the customer's theme from its sprites and gives the active footer item the primary
 * colour.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../form/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => ({
  components: { footerMenu: { activeItemColor: token('--vox-color-primary') } },
}));

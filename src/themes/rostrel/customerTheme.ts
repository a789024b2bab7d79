/*
 * Changes one thing, the size of the app bar's main text, and reads no token.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, () => ({
  typography: { appBar: { main: { fontSize: 'var(--vox-typography-headline-md-font-size)' } } },
}));
